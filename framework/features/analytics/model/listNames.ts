/*
 * Builds and takes apart the names under which product lists are reported. A name is a row of
 * parts joined by '|': an optional prefix, the language, the country and then the names of the
 * list. Code that reads a name back recognises the prefix by comparing the first part with
 * AnalyticsListNamePrefixes, so a prefix missing there would be taken for the language.
 */
import { getTranslationForEnglish } from './englishNames';
import type { ItemListAttributes } from './types';

export const NAME_SEPARATOR = '|';

/** The last part of the name of a list that has no catalogue category. */
export const AnalyticsFixedCategoryNames = {
  Cart: 'Cart',
  Search: 'Search',
  Wishlist: 'Wishlist',
  MyOrders: 'My Orders',
  Recommendations: 'Recommendation Banner',
} as const;

export const AnalyticsFixedCategoryIds = {
  Search: 'search',
  Recommendations: 'recommendations',
  InstagramFeed: 'instagram',
} as const;

export const AnalyticsListNamePrefixes = {
  InstagramFeed: 'PLP - Instagram',
  PLP: 'PLP',
  PLPSwatches: 'PLP - Swatches',
  SLP: 'SLP',
  SLPSwatches: 'SLP - Swatches',
} as const;

type Part = string | null | undefined;

/**
 * Empty parts vanish instead of leaving a doubled separator, which shifts the later parts forward.
 * Reading a name back counts on language and country both being present.
 */
export const joinNameParts = (...parts: Part[]) => parts.filter(Boolean).join(NAME_SEPARATOR);

export const isItemListNamePrefix = (text: Part) =>
  Object.values(AnalyticsListNamePrefixes).some((prefix) => prefix === text);

export const prepareAnalyticsItemListName = (
  language: Part,
  country: Part,
  names: Part[],
  prefix?: string,
) => joinNameParts(prefix, language?.toUpperCase(), country?.toUpperCase(), ...names);

/**
 * With prefix 'SLP', 'PLP|EN|AE|Bras' becomes 'SLP|EN|AE|Bras', and 'EN|AE|Bras' gets the prefix
 * put in front. A name of one part is returned unchanged.
 */
export function changeAnalyticsItemListNamePrefix(listName: string | undefined, prefix: string) {
  if (!listName?.includes(NAME_SEPARATOR)) return listName;
  const parts = listName.split(NAME_SEPARATOR);
  return [prefix, ...parts.slice(isItemListNamePrefix(parts[0]) ? 1 : 0)].join(NAME_SEPARATOR);
}

/** The names of a list, without its prefix, language and country. */
export function prepareCategoriesArrayFromItemListName(listName?: string) {
  const parts = listName ? listName.split(NAME_SEPARATOR) : [];
  // 'PLP|EN|AE|Women|Bras' loses three parts and 'EN|AE|Bras' two, leaving ['Women', 'Bras'] and
  // ['Bras']. A single part is taken as a name already.
  return parts.length > 1 ? parts.slice(isItemListNamePrefix(parts[0]) ? 3 : 2) : parts;
}

export function getItemListAttributesForRecommendationProduct({
  languageCode,
  countryCode,
  bannerName,
}: {
  languageCode: Part;
  countryCode: Part;
  /** The translation key of the carousel's title. */
  bannerName?: string;
}): ItemListAttributes {
  // A missing key or a missing English text both lead to the fixed name, for example
  // 'EN|AE|Recommendation Banner'. No itemListId is set, so prepareAnalyticsItemCategoryIds has to
  // derive an id.
  const title = getTranslationForEnglish(bannerName) || AnalyticsFixedCategoryNames.Recommendations;
  return { itemListName: prepareAnalyticsItemListName(languageCode, countryCode, [title]) };
}
