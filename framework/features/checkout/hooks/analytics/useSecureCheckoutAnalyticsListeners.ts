/*
 * Watches the checkout's requests and delivery choice and sends begin_checkout, then
 * add_shipping_info. Both wait until the aggregated information has loaded and the category
 * refresh has ended. After that, a changed destination or shipping tier reports the shipping step
 * again, until an order has been placed.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { refreshCartItemCategoriesDataRequest } from '@framework/features/analytics/model/actions';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';

import { fetchAggregatedInformationRequest } from '../../model/actions';
import {
  selectAggreagatedAddressInformation,
  selectDeliveryAddress,
} from '../../model/selectors/delivery';
import { useHasPlacedOrder } from '../page/useHasPlacedOrder';

function selectReportedAddress(state: RootState) {
  // An address counts once it has a city or an 'area' attribute. The result is a plain string, so
  // a new address object with the same text does not trigger another event.
  const address = selectAggreagatedAddressInformation(state);
  const isPlaced =
    address?.city ||
    address?.custom_attributes?.some(({ attribute_code }) => attribute_code === 'area');
  return (isPlaced && selectDeliveryAddress(state)?.fullAddressString) || '';
}

function selectShippingTier(state: RootState) {
  // Checked first, because a bag of eGift cards alone needs no delivery address.
  if (selectIsOnlyEGiftCardInProductCart(state)) return 'virtual_eGift_card';
  return selectDeliveryAddress(state)?.isClickAndCollect ? 'Click and Collect' : 'Home Delivery';
}

/** Decides when the funnel's first two events go out. */
export function useSecureCheckoutAnalyticsListeners(): void {
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const hasPlacedOrder = useHasPlacedOrder();
  const address = useSelector(selectReportedAddress);
  const storeCode = useSelector(selectDeliveryAddress)?.storeCode;
  const tier = useSelector(selectShippingTier);
  const [isLoaded, setIsLoaded] = useState(false);
  const [areCategoriesSettled, setAreCategoriesSettled] = useState(false);
  const hasBegun = isLoaded && areCategoriesSettled;

  // Success and failure both settle the categories, so a failed refresh delays begin_checkout but
  // does not block it.
  const settleCategories = () => setAreCategoriesSettled(true);
  useOnRequestSuccess(fetchAggregatedInformationRequest, () => setIsLoaded(true));
  useOnRequestSuccess(refreshCartItemCategoriesDataRequest, settleCategories);
  useOnRequestError(refreshCartItemCategoriesDataRequest, '', settleCategories);

  // Neither flag goes back to false, so this fires once per mount while the analytics object stays
  // the same. It must remain above the shipping effect: effects run in order, and both can fire in
  // the same commit.
  useEffect(() => {
    if (hasBegun) analytics.sendBeginCheckoutEvent();
  }, [hasBegun, analytics]);

  useEffect(() => {
    // An eGift-only bag passes with no address and no store code, as its tier alone is enough.
    const hasDestination = address || storeCode || tier === 'virtual_eGift_card';
    // An order empties the bag, and an empty bag counts as one of eGift cards.
    if (hasBegun && hasDestination && !hasPlacedOrder()) analytics.sendAddShippingInfoEvent(tier);
  }, [hasBegun, address, storeCode, tier, hasPlacedOrder, analytics]);
}
