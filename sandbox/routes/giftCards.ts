/*
 * Lists gift card products, tells a card's balance, links a card to a customer and puts a top-up
 * in a cart. Balance and link are two-step talks steered by a mode field in the body: send_otp has
 * a code sent, and a later request brings it back for acceptCardCode. The link is stored on the
 * card itself as linkedTo. A top-up leaves the balance alone here and becomes a cart line that
 * names the card to fill.
 */
import type {
  EGiftCodeReceipt,
  EGiftProduct,
  TopUpCart,
} from '@framework/services/api/egift.types';

import { nextId, openCart } from '../data/cart/carts.ts';
import {
  GIFT_CARD_DESIGNS,
  giftCardProduct,
  TOP_UP,
  acceptAmount,
} from '../data/cart/giftCardDesigns.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import {
  acceptCard,
  acceptCardCode,
  cardRecord,
  linkedGiftCardOf,
  refuseUnlessProven,
  sendCardCode,
} from '../data/giftCards.ts';
import { bodyOf, createRoutes, customerOf, sessionOf } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

/**
 * The otp is optional because the send_otp step comes before the customer has a code.
 */
interface CardBody {
  card_number: string;
  otp?: string;
}

export const giftCardRoutes = createRoutes()
  .get('/egiftcard', (c) => {
    const designs =
      c.req.query('gift_card_type') === 'TOP_UP' ? [TOP_UP] : Object.values(GIFT_CARD_DESIGNS);
    const items: EGiftProduct[] = designs.map((design) => giftCardProduct(design, viewerOf(c)));
    return c.json({ items });
  })
  .post('/egiftcard/balance', async (c) => {
    const body = await bodyOf<CardBody & { request_balance_mode: string }>(
      c,
      'card_number',
      'request_balance_mode',
    );
    const card = acceptCard(c.env.world, body.card_number);
    // This step answers with the card's e-mail address and no balance; the balance needs a second
    // request with get_balance and the code.
    if (body.request_balance_mode === 'send_otp') {
      sendCardCode(c, card);
      return c.json({ email: card.email } satisfies EGiftCodeReceipt);
    }
    if (body.request_balance_mode !== 'get_balance') invalid('Unknown request_balance_mode');
    acceptCardCode(c, card, body.otp);
    // The expiry_date comes after the spread, so it wins over a field of that name in the record.
    // expiresAt is in milliseconds and goes out as ISO text.
    return c.json({ ...cardRecord(card), expiry_date: new Date(card.expiresAt).toISOString() });
  })
  .post('/egiftcard/link', async (c) => {
    const { id } = customerOf(c);
    const body = await bodyOf<CardBody & { link_card_mode: string }>(
      c,
      'card_number',
      'link_card_mode',
    );
    const card = acceptCard(c.env.world, body.card_number);
    if (body.link_card_mode === 'send_otp') {
      sendCardCode(c, card);
      return c.json(true);
    }
    // The mode must be settled before the link changes below: one mode takes the code from this
    // request, the other relies on proof given earlier.
    if (body.link_card_mode === 'verify_otp_link') acceptCardCode(c, card, body.otp);
    else if (body.link_card_mode === 'verified_redemption_link') refuseUnlessProven(c, card);
    else invalid('Unknown link_card_mode');
    // Drops the old link before setting the new one, so the customer keeps a single card. In the
    // reverse order the lookup could find the new card and unlink it.
    delete linkedGiftCardOf(c.env.world, id)?.linkedTo;
    card.linkedTo = id;
    return c.json(true);
  })
  .post('/egiftcard/topup', async (c) => {
    const { world } = c.env;
    const session = sessionOf(c);
    const body = await bodyOf<CardBody & { amount: number; sku: string }>(
      c,
      'card_number',
      'amount',
      'sku',
    );
    if (body.sku !== TOP_UP.code) invalid('Unknown sku');
    const card = acceptCard(world, body.card_number);
    // An empty card may be topped up, so expiry is checked here and the balance is not.
    if (card.expiresAt < Date.now()) refuse(400, 'ERROR_GIFT_CARD_EXPIRED', 'The card has expired');
    const amount = acceptAmount(TOP_UP, body.amount, session.market);

    const cart = openCart(world, session);
    // Each request adds its own line of quantity 1. The topUpCardNumber is what redeem compares to
    // stop a card from paying for its own top-up.
    cart.lines.push({
      id: nextId(world),
      productCode: TOP_UP.code,
      sku: TOP_UP.code,
      quantity: 1,
      giftCard: { amount, options: {}, topUpCardNumber: card.number },
    });
    const tokens: TopUpCart = { cart_token: cart.token };
    return c.json(session.customer ? tokens : { ...tokens, guest_cart_token: cart.token });
  });
