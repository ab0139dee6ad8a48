/*
 * Turns Ilvo points into money off a cart, and money spent into points earned. Setting points only
 * notes the redemption on the cart, as the ilvo_payment credit and the checkout's loyalty and
 * redeemedPoints. The member's points change when the order is placed: the onOrderPlaced callback
 * deducts the redeemed ones and puts the earned ones on hold. That callback is registered when the
 * module loads, so it depends on the module being imported.
 */
import type {
  IlvoCartPoints,
  PointsQuote,
  PointsRatio,
  PointsRedemption,
} from '@framework/services/api/ilvo.types';

import { editableCartOf, type Cart } from '../data/cart/carts.ts';
import { priceText, round, sum } from '../data/cart/money.ts';
import { netValueOf } from '../data/cart/pricing.ts';
import { grandTotalOf, payableOf } from '../data/cart/totals.ts';
import { onOrderPlaced } from '../data/checkout/placement.ts';
import { checkoutOf } from '../data/checkout/state.ts';
import {
  ilvoMembersOf,
  memberByNumber,
  POINTS_PER_UNIT,
  pointsEarnedOn,
  type Member,
} from '../data/ilvo.ts';
import { MARKETS } from '../data/markets.ts';
import { bodyOf, createRoutes, queryOf, sessionOf, type SandboxContext } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';
import type { World } from '../world/World.ts';

/**
 * The client sends both the points and their value in money, and setPoints works out the money
 * again to compare. For 'remove points' the action alone is read.
 */
interface Redemption {
  action: string;
  redeem_points: number;
  converted_money_value: number;
  currencyCode: string;
}

const DAY_MS = 86_400_000;
const RETURN_DAYS = 14;

/**
 * Gives a UTC date such as 2030-01-15, the first ten characters of the ISO text. Missing days and
 * 0 days both give undefined, which JSON leaves out.
 */
const dateIn = (days?: number) =>
  days ? new Date(Date.now() + days * DAY_MS).toISOString().slice(0, 10) : undefined;

const memberOf = (c: SandboxContext) =>
  memberByNumber(c.env.world, c.req.param('card')) ??
  refuse(404, 'OSTRELLE_IDENTIFIER_NUMBER_ERROR_MSG', 'No such card');

/**
 * Compares with the English currency code whatever the session's language is, and does so before
 * any points are worked out.
 */
function earnedOn(c: SandboxContext, amount: number, currencyCode: string) {
  const { market } = sessionOf(c);
  if (currencyCode !== market.currency.en) invalid('The currency is not the market’s');
  return pointsEarnedOn(amount, market);
}

/**
 * Fails in two ways: a wrong enrolment state or figures that disagree are refused, while too few
 * points or too large a sum come back as an answer with error set. The checks all stand before the
 * first write, so a failed call leaves the cart as it was.
 */
function setPoints(cart: Cart, member: Member, request: Redemption): PointsRedemption {
  const { market } = cart;
  const { redeem_points: points, converted_money_value: asked } = request;
  // If a unit cost 10 points, 250 points would make 25, and a request that claims 24 would be
  // turned away below.
  const amount = round(points / POINTS_PER_UNIT[market.code], market);
  if (member.link !== 2) refuse(400, 'COMPLETE_YOUR_ENROLMENT', 'Enrolment 1 of 2 is done');
  if (
    !(points > 0) ||
    request.currencyCode !== market.currency.en ||
    round(asked, market) !== amount
  )
    invalid('The money value does not match the points');
  if (points > member.points) return { error: true, message: 'The card has too few points' };
  // The gift card's share is taken off first: a total of 200 with 50 paid by card leaves at most
  // 150. An earlier ilvo_payment is not subtracted, because this call replaces it.
  const due = round(grandTotalOf(cart) - (cart.credits.hps_payment ?? 0), market);
  if (amount > due) return { error: true, message: `At most ${priceText(due, market, 'en')}` };

  cart.credits.ilvo_payment = amount;
  Object.assign(checkoutOf(cart), {
    loyalty: { program: 'ilvo', cardNumber: member.number },
    redeemedPoints: points,
  });
  // These figures look ahead: for 250 of 1000 points, redeemed_points is -250 and
  // house_hold_balance is 750, though member.points is still 1000.
  return {
    redeem_response: {
      redeemed_points: -points,
      cashback_requested_value: asked,
      cashback_deducted_value: amount,
      balance_payable: payableOf(cart),
      house_hold_balance: member.points - points,
    },
  };
}

/** The card on the cart; where Ilvo is the only programme on offer, also the customer's own. */
function earnerOf(world: World, cart: Cart) {
  const { loyalty } = checkoutOf(cart);
  // An Ilvo card on the cart settles the matter; if its number finds no member, the customer's own
  // card is not tried.
  if (loyalty?.program === 'ilvo') return memberByNumber(world, loyalty.cardNumber);
  if (!world.isToggleOn('isFeatureJoinIlvoEnabled', cart.market.code)) return undefined;
  // The shopper id is a text, so customerId is turned into one before the strict comparison.
  return ilvoMembersOf(world).find(({ customerId }) => String(customerId) === cart.shopperId);
}

onOrderPlaced((world, { cart }) => {
  const member = earnerOf(world, cart);
  if (!member) return;
  const checkout = checkoutOf(cart);
  // Fills in the card when the checkout has no loyalty, as when the member was found by customer
  // id. A choice already made is kept.
  checkout.loyalty ??= { program: 'ilvo', cardNumber: member.number };
  checkout.earnedIlvoPoints = pointsEarnedOn(netValueOf(cart), cart.market);
  // Rounds down to whole points: 1000 less 250.5 leaves 749.
  member.points = Math.floor(member.points - (checkout.redeemedPoints ?? 0));
  // Earned points join those already on hold, and the days start again for the whole sum: 40 held
  // and 25 earned become 65 for 14 days.
  member.onHold = {
    points: (member.onHold?.points ?? 0) + checkout.earnedIlvoPoints,
    days: RETURN_DAYS,
  };
});

export const ilvoPointsRoutes = createRoutes()
  .get('/customer/loyalty/cashback/ratio', (c) => {
    if (queryOf(c, 'program_code') !== 'ilvo') invalid('Only Ilvo points pay for orders');
    return c.json<PointsRatio>({
      items: Object.values(MARKETS).map(({ code, currency }) => ({
        code: currency.en,
        value: POINTS_PER_UNIT[code],
      })),
    });
  })
  .post('/customer/loyalty/ilvo/calculate/money-value', async (c) => {
    const { calculateMoney } = await bodyOf<{
      calculateMoney: { inputPoints: number; currencyCode: string };
    }>(c, 'calculateMoney');
    return c.json({
      money_amount: earnedOn(c, calculateMoney.inputPoints, calculateMoney.currencyCode),
    });
  })
  .get('/member/point/data/:card', (c) => {
    const { points, onHold, expiring } = memberOf(c);
    return c.json<IlvoCartPoints>({
      ostrelle_points: points,
      ostrelle_points_to_expire: expiring?.points ?? 0,
      ostrelle_points_expiry_date: dateIn(expiring?.days),
      ostrelle_on_hold_points: onHold?.points ?? 0,
      ostrelle_on_hold_points_expiry_date: dateIn(onHold?.days),
    });
  })
  .post('/member/point/:card/sales', async (c) => {
    const { sales } = await bodyOf<{
      sales: { currency_code: string; products: PointsQuote['products'] };
    }>(c, 'sales');
    // Called for its refusal of an unknown card; the member it returns is not used.
    memberOf(c);
    // Adds the amounts as sent, without quantities, and the points are then worked out once on the
    // sum.
    const value = sum(sales.products.map(({ amount }) => amount));
    return c.json({ ostrelle_points: earnedOn(c, value, sales.currency_code) });
  })
  .post('/customer/loyalty/ilvo/:card/redeem-points', async (c) => {
    const { redeemPoints } = await bodyOf<{ redeemPoints: Redemption }>(c, 'redeemPoints');
    const member = memberOf(c);
    const cart = editableCartOf(c);
    if (redeemPoints.action === 'set points') return c.json(setPoints(cart, member, redeemPoints));
    if (redeemPoints.action !== 'remove points') invalid('Unknown action');
    // Takes back the credit and the points but leaves loyalty in place, so the card can still earn
    // on this order.
    delete cart.credits.ilvo_payment;
    checkoutOf(cart).redeemedPoints = undefined;
    return c.json<PointsRedemption>({});
  });
