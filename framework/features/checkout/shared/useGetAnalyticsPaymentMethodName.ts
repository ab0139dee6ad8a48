/*
 * Gives components a function that names a payment method for analytics, taking into account
 * whether an eGift card pays all or part of the order.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import {
  getAnalyticsPaymentMethodName,
  type AnalyticsPayment,
} from '@framework/features/analytics/model/methodNames';

import {
  selectIsAmountRedeemedByEGiftCard,
  selectIsOrderFullyWillBePaidByEGift,
} from '../model/selectors/eGift';

export function useGetAnalyticsPaymentMethodName() {
  const isTotallyPaidByEGiftCard = useSelector(selectIsOrderFullyWillBePaidByEGift);
  const isPartiallyPaidByEGiftCard = useSelector(selectIsAmountRedeemedByEGiftCard);

  // Keeps its identity until one of the two flags changes, so it can be listed as a hook
  // dependency.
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
