/*
 * Attributes list-related events to the right list. The page's main product, marked 'pdpProduct',
 * belongs to the list the shopper came from, and any other product belongs to the carousel it was
 * shown in, which is looked up by banner key and locale. The same rule is handed to the shared
 * favourites and product-list hooks and applied in the wishlist sender.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { getItemListAttributesForRecommendationProduct } from '@framework/features/analytics/model/listNames';
import { preparePlpAddToWishlistEventData } from '@framework/features/analytics/model/payloads/product';
import {
  selectAnalyticsCurrency,
  selectAnalyticsLocale,
} from '@framework/features/analytics/model/selectors';
import type { ItemListAttributes } from '@framework/features/analytics/model/types';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { FavoriteItem, ToggleArguments } from '@framework/features/favourites/model/types';

import { RECOMMENDATION_CAROUSELS } from '../../model/recommendations';

/**
 * The position matters: the product-list handlers turn a carousel's index into its key through
 * this array. With three recommendation carousels, indexes 0 to 2 are theirs and index 3 is
 * 'shopping_cart.relatedProducts'. Reordering the entries without the carousels would credit the
 * wrong list.
 */
const BANNER_KEYS = [
  ...RECOMMENDATION_CAROUSELS.map(({ bannerKey }) => bannerKey),
  'shopping_cart.relatedProducts',
];

/** Events that name a list: the one that the shopper came from, or one of the page's own carousels. */
export function useListEvents(origin: ItemListAttributes) {
  const send = useSendAnalyticsEvent();
  const locale = useSelector(selectAnalyticsLocale);
  const currency = useSelector(selectAnalyticsCurrency);
  const getPageData = useAnalyticsPageData();
  const carouselOf = (bannerName?: string) =>
    getItemListAttributesForRecommendationProduct({ ...locale, bannerName });

  const favoritesAnalyticsHandlers = useHook('useFavoritesToggleAnalytics')({
    listAttributes: (_entry, product, context) =>
      product.analyticsDataType === 'pdpProduct' ? origin : carouselOf(context?.bannerName),
  });

  const productListAnalyticsHandlers = useHook('useGenericProductListAnalytics')({
    // An index past the end gives an undefined key, which `carouselOf` accepts.
    listAttributes: (_product, { index }) => carouselOf(BANNER_KEYS[index]),
  });

  const sendAddToWishlistEvent = useStaticCallback(
    (entry: FavoriteItem, product: ToggleArguments[1], bannerKey?: string) => {
      // The main product goes through the shared handler, which was given the rule above. Other
      // products are sent from here, because the caller can pass the banner key directly.
      if (product.analyticsDataType === 'pdpProduct')
        return favoritesAnalyticsHandlers.sendAddToWishlistEvent(entry, product);
      const listAttributes = carouselOf(bannerKey);
      send({
        name: 'add_to_wishlist',
        data: preparePlpAddToWishlistEventData({
          product,
          currency,
          listAttributes,
          pageData: getPageData(),
        }),
      });
    },
  );

  return { sendAddToWishlistEvent, favoritesAnalyticsHandlers, productListAnalyticsHandlers };
}
