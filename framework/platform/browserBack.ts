/**
 * Hands the browser's Back button to `goBack`, which says whether there was a screen to go back to.
 * Returns the function that stops it. On a phone the navigation library has the button already.
 */
export const onBrowserBack: (goBack: () => boolean) => () => void = () => () => {};
