/*
 * Keeps memberships by email and derives from them the profile, the points, the progress towards
 * rewards and the purchase history. No total is stored: pointsOf adds it up from purchases,
 * reviews and the filled-in profile on each call, so a changed membership shows in whatever is
 * built next. The map holds memberships alone, while the functions that build answers take a
 * Member, which has the customer too.
 */
import type {
  PlendorInfo,
  PlendorProgress,
  PlendorTransaction,
} from '@framework/services/api/plendor.types';

import { lazyState } from '../../world/lazyState.ts';
import type { World } from '../../world/World.ts';
import { sum } from '../cart/money.ts';
import { TOP_TIER } from '../catalogue/promotions.ts';
import type { Audience } from '../content/audience.ts';
import type { Customer } from '../customers.ts';
import { demoSignIns } from '../demo.ts';
import type { Market } from '../markets.ts';

export interface Membership {
  /** "limit" is a Plus member who has had all the vouchers of the year. */
  tier: 'none' | 'basic' | 'plus' | 'limit';
  isNew?: boolean;
  /**
   * Decides the kind of birthday gift; left out, there is none.
   */
  birthday?: 'voucher' | 'offer';
  /** The points of each purchase, latest first. */
  purchases: number[];
  /**
   * Counts as 0 when left out.
   */
  reviewPoints?: number;
}

export type Member = Membership & { customer: Customer };

const POINTS_PER_DINAR = 2;
const PROFILE_POINTS = 25;
const VOUCHER_INTERVAL = 250;
const PLUS_THRESHOLD = 500;

export const pointsRateOf = (market: Market) => POINTS_PER_DINAR / market.rate;
/**
 * Rounds down to whole points. At a market rate of 12, an amount of 100 is worth 16.67 points and
 * earns 16.
 */
export const pointsFor = (amount: number, market: Market) =>
  Math.floor(amount * pointsRateOf(market));

const purchases = (pattern: number[], times: number) =>
  Array.from({ length: times }, () => pattern).flat();

/**
 * The purchases of the basic member come to 5 × 49 = 245 points, or 275 with reviews, which is
 * past one voucher. Those of the Plus member come to 3 × 363 = 1089, or 1149 with reviews.
 */
const membershipsOf = lazyState(
  () =>
    new Map<string, Membership>([
      [
        demoSignIns.member.email,
        { tier: 'basic', purchases: purchases([14, 6, 12, 7, 10], 5), reviewPoints: 30 },
      ],
      [
        demoSignIns.plusMember.email,
        { tier: 'plus', purchases: purchases([96, 58, 134, 75], 3), reviewPoints: 60 },
      ],
      [
        demoSignIns.newMember.email,
        { tier: 'basic', purchases: [], isNew: true, birthday: 'voucher' },
      ],
      [demoSignIns.editor.email, { tier: 'none', purchases: [] }],
    ]),
);

/** Every new account is a member from the start. */
export function membershipOf(world: World, email: string) {
  const memberships = membershipsOf(world);
  // The default is written back to the map, so that changes made to the returned object, such as
  // an added purchase, are still there on the next call.
  const membership = memberships.get(email) ?? { tier: 'basic', purchases: [] };
  memberships.set(email, membership);
  return membership;
}

/**
 * The remainder keeps the last part to eight digits, and the whole to sixteen. Customer 12 gets
 * 6111000048207312.
 */
export const memberNumberOf = ({ id }: Customer) => `61110000${48_207_300 + (id % 10_000_000)}`;

const isPlus = ({ tier }: Membership) => tier === 'plus' || tier === 'limit';

/**
 * The profile points take a birth date, a gender and a phone number together; two of the three
 * earn nothing. The total is added up before it joins the object, so it never counts itself.
 */
function pointsOf({ customer, ...member }: Member) {
  const bySource = {
    purchase: sum(member.purchases),
    rating_review: member.reviewPoints ?? 0,
    profile_complete:
      customer.dob && customer.gender && customer.attributes.phone_number ? PROFILE_POINTS : 0,
  };
  return { ...bySource, total: sum(Object.values(bySource)) };
}

export const profileOf = (member: Member): PlendorInfo =>
  member.tier === 'none'
    ? { ostrelle_link: 0 }
    : {
        ostrelle_link: 2,
        ostrelle_identifier_number: memberNumberOf(member.customer),
        extension_attributes: {
          is_new_plendor: !!member.isNew,
          member_points_earned: pointsOf(member),
        },
      };

function summaryOf(member: Member, { t }: Audience) {
  const { total } = pointsOf(member);
  // With 275 points, 25 are past the last voucher and 225 are to go. An exact multiple of 250
  // gives the full 250, never 0.
  const toVoucher = VOUCHER_INTERVAL - (total % VOUCHER_INTERVAL);
  const balance = total.toLocaleString('en');
  const have = t(`You have ${balance} points.`, `رصيدكِ من النقاط ${balance}.`);
  if (member.tier === 'limit') {
    return `${have} ${t('You’ve had all of this year’s vouchers.', 'حصلتِ على كل قسائم هذا العام.')}`;
  }
  // A basic member with 275 points is on the way to 500, the Plus threshold, so the next goal is
  // named as membership instead of a voucher.
  const reward =
    isPlus(member) || total < VOUCHER_INTERVAL
      ? t('your next voucher', 'قسيمتكِ التالية')
      : t('Plus membership', 'عضوية بلس');
  return `${have} ${t(`Earn ${toVoucher} more for ${reward}.`, `اجمعي ${toVoucher} من النقاط لتحصلي على ${reward}.`)}`;
}

export function progressOf(member: Member, audience: Audience): PlendorProgress {
  // Leaving early here also narrows the tier to the three keys of the table below.
  if (member.tier === 'none') return { tier_progress_tracker: [] };
  const { t } = audience;
  const voucher = { code: 'NEW_COUPON', max_value: VOUCHER_INTERVAL };
  const prolong = { code: 'PROLONG_PL', max_value: PLUS_THRESHOLD };
  const plus = t(TOP_TIER, 'بلس');

  return {
    tier_progress_tracker: {
      basic: [{ code: 'GET_PLUS', max_value: String(PLUS_THRESHOLD) }, voucher],
      plus: [voucher, prolong],
      limit: [prolong],
    }[member.tier],
    extension_attributes: {
      interval: VOUCHER_INTERVAL,
      points_summary: summaryOf(member, audience),
      ...(isPlus(member)
        ? { current_tier: plus, current_tier_en: TOP_TIER, next_tier: '' }
        : { current_tier: t('Member', 'عضوة'), current_tier_en: 'Member', next_tier: plus }),
    },
  };
}

/**
 * The date is in UTC, without the time. Negative days go back into the past.
 */
export const inDays = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/**
 * Purchases are latest first, so the dates step back: 3 days ago, then 14, then 25. The value is
 * worked back from the points, so at a rate of 1, 14 points show as 7.
 */
export const historyOf = (member: Member, { t, market }: Audience) =>
  member.purchases.map((points, index): PlendorTransaction => ({
    trn_no: `T${90_500 - index}`,
    identifier_no: memberNumberOf(member.customer),
    date: inDays(-3 - index * 11),
    channel: index % 3 === 1 ? t('In store', 'في المتجر') : t('Online', 'عبر الإنترنت'),
    location_name: t('Halvenor', 'هالفينور'),
    partner: 'Halvenor',
    currency_code: market.currency.en,
    total_value: points / pointsRateOf(market),
    points,
  }));
