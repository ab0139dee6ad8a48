/*
 * Loads the birthday benefit for a signed-in shopper, opens a popup while that benefit is unseen,
 * and puts it into the bag on request. The popup hook owns the opening and closing, while the
 * redemption hook decides between applying the benefit directly, sending the shopper to the
 * details screen and refusing. The redemption hook gets the popup's open state, so that the bag's
 * contents are fetched in advance, before the shopper presses the button.
 */
import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { BenefitType } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized, selectUserDetails } from '@framework/core/user/selectors';
import {
  applyBenefitsRequest,
  fetchShoppingCartRequest,
} from '@framework/features/bag/model/actions';
import {
  selectShoppingCartAppliedBenefits,
  selectShoppingCartItemsCount,
  selectShoppingCartRawData,
} from '@framework/features/bag/model/selectors';
import { selectIsVirtualProductExistInProductCart } from '@framework/features/egift/model/selectors';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { fetchBirthdayBenefitRequest, seeBirthdayBenefit } from '../model/actions';
import { prepareBenefitApplication } from '../model/benefits';
import { selectBirthdayBenefit } from '../model/selectors';
import { benefitAdded } from './benefitAdded';

function useRedemption(isOffered: boolean) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const snackbar = useSnackbar();
  const { sendBirthdayVoucherViewBagEvent } = useHook('useBirthdayBenefitPdrAnalytics')();
  const isBagEmpty = useSelector(selectShoppingCartItemsCount) === 0;
  const hasEGift = useSelector(selectIsVirtualProductExistInProductCart);
  // Null means that the cart's contents have not been read yet, which differs from a cart known to
  // be empty.
  const isBagRead = useSelector(selectShoppingCartRawData).cart !== null;
  const { vouchers } = useSelector(selectShoppingCartAppliedBenefits);
  const { benefit } = useSelector(selectBirthdayBenefit);

  // The popup opens over any screen, and has closed by the time its benefit is applied.
  const apply = useOwnRequest(applyBenefitsRequest, {
    // The bag is fetched again because its totals and applied benefits have changed on the server.
    onSuccess() {
      dispatch(fetchShoppingCartRequest());
      tellAnywhere(benefitAdded(t, benefit?.description, sendBirthdayVoucherViewBagEvent));
    },
    onError: ({ text }) => tellAnywhere(failure(text)),
  });
  // The request repeats the vouchers that the bag holds, but after a sign-in only the bag's totals are known.
  useEffect(() => {
    // Nothing is fetched for an empty bag or a closed popup. Once the cart is there the condition
    // turns false, which ends the fetching.
    if (isOffered && !isBagEmpty && !isBagRead) dispatch(fetchShoppingCartRequest());
  }, [dispatch, isOffered, isBagEmpty, isBagRead]);

  function redeem() {
    if (!benefit) return;
    const shouldApplyAsVoucher = benefit.benefitType === BenefitType.Voucher;
    // With an empty bag, or one whose vouchers are still unknown, the benefit can't be applied
    // from here, so the details screen takes over with the same voucher flag. This check comes
    // first, so the gift card refusal is reached only with a bag that has been read.
    if (isBagEmpty || !isBagRead) {
      navigationService.navigate('benefitDetails', {
        benefitId: benefit.id,
        isCoupon: true,
        shouldApplyAsVoucher,
      });
    } else if (hasEGift) {
      snackbar.show(failure(t('shopping_cart.messages.eGiftInCart')));
    } else {
      // The bag's present vouchers go along with the new benefit. Sending the new one without them
      // would lose what the request has to repeat.
      apply.send(prepareBenefitApplication(benefit, shouldApplyAsVoucher, vouchers));
    }
  }
  return { redeem, snackbar };
}

export function useBirthdayBenefitPopup() {
  const dispatch = useDispatch();
  const analytics = useHook('useBirthdayBenefitPdrAnalytics')();
  const { opened, openModal, closeModal } = useModal();
  const { redeem, snackbar } = useRedemption(opened);
  const { benefit, seen } = useSelector(selectBirthdayBenefit);
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const { dateOfBirth } = useSelector(selectUserDetails);

  useLayoutEffect(() => {
    // The date of birth isn't part of the request. It is a dependency so that a changed date asks
    // for the benefit again.
    if (isSignedIn) dispatch(fetchBirthdayBenefitRequest());
  }, [dispatch, isSignedIn, dateOfBirth]);

  // Compared by code, so that a reload while the popup fades out doesn't open it again.
  const unseenCode = seen ? undefined : benefit?.code;
  // The popup follows the code: a new unseen code opens it, while a benefit that is marked as seen
  // or has gone leaves the code undefined and closes it.
  useLayoutEffect(
    () => (unseenCode ? openModal() : closeModal()),
    [unseenCode, openModal, closeModal],
  );

  return {
    happyBirthdayBenefit: benefit,
    loading: useRequestLoading(fetchBirthdayBenefitRequest).loading,
    error: useOnRequestError(fetchBirthdayBenefitRequest, '').errorTexts,
    errorSnackbarProps: snackbar,
    openedBenefitPopup: opened,
    openBenefitPopup: openModal,
    closeBenefitPopup: useStaticCallback(() => {
      // Only this handler reports that the voucher is left for later. The closings by the effect
      // above and by applying call closeModal directly and send no such event.
      analytics.sendBirthdayVoucherUseLaterEvent();
      closeModal();
    }),
    applyBenefitPopup: useStaticCallback(() => {
      if (!benefit) return;
      redeem();
      analytics.sendBirthdayVoucherAddToBagEvent();
      closeModal();
    }),
    seeBenefit: useStaticCallback(() => {
      // The benefit is marked by its code, the same key that decides whether the popup opens.
      if (benefit) dispatch(seeBirthdayBenefit({ code: benefit.code }));
    }),
  };
}
