/*
 * Sends the amount that a gift card shall pay, for both amount pages. The card's state in the cart
 * picks one of two requests, which share their outcomes and are merged into one loading flag, so a
 * page needn't know which of them runs.
 */
import { useSelector } from 'react-redux';

import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { selectSecureCheckoutFinalPrice } from '@framework/features/checkout/model/selectors/totals';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import {
  eGiftUpdateRedeemedAmountRequest,
  eGiftUpdateSpendingAmountRequest,
} from '../../model/actions';

interface Options {
  cardNumber: string;
  /** The cart holds this card already, so only the amount changes. */
  isRedeemed: boolean;
  onSuccess: () => void;
  onError: (error: ErrorTexts) => void;
}

/** What the two amount pages have in common. */
export function useAmountRequests({ cardNumber, isRedeemed, onSuccess, onError }: Options) {
  const outcomes = {
    onSuccess,
    onSettled: tellIfAway(),
    // An error that was already told is not passed on, or the shopper would read it twice.
    onError(error: ErrorTexts, _id: unknown, isTold: boolean) {
      if (!isTold) onError(error);
    },
  };
  const spending = useOwnRequest(eGiftUpdateSpendingAmountRequest, outcomes);
  const change = useOwnRequest(eGiftUpdateRedeemedAmountRequest, outcomes);

  return {
    currency: useSelector(selectUserCurrency),
    amountToPay: useSelector(selectSecureCheckoutFinalPrice),
    isLoading: spending.loading || change.loading,
    // Both requests take the same data, so the choice between them is made here alone.
    onSubmit: (amount: number, shouldLinkCard: boolean) =>
      (isRedeemed ? change : spending).send({ amount, cardNumber, shouldLinkCard }),
  };
}
