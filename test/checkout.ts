/*
 * Drives the checkout by sending requests through the store, with no screen involved. openCheckout
 * starts the app, waits for its cart, fills the bag and loads the checkout, then hands back the
 * app with the step functions added. The steps share that one app and its sandbox world, and the
 * caller decides in which order to take the remaining ones.
 */
import * as actions from '@framework/features/checkout/model/actions';
import {
  fetchShoppingCartRequest,
  setShoppingCartToken,
} from '@framework/features/bag/model/actions';
import { selectShoppingCartId } from '@framework/features/bag/model/selectors';
import type { NewCardSelection } from '@framework/features/payments/model/types';
import { injectNetworkService } from '@framework/services/inject';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { testCards } from '@sandbox/data/demo.ts';

import { startApp } from './app';

export const PYJAMAS = `${EXAMPLE.sized}-M`;
export const CONTACT = {
  firstName: 'Mona',
  lastName: 'Ali',
  email: 'mona@example.com',
  mobile: '55501234',
  communicationConsent: null,
};

/** Every courier serves it. */
export const ADDRESS = {
  country_id: 'KW',
  city: 'Kuwait City',
  street: ['Gulf Road'],
  custom_attributes: [{ attribute_code: 'area', value: 'dasman' }],
};

/**
 * The kind picks one of the sandbox's cards, whose number and expiry are renamed to the fields
 * that the payment data uses. The icon stays Visa whichever kind is asked for.
 */
export function newCard(kind: keyof typeof testCards = 'approved'): NewCardSelection {
  const { number: cardNumber, expiry: expiryDate, cvv } = testCards[kind];
  return { code: 'checkout_com_upapi', icon: 'Visa', data: { cardNumber, expiryDate, cvv } };
}

/** The app with pyjamas in its bag and the checkout loaded, and a function for each step. */
export async function openCheckout(options: Parameters<typeof startApp>[0] = {}) {
  const app = await startApp(options);
  // A cart id in the store shows that the app has its cart, which shop is about to fill.
  await app.until(selectShoppingCartId);

  const steps = {
    load: (guestEmail?: string) =>
      app.request(actions.fetchAggregatedInformationRequest({ guestEmail })),
    async shop() {
      // This changes the sandbox directly, so the store knows nothing of the new line until the
      // bag is fetched on the next line. The checkout is loaded last, from the bag as it then is.
      putInCart(app.world, currentBag(app.world), PYJAMAS);
      await app.request(fetchShoppingCartRequest());
      await steps.load();
    },
    async deliver(method_code = 'armx_s01') {
      await app.request(actions.fetchShippingMethodsRequest(ADDRESS));
      const method = { carrier_code: 'tervalodelivery', method_code };
      await app.request(actions.saveShippingInformationRequest({ addressData: ADDRESS, method }));
    },
    giveContact: () => app.request(actions.saveContactInformationRequest(CONTACT)),
    // The parameter type is taken from the action creator, so the two cannot drift apart.
    choose: (...[method]: Parameters<typeof actions.savePaymentMethodInformationRequest>) =>
      app.request(actions.savePaymentMethodInformationRequest(method)),
    /** Loads the checkout of a top-up in place of that of the bag. */
    async topUp(card_number: string) {
      // The top-up is made through the network service, past the store. Its two tokens must
      // therefore be put into the store by hand, before load, or the checkout would still be that
      // of the bag.
      const cart = await injectNetworkService().sendEGiftTopUp({ amount: 10, card_number });
      const { cart_token: token, guest_cart_token: guestToken } = cart;
      await app.dispatch(setShoppingCartToken({ token, guestToken }));
      await steps.load();
    },
    pay: () => app.request(actions.placeOrderRequest()),
  };
  await steps.shop();
  return { ...app, ...steps };
}
