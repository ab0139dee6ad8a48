/*
 * Reduces a card to what a summary row shows: four digits, an expiry and an icon. A card picked in
 * this checkout wins, and otherwise the credit card remembered on the cart is used. With neither,
 * the result is null.
 */
import { PaymentMethodCode } from '@framework/core/constants/payment';
import type { LastUsedPaymentMethod } from '@framework/core/user/types';
import { removeSpaces } from '@framework/core/utils/text';
import type { IconName } from '@framework/ui/theme/iconNames';

import { getCardIcon } from './cardBrand';
import type { CardSelection } from './types';

export interface CardPreview {
  last_4_numbers: string;
  /** "MM/YY" */
  expirationDate: string;
  icon: IconName;
}

/** The digits are kept as a number, which loses their leading zeros. */
export const lastFourDigits = (digits: number) => String(digits).padStart(4, '0');

/** Empty for a saved card whose expiry is not known. */
export const prepareExpirationDate = (month: number, year: number) =>
  month && year ? `${String(month).padStart(2, '0')}/${String(year).slice(-2)}` : '';

export function prepareCardPreview(
  picked: CardSelection | undefined,
  onCart: LastUsedPaymentMethod | null,
): CardPreview | null {
  // A selection with `token` is a saved card, whose digits are ready to show. A new card still
  // carries its whole number, so "4111 1111 1111 1234" is cut to "1234" here.
  if (picked) {
    const [digits, expirationDate] =
      'token' in picked
        ? [picked.maskedCC, picked.expirationDate]
        : [removeSpaces(picked.data.cardNumber).slice(-4), picked.data.expiryDate];
    return { last_4_numbers: digits, expirationDate, icon: getCardIcon(picked.icon) };
  }
  if (onCart?.code !== PaymentMethodCode.CreditCard) return null;
  // Missing data falls back to zeros, which give "0000" and an empty expiry rather than an error.
  const { last_4_numbers = 0, expiration_month = 0, expiration_year = 0 } = onCart.data ?? {};
  return {
    last_4_numbers: lastFourDigits(last_4_numbers),
    expirationDate: prepareExpirationDate(expiration_month, expiration_year),
    icon: getCardIcon(onCart.icon),
  };
}
