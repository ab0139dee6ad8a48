import { useSelector } from 'react-redux';

import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import * as pages from '@framework/features/content/model/categoryPages';
import type { DeeplinkOptions } from '@framework/features/content/model/types';
import { useWebViewNavigationHandler } from '@framework/features/content/shared/useWebViewNavigationHandler';
import type { AppSliderSlide } from '@framework/services/api/banners.types';
import { injectLinkingService } from '@framework/services/inject';

import { selectHasL2Tabs } from '../model/selectors';

const MAGAZINE_PAGE = configurableHomeScreenSettings.url;

/** The content page of the selected department, or of its selected second-level tab. */
export function useDepartmentPage() {
  const navigation = useAppNavigation();
  const hasL2Tabs = useSelector(selectHasL2Tabs);
  const { sendBannerClickEvent } = useHook('useProductCategoriesAnalytics')();
  const recommendations = useHook('useConfigurablePageRecommendations')();

  return {
    onProductPress: recommendations.onProductPress,
    toggleProductInFavorites: recommendations.toggleProductInFavorites,
    favoriteProductsCodes: recommendations.favoriteProductsCodes,
    productListAnalyticsHandlers: recommendations.productListAnalyticsHandlers,
    onWebviewNavigationHandle: useWebViewNavigationHandler(),
    pagesBlocks: useSelector(
      hasL2Tabs ? pages.selectCurrentL2PageDataBlocks : pages.selectCurrentPageDataBlocks,
    ),
    isCurrentPageLoading: useSelector(
      hasL2Tabs
        ? pages.selectCurrentL2PageDataBlocksLoadingState
        : pages.selectCurrentPageDataBlocksLoadingState,
    ),
    handleDeeplink: useStaticCallback((url: string, options?: DeeplinkOptions) => {
      void injectLinkingService().handleUrl({ url });
      if (options?.isDyApiBanner || options?.isWebViewBasedBanner) sendBannerClickEvent(url);
    }),
    onAppSliderCtaPress: useStaticCallback((appSliderData: AppSliderSlide) =>
      navigation.navigate('appSliderCtaList', { appSliderData }),
    ),
    onMagazineLinkPress: useStaticCallback(() =>
      navigation.navigate('search', { screen: 'magazineList', params: { page: MAGAZINE_PAGE } }),
    ),
    onMagazineItemPress: useStaticCallback((url: string) =>
      navigation.navigate('search', {
        screen: 'magazineDetails',
        params: { url, page: MAGAZINE_PAGE },
      }),
    ),
  };
}
