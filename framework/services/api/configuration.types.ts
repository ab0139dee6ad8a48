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

/** Empty when the back end does not know the link. */
export interface DeepLinkAnswer {
  type?: 'CONTENT' | 'PDP' | 'PLP';
  url?: string;
  /** Category titles joined by " > ". */
  categoryTree?: string;
  deeplink?: string;
}
