/*
 * Joins the code field and the ticked benefits into a single apply request for the discount
 * screen. The selection is compared with what the bag holds, so that the request can tell an
 * emptied selection from one that was never touched. A success leads back to the bag, while a
 * failure stays on the screen as a snackbar or as an error at the field. The code field's own add
 * and remove requests share this screen's snackbar and count towards its loading state.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import {
  applyBenefitsRequest,
  fetchShoppingCartRequest,
} from '@framework/features/bag/model/actions';
import { getBenefitsAppliedInfo } from '@framework/features/bag/model/benefits';
import { selectIsVirtualProductExistInProductCart } from '@framework/features/egift/model/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { toCartOffer } from '../../model/benefits';
import { useDiscountCode } from './useDiscountCode';
import { BenefitTabTypes } from './useSelectBenefits';

export type DiscountsLogic = ReturnType<typeof useShoppingCartBenefitsLogic>;

export function useShoppingCartBenefitsLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const snackbarProps = useSnackbar();
  const { sendApplyBenefitsEvent } = useHook('useShoppingCartPlendorAnalytics')();
  const { sendAddShoppingCouponEvent } = useHook('useShoppingCartCouponAnalytics')();
  const {
    loading,
    selectedOffersAndCoupons: offers,
    selectedVouchers: vouchers,
    ...benefits
  } = useHook('useShoppingCartBenefits')();
  const { hasCoupon, isCodeLoading, ...field } = useDiscountCode(snackbarProps.show);
  const bag = useHook('useShoppingCartPlendor')();
  const [failedOffers, setFailedOffers] = useState<string[]>([]);

  const { form } = field;
  // A keyboard adds a space after the word that it has suggested.
  const coupon = form.values.coupon.trim();
  // Only the first ticked offer takes part in the request, though the selection is a list.
  const [offer] = offers;
  const hasSelection = !!offer || vouchers.length > 0;
  const listed = [...bag.appliedVouchers, ...bag.appliedOffersAndCoupons].map(({ code }) => code);
  // The bag's voucher list may be null or absent, which counts as holding none.
  const held = bag.vouchers ?? [];
  // The shopper can't have unticked a voucher that her list of benefits lacks or has yet to load.
  const unlisted = held.filter((code) => !listed.includes(code));
  // Applied vouchers replace the bag's, so none are sent unless the shopper has ticked or unticked one.
  const hasChosen = vouchers.length > 0 || held.length > unlisted.length;
  // Say the bag holds V1 and V2, and only V1 is listed. Unticking V1 and ticking V3 sends V2 and
  // V3; unticking V1 alone sends V2. If V2 is all that the bag holds and nothing is ticked, the
  // list is empty and the bag's vouchers are left alone.
  const voucherCodes = hasChosen ? [...unlisted, ...vouchers.map(({ code }) => code)] : [];
  // The two flags mark a deliberate emptying. The offer's flag needs an offer in the bag that was
  // listed and is no longer ticked; the vouchers' flag needs a choice that leaves no codes, as
  // when a bag's only voucher V1 is unticked.
  const choice = {
    coupon,
    offer: offer && toCartOffer(offer),
    vouchers: voucherCodes,
    bulkUpdateOffer: !!bag.offer && listed.includes(bag.offer) && !offer,
    bulkUpdateVouchers: hasChosen && voucherCodes.length === 0,
  };

  const apply = useOwnRequest(applyBenefitsRequest, {
    errorGroup: 'shopping_cart_pdr',
    onSettled(error, isAway) {
      // The shopper may be back at her bag. A failure may have applied a part, which she can then untick.
      if (error || isAway) dispatch(fetchShoppingCartRequest({ needToUpdateAppliedCoupon: true }));
      tellIfAway()(error, isAway);
    },
    onSuccess() {
      if (coupon) sendAddShoppingCouponEvent(coupon, true);
      // The parameters tell the bag screen what was added. Removing benefits alone gives false for
      // both.
      navigation.navigate('shoppingCart', {
        isPromoCodeAdded: !!coupon,
        isBenefitsAdded: hasSelection,
      });
    },
    onError({ text, originalError }, _id, isTold) {
      sendAddShoppingCouponEvent(coupon, false);
      // The refused offer is remembered by its code, so that the button can block this offer and
      // still accept another.
      if (offer && hasErrorCode(originalError, 'PLENDOR_OFFER_NOT_APPLICABLE_ERROR'))
        setFailedOffers((codes) => [...codes, offer.code]);
      // With something ticked the error may concern a benefit, so it goes to the snackbar. With
      // nothing ticked it belongs to the code and is put at the field, which is marked as touched.
      if (hasSelection) {
        if (!isTold) snackbarProps.show(failure(text));
      } else {
        form.setFieldError('coupon', text);
        void form.setFieldTouched('coupon', true, false);
      }
    },
  });

  // A refused offer blocks the button while the offers tab is open or no voucher is ticked. With
  // vouchers ticked and their tab open, applying stays possible.
  const isOfferRefused =
    !!offer &&
    failedOffers.includes(offer.code) &&
    (benefits.selectedTab?.type === BenefitTabTypes.Offer || vouchers.length === 0);
  // Unticking everything is work too, which is why the two emptying flags count. A code that the
  // bag already holds also keeps the button usable.
  const hasWork =
    hasCoupon || !!coupon || hasSelection || choice.bulkUpdateOffer || choice.bulkUpdateVouchers;

  // The order of the spreads matters: the participant flag set below them overrides the one in
  // benefits, and is false while the loyalty info has an error.
  return {
    ...benefits,
    ...field,
    navigation,
    snackbarProps,
    isLoyaltyParticipant: benefits.isLoyaltyParticipant && !benefits.error,
    isEGiftCardInProductCart: useSelector(selectIsVirtualProductExistInProductCart),
    benefitsLoading: loading,
    discountLoading: isCodeLoading || apply.loading,
    isApplyBtnDisabled: !form.isValid || isOfferRefused || !hasWork,
    shouldShowBenefitInfo: hasSelection || hasCoupon,
    benefitInfoString: getBenefitsAppliedInfo(
      { vouchers: vouchers.length, hasOffer: !!offer, hasCoupon, selection: true },
      t,
    ),
    navigateToShoppingCart: () => navigation.navigate('shoppingCart'),
    onApplyBenefits: useStaticCallback(() => {
      // If the loyalty info failed, the ticks can't be relied on, so the code is sent alone and
      // the bag's benefits aren't mentioned.
      apply.send(benefits.error ? { coupon } : choice);
      sendApplyBenefitsEvent([...offers, ...vouchers]);
    }),
  };
}
