/**
 * Fallbacks for language, country, position and currency, with a table that translates market
 * names. The country defaults describe one market in several forms, so they have to change
 * together.
 */
export const DEFAULT_LOCALE = 'en';
export const DEFAULT_RTL_LOCALES: readonly string[] = ['ar', 'ur', 'fa'];
export const possibleLanguageValues = { ar: 'AR', en: 'EN' } as const;

/**
 * The three-letter form, as in the values of `DY_COUNTRIES`; the next constant is the two-letter
 * form of the same country.
 */
export const DEFAULT_COUNTRY = 'kwt';
export const DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION = 'kw';
export const DEFAULT_COUNTRY_LOCATION = { latitude: 29.378586, longitude: 47.990341 };

export const DEFAULT_CURRENCY = 'KWD';
export const DEFAULT_CURRENCIES_DIGITS_AFTER_DOT = 2;

/** The personalisation service's market names, each with the app's market code. */
export const DY_COUNTRIES: Partial<Record<string, string>> = {
  ksa: 'sau',
  kwt: 'kwt',
  uae: 'are',
  egy: 'egy',
  qat: 'qat',
};
