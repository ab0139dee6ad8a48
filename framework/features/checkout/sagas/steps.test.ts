/*
 * Drives the checkout's sagas through a started app and compares two sides: the store, read
 * through selectors, and the simulated backend in `world`, read from its bag, customers and
 * request log. A test opens its own app, sends actions and then looks at one side or both.
 * `app.request` settles with the outcome of the action and rejects with its failure, while
 * `app.dispatch` is used where no outcome is awaited. Faults such as `fail`, `loseAnswer`, `hold`
 * and `answer` have to be set before the request that they are to hit, and with `once` they are
 * spent after one use. Races are staged by holding an answer, waiting with `until` for the request
 * to be sent, and then letting the answer go.
 */
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import {
  deletePaymentMethodRequest,
  editDeliveryAddressRequest,
  fetchDeliveryAddressesRequest,
  resetUserDetails,
  saveLocallyLastUsedPaymentMethod,
} from '@framework/core/user/actions';
import {
  selectUserDeliveryAddresses,
  selectUserPaymentData,
  selectUserPaymentMethodsDataIsLoaded,
  selectUserSavedPaymentMethods,
} from '@framework/core/user/selectors';
import type { SavedAddress } from '@framework/core/user/types';
import { floorToHundredths } from '@framework/core/utils/numbers';
import { toAddressData } from '@framework/features/addresses/model/addressBook';
import { selectUserDefaultDeliveryAddress } from '@framework/features/addresses/model/selectors';
import {
  addItemToShoppingCartRequest,
  applyBenefitsRequest,
  applyShoppingCartCouponRequest,
  fetchShoppingCartRequest,
  getShoppingCartStockInformationRequest,
} from '@framework/features/bag/model/actions';
import { selectOutOfStockProductSkus } from '@framework/features/bag/model/selectors';
import { eGiftUpdateSpendingAmountRequest } from '@framework/features/egift/model/actions';
import {
  applyIlvoPointsRequest,
  resetIlvoOstrelleInfo,
} from '@framework/features/ilvo/model/actions';
import { selectIlvoOstrelleIdentifier } from '@framework/features/ilvo/model/selectors';
import { selectOrderConfirmation } from '@framework/features/order-confirmation/model/selectors';
import { toSavedCardSelection } from '@framework/features/payments/model/prefill';
import { injectNetworkService } from '@framework/services/inject';
import { VOUCHERS } from '@sandbox/data/cart/benefits.ts';
import { currentBag, type Cart } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { grandTotalOf } from '@sandbox/data/cart/totals.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { setStock } from '@sandbox/data/catalogue/stock.ts';
import type { Customer } from '@sandbox/data/customers.ts';
import { demoSignIns, ONE_TIME_CODE } from '@sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS, giftCardsOf } from '@sandbox/data/giftCards.ts';
import { cardNumberOf, POINTS_PER_UNIT } from '@sandbox/data/ilvo.ts';
import { MARKETS } from '@sandbox/data/markets.ts';
import { pastOrder } from '@sandbox/data/orders/history.ts';
import { chargesOf } from '@sandbox/data/orders/orders.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import { addressBookOf } from '@sandbox/data/places/addressBooks.ts';
import { World } from '@sandbox/world/World.ts';
import { startApp } from '@test/app';
import { ADDRESS, CONTACT, newCard, openCheckout, PYJAMAS } from '@test/checkout';

import {
  fetchAggregatedInformationRequest,
  fetchShippingMethodsRequest,
  fetchCheckoutGuestConsentsRequest,
  fetchSetBillingAddressRequest,
  getCheckoutOtpRequest,
  removeEGiftCardRequest,
  saveClickAndCollectStoreRequest,
  saveContactInformationRequest,
  saveDeliveryAddressRequest,
  saveShippingInformationRequest,
  setAggregatedInformation,
  setLoyaltyProgramRequest,
  verifyCheckoutOtpRequest,
} from '../model/actions';
import { selectAggregatedInformation } from '../model/selectors/cart';
import {
  selectAggregatedContactInformation,
  selectAggregatedEmail,
  selectIsCheckoutPhoneNumberVerified,
  selectIsContactInformationFulfilled,
  selectSecureCheckoutContactInformationInitialFormValues,
} from '../model/selectors/contact';
import {
  selectHomeDeliveryShippingMethodsList,
  selectBillingAddress,
  selectBillingAddressTitleString,
  selectDeliveryAddress,
  selectDeliveryMethods,
  selectHomeDeliveryAddressData,
  selectIsBillingAddressFulfilled,
  selectShippingMethod,
} from '../model/selectors/delivery';
import {
  selectAggregatedGiftCardInformation,
  selectEGiftPaymentMethodData,
} from '../model/selectors/eGift';
import { selectIsPostpayAvailable, selectIsTamaraAvailable } from '../model/selectors/instalments';
import {
  selectSecureCheckoutIlvoCardTotals,
  selectTotalConvertedToPoints,
} from '../model/selectors/loyalty';
import {
  selectPaymentMethodCode,
  selectPaymentMethods,
  selectSecureCheckoutPaymentMethodData,
  selectUserCheckoutPaymentMethodCode,
} from '../model/selectors/paymentMethods';
import * as sections from '../model/selectors/sections';
import {
  selectSecureCheckoutFinalPrice,
  selectSecureCheckoutTransformedTotals,
} from '../model/selectors/totals';
import type { CollectionStore } from '../model/types';

/**
 * Derived from the helper, so that `totals` accepts whatever `openCheckout` resolves to without a
 * second definition to keep in step.
 */
type Checkout = Awaited<ReturnType<typeof openCheckout>>;

const MEMBER = demoSignIns.member.email;
const CASH_METHOD = { code: 'cashondelivery' };
/**
 * The delivery method that tests ask for by name when it must differ from the one that `deliver()`
 * takes without an argument, which is `armx_s01` for the member.
 */
const EXPRESS = 'ex1_ex001';
/**
 * The short name differs on purpose from the one that the backend gives for this store, so a test
 * can tell whether the state came from the request or from a later load.
 */
const STORE: CollectionStore = {
  code: 'KW001',
  name: 'Corniche',
  clickAndCollectShippingType: 'ship_to_store',
  addressData: [],
};
const ESTIMATE = 'POST /cart/shipping-methods/estimate';

/**
 * Live objects of the world. A case changes them in place, past the app's store, which is how a
 * change made elsewhere reaches the backend without this app knowing of it.
 */
interface OtherDevice {
  cart: Cart;
  home: SavedAddress;
  customer: Customer;
}

const totals = (app: Checkout) => app.select(selectSecureCheckoutTransformedTotals);
/**
 * Meant for the `prepare` option, which works on the world before the checkout opens. With both
 * toggles off, the eGift and points tests set their own delivery and payment.
 */
const withoutOneTap = (world: World) =>
  world.setToggles({
    isFeatureOneTapCheckoutEnabled: false,
    isFeatureOneTapDeliveryEnabled: false,
  });

test("each of a guest's steps opens the next section", async () => {
  const app = await openCheckout();
  // A function, not a stored array, because the selectors have to be read again after each step.
  // The flags stand in the order contact, payment, billing.
  const shown = () =>
    [
      sections.selectIsContactInformationSectionVisible,
      sections.selectIsPaymentMethodSectionVisible,
      sections.selectIsBillingAddressSectionVisible,
    ].map((selector) => app.select(selector));
  await app.load(CONTACT.email);
  expect(app.select(selectAggregatedEmail)).toBe(CONTACT.email);
  expect(app.select(selectDeliveryMethods)).toEqual(['tervalodelivery', 'click_and_collect']);
  expect(shown()).toEqual([false, false, false]);
  await app.deliver();
  expect(shown()).toEqual([true, false, false]);
  await app.giveContact();
  expect(shown()).toEqual([true, true, false]);
  await app.choose(newCard());
  expect(shown()).toEqual([true, true, true]);
  // No step has given a billing address. It is taken from the delivery address, and the telephone
  // comes from the contact step with the country prefix in front.
  expect(app.select(selectBillingAddress)).toMatchObject({ ...ADDRESS, telephone: '+96555501234' });

  // Remembering a method is local to the app. With a new card already chosen, the remembered cash
  // must not appear as the checkout's payment data, hence null.
  await app.dispatch(
    saveLocallyLastUsedPaymentMethod({ ...CASH_METHOD, icon: 'Cash on Delivery' }),
  );
  expect(app.select(selectSecureCheckoutPaymentMethodData)).toBeNull();
});

test('cash on delivery needs the right code, adds its charge, and goes with click and collect', async () => {
  const app = await openCheckout();
  await app.deliver();
  await app.giveContact();
  await app.request(getCheckoutOtpRequest());
  // One request does two things in order: it checks the code and then saves the cash method. A
  // failure can therefore come from either half.
  const verify = (otpCode: string) =>
    app.request(verifyCheckoutOtpRequest({ otpCode, paymentMethodDataToSave: CASH_METHOD }));
  // A wrong code has to stop before the second half, so no payment method may be set afterwards.
  await expect(verify('000000')).rejects.toMatchObject({ error_code: 'CHECKOUT_OTP_INVALID' });
  expect(app.select(selectPaymentMethodCode)).toBeUndefined();
  // Both faults hit the same attempt. A lost answer alone would show as status -1, so the 500
  // proves that the saga got past the verification and on to saving the method. The code has then
  // been used already, yet the next attempt with the same code has to succeed.
  app.world.loseAnswer('POST /cart/otp/verify', { once: true });
  app.world.fail('PUT /cart/payment/method', { status: 500, once: true });
  await expect(verify(ONE_TIME_CODE)).rejects.toMatchObject({ status: 500 });
  await verify(ONE_TIME_CODE);
  expect(totals(app).surcharge).toBe(0.5);
  expect(app.select(selectIsCheckoutPhoneNumberVerified)).toBe(true);

  // The verification belongs to the number, not to the visit: saving a different mobile number
  // withdraws it.
  await app.request(saveContactInformationRequest({ ...CONTACT, mobile: '55509999' }));
  expect(app.select(selectIsCheckoutPhoneNumberVerified)).toBe(false);

  // Collecting from a store rules cash out. The method that was chosen is dropped and its charge
  // goes with it, so the surcharge falls from 0.5 to 0.
  await app.request(saveClickAndCollectStoreRequest(STORE));
  expect(app.select(selectDeliveryAddress)).toMatchObject({
    isClickAndCollect: true,
    storeName: 'Corniche',
  });
  expect(app.select(selectUserCheckoutPaymentMethodCode)).toBeNull();
  expect(totals(app).surcharge).toBe(0);
  // Until now the name came from the request. A fresh load replaces it with the backend's own name
  // for the store.
  await app.load();
  expect(app.select(selectDeliveryAddress)?.storeName).toBe('Halvenor Corniche Mall');
});

test("a remembered method's surcharge stays in the total after the delivery step", async () => {
  const app = await openCheckout();
  // Cash is only remembered here and never chosen by a step of the test. It has to be remembered
  // before the delivery is saved, since the test looks at the total straight after that step.
  await app.dispatch(
    saveLocallyLastUsedPaymentMethod({ ...CASH_METHOD, icon: 'Cash on Delivery' }),
  );
  await app.deliver();
  // Comparing with the bag's own grand total shows that the store and the backend agree, and not
  // merely that 0.5 appears as a separate figure.
  expect(totals(app)).toMatchObject({ surcharge: 0.5, total: grandTotalOf(currentBag(app.world)) });
});

test('a line that the catalogue lacks does not decide how the order is delivered', async () => {
  const app = await openCheckout();
  const bag = currentBag(app.world);
  putInCart(app.world, bag, `${EXAMPLE.discontinued}-34B`);
  // Covers the unknown line beside a known one, and then without the first line of the bag. Both
  // arrays are built before the first pass assigns `bag.lines`, so the second is cut from the full
  // bag.
  for (const lines of [bag.lines, bag.lines.slice(1)]) {
    bag.lines = lines;
    await app.load();
    expect(app.select(selectDeliveryMethods)).toEqual(['tervalodelivery', 'click_and_collect']);
  }
});

test('a product that cannot be collected decides, though the checkout does not list its sizes', async () => {
  const app = await openCheckout();
  putInCart(app.world, currentBag(app.world), `${EXAMPLE.preAccess}-M`);
  // The genuine answer is fetched first and then altered, so that it differs from the backend's in
  // one respect only: the products carry no `variants`. Fetching after `answer` is set would
  // return the altered one.
  const { cart, totals } = await injectNetworkService().getAggregatedInformation('KW', null);
  const items = cart.items?.map(({ ordered_product: product, ...line }) => ({
    ...line,
    ordered_product: { ...product, variants: undefined },
  }));
  // Set without `once`, so it holds for any later read in this test. Collection must be ruled out
  // by the product itself, as its sizes give nothing to go by.
  app.world.answer('GET /cart/aggregated', { cart: { ...cart, items }, totals });
  await app.load();
  expect(app.select(selectDeliveryMethods)).toEqual(['tervalodelivery']);
});

test('a delivery that no product lists keeps its own name', async () => {
  const app = await openCheckout();
  await app.deliver();
  const held = await injectNetworkService().getShoppingCart();
  // With no items left there is no product to look the carrier's name up in, so the title has to
  // come from the delivery that the cart holds.
  await app.dispatch(setAggregatedInformation({ ...held, cart: { ...held.cart, items: [] } }));
  expect(app.select(selectShippingMethod)?.carrier_title).toBe('Standard Delivery');
});

test('a failed load, a sold-out estimate and an unknown method each end in their failure', async () => {
  const app = await openCheckout();
  // An empty object arrives as a successful answer. The load must still reject, because the answer
  // is checked for its shape before it is used.
  app.world.answer('GET /cart/aggregated', {}, { once: true });
  await expect(app.load()).rejects.toThrow('unexpected shape');
  await expect(app.choose({ code: 'banktransfer' })).rejects.toThrow('No preparedRequestData');
  // The stock is emptied only now, so that the two failures above are not caused by it. The
  // refused delivery also has to record which product is sold out.
  setStock(app.world, PYJAMAS, 0);
  await expect(app.deliver()).rejects.toMatchObject({ status: 400 });
  expect(app.select(selectOutOfStockProductSkus)).toEqual([PYJAMAS]);
});

// Consents are looked up by the e-mail alone, without a sign-in. An address that the backend does
// not know gives an empty list and no error.
test.each([
  [MEMBER, ['email', 'mobile']],
  ['stranger@example.com', []],
])('the guest %s has her earlier consents', async (email, consents) => {
  const app = await openCheckout();
  await app.load(email);
  expect(await app.request(fetchCheckoutGuestConsentsRequest())).toEqual(consents);
});

test('a consent sends her names along, though her profile was not at hand', async () => {
  const app = await openCheckout({ customer: demoSignIns.newcomer.email });
  // Empties the profile in the store after the checkout has opened. The name sent with the consent
  // can then not simply be read from there.
  await app.dispatch(resetUserDetails());
  await app.request(saveContactInformationRequest({ ...CONTACT, communicationConsent: true }));
  // The contact request may end before the profile update is sent, so the log is polled before its
  // first entry is read.
  await app.until(() => app.world.requests('PUT /customer').length > 0);
  expect(app.world.requests('PUT /customer')[0]?.body).toMatchObject({ first_name: 'Noor' });
});

test('a guest’s e-mail that the gateway refuses is refused at the contact step, not before', async () => {
  const app = await openCheckout();
  const email = 'mona';
  await app.load(email);
  // The load takes a malformed e-mail and hands it to the contact form, where she can correct it.
  // Only saving the contact brings the refusal.
  expect(app.select(selectSecureCheckoutContactInformationInitialFormValues)).toMatchObject({
    email,
  });
  await expect(
    app.request(saveContactInformationRequest({ ...CONTACT, email })),
  ).rejects.toMatchObject({ error_code: 'ERROR_EMAIL_WRONG_FORMAT' });
});

test('another e-mail leaves a guest the billing address that she has given, with its area’s name', async () => {
  const app = await openCheckout();
  await app.load(CONTACT.email);
  await app.deliver();
  await app.giveContact();
  // The area is held as a code, `salmiya`, in the attributes. The title further down must show its
  // name, `Salmiya`.
  const custom_attributes = [{ attribute_code: 'area', value: 'salmiya' }];
  const addressData = { ...ADDRESS, street: ['Spice Lane'], custom_attributes };
  await app.request(fetchSetBillingAddressRequest({ addressData }));
  // The first load changes the e-mail, and the second, without one, reads the cart back. The
  // billing address must survive both, including the step that puts the new e-mail on the cart.
  await app.load('huda@example.com');
  await app.load();
  expect(app.select(selectAggregatedEmail)).toBe('huda@example.com');
  expect(app.select(selectBillingAddress)).toMatchObject(addressData);
  expect(app.select(selectBillingAddressTitleString)).toContain('Spice Lane - Salmiya');
});

test('address fields that the cart lists empty make no address', async () => {
  const app = await openCheckout();
  await app.deliver();
  await app.giveContact();
  // Makes sure that the address counts as complete beforehand, so that the later false can only
  // come from the emptied area.
  expect(app.select(selectIsBillingAddressFulfilled)).toBe(true);
  const held = JSON.stringify(app.select(selectAggregatedInformation));
  // Replacing in the serialised text empties the area wherever the cart repeats it, for delivery
  // and billing alike, without naming the paths. It relies on `attribute_code` and `value` lying
  // next to each other in this order.
  const emptied = held.replaceAll('"area","value":"dasman"', '"area","value":""');
  await app.dispatch(setAggregatedInformation(JSON.parse(emptied)));

  expect(app.select(selectIsBillingAddressFulfilled)).toBe(false);
  // The empty area is left out together with its separator, so no doubled dash remains between
  // street and city.
  expect(app.select(selectDeliveryAddress)?.fullAddressString).toBe(
    'Gulf Road - Kuwait City - Kuwait',
  );
});

test('a new address is in the address book once, though its delivery had to be saved twice', async () => {
  const app = await openCheckout({ customer: demoSignIns.newcomer.email });
  const method = { carrier_code: 'tervalodelivery', method_code: EXPRESS };
  const request = { addressData: ADDRESS, method, saveToAddressBook: true };
  // Only the first save of the delivery fails. The same request, again with `saveToAddressBook`,
  // is then sent a second time, and an entry made on each attempt would give two.
  app.world.fail('PUT /cart/shipping', { status: 500, once: true });
  await expect(app.request(saveShippingInformationRequest(request))).rejects.toBeDefined();
  await app.request(saveShippingInformationRequest(request));
  // The book is refreshed apart from the delivery request. A missing or empty list is falsy here,
  // so the wait ends at the first entry.
  await app.until((state) => selectUserDeliveryAddresses(state)?.length);
  expect(app.select(selectUserDeliveryAddresses)).toHaveLength(1);
});

test('an order follows the address that she corrects in her address book, and only that one', async () => {
  const app = await openCheckout({ customer: MEMBER });
  const [home, office] = app.select(selectUserDeliveryAddresses) ?? [];
  if (!home || !office) throw new Error('Too few saved addresses');
  const method = { carrier_code: 'tervalodelivery', method_code: 'qd2_qd002' };
  // The order is given an address from the book, `home`. The second entry, `office`, stays unused
  // and serves as the counter-example.
  await app.request(saveShippingInformationRequest({ addressData: toAddressData(home), method }));
  await app.giveContact();
  // Read anew on each call, since the bag's delivery changes throughout the test.
  const delivery = () => currentBag(app.world).delivery;
  // Kept from the first save, to show later that a corrected street leaves the recipient's name
  // alone.
  const { first_name } = delivery().shipping_addresses?.[0]?.address ?? {};
  expect(delivery().billing_address).toMatchObject({ street: home.street, first_name });

  // Sends the entry as it was read at the start, with only the street replaced. Later calls
  // therefore also put back the original area and the other fields, which the last part of this
  // test depends on.
  const correct = (entry: SavedAddress, street: string) =>
    app.request(
      editDeliveryAddressRequest({ ...toAddressData(entry), street: [street], id: entry.id }),
    );
  // Correcting an entry that the order does not use must leave the order's street as it was.
  await correct(office, 'Spice Lane');
  expect(delivery()).toMatchObject({ shipping_addresses: [{ address: { street: home.street } }] });

  // She may have closed the app since she looked at the checkout.
  await app.dispatch(setAggregatedInformation(null));
  // Of a bag that she has just added to, only the number of pieces is known.
  const line = { productCode: EXAMPLE.simple, productVariantCode: EXAMPLE.simple };
  await app.request(addItemToShoppingCartRequest({ ...line, type: 'simple' }));
  // It is the order's update that fails, not the address book's, and yet the correction as a whole
  // must reject, so that she learns of it and can try again.
  app.world.fail('PUT /cart/shipping', { once: true });
  await expect(correct(home, 'Fifth Ring Road')).rejects.toMatchObject({ status: 500 });
  // The book is read again between the attempts. The second one must bring the order up to date
  // even if the book already holds the new street.
  await app.request(fetchDeliveryAddressesRequest({}));
  await correct(home, 'Fifth Ring Road');
  const corrected = { street: ['Fifth Ring Road'], first_name };
  // The street changes in both the delivery and the billing address, while the delivery method and
  // the name stay as they were.
  expect(delivery()).toMatchObject({
    shipping_addresses: [{ address: corrected, method }],
    billing_address: corrected,
  });
  expect(app.select(selectHomeDeliveryAddressData)).toMatchObject({ street: corrected.street });

  // The backend's answer is lost, which shows as status -1. Repeating the correction and saving
  // the contact afterwards must not bring an older street back to the order.
  app.world.loseAnswer('PUT /cart/shipping', { once: true });
  await expect(correct(home, 'Spring Street')).rejects.toMatchObject({ status: -1 });
  await correct(home, 'Spring Street');
  await app.giveContact();
  expect(delivery().shipping_addresses).toMatchObject([{ address: { street: ['Spring Street'] } }]);

  // Her courier serves every area but that of her home.
  await app.request(editDeliveryAddressRequest({ ...ADDRESS, id: home.id }));
  // The entry now has the area of `ADDRESS`, where this method is available, so the order can take
  // it.
  await app.deliver(EXPRESS);
  // `correct` sends the original entry, so the home area returns along with the new street.
  // `EXPRESS` does not reach it, and the order has to move to another method instead of keeping
  // the old address.
  await correct(home, 'Outer Road');
  await app.until((state) => selectShippingMethod(state)?.method_code !== EXPRESS);
  expect(delivery().shipping_addresses).toMatchObject([{ address: { street: ['Outer Road'] } }]);
});

describe('one tap', () => {
  test('a first order is chosen by hand, and the next one repeats it', async () => {
    const app = await openCheckout({ customer: demoSignIns.newcomer.email });
    // A first order has nothing to repeat, so no method can be picked for her. The rejection
    // carries the request's own address data in place of an error.
    await expect(app.request(saveDeliveryAddressRequest({ addressData: ADDRESS }))).rejects.toEqual(
      { addressData: ADDRESS },
    );
    await app.deliver(EXPRESS);
    await app.giveContact();
    const card = newCard();
    // Only a card that is saved can be used again, so the flag is what makes the second half of
    // the test possible.
    await app.choose({ ...card, data: { ...card.data, shouldBeSaved: true } });
    await app.pay();
    await app.until(selectOrderConfirmation);
    // The saved card reaches the store some time after the confirmation. Shopping on before that
    // would leave nothing to pick.
    await app.until((state) => selectUserSavedPaymentMethods(state).length);

    // No delivery or payment is chosen from here on. The address, the method and the card have to
    // come from the first order, and the card now goes by the code for saved cards.
    await app.shop();
    expect(app.select(selectHomeDeliveryAddressData)).toEqual(ADDRESS);
    expect(app.select(selectUserDefaultDeliveryAddress)).toMatchObject({ street: ADDRESS.street });
    expect(app.select(selectShippingMethod)?.method_code).toBe(EXPRESS);
    expect(app.select(selectPaymentMethodCode)).toBe('checkout_com_upapi_vault');
    expect(app.select(selectSecureCheckoutPaymentMethodData)?.data?.last_4_numbers).toBe(4242);
  });

  test("a failed estimate does not lend the previous address's method to the new one", async () => {
    const app = await openCheckout({ customer: MEMBER });
    await app.deliver(EXPRESS);
    const addressData = { ...ADDRESS, street: ['Fifth Ring Road'] };
    // Without an estimate nothing shows that the express service reaches the new address, so the
    // request must reject and not carry the method over. Once the estimate answers, the same
    // method is accepted.
    app.world.fail(ESTIMATE, { once: true });
    await expect(app.request(saveDeliveryAddressRequest({ addressData }))).rejects.toEqual({
      addressData,
    });
    await app.request(saveDeliveryAddressRequest({ addressData }));
    expect(app.select(selectShippingMethod)?.method_code).toBe(EXPRESS);
  });

  // Each case names the read that fails and the method expected then. Without the last order there
  // is nothing to repeat, while without the address book the last order still supplies its method.
  test.each([
    ['last order chooses no delivery for her', 'GET /customer/order/latest', undefined],
    ['address book adds no address to it', 'GET /customer/address', 'armx_s01'],
  ] as const)('an unread %s', async (_, route, method) => {
    const app = await openCheckout({
      customer: demoSignIns.frequent.email,
      // `fail` returns a function that lifts the fault, and `void` drops it, because the fault is
      // to last for the whole test.
      prepare: (world) => void world.fail(route, { status: 500 }),
    });
    expect(app.select(selectShippingMethod)?.method_code).toBe(method);
    // A book that could not be read must not be taken for an empty one, or her address would be
    // added a second time.
    expect(app.world.requests('POST /customer/address')).toEqual([]);
  });

  test('her last address is in the book once, though it is no longer the default', async () => {
    const app = await openCheckout({
      customer: demoSignIns.frequent.email,
      prepare(world) {
        const customer = world.customers.find(({ email }) => email === demoSignIns.frequent.email);
        const book = customer ? addressBookOf(world, customer, MARKETS.kwt) : [];
        pastOrder(world, PAST_ORDERS.unpaid);
        // Clearing the default flag and putting another address in front means that neither the
        // default nor the first entry is the right one. The address must be recognised by
        // comparing it with the last order's.
        for (const address of book) address.default_shipping = false;
        book.unshift({ ...ADDRESS, street: ['Spice Lane'], id: 9 });
      },
    });
    expect(app.select(selectShippingMethod)?.method_code).toBe('armx_s01');
    expect(app.select(selectHomeDeliveryAddressData)).toMatchObject({ street: ['Gulf Road'] });
    expect(app.world.requests('POST /customer/address')).toEqual([]);
  });

  test.each([
    ['offers her first address there', [ADDRESS]],
    ['offers none', []],
  ])('with her home and her last order in Dubai, a checkout in Kuwait %s', async (_, here) => {
    const { email } = demoSignIns.frequent;
    const app = await openCheckout({
      customer: email,
      prepare(world) {
        const customer = world.findCustomer(email);
        const book = customer ? addressBookOf(world, customer, MARKETS.kwt) : [];
        // Changes the country of the entries that are in the Kuwaiti book, so that none of them
        // fits this market. Any address from `here` is added afterwards and keeps its own country.
        for (const home of book) home.country_id = 'AE';
        book.push(...here.map((address) => ({ ...address, id: 9 })));
      },
    });
    expect(app.select(selectHomeDeliveryAddressData)).toEqual(here[0] ?? null);
    // The address is merely offered to her: nothing is saved on the bag and nothing is added to
    // the book.
    expect(currentBag(app.world).delivery.shipping_addresses).toBeUndefined();
    expect(app.world.requests('POST /customer/address')).toEqual([]);
  });

  test.each([
    {
      what: 'the delivery that she has chosen',
      // Writes a finished delivery straight onto the bag, different from what her last order would
      // suggest. The checkout has to keep it.
      change({ cart }: OtherDevice) {
        const method = { carrier_code: 'tervalodelivery', method_code: 'qd2_qd002' };
        cart.delivery.shipping_addresses = [{ address: ADDRESS, method }];
      },
      expected: { address: ADDRESS, method: { method_code: 'qd2_qd002' } },
    },
    {
      what: 'what she has corrected in her address book and her profile',
      // The correction is spread over two places, the street in the address book and the name and
      // telephone in the profile. The order has to combine both.
      change({ home, customer }: OtherDevice) {
        home.street = ['Spring Street'];
        customer.lastName = 'Haddad';
        customer.attributes.phone_number = '+96555509999';
      },
      expected: {
        address: { street: ['Spring Street'], last_name: 'Haddad', telephone: '+96555509999' },
      },
    },
  ])('an order takes $what on another device', async ({ change, expected }) => {
    const { email } = demoSignIns.frequent;
    // Starts the app without opening the checkout, so that the store can first fill with data that
    // is about to become outdated.
    const app = await startApp({ customer: email });
    const cart = currentBag(app.world);
    putInCart(app.world, cart, PYJAMAS);
    await app.request(fetchShoppingCartRequest());
    // Without this wait the book might be read only after the change, and the test would pass
    // without ever having had an old copy.
    await app.until(selectUserDeliveryAddresses);

    const customer = app.world.findCustomer(email);
    const [home] = customer ? addressBookOf(app.world, customer, MARKETS.kwt) : [];
    if (!customer || !home) throw new Error('No saved address');
    change({ cart, home, customer });
    // These two requests take the place of opening the checkout, which has to happen after the
    // change.
    await app.request(getShoppingCartStockInformationRequest());
    await app.request(fetchAggregatedInformationRequest({}));
    // The list has to match in length too, so exactly one delivery address may be on the order.
    expect(cart.delivery.shipping_addresses).toMatchObject([expected]);
  });

  test('an eGift card that pays it all, but could not be chosen, is chosen later', async () => {
    const app = await openCheckout({ customer: MEMBER });
    await app.deliver();
    // Changes the world's card in place and links it to the member. Its balance of 100 is meant to
    // cover the whole order.
    const card = Object.assign(giftCardsOf(app.world).small, { linkedTo: 1, balance: 100 });
    const restore = app.world.fail('PUT /cart/payment/method');
    const spending = { cardNumber: card.number, amount: card.balance, shouldLinkCard: false };
    // Setting the amount succeeds even though the card cannot be made the payment method. The
    // choice stays open, and the next load makes it once the fault is lifted.
    await app.request(eGiftUpdateSpendingAmountRequest(spending));
    expect(app.select(selectUserCheckoutPaymentMethodCode)).toBeNull();

    restore();
    await app.load();
    expect(app.select(selectUserCheckoutPaymentMethodCode)).toBe('hps_payment');
  });
});

describe('a linked eGift card', () => {
  // `balanceFor` gets the total as it stands before the delivery is chosen. A balance of that plus
  // 3 lies between the totals with standard and with express delivery, so switching between them
  // decides whether the card covers the order.
  async function withCard(balanceFor: (goods: number) => number) {
    const app = await openCheckout({ customer: MEMBER, prepare: withoutOneTap });
    const card = Object.assign(giftCardsOf(app.world).small, {
      linkedTo: 1,
      balance: balanceFor(totals(app).total),
    });
    // The card was linked in the world after the checkout had opened, so a load is needed before
    // the store knows of it.
    await app.load();
    await app.deliver(EXPRESS);
    return { ...app, card };
  }

  test('with a small balance is redeemed by itself, rules out cash and leaves the rest to pay', async () => {
    const app = await withCard(() => 5);
    // Taken while only the eGift card has been redeemed. The same figure must later be what the
    // new card is charged.
    const rest = totals(app).total - 5;
    expect(app.select(selectEGiftPaymentMethodData)).toMatchObject({
      willBePaid: 5,
      canBePaid: rest,
    });
    expect(app.select(selectPaymentMethods).map(({ code }) => code)).not.toContain(
      'cashondelivery',
    );
    await app.choose(newCard());
    await app.pay();
    expect(chargesOf(app.world)).toMatchObject([{ amount: rest }]);
    expect(app.card.balance).toBe(0);
  });

  test.each([false, true])(
    'is lowered to a total that drops below it (lowering fails: %s)',
    async (fails) => {
      const app = await withCard((goods) => goods + 3);
      if (fails) app.world.fail('PUT /egiftcard/redemption/update');
      // The cheaper delivery brings the total below the redeemed amount. If lowering works, the
      // card pays exactly the new total. If it fails, the amount stays at the full balance and the
      // card must not count as the payment method.
      await app.deliver();
      expect(app.select(selectPaymentMethodCode)).toBe(fails ? undefined : 'hps_payment');
      expect(app.select(selectAggregatedGiftCardInformation)?.hps_redeemed_amount).toBe(
        fails ? app.card.balance : totals(app).total,
      );
    },
  );

  test('that now covers the order does not keep the page from opening when it cannot be chosen', async () => {
    const app = await withCard((goods) => goods + 3);
    await app.request(applyShoppingCartCouponRequest('WELCOME10'));
    app.world.fail('PUT /cart/payment/method');
    await app.load();
    // One attempt in all: the load tries to choose the card, accepts the failure and still
    // resolves, without asking again.
    expect(app.world.requests('PUT /cart/payment/method')).toHaveLength(1);

    app.world.restore();
    await app.load();
    expect(app.select(selectPaymentMethodCode)).toBe('hps_payment');
  });

  test('leaves an order that her vouchers cover after it has paid a part', async () => {
    const app = await withCard(() => 5);
    // Put on the bag directly and large enough to cover the order. The next saved delivery has to
    // notice it and release the 5 that the eGift card had paid, leaving no credits.
    currentBag(app.world).vouchers = [{ code: 'PV-ALL', dinars: 100 }];
    await app.request(saveClickAndCollectStoreRequest(STORE));
    expect(currentBag(app.world).credits).toEqual({});
    // With nothing left to pay, the order goes through under the method `free`, and no payment
    // data of hers may be kept from before.
    await app.choose({ code: 'free' });
    expect(app.select(selectUserPaymentData)).toBeNull();
    await app.giveContact();
    await app.pay();
  });

  test.each([true, false])(
    'that she has refused stays off when the method in its place lapses (unticked: %s)',
    async (isUnticked) => {
      const app = await withCard((goods) => goods + 100);
      // She can refuse the card in two ways, by unticking it or simply by choosing cash instead.
      // Both have to be remembered.
      if (isUnticked) await app.request(removeEGiftCardRequest({ shouldUnlinkCard: false }));
      await app.choose(CASH_METHOD);
      // Collection drops the cash method. The card could cover the order, but it must not step in
      // by itself, so no method and no credit remain.
      await app.request(saveClickAndCollectStoreRequest(STORE));
      expect(app.select(selectUserCheckoutPaymentMethodCode)).toBeNull();
      expect(currentBag(app.world).credits).toEqual({});
    },
  );

  test('that cannot take the place of another method leaves the delivery saved', async () => {
    const app = await withCard((goods) => goods + 3);
    await app.choose(newCard());
    app.world.fail('PUT /cart/payment/method');
    // The cheaper delivery lets the eGift card cover the order, so it would replace the new card.
    // That this fails must not undo the delivery or reject its request.
    await app.deliver();
    expect(app.select(selectShippingMethod)?.method_code).toBe('armx_s01');
  });
});

describe('points', () => {
  async function withPoints(dinars: number) {
    const app = await openCheckout({ customer: MEMBER, prepare: withoutOneTap });
    await app.deliver(EXPRESS);
    // The points can only be applied once the member's card is known, and that arrives after the
    // checkout has opened.
    await app.until(selectIlvoOstrelleIdentifier);
    await app.request(
      applyIlvoPointsRequest({
        redeemPoints: dinars * POINTS_PER_UNIT.kwt,
        identifierNo: cardNumberOf(1),
        convertedMoneyValue: dinars,
        currency: 'KWD',
      }),
    );
    // Puts the backend's credit beside the store's figure. A test that expects the same value
    // twice thereby also proves that the two have not drifted apart.
    const inPoints = () => [
      currentBag(app.world).credits.ilvo_payment ?? 0,
      app.select(selectSecureCheckoutIlvoCardTotals).ilvoPaymentTotal,
    ];
    expect(inPoints()).toEqual([dinars, dinars]);
    return { ...app, inPoints };
  }

  test('never pay more than the order costs after a cheaper delivery', async () => {
    // The amount fits the total with express delivery but exceeds it with the standard one. The
    // points are then taken off entirely, down to 0, and not trimmed to the new total.
    const app = await withPoints(33.5);
    await app.deliver();
    expect(app.inPoints()).toEqual([0, 0]);
  });

  test('leave only the rest for an eGift card to pay', async () => {
    const app = await withPoints(7.5);
    const rest = totals(app).total - 7.5;
    expect(app.select(selectSecureCheckoutFinalPrice)).toBe(String(rest));
  });

  test('that an earlier visit left are taken off, though her record has expired', async () => {
    const app = await withPoints(10);
    // Clears the member's record from the store while the bag still holds the credit of 10. The
    // load has to remove it on both sides without that record.
    await app.dispatch(resetIlvoOstrelleInfo());
    await app.load();
    expect(app.inPoints()).toEqual([0, 0]);
  });
});

test('a failed switch of programmes shows what it has taken off all the same', async () => {
  const app = await openCheckout({ customer: MEMBER });
  // The total before any voucher. It falls by 3 with the reward and must be back at this figure at
  // the end.
  const { total } = totals(app);
  await app.request(applyBenefitsRequest({ vouchers: [VOUCHERS.reward.code] }));
  await app.request(fetchShoppingCartRequest());
  await app.load();
  expect(totals(app).total).toBe(total - 3);

  // The switch takes the vouchers off before it asks for the new programme, and this last request
  // fails. The store must show the total without them although the action rejects.
  app.world.fail('POST /customer/loyalty/set-loyalty-card', { once: true });
  const switched = app.request(setLoyaltyProgramRequest({ programCode: LoyaltyPrograms.Ilvo }));
  await expect(switched).rejects.toMatchObject({ status: 500 });
  expect(totals(app).total).toBe(total);
});

test('a top-up’s contact is kept open when it cannot be saved', async () => {
  const app = await openCheckout();
  await app.topUp(GIFT_CARD_NUMBERS.small);
  // The contact of a top-up is saved through the billing route. After the failure the same step
  // has to be possible again.
  app.world.fail('PUT /cart/billing', { once: true });
  await expect(app.giveContact()).rejects.toMatchObject({ status: 500 });

  await app.giveContact();
  expect(app.select(selectIsContactInformationFulfilled)).toBe(true);
});

test('an address that nothing is delivered to has no methods', async () => {
  const app = await openCheckout();
  // The backend says null where there are no methods. The selector must turn this into an empty
  // list.
  app.world.answer(ESTIMATE, { shipping_methods: null });
  await app.request(fetchShippingMethodsRequest(ADDRESS));
  expect(app.select(selectHomeDeliveryShippingMethodsList)).toEqual([]);
});

test('the methods of another address do not come after those asked for last', async () => {
  const app = await openCheckout();
  const release = app.world.hold('POST /cart/shipping-methods/estimate', { once: true });
  // Only the standard service reaches an address that is not complete.
  await app.dispatch(fetchShippingMethodsRequest({ country_id: 'KW' }));
  // The first request has to be on its way before the second starts. Otherwise the fault with
  // `once` could hit the second one instead.
  await app.until(() => app.world.requests('POST /cart/shipping-methods/estimate').length > 0);
  await app.request(fetchShippingMethodsRequest(ADDRESS));
  const methods = app.select(selectHomeDeliveryShippingMethodsList);
  release();
  // Gives the late answer time to arrive before the list is compared.
  await app.load();
  // The incomplete address would give a single method, so a longer list proves that the two
  // answers can be told apart.
  expect(methods.length).toBeGreaterThan(1);
  expect(app.select(selectHomeDeliveryShippingMethodsList)).toEqual(methods);
});

test('a deleted card pays no more', async () => {
  const app = await openCheckout({ customer: MEMBER });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  await app.deliver();
  const [card] = app.select(selectUserSavedPaymentMethods);
  if (!card) throw new Error('She has no saved card');
  await app.choose(toSavedCardSelection(card));
  // Checks that the saved card really was the method in use, so that the null after deleting it
  // means something.
  expect(app.select(selectUserCheckoutPaymentMethodCode)).toBe('checkout_com_upapi_vault');

  await app.request(deletePaymentMethodRequest(card));
  expect(app.select(selectUserCheckoutPaymentMethodCode)).toBeNull();
});

test('after a lost answer to another choice, the former card is no longer named', async () => {
  const app = await openCheckout({ customer: MEMBER });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  await app.deliver();
  // A method has to be in place first, as the test is about whether it is still named afterwards.
  await app.choose(newCard());
  const [card] = app.select(selectUserSavedPaymentMethods);
  if (!card) throw new Error('She has no saved card');

  app.world.loseAnswer('PUT /cart/payment/method', { once: true });
  // With the answer lost, the app cannot know which of the two cards the backend now holds. It
  // names neither.
  await expect(app.choose(toSavedCardSelection(card))).rejects.toMatchObject({ status: -1 });
  expect(app.select(selectUserCheckoutPaymentMethodCode)).toBeNull();
});

test('the instalment providers are offered within their limits only', async () => {
  const app = await openCheckout({ market: 'are' });
  await app.until(selectIsTamaraAvailable);
  await app.until(selectIsPostpayAvailable);
  // Serves as a valid cart of which only the total is replaced, so no other condition changes
  // between the passes.
  const held = await injectNetworkService().getCartInfo();

  // Both limits are inclusive: 20 and 5000 are offered, while one hundredth below or above is not.
  // The two providers have to agree at each point.
  for (const [base_grand_total, isOffered] of [
    [19.99, false],
    [20, true],
    [5000, true],
    [5000.01, false],
  ] as const) {
    await app.dispatch(
      setAggregatedInformation({ ...held, totals: { ...held.totals, base_grand_total } }),
    );
    const offered = [selectIsTamaraAvailable, selectIsPostpayAvailable].map(app.select);
    expect(offered).toEqual([isOffered, isOffered]);
  }
});

test('money is free of binary noise', async () => {
  const app = await openCheckout();
  const held = await injectNetworkService().getCartInfo();
  const total_segments = [{ code: 'surcharge', value: 0.1 }];
  await app.dispatch(
    setAggregatedInformation({
      ...held,
      totals: { ...held.totals, base_grand_total: 10.3, total_segments },
    }),
  );
  // The final price is the total less the surcharge. In binary arithmetic 10.3 - 0.1 gives
  // 10.200000000000001, so the result has to be rounded before it becomes text.
  expect(app.select(selectSecureCheckoutFinalPrice)).toBe('10.2');
  expect(app.select(selectTotalConvertedToPoints)).toBe('0');
  // Multiplying 0.29 by 100 gives 28.999999999999996, which a plain floor would turn into 0.28.
  expect(floorToHundredths(29 / 100)).toBe(0.29);
});

test('an Ilvo member is known at the checkout, though no other page has loaded her card', async () => {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  await app.until(selectIlvoOstrelleIdentifier);
  expect(app.select(selectIlvoOstrelleIdentifier)).toMatch(/^4111/);
});

test('a delivery that follows a slow contact does not take it back', async () => {
  const { world, ...app } = await openCheckout();
  await app.deliver();
  await app.giveContact();
  // Earlier steps have already used this route, so the wait below compares with their number and
  // not with zero.
  const before = world.requests('PUT /cart/shipping').length;
  // The backend carries the save out at once and only its answer is held back. The delivery thus
  // starts while the app still takes the contact for unsaved.
  const answer = world.hold('PUT /cart/shipping', { once: true, isCarriedOut: true });
  await app.dispatch(saveContactInformationRequest({ ...CONTACT, firstName: 'Huda' }));
  await app.until(() => world.requests('PUT /cart/shipping').length > before);
  const delivery = app.deliver();
  // The delivery must be under way before the contact's answer is let through, or the two would
  // not overlap.
  await app.until(selectIsRequestLoading(saveShippingInformationRequest));
  answer();
  await delivery;
  await app.until((state) => !selectIsRequestLoading(saveContactInformationRequest)(state));

  // Reads the cart back, so that the check covers what the backend kept and not just the store's
  // own copy.
  await app.load();
  expect(app.select(selectAggregatedContactInformation)).toMatchObject({ firstName: 'Huda' });
});

test('a slow load of the page does not take back a contact that is saved meanwhile', async () => {
  const app = await openCheckout();
  await app.deliver();
  await app.giveContact();
  const reads = app.world.requests('GET /cart/aggregated').length;
  // The answer is made up now, with the old name in it, and delivered later. It is therefore
  // outdated by the time it arrives.
  const answer = app.world.hold('GET /cart/aggregated', { once: true, isCarriedOut: true });
  const loading = app.load();
  await app.until(() => app.world.requests('GET /cart/aggregated').length > reads);

  // Saved while the load is still open. When the older answer comes in, it must not overwrite this
  // name.
  await app.request(saveContactInformationRequest({ ...CONTACT, firstName: 'Huda' }));
  answer();
  await loading;
  expect(app.select(selectAggregatedContactInformation)).toMatchObject({ firstName: 'Huda' });
});

test('the delivery of her last order does not replace the one that she chose for this', async () => {
  // Filled in by `prepare` with the function that lifts the fault, so that the test can end it
  // after the checkout has opened.
  let mend = () => {};
  const app = await openCheckout({
    customer: demoSignIns.frequent.email,
    // With the estimate failing, her last delivery cannot be filled in while the checkout opens.
    // That leaves it to the load below, whose timing the test controls.
    prepare: (world) => (mend = world.fail(ESTIMATE, { status: 500 })),
  });
  mend();
  const fillIn = app.world.hold('PUT /cart/shipping', { once: true, isCarriedOut: true });
  const loading = app.load();
  // Waits for the automatic save of the last delivery. Counting from zero relies on no delivery
  // having been sent during the opening.
  await app.until(() => app.world.requests('PUT /cart/shipping').length > 0);
  // Her own choice is made while the automatic one is still waiting for its answer. The late
  // answer must not win over it.
  await app.deliver(EXPRESS);
  fillIn();
  await loading;
  expect(app.select(selectShippingMethod)).toMatchObject({ method_code: EXPRESS });

  // A further load shows that the backend holds her choice as well, and that the last order is not
  // filled in again.
  await app.load();
  expect(app.select(selectShippingMethod)).toMatchObject({ method_code: EXPRESS });
});
