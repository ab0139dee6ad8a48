/*
 * Lets the product page draw itself from the product passed in the route parameters while the full
 * details load. One hook exposes that product with its favourite state and toggle, and the other
 * merges it with the details once they come.
 */
import { useMemo } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type Hooks } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { ToggleCallback } from '@framework/features/favourites/model/types';

import { mergePreloadedProduct } from '../model/display';

/** The product as its opener knew it, which stands in until the details arrive. */
export function useProductPreloadedData({
  onAddToFavorites,
  favoritesAnalyticsHandlers: analyticsHandlers,
}: {
  onAddToFavorites: ToggleCallback;
  favoritesAnalyticsHandlers: ReturnType<Hooks['useFavoritesToggleAnalytics']>;
}) {
  // A page opened without a product in its parameters gets null, and then isPreloaderAvailable and
  // isAddedToFavorites are both false.
  const product = useRouteParams('productDetail').product ?? null;
  const favourites = useHook('useFavoritesToggleLogic')({ onAddToFavorites, analyticsHandlers });
  const offersQuantities = useIsFeatureEnabled(['PDPSelectQuantity']);

  const toggleMainProductInFavorites = useStaticCallback(() => {
    if (!product) return;
    // The entry carries the colour's code and the style's code; the colour's code is also the one
    // that isAddedToFavorites looks for.
    const entry = { productCode: product.currentProductCode, styleCode: product.styleCode };
    favourites.toggleProductInFavorites(entry, product);
  });

  return {
    isPreloaderAvailable: !!product,
    preloadedData: product,
    preloadedQuantitySelectorEnabled: offersQuantities && isSimpleProductType(product?.productType),
    isAddedToFavorites:
      !!product && favourites.favoriteProductsCodes.includes(product.currentProductCode),
    toggleMainProductInFavorites,
  };
}

export function useMergedPreloadedAndPdpData(
  preloaded: ProductDetailsModel | null,
  details: ProductDetailsModel | null,
): ProductDetailsModel | null {
  // Memoised so that the merged product keeps its identity, and the effects and memos that depend
  // on it stay quiet, until either source changes.
  return useMemo(() => mergePreloadedProduct(preloaded, details), [preloaded, details]);
}
