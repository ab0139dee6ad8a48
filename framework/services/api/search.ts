/*
 * Searches and lists products, and reads the filters, counts and suggestions that go with them.
 * Most requests build their query through `listQuery`, so that a list, its facets and its count
 * are asked for with the same scope. Answers with products pass through `readList` and facets
 * through `readFacets`, which fill in missing lists and turn option values into texts.
 */
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { isRecord } from '@framework/core/utils/isRecord';
import type {
  ProductListResponse,
  SearchFacet,
  SearchSettings,
  SearchType,
  SuggestionsResponse,
} from './catalogue.types';
import { V2, type GatewayClient } from './gateway/request';
import { aRecordWith, type ExpectedShape } from './http/shapes';
import { Paths } from './Paths';
import type { Query } from './http/address';

const SEARCH = `${Paths.products}/search`;

/** Where nothing is found, the list itself may be missing. */
const aResultList: ExpectedShape = {
  // An empty `items` array is truthy and passes. Without `items`, a total of 0 or "0" passes too,
  // but `{}` does not.
  isExpected: (body) => isRecord(body) && (!!body.items || String(body.totalResults) === '0'),
};

/** Sizes may come as numbers, but are shown, chosen and compared as texts. */
const readFacets = (facets?: SearchFacet[]): SearchFacet[] =>
  (facets ?? []).map((facet) => ({
    ...facet,
    options: facet.options?.map((option) => ({ ...option, value: String(option.value ?? '') })),
  }));

/**
 * `{ totalResults: 0 }` becomes the same answer with empty `items` and `facets`, so callers can
 * loop without a check.
 */
const readList = ({
  items = [],
  facets,
  ...answer
}: Partial<ProductListResponse>): ProductListResponse => ({
  ...answer,
  items,
  facets: readFacets(facets),
});

type Text = string | null;

interface ListScope {
  categoryId?: Text;
  filtersParams?: Query;
  searchType?: SearchType | null;
  searchQuery?: Text;
  searchPromotionId?: Text | number;
}

/**
 * A given search type wins. Otherwise a query or a promotion makes it "SRP", and neither, or just
 * an empty query, makes it "PLP". The filters are spread last, so a filter with the same key
 * replaces the value set above it.
 */
const listQuery = ({
  categoryId,
  filtersParams,
  searchType,
  searchQuery,
  searchPromotionId,
}: ListScope): Query => ({
  query: searchQuery,
  promotionId: searchPromotionId,
  'search-type': (searchType ?? (searchQuery || searchPromotionId ? 'srp' : 'plp')).toUpperCase(),
  categoryIds: categoryId === SEARCH_CATEGORY_ID ? null : categoryId,
  ...filtersParams,
});

export const searchEndpoints = (http: GatewayClient) => ({
  getSearchOptions: (searchType: SearchType) =>
    http.get<SearchSettings>(`${SEARCH}/settings`, {
      ...aRecordWith('sortingOptions'),
      params: { 'search-type': searchType },
    }),

  getProductsList: (
    categoryId: string,
    filtersParams: Query,
    page: number,
    searchType: SearchType,
    searchQuery?: Text,
    searchPromotionId?: Text | number,
  ) =>
    http
      .get<ProductListResponse>(SEARCH, {
        ...aResultList,
        params: {
          page,
          ...listQuery({ categoryId, filtersParams, searchType, searchQuery, searchPromotionId }),
        },
      })
      .then(readList),

  // A read in spite of the POST, which carries the codes in its body; `isRead` tells the client
  // so.
  getProductsListBySku: (productCodes: string[], filtersParams?: Query) =>
    http
      .post<ProductListResponse>(`${SEARCH}/sku`, productCodes, {
        ...aResultList,
        isRead: true,
        params: { 'search-type': 'SRP', ...filtersParams },
      })
      .then(readList),

  getProductsFilters: (scope: ListScope) =>
    http.get<SearchFacet[]>(`${SEARCH}/facets`, { params: listQuery(scope) }).then(readFacets),

  // This version answers with a list of lists, of which the first is used. An empty outer list
  // gives no facets.
  getProductsFiltersV2: async (scope: ListScope) =>
    readFacets(
      (await http.get<SearchFacet[][]>(`${SEARCH}/facets`, { ...V2, params: listQuery(scope) }))[0],
    ),

  getProductsFiltersMeta: async (
    categoryId: string,
    filtersParams: Query,
    searchType: SearchType,
    searchQuery?: Text,
    searchPromotionId?: Text | number,
  ) => {
    const params = listQuery({
      categoryId,
      filtersParams,
      searchType,
      searchQuery,
      searchPromotionId,
    });
    // The count comes from a header, so no products are loaded: "57" becomes 57.
    const headers = await http.head(SEARCH, { params });
    return { productsCount: Number(headers['total-results']) };
  },

  getSearchResults: ({ sortBy, searchQuery }: { sortBy?: string; searchQuery: string }) =>
    http
      .get<ProductListResponse>(SEARCH, {
        ...aResultList,
        params: { sortBy, query: searchQuery },
      })
      .then(readList),

  // Without a query the same address is asked for up to 20 suggestions.
  getTrendingSearches: (sortBy?: string) =>
    http.get<SuggestionsResponse>(`${SEARCH}/suggested`, { params: { sortBy, pageSize: 20 } }),

  getSuggestedResults: (query: string, sortBy?: string) =>
    http.get<SuggestionsResponse>(`${SEARCH}/suggested`, { params: { query, sortBy } }),
});
