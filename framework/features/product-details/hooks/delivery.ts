/*
 * Supplies the delivery screen with its shipping methods, address state and press handlers. The
 * data sits in the product page's entry, so the screen shows what the page already loaded and
 * requests it only when it is absent or outdated, or when the shopper's sign-in state changes. All
 * reloads, including the retry, go through `refresh`, which sends the saved address if there is
 * one.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import * as selectors from '../model/deliverySelectors';

export type DeliveryInformation = ReturnType<typeof useProductDetailsDeliveryInformation>;

export function useProductDetailsDeliveryInfoAnalytics() {
  const send = useSendAnalyticsEvent();
  return { sendDeliverToAddressEvent: () => send({ name: 'e_c_deliver_to_address' }) };
}

export function useProductDetailsDeliveryInformation() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  // `owner` comes from the product page that opened this screen, which passes its page id. It is
  // handed on to the address screens, so dropping it would break that chain.
  const { productCode, owner } = useRouteParams('productDetailsDeliveryShippingInfo');
  const useEntry = useHook('useProductDetailsSelector');
  const actions = useHook('useProductDetailsActions')();
  const { sendDeliverToAddressEvent } = useHook('useProductDetailsDeliveryInfoAnalytics')();
  const isUserAuthorized = useSelector(selectIsUserAuthorized);
  const savedAddress = useEntry(selectors.selectProductDetailsDeliveryAddressFromAddressBook);

  const request = actions.fetchProductDetailsShippingMethodsRequest;
  // Tracks the shipping-methods request alone. The page request is tracked apart, because it both
  // delays the fetch below and counts as loading here.
  const areMethodsLoading = useRequestLoading(request).loading;
  const isPageLoading = useRequestLoading(actions.fetchProductDetailsPageRequest).loading;

  const deliveryShippingMethods = useEntry(selectors.selectProductDetailsDeliveryShippingMethods);

  const refresh = useStaticCallback(
    () => void dispatch(request({ productCode, address: savedAddress ?? undefined })),
  );
  // Signing in or out while the screen is open reloads the methods, as when the shopper returns
  // from the sign-in flow started by `onSigninPress`.
  useUpdateEffect(refresh, [isUserAuthorized]);
  const isOutdated = useEntry(selectors.selectIsProductDetailsDeliveryOutdated);
  // The product page loads the delivery data too, but does not wait long for them.
  const isMissing = !isPageLoading && (!deliveryShippingMethods || isOutdated);
  // Runs when `isMissing` changes, not after each request. If a fetch fails, the flag stays true
  // and the effect does not fire again, so there is no request loop and the shopper retries with
  // `onTryAgainPress`. A layout effect dispatches before the browser or device paints, which keeps
  // an empty state from showing before the loading one.
  useLayoutEffect(() => {
    if (isMissing) refresh();
  }, [isMissing, refresh]);

  // Shared by the add button and by the address row when no address is saved, so both send the
  // same event before navigating.
  function onAddAddressPress() {
    sendDeliverToAddressEvent();
    navigation.navigate('mapDelivery', { productCode, owner });
  }

  return {
    deliveryShippingMethods,
    isClickAndCollectAvailable: useEntry(selectors.selectIsClickAndCollectAvailable),
    delivertShippingAddressString: useEntry(
      selectors.selectProductDetailsDeliveryShippingAddressString,
    ),
    isAddressExist: useEntry(selectors.selectIsProductDetailsDelivertShippingAddressExist),
    isUserAuthorized,
    loading: areMethodsLoading || isPageLoading,
    errorTexts: useOnRequestError(request, '').errorTexts,
    onTryAgainPress: refresh,
    onAddAddressPress,
    // With a saved address the row opens the list with that address preselected and sends no event
    // from here. Without one it acts as the add button.
    onAddressRowPress: () =>
      savedAddress
        ? navigation.navigate('productDetailsSelectAddress', {
            productCode,
            owner,
            initialySelectedAddressId: savedAddress.id,
          })
        : onAddAddressPress(),
    onFindStorePress: () =>
      navigation.navigate('storeLocator', { isStoreLocator: true, productCode }),
    onSigninPress: () =>
      navigation.navigate('startSignIn', {
        backToThisScreenOnSuccess: true,
        screen: 'signIn',
        params: { isLogInMode: true },
      }),
  };
}
