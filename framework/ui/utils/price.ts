import { inLayoutDirection, LEFT_TO_RIGHT_MARK } from '@framework/core/utils/text';
import { toAmount } from '@framework/core/utils/toFiniteNumber';

export interface PriceFormat {
  price: number | string | null | undefined;
  isDigitsAfterDot?: boolean;
  shouldBeNegative?: boolean;
  shouldFilterZeroDigits?: boolean;
}

// A dash, because "0.00" would promise that the thing is free.
const UNKNOWN_AMOUNT = '–';

/** The amount alone. The sign of `price` is never used: only `shouldBeNegative` writes a minus. */
export function transformPriceString({
  price,
  digitsAfterDot,
  isDigitsAfterDot = true,
  shouldBeNegative = false,
  shouldFilterZeroDigits = false,
}: PriceFormat & { digitsAfterDot: number }): string {
  const known = toAmount(price);
  if (known === undefined) return UNKNOWN_AMOUNT;

  const amount = shouldBeNegative ? -Math.abs(known) : Math.abs(known);
  if (!isDigitsAfterDot) return String(Math.round(amount));
  if (shouldFilterZeroDigits && Number.isInteger(amount)) return String(amount);
  return amount.toFixed(digitsAfterDot);
}

export function joinPrice(amount: string, currency: string, isRTL: boolean) {
  if (!isRTL) return `${currency} ${amount}`;
  const price = `${amount} ${currency}`;
  // In Arabic a minus would move to the far side of its number. The mark that keeps it in place turns the
  // whole line, so the line gets a mark too.
  return amount.startsWith('-') ? inLayoutDirection(LEFT_TO_RIGHT_MARK + price, isRTL) : price;
}
