/*
 * Shapes product lists, sorting and filter choices into the flat text that search analytics events
 * carry. Sorting ids and filter keys are looked up in the search settings to report their names,
 * and the same applied filters can also be written as bracketed expressions for Algolia.
 */
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { SearchSettings } from '@framework/services/api/catalogue.types';

import { prepareAnalyticsItemIdsFromArray } from '../itemCategories';

type AppliedFilters = Partial<Record<string, readonly (string | number)[]>>;

const MAX_LISTED_PRICES = 5;

/**
 * Cuts before joining, so six prices give five. An undefined price stays as an empty slot: 10,
 * undefined, 30 becomes '10,,30'.
 */
export const preparePriceList = (prices: (number | undefined)[]) =>
  prices.slice(0, MAX_LISTED_PRICES).join(',');

export const prepareSearchListEventData = ({
  searchQuery,
  categoryId,
  products,
  currency,
}: {
  searchQuery?: string;
  categoryId?: string;
  products: PlpProduct[];
  currency: string;
}) => ({
  currency,
  item_ids: prepareAnalyticsItemIdsFromArray(products.map(({ id }) => id)),
  e_price: preparePriceList(products.map(({ finalPrice }) => finalPrice)),
  e_item_category: categoryId,
  search_term: searchQuery,
});

export const createSortSearchProductPayload = (
  selectedIds: readonly string[],
  settings: Pick<SearchSettings, 'sortingOptions'>,
) => ({
  sort_category: settings.sortingOptions.find(({ id }) => id === selectedIds[0])?.name ?? '',
});

const joinWithSlash = (parts: string[]) =>
  parts.reduce((text, part) => (text ? `${text}/${part}` : part), '');

export function createFilterSearchProductPayload(
  filters: AppliedFilters,
  settings: Pick<SearchSettings, 'facetTitles'>,
) {
  // Falls back to the raw key when no facet title matches.
  const nameOf = (key: string) =>
    settings.facetTitles?.find(({ facetId }) => facetId === key)?.name ?? key;
  return {
    filter_category: joinWithSlash(Object.keys(filters).map(nameOf)),
    filter_value: joinWithSlash(Object.values(filters).map((values = []) => values.join(','))),
  };
}

const SIGNS: Partial<Record<string, string>> = { gt: '>', gte: '>=', lt: '<', lte: '<=', eq: '=' };

const replacePatterns = (text: string) =>
  text.replace(/\[(\w+)\]/g, (marker, name: string) => SIGNS[name] ?? marker);

/**
 * Filters without values are left out. `price[gte]` with the value 10 first becomes
 * `[app_price[gte]: "10"]` and then `[app_price>=: "10"]`; the outer brackets stay because the
 * pattern accepts only word characters between them.
 */
export const getProductFiltersForAlgolia = (filters: AppliedFilters) =>
  Object.entries(filters).flatMap(([key, values]) =>
    values?.length
      ? [replacePatterns(`[app_${key}: ${values.map((value) => `"${value}"`).join(',')}]`)]
      : [],
  );
