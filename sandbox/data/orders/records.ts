/*
 * Turns a stored order and its cart into the record that the order API types describe. orderRecord
 * is the way in: it has the cart's own record and totals worked out, then hands lines, payment,
 * shipping and loyalty to the helpers above it and merges what they return. Progress such as
 * shipped quantities, tracking and return eligibility is read from the order's status and history
 * at the time of the call. Nothing here writes to the order.
 */
import type { CartAddress, CartLine, CartShipping } from '@framework/services/api/cart.types';
import type {
  OrderAddress,
  OrderLine,
  OrderPaymentEntry,
  OrderRecord,
  OrderShipping,
} from '@framework/services/api/orders.types';

import type { Cart } from '../cart/carts.ts';
import { round, withoutTax } from '../cart/money.ts';
import { discountsOf, multiBuyOf, netValueOf } from '../cart/pricing.ts';
import { fullCartData } from '../cart/records.ts';
import { payableOf } from '../cart/totals.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import { CASH, FREE, paymentMethodRecord } from '../checkout/paymentMethods.ts';
import { checkoutOf, contactOf, shippingOf } from '../checkout/state.ts';
import { pointsFor } from '../plendor/members.ts';
import { findStore } from '../places/stores.ts';
import { unfilled } from '../unfilled.ts';
import { orderNumberOf, type Order } from './orders.ts';
import { deliveryTypeOf, hasLeftWarehouse, returnExpirationOf, toWireTime } from './progress.ts';
import { returnRecord } from './returns.ts';

/**
 * The list of custom attributes becomes an object keyed by attribute code, so a repeated code
 * keeps its last value. A missing address still gives a record, with an empty street list and no
 * attributes.
 */
const addressRecord = ({
  city,
  street,
  country_id,
  custom_attributes = [],
}: CartAddress = {}): OrderAddress => ({
  city,
  street: street ?? [],
  country_id,
  extension_attributes: Object.fromEntries(
    custom_attributes.map(({ attribute_code, value }) => [attribute_code, value]),
  ),
});

/**
 * Cancelled units stay in qty_ordered but leave the shipped and refunded counts. With 3 ordered
 * and 1 cancelled, kept is 2: qty_shipped is 2 once the order has left the warehouse, and
 * qty_refunded is 2 only while the order's status is 'REFUNDED'.
 */
function lineRecord(order: Order, line: CartLine): OrderLine {
  const { price, quantity = 1, extension_attributes: extras } = line;
  const cancelled = order.cancelled?.[line.item_id] ?? 0;
  const kept = quantity - cancelled;
  // A line is tied to a rule only if that rule is the multi-buy of its own product and really took
  // something off this cart. An offer that the cart did not qualify for leaves the line unmarked.
  const rule = discountsOf(order.cart).rules.find(
    ({ ruleId, amount }) => amount > 0 && ruleId === multiBuyOf(line.sku)?.ruleId,
  );
  return {
    id: line.item_id,
    product_code: line.sku,
    name: line.name,
    ordered_product: line.ordered_product,
    ordered_variant: { product_code: line.sku },
    applied_rule_ids_with_discount: rule && String(rule.ruleId),
    auto_select: !!rule,
    totals: {
      qty_ordered: quantity,
      qty_canceled: cancelled,
      qty_shipped: hasLeftWarehouse(order) ? kept : 0,
      qty_refunded: order.status === 'REFUNDED' ? kept : 0,
      original_price: price,
      price_incl_tax: price,
      base_price: price,
      price,
    },
    extension_attributes: { is_free_gift: extras?.is_free_gift, image_url: extras?.image_url },
    product_options: extras?.egift_options ? [JSON.stringify(extras.egift_options)] : undefined,
  };
}

/** An order names no method: each leaves entries of its own. */
function methodEntries({ id, cart }: Order): Record<string, string> {
  // The checks run from the most specific case to the most general, and the first match wins.
  const { method = '', card } = checkoutOf(cart);
  if (method === FREE) return { method_title: paymentMethodRecord(method, 'en').title ?? '' };
  // Nothing is left to pay, so credit covered the order and the chosen method no longer matters.
  // If both kinds of credit were used, the gift card gives the title.
  if (payableOf(cart) === 0)
    return { method_title: cart.credits.hps_payment ? 'eGift Card' : 'Ilvo points' };
  // Card details decide the entries whatever the method's code is. Month and year become strings
  // because payment entries hold text.
  if (card)
    return {
      card_type: 'CREDIT',
      scheme: card.scheme,
      last4: card.last4,
      expiry_month: `${card.month}`,
      expiry_year: `${card.year}`,
    };
  // The id is padded to nine digits behind a 9, so order 42 gets 9000000042. The same order gets
  // the same reference on every read.
  const reference = `9${id.padStart(9, '0')}`;
  const entries: Partial<Record<string, Record<string, string>>> = {
    checkout_com_upapi_applepay: { method_title: 'Apple Pay' },
    checkout_com_upapi_knet: { knet_transaction_id: reference },
    checkout_com_upapi_qpay: { qpay_status: 'paid' },
    checkout_com_upapi_fawry: { reference_number: reference },
    [CASH]: { instructions: 'Pay the courier' },
  };
  // A method outside the table still leaves a trace, under a key made from its own code with
  // '_order_id' added.
  return entries[method] ?? { [`${method}_order_id`]: reference };
}

function paymentEntries(order: Order) {
  // A credit that is zero or absent spreads to nothing, so its redemption entry is left out rather
  // than sent with a zero amount. The amounts travel as JSON inside a text value.
  const { hps_payment: amount, ilvo_payment: converted_money_value } = order.cart.credits;
  return Object.entries({
    ...methodEntries(order),
    ...(amount && { hps_redemption: JSON.stringify({ amount }) }),
    ...(converted_money_value && {
      ostrelle_redemption: JSON.stringify({ converted_money_value }),
    }),
  })
    .map(([key, value]): OrderPaymentEntry => ({ key, value }))
    .concat(unfilled({ key: 'authorisation_note', value: '' }, 'value'));
}

/**
 * The result is spread into the shipping attributes, so an order without a matching store simply
 * gains no store fields.
 */
function storeFields(code: string | undefined, { market, language }: Viewer) {
  const store = findStore(market, language, code);
  // Where the phone field lists several numbers separated by slashes, just the part before the
  // first slash is sent.
  return (
    store && {
      store_code: store.store_code,
      store_title: store.store_name,
      store_phone: String(store.store_phone).split('/')[0],
      store_address: store.address,
      store_latitude: String(store.latitude),
      store_longitude: String(store.longitude),
    }
  );
}

function shippingRecord(
  order: Order,
  { address, method }: CartShipping,
  viewer: Viewer,
): OrderShipping {
  // History keeps its earlier entries, so the tracking number stays after the order moves past
  // 'dispatched'.
  const isWithCourier = order.history?.some(({ status }) => status === 'dispatched');
  // The number is built from the order id and so is stable: order 42 gives 44714209.
  const track = isWithCourier ? [{ title: 'SWIFTLINE', track_number: `4471${order.id}09` }] : [];
  return {
    method: `${method?.carrier_code}_${method?.method_code}`,
    address: addressRecord(address),
    track,
    extension_attributes: {
      click_and_collect_type: deliveryTypeOf(order),
      carrier_code: method?.carrier_code,
      track_id: track[0]?.track_number,
      ...storeFields(address?.store?.code, viewer),
    },
  };
}

function loyaltyFields(cart: Cart): Partial<OrderRecord> {
  const { loyalty, redeemedPoints, earnedIlvoPoints } = checkoutOf(cart);
  // Ten points for each unit of net value after dividing by the market's rate, rounded down. A net
  // value of 12.34 at a rate of 1 earns 123.
  const earned = Math.floor((netValueOf(cart) / cart.market.rate) * 10);
  // Shared by both programmes. Each branch below spreads it first, so that a key set afterwards
  // overrides it.
  const card = {
    loyalty_type: loyalty?.program,
    loyalty_card: loyalty?.cardNumber,
    ostrelle_accrued_points: earnedIlvoPoints,
    // Member vouchers count whichever programme the order earns in.
    plendor_voucher_discount: discountsOf(cart).byBenefits,
  };
  // Points recorded at checkout win over the computed figure, and redeemed points are sent as a
  // negative number. Other programmes, and orders with none, fall through to the member points
  // below.
  if (loyalty?.program === 'ilvo') {
    return {
      ...card,
      ostrelle_accrued_points: earnedIlvoPoints ?? earned,
      ostrelle_redeemed_points: -(redeemedPoints ?? 0),
      ilvo_payment_value: cart.credits.ilvo_payment,
    };
  }
  return {
    ...card,
    // For a guest, what she would earn as a member.
    plendor_accrued_points: pointsFor(netValueOf(cart), cart.market),
  };
}

export function orderRecord(order: Order, viewer: Viewer): OrderRecord {
  const { cart } = order;
  const { cart: record, totals } = fullCartData(cart, viewer);
  const { first_name, last_name, email, telephone } = contactOf(cart);
  const shipping = shippingOf(cart);
  // This one total fills both grand totals, and the tax is the part of it that withoutTax removes,
  // since prices include tax.
  const total = totals.base_grand_total;
  const currency = cart.market.currency.en;
  // Null until the order has arrived, which also makes it ineligible for return. Afterwards it is
  // a plain day, compared as text with today's UTC day, so the last day itself still counts as
  // eligible.
  const returnExpiration = returnExpirationOf(order);
  return {
    id: order.id,
    number: orderNumberOf(order),
    status: order.status,
    created_at: toWireTime(order.createdAt),
    status_histories: (order.history ?? []).map(({ status, at }) => ({
      status,
      created_at: toWireTime(at),
    })),
    order_return: (order.returns ?? []).map((entry) => returnRecord(order, entry, viewer)),
    contact_info: { firstname: first_name, lastname: last_name, email, telephone },
    billing_address: addressRecord(cart.delivery.billing_address ?? undefined),
    items: (record.items ?? []).map((line) => lineRecord(order, line)),
    currency: {
      order_currency_code: currency,
      base_currency_code: currency,
      global_currency_code: currency,
      store_currency_code: currency,
    },
    totals: {
      base_grand_total: total,
      grand_total: total,
      subtotal_incl_tax: totals.subtotal_incl_tax,
      discount_amount: totals.discount_amount,
      shipping_incl_tax: totals.shipping_incl_tax,
      tax_amount: round(total - withoutTax(total, cart.market), cart.market),
    },
    extension_attributes: {
      shipping_assignments: [{ shipping: shipping && shippingRecord(order, shipping, viewer) }],
      is_return_eligible:
        !!returnExpiration && returnExpiration >= toWireTime(new Date()).slice(0, 10),
      return_expiration: returnExpiration,
      payment_additional_info: paymentEntries(order),
      surcharge: cart.surcharge,
      top_up_card_number: cart.lines[0]?.giftCard?.topUpCardNumber,
    },
    ...loyaltyFields(cart),
  };
}
