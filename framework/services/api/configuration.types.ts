export interface LanguageEntry {
  code: string;
  name: string;
}

export interface CountryEntry {
  code: string;
  name: string;
  two_char_abbreviation?: string;
  three_char_abbreviation?: string;
}

export interface ServerTexts {
  [key: string]: string | ServerTexts | (string | ServerTexts)[];
}

/** Texts that overlay the built-in ones, by language code. */
export type ServerTranslations = Record<string, { translation: ServerTexts }>;
