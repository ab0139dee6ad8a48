/*
 * Holds the pure functions that shape search data. API items are decoded into queries and category
 * paths, stored recent searches are brought to one form, and suggestions become rows with labels,
 * images and exclusions. A last function picks the search type for a product list.
 */
import { CATEGORY_ID_DELIMITER } from '@framework/core/constants/catalogue';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { ShopCategory } from '@framework/features/catalogue/model/categories';
import type { FacetsToExclude } from '@framework/features/catalogue/model/filters';
import type { SearchType, SuggestionItem } from '@framework/services/api/catalogue.types';

import type { SearchQueryItem, SuggestedResult, SuggestionCategory, SuggestionRow } from './types';

/**
 * "bra" in "Lingerie > Bras" gets the id "bra_Lingerie > Bras", so it stands beside a plain "bra".
 * An empty category counts as none.
 */
export const createSearchQueryItem = (query: string, category?: string): SearchQueryItem =>
  category ? { id: `${query}_${category}`, query, category } : { id: query, query };

/** Earlier versions of the app stored plain texts. */
export const prepareRecentSearches = (list: (SearchQueryItem | string)[] = []) =>
  list.map((entry) => (typeof entry === 'string' ? createSearchQueryItem(entry) : entry));

/** A query comes as HTML. One of digits, such as an article number, may come as a number. */
const readQuery = (query: string | number) => decodeHTMLEntities(String(query));

/**
 * The second level is used when the first is present but empty: `[]` and `['Lingerie > Bras']`
 * give `['Lingerie > Bras']`. Wrapping and flattening accept a single path as well as a list.
 */
export const prepareSearchQueriesForSuggestion = (items: SuggestionItem[]): SuggestedResult[] =>
  items
    .filter(({ query }) => query)
    .map(({ query, fieldCategoryNameLvl0: first, fieldCategoryNameLvl1: second }) => ({
      query: readQuery(query),
      facets: [(first?.length === 0 ? second : first) ?? []].flat(),
    }));

export const prepareSearchQueriesForTrending = (items: SuggestionItem[]) =>
  items.flatMap(({ query }) => (query ? readQuery(query) : []));

export function prepareSuggestedResults({
  suggestedResults = [],
  rootShopCategories,
  facetsToExclude,
  language,
  id,
}: {
  suggestedResults?: SuggestedResult[];
  rootShopCategories: ShopCategory[];
  facetsToExclude?: FacetsToExclude | null;
  language?: string | null;
  id: string;
}): SuggestionRow[] {
  // A missing id, language or setting excludes nothing.
  const excluded = facetsToExclude?.[id]?.[language ?? ''] ?? [];

  const toCategory = (path: string): SuggestionCategory => {
    // The first part finds the image, the second is the label. A path with no delimiter is its own
    // label, and `originalCategory` keeps the full path, the form that exclusions are compared
    // with.
    const [rootId, name] = path.split(CATEGORY_ID_DELIMITER);
    return {
      category: name || path,
      superCategoryImageURL: rootShopCategories.find((root) => root.id === rootId)?.imageUrl ?? '',
      originalCategory: path,
    };
  };

  return suggestedResults.map(({ query, facets }) => ({
    id: query,
    title: query,
    l1Categories: facets.filter((path) => !excluded.includes(path)).map(toCategory),
  }));
}

export function prepareSearchType({
  searchQuery,
  searchPromotionId,
  bulkProductsSearchSkus,
  forcedSearchType,
}: {
  searchQuery?: string;
  searchPromotionId?: string | number;
  bulkProductsSearchSkus?: boolean;
  forcedSearchType?: SearchType;
}): SearchType {
  const isSearch = searchQuery || searchPromotionId || bulkProductsSearchSkus;
  // A forced type wins. Otherwise a query such as "bra" gives 'srp' and no search input gives
  // 'plp'.
  return forcedSearchType || (isSearch ? 'srp' : 'plp');
}
