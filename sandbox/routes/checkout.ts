/*
 * Carries a cart through checkout: addresses and shipping method, the telephone code, the loyalty
 * card and the customer's consents. Addresses and the method are stored on the cart's delivery,
 * while the telephone code and the card live in the state that checkoutOf keeps for a cart. The
 * order of calls matters for the code, which has to be sent before it can be verified. Setting the
 * shipping also updates the surcharge, so the totals in the answer follow the new choice.
 */
import type { CartAddress, CartShipping } from '@framework/services/api/cart.types';
import type { ShippingInformation } from '@framework/services/api/checkout.types';
import type { ConsentAnswer } from '@framework/services/api/personalisation.types';

import { cartOf, editableCartOf, type Cart } from '../data/cart/carts.ts';
import { withoutTax } from '../data/cart/money.ts';
import { fullCartData, shortCartData } from '../data/cart/records.ts';
import { shippingMethodsTo } from '../data/cart/shipping.ts';
import { text } from '../data/catalogue/text.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { updateSurcharge } from '../data/checkout/paymentMethods.ts';
import { checkoutOf, contactOf } from '../data/checkout/state.ts';
import { ONE_TIME_CODE } from '../data/demo.ts';
import type { Language } from '../data/markets.ts';
import { addressFormOf } from '../data/places/addressForm.ts';
import { findStore } from '../data/places/stores.ts';
import { bodyOf, createRoutes, queryOf, sessionOf } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

/**
 * Given as the method code, this stores an address without a shipping method.
 */
const NO_CODE = '_';

function checkedAddress(address: CartAddress) {
  // A missing e-mail passes. One that is given needs text on both sides of a single @ and no
  // spaces; a dot isn't required, so a@b is accepted.
  if (address.email && !/^[^@\s]+@[^@\s]+$/.test(address.email))
    refuse(400, 'ERROR_EMAIL_WRONG_FORMAT', 'The e-mail is malformed');
  return address;
}

/**
 * Builds the shipping entry for collecting the order at a store. The store's code goes into the
 * address, replacing a store the address already had, and the method is put together here from the
 * store's own price rather than looked up.
 */
function collection(
  cart: Cart,
  address: CartAddress,
  extras: ShippingInformation['extension_attributes'],
  language: Language,
): CartShipping {
  const store =
    findStore(cart.market, language, extras?.store_code) ??
    refuse(400, 'ERROR_SHIPPING_METHOD_NOT_UPDATED', 'No store has this code');
  // A missing or unreadable price turns into NaN and then 0, so collection is free; "15" becomes
  // 15.
  const amount = Number(store.price_amount) || 0;
  const title = text('Click and Collect', 'اطلبي واستلمي')[language];
  return {
    address: { ...address, store: { code: store.store_code } },
    extension_attributes: { click_and_collect_type: extras?.click_and_collect_type },
    method: {
      carrier_code: 'click_and_collect',
      method_code: 'click_and_collect',
      carrier_title: title,
      method_title: title,
      amount,
      base_amount: amount,
      price_incl_tax: amount,
      price_excl_tax: withoutTax(amount, cart.market),
      available: true,
      error_message: '',
    },
  };
}

/**
 * The method code decides the path: no method, collection at a store, or one of the delivery
 * methods for the address. The first two return before the country is checked, so only delivery
 * needs a country_id.
 */
function toShipping(
  cart: Cart,
  address: CartAddress,
  body: ShippingInformation,
  language: Language,
): CartShipping {
  const code = body.shipping_method_code;
  if (code === NO_CODE) return { address };
  if (code === 'click_and_collect')
    return collection(cart, address, body.extension_attributes, language);
  if (!address.country_id) invalid('The address lacks country_id');
  // A method that is listed but unavailable is refused like an unknown one. The price stored is
  // the one found here, as the request supplies just the code.
  const method =
    shippingMethodsTo(cart, address, language).find(
      ({ method_code, available }) => available && method_code === code,
    ) ??
    refuse(400, 'ERROR_SHIPPING_METHOD_NOT_AVAILABLE', 'The method does not serve this address');
  return { address, method };
}

export const checkoutRoutes = createRoutes()
  .get('/cart/aggregated', (c) => {
    // The value itself isn't used: the form below follows the session's market.
    queryOf(c, 'country_id');
    const { market, language, customer } = sessionOf(c);
    const { cart, totals } = fullCartData(cartOf(c), viewerOf(c));
    // Without a signed-in customer both names are undefined, and JSON leaves them out.
    cart.customer = { first_name: customer?.firstName, last_name: customer?.lastName };
    cart.delivery = {
      ...cart.delivery,
      delivery_address_form_inputs: addressFormOf(market, language),
    };
    return c.json({ cart, totals });
  })
  .put('/cart/shipping', async (c) => {
    const body = await bodyOf<ShippingInformation>(
      c,
      'shipping_address',
      'shipping_carrier_code',
      'shipping_method_code',
    );
    const cart = editableCartOf(c);
    // The flag is an instruction and not part of the address, so it is split off before the
    // address is stored.
    const { reuse_for_billing, ...address } = body.shipping_address;
    // The checks run before the assignment, so a refusal leaves the earlier shipping entry in
    // place. The list is replaced and holds one address.
    cart.delivery.shipping_addresses = [
      toShipping(cart, checkedAddress(address), body, sessionOf(c).language),
    ];
    // Without the flag, a billing address stored earlier stays.
    if (reuse_for_billing) cart.delivery.billing_address = address;
    // Has to follow the assignment above, so that it works with the new shipping entry.
    updateSurcharge(cart);
    return c.json(fullCartData(cart, viewerOf(c)));
  })
  .put('/cart/billing', async (c) => {
    const address = checkedAddress(await bodyOf<CartAddress>(c));
    const cart = editableCartOf(c);
    cart.delivery.billing_address = address;
    return c.json(shortCartData(cart, viewerOf(c)));
  })
  .post('/cart/otp/send', (c) => {
    const cart = cartOf(c);
    const to = contactOf(cart).telephone;
    // Stored even when there is no telephone, which cancels a code sent earlier.
    checkoutOf(cart).codeSentTo = to;
    if (to) c.env.world.send({ to, subject: 'Your checkout code', code: ONE_TIME_CODE });
    return c.json(!!to);
  })
  .post('/cart/otp/verify', (c) => {
    const checkout = checkoutOf(cartOf(c));
    // The right code isn't enough by itself: one must have been sent for this checkout and not yet
    // used.
    const isRight = queryOf(c, 'code') === ONE_TIME_CODE && !!checkout.codeSentTo;
    if (isRight) {
      // Records the number that received the code, not the cart's present one, so a telephone
      // changed after sending doesn't count as verified. It must be copied before the field is
      // cleared.
      checkout.verifiedTelephone = checkout.codeSentTo;
      // A code works once.
      checkout.codeSentTo = undefined;
    }
    return c.json(isRight);
  })
  .post('/customer/loyalty/set-loyalty-card', async (c) => {
    const body = await bodyOf<{ identifier_number: string; program_code: 'ilvo' | 'plendor' }>(
      c,
      'identifier_number',
      'program_code',
    );
    checkoutOf(editableCartOf(c)).loyalty = {
      program: body.program_code,
      cardNumber: body.identifier_number,
    };
    return c.json({ status: true });
  })
  .post('/customer/loyalty/unset-loyalty-card', async (c) => {
    const { program_code } = await bodyOf<{ program_code: string }>(c, 'program_code');
    const cart = editableCartOf(c);
    const checkout = checkoutOf(cart);
    // Naming a program other than the one set changes nothing, yet the answer is the same.
    if (checkout.loyalty?.program === program_code) {
      // The redeemed points and the credit paid from them belong to the card, so they go with it.
      Object.assign(checkout, { loyalty: undefined, redeemedPoints: undefined });
      delete cart.credits.ilvo_payment;
    }
    return c.json({ status: true });
  })
  .post('/analytics/exponea', async (c) => {
    const body = await bodyOf<{ customer_ids: { email?: string } }>(c, 'customer_ids');
    const customer =
      c.env.world.findCustomer(body.customer_ids.email ?? '') ??
      refuse(404, 'ERROR_CUSTOMER_NOT_FOUND', 'Nobody has this e-mail');
    const given = customer.attributes.communication_preference ?? '';
    // The entries don't name their channel, so their order is what tells them apart. A preference
    // of "email,whatsapp" gives true, false, true.
    const results = ['email', 'mobile', 'whatsapp'].map((channel) => ({
      success: true,
      value: given.includes(channel),
    }));
    return c.json<ConsentAnswer>({ success: true, results });
  });
