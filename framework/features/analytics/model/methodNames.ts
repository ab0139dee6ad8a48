/*
 * Turns payment and shipping codes into the names that reports use, and free text into the ending
 * of a dynamic event name. The codes go through lookup tables in which several codes may share a
 * name, so a reported name cannot be traced back to one code.
 */
import { DELIVERY_METHOD_VIRTUAL } from '@framework/core/constants/delivery';
import { PaymentMethodCode } from '@framework/core/constants/payment';

import type { DynamicEventPrefix } from './events';

type Names = Partial<Record<string, string>>;

const PAYMENT_NAMES: Names = {
  [PaymentMethodCode.ApplePay]: 'Apple Pay',
  [PaymentMethodCode.ApplePayLegacy]: 'Apple Pay',
  [PaymentMethodCode.CreditCard]: 'Credit/Debit card',
  [PaymentMethodCode.SavedCard]: 'Credit/Debit card',
  [PaymentMethodCode.KNET]: 'KNET',
  [PaymentMethodCode.Qpay]: 'Q-PAY',
  [PaymentMethodCode.BankTransfer]: 'Bank Transfer',
  [PaymentMethodCode.Free]: 'Free',
  [PaymentMethodCode.CashOnDelivery]: 'Cash on Delivery',
  [PaymentMethodCode.CheckoutDotCom]: 'Card Gateway',
  [PaymentMethodCode.EGiftCard]: 'EGift Card',
  [PaymentMethodCode.Fawry]: 'Fawry',
  [PaymentMethodCode.Postpay]: 'Postpay',
  [PaymentMethodCode.Tabby]: 'Tabby',
};

const SHIPPING_NAMES: Names = {
  reserve_and_collect: 'Click and Collect',
  ship_to_store: 'Click and Collect',
  pudo_pickup: 'Click and Collect',
  home_delivery: 'Home Delivery',
  [DELIVERY_METHOD_VIRTUAL]: 'virtual_eGift_card',
};

export interface AnalyticsPayment {
  paymentMethod?: { code: string; title?: string } | null;
  isTotallyPaidByEGiftCard?: boolean;
  isPartiallyPaidByEGiftCard?: boolean;
}

export function getAnalyticsPaymentMethodName({
  paymentMethod,
  isTotallyPaidByEGiftCard,
  isPartiallyPaidByEGiftCard,
}: AnalyticsPayment) {
  // Full payment by gift card hides any other method. Otherwise a code missing from the table
  // falls back to the method's own title, and a partial gift card adds a suffix, as in
  // 'KNET_eGiftCard'.
  if (isTotallyPaidByEGiftCard) return 'eGiftCard';
  const name = (paymentMethod && (PAYMENT_NAMES[paymentMethod.code] ?? paymentMethod.title)) ?? '';
  return isPartiallyPaidByEGiftCard ? `${name}_eGiftCard` : name;
}

/**
 * A code that is not in the table gives undefined; there is no title to fall back to as with
 * payments.
 */
export const getAnalyticsShippingMethodName = (code?: string) => SHIPPING_NAMES[code ?? ''];

const CONTRACTION = "(?:['’](?:d|ll|m|re|s|t|ve))?";
/**
 * The order of the alternatives matters: ordinals come first, so '2nd' stays whole instead of
 * splitting into '2' and 'nd'. A run of capitals gives up its last letter when a small one
 * follows, so 'XMLFile' becomes 'XML' and 'File'.
 */
const WORD = new RegExp(
  [
    String.raw`\d*(?:1st|2nd|3rd|[04-9]th|1\dth)(?!\p{Ll})`,
    String.raw`\p{Lu}?[\p{Ll}\p{Lo}]+${CONTRACTION}`,
    String.raw`\p{Lu}+(?!\p{Ll})${CONTRACTION}`,
    String.raw`\d+`,
  ].join('|'),
  'gu',
);

/**
 * Characters outside the words become single underscores, while the apostrophe of a contraction
 * stays: 'e_myfit_shop' with "Women's T-Shirts" gives "e_myfit_shop_women's_t_shirts". The
 * underscore after the prefix is what eventClass looks for.
 */
export const prepareDynamicEventName = <Prefix extends DynamicEventPrefix>(
  prefix: Prefix,
  text: string,
) => `${prefix}_${(text.match(WORD) ?? []).join('_').toLowerCase()}` as const;
