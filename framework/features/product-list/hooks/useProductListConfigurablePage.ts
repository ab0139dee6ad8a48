import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';

const productListDYSettings = {
  url: 'plp',
  dyPageLayoutChoiceSelectorName: 'PLP_PAGE_LAYOUT',
  dyRecommendationsFetchType: '',
};

/** The content blocks above the grid. All lists share one page. */
export function useProductListConfigurablePage() {
  const dispatch = useDispatch();
  const { categoryTitle, searchQuery = '' } = useRouteParams('productList');
  const page = useHook('useConfigurablePageData')(productListDYSettings);
  const pageName = categoryTitle === SEARCH_CATEGORY_ID ? searchQuery : categoryTitle;

  useEffect(() => {
    dispatch(fetchConfigurablePageStructureRequest({ ...productListDYSettings, pageName }));
  }, [dispatch, pageName, searchQuery]);

  return {
    pageBlocks: page.pageBlocks,
    isProductListDYLoading: page.isStructureLoading || page.isDataLoading,
    handleDeeplink: page.handleDeeplink,
    bannerAnalyticsHandlers: useHook('useBannerAnalytics')({
      pageUrl: productListDYSettings.url,
      screenName: 'plp',
    }),
  };
}
