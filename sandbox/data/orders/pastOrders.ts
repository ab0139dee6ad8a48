/*
 * Turns the plans of PAST_ORDERS into full orders for one customer and market. For each plan a
 * cart is opened, filled, given a delivery and paid, and then liveOut replays the statuses, the
 * cancellations and any return. The steps change the same cart in place and their order matters:
 * paying by points needs the total of the lines, and a return needs their ids.
 */
import type { CartShipping } from '@framework/services/api/cart.types';

import type { World } from '../../world/World.ts';
import { closeCart, nextId, openCart, type Cart } from '../cart/carts.ts';
import { GIFT_CARD_DESIGNS } from '../cart/giftCardDesigns.ts';
import { putInCart } from '../cart/lines.ts';
import { shippingMethodsOf } from '../cart/shipping.ts';
import { grandTotalOf } from '../cart/totals.ts';
import { fromDinars } from '../cart/money.ts';
import { checkoutOf } from '../checkout/state.ts';
import type { Customer } from '../customers.ts';
import { POINTS_PER_UNIT } from '../ilvo.ts';
import type { Market } from '../markets.ts';
import { addressBookOf } from '../places/addressBooks.ts';
import { storesOf } from '../places/stores.ts';
import type { Order } from './orders.ts';
import { PAST_ORDERS, type Plan } from './pastOrderPlans.ts';
import { advanceOrder, DAY_MS } from './progress.ts';
import { addReturn, advanceReturn } from './returns.ts';

const CARD = {
  token: 'tok_past',
  bin: '424242',
  last4: '4242',
  scheme: 'Visa',
  month: 12,
  year: 2035,
  verdict: 'approved',
} as const;
const METHODS = {
  fawry: 'checkout_com_upapi_fawry',
  knet: 'checkout_com_upapi_knet',
  tabby: 'tabby',
};

function fill(world: World, cart: Cart, { skus }: Plan) {
  for (const sku of skus) putInCart(world, cart, sku);
  // A plan without codes goes on to get a single gift card line, worth 25 dinars in the market's
  // currency.
  if (skus.length > 0) return;
  const { code } = GIFT_CARD_DESIGNS.birthday;
  const options = {
    hps_giftcard_recipient_email: 'hind@example.com',
    hps_giftcard_recipient_name: 'Hind',
    hps_giftcard_message: 'Happy birthday!',
  };
  const giftCard = { amount: fromDinars(25, cart.market), options };
  cart.lines = [{ id: nextId(world), productCode: code, sku: code, quantity: 1, giftCard }];
}

function deliver(world: World, cart: Cart, customer: Customer, { collection }: Plan) {
  // With no saved address these fields are undefined; the name and e-mail come from the account in
  // either case.
  const { city, street, country_id, custom_attributes, telephone } =
    addressBookOf(world, customer, cart.market)[0] ?? {};
  const { firstName: first_name, lastName: last_name, email } = customer;
  const address = {
    city,
    street,
    country_id,
    custom_attributes,
    telephone,
    first_name,
    last_name,
    email,
  };
  const [standard] = shippingMethodsOf(cart, 'en');
  const store = storesOf(cart.market, 'en').find((each) =>
    collection === 'pudo_pickup' ? each.pudo_available : each.sts_available,
  );

  // Collection takes a plan that asks for it, a fitting store and a shipping method to copy from;
  // if one is lacking, the order goes to the address.
  const shipping: CartShipping =
    collection && store && standard
      ? {
          address: { ...address, store: { code: store.store_code } },
          method: {
            ...standard,
            carrier_code: 'click_and_collect',
            method_code: 'click_and_collect',
            price_incl_tax: 0,
          },
          extension_attributes: { click_and_collect_type: collection },
        }
      : { address, method: standard };
  cart.delivery = { billing_address: address, shipping_addresses: [shipping] };
}

function pay(cart: Cart, { payment }: Plan) {
  const checkout = checkoutOf(cart);
  if (payment === 'points') {
    cart.credits.ilvo_payment = grandTotalOf(cart);
    checkout.loyalty = { program: 'ilvo', cardNumber: '6111000000000004' };
    // A total of 20 dinars in Kuwait costs 4000 points. Rounding matters where a unit costs a
    // fraction, such as 1.25 in Egypt.
    checkout.redeemedPoints = Math.round(grandTotalOf(cart) * POINTS_PER_UNIT[cart.market.code]);
  } else if (payment && payment !== 'cardAndGiftCard') {
    checkout.method = METHODS[payment];
  } else {
    checkout.card = CARD;
    // At this point `payment` can only be `cardAndGiftCard`, which adds a credit of 10 dinars'
    // worth beside the card.
    if (payment) cart.credits.hps_payment = fromDinars(10, cart.market);
  }
}

function liveOut(order: Order, { statuses, cancelled = [], returned }: Plan) {
  const { lines } = order.cart;
  // Of an order placed 4 days ago, three statuses land 3.5, 3 and 2.5 days ago. A plan must be old
  // enough for its statuses, or the last ones would lie in the future.
  for (const [index, status] of statuses.entries())
    advanceOrder(order, status, new Date(order.createdAt.getTime() + ((index + 1) * DAY_MS) / 2));
  // Cancelled pieces are matched to lines by code, and a line without any gets 0.
  order.cancelled = Object.fromEntries(
    lines.map(({ id, sku }) => [id, cancelled.filter((code) => code === sku).length]),
  );
  if (!returned) return;
  // `index` doubles as the number rejected: 0 on the first line and 1 on the second, whose single
  // returned piece is thus refused.
  addReturn(
    order,
    lines
      .slice(0, returned.isPartlyRejected ? 2 : 1)
      .map(({ id }, index) => ({ lineId: id, quantity: 1, reason: 1, rejected: index })),
  );
  advanceReturn(order, returned.status);
}

/** Oldest first. */
export const seedPastOrders = (world: World, customer: Customer, market: Market): Order[] =>
  Object.values<Plan>(PAST_ORDERS)
    .reverse()
    .map((plan) => {
      const cart = openCart(world, { shopperId: String(customer.id), market });
      closeCart(world, cart);
      fill(world, cart, plan);
      deliver(world, cart, customer, plan);
      pay(cart, plan);
      const createdAt = new Date(Date.now() - plan.daysAgo * DAY_MS);
      // A plan without statuses, such as `unpaid`, stays at this one.
      const order = { id: plan.id, status: 'PENDING PAYMENT', createdAt, cart };
      liveOut(order, plan);
      return order;
    });
