/** Props for a button beside a text field. On a phone, pressing one leaves the focus where it is. */
export const keepFieldFocus: object = {};
