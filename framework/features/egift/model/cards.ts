/*
 * Turns the service's card records into the shapes that screens and checkout use, and cleans or
 * groups card numbers. A record can hold its expiry in two fields, as a number or as text, so the
 * small helpers settle one moment before it is shown or compared with the present. Most formatters
 * prefer expiry_date, while the linked card and its QR code read the timestamp alone.
 */
import dayjs from 'dayjs';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { EGiftTotals } from '@framework/services/api/cart.types';
import type { EGiftCardRecord } from '@framework/services/api/egift.types';
import type {
  CheckoutEGiftCardInfo,
  EGiftCardBalance,
  EGiftCardDetails,
  EGiftPaymentMethodModel,
  LinkedEGiftCard,
} from './types';

const formatExpiry = (moment?: string | number) =>
  moment ? dayjs(moment).format('DD/MM/YYYY') : '';

/** Milliseconds can come as text, which would read as a year long past. */
const readMoment = (moment?: string | number) =>
  /^\d{9,}$/.test(String(moment)) ? Number(moment) : moment;
const timestampOf = (card: EGiftCardRecord) => readMoment(card.expiry_date_timestamp);
/**
 * An empty expiry_date falls back to the timestamp as well, since the choice is made with || and
 * not ??.
 */
const expiryOf = (card: EGiftCardRecord) => readMoment(card.expiry_date) || timestampOf(card);
/**
 * A card without an expiry does not count as expired.
 */
const isPast = (moment?: string | number) => !!moment && dayjs().isAfter(moment);

export const prepareEGiftCardNumber = (typed: string) => typed.replace(/\s/g, '');

/**
 * The last group may be shorter than four digits. Other characters are dropped but still end a
 * group, so "12a34" gives "12 34", and a text without digits gives an empty one.
 */
export const groupCardNumber = (cardNumber: string) =>
  cardNumber.match(/\d{1,4}/g)?.join(' ') ?? '';

/**
 * Number turns text such as "0.00" into 0, and an empty text too, so both count as no balance.
 */
export const isCardBalanceNull = (balance: number | string) => Number(balance) === 0;

/** Having no linked card is a state, although the lookup reports it as a failure. */
export const isLinkedEGiftNotFoundError = (texts: ErrorTexts | null) =>
  hasErrorCode(texts?.originalError, 'LINKED_EGIFT_NOT_FOUND_ERROR');

export const formatEGiftCardBalanceResponse = (card: EGiftCardRecord): EGiftCardBalance => ({
  cardNumber: String(card.card_number),
  amount: toFiniteNumber(card.current_balance),
  expire: formatExpiry(expiryOf(card)),
  email: card.email,
});

/**
 * The code is the card number, four spaces, the track value and the expiry as year and month.
 * March 2031 gives "3103", and a missing track value or expiry is filled with "0000" to keep the
 * length of that part.
 */
function prepareEGiftCardQrCode(card: EGiftCardRecord) {
  const expiry = timestampOf(card);
  const month = expiry ? dayjs(expiry).format('YYMM') : '0000';
  return `${card.card_number}    ${card.track_value || '0000'}${month}`;
}

export const formatEGiftLinkedCardBalanceResponse = (card: EGiftCardRecord): LinkedEGiftCard => ({
  cardNumber: String(card.card_number),
  balance: toFiniteNumber(card.current_balance),
  expire: formatExpiry(timestampOf(card)),
  image: card.image,
  type: card.type,
  isNullBalance: isCardBalanceNull(card.current_balance ?? 0),
  isExpired: isPast(timestampOf(card)),
  qrCode: prepareEGiftCardQrCode(card),
});

/** An expiry that comes as a text is shown as it is. */
function shownExpiryOf(card: EGiftCardRecord) {
  const expiry = expiryOf(card);
  // Digits sent as text have become a number by now and are formatted; a text left here, such as
  // "2031-03-15", is shown unchanged.
  return typeof expiry === 'string' ? expiry : formatExpiry(expiry);
}

export const prepareCheckoutEGiftCardInfo = (card: EGiftCardRecord): CheckoutEGiftCardInfo => ({
  cardNumber: String(card.card_number),
  expire: shownExpiryOf(card),
  isExpired: isPast(expiryOf(card)),
});

export const transformEGiftInfo = (card: EGiftCardRecord): EGiftCardDetails => ({
  cardNumber: String(card.card_number),
  email: card.email,
  expiryDate: shownExpiryOf(card),
  expiryDateTimestamp: timestampOf(card),
  mdcIdentifier: card.mdc_identifier,
  countryCode: card.country_code,
  cardHolderName: card.card_holder_name,
});

/**
 * Leaves out the image, type and QR code. isLinked is fixed because the source is a linked card.
 */
export const preparePaymentMethodModel = (
  { balance, cardNumber, expire, isExpired, isNullBalance }: LinkedEGiftCard,
  willBePaid: number,
  canBePaid: number,
  amountToPay: string,
): EGiftPaymentMethodModel => ({
  balance,
  cardNumber,
  expire,
  isExpired,
  isNullBalance,
  willBePaid,
  canBePaid,
  amountToPay,
  isLinked: true,
});

/** Names all three, even if undefined, so that merging them into older totals clears a removed redemption. */
export const pickEGiftTotals = (totals: EGiftTotals): EGiftTotals => ({
  hps_redeemed_amount: totals.hps_redeemed_amount,
  hps_current_balance: totals.hps_current_balance,
  hps_payable_balance: totals.hps_payable_balance,
});
