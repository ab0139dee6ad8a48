/*
 * Maps the page hook's result to the handlers that blocks expect, and adds the one for links in
 * web views.
 */
import type { useConfigurablePageData } from '../hooks/useConfigurablePageData';
import type { BlockHandlers } from '../model/blockProps';
import { useWebViewNavigationHandler } from './useWebViewNavigationHandler';

/**
 * It calls a hook itself, so it must run on every render. The object is new each time, so a
 * memoized block should receive the handlers spread, as AdvancedPageScreen does.
 */
export function useBlockHandlers(page: ReturnType<typeof useConfigurablePageData>): BlockHandlers {
  return {
    onProductPress: page.onProductPress,
    onViewAllProductsPress: page.onViewAllProductsPress,
    onAddProductToFavoritesPress: page.toggleProductInFavorites,
    favoriteProductsCodes: page.favoriteProductsCodes,
    onAddToBagPress: page.onAddToBagPress,
    getAddToBagLoadingStatus: page.getAddToBagLoadingStatus,
    onMagazineLinkPress: page.onMagazineLinkPress,
    onMagazineItemPress: page.onMagazineItemPress,
    handleMultipleCtaNavigation: page.handleMultipleCtaNavigation,
    onAppSliderCtaPress: page.onAppSliderCtaPress,
    handleDeeplink: page.handleDeeplink,
    onWebviewNavigationHandle: useWebViewNavigationHandler(),
  };
}
