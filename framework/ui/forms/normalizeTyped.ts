/**
 * Arabic and Persian keyboards type their own digits, and their own decimal separator. Phones put
 * invisible direction marks around copied text, with which no name or address would be valid.
 */
export const normalizeTyped = (text: string) =>
  text
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replaceAll('\u066b', '.')
    .replace(/[\u200e\u200f\u202a-\u202c\u2066-\u2069]/g, '');
