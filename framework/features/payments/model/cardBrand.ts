import { removeSpaces } from '@framework/core/utils/text';
import { isIconName, type IconName } from '@framework/ui/theme/iconNames';

const PaymentProviderEnum = {
  visa: 'Visa',
  mastercard: 'Mastercard',
  amex: 'American Express',
  mada: 'Mada',
} as const;

export const GENERIC_CARD = 'Credit or Debit';

export type CardBrand =
  (typeof PaymentProviderEnum)[keyof typeof PaymentProviderEnum] | typeof GENERIC_CARD;

const MADA_PREFIXES = [
  400861, 401757, 403024, 406136, 406996, 407197, 407395, 409201, 410621, 410685, 412565, 417633,
  419593, 420132, 421141, 422817, 422818, 422819, 428331, 428671, 428672, 428673, 431361, 432328,
  434107, 439954, 440533, 440647, 440795, 445564, 446393, 446404, 446672, 455036, 455708, 457865,
  457997, 458456, 462220, 468540, 468541, 468542, 468543, 474491, 483010, 483011, 483012, 484783,
  486094, 486095, 486096, 489317, 489318, 489319, 493428, 504300, 506968, 508160, 513213, 520058,
  521076, 524130, 524514, 529415, 529741, 530060, 530906, 531095, 531196, 532013, 535825, 535989,
  536023, 537767, 539931, 543085, 543357, 549760, 554180, 557606, 558563, 558848, 585265, 588845,
  588846, 588847, 588848, 588849, 588850, 588851, 588982, 588983, 589005, 589206, 604906, 605141,
  636120, 968201, 968202, 968203, 968204, 968205, 968206, 968207, 968208, 968209, 968210, 968211,
];

// Mada goes first: many of its prefixes lie within the other brands' ranges.
const BRAND_PATTERNS: [CardBrand, RegExp][] = [
  [PaymentProviderEnum.mada, new RegExp(`^(${MADA_PREFIXES.join('|')})\\d{0,10}$`)],
  [PaymentProviderEnum.visa, /^4\d{3,15}$/],
  [PaymentProviderEnum.amex, /^3[47]\d{2,13}$/],
  [PaymentProviderEnum.mastercard, /^(5[1-5]|2[2-7])\d{2,14}$/],
];

/** The brand of a number that may still be half typed. It is the name of the brand's icon too. */
export function getPaymentProvider(cardNumber: string): CardBrand {
  const digits = removeSpaces(cardNumber);
  return BRAND_PATTERNS.find(([, pattern]) => pattern.test(digits))?.[0] ?? GENERIC_CARD;
}

/** The back end may name a scheme that we have no icon for. */
export const getCardIcon = (scheme?: string): IconName =>
  isIconName(scheme) ? scheme : GENERIC_CARD;
