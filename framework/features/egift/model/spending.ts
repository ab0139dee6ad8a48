/*
 * Splits an amount to pay between an eGift card and what remains. calculateEGiftInitials proposes
 * a first split, and settleSpending recalculates it from the typed amount.
 */
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { withoutNoise } from '@framework/core/utils/numbers';

export interface SpendingValues {
  amountToPay: number;
  cardBalance: number;
  /** As typed. The three figures below follow it when the field is left. */
  cardSpendAmount: string;
  amountWillPaid: number;
  cardBalanceRemain: number;
  amountRemainToPay: number;
  shouldLinkCard: boolean;
}

const figuresOf = (amountToPay: number, cardBalance: number, spent: number) => ({
  amountWillPaid: spent,
  cardBalanceRemain: withoutNoise(cardBalance - spent),
  amountRemainToPay: withoutNoise(amountToPay - spent),
});

/**
 * An earlier redemption is kept if it differs from the amount to pay; otherwise the card covers
 * what it can, so 30.3 to pay from 50 gives 30.3.
 */
const getEGiftInitialAmount = (amountToPay: number, cardBalance: number, redeemed = 0) =>
  redeemed && redeemed !== amountToPay ? redeemed : Math.min(amountToPay, cardBalance);

export function calculateEGiftInitials(
  amountToPay: number,
  cardBalance: number,
  redeemed?: number,
): SpendingValues {
  const spent = getEGiftInitialAmount(amountToPay, cardBalance, redeemed);
  return {
    amountToPay,
    cardBalance,
    cardSpendAmount: String(spent),
    shouldLinkCard: false,
    ...figuresOf(amountToPay, cardBalance, spent),
  };
}

/** The values that follow from the typed amount, or null when the card does not hold that much. */
export function settleSpending(values: SpendingValues): SpendingValues | null {
  const { amountToPay, cardBalance } = values;
  const typed = toFiniteNumber(values.cardSpendAmount);
  // The balance is checked first: with 50 on the card and 30.3 to pay, 60 gives null, while 40 is
  // lowered to 30.3.
  if (typed > cardBalance) return null;
  if (typed > amountToPay) {
    // The fresh initials would switch shouldLinkCard off, so the shopper's choice is carried over.
    const { shouldLinkCard } = values;
    return { ...calculateEGiftInitials(amountToPay, cardBalance), shouldLinkCard };
  }
  return { ...values, ...figuresOf(amountToPay, cardBalance, typed) };
}
