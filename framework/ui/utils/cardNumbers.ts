import { inLayoutDirection, LEFT_TO_RIGHT_MARK } from '@framework/core/utils/text';

/** Keeps the hidden digits of a card's number before the last ones, as on the card itself. */
export const inCardOrder = (maskedNumber: string, isRTL: boolean): string =>
  isRTL ? inLayoutDirection(LEFT_TO_RIGHT_MARK + maskedNumber, isRTL) : maskedNumber;

export function truncateCardNumber(
  number: string | number | null | undefined,
  isRTL: boolean,
): string {
  const lastDigits = String(number ?? '')
    .replace(/\D/g, '')
    .slice(-4);
  return lastDigits && inCardOrder(`•••• ${lastDigits}`, isRTL);
}

/** For a row titled with a card's digits: a long expiry text wraps before it takes their room. */
export const WHOLE_DIGITS = {
  titleStyle: { flexShrink: 0 },
  titleLabelStyle: { flexShrink: 1 },
} as const;
