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

/** The first one to three whole sentences that fit a product header, or else its first words. */
export function shortDescriptionFromDescription(description: string): string {
  // A point before a digit belongs to a number.
  const sentenceEnds = [...description.matchAll(/\.(?!\p{Nd})|;/gu)]
    .map(({ index }) => index + 1)
    .filter((end) => end <= SHORT_DESCRIPTION_LENGTH);
  const end = sentenceEnds.slice(0, 3).at(-1);
  if (end || description.length <= SHORT_DESCRIPTION_LENGTH) return description.slice(0, end);
  return `${description.slice(0, SHORT_DESCRIPTION_LENGTH + 1).replace(/[,،]?\s+\S*$/, '')}…`;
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
