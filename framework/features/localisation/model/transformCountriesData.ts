/*
 * Maps the API's country entries to the app's Country, upper-casing the two-character abbreviation
 * where there is one.
 */
import type { Country } from '@framework/core/app/types';
import type { CountryEntry } from '@framework/services/api/configuration.types';

export const transformCountriesData = (entries: CountryEntry[]): Country[] =>
  entries.map((entry) => ({
    code: entry.code,
    name: entry.name,
    twoCharAbbreviation: entry.two_char_abbreviation?.toUpperCase(),
    threeCharAbbreviation: entry.three_char_abbreviation,
  }));
