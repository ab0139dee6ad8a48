/*
 * Brings together what the product list screen shows and does: products, counts, paging,
 * recommendations, favourites and navigation to a product. The route and the list id pick the
 * slice of the store, and the list actions are the ones bound to this list, so request states are
 * read for it alone. When the first page has loaded, the success handler reports it to both
 * analytics hooks. A press on a card reports first and navigates last.
 */
import { useDispatch, useSelector, useStore } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { STYLE_COLOR_FILTER_NAME, VALUE_FILTER_SUFIX } from '@framework/core/constants/filters';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import { AnalyticsFixedCategoryNames } from '@framework/features/analytics/model/listNames';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { preloadImage } from '@framework/ui/atoms/Image';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import { selectPLPCategoryFullName } from '../model/categorySelectors';
import { getFilterAndOptionId } from '../model/filters';
import * as selectors from '../model/selectors';
import type { FilterAndCategoryOption } from '../model/types';
import { useListActions, useListId, useListProducts, useListScope } from './listState';
import { useListLoading } from './useListLoading';

const END_REACHED_THRESHOLD = 0.9;

/** The colours filtered by, so that a product opens in one of them. */
const getPreferredColors = (chips: FilterAndCategoryOption[]) =>
  chips
    .map(({ id }) => getFilterAndOptionId(id))
    .filter(({ filterId }) => filterId === `${STYLE_COLOR_FILTER_NAME}.${VALUE_FILTER_SUFIX}`)
    .flatMap(({ optionId }) => optionId || []);

/**
 * Paging for the list. The request needs no page number, since it carries just the scope, and the
 * loading state and `hasMore` tell the pagination whether another request makes sense.
 */
function useFurtherPages() {
  const dispatch = useDispatch();
  const scope = useListScope();
  const listId = useListId();
  const { fetchMoreProductsRequest } = useListActions();
  return useListPagination({
    isLoading: useRequestLoading(fetchMoreProductsRequest).loading,
    hasMore: useSelector((state: RootState) =>
      selectors.selectCategoryProductsHasMore(state, listId),
    ),
    // Asks for more of the same scope the first page had. Another scope here would append products
    // of a different list.
    loadMore: () => dispatch(fetchMoreProductsRequest(scope)),
    onEndReachedThreshold: END_REACHED_THRESHOLD,
  });
}

/**
 * Starts a search from a suggested query while keeping the category of the current route.
 */
function useTrendingSearch() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { fetchProductsRequest } = useListActions();
  const { categoryId, categoryTitle, searchQuery } = useRouteParams('productList');

  // When the shopper picks the query already on screen, the route's query does not change and so
  // would not trigger a load. That case dispatches the request itself.
  return useStaticCallback(({ query }: { query: string }) => {
    // Another query loads by itself once the route has it.
    if (query === searchQuery) dispatch(fetchProductsRequest({ categoryId, searchQuery }));
    // Navigation follows in both cases, because the entry's context must become `searchFlow` even
    // when the query stays the same.
    navigation.navigate('productList', {
      categoryId,
      categoryTitle,
      searchQuery: query,
      analyticsMetadata: {},
      context: 'searchFlow',
    });
  });
}

export function useProductListData({
  filterAndCategoryOptions,
  context,
}: {
  /**
   * Used here just for the preferred colours of an opened product. The chips themselves are built
   * in `useProductListFiltersData`.
   */
  filterAndCategoryOptions: FilterAndCategoryOption[];
  context?: string;
}) {
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const { categoryId, searchQuery, searchType, searchPromotionId } = useRouteParams('productList');
  const listId = useListId();
  const actions = useListActions();
  const currency = useSelector(selectUserCurrency);
  const { products, isInitialLoading, isEmptySearch } = useListProducts();
  const analytics = useHook('useProductListAnalytics')();
  const insights = useHook('useProductListAlgoliaAnalytics')();
  const onPromotionPress = useHook('usePromotionNavigation')();
  // The loading hook gets the reset of the view counter, because reported positions mean nothing
  // once other products fill the list.
  const onTryAgainPress = useListLoading(analytics.resetViewCategoryEvent);
  // An empty search shows recently viewed products. They are not results of the query, so opening
  // or saving one must not count as part of the search flow.
  const isSearchFlow = context === 'searchFlow' && !isEmptySearch;

  const { toggleProductInFavorites, snackBarProps, favoriteProductsCodes } = useHook(
    'useFavoritesToggleLogic',
  )({
    analyticsHandlers: analytics.favoritesAnalyticsHandlers,
    // The toggle also handles products of other kinds. The check on `analyticsDataType` narrows
    // the type to a list product, which the wishlist event needs. The insight needs the product
    // code alone, so it depends on the search flow instead.
    onAddToFavorites(item, product) {
      if (product.analyticsDataType === 'plpProduct') analytics.sendAddToWishlistEvent(product);
      if (isSearchFlow) insights.sendProductAddToWishlistAlgoliaEvent(item.productCode);
    },
  });

  useOnRequestSuccess(actions.fetchProductsRequest, () => {
    // The insights cover category lists as well as searches, so they come before the return below.
    // An empty first page has no products to report as viewed.
    if (products.length > 0) {
      insights.sendPageViewAlgoliaEvent(products);
      insights.sendFilterClickAlgoliaEvents();
    }
    // What follows is for queries the shopper searched for. Lists without a query, promotion lists
    // and searches opened as a category list stop here.
    if (!searchQuery || searchPromotionId || searchType === 'plp') return;
    // Exactly one of the two search events can go out. No products without `isEmptySearch` sends
    // neither.
    if (products.length > 0)
      analytics.sendSuccessSearchEvent({ searchQuery, categoryId, products, currency });
    else if (isEmptySearch) analytics.sendEmptySearchEvent(searchQuery);
  });

  // Handles a press in a fixed order: the focus check, the reports, the image, then the
  // navigation. The reports need the list as it was when pressed.
  const onProductPress = useStaticCallback((product: PlpProduct) => {
    // A second tap, while the first one's page slides in, must not open another.
    if (!navigation.isFocused()) return;
    // The search constant is not a real category, so a press in such a list does not report a
    // category view.
    if (categoryId !== SEARCH_CATEGORY_ID) analytics.sendViewCategoryEvent(product);
    insights.sendProductClickAlgoliaEvent(product);
    // Starts fetching the picture before the page opens, so that it has a head start. A product
    // without media passes undefined.
    preloadImage(product.media[0]?.baseUrl);
    // Pushed, because the list may itself have been opened from a product that Back returns to.
    navigation.push('productDetail', {
      product: prepareShortProductDetailsData(product, currency),
      sku: product.productCode,
      styleCode: product.styleCode,
      name: product.tagManagerAttributes?.name,
      category: isEmptySearch
        ? getTranslationForEnglish('products.recentlyViewed') ||
          AnalyticsFixedCategoryNames.Recommendations
        : selectPLPCategoryFullName(store.getState(), categoryId),
      preferredColors: getPreferredColors(filterAndCategoryOptions),
      context: isSearchFlow ? context : undefined,
    });
  });

  // The hooks called inside this object run on every render in the order written, so none of them
  // may move behind a condition.
  return {
    products,
    isInitialLoading,
    isEmptySearch,
    error: useOnRequestError(actions.fetchProductsRequest, '').errorTexts,
    productsCount: useSelector((state: RootState) =>
      selectors.selectCategoryProductsCount(state, listId),
    ),
    productsListProps: useFurtherPages(),
    recommendations: useSelector(selectors.selectCategoryProductsRecommendations(listId)),
    isRecommendationsLoading: useRequestLoading(actions.fetchProductsRecommendationsRequest)
      .loading,
    onProductPress,
    onPromotionPress,
    onTrendingSearchPress: useTrendingSearch(),
    onTryAgainPress,
    toggleProductInFavorites,
    favoriteProductsCodes,
    snackBarProps,
    listAnalyticsHandlers: analytics.listAnalyticsHandlers,
    sendSwatchesChevronClickEvent: analytics.sendSwatchesChevronClickEvent,
    sendSwatchesColorsSwipeEvent: analytics.sendSwatchesColorsSwipeEvent,
    sendSwatchesImageSwipeEvent: analytics.sendSwatchesImageSwipeEvent,
  };
}
