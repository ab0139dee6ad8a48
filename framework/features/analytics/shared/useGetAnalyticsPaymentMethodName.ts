/*
 * Binds the checkout's gift-card state to getAnalyticsPaymentMethodName, so that callers pass only
 * the payment method. The returned callback changes only when one of the two flags does, and a
 * caller that keeps an old one would name payments by old flags.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import {
  selectIsAmountRedeemedByEGiftCard,
  selectIsOrderFullyWillBePaidByEGift,
} from '@framework/features/checkout/model/selectors/eGift';

import { getAnalyticsPaymentMethodName, type AnalyticsPayment } from '../model/methodNames';

export function useGetAnalyticsPaymentMethodName() {
  const isTotallyPaidByEGiftCard = useSelector(selectIsOrderFullyWillBePaidByEGift);
  const isPartiallyPaidByEGiftCard = useSelector(selectIsAmountRedeemedByEGiftCard);

  return useCallback(
    (paymentMethod: AnalyticsPayment['paymentMethod']) =>
      getAnalyticsPaymentMethodName({
        paymentMethod,
        isTotallyPaidByEGiftCard,
        isPartiallyPaidByEGiftCard,
      }),
    [isTotallyPaidByEGiftCard, isPartiallyPaidByEGiftCard],
  );
}
