/*
 * Picks from a page's data the handlers that its blocks use, renames some of them and adds the web
 * view handler, so that blocks depend on this set and not on the whole page.
 */
import { useWebViewNavigationHandler } from '../shared/useWebViewNavigationHandler';
import type { useConfigurablePageData } from './useConfigurablePageData';

/**
 * Derived from the hook, so a handler added below becomes part of the type by itself.
 */
export type BlockHandlers = ReturnType<typeof useBlockHandlers>;

/** What a page hands to each of its blocks. */
export function useBlockHandlers(page: ReturnType<typeof useConfigurablePageData>) {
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
