/*
 * Gives the product, bag, checkout and order confirmation screens their loyalty data. Most of it
 * is read straight from the store and reshaped for display; only the product's points value is
 * requested here. The bag hook is the widest, since it sets the benefits that a bag could take
 * beside those that it holds already.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import {
  filterOutOffersAndVouchers,
  getBenefitsAppliedInfo,
} from '@framework/features/bag/model/benefits';
import { selectShoppingCartAppliedBenefits } from '@framework/features/bag/model/selectors';
import { selectLoyaltyProgramPlendorInfo } from '@framework/features/checkout/model/selectors/loyalty';
import { selectOrderConfirmationPlendorData } from '@framework/features/order-confirmation/model/selectors';
import { selectProductDetailsPlendorPointsValue } from '@framework/features/product-details/model/extrasSelectors';
import { useLocale } from '@framework/services/hooks';

import { selectAppliedOffersAndCoupons, selectAppliedVouchers } from '../model/appliedBenefits';
import type { Benefit } from '../model/benefits';
import { selectOffersList, selectVouchersList } from '../model/selectors';

/**
 * Requests the points on mounting and returns the stored value, which is null while there is none.
 * Both the action and the selector hook come from the registry, so a different action would be
 * dispatched anew.
 */
export function usePlendorPointsValue(): number | null {
  const dispatch = useDispatch();
  const { fetchPlendorPointsInfoRequest } = useHook('useProductDetailsActions')();
  useEffect(
    () => void dispatch(fetchPlendorPointsInfoRequest()),
    [dispatch, fetchPlendorPointsInfoRequest],
  );
  return useHook('useProductDetailsSelector')(selectProductDetailsPlendorPointsValue);
}

interface BagPlendor {
  isPlendorDisabled: boolean;
  /**
   * The type also allows an empty name, but the hook below always gives the discount screen's
   * name.
   */
  promocodePlendorScreenName: 'shoppingCartDiscount' | '';
  plendorDiscountTitle: string;
  /** The codes that the bag holds. */
  offer?: string | null;
  /**
   * These are codes alone, and can include vouchers that the member's own lists don't have. The
   * applied lists below hold whole benefits, so the two can differ in length.
   */
  vouchers?: string[] | null;
  /** The member's benefits that the bag holds. */
  appliedOffersAndCoupons: Benefit[];
  appliedVouchers: Benefit[];
  /**
   * Based on the applied lists, not on the bag's codes: a held code without a matching benefit
   * doesn't make this true.
   */
  isBenefitsApplied: boolean;
  /** The member's benefits that a bag can take. */
  offersAndCoupons: Benefit[];
  vouchersWOCoupons: Benefit[];
}

/**
 * The bag's codes are spread in first and the derived fields follow. The two lists of available
 * benefits are memoised on their source lists, so they are filtered again only when those change.
 * A shopper who isn't signed in gets the disabled flag, but the lists are still returned.
 */
export function useShoppingCartPlendor(): BagPlendor {
  const { t } = useLocale();
  const offers = useSelector(selectOffersList);
  const vouchers = useSelector(selectVouchersList);
  const appliedOffersAndCoupons = useSelector(selectAppliedOffersAndCoupons);
  const appliedVouchers = useSelector(selectAppliedVouchers);

  return {
    ...useSelector(selectShoppingCartAppliedBenefits),
    isPlendorDisabled: !useSelector(selectIsUserAuthorized),
    promocodePlendorScreenName: 'shoppingCartDiscount',
    plendorDiscountTitle: t('shopping_cart_pdr.add_discount'),
    appliedOffersAndCoupons,
    appliedVouchers,
    isBenefitsApplied: appliedOffersAndCoupons.length + appliedVouchers.length > 0,
    offersAndCoupons: useMemo(() => filterOutOffersAndVouchers(offers), [offers]),
    vouchersWOCoupons: useMemo(() => filterOutOffersAndVouchers(vouchers), [vouchers]),
  };
}

/**
 * The loyalty info is null when there is none, and the flag spares callers that test. The summary
 * text is built from the bag's codes, so it doesn't depend on the loyalty info, and a missing
 * voucher list passes on an undefined count.
 */
export function useSecureCheckoutPlendorLoyaltyInfo() {
  const { t } = useLocale();
  const pdrLoyaltyInfo = useSelector(selectLoyaltyProgramPlendorInfo);
  const { offer, vouchers } = useSelector(selectShoppingCartAppliedBenefits);

  return {
    pdrLoyaltyInfo,
    isPlendorInfoExist: pdrLoyaltyInfo !== null,
    appliedBenefitsInfo: getBenefitsAppliedInfo(
      { vouchers: vouchers?.length, hasOffer: !!offer },
      t,
    ),
  };
}

/**
 * Wraps the stored value in an object, which is new on each render, so callers should depend on
 * plendorData itself.
 */
export function useOrderConfirmationPlendorData() {
  return { plendorData: useSelector(selectOrderConfirmationPlendorData) };
}
