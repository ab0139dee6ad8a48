/*
 * Keeps the gift cards of a world, four seeded ones and those issued later, and decides who may
 * use them. Lookups run over both groups together. A card opens to a shopper either by being
 * linked to her account or by a code: sendCardCode sends one to the card's e-mail, acceptCardCode
 * spends it and records the proof, and refuseUnlessProven later looks for the link or that proof.
 */
import { randomInt } from 'node:crypto';

import type { EGiftCardRecord } from '@framework/services/api/egift.types';

import { sessionOf, type SandboxContext } from '../http/context.ts';
import { refuse } from '../http/errors.ts';
import { lazyState } from '../world/lazyState.ts';
import { sendCode, spendCode } from '../world/oneTimeCodes.ts';
import type { World } from '../world/World.ts';
import { demoSignIns } from './demo.ts';

export interface GiftCard {
  number: string;
  email: string;
  /** In the currency of the market where it is spent. */
  balance: number;
  /**
   * In milliseconds since the epoch, like Date.now.
   */
  expiresAt: number;
  /** What a till reads beside the number; older cards have none. */
  track?: string;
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
  // `years` may be negative: -1 dates the expired card 365 days before the seeding.
  const card = (number: string, balance: number, years = 1) => ({
    number,
    balance,
    email: demoSignIns.member.email,
    expiresAt: Date.now() + years * YEAR_MS,
  });
  const { small, large, empty, expired } = GIFT_CARD_NUMBERS;
  return {
    small: card(small, 5),
    large: { ...card(large, 500), track: '4817' },
    empty: card(empty, 0),
    expired: card(expired, 20, -1),
  };
});

const issuedCardsOf = lazyState((): GiftCard[] => []);
const allCardsOf = (world: World) => [
  ...Object.values(giftCardsOf(world)),
  ...issuedCardsOf(world),
];

export const findGiftCard = (world: World, number?: string) =>
  allCardsOf(world).find((card) => card.number === number);

/**
 * For callers that cannot go on without a card; findGiftCard answers undefined instead.
 */
export const acceptCard = (world: World, number?: string) =>
  findGiftCard(world, number) ??
  refuse(404, 'ERROR_GIFT_CARD_NOT_FOUND', 'No card has this number');

export const linkedGiftCardOf = (world: World, customerId: number) =>
  allCardsOf(world).find((card) => card.linkedTo === customerId);

export function issueGiftCard(world: World, email: string, balance: number) {
  // The upper bound is exclusive, so this adds exactly 12 digits to the four of the prefix, 16 in
  // all like the seeded numbers.
  const number = `6362${randomInt(1e11, 1e12)}`;
  issuedCardsOf(world).push({ number, email, balance, expiresAt: Date.now() + YEAR_MS });
  world.send({ to: email, subject: `Your eGift card ${number}` });
}

export const cardRecord = (card: GiftCard): EGiftCardRecord => ({
  card_number: card.number,
  email: card.email,
  current_balance: String(card.balance),
  expiry_date_timestamp: card.expiresAt,
  track_value: card.track,
});

/** A code, and the proof that it gives, hold for one card and one shopper. */
const claimOf = (c: SandboxContext, card: GiftCard) => `${sessionOf(c).shopperId}:${card.number}`;
const provenOf = lazyState(() => new Set<string>());

export const sendCardCode = (c: SandboxContext, card: GiftCard) =>
  sendCode(c.env.world, card.email, claimOf(c, card));

export function acceptCardCode(c: SandboxContext, card: GiftCard, code?: string) {
  // Comes before the proof is recorded, so that a code which makes it throw leaves none behind.
  spendCode(c.env.world, claimOf(c, card), code);
  provenOf(c.env.world).add(claimOf(c, card));
}

/** For the requests of a customer that carry no code. */
export function refuseUnlessProven(c: SandboxContext, card: GiftCard) {
  // Without the first test, a card linked to nobody would match a session without a customer, as
  // both ids would be undefined.
  const isLinked = card.linkedTo !== undefined && card.linkedTo === sessionOf(c).customer?.id;
  if (!isLinked && !provenOf(c.env.world).has(claimOf(c, card)))
    refuse(400, 'ERROR_GIFT_CARD_NOT_VERIFIED', 'The card is neither linked nor verified');
}
