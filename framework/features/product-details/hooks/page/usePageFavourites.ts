/*
 * Connects the page to the shared favourites logic. It supplies the analytics callbacks, builds
 * the entry for the main product from the raw record and the current choice, and returns the
 * toggles and codes for the page and its carousels. It also borrows the favourites snackbar to
 * show a message left in the route.
 */
import { useEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { prepareProductForAddingToFavorites } from '@framework/features/favourites/model/entries';
import type { ToggleArguments } from '@framework/features/favourites/model/types';

import {
  selectProductDetailsCurrentProductVariantCode,
  selectProductDetailsData,
} from '../../model/selectors';
import type { PageAnalytics } from './types';

export function usePageFavourites(
  product: ProductDetailsModel | null,
  analytics: PageAnalytics,
  isLoading: boolean,
) {
  const { context, snackBarProps: message } = useRouteParams('productDetail');
  const { sendProductAddToWishlistAlgoliaEvent } = useHook('useProductListAlgoliaAnalytics')();
  const useEntry = useHook('useProductDetailsSelector');
  const record = useEntry(selectProductDetailsData);
  const variantCode = useEntry(selectProductDetailsCurrentProductVariantCode);

  // Passed to the shared logic as its add callback and also returned for use elsewhere on the
  // page. The second argument is the product as shown, whose `analyticsDataType` separates the
  // main product from recommended ones.
  const handleAddToFavoritesAnalytics = useStaticCallback<ToggleArguments, void>((entry, shown) => {
    analytics.sendAddToWishlistEvent(entry, shown);
    // Search insights are about the product that the search found, not those that its page recommends.
    if (context && shown.analyticsDataType === 'pdpProduct')
      sendProductAddToWishlistAlgoliaEvent(entry.productCode);
  });

  const { favoriteProductsCodes, toggleProductInFavorites, snackBarProps } = useHook(
    'useFavoritesToggleLogic',
  )({
    onAddToFavorites: handleAddToFavoritesAnalytics,
    analyticsHandlers: analytics.favoritesAnalyticsHandlers,
  });

  const toggleMainProductInFavorites = useStaticCallback(() => {
    if (!product) return;
    const { currentProductCode: code, styleCode } = product;
    // The entry should describe the colour on display. If the record is for red and the shopper
    // has switched to blue, blue's related product is used. When the list is missing or lacks that
    // code, the record itself stands in.
    const colour = record?.style_related_products?.find((each) => each.product_code === code);
    const entry = prepareProductForAddingToFavorites(
      colour ?? record,
      code,
      styleCode,
      variantCode,
    );
    toggleProductInFavorites(entry, product);
  });

  // A flow that returns here, such as writing a review, leaves its message in the route.
  const { show } = snackBarProps;
  // The message waits until the product is there and loading has ended, so it does not appear over
  // an unfinished page. A later reload turns this false and then true, which runs the effect
  // again.
  const isReady = !!product && !isLoading;
  useEffect(() => {
    if (message && isReady) show(message);
  }, [message, isReady, show]);

  return {
    favoriteProductsCodes,
    isAddedToFavorites: favoriteProductsCodes.includes(product?.currentProductCode ?? ''),
    favoritesSnackBarProps: snackBarProps,
    toggleMainProductInFavorites,
    toggleProductInFavorites,
    handleAddToFavoritesAnalytics,
  };
}
