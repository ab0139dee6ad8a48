/*
 * Payment method codes, the icon name that belongs to each, and the extra means that can pay part
 * of an order. The icon table is keyed by the codes, and `getPaymentMethodIcon` reads it through a
 * map that accepts any text. Codes are compared exactly, so a prefix such as `checkout_com`
 * doesn't match the longer codes that begin with it.
 */
import type { ValueOf } from '../utils/types';

export const PaymentMethodCode = {
  ApplePay: 'checkout_com_upapi_applepay',
  ApplePayLegacy: 'checkout_com_applepay',
  CreditCard: 'checkout_com_upapi',
  SavedCard: 'checkout_com_upapi_vault',
  KNET: 'checkout_com_upapi_knet',
  Qpay: 'checkout_com_upapi_qpay',
  BankTransfer: 'banktransfer',
  Free: 'free',
  CashOnDelivery: 'cashondelivery',
  CheckoutDotCom: 'checkout_com',
  EGiftCard: 'hps_payment',
  Fawry: 'checkout_com_upapi_fawry',
  Postpay: 'postpay',
  Tabby: 'tabby',
  Tamara: 'tamara',
} as const;
export type PaymentMethodCode = ValueOf<typeof PaymentMethodCode>;

/**
 * Kept out of `PaymentMethodCode`, so that type doesn't admit it and the icon table has no entry
 * for it.
 */
export const LoyaltyPaymentMethodCode = { Ilvo: 'ilvo_payment' } as const;

/**
 * Serves both as a table entry and as the fallback for unknown codes.
 */
const CARD_ICON = 'Credit or Debit';

/**
 * Each code in `PaymentMethodCode` has an entry, but the compiler doesn't demand it: a new code
 * without one would quietly show the card icon.
 */
export const paymentMethodIcon = {
  [PaymentMethodCode.ApplePay]: 'Apple Pay',
  [PaymentMethodCode.ApplePayLegacy]: 'Apple Pay',
  [PaymentMethodCode.KNET]: 'Knet',
  [PaymentMethodCode.Fawry]: 'Fawry',
  [PaymentMethodCode.CashOnDelivery]: 'Cash on Delivery',
  [PaymentMethodCode.Postpay]: 'Postpay',
  [PaymentMethodCode.Tabby]: 'Tabby',
  [PaymentMethodCode.Qpay]: 'Qpay',
  [PaymentMethodCode.Tamara]: 'Tamara',
  [PaymentMethodCode.CreditCard]: CARD_ICON,
  [PaymentMethodCode.SavedCard]: CARD_ICON,
  [PaymentMethodCode.BankTransfer]: CARD_ICON,
  [PaymentMethodCode.Free]: CARD_ICON,
  [PaymentMethodCode.CheckoutDotCom]: CARD_ICON,
  [PaymentMethodCode.EGiftCard]: CARD_ICON,
} as const;
export type PaymentMethodIcon = ValueOf<typeof paymentMethodIcon>;

/**
 * A map can be asked for `undefined` or an arbitrary string without a cast, and unlike a plain
 * object it finds no inherited names such as `constructor`.
 */
const iconsByCode = new Map<string | undefined, PaymentMethodIcon>(
  Object.entries(paymentMethodIcon),
);

/**
 * `tabby` gives `Tabby`, while `undefined` or `ilvo_payment` isn't in the map and gives `Credit or
 * Debit`.
 */
export const getPaymentMethodIcon = (code?: string) => iconsByCode.get(code) ?? CARD_ICON;

/** The methods that Ilvo points can be combined with. */
export const ilvoAvailablePayments: ReadonlySet<string> = new Set([
  PaymentMethodCode.ApplePay,
  PaymentMethodCode.ApplePayLegacy,
  PaymentMethodCode.KNET,
  PaymentMethodCode.Qpay,
  PaymentMethodCode.CreditCard,
  PaymentMethodCode.EGiftCard,
  PaymentMethodCode.SavedCard,
  PaymentMethodCode.Postpay,
  PaymentMethodCode.Tabby,
  PaymentMethodCode.Tamara,
]);

/** The means that pay a share of an order beside its main method. */
export const AdditionalPaymentMethodType = { EGiftCard: 'eGiftCard', Ilvo: 'ilvo' } as const;
export type AdditionalPaymentMethodType = ValueOf<typeof AdditionalPaymentMethodType>;

/**
 * Has the same member names as `AdditionalPaymentMethodType`, so one name leads to both the type
 * and its identifier key.
 */
export const AdditionalPaymentIdentifierKey = {
  EGiftCard: 'hps_redemption',
  Ilvo: 'ostrelle_redemption',
} as const;

export const TAMARA_DEFAULT_INSTALMENTS_VALUE = 3;
export const tamaraWidgetCustomStyles =
  '.tamara-popup__backdrop, .tamara-popup__wrap { display: none; }';

/** The message of the error that an aborted wallet sheet raises. */
export const ABORT_ERROR_MESSAGE = 'AbortError';
