import { decodeHTMLStrict } from 'entities/decode';

/** A run that is no known reference stays as it is. */
export const decodeCharacterReference = (run: string) => decodeHTMLStrict(run);

export const decodeHTMLEntities = (text: string) =>
  text.replace(/&#?\w+;/g, decodeCharacterReference);
