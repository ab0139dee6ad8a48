/*
 * Reports the Plendor events of the bag page, from opening the discount section to going to
 * checkout. The payloads combine the bag in the store with benefits that are either already
 * applied or passed in by the caller. The hook fetches the benefits itself when a signed-in
 * customer has none applied.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import {
  preparePdrCartBenefitEventData,
  preparePdrCartCheckBenefitEventData,
  preparePdrCheckoutGenericEventData,
} from '@framework/features/analytics/model/payloads/plendor';

import { fetchBenefitsRequest } from '../../model/actions';
import { selectAppliedOffersAndCoupons, selectAppliedVouchers } from '../../model/appliedBenefits';
import type { Benefit } from '../../model/benefits';
import { bagOf, useReport } from './eventData';

export function useShoppingCartPlendorAnalytics() {
  const dispatch = useDispatch();
  const report = useReport();
  // This array is new on every render, so the effect below depends on a boolean drawn from its
  // length and not on the array.
  const applied = [
    ...useSelector(selectAppliedOffersAndCoupons),
    ...useSelector(selectAppliedVouchers),
  ];
  // The selector hook stands left of && so that it runs on every render, as hooks must.
  const needsBenefits = useSelector(selectIsUserAuthorized) && applied.length === 0;

  useEffect(() => {
    if (needsBenefits) dispatch(fetchBenefitsRequest());
  }, [dispatch, needsBenefits]);

  return {
    sendDiscountSectionEvent: () =>
      report('e_pdr_cart_discountcode', (state) =>
        preparePdrCheckoutGenericEventData(bagOf(state)),
      ),
    // The richer payload needs at least one applied benefit; with none, the generic bag data goes
    // out under the same event name.
    sendPdrCheckoutEvent: () =>
      report('e_pdr_cart_checkout', (state) =>
        applied.length > 0
          ? preparePdrCartBenefitEventData({ ...bagOf(state), benefits: applied })
          : preparePdrCheckoutGenericEventData(bagOf(state)),
      ),
    sendClickCartBenefitEvent: (
      isVoucher: boolean,
      { code, type, description, expireDate }: Benefit,
    ) =>
      report(isVoucher ? 'e_pdr_discounts_voucher' : 'e_pdr_discounts_memberoffer', (state) =>
        preparePdrCartCheckBenefitEventData({
          ...bagOf(state),
          code,
          type,
          description,
          expiry_date: expireDate,
        }),
      ),
    sendApplyBenefitsEvent: (benefits: Benefit[]) =>
      report('e_pdr_discount_apply', (state) =>
        preparePdrCartBenefitEventData({ ...bagOf(state), benefits }),
      ),
  };
}
