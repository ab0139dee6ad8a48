/*
 * Works out from an order's payment entries how it was paid and how much was covered by each part.
 * Entries are key and value pairs, which methodsIn runs against the METHODS table to get codes and
 * titles. prepareOrderDetailsPaymentData has to find the main title before it asks for the
 * additional shares, because a share of the main method is left out. Titles also serve as
 * translation keys in getPaymentNames and as lookup keys for icons, so renaming one in the table
 * affects both.
 */
import {
  PaymentMethodCode as Code,
  AdditionalPaymentIdentifierKey,
  AdditionalPaymentMethodType,
  getPaymentMethodIcon,
} from '@framework/core/constants/payment';
import { withoutNoise } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { OrderPaymentEntry, OrderRecord } from '@framework/services/api/orders.types';
import { injectLocaleService } from '@framework/services/inject';
import { sendCrashlyticsJsonParseError } from '@framework/services/sendCrashlyticsJsonParseError';
import { isIconName, type IconName } from '@framework/ui/theme/iconNames';

import { getOrderCurrency } from './orderItems';
import { ORDER_PENDING_PAYMENT } from './statuses';

const { EGiftCard: EGIFT, Ilvo: ILVO } = AdditionalPaymentMethodType;

const hasKey =
  (...keys: string[]) =>
  (entry: OrderPaymentEntry) =>
    keys.includes(entry.key);
const isTitled = (pattern: RegExp) => (entry: OrderPaymentEntry) =>
  entry.key === 'method_title' && pattern.test(entry.value ?? '');
const isWalletEntry = (entry: OrderPaymentEntry) =>
  hasKey('ephemeralPublicKey', 'publicKeyHash')(entry) || isTitled(/apple/i)(entry);

/** Each payment method leaves an entry of its own in the order. A card's title is its entry's value. */
const METHODS: {
  /**
   * Rows are tried from the top, so if two of them match the same entry, the earlier one wins.
   */
  marks: (entry: OrderPaymentEntry) => boolean;
  title?: string;
  /**
   * Null marks a method that is recognised but has no code, so an order whose first recognised
   * entry is such a method yields no code.
   */
  code: Code | null;
}[] = [
  { marks: hasKey('card_type'), code: Code.CreditCard },
  { marks: hasKey('knet_transaction_id'), title: 'knet', code: Code.KNET },
  { marks: hasKey('postpay_order_id'), title: 'postpay', code: Code.Postpay },
  { marks: hasKey('reference_number'), title: 'fawry', code: Code.Fawry },
  { marks: hasKey('instructions'), title: 'cashOnDelivery', code: Code.CashOnDelivery },
  { marks: hasKey('qpay_status'), title: 'qpay', code: Code.Qpay },
  { marks: hasKey('tabby_order_id'), title: 'tabby', code: Code.Tabby },
  { marks: hasKey('tamara_order_id'), title: 'tamara', code: Code.Tamara },
  { marks: isWalletEntry, title: 'apple', code: Code.ApplePay },
  { marks: isTitled(/ilvo/i), title: ILVO, code: null },
  { marks: isTitled(/Gift Card/), title: EGIFT, code: Code.EGiftCard },
  { marks: isTitled(/no payment/i), title: 'voucher', code: null },
];

/**
 * Each share's entry holds JSON, and field names the property in it that carries the sum.
 */
const SHARES = [
  { title: EGIFT, key: AdditionalPaymentIdentifierKey.EGiftCard, field: 'amount' },
  { title: ILVO, key: AdditionalPaymentIdentifierKey.Ilvo, field: 'converted_money_value' },
];

const entriesOf = (order: OrderRecord) => order.extension_attributes?.payment_additional_info ?? [];
export const getPaymentEntry = (order: OrderRecord, key: string) =>
  entriesOf(order).find(hasKey(key))?.value;

/**
 * The result follows the order of the entries, not of the table, and unknown entries are dropped.
 * A card_type entry with 'VISA' gives the credit card code and the title 'visa', since its row has
 * no title.
 */
const methodsIn = (entries: OrderPaymentEntry[]) =>
  entries.flatMap((entry) => {
    const method = METHODS.find(({ marks }) => marks(entry));
    return method
      ? [{ code: method.code, title: method.title ?? entry.value?.toLowerCase() ?? '' }]
      : [];
  });

/**
 * The first recognised entry decides here, while getPaymentMethodTitle goes by the last one, so
 * the two can name different methods for one order.
 */
export const getPaymentMethodCodeFromOrderDetails = (order: OrderRecord) =>
  methodsIn(entriesOf(order))[0]?.code ?? null;

export function getPaymentMethodTitle(paymentAdditionalInfo: OrderPaymentEntry[] = []): [string] {
  // A wallet's payment also describes the card behind it.
  const isWallet = paymentAdditionalInfo.some(isWalletEntry);
  // With the entries publicKeyHash and then card_type the last match is the card, so it is skipped
  // and 'apple' is found.
  const method = methodsIn(paymentAdditionalInfo).findLast(
    ({ code }) => !isWallet || code !== Code.CreditCard,
  );
  // This counts only when no title was found: entries that point to points then give the points
  // title, otherwise it stays empty.
  const isPoints = paymentAdditionalInfo.some(
    hasKey(AdditionalPaymentIdentifierKey.Ilvo, 'auth_code', 'method_title'),
  );
  return [method?.title || (isPoints ? ILVO : '')];
}

/** What an eGift card and points have paid beside the main method. */
const getAdditionalPaymentMethodData = (order: OrderRecord, mainTitle: string) =>
  SHARES.flatMap(({ title, key, field }) => {
    // A missing or empty entry gives no share, just as the main method does.
    const entry = title !== mainTitle && getPaymentEntry(order, key);
    if (!entry) return [];
    try {
      const redemption: Record<string, unknown> = JSON.parse(entry);
      // A missing or non-numeric sum counts as 0, but the share is kept, so its title can still
      // appear.
      return { title, amount: Number(redemption[field]) || 0 };
    } catch (error) {
      sendCrashlyticsJsonParseError(error);
      return [];
    }
  });

export const isPaidByPointsAlone = (titles: string[]) => titles.length === 1 && titles[0] === ILVO;

export function getPaymentNames(titles: string[]) {
  const { t, joinList } = injectLocaleService();
  return joinList(
    titles.map((title) =>
      t([`orderDetails.${title || 'otherPayment'}`, 'orderDetails.otherPayment']),
    ),
  );
}

function preparePaymentIcon(title: string, cardScheme?: string): IconName | '' {
  if (title === EGIFT) return '';
  if (title === ILVO) return 'Ilvo Logo';
  // A card title such as 'visa' isn't in the table, so it gets no code and goes on to the scheme,
  // where a name without an icon falls back to the credit card's.
  const code = METHODS.find((method) => method.title === title)?.code;
  if (code) return getPaymentMethodIcon(code);
  if (!cardScheme) return '';
  const name = cardScheme === 'MADA' ? 'Mada' : cardScheme;
  return isIconName(name) ? name : getPaymentMethodIcon(Code.CreditCard);
}

/**
 * With a grand total of 100 and an eGift card share of 30, mainPaymentPrice is 70, while totalPaid
 * is lowered only by ilvo_payment_value and stays at 100 without one.
 */
export function prepareOrderDetailsPaymentData(order: OrderRecord, userCurrency?: string) {
  const [mainTitle] = getPaymentMethodTitle(entriesOf(order));
  const shares = getAdditionalPaymentMethodData(order, mainTitle);
  const share = shares.at(0);
  const titles = share ? [mainTitle, share.title] : [mainTitle];
  const total = toFiniteNumber(order.totals?.base_grand_total);
  const referenceNumber = getPaymentEntry(order, 'reference_number');
  return {
    currency: userCurrency || getOrderCurrency(order),
    subTotalPrice: order.totals?.subtotal_incl_tax,
    discount: Math.abs(order.totals?.discount_amount ?? 0),
    voucherDiscount: toFiniteNumber(order.plendor_voucher_discount),
    delivery: toFiniteNumber(order.totals?.shipping_incl_tax),
    surcharge: toFiniteNumber(order.extension_attributes?.surcharge),
    totalPaid: withoutNoise(total - (order.ilvo_payment_value ?? 0)),
    // To be paid at a cash point. Online payments are done by now, though the order's status may lag behind.
    isToBePaid: order.status === ORDER_PENDING_PAYMENT && !!referenceNumber,
    amountPaidByAdditionalMethod: share?.amount ?? 0,
    mainPaymentPrice: withoutNoise(shares.reduce((rest, { amount }) => rest - amount, total)),
    paymentMethod: {
      type: titles,
      icons: titles.map((title) => preparePaymentIcon(title, getPaymentEntry(order, 'scheme'))),
      maskedCC: getPaymentEntry(order, 'last4'),
      loyaltyCard: order.loyalty_card,
      referenceNumber,
    },
  };
}
