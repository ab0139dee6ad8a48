/*
 * Prepares the promo row of the bag and its add and remove actions. The cart's coupon, the offer
 * and the vouchers are reduced to three flags, which decide both the text of the row and the
 * request that a removal sends. The add action picks its target screen from the Plendor settings.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';

import {
  deleteShoppingCartCouponRequest,
  removeShoppingCartBenefitsRequest,
} from '../../model/actions';
import { getBenefitsAppliedInfo } from '../../model/benefits';
import { selectShoppingCartData, selectShoppingCartPromoCode } from '../../model/selectors';
import { usePromoPricing } from '../../shared/usePromoPricing';
import type { BagContext } from './types';

export function usePromoCodeSection({ plendorAnalytics }: BagContext) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { promoPrice } = usePromoPricing();
  const { cart } = useSelector(selectShoppingCartData);
  const promoCode = useSelector(selectShoppingCartPromoCode);
  const plendor = useHook('useShoppingCartPlendor')();
  const { offer, vouchers, isBenefitsApplied, isPlendorDisabled, plendorDiscountTitle } = plendor;

  const hasCoupon = promoCode !== null;
  const hasOffer = Boolean(offer);
  const hasVouchers = Boolean(vouchers?.length);
  // Counts the codes on the cart, because the list of the shopper's benefits can fail to load or lack some.
  const benefitsSummary =
    hasOffer || hasVouchers
      ? getBenefitsAppliedInfo({ vouchers: vouchers?.length, hasOffer, hasCoupon }, t)
      : undefined;

  // With a lone coupon TEN, the info is TEN and the value is promoPrice. Once an offer or a
  // voucher joins it, the summary takes the place of the code and the value becomes blank, since
  // promoPrice is shown only beside a code.
  const promoCodeSectionData = useMemo(
    () => ({
      discountTitle: isPlendorDisabled ? t('shopping_cart.add_promo') : plendorDiscountTitle,
      promoBenefitInfo: benefitsSummary ?? promoCode?.code,
      promoCodeValue: promoCode && !benefitsSummary ? promoPrice : '',
      isPromoCodeFilled: isPlendorDisabled && promoCode !== null,
    }),
    [t, benefitsSummary, promoCode, promoPrice, isPlendorDisabled, plendorDiscountTitle],
  );

  const onAddPromoCodePress = useStaticCallback(() => {
    // Holds false or a screen name. When Plendor is disabled or names no screen, the fallback is
    // the plain coupon screen and the discount event is not sent.
    const discountScreen = !isPlendorDisabled && plendor.promocodePlendorScreenName;
    if (discountScreen) plendorAnalytics.sendDiscountSectionEvent();
    navigation.navigate(discountScreen || 'shoppingCartCoupon');
  });

  // An offer or a voucher makes this one combined request, whose flags also cover a coupon on the
  // same cart. Only a coupon on its own goes through the coupon request. Each request has its own
  // loading flag in the result, and usePromoNotices listens for both.
  const onRemovePromoCodePress = useStaticCallback(() => {
    dispatch(
      hasOffer || hasVouchers
        ? removeShoppingCartBenefitsRequest({
            is_offer_enabled: hasOffer,
            is_vouchers_enabled: hasVouchers,
            is_promocode_enabled: hasCoupon,
          })
        : deleteShoppingCartCouponRequest(),
    );
  });

  return {
    promoCode,
    promoCodeSectionData,
    isBenefitsApplied,
    hasExclusiveCoupon: cart?.extension_attributes?.has_exclusive_coupon,
    onAddPromoCodePress,
    onRemovePromoCodePress,
    removePromoCodeLoading: useRequestLoading(deleteShoppingCartCouponRequest).loading,
    removeBenefitsLoading: useRequestLoading(removeShoppingCartBenefitsRequest).loading,
  };
}
