/**
 * Does nothing, as browsers leave live regions to the screen reader.
 */
export function announce(_text: string): void {}
