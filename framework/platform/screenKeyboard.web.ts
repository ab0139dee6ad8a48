/**
 * Tells shared code to expect no keyboard height in a browser.
 */
export const hasScreenKeyboard: boolean = false;
