import {
  DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION,
  DEFAULT_LOCALE,
} from '@framework/core/constants/market';

/** The personalisation service's form of a locale, such as "en_KW". */
export function prepareDyLocale(language?: string | null, country?: string | null): string {
  const region = country || DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION;
  return `${(language || DEFAULT_LOCALE).toLowerCase()}_${region.toUpperCase()}`;
}
