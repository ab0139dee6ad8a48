import { PaymentMethodCode } from '@framework/core/constants/payment';
import type { Translate } from '@framework/services/locale/LocaleService';

import type { SummaryCardProps } from '../../organisms/SummaryCard/types';
import type { PaymentStepProps } from './types';

type Choice = Pick<
  PaymentStepProps,
  | 'paymentMethodsList'
  | 'selectedMethodCode'
  | 'replacesEGiftCard'
  | 'eGiftPaymentMethodData'
  | 'totalPaymentAmount'
>;

/** The eGift card has a line of its own, and the other one is for an order that costs nothing. */
const NOT_PAYING = new Set<string>([PaymentMethodCode.EGiftCard, PaymentMethodCode.Free]);

/** How the amount is shared between an eGift card and the chosen method. */
export function getPaymentSplit(
  {
    paymentMethodsList,
    selectedMethodCode,
    replacesEGiftCard,
    eGiftPaymentMethodData: card,
    totalPaymentAmount,
  }: Choice,
  t: Translate,
): SummaryCardProps {
  const methodName = paymentMethodsList.find(
    ({ code }) => code === selectedMethodCode && !NOT_PAYING.has(code),
  )?.title;

  if (card?.willBePaid && !replacesEGiftCard && !card.isNullBalance && !card.isExpired)
    return {
      eGiftSpending: card.willBePaid,
      otherSpending: card.canBePaid,
      otherSpendingTitle: methodName ?? t('secureCheckout.remainsToPay'),
      showZeroPaymentSourceAmounts: true,
    };

  return {
    eGiftSpendingTitle: '',
    otherSpending: totalPaymentAmount,
    otherSpendingTitle: methodName
      ? t('secureCheckout.willBePaidWithMethod', { methodName })
      : t('secureCheckout.toPay'),
    showZeroPaymentSourceAmounts: totalPaymentAmount === 0,
  };
}
