/*
 * Reports the checkout's choices between Ilvo and Plendor, and Ilvo's errors. The three senders
 * share one payload: the bag, the shipping tier, the payment method and the applied benefits,
 * taken from the state that the reporter passes in. Since the payload includes applied benefits,
 * the hook also requests the customer's benefits when it mounts, except for guests.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { DELIVERY_METHOD_VIRTUAL } from '@framework/core/constants/delivery';
import type { RootState } from '@framework/core/registry';
import { selectIsGuest } from '@framework/core/user/selectors';
import { getAnalyticsShippingMethodName } from '@framework/features/analytics/model/methodNames';
import { prepareIlvoPlendorEventData } from '@framework/features/analytics/model/payloads/plendor';
import { selectDeliveryAddress } from '@framework/features/checkout/model/selectors/delivery';
import { selectSecureCheckoutPaymentMethodData } from '@framework/features/checkout/model/selectors/paymentMethods';
import { useGetAnalyticsPaymentMethodName } from '@framework/features/checkout/shared/useGetAnalyticsPaymentMethodName';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';

import { fetchBenefitsRequest } from '../../model/actions';
import { selectSortedAppliedBenefits } from '../../model/appliedBenefits';
import { bagOf, useReport } from './eventData';

function deliveryMethodOf(state: RootState) {
  // A bag of nothing but e-gift cards is settled before the address is looked at. For other bags a
  // missing address counts as 'home_delivery', because only a truthy isClickAndCollect gives
  // 'ship_to_store'.
  if (selectIsOnlyEGiftCardInProductCart(state)) return DELIVERY_METHOD_VIRTUAL;
  return selectDeliveryAddress(state)?.isClickAndCollect ? 'ship_to_store' : 'home_delivery';
}

export function useSecureCheckoutPlendorAnalytics() {
  const dispatch = useDispatch();
  const report = useReport();
  const getPaymentMethodName = useGetAnalyticsPaymentMethodName();
  const isGuest = useSelector(selectIsGuest);

  // Layout effects run before the useEffect callbacks of the same commit, so this request goes out
  // ahead of theirs. If a guest signs in here, isGuest changes and the request follows.
  useLayoutEffect(() => {
    if (!isGuest) dispatch(fetchBenefitsRequest());
  }, [dispatch, isGuest]);

  const sender = (action: 'switchilvo' | 'keeppdr' | 'ilvoerror') => () =>
    report(`e_pdr_checkout_${action}`, (state) =>
      prepareIlvoPlendorEventData({
        ...bagOf(state),
        shipping_tier: getAnalyticsShippingMethodName(deliveryMethodOf(state)),
        payment_type: getPaymentMethodName(selectSecureCheckoutPaymentMethodData(state)),
        appliedBenefits: selectSortedAppliedBenefits(state),
      }),
    );

  return {
    // The "с" of this key is Cyrillic.
    sendSwitсhIlvoEvent: sender('switchilvo'),
    sendKeepPdrEvent: sender('keeppdr'),
    sendIlvoErrorEvent: sender('ilvoerror'),
  };
}
