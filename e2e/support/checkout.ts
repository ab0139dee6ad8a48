/*
 * Walks a guest through the checkout by pressing and filling what `see` finds. The steps keep no
 * state of their own: each expects the page or form that the one before has left open.
 * `reachPaymentAsGuest` chains them in the order the checkout asks for, while the card and billing
 * steps are for a test to call once their forms are open.
 */
import { sharedBagData } from '../../sandbox/data/cart/merge.ts';
import { EXAMPLE } from '../../sandbox/data/catalogue/examples.ts';
import { testCards } from '../../sandbox/data/demo.ts';
import { expect, type onScreen } from './fixtures.ts';

type See = ReturnType<typeof onScreen>;

const PYJAMAS = `${EXAMPLE.sized}-M`;
export const BAG_LINK = `/en/spc/resume-cart-from-agent?data=${sharedBagData({ [PYJAMAS]: 1 })}`;

/** From the bag to the checkout page. */
export async function continueAsGuest(see: See, email = 'mona@example.com') {
  await see.button('Checkout').click();
  await see.text('Guest Checkout').click();
  await see.field('Email').fill(email);
  await see.button('Continue as guest').click();
}

/** The address under the device's position, by the first courier. */
export async function chooseHomeDelivery(see: See, street = /25 Harbour Road/) {
  await see.text('Home Delivery').click();
  // Waits until the address is there before going on to the map. A test whose device stands
  // elsewhere passes its own `street`.
  await expect(see.text(street)).toBeVisible();
  await see.text('Pin point location on map').click();
  await see.button('Confirm location pin').click();
  // The first Save keeps the address and leads to the couriers; the second keeps the courier.
  await see.button('Save').click();
  await see.id('shippingMethods_armx_s01TouchableOpacity').click();
  await see.button('Save').click();
}

export async function fillContact(see: See, mobile = '55501234') {
  await see.field('First Name').fill('Mona');
  await see.field('Last Name').fill('Ali');
  await see.field('Mobile').fill(mobile);
  await see.button('Save').click();
}

export async function fillBillingAddress(see: See) {
  await see.id('governate').click();
  // Salmi is an area of Jahra, so change the two together.
  await see.text('Jahra').click();
  await see.id('area').click();
  await see.text('Salmi').click();
  await see.field('Street Address').fill('Spice Lane');
  await see.field('Building Name/Number').fill('7');
  await see.button('Save').click();
}

/** From the bag to the payment step. */
export async function reachPaymentAsGuest(see: See) {
  await continueAsGuest(see);
  await chooseHomeDelivery(see);
  await see.text('Tell us some details to contact you').click();
  await fillContact(see);
  // Opens the payment step but picks no method, which is left to the caller.
  await see.text('Select your payment method').click();
}

export async function fillCard(see: See, kind: keyof typeof testCards) {
  const { number, expiry, cvv } = testCards[kind];
  await see.field('Card number').fill(number);
  await see.field('Expiry date').fill(expiry);
  await see.field('CVV').fill(cvv);
  await see.button('Save').click();
}
