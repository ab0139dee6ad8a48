/*
 * Collects everything the confirmation screen shows or does into one flat object. Most parts are
 * hooks looked up in the registry, and the order itself is read from the store, where
 * fetchOrderSaga's result ends up. The analytics object is made first, because both the favourites
 * logic and the links take handlers from it.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized, selectUserEmail } from '@framework/core/user/selectors';
import { fetchOrderRequest } from '@framework/features/checkout/model/actions';
import {
  selectDeliveryAddress,
  selectShippingMethod,
} from '@framework/features/checkout/model/selectors/delivery';

import {
  selectOrderConfirmationData,
  selectOrderConfirmationEmail,
  selectOrderConfirmationRecommendations,
} from '../model/selectors';
import { useConfirmationLinks } from './useConfirmationLinks';

/** Shows the order that was requested after the payment. Only "Try again" requests it from here. */
export function useOrderConfirmationData() {
  const dispatch = useDispatch();
  const { orderId, cartToken } = useRouteParams('orderConfirmation');
  const analytics = useHook('useOrderConfirmationAnalytics')();
  const addToBag = useHook('useRecommendationsAddToBag')();
  const favourites = useHook('useFavoritesToggleLogic')({
    onAddToFavorites: analytics.sendAddToWishlistEvent,
    analyticsHandlers: analytics.favoritesAnalyticsHandlers,
  });
  // The profile's address wins. An empty one counts as missing too, so a guest gets the address
  // from her order or, failing that, from the checkout.
  const profileEmail = useSelector(selectUserEmail);
  const orderEmail = useSelector(selectOrderConfirmationEmail);
  // The programme data is needed twice: it is returned as it is and is also the input of
  // useIlvoEnrollData below.
  const { ilvoProgramData } = useHook('useOrderConfirmationIlvoProgramData')({ orderId });

  // Three hook results are spread in here, so a key they share is taken from the later one, and
  // the keys written out after them win over all three.
  return {
    ilvoProgramData,
    ilvoEnrollData: useHook('useIlvoEnrollData')(ilvoProgramData),
    ...useConfirmationLinks(analytics),
    ...useHook('useOrderConfirmationPlendorData')(),
    ...addToBag,
    loading: useRequestLoading(fetchOrderRequest).loading,
    errorTexts: useOnRequestError(fetchOrderRequest, '').errorTexts,
    onTryAgainPress: useStaticCallback(() => {
      // The bag was dealt with when the order was first requested, so a repeat asks for the record
      // alone. Without an id in the route the press does nothing.
      if (orderId) dispatch(fetchOrderRequest({ orderId, cartToken, resetOrderData: false }));
    }),
    email: profileEmail || orderEmail,
    isUserAuthorized: useSelector(selectIsUserAuthorized),
    orderSummaryData: useSelector(selectOrderConfirmationData),
    shippingMethod: useSelector(selectShippingMethod),
    deliveryAddress: useSelector(selectDeliveryAddress),
    carouselList: useSelector(selectOrderConfirmationRecommendations),
    onAddProductToFavoritesPress: favourites.toggleProductInFavorites,
    favoriteProductsCodes: favourites.favoriteProductsCodes,
    favoritesSnackBarProps: favourites.snackBarProps,
    productListAnalyticsHandlers: analytics.productListAnalyticsHandlers,
  };
}
