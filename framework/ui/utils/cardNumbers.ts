const HIDDEN_GROUP = '••••';

/** The last four digits, with the dots on the side where the reader meets them on the card. */
export function truncateCardNumber(
  number: string | number | null | undefined,
  isRTL: boolean,
): string {
  const lastDigits = String(number ?? '')
    .replace(/\D/g, '')
    .slice(-4);
  if (!lastDigits) return '';
  return isRTL ? `${lastDigits} ${HIDDEN_GROUP}` : `${HIDDEN_GROUP} ${lastDigits}`;
}
