import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';

import {
  deleteShoppingCartCouponRequest,
  removeShoppingCartBenefitsRequest,
} from '../../model/actions';
import { getBenefitsAppliedInfo } from '../../model/benefits';
import {
  selectShoppingCartAppliedBenefits,
  selectShoppingCartData,
  selectShoppingCartPromoCode,
} from '../../model/selectors';
import { usePromoPricing } from '../../shared/usePromoPricing';

export function usePromoCodeSection() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { promoPrice } = usePromoPricing();
  const { cart } = useSelector(selectShoppingCartData);
  const promoCode = useSelector(selectShoppingCartPromoCode);
  const { offer, vouchers } = useSelector(selectShoppingCartAppliedBenefits);

  const hasCoupon = promoCode !== null;
  const hasOffer = Boolean(offer);
  const hasVouchers = Boolean(vouchers?.length);
  const isBenefitsApplied = hasOffer || hasVouchers;
  const benefitsSummary = isBenefitsApplied
    ? getBenefitsAppliedInfo({ vouchers: vouchers?.length, hasOffer, hasCoupon }, t)
    : undefined;

  const promoCodeSectionData = useMemo(
    () => ({
      discountTitle: t('shopping_cart.add_promo'),
      promoBenefitInfo: benefitsSummary ?? promoCode?.code,
      promoCodeValue: promoCode && !benefitsSummary ? promoPrice : '',
      isPromoCodeFilled: promoCode !== null,
    }),
    [t, benefitsSummary, promoCode, promoPrice],
  );

  const onAddPromoCodePress = useStaticCallback(() => navigation.navigate('shoppingCartCoupon'));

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
