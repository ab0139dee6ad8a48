import dayjs from 'dayjs';

import type { EGiftTotals } from '@framework/services/api/cart.types';
import type { EGiftCardRecord } from '@framework/services/api/egift.types';
import type {
  CheckoutEGiftCardInfo,
  EGiftCardDetails,
  EGiftPaymentModel,
  LinkedEGiftCard,
} from './types';

const formatExpiry = (moment?: string | number) =>
  moment ? dayjs(moment).format('DD/MM/YYYY') : '';
const isPast = (moment?: string | number) => !!moment && dayjs().isAfter(moment);

const prepareEGiftCardQrCode = (card: EGiftCardRecord) =>
  `${card.card_number}    ${card.track_value || '0000'}${dayjs(card.expiry_date_timestamp).format('YYMM')}`;

export const formatEGiftLinkedCardBalanceResponse = (card: EGiftCardRecord): LinkedEGiftCard => ({
  cardNumber: card.card_number,
  balance: card.current_balance ?? 0,
  expire: formatExpiry(card.expiry_date_timestamp),
  image: card.image,
  type: card.type,
  isNullBalance: Number(card.current_balance ?? 0) === 0,
  isExpired: isPast(card.expiry_date_timestamp),
  qrCode: prepareEGiftCardQrCode(card),
});

export function prepareCheckoutEGiftCardInfo(card: EGiftCardRecord): CheckoutEGiftCardInfo {
  const expiry = card.expiry_date || card.expiry_date_timestamp;
  return {
    cardNumber: card.card_number,
    expire: typeof expiry === 'string' ? expiry : formatExpiry(expiry),
    isExpired: isPast(expiry),
  };
}

export const transformEGiftInfo = (card: EGiftCardRecord): EGiftCardDetails => ({
  cardNumber: card.card_number,
  email: card.email,
  expiryDate:
    typeof card.expiry_date === 'number' ? formatExpiry(card.expiry_date) : card.expiry_date,
  expiryDateTimestamp: card.expiry_date_timestamp,
  mdcIdentifier: card.mdc_identifier,
  countryCode: card.country_code,
  cardHolderName: card.card_holder_name,
});

export const preparePaymentMethodModel = (
  { balance, cardNumber, expire, isExpired, isNullBalance }: LinkedEGiftCard,
  willBePaid: number,
  canBePaid: number,
  amountToPay: string,
): EGiftPaymentModel => ({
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

/** Names all three, so that laying them over older totals also clears a removed redemption. */
export const pickEGiftTotals = (totals: EGiftTotals): EGiftTotals => ({
  hps_redeemed_amount: totals.hps_redeemed_amount,
  hps_current_balance: totals.hps_current_balance,
  hps_payable_balance: totals.hps_payable_balance,
});
