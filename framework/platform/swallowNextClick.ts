/** Call as a drag ends. On a phone a drag is never followed by a press, so there is nothing to do. */
export function swallowNextClick(): void {}
