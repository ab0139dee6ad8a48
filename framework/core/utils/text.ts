export const removeSpecialCharacters = (text: string) =>
  text.replace(/[&/\\#,+()$~%.'":*?<>{}-]/g, '');

export const replaceSpaces = (text: string, replacement: string) =>
  text.split(' ').join(replacement);

export const removeSpaces = (text: string) => replaceSpaces(text, '');

export const toSentenceCase = (text: string) =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Keeps a phone number's plus sign and groups in their order in right-to-left text. */
export const LEFT_TO_RIGHT_MARK = '\u200E';

const RIGHT_TO_LEFT_MARK = '\u200F';

/**
 * A line runs the way of its first letter, so a street in Latin letters would turn a whole Arabic
 * address around. Android ignores `writingDirection`, but every platform heeds the mark.
 */
export const inLayoutDirection = (text: string, isRTL: boolean) =>
  isRTL && text ? RIGHT_TO_LEFT_MARK + text : text;

export const separateIdWithSpaceBySymbols = (id: string | number) =>
  String(id).replace(/\d{4}(?!$)/g, '$& ');

const SHORT_DESCRIPTION_LENGTH = 185;
// Three sentences with their ends, and the start of a fourth.
const SHORT_DESCRIPTION_PIECES = 7;

/** The first one to three whole sentences that fit a product header. */
export function shortDescriptionFromDescription(description: string): string {
  const pieces = description
    .slice(0, SHORT_DESCRIPTION_LENGTH)
    .split(/([.;])/, SHORT_DESCRIPTION_PIECES);
  if (pieces.length > 1 && /[^.;]/.test(pieces.at(-1) ?? '')) pieces.pop();
  return pieces.join('');
}

/** The back end may answer with an e-mail address in another letter case than the shopper typed. */
export const isSameEmail = (one?: string | null, other?: string | null) =>
  (one ?? '').toLowerCase() === (other ?? '').toLowerCase();

const twoDigits = (value: number) => String(Math.floor(value) % 60).padStart(2, '0');

export const secondToMMSS = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds)}`;

const URL_REGEX =
  /^(https?:\/\/)?(([a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}|(\d{1,3}\.){3}\d{1,3})(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i;

export const isValidUrl = (text: string) => URL_REGEX.test(text);

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign);
