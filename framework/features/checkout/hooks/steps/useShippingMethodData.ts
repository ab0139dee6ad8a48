/*
 * Lets the shopper choose a home delivery method for the address given by the route, and saves
 * both. The methods are fetched for that address into the store, the choice is kept locally as a
 * method code, and the active item is found by matching the two. A successful save leaves the
 * step; a failed one shows a snackbar.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { selectShoppingCartCurrency } from '@framework/features/bag/model/selectors';
import type { ShippingMethod } from '@framework/services/api/cart.types';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

import { fetchShippingMethodsRequest, saveShippingInformationRequest } from '../../model/actions';
import { selectHomeDeliveryShippingMethodsList } from '../../model/selectors/delivery';
import { useLeaveStep } from '../../shared/useLeaveStep';

export function useShippingMethodData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { addressData, shippingMethod, saveToAddressBook, saveAddressAsDefault } =
    useRouteParams('shippingMethod');
  const analytics = useHook('useShippingMethodsAnalytics')();
  const { startPageLoadMeasure } = useHook('useShippingMethodsPerformanceMeasure')();
  const snackbarProps = useSnackbar();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const data = useSelector(selectHomeDeliveryShippingMethodsList);
  // A code is kept rather than the method itself, so a refetched list is matched afresh. If the
  // chosen code is not in the new list, activeItem becomes null.
  const [chosenCode, setChosenCode] = useState(shippingMethod?.method_code);
  // Only a method that the shopper can see counts as chosen.
  const activeItem = data.find(({ method_code }) => method_code === chosenCode) ?? null;

  // A single method is chosen for the shopper. With none or with several, the earlier choice stays
  // as it was.
  useOnRequestSuccess(fetchShippingMethodsRequest, (methods) => {
    if (methods.length === 1) setChosenCode(methods[0]?.method_code);
  });
  const { errorTexts } = useOnRequestError(
    fetchShippingMethodsRequest,
    '',
    ({ originalError }) => {
      // The stack is unwound only while this page is in front; otherwise the late error would
      // throw the shopper out of whatever page she has opened above it.
      const isSoldOut = hasErrorCode(originalError, 'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE');
      if (isSoldOut && navigation.isFocused()) navigation.popToTop();
    },
    false,
  );

  // Dependencies are compared by identity, so a new addressData object fetches again even if its
  // contents are equal. The object must stay the same between renders, or the effect would repeat
  // the request.
  const fetchShippingMethods = useCallback(() => {
    startPageLoadMeasure();
    dispatch(fetchShippingMethodsRequest(addressData));
  }, [dispatch, startPageLoadMeasure, addressData]);
  useLayoutEffect(fetchShippingMethods, [fetchShippingMethods]);

  const save = useOwnRequest(saveShippingInformationRequest, {
    errorGroup: 'secureCheckout',
    onSuccess: useLeaveStep(),
    onSettled: tellFailure(snackbarProps),
  });

  return {
    data,
    activeItem,
    snackbarProps,
    fetchShippingMethods,
    isLoading: useRequestLoading(fetchShippingMethodsRequest).loading,
    error: errorTexts,
    currency: useSelector(selectShoppingCartCurrency),
    saveShippingDataLoading: save.loading,
    setActiveItem: useStaticCallback((method: ShippingMethod) => {
      analytics.sendHomeDeliveryTapShippingMethodEvent(method);
      setChosenCode(method.method_code);
    }),
    onSaveShippingMethod: useStaticCallback(() => {
      // With no visible method chosen, the press does nothing: no event, no request.
      if (!activeItem) return;
      analytics.sendHomeDeliveryDeliveryOptionSaveEvent();
      // For a guest both address book flags go out as false, whatever the route says; for a
      // signed-in customer the route's values pass through unchanged.
      save.send({
        method: activeItem,
        addressData,
        saveToAddressBook: isSignedIn && saveToAddressBook,
        saveAsDefault: isSignedIn && saveAddressAsDefault,
      });
    }),
  };
}
