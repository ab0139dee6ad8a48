/*
 * Merges the answers of checkout steps into the held cart by assigning to it, so callers must pass
 * a draft or an object they own. The small setters rebuild one branch with a spread and keep its
 * other fields. Both delivery copies prepare a shipping record and hand it to copyDelivery, which
 * also takes over billing, payment conditions and totals.
 */
import type {
  CartData,
  CartRecord,
  CartShipping,
  ShippingMethod,
} from '@framework/services/api/cart.types';

// Each step's answer is a whole cart, but a lighter one than the held record, and other steps may
// have answered since it was made. So a step copies only its own parts, into the reducer's draft.

export const firstShippingOf = (cart?: CartRecord) => cart?.delivery?.shipping_addresses?.[0];

/**
 * Keys in extras win even when their value is undefined, so an answer without a flag clears the
 * held one.
 */
export function setExtras(cart: CartRecord, extras: CartRecord['extension_attributes']) {
  cart.extension_attributes = { ...cart.extension_attributes, ...extras };
}

/**
 * Keeps the rest of the payment branch, such as the applicable methods, but leaves the selected
 * method with an empty title.
 */
export function setPaymentMethod(cart: CartRecord, code: string) {
  cart.payment = { ...cart.payment, selected_payment_method: { code, title: '' } };
}

/**
 * The list is replaced by a single entry, the one that firstShippingOf reads.
 */
function setShipping(cart: CartRecord, shipping: CartShipping) {
  cart.delivery = { ...cart.delivery, shipping_addresses: [shipping] };
}

export function copyBilling(cart: CartRecord, answer: CartRecord) {
  cart.delivery = { ...cart.delivery, billing_address: answer.delivery?.billing_address };
}

function copyPaymentConditions(cart: CartRecord, answer: CartRecord) {
  cart.payment = {
    ...cart.payment,
    applicable_payment_methods: answer.payment?.applicable_payment_methods,
  };
  setExtras(cart, { mobile_number_verified: answer.extension_attributes?.mobile_number_verified });
}

function copyDelivery(held: CartData, answer: CartData, shipping: CartShipping) {
  setShipping(held.cart, shipping);
  copyBilling(held.cart, answer.cart);
  copyPaymentConditions(held.cart, answer.cart);
  held.totals = answer.totals;
}

export function copyHomeDelivery(held: CartData, answer: CartData, estimate: ShippingMethod[]) {
  const shipping = firstShippingOf(answer.cart);
  const method =
    estimate.find(({ method_code }) => method_code === shipping?.method?.method_code) ??
    firstShippingOf(held.cart)?.method;
  // The answer's method is swapped for the estimate's record with the same code. If the estimate
  // has no such code, the held method stays, so it has to be read before this call overwrites it.
  copyDelivery(held, answer, { ...shipping, method });
  setExtras(held.cart, { surcharge: answer.cart.extension_attributes?.surcharge });
}

export function copyCollection(held: CartData, answer: CartData, name: string) {
  const shipping = firstShippingOf(answer.cart);
  // The given name goes last in the spread and so replaces a store name in the answer.
  const address = { ...shipping?.address, store: { ...shipping?.address?.store, name } };
  copyDelivery(held, answer, { ...shipping, address });
}

/**
 * Takes four contact fields from the answer and leaves the held street, store and method alone.
 * Totals are not touched.
 */
export function copyContact(cart: CartRecord, answer: CartRecord) {
  const { first_name, last_name, email, telephone } = firstShippingOf(answer)?.address ?? {};
  const shipping = firstShippingOf(cart);
  setShipping(cart, {
    ...shipping,
    address: { ...shipping?.address, first_name, last_name, email, telephone },
  });
  copyPaymentConditions(cart, answer);
}
