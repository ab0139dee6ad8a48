/*
 * Turns card numbers into tokenised cards and keeps them per world, in two stores: cards just
 * entered, looked up by token, and saved cards, listed by customer id. Both kinds are built by the
 * same function, which settles the scheme and the bank's later verdict from the number alone.
 */
import { randomUUID } from 'node:crypto';

import { World } from '../../world/World.ts';
import { lazyState } from '../../world/lazyState.ts';
import type { Customer } from '../customers.ts';
import { demoSignIns, testCards } from '../demo.ts';

export interface PaymentCard {
  token: string;
  bin: string;
  last4: string;
  scheme: string;
  month: number;
  year: number;
  /** What the bank will say. */
  verdict: keyof typeof testCards;
}

export const CARD_GATEWAY_KEY = 'pk_sbox_halvenor';

const digitsOf = (number: string) => number.replaceAll(' ', '');
const MADA_BIN = '588845';
const SCHEMES: Partial<Record<string, string>> = { 3: 'AMERICAN EXPRESS', 4: 'Visa' };

/**
 * Expects the number without blanks, because only the test numbers are stripped before the
 * comparison. A number that matches neither special test card is approved.
 */
function toCard(number: string, month: number, year: number, token: string): PaymentCard {
  const verdict = (['challenged', 'declined'] as const).find(
    (kind) => digitsOf(testCards[kind].number) === number,
  );
  // MADA has to be tested first: its prefix starts with 5, which SCHEMES does not list, so 588845…
  // would otherwise end as "Mastercard".
  const scheme = number.startsWith(MADA_BIN) ? 'MADA' : (SCHEMES[number.charAt(0)] ?? 'Mastercard');
  return {
    token,
    bin: number.slice(0, 6),
    last4: number.slice(-4),
    scheme,
    month,
    year,
    verdict: verdict ?? 'approved',
  };
}

export const cardTokensOf = lazyState(() => new Map<string, PaymentCard>());

export function tokenise(world: World, number: string, month: number, year: number) {
  const card = toCard(number, month, year, `tok_${randomUUID()}`);
  cardTokensOf(world).set(card.token, card);
  return card;
}

const vaultsOf = lazyState(() => new Map<number, PaymentCard[]>());

const memberCards = () => [
  ...(['approved', 'challenged'] as const).map((kind) =>
    toCard(digitsOf(testCards[kind].number), 12, 2035, `vault_${kind}`),
  ),
  toCard(`${MADA_BIN}0000000456`, 5, 2034, 'vault_mada'),
  toCard('378282246310005', 3, 2024, 'vault_expired'),
];

/** The list itself, with the default card first. */
export function savedCardsOf(world: World, customer: Customer) {
  // The starting list is built on the first call only and then stored, so a card pushed onto the
  // result is still there next time.
  const cards =
    vaultsOf(world).get(customer.id) ??
    (customer.email === demoSignIns.member.email ? memberCards() : []);
  vaultsOf(world).set(customer.id, cards);
  return cards;
}
