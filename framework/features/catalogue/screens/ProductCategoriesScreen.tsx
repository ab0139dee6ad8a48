/*
 * Puts the departments screen together from hooks and hands the result to the registered template.
 * Most of the data and handlers come from useProductCategoriesData; the others add the tab
 * carousel type, font, banner analytics and scroll behaviour. SuspenseView stands between the data
 * and the template and gets the loading state, the error and the retry handler.
 */
import type { ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useScrollTabAnimation } from '@framework/ui/hooks/useScrollTabAnimation';
import { useScrollToTopButton } from '@framework/ui/hooks/useScrollToTopButton';

export function ProductCategoriesScreen(): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  const ProductCategoriesTemplate = useTemplate('ProductCategoriesTemplate');

  const data = useHook('useProductCategoriesData')();
  const { tabCarousalType } = useHook('useTabCarouselData')();
  const customFontPreset = useHook('useProductCategoriesCustomFontPreset')();
  const bannerHandlers = useHook('useProductCategoriesBannerAnalytics')();
  const scrollToTopProps = useScrollToTopButton();
  // The tab animation is held back until the categories have loaded without an error, as there are
  // no tabs to scroll to before that.
  const tabStrip = useScrollTabAnimation({
    canStartAnimation: !data.loading && !data.categoriesLoadingError,
    selectedTabIndex: data.selectedRootCategoryIndex,
    tabs: data.rootShopCategories,
    onTabReadyHandler: data.setRootCategoryIdToPreselected,
  });

  // During a refresh, loading and isRefreshing are both true, so SuspenseView gets false and the
  // content stays visible. In the template, named props follow the spreads and win over equal
  // names in data or tabStrip. The favourites and cart snackbars sit outside SuspenseView, so they
  // do not depend on the state of the categories; the e-gift one is inside and appears only on
  // that page.
  return (
    <AnalyticsProvider {...data.productListAnalyticsHandlers} {...bannerHandlers}>
      <SuspenseView
        loading={data.loading && !data.isRefreshing}
        error={data.categoriesLoadingError}
        onTryAgainPress={data.updateCategoriesList}
      >
        <ProductCategoriesTemplate
          {...data}
          {...tabStrip}
          rootCategories={data.rootShopCategories}
          blockHandlers={{
            handleDeeplink: data.handleDeeplink,
            eGiftLinkingProps: data.eGiftLinkingProps,
            onAppSliderCtaPress: data.onAppSliderCtaPress,
            onWebviewNavigationHandle: data.onWebviewNavigationHandle,
            onMagazineItemPress: data.onMagazineItemPress,
            onMagazineLinkPress: data.onMagazineLinkPress,
            onProductPress: data.onProductPress,
            onAddProductToFavoritesPress: data.toggleProductInFavorites,
            favoriteProductsCodes: data.favoriteProductsCodes,
            onAddToBagPress: data.onAddToBagPress,
            getAddToBagLoadingStatus: data.getAddToBagLoadingStatus,
            onViewAllProductsPress: data.onViewAllProductsPress,
            handleMultipleCtaNavigation: data.handleMultipleCtaNavigation,
          }}
          tabCarousalType={tabCarousalType}
          customFontPreset={customFontPreset}
          scrollToTopProps={scrollToTopProps}
          onCategoryPress={data.handleCategoryPress}
          onSearchBarPress={data.handleSearchBarPress}
          onRefresh={data.refreshCategoriesList}
          onLayout={data.markCategoriesPageAsLoaded}
        />
        {data.isEGiftPage && <Snackbar {...data.linkingEGiftSnackBarProps} />}
      </SuspenseView>
      <Snackbar testID="favorites-snack-bar" {...data.favoritesSnackBarProps} />
      <Snackbar testID="cart-snack-bar" {...data.cartSnackBarProps} />
    </AnalyticsProvider>
  );
}
