import { World } from '../world/World.ts';
import { lazyState } from '../world/lazyState.ts';
import { demoSignIns } from './demo.ts';

export interface GiftCard {
  number: string;
  email: string;
  /** In the currency of the market where it is spent. */
  balance: number;
  expiresAt: number;
  /** The id of the customer whose account it is linked to. */
  linkedTo?: number;
}

const YEAR_MS = 365 * 24 * 60 * 60 * 1000;

export const GIFT_CARD_NUMBERS = {
  small: '6362000000000005',
  large: '6362000000000500',
  empty: '6362000000000000',
  expired: '6362000000009999',
};

/** None is linked at first. */
export const giftCardsOf = lazyState((): Record<keyof typeof GIFT_CARD_NUMBERS, GiftCard> => {
  const card = (number: string, balance: number, years = 1) => ({
    number,
    balance,
    email: demoSignIns.member.email,
    expiresAt: Date.now() + years * YEAR_MS,
  });
  const { small, large, empty, expired } = GIFT_CARD_NUMBERS;
  return {
    small: card(small, 5),
    large: card(large, 500),
    empty: card(empty, 0),
    expired: card(expired, 20, -1),
  };
});

export const findGiftCard = (world: World, number?: string) =>
  Object.values(giftCardsOf(world)).find((card) => card.number === number);

export const linkedGiftCardOf = (world: World, customerId: number) =>
  Object.values(giftCardsOf(world)).find((card) => card.linkedTo === customerId);
