/*
 * Gathers what the confirmation screen reports. The list attributes of the recommendations banner
 * are worked out once here and shared by the wishlist event, the favourites handlers and the
 * product list handlers, so all three name the same list.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { getItemListAttributesForRecommendationProduct } from '@framework/features/analytics/model/listNames';
import { preparePlpAddToWishlistEventData } from '@framework/features/analytics/model/payloads/product';
import {
  selectAnalyticsCurrency,
  selectAnalyticsLocale,
} from '@framework/features/analytics/model/selectors';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { ToggleCallback } from '@framework/features/favourites/model/types';

/**
 * Used twice: as the banner's name in the list attributes, and as the translation key for the
 * category in useConfirmationLinks. A change affects both.
 */
export const RECOMMENDATIONS_BANNER = 'orderConfirmation.youMayAlsoLike';

export function useOrderConfirmationAnalytics() {
  const send = useSendAnalyticsEvent();
  const getPageData = useAnalyticsPageData();
  const currency = useSelector(selectAnalyticsCurrency);
  const locale = useSelector(selectAnalyticsLocale);
  const listAttributes = useMemo(
    () =>
      getItemListAttributesForRecommendationProduct({
        ...locale,
        bannerName: RECOMMENDATIONS_BANNER,
      }),
    [locale],
  );

  // The toggle's first argument is not needed. Products of another analytics type send nothing, as
  // the payload is built from a plpProduct; the check also narrows the type for the call below.
  // Page data is read at the moment of the press, not at render.
  const sendAddToWishlistEvent: ToggleCallback = (_entry, product) => {
    if (product.analyticsDataType !== 'plpProduct') return;
    send({
      name: 'add_to_wishlist',
      data: preparePlpAddToWishlistEventData({
        currency,
        product,
        listAttributes,
        pageData: getPageData(),
      }),
    });
  };

  return {
    sendAddToWishlistEvent,
    sendCompleteRegistrationEvent: () => send({ name: 'e_c_orderconfirmation_complete_sign_up' }),
    sendContinueShoppingEvent: () => send({ name: 'e_c_orderconfirmation_continueshopping' }),
    sendViewMyOrderEvent: () => send({ name: 'e_c_orderconfirmation_viewmyorder' }),
    favoritesAnalyticsHandlers: useHook('useFavoritesToggleAnalytics')({ listAttributes }),
    productListAnalyticsHandlers: useHook('useGenericProductListAnalytics')({ listAttributes }),
  };
}
