/*
 * Models the loyalty programme: its tiers, its seeded members and the arithmetic of points.
 * Members belong to a world and are changed in place, so what linkMember does shows in later
 * lookups. A member is found by e-mail, mobile or number, while standingOf starts from a customer
 * account, and memberRecord gives a member the shape of the API type. Points are earned by the
 * dinar, so amounts first go through the market's rate.
 */
import type { IlvoMember, PhonePrefix } from '@framework/services/api/ilvo.types';

import { lazyState } from '../world/lazyState.ts';
import type { World } from '../world/World.ts';
import { text } from './catalogue/text.ts';
import type { Customer } from './customers.ts';
import { demoSignIns } from './demo.ts';
import { MARKETS, type Market, type MarketCode } from './markets.ts';

export const TIERS = {
  Tier1: { name: text('Ilvo Hello', 'إلفو هالو'), next: { code: 'Tier2', from: 5000 } },
  Tier2: { name: text('Ilvo Star', 'إلفو ستار'), next: { code: 'Tier3', from: 20_000 } },
  Tier3: { name: text('Ilvo VIP', 'إلفو VIP'), next: undefined },
} as const;

export interface Member {
  number: string;
  firstName: string;
  lastName: string;
  email: string;
  mobile?: string;
  tier: keyof typeof TIERS;
  points: number;
  /** 0 left the programme, 1 awaits linking, 2 fully enrolled, 3 partly enrolled. */
  link: 0 | 1 | 2 | 3;
  customerId?: number;
  onHold?: { points: number; days?: number };
  expiring?: { points: number; days: number };
  isSuspended?: boolean;
}

/** The nth card, with the check digit of a payment card. */
export function cardNumberOf(serial: number) {
  const body = `411122223333${String(serial).padStart(3, '0')}`;
  // Counting from the left, the first, third and fifth digits and so on are doubled, less 9 when
  // that exceeds 9. This fits a body of 15 digits, so a serial must stay below 1000. Serial 1 sums
  // to 44, which makes its check digit 6.
  const sum = body.split('').reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  // The outer remainder turns 10 into 0 when the sum is already a multiple of ten.
  return `${body}${(10 - (sum % 10)) % 10}`;
}

/**
 * `fields` is spread last and so wins, even with an explicit undefined, which is how member 5 has
 * no mobile.
 */
function member(serial: number, name: string, fields: Partial<Member>): Member {
  const [firstName = '', lastName = ''] = name.split(' ');
  return {
    number: cardNumberOf(serial),
    firstName,
    lastName,
    email: `${firstName.toLowerCase()}@example.com`,
    mobile: `+9655002000${serial}`,
    tier: 'Tier1',
    points: 0,
    link: 2,
    ...fields,
  };
}

export const ilvoMembersOf = lazyState((): Member[] => [
  member(1, 'Layla Haddad', {
    email: demoSignIns.member.email,
    mobile: '+96550012345',
    customerId: 1,
    tier: 'Tier2',
    points: 12_500,
    onHold: { points: 320, days: 9 },
    expiring: { points: 800, days: 60 },
  }),
  member(2, 'Noor Saleh', { email: demoSignIns.newcomer.email, points: 640, link: 1 }),
  member(3, 'Huda Karim', { tier: 'Tier3', points: 48_200, onHold: { points: 150 } }),
  member(4, 'Reem Nasser', { link: 3 }),
  member(5, 'Salma Idris', { mobile: undefined, points: 2100 }),
  member(6, 'Maha Yousef', { link: 0 }),
  member(7, 'Rana Fahad', { isSuspended: true }),
  member(8, 'Amal Rashid', { mobile: '+971501234567' }),
]);

/**
 * Only the e-mail asked for is lower-cased, so the stored ones must be in lower case already.
 */
const hasEmail = (email: string) => (one: Member) => one.email === email.toLowerCase();

export const memberByEmail = (world: World, email: string) =>
  ilvoMembersOf(world).find(hasEmail(email));
export const memberByMobile = (world: World, wanted: string) =>
  ilvoMembersOf(world).find(({ mobile }) => mobile === wanted);
export const memberByNumber = (world: World, wanted?: string) =>
  ilvoMembersOf(world).find(({ number }) => number === wanted);

/** The card linked to her account, or else the one on her e-mail. */
export function standingOf(world: World, customer: Customer) {
  const linked = ilvoMembersOf(world).find(({ customerId }) => customerId === customer.id);
  const member = linked ?? memberByEmail(world, customer.email);
  // A card found by e-mail alone counts as 1, awaiting linking, whatever its own `link` says; no
  // card at all gives 0.
  return { member, link: linked?.link ?? (member ? 1 : 0) };
}

export function linkMember(world: World, member: Member, customer?: Customer) {
  if (member.link < 2) member.link = 2;
  if (!customer) return;
  // Earlier cards are released first, so that a customer has one at most; run after the
  // assignment, this loop would undo it.
  for (const other of ilvoMembersOf(world))
    if (other.customerId === customer.id) other.customerId = undefined;
  member.customerId = customer.id;
}

export const memberRecord = (member: Member): IlvoMember => ({
  ostrelle_identifier_number: member.number,
  ostrelle_link: String(member.link),
  ostrelle_points: member.points,
  tier_code: member.tier,
  is_fully_enrolled: member.link === 2,
  mobile: member.mobile,
  email: member.email,
});

/**
 * With 12,500 points in Tier2 there are 7500 to go; the last tier, or a total past the next
 * threshold, gives 0.
 */
export const pointsToNextTier = ({ tier, points }: Member) =>
  Math.max(0, (TIERS[tier].next?.from ?? 0) - points);

/** Ten points to the dinar. */
export const pointsEarnedOn = (amount: number, market: Market) =>
  Math.floor((amount / market.rate) * 10);

/** The points that one unit of a market's currency costs. */
export const POINTS_PER_UNIT: Record<MarketCode, number> = {
  kwt: 200,
  sau: 16,
  are: 16,
  egy: 1.25,
  qat: 16,
};

export const PHONE_PREFIXES: PhonePrefix[] = Object.values(MARKETS).map((market, order) => ({
  code: `+${market.callingCode}`,
  countryName: market.name,
  countryCode: market.alpha2,
  order,
}));
