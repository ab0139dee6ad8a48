/**
 * Cancelling the default of a mouse press stops focus from moving.
 */
export const keepFieldFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };
