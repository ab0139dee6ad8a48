/*
 * Keeps the shopper's filter choices in line with what the catalogue offers and turns them into
 * request filters. The chosen sort travels in the same record as the filters, under a key of its
 * own, so code that walks a selection has to treat that key apart: the request leaves it out, and
 * cleaning passes it through unchanged.
 */
import { CATEGORY_FILTER_NAME, FINAL_PRICE_FILTER_NAME } from '@framework/core/constants/filters';
import { DEFAULT_LOCALE } from '@framework/core/constants/market';
import type { SearchFacet, SearchType } from '@framework/services/api/catalogue.types';

/**
 * Reserved within a selection: a facet with this id would be taken for the sort and never
 * requested.
 */
export const SORT_BY_ID = 'sortBy';

/** Chosen option values by filter id; the sort lies under `SORT_BY_ID`. */
export type FilterSelection = Record<string, string[]>;

export interface RequestFilter {
  id: string;
  values: string[];
}

/** Facet values to hide, by facet id and then by language. */
export type FacetsToExclude = Record<string, Record<string, string[] | undefined> | undefined>;

export function prepareFiltersToRequest(
  selectedFilters: FilterSelection,
  category?: { id: string; level?: number } | null,
  locale?: string | null,
): RequestFilter[] {
  const filters = Object.entries(selectedFilters)
    .filter(([id]) => id !== SORT_BY_ID)
    .map(([id, values]) => ({ id, values }));
  if (!category) return filters;

  // Category levels count from 1 and the request's from 0, so level 2 gives `lvl1`. A missing
  // level or 0 counts as 1 and gives `lvl0`.
  const id = `${CATEGORY_FILTER_NAME}.${locale || DEFAULT_LOCALE}.lvl${(category.level || 1) - 1}`;
  return [...filters, { id, values: [category.id] }];
}

interface Offer {
  id: string;
  options?: { value: string }[];
}

/**
 * Drops chosen values that are no longer on offer. The filter's id stays, with an empty list if
 * nothing is left.
 */
export function cleanSelectedFilters({
  selectedFilters,
  allFacets,
  allFilters,
}: {
  selectedFilters: FilterSelection;
  allFacets: Offer[];
  allFilters: Offer[];
}): FilterSelection {
  const stillOffered = (id: string, values: string[]) => {
    // Prices are chosen as buckets, which only the prepared filters have.
    const offers = id.includes(FINAL_PRICE_FILTER_NAME) ? allFilters : allFacets;
    // A filter that has gone altogether has no options, so all its values are dropped.
    const options = offers.find((offer) => offer.id === id)?.options ?? [];
    return values.filter((value) => options.some((option) => option.value === value));
  };
  return Object.fromEntries(
    Object.entries(selectedFilters).map(([id, values]) => [
      id,
      id === SORT_BY_ID ? values : stillOffered(id, values),
    ]),
  );
}

export function prepareCategoryFacets({
  facets,
  id,
  language,
  facetsToExclude,
}: {
  facets?: SearchFacet[];
  id: string;
  language?: string | null;
  facetsToExclude?: FacetsToExclude | null;
}) {
  // No entry for the facet or the language means that nothing is hidden.
  const excluded = facetsToExclude?.[id]?.[language ?? ''] ?? [];
  const options = facets?.find((facet) => facet.id === id)?.options ?? [];
  // A value without a quantity counts as 1 and stays; only an explicit 0 or less removes it.
  return options.filter(({ quantity = 1, value }) => quantity > 0 && !excluded.includes(value));
}

export const isSearchPage = (searchType?: SearchType, searchQuery?: string) =>
  searchType === 'srp' || Boolean(searchQuery);
