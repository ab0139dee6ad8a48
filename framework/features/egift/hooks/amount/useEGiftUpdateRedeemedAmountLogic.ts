/*
 * Lets the shopper change the amount that a gift card pays. The card comes from the route and the
 * amount so far from the store, and useAmountRequests sends the new one. An error stays in local
 * state until clearError or a later error.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import {
  selectEGiftPaymentMethodData,
  selectIsAmountRedeemedByEGiftCard,
  selectIsGiftCardLinked,
} from '@framework/features/checkout/model/selectors/eGift';

import { useAmountRequests } from './useAmountRequests';

export function useEGiftUpdateRedeemedAmountLogic() {
  const navigation = useAppNavigation();
  const { card } = useRouteParams('eGiftRedeemedAmount');
  const analytics = useHook('useEGiftCardAnalytics')();
  const hasLinkedCard = useSelector(selectIsGiftCardLinked);
  const isAmountRedeemed = useSelector(selectIsAmountRedeemedByEGiftCard);
  const [errorTexts, setErrorTexts] = useState<ErrorTexts>();

  // isRedeemed is false just when a linked card exists and no amount is redeemed yet; without a
  // linked card the change request is sent.
  const requests = useAmountRequests({
    cardNumber: card.cardNumber,
    isRedeemed: isAmountRedeemed || !hasLinkedCard,
    onSuccess: () => navigation.navigate('secureCheckoutPaymentMethod'),
    onError: setErrorTexts,
  });

  return {
    ...requests,
    card,
    errorTexts,
    clearError: () => setErrorTexts(undefined),
    amountWillBePaidViaEgift: useSelector(selectEGiftPaymentMethodData)?.willBePaid,
    onUseAnotherCardPress: useStaticCallback(() => {
      analytics.sendSpecifyAmountUseAnotherCardEvent();
      // Replacing takes this page off the stack, so Back from eGiftAdd doesn't return to it.
      navigation.replace('eGiftAdd', { getBalanceSuccessRedirect: 'eGiftAmount' });
    }),
  };
}
