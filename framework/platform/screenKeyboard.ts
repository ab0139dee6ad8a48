/** Whether typing brings up a keyboard that reports its height. */
export const hasScreenKeyboard: boolean = true;
