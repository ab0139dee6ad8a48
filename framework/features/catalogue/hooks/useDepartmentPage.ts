/*
 * Gathers what the content page of the selected department needs: its blocks with their loading
 * state and error, the product handlers of the recommendations, the eGift linking state and the
 * navigation callbacks. The selected root category decides whether this is the eGift page, and the
 * presence of L2 tabs decides whose page is read from the store. The screen gets it all as one
 * flat object.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { selectCategoriesEgiftPageUrl } from '@framework/core/app/selectors';
import {
  CATEGORIES_EGIFT_DEFAULT_PAGE_URL,
  configurableHomeScreenSettings,
} from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import type { Slide } from '@framework/features/content/model/blocks';
import * as pages from '@framework/features/content/model/categoryPages';
import { useDeeplinkHandler } from '@framework/features/content/shared/useDeeplinkHandler';
import { useWebViewNavigationHandler } from '@framework/features/content/shared/useWebViewNavigationHandler';
import type { AppSliderSlide } from '@framework/services/api/banners.types';

import { selectHasL2Tabs, selectSelectedRootCategory } from '../model/selectors';

/**
 * Both magazine routes get this page URL as `page`, so the list and the details refer to the same
 * page.
 */
const MAGAZINE_PAGE = configurableHomeScreenSettings.url;

/**
 * The configured URL wins, and the default steps in just for null or undefined. Without a selected
 * category the left side is undefined, which matches no URL, so the result is false.
 */
const selectIsEGiftPage = (state: RootState) =>
  selectSelectedRootCategory(state)?.url_path ===
  (selectCategoriesEgiftPageUrl(state) ?? CATEGORIES_EGIFT_DEFAULT_PAGE_URL);

export function useDepartmentPage() {
  const navigation = useAppNavigation();
  // This one flag chooses the selectors for the blocks, the loading state and the error below.
  // They must switch together, or the error of one page could appear with the blocks of another.
  const hasL2Tabs = useSelector(selectHasL2Tabs);
  const { sendBannerClickEvent } = useHook('useProductCategoriesAnalytics')();
  const recommendations = useHook('useConfigurablePageRecommendations')();
  const isEGiftPage = useSelector(selectIsEGiftPage);
  // The recommendations return a `snackBarProps` as well, so the two are given different names in
  // the result to keep one from replacing the other.
  const { onLinkToAccountPress, snackBarProps, isLinkedEGiftCardLoading } = useHook(
    'useProductCategoriesEGiftLinkingLogic',
  )();

  // Several hooks are called inside this object, so the order of its properties is also the order
  // of the hooks. Moving one behind a condition would break React's rule that hooks run in the
  // same order on each render. The account link handler is passed on just for the eGift page;
  // elsewhere the deeplink handler receives undefined. `push` puts a new slider list on the stack
  // even when one is already open.
  return {
    isEGiftPage,
    linkingEGiftSnackBarProps: snackBarProps,
    eGiftLinkingProps: useMemo(() => ({ isLinkedEGiftCardLoading }), [isLinkedEGiftCardLoading]),
    onProductPress: recommendations.onProductPress,
    toggleProductInFavorites: recommendations.toggleProductInFavorites,
    favoriteProductsCodes: recommendations.favoriteProductsCodes,
    onAddToBagPress: recommendations.onAddToBagPress,
    getAddToBagLoadingStatus: recommendations.getAddToBagLoadingStatus,
    onViewAllProductsPress: recommendations.onViewAllProductsPress,
    favoritesSnackBarProps: recommendations.snackBarProps,
    cartSnackBarProps: recommendations.cartSnackBarProps,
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
    currentPageError: useSelector(
      hasL2Tabs ? pages.selectCurrentL2PageError : pages.selectCurrentPageError,
    ),
    handleDeeplink: useDeeplinkHandler({
      sendBannerClickEvent,
      onLinkToAccountPress: isEGiftPage ? onLinkToAccountPress : undefined,
    }),
    onAppSliderCtaPress: useStaticCallback((appSliderData: AppSliderSlide) =>
      navigation.navigate('appSliderCtaList', { appSliderData }),
    ),
    handleMultipleCtaNavigation: useStaticCallback((sliderData: Slide) =>
      navigation.push('SliderCtaList', { sliderData }),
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
