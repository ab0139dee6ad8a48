/*
 * Reads and sets the way a shopper pays, and lists and deletes her saved cards. Both routes that
 * set a method end in chooseMethod, which writes the choice to the cart's checkout state and then
 * has the surcharge updated. Their checks come before that step, so a refused request leaves the
 * earlier choice in place. Choosing, listing and deleting a saved card work on the same
 * per-customer list.
 */
import type { SavedCardRecord } from '@framework/core/user/types';
import type { SavePaymentMethodPayload } from '@framework/services/api/payments.types';

import { cartOf, editableCartOf, type Cart } from '../data/cart/carts.ts';
import { payableOf } from '../data/cart/totals.ts';
import { cardTokensOf, savedCardsOf } from '../data/checkout/cards.ts';
import {
  applicableMethodsOf,
  PAYMENT_CONFIGS,
  updateSurcharge,
} from '../data/checkout/paymentMethods.ts';
import { checkoutOf, type Checkout } from '../data/checkout/state.ts';
import {
  bodyOf,
  createRoutes,
  customerOf,
  queryOf,
  sessionOf,
  type SandboxContext,
} from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

/**
 * A vault payment finds the card among the customer's own by its hash, and a new card payment
 * looks its token up in the world. A hash or token that matches nothing ends the request in
 * invalid.
 */
function cardFor(
  c: SandboxContext,
  { payment_method: { code }, payload }: SavePaymentMethodPayload,
) {
  const { world } = c.env;
  if (code === 'checkout_com_upapi_vault') {
    return (
      savedCardsOf(world, customerOf(c)).find(({ token }) => token === payload?.public_hash) ??
      invalid('No saved card has this hash')
    );
  }
  // Other methods carry no card, and a new card method sent without a payload is accepted with
  // none.
  if (code !== 'checkout_com_upapi' || !payload) return undefined;
  return cardTokensOf(world).get(payload.token ?? '') ?? invalid('The card token is unknown');
}

function chooseMethod(
  cart: Cart,
  method: string,
  details: Pick<Checkout, 'card' | 'shouldSaveCard' | 'walletToken'> = {},
) {
  const { card, shouldSaveCard, walletToken } = details;
  // All four fields are written, absent ones as undefined, so a card or wallet token from an
  // earlier choice does not outlive a change of method. updateSurcharge gets only the cart, so the
  // method has to be stored first.
  Object.assign(checkoutOf(cart), { method, card, shouldSaveCard, walletToken });
  updateSurcharge(cart);
}

export const paymentMethodRoutes = createRoutes()
  .get('/payment/method/config', (c) => {
    const code = queryOf(c, 'code');
    // The new card method is offered in each market, the others only where the market lists them.
    // A code that is not offered, or has no configuration, is answered with an empty object and
    // not an error.
    const isOffered =
      code === 'checkout_com_upapi' || sessionOf(c).market.localPaymentMethods.includes(code);
    return c.json((isOffered && PAYMENT_CONFIGS[code]) || {});
  })
  .get('/cart/selected/payment/method', (c) => c.json({ code: checkoutOf(cartOf(c)).method ?? '' }))
  .put('/cart/payment/method', async (c) => {
    const body = await bodyOf<SavePaymentMethodPayload>(c, 'payment_method');
    const cart = editableCartOf(c);
    const { code } = body.payment_method;
    // The mere presence of either key is enough for a refusal, whatever its value.
    if (body.payload && ('number' in body.payload || 'cvv' in body.payload))
      invalid('Card data go to the card gateway only');
    if (!applicableMethodsOf(cart).includes(code))
      refuse(400, 'ERROR_PAYMENT_METHOD_NOT_AVAILABLE', `The cart does not take ${code}`);
    chooseMethod(cart, code, {
      card: cardFor(c, body),
      shouldSaveCard: body.payload?.should_save,
      walletToken: body.payload?.signature,
    });
    return c.json(body);
  })
  .put('/cart/payment/method/loyalty', (c) => {
    const cart = editableCartOf(c);
    // Points must cover the whole order: even 0.5 left to pay is refused.
    if (payableOf(cart) > 0)
      refuse(400, 'ERROR_PAYMENT_METHOD_NOT_AVAILABLE', 'The points do not cover the order');
    chooseMethod(cart, queryOf(c, 'payment_method'));
    return c.json(true);
  })
  .get('/customer/payment/method', (c) => {
    // Ids and the default flag come from list positions, so they shift: once the first of three
    // cards is deleted, the second is listed with id 1 and as the default.
    const saved_payment_methods = savedCardsOf(c.env.world, customerOf(c)).map(
      (card, index): SavedCardRecord => ({
        id: index + 1,
        token: card.token,
        is_active: card.year >= new Date().getFullYear(),
        is_default: index === 0,
        details: {
          expiration_date: `${card.month}/${card.year}`,
          masked_cc: card.last4,
          type: card.scheme,
        },
      }),
    );
    return c.json({ saved_payment_methods });
  })
  .delete('/customer/payment/method/:token', (c) => {
    const cards = savedCardsOf(c.env.world, customerOf(c));
    const index = cards.findIndex(({ token }) => token === c.req.param('token'));
    // This has to come before the splice, since an index of -1 would remove the last card.
    if (index < 0) refuse(404, 'ERROR_PAYMENT_TOKEN_NOT_FOUND', 'No saved card has this hash');
    cards.splice(index, 1);
    return c.json(true);
  });
