/*
 * Loads the configurable content shown with a product list and prepares what its blocks need:
 * press handlers, snackbars and banner analytics. The route decides which content is asked for, by
 * category title or by search query.
 */
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useBlockHandlers } from '@framework/features/content/shared/useBlockHandlers';
import { useSharedPage } from '@framework/features/content/shared/useSharedPage';

const productListDYSettings = {
  url: 'plp',
  dyPageLayoutChoiceSelectorName: 'PLP_PAGE_LAYOUT',
  dyRecommendationsFetchType: '',
};

/** The content blocks above the grid. All lists share one page. */
export function useProductListConfigurablePage() {
  const { categoryTitle, searchQuery = '' } = useRouteParams('productList');
  const shopping = useHook('useConfigurablePageData')(productListDYSettings);
  // A search carries the search constant as its title, which names no page, so the query takes its
  // place.
  const pageName = categoryTitle === SEARCH_CATEGORY_ID ? searchQuery : categoryTitle;
  // The third argument combines name and query, so lists that differ in either get different keys.
  // A category Shoes opened without a query gives `Shoes|`, and a search for boots gives
  // `boots|boots`. The default for `searchQuery` keeps the word undefined out of the key.
  const page = useSharedPage(productListDYSettings, pageName, `${pageName}|${searchQuery}`);

  return {
    pageBlocks: page.blocks,
    isProductListDYLoading: page.isLoading,
    blockHandlers: useBlockHandlers(shopping),
    snackbars: [shopping.snackBarProps, shopping.cartSnackBarProps],
    bannerAnalyticsHandlers: useHook('useBannerAnalytics')({
      pageUrl: productListDYSettings.url,
      screenName: 'plp',
    }),
  };
}
