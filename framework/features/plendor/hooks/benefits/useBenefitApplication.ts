/*
 * Runs the press that adds a benefit to the bag and turns its outcome into messages. A press goes
 * to add directly when the bag's lines are known; otherwise it fetches the bag, whose success
 * calls add. Obstacles are worked out on each render but shown only after a first press. Once
 * applied, the bag is fetched again so that the store catches up with the server.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import {
  applyBenefitsRequest,
  fetchShoppingCartRequest,
} from '@framework/features/bag/model/actions';
import { selectShoppingCartItems } from '@framework/features/bag/model/selectors';
import { selectIsVirtualProductExistInProductCart } from '@framework/features/egift/model/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { selectIsBenefitApplied } from '../../model/appliedBenefits';
import { prepareBenefitApplication, type Benefit } from '../../model/benefits';
import { benefitAdded } from '../benefitAdded';

/** The details screen's "Add to Bag": what stands in its way, the request and its outcome. */
export function useBenefitApplication(
  benefit: Benefit | null,
  asVoucher: boolean,
  onSent: () => void,
) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const snackbarProps = useSnackbar();
  const errorSnackbarProps = useSnackbar();
  const [isApplyAttempted, setIsApplyAttempted] = useState(false);
  const [isBenefitInvalid, setIsBenefitInvalid] = useState(false);

  const { vouchers, appliedOffersAndCoupons } = useHook('useShoppingCartPlendor')();
  const isBenefitApplied = useSelector(selectIsBenefitApplied);
  const bagLines = useSelector(selectShoppingCartItems);
  // The request repeats the vouchers that the bag holds, so the bag must be known first.
  const bag = useOwnRequest(fetchShoppingCartRequest, { onSuccess: add });
  const hasEGift = useSelector(selectIsVirtualProductExistInProductCart);
  // A benefit already in the bag is not a second offer, and neither is a voucher, whose promotion
  // type does not contain 'offer'.
  const isSecondOffer =
    !isBenefitApplied &&
    appliedOffersAndCoupons.length > 0 &&
    !!benefit?.promotionType?.includes('offer');
  // The first entry that holds wins, so the order sets the priority: an unread bag, an empty one,
  // an e-gift, then a second offer. While the bag is loading the first entry is false, so no error
  // shows.
  const obstacle = [
    !bagLines && !bag.loading && 'common.errors.default.text',
    bagLines?.length === 0 && 'benefitDetails.messages.emptyCart',
    hasEGift && 'shopping_cart.messages.eGiftInCart',
    isSecondOffer && 'benefitDetails.messages.offerAddedToBag',
  ].find(Boolean);

  const apply = useOwnRequest(applyBenefitsRequest, {
    errorGroup: 'shopping_cart_pdr',
    onSettled(error, isAway) {
      if (!error) dispatch(fetchShoppingCartRequest());
      else if (hasErrorCode(error.originalError, 'PLENDOR_OFFER_NOT_APPLICABLE_ERROR'))
        setIsBenefitInvalid(true);

      // Success and failure have separate snackbars; if the customer has left the screen, the
      // message goes to the app-wide one instead.
      const { show } = error ? errorSnackbarProps : snackbarProps;
      (isAway ? tellAnywhere : show)(
        error ? failure(error.text) : benefitAdded(t, benefit?.description),
      );
    },
  });

  // Reached from a press and from the bag's arrival, so it checks the obstacles itself. onSent
  // runs as soon as the request is sent, whatever its outcome.
  function add() {
    if (obstacle || isBenefitApplied || !benefit) return;
    apply.send(prepareBenefitApplication(benefit, asVoucher, vouchers));
    onSent();
  }

  return {
    snackbarProps,
    errorSnackbarProps,
    isBenefitApplied,
    isBenefitInvalid,
    isBenefitBlocked: isApplyAttempted && isSecondOffer,
    notificationMessage: isApplyAttempted && obstacle ? t(obstacle) : null,
    applyBenefitLoading: bag.loading || apply.loading,
    onApplyBenefit: useStaticCallback(() => {
      setIsApplyAttempted(true);
      // An empty list is truthy, so an empty bag goes to add and stops at its obstacle; only an
      // unread bag is fetched.
      if (bagLines) add();
      else bag.send();
    }),
  };
}
