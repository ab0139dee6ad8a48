import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import type {
  ProductListResponse,
  SearchFacet,
  SearchSettings,
  SearchType,
  SuggestionsResponse,
} from './catalogue.types';
import { V2, type GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';
import type { Query } from './http/address';

const SEARCH = `${Paths.products}/search`;
const aResultList = aRecordWith('items');

type Text = string | null;

interface ListScope {
  categoryId?: Text;
  filtersParams?: Query;
  searchType?: SearchType | null;
  searchQuery?: Text;
  searchPromotionId?: Text | number;
}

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
    http.get<ProductListResponse>(SEARCH, {
      ...aResultList,
      params: {
        page,
        ...listQuery({ categoryId, filtersParams, searchType, searchQuery, searchPromotionId }),
      },
    }),

  getProductsListBySku: (productCodes: string[], filtersParams?: Query) =>
    http.post<ProductListResponse>(`${SEARCH}/sku`, productCodes, {
      ...aResultList,
      isRead: true,
      params: { 'search-type': 'SRP', ...filtersParams },
    }),

  getProductsFilters: (scope: ListScope) =>
    http.get<SearchFacet[]>(`${SEARCH}/facets`, { params: listQuery(scope) }),

  getProductsFiltersV2: async (scope: ListScope) =>
    (await http.get<SearchFacet[][]>(`${SEARCH}/facets`, { ...V2, params: listQuery(scope) }))[0],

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
    const headers = await http.head(SEARCH, { params });
    return { productsCount: Number(headers['total-results']) };
  },

  getSearchResults: ({ sortBy, searchQuery }: { sortBy?: string; searchQuery: string }) =>
    http.get<ProductListResponse>(SEARCH, {
      ...aResultList,
      params: { sortBy, query: searchQuery },
    }),

  getTrendingSearches: (sortBy?: string) =>
    http.get<SuggestionsResponse>(`${SEARCH}/suggested`, { params: { sortBy, pageSize: 20 } }),

  getSuggestedResults: (query: string, sortBy?: string) =>
    http.get<SuggestionsResponse>(`${SEARCH}/suggested`, { params: { query, sortBy } }),
});
