/*
 * Lets a gift card pay towards a cart, changes or withdraws that payment, and reads or unlinks the
 * customer's linked card. A redemption is held in two places, the card in the cart's checkout
 * state and the amount in its hps_payment credit; redeem sets both and the remove route clears
 * both. The amount route has to come before the update route, which reuses the stored card and
 * asks for no new proof.
 */
import type { EGiftRedemption } from '@framework/services/api/egift.types';

import { editableCartOf, type Cart } from '../data/cart/carts.ts';
import { round } from '../data/cart/money.ts';
import { grandTotalOf, payableOf } from '../data/cart/totals.ts';
import { checkoutOf } from '../data/checkout/state.ts';
import {
  acceptCard,
  acceptCardCode,
  cardRecord,
  linkedGiftCardOf,
  refuseUnlessProven,
  type GiftCard,
} from '../data/giftCards.ts';
import { bodyOf, createRoutes, customerOf, sessionOf } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

/** Takes no more than the card holds or the order costs. The card is debited when the order is placed. */
function redeem(cart: Cart, card: GiftCard, wanted: number): EGiftRedemption {
  if (card.balance === 0 || card.expiresAt < Date.now())
    refuse(400, 'ZERO_GIFT_CARD_BALANCE_ERROR', 'The card has nothing to spend');
  if (cart.lines.some((line) => line.giftCard?.topUpCardNumber === card.number))
    invalid('A card cannot pay for its own top-up');
  // Written as a negation so that NaN fails too; a test for wanted <= 0 would let it through.
  if (!(wanted > 0)) invalid('The amount must be above 0');
  // With 500 wanted, 300 on the card and a total of 120, the amount is 120 and current_balance is
  // told as 180, while card.balance itself stays 300.
  const amount = Math.min(wanted, card.balance, grandTotalOf(cart));
  checkoutOf(cart).giftCard = card;
  cart.credits.hps_payment = amount;
  return {
    redeemed_amount: amount,
    // The card service writes its own figure as a text.
    current_balance: String(round(card.balance - amount, cart.market)),
    balance_payable: payableOf(cart),
  };
}

export const giftCardRedemptionRoutes = createRoutes()
  .get('/customer/egift', (c) => {
    const card = linkedGiftCardOf(c.env.world, customerOf(c).id);
    return c.json(card ? cardRecord(card) : {});
  })
  .delete('/egiftcard/link', (c) => {
    // With no linked card the optional chain makes the delete do nothing, and the answer is still
    // true.
    delete linkedGiftCardOf(c.env.world, customerOf(c).id)?.linkedTo;
    return c.json(true);
  })
  .put('/egiftcard/amount', async (c) => {
    const body = await bodyOf<{ card_number: string; amount: number; otp?: string }>(
      c,
      'card_number',
      'amount',
    );
    const card = acceptCard(c.env.world, body.card_number);
    // For a signed-in customer any otp in the body is ignored; a guest's code is taken in this
    // same request.
    if (sessionOf(c).customer) refuseUnlessProven(c, card);
    else acceptCardCode(c, card, body.otp);
    return c.json(redeem(editableCartOf(c), card, body.amount));
  })
  .put('/egiftcard/redemption/update', async (c) => {
    const { amount } = await bodyOf<{ amount: number }>(c, 'amount');
    const cart = editableCartOf(c);
    return c.json(
      redeem(cart, checkoutOf(cart).giftCard ?? invalid('No card is redeemed'), amount),
    );
  })
  .delete('/egiftcard/redemption/remove', (c) => {
    const cart = editableCartOf(c);
    delete checkoutOf(cart).giftCard;
    delete cart.credits.hps_payment;
    return c.json(true);
  })
  .get('/egiftcard/:number', (c) =>
    c.json(cardRecord(acceptCard(c.env.world, c.req.param('number')))),
  );
