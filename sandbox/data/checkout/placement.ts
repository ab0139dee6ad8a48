/*
 * Turns a ready cart into an order, either at once or after a detour to a payment page. placeOrder
 * checks the cart and then completes it directly, or locks it and stores a pending payment whose
 * id is part of the redirect address. finishPayment later takes that id, unlocks the cart and
 * completes the order if the payment was approved. Both routes end in complete, which settles
 * balances, closes the cart, records the order and tells the listeners.
 */
import { randomUUID } from 'node:crypto';

import type { PlacedOrder } from '@framework/services/api/checkout.types';

import { refuse } from '../../http/errors.ts';
import { World } from '../../world/World.ts';
import { lazyState } from '../../world/lazyState.ts';
import { closeCart, nextId, type Cart } from '../cart/carts.ts';
import { round } from '../cart/money.ts';
import { payableOf } from '../cart/totals.ts';
import { noteOrder } from '../firstOrders.ts';
import { findGiftCard, issueGiftCard } from '../giftCards.ts';
import type { Language } from '../markets.ts';
import { chargesOf, orderNumberOf, ordersOf, type Order } from '../orders/orders.ts';
import { savedCardsOf } from './cards.ts';
import { CASH } from './paymentMethods.ts';
import { refuseUnlessReady } from './readiness.ts';
import { checkoutOf, contactOf } from './state.ts';

interface PendingPayment {
  orderId: string;
  cart: Cart;
}

const FAWRY = 'checkout_com_upapi_fawry';
const PAID_AT_PROVIDER = [
  'checkout_com_upapi_knet',
  'checkout_com_upapi_qpay',
  'tabby',
  'tamara',
  'postpay',
];
const PAYMENT_WINDOW_MS = 3 * 60_000;

const pendingOf = lazyState(() => new Map<string, PendingPayment>());
const approvedOf = lazyState(() => new Map<string, string>());
/**
 * This list is shared by all worlds, unlike the two maps above it, so a listener is handed the
 * world it should act on.
 */
const listeners: ((world: World, order: Order) => void)[] = [];

/** For the areas that keep a balance of their own, such as loyalty points. */
export const onOrderPlaced = (listener: (typeof listeners)[number]) =>
  void listeners.push(listener);

function settleGiftCards(world: World, cart: Cart) {
  const { giftCard } = checkoutOf(cart);
  if (giftCard) {
    // Takes off only what the card contributed to this cart: a balance of 20 with a credit of 5
    // leaves 15.
    giftCard.balance = round(giftCard.balance - (cart.credits.hps_payment ?? 0), cart.market);
  }
  for (const { giftCard: bought, quantity } of cart.lines) {
    if (!bought) continue;
    // A line that names an existing card raises that card's balance. Otherwise new cards are
    // issued one by one, so a quantity of 3 gives three cards of the full amount.
    const toppedUp = findGiftCard(world, bought.topUpCardNumber);
    if (toppedUp) toppedUp.balance = round(toppedUp.balance + bought.amount, cart.market);
    else
      for (let issued = 0; issued < quantity; issued += 1)
        issueGiftCard(world, bought.options.hps_giftcard_recipient_email ?? '', bought.amount);
  }
}

function keepCardIfAsked(world: World, cart: Cart) {
  const { card, shouldSaveCard } = checkoutOf(cart);
  const customer = world.customers.find(({ id }) => String(id) === cart.shopperId);
  if (!card || !shouldSaveCard || !customer) return;
  // savedCardsOf returns the stored list itself, so the push below is all it takes to save the
  // card. Cards count as the same when their last four digits match.
  const cards = savedCardsOf(world, customer);
  if (!cards.some(({ last4 }) => last4 === card.last4)) cards.push(card);
}

function complete(world: World, { orderId, cart }: PendingPayment) {
  const { method = '' } = checkoutOf(cart);
  const amount = payableOf(cart);
  // Cash and Fawry record no charge, because nothing has been collected at this point. An order
  // with nothing to pay records none either.
  if (amount > 0 && method !== CASH && method !== FAWRY)
    chargesOf(world).push({ orderId, method, amount });
  settleGiftCards(world, cart);
  keepCardIfAsked(world, cart);
  closeCart(world, cart);

  // Only a Fawry order with an amount due waits for payment; one that is fully covered goes
  // straight to processing.
  const status = amount > 0 && method === FAWRY ? 'PENDING PAYMENT' : 'PROCESSING';
  const order = { id: orderId, status, createdAt: new Date(), cart };
  ordersOf(world).push(order);
  const email = contactOf(cart).email ?? '';
  noteOrder(world, email, orderId);
  world.send({ to: email, subject: `Your order ${orderNumberOf(order)}` });
  // Listeners run last, when the order is already stored and the mail sent.
  for (const listener of listeners) listener(world, order);
}

function sendToProvider(world: World, payment: PendingPayment, language: Language) {
  const pending = pendingOf(world);
  // Drops earlier attempts for the same cart, so at most one payment page per cart can complete
  // it. Deleting from a Map while looping over it is allowed.
  for (const [id, { cart }] of pending) if (cart === payment.cart) pending.delete(id);
  const id = randomUUID();
  pending.set(id, payment);
  payment.cart.isLocked = true;
  payment.cart.lockExpiresAt = Date.now() + PAYMENT_WINDOW_MS;
  return { redirect_url: `${world.origin}/pay/${id}?lang=${language}` };
}

export function placeOrder(world: World, cart: Cart, language: Language): PlacedOrder {
  refuseUnlessReady(world, cart);
  // With nothing left to pay, the stored method and card are ignored, so even a declined card does
  // not stop an order that credits cover.
  const { method = '', card } = payableOf(cart) > 0 ? checkoutOf(cart) : {};
  if (card?.verdict === 'declined')
    refuse(400, 'ERROR_TRANSACTION_CANT_BE_DONE', 'The bank declined the card');

  const payment = { orderId: String(nextId(world)), cart };
  const order = { id: payment.orderId };
  // A challenged card gets the verification action alone, while the provider methods below also
  // get the order's id. In both cases the order itself is created only in finishPayment.
  if (card?.verdict === 'challenged')
    return { verification_action: sendToProvider(world, payment, language) };
  if (PAID_AT_PROVIDER.includes(method))
    return { order, verification_action: sendToProvider(world, payment, language) };
  complete(world, payment);
  return { order };
}

export function findPendingPayment(world: World, id: string) {
  const payment = pendingOf(world).get(id);
  // A payment past its three-minute window counts as not found, even though its entry is still in
  // the map.
  return payment && Date.now() < (payment.cart.lockExpiresAt ?? 0) ? payment : undefined;
}

/** Gives the order's id when the payment went through, also to a second press on its page. */
export function finishPayment(world: World, id: string, isApproved: boolean) {
  const payment = findPendingPayment(world, id);
  // Once a payment is approved its pending entry is gone, so a second press is answered from the
  // remembered ids. For a declined, expired or unknown id this gives undefined.
  if (!payment) return approvedOf(world).get(id);
  // Removing the entry before completing means that a repeated call cannot place the order twice.
  pendingOf(world).delete(id);
  payment.cart.isLocked = false;
  payment.cart.lockExpiresAt = undefined;
  if (!isApproved) return undefined;
  complete(world, payment);
  approvedOf(world).set(id, payment.orderId);
  return payment.orderId;
}
