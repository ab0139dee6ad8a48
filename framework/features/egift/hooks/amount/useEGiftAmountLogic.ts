/*
 * Runs the form in which the shopper sets how much of the order a gift card pays. The start values
 * come from the amount to pay, the card's balance and any amount chosen before. Leaving the field
 * and submitting both go through settle, which replaces the values with settled ones or puts an
 * error on the field.
 */
import { useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { useForm } from '@framework/ui/forms/useForm';

import { calculateEGiftInitials, settleSpending, type SpendingValues } from '../../model/spending';
import type { EGiftCardBalance } from '../../model/types';

interface AmountOptions {
  card: EGiftCardBalance;
  amountToPay: string;
  amountWillBePaidViaEgift?: number;
  onSubmit: (amount: number, shouldLinkCard: boolean) => void;
}

export function useEGiftAmountLogic({
  card,
  amountToPay,
  amountWillBePaidViaEgift,
  onSubmit,
}: AmountOptions) {
  const analytics = useHook('useEGiftCardAnalytics')();
  const form = useForm<SpendingValues>({
    initialValues: calculateEGiftInitials(
      toFiniteNumber(amountToPay),
      toFiniteNumber(card.amount),
      amountWillBePaidViaEgift,
    ),
    validateOnBlur: false,
    onSubmit() {
      analytics.sendSpecifyAmountConfirmEvent();
      // Blurring the field settles the amount, but on a phone a press on the button doesn't blur it.
      const settled = settle();
      // Nothing is sent when settling failed or the settled amount is zero.
      if (settled?.amountWillPaid) onSubmit(settled.amountWillPaid, settled.shouldLinkCard);
    },
  });
  useHook('useFieldErrorAnalytics')(form);

  // The settled values are returned as well as set, since onSubmit must send them in the same
  // call, before the form has rendered with them.
  function settle(): SpendingValues | null {
    const settled = settleSpending(form.values);
    void form.setFieldTouched('cardSpendAmount', true, false);
    if (settled) void form.setValues(settled, false);
    else form.setFieldError('cardSpendAmount', 'validation.noEnoughMoneyOnCard');
    return settled;
  }

  return {
    form,
    onSpendAmountBlur: () => void settle(),
    onSpendAmountFocus: analytics.sendSpecifyAmountFieldEntryPreconfirmEvent,
  };
}

export function useCheckoutEGiftLinkingLogic() {
  return { isLinkingToggleEnabled: useSelector(selectIsUserAuthorized) };
}
