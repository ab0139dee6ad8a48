/*
 * Classifies payment methods, prepares them for display and for the device's memory, and reads
 * from the cart's totals what is due. Amounts pass through withoutNoise before they are compared,
 * so that floating-point residue does not decide whether an order is covered.
 */
import {
  getPaymentMethodIcon,
  LoyaltyPaymentMethodCode,
  PaymentMethodCode,
} from '@framework/core/constants/payment';
import type { LastUsedPaymentMethod } from '@framework/core/user/types';
import { withoutNoise } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { PaymentMethodRequestData } from '@framework/features/payments/model/types';
import type { CartData, CartPaymentMethod, CartTotals } from '@framework/services/api/cart.types';
import type { PaymentMethodRecord } from '@framework/services/api/payments.types';
import type { CheckoutPaymentMethodOption } from './types';

export interface SavedPaymentMethod {
  payment_method: PaymentMethodRecord;
  payload?: LastUsedPaymentMethod['data'];
}

/**
 * A new card and a saved one have different codes but count as the same kind of payment.
 */
export const isCardCode = (code?: string | null) =>
  code === PaymentMethodCode.CreditCard || code === PaymentMethodCode.SavedCard;

export const isWalletCode = (code?: string | null) =>
  code === PaymentMethodCode.ApplePay || code === PaymentMethodCode.ApplePayLegacy;

/**
 * The method must be both listed and active. A missing list gives false.
 */
export const isPaymentMethodSupportedAndActive = (
  methods: readonly { code: string; is_active: boolean }[] | null | undefined,
  code: string,
) => !!methods?.some((method) => method.code === code && method.is_active);

export const preparePaymentMethod = ({
  code,
  title = '',
}: CartPaymentMethod): CheckoutPaymentMethodOption => ({
  title,
  code,
  iconName: getPaymentMethodIcon(code),
});

/** What the device remembers of a saved method. A saved card counts as a card. */
export function preparePaymentData(
  { payment_method: { code }, payload }: SavedPaymentMethod,
  selection: PaymentMethodRequestData,
): LastUsedPaymentMethod {
  const icon = selection.icon || getPaymentMethodIcon(code);
  // A token marks a card selection. Other methods keep their own code and the payload that came
  // with the saved method.
  if (!('token' in selection)) return { code, data: payload, icon };
  // The expiry splits at the slash and becomes numbers: "05/30" is remembered as month 5 and year
  // 30, with no century added.
  const [month, year] = selection.expirationDate.split('/');
  return {
    code: PaymentMethodCode.CreditCard,
    data: {
      last_4_numbers: Number(selection.maskedCC),
      expiration_month: Number(month),
      expiration_year: Number(year),
    },
    icon,
  };
}

/**
 * Gives undefined when the totals or the segment are missing, which a caller can tell from a
 * segment worth 0.
 */
export const getSegmentValue = (totals: CartTotals | undefined, code: string) =>
  totals?.total_segments?.find((segment) => segment.code === code)?.value;

export const getIlvoPaymentTotal = (totals?: CartTotals) =>
  getSegmentValue(totals, LoyaltyPaymentMethodCode.Ilvo) || 0;

/** What an order costs, and the shares of it that an eGift card and points pay. */
export const getDue = (totals?: CartTotals) => ({
  total: withoutNoise(toFiniteNumber(totals?.base_grand_total)),
  eGift: withoutNoise(toFiniteNumber(totals?.hps_redeemed_amount)),
  points: withoutNoise(getIlvoPaymentTotal(totals)),
});
export type Due = ReturnType<typeof getDue>;

/**
 * The sum is cleaned again because adding can bring back residue: 0.1 + 0.2 exceeds 0.3 in
 * floating point and would count as overpaid. Paying exactly the total is not overpaying.
 */
export const isOverpaid = ({ total, eGift, points }: Due) => withoutNoise(eGift + points) > total;

/**
 * Just a balance of exactly 0 counts. Missing information or a missing balance gives false, so a
 * cart that has not loaded does not pass as paid.
 */
export const isOrderPriceFullyCoveredByEGiftCard = (information: CartData | null) =>
  information?.totals?.hps_payable_balance === 0;
