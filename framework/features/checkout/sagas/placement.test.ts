/*
 * Runs the checkout against a simulated server and device, and judges it by what reached them:
 * requests, orders, charges, analytics events and wallet sheets. A test usually opens a checkout
 * that is ready to pay, then changes the server's cart directly or holds, spoils or replaces an
 * answer, and presses pay. Holding an answer is how the tests put other actions in the middle of a
 * placement. Most of the cases guard one rule: whatever goes wrong, an order is made and charged
 * at most once, for the total that the page showed.
 */
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { getErrorTexts } from '@framework/core/requests/errorTexts';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { selectUserPaymentData } from '@framework/core/user/selectors';
import {
  applyShoppingCartCouponRequest,
  fetchFreeDeliveryDataRequest,
  fetchShoppingCartRequest,
} from '@framework/features/bag/model/actions';
import {
  selectOutOfStockProductSkus,
  selectShoppingCartItemsCount,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';
import { eGiftUpdateTotalsSaga } from '@framework/features/egift/sagas/redemption';
import { fetchOstrelleInfoSuccess } from '@framework/features/ilvo/model/actions';
import { selectPreservedOrderDataById } from '@framework/features/order-confirmation/model/preservedOrders';
import {
  selectOrderConfirmation,
  selectOrderConfirmationData,
} from '@framework/features/order-confirmation/model/selectors';
import type { PaymentMethodRequestData } from '@framework/features/payments/model/types';
import { injectLocaleService, injectNetworkService } from '@framework/services/inject';
import { currentBag, type Cart } from '@sandbox/data/cart/carts.ts';
import { COUPONS } from '@sandbox/data/cart/coupons.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { grandTotalOf } from '@sandbox/data/cart/totals.ts';
import { setStock } from '@sandbox/data/catalogue/stock.ts';
import { finishPayment } from '@sandbox/data/checkout/placement.ts';
import { checkoutOf, contactOf } from '@sandbox/data/checkout/state.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS } from '@sandbox/data/giftCards.ts';
import { chargesOf, encryptedIdOf, ordersOf } from '@sandbox/data/orders/orders.ts';
import { World } from '@sandbox/world/World.ts';
import { ADDRESS, newCard, openCheckout, PYJAMAS } from '@test/checkout';
import { nativeWallet } from '@test/kitMocks/wallet';
import { actAs, device } from '@test/kits';
import { waitFor } from '@testing-library/react-native';

import {
  fetchAggregatedInformationRequest,
  fetchOrderRequest,
  fetchSetAppleTokenRequest,
  fetchSetBillingAddressRequest,
  leavePaymentPageRequest,
  placeOrderRequest,
} from '../model/actions';
import { selectSecureCheckoutIlvoCardTotals } from '../model/selectors/loyalty';
import { selectPaymentMethods } from '../model/selectors/paymentMethods';
import { selectIsOrderSummarySectionVisible } from '../model/selectors/sections';
import { selectSecureCheckoutTransformedTotals } from '../model/selectors/totals';

/**
 * Method and path together are how the simulated server names a route, whether to hold it, spoil
 * it or count its requests.
 */
const PLACE = 'POST /customer/order/place';
const KNET = { code: 'checkout_com_upapi_knet' } as const;
/**
 * A function, because the events keep arriving during a test and each check needs the present
 * list.
 */
const purchases = () => device.sent.firebase.events.filter(({ name }) => name === 'purchase');

/**
 * Takes the checkout to the point where only the press to pay is left. The added tally counts
 * orders and charges: [1, 1] is one order charged once, [1, 0] an order without a charge.
 */
async function readyToPay(
  method: PaymentMethodRequestData = newCard(),
  options?: Parameters<typeof openCheckout>[0],
) {
  const app = await openCheckout(options);
  await app.deliver();
  await app.giveContact();
  await app.choose(method);
  return { ...app, tally: () => [ordersOf(app.world).length, chargesOf(app.world).length] };
}

test.each([
  ['kwt', 2],
  ['sau', 1],
] as const)(
  'repeated presses in %s make one order, one charge and one purchase, on API %d',
  async (market, apiVersion) => {
    const app = await readyToPay(newCard(), { market });
    const { total } = app.select(selectSecureCheckoutTransformedTotals);
    // The placement stays unanswered until release is called, so the presses below all fall while
    // the first is under way.
    const release = app.world.hold(PLACE);
    // Its answer reports her anew, with this order among her earlier ones.
    app.world.hold('PUT /auth/token');
    // The third press is the wallet's. The root saga watches both requests in one takeLeading
    // lane, so it is dropped just like the second press.
    for (const press of [placeOrderRequest, placeOrderRequest, fetchSetAppleTokenRequest])
      await app.dispatch(press());
    release();
    await app.until(selectOrderConfirmation);

    // Matching against an array also checks its length, so a second placement would fail here.
    expect(app.world.requests(PLACE)).toMatchObject([{ apiVersion }]);
    expect(chargesOf(app.world)).toMatchObject([{ amount: total }]);
    // A dropped press must not leave its request looking busy for good.
    expect(app.select(selectIsRequestLoading(fetchSetAppleTokenRequest()))).toBe(false);
    expect(app.select(selectShoppingCartItemsCount)).toBe(0);
    expect(app.select(selectUserPaymentData)).toBeNull();
    const { orderId = '', paymentData } = app.select(selectOrderConfirmationData);
    expect(paymentData).toMatchObject({
      totalPaid: total,
      paymentMethod: { type: ['credit'], icons: ['Visa'], maskedCC: '4242' },
    });

    // The event may follow the confirmation a little later, hence the wait.
    await waitFor(() => expect(purchases()).toHaveLength(1));
    expect(device.sent.firebase.userProperties).toMatchObject({ customer_type: 'new' });
    // Reading the same order again must not report a second purchase.
    await app.request(fetchOrderRequest({ orderId }));
    expect(purchases()).toHaveLength(1);
    expect(
      app.select((state) => selectPreservedOrderDataById(state, orderId))?.selectedPaymentMethod
        ?.icon,
    ).toBe('Visa');

    // Looks through each recorded request as a whole, so the card number is found wherever it
    // stands. Only the request for a card token may carry it.
    const withNumber = app.world
      .requests()
      .filter((request) => JSON.stringify(request).includes('4242424242424242'));
    expect(withNumber.map(({ path }) => path)).toEqual(['/card-gateway/tokens']);
  },
);

// Each fault lasts for one request, so the second payment meets a server that answers normally.
test.each([
  ['is lost', (world: World) => world.loseAnswer(PLACE, { once: true })],
  ['times out', (world: World) => world.fail(PLACE, { status: 504, once: true })],
  ['is empty', (world: World) => world.answer(PLACE, {}, { once: true })],
])(
  'when the answer %s the shopper is told to check, and paying again charges once',
  async (_, spoil) => {
    const app = await readyToPay();
    spoil(app.world);
    // Turns the rejection into a value, so that its text can be examined.
    const error = await app.pay().catch((failure: unknown) => failure);

    expect(getErrorTexts(error, 'secureCheckout', injectLocaleService()).text).toMatch(
      /before paying again/,
    );
    // After an unclear answer the app does not send the placement again on its own.
    expect(app.world.requests(PLACE)).toHaveLength(1);
    // Whether this try resolves or rejects is left open. What counts is that both tries together
    // leave one order and one charge.
    await app.pay().catch(() => {});
    expect(app.tally()).toEqual([1, 1]);
  },
);

test('another total than the page shows is not charged, and the next press pays the new one', async () => {
  const app = await readyToPay();
  // Goes straight into the server's cart, so the page still shows the former total.
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await expect(app.pay()).rejects.toMatchObject({ error_code: 'ERROR_TOTAL_HAS_CHANGED' });
  // The refusal comes before any placement is sent, so there is nothing to undo.
  expect(app.world.requests(PLACE)).toHaveLength(0);

  // The total may be read only when the checkout is no longer loading, or it could still be the
  // former one.
  await app.until((state) => !selectIsRequestLoading(fetchAggregatedInformationRequest)(state));
  const { total } = app.select(selectSecureCheckoutTransformedTotals);
  await app.pay();
  expect(chargesOf(app.world)).toMatchObject([{ amount: total }]);
});

// Each change is made on the server behind the page and leaves the price alone, so comparing
// totals would not reveal it.
test.each<[string, (cart: Cart) => unknown]>([
  ['address', (cart) => Object.assign(contactOf(cart), { street: ['Palm Street'] })],
  ['payment method', (cart) => (checkoutOf(cart).method = 'cashondelivery')],
  ['cart', (cart) => (cart.id += 1)],
])('another %s than the page shows is not ordered, though it costs the same', async (_, change) => {
  const app = await readyToPay(KNET);
  change(currentBag(app.world));
  await expect(app.pay()).rejects.toMatchObject({ error_code: 'ERROR_ORDER_HAS_CHANGED' });
  expect(app.world.requests(PLACE)).toHaveLength(0);

  await app.until((state) => !selectIsRequestLoading(fetchAggregatedInformationRequest)(state));
  // Must not reject, since the page has by now loaded the changed order.
  await app.pay();
});

test('an answer that only words the order otherwise does not stop it', async () => {
  const app = await readyToPay();
  const { cart, totals } = await injectNetworkService().getCartInfo();
  // Only the text of each sku differs: "A1" would become "A1 KW". The other fields of the line and
  // the totals stay as the server gave them.
  const items = cart.items?.map((line) => ({ ...line, sku: `${line.sku} KW` }));
  app.world.answer('GET /cart', { cart: { ...cart, items }, totals });
  await app.pay();
  expect(app.tally()).toEqual([1, 1]);
});

test('a change to the cart waits while the order is on its way', async () => {
  const app = await readyToPay();
  const { total } = app.select(selectSecureCheckoutTransformedTotals);
  const release = app.world.hold(PLACE);
  await app.dispatch(placeOrderRequest());
  // From here on the placement has reached the server and waits there, so the coupon below surely
  // comes in the middle of it.
  await app.until(() => app.world.requests(PLACE).length);

  await app.dispatch(applyShoppingCartCouponRequest(COUPONS.valid.code));
  // This request runs to its end while the placement is held. The coupon has thus had time to go
  // out, which gives the zero below its meaning.
  await app.request(fetchFreeDeliveryDataRequest());
  expect(app.world.requests('PUT /cart/coupon/:code')).toHaveLength(0);
  release();
  await app.until(() => app.world.requests('PUT /cart/coupon/:code').length);
  // The charge is for the total from before the coupon.
  expect(chargesOf(app.world)).toMatchObject([{ amount: total }]);
});

test('the bag of an order does not come back with an answer from before it', async () => {
  const app = await readyToPay();
  // A copy of the bag while it is still full, served further down as the outdated answer.
  const before = await injectNetworkService().getShoppingCart();
  const placeOrder = app.world.hold(PLACE);
  await app.dispatch(placeOrderRequest());
  await app.until(() => app.world.requests(PLACE).length);

  // The order of events matters: the bag is asked for before the order is done, and its answer is
  // let go only after the bag has been emptied.
  const readBag = app.world.hold('GET /cart/details', { once: true });
  app.world.answer('GET /cart/details', before, { once: true });
  await app.dispatch(fetchShoppingCartRequest());
  placeOrder();
  await app.until((state) => selectShoppingCartItemsCount(state) === 0);
  readBag();
  // Without this wait the check could pass before the late answer had been handled.
  await app.until((state) => !selectIsRequestLoading(fetchShoppingCartRequest)(state));
  expect(app.select(selectShoppingCartItemsCount)).toBe(0);
});

test('a token that expires at the placement still gives one order', async () => {
  const app = await readyToPay();
  const release = app.world.hold(PLACE);
  await app.dispatch(placeOrderRequest());
  await app.until(() => app.world.requests(PLACE).length);
  // The tokens lapse between the sending of the placement and its answer. Whatever the app then
  // sends again must add neither an order nor a charge.
  app.world.expireAccessTokens();
  release();
  await app.until(selectOrderConfirmation);
  expect(app.tally()).toEqual([1, 1]);
});

test.each([
  ['a provider', KNET],
  ['3-D Secure', newCard('challenged')],
])('a redirect to %s keeps the bag and locks the cart until the page ends', async (_, method) => {
  const app = await readyToPay(method);
  async function pay() {
    const answer = await app.pay();
    expect(answer).toMatchObject({
      nextStep: { screen: 'externalPaymentMethods', params: { paymentMethod: method.code } },
    });
    // Picks the payment's id out of the answer, wherever the page's address stands in it:
    // "/pay/ab-12" gives "ab-12", and no match gives an empty string.
    return /\/pay\/([\w-]+)/.exec(JSON.stringify(answer))?.[1] ?? '';
  }
  const first = await pay();
  // The first page is still open, so this press is refused without a second placement, and the
  // count below stays at one.
  await expect(app.pay()).rejects.toMatchObject({ error_code: 'ERROR_CART_IS_LOCKED' });
  expect(app.world.requests(PLACE)).toHaveLength(1);
  expect(app.select(selectShoppingCartItemsCount)).toBe(1);
  expect(purchases()).toEqual([]);

  // The first payment ends unpaid, which frees the cart. The next call of pay then gets an id of
  // its own, and that payment is approved.
  finishPayment(app.world, first, false);
  const orderId = finishPayment(app.world, await pay(), true) ?? '';
  // The request takes the encrypted id, while finishPayment gives the plain one.
  await app.request(fetchOrderRequest({ orderId: encryptedIdOf(orderId) }));
  expect(app.tally()).toEqual([1, 1]);
  expect(app.select(selectShoppingCartItemsCount)).toBe(0);
});

/** Leaves the provider's page, and gives the error that the shopper is told of, if any. */
async function leaveProvider(app: Awaited<ReturnType<typeof openCheckout>>, isApproved: boolean) {
  // Taken before paying, so that it names the cart being paid for, whatever the store holds
  // afterwards.
  const cartToken = app.select(selectShoppingCartToken);
  const id = /\/pay\/([\w-]+)/.exec(JSON.stringify(await app.pay()))?.[1] ?? '';
  finishPayment(app.world, id, isApproved);
  return app.request(leavePaymentPageRequest(cartToken)).catch((error: unknown) => error);
}

test.each([
  ['was made', true],
  ['took her cart away', true],
  ['was declined', false],
])(
  'finds out that a payment %s though she left its page before it said so',
  async (end, isPaid) => {
    const app = await readyToPay(KNET);
    if (end === 'took her cart away')
      app.world.fail('GET /cart', {
        status: 404,
        error_code: 'ERROR_CART_NOT_FOUND',
        // The cart can be read until the order exists and is not found from then on, so the app
        // has to learn of the payment without it.
        when: () => ordersOf(app.world).length > 0,
      });
    const error = await leaveProvider(app, isPaid);
    // The error is expected exactly when the payment was made: it tells the shopper that an order
    // may exist. A declined payment must not raise it.
    expect(hasErrorCode(error, 'ERROR_ORDER_OUTCOME_UNKNOWN')).toBe(isPaid);
  },
);

test('tells of it also when she has tried to pay again before the provider was done', async () => {
  const app = await readyToPay(KNET);
  const id = /\/pay\/([\w-]+)/.exec(JSON.stringify(await app.pay()))?.[1] ?? '';
  // Not awaited yet, so that it is still following the payment while the second press is refused
  // and the provider finishes.
  const outcome = app.request(leavePaymentPageRequest(null)).catch((error: unknown) => error);
  await expect(app.pay()).rejects.toMatchObject({ error_code: 'ERROR_CART_IS_LOCKED' });
  finishPayment(app.world, id, true);
  expect(await outcome).toMatchObject({ error_code: 'ERROR_ORDER_OUTCOME_UNKNOWN' });
});

test('tells of a top-up that was paid so, although its cart is gone by then', async () => {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  await app.topUp(GIFT_CARD_NUMBERS.small);
  await app.request(fetchSetBillingAddressRequest({ addressData: ADDRESS }));
  await app.choose(KNET);
  const outcome = { error_code: 'ERROR_ORDER_OUTCOME_UNKNOWN' };
  expect(await leaveProvider(app, true)).toMatchObject(outcome);
  // A further press gets the same error instead of starting another payment.
  await expect(app.pay()).rejects.toMatchObject(outcome);
});

test('a sold-out item is marked and a decline keeps the choices; a second try succeeds', async () => {
  const app = await readyToPay(newCard('declined'));
  // Two obstacles at once: the item is sold out and the card would be declined. The first refusal
  // is about stock, and the card's turn comes when the item is back.
  setStock(app.world, PYJAMAS, 0);
  await expect(app.pay()).rejects.toMatchObject({ status: 400 });
  expect(app.select(selectOutOfStockProductSkus)).toEqual([PYJAMAS]);

  setStock(app.world, PYJAMAS, 5);
  await expect(app.pay()).rejects.toMatchObject({ error_code: 'ERROR_TRANSACTION_CANT_BE_DONE' });
  // The decline leaves the section open, so the shopper can pick another card without going
  // through the steps again.
  expect(app.select(selectIsOrderSummarySectionVisible)).toBe(true);
  await waitFor(() =>
    expect(device.sent.firebase.events.map(({ name }) => name)).toContain(
      'e_error_transactiondeclined',
    ),
  );

  await app.choose(newCard());
  expect(await app.pay()).toMatchObject({ nextStep: { screen: 'orderConfirmation' } });
  // The two failed tries have left no order and no charge behind.
  expect(app.tally()).toEqual([1, 1]);
});

test('the wallet pays what its sheet said, and a closed sheet or a missing wallet ends the request', async () => {
  const code = 'checkout_com_upapi_applepay';
  // The device has to act as iOS before the checkout opens, or the wallet would not be among the
  // methods.
  const app = await readyToPay({ code }, { prepare: () => actAs('ios') });
  const pay = () => app.request(fetchSetAppleTokenRequest());
  const isOffered = () => app.select(selectPaymentMethods).some((method) => method.code === code);
  expect(isOffered()).toBe(true);

  // The wallet goes missing after its method was listed, so the press itself has to fail. The
  // method leaves the list only when the checkout is loaded again.
  Object.assign(device.wallet, { canMakePayments: false });
  await expect(pay()).rejects.toThrow('no payment data');
  await app.load();
  expect(isOffered()).toBe(false);

  Object.assign(device.wallet, { canMakePayments: true, prompt: 'cancel' });
  await expect(pay()).rejects.toThrow('AbortError');

  Object.assign(device.wallet, { prompt: 'accept' });
  // Kept so that the replacement below can still open the sheet after it has changed the cart.
  const { show } = nativeWallet;
  jest.spyOn(nativeWallet, 'show').mockImplementationOnce((...sheet) => {
    // The cart grows just as the sheet opens, so the shopper accepts a total that no longer holds.
    putInCart(app.world, currentBag(app.world), PYJAMAS);
    return show(...sheet);
  });
  await expect(pay()).rejects.toMatchObject({ error_code: 'ERROR_TOTAL_HAS_CHANGED' });
  // The sheet was accepted, yet it has to close as failed because nothing was charged.
  expect(device.sent.walletSheets.at(-1)?.result).toBe('fail');

  await app.until((state) => !selectIsRequestLoading(fetchAggregatedInformationRequest)(state));
  await pay();
  await app.until(selectOrderConfirmation);
  expect(device.sent.walletSheets.at(-1)?.result).toBe('success');
  expect(app.tally()).toEqual([1, 1]);
});

describe('Ilvo points that cover the order', () => {
  async function withPoints() {
    const app = await readyToPay();
    const cart = currentBag(app.world);
    // The credit equals the whole total, so nothing is left for the card that readyToPay chose.
    cart.credits.ilvo_payment = grandTotalOf(cart);
    checkoutOf(cart).loyalty = { program: 'ilvo', cardNumber: '77' };
    // A delete expression gives true, so this serves as a condition that holds and also takes the
    // points off the cart when the redeem request comes.
    const when = () => delete cart.credits.ilvo_payment;
    app.world.answer('POST /customer/loyalty/ilvo/77/redeem-points', {}, { when });
    await app.dispatch(
      fetchOstrelleInfoSuccess({ ostrelle_identifier_number: '77', shouldCacheOSTRELLEInfo: true }),
    );
    // The cart was changed directly on the server, so the store has to catch up before it can know
    // of the points.
    await app.run(eGiftUpdateTotalsSaga);
    return app;
  }

  test('become the method, and no card is charged', async () => {
    const app = await withPoints();
    expect(await app.pay()).toMatchObject({ nextStep: { screen: 'orderConfirmation' } });
    // This is the saving done by settlePaymentByPoints, and it must happen once.
    expect(
      app.world.requests('PUT /cart/payment/method/loyalty?payment_method=ilvo_payment'),
    ).toHaveLength(1);
    expect(app.tally()).toEqual([1, 0]);
  });

  // Either step has to give the points back, so that the total for them falls from the full amount
  // to 0.
  test.each(['saving a method', 'opening the checkout again'])(
    'leave the totals on %s',
    async (step) => {
      const app = await withPoints();
      await (step === 'saving a method' ? app.choose(newCard()) : app.load());
      expect(app.select(selectSecureCheckoutIlvoCardTotals).ilvoPaymentTotal).toBe(0);
    },
  );
});
