/*
 * Drives checkout as a shopper would and checks what she sees, where navigation ends up and which
 * requests the simulated world received. Many cases start from openPage, which fills a bag and
 * saves each step before opening the page; others run a single hook on a chosen route. A case then
 * upsets the world (a held, failing or lost answer, sold-out stock, expired tokens) and acts on
 * the screen. Holds and failures have to be set before the press or dispatch they are meant to
 * meet, and a held answer stays pending until its release function is called. Request counts are
 * taken as a baseline first, since the set-up has already made requests of its own.
 */
import { navigationService } from '@framework/core/navigation/navigationService';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { fetchFormAddressesRequest } from '@framework/features/addresses/model/actions';
import { prepareContactInformationValidationScheme } from '@framework/features/addresses/model/validation';
import { verifyPhoneWithCodeSuccess } from '@framework/features/auth/model/actions';
import {
  applyShoppingCartCouponRequest,
  fetchShoppingCartRequest,
} from '@framework/features/bag/model/actions';
import {
  selectOutOfStockProductSkus,
  selectShoppingCartId,
} from '@framework/features/bag/model/selectors';
import {
  applyIlvoPointsRequest,
  fetchOstrelleInfoSuccess,
} from '@framework/features/ilvo/model/actions';
import { injectLinkingService } from '@framework/services/inject';
import { idleSnackbar } from '@framework/ui/hooks/idle';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { COUPONS } from '@sandbox/data/cart/coupons.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { setStock } from '@sandbox/data/catalogue/stock.ts';
import { giftCardsOf } from '@sandbox/data/giftCards.ts';
import { finishPayment } from '@sandbox/data/checkout/placement.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { cardNumberOf } from '@sandbox/data/ilvo.ts';
import { encryptedIdOf, ordersOf } from '@sandbox/data/orders/orders.ts';
import type { World } from '@sandbox/world/World.ts';
import { renderApp, startApp, type TestApp } from '@test/app';
import { ADDRESS, CONTACT, newCard, openCheckout, PYJAMAS } from '@test/checkout';
import { device, phone } from '@test/kits';
import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import * as actions from './model/actions';
import { selectAggregatedInformation } from './model/selectors/cart';
import { selectCurrentLoyaltyProgram } from './model/selectors/loyalty';

const PLACE = 'POST /customer/order/place';
const PAGE = 'secureCheckoutDeliveryMethod';
/**
 * Gives undefined while navigation has no state yet, which is why it can also serve as a condition
 * for app.until to wait on.
 */
const routeNames = () => navigationService.getCurrentStateData()?.routes.map(({ name }) => name);
/**
 * findByText waits for the text and rejects if several elements match, so presses can follow one
 * another across screens without separate waits, but the text must be unique at that moment.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Plays the payment provider sending the shopper back, by firing the WebView's navigation event
 * with a return address, such as the world's origin followed by "/?mobile3dstatus=false". Hidden
 * elements are included so that the WebView is found even when another screen covers it. The
 * default origin is the one that openPage configures for returns; pass another to play a foreign
 * page.
 */
const returnFromProvider = ({ world }: TestApp, query: string, origin = world.origin) =>
  fireEvent(
    screen.getByTestId('webView', { includeHiddenElements: true }),
    'navigationStateChange',
    { url: `${origin}/?${query}` },
  );

afterEach(() => {
  // openPage sets this global, so it has to be cleared or one case's return origin would carry
  // over into the next.
  globalThis.buildConfigOverrides = undefined;
});

/** The whole app on the checkout page, with everything filled in for KNET. */
async function openPage(customer?: string, prepare?: (world: World) => void) {
  // The customer and the world's preparation are passed on to renderApp, so a case can arrange
  // failures, holds or gift cards before the page is opened.
  const app = await renderApp({ customer, prepare });
  // The origin comes from the world, so it can be set only once the app has been rendered, yet it
  // must be in place before a payment returns.
  globalThis.buildConfigOverrides = { PAYMENT_RETURN_ORIGINS: app.world.origin };
  // The bag has to exist in the world before a line can be put into it, so this waits until the
  // app knows its cart id.
  await app.until(selectShoppingCartId);
  // This changes the world alone. The app learns of the line from the cart request that comes
  // first in the list below.
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  const method = { carrier_code: 'tervalodelivery', method_code: 'armx_s01' };
  // The requests run one after another, each awaited, because later steps build on earlier ones:
  // the bag is read first, delivery methods are listed before one is saved with the address, and
  // the contact and the way to pay follow.
  for (const request of [
    fetchShoppingCartRequest(),
    actions.fetchAggregatedInformationRequest({}),
    actions.fetchShippingMethodsRequest(ADDRESS),
    actions.saveShippingInformationRequest({ addressData: ADDRESS, method }),
    actions.saveContactInformationRequest(CONTACT),
    actions.savePaymentMethodInformationRequest({ code: 'checkout_com_upapi_knet' }),
  ])
    await app.request(request);
  // The guest's e-mail travels as a route parameter; two later cases check what becomes of it when
  // the page is returned to or loaded again.
  await act(() => navigationService.navigate(PAGE, { guestEmail: CONTACT.email }));
  await screen.findByText('Pay now');
  return app;
}

// Each row replaces part of a valid contact, and undefined means that the contact passes. The last
// row has a full number followed by letters, so it shows that trailing text is refused rather than
// cut off.
it.each([
  [{}, undefined],
  [{ firstName: 'a'.repeat(65) }, 'validation.pleaseProvideValidFirstName'],
  [{ mobile: '' }, 'validation.emptyMobile'],
  [{ mobile: '123' }, 'validation.invalidMobile'],
  [{ mobile: '51234567 abc' }, 'validation.invalidMobile'],
])('judges a contact with %j', async (change, message) => {
  // Both outcomes are turned into a value: undefined when validation resolves, the message when it
  // rejects. One comparison then serves the valid and the invalid rows.
  const fault = await prepareContactInformationValidationScheme('965')
    .validate({ ...CONTACT, ...change })
    .then(
      () => undefined,
      (error: Error) => error.message,
    );
  expect(fault).toBe(message);
});

it('says so when a guest’s e-mail cannot be checked', async () => {
  const app = await renderApp();
  await app.until(routeNames);
  app.world.fail('HEAD /customer', { status: 500 });
  await act(() => navigationService.navigate('secureCheckout'));
  await press('Guest Checkout');
  await type('Email', CONTACT.email);
  await press('Continue as guest');

  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  // The shopper is still on the sign-in step, so a failed check is not taken for permission to go
  // on as a guest.
  expect(routeNames()).toEqual(['bottomTab', 'secureCheckout']);
});

it('shows the chosen delivery on a page of its own, and leads on to its step', async () => {
  await openPage();
  await act(() => navigationService.navigate('deliveryOptions'));
  await press('Delivery Option');

  expect(routeNames()?.slice(-2)).toEqual(['deliveryOptions', 'shippingMethod']);
});

it('lets an eGift card that pays it all, but could not be chosen, be chosen again', async () => {
  const app = await openPage();
  const held = app.select(selectAggregatedInformation);
  if (!held) throw new Error('The page has no cart');
  // Takes the chosen method out of the payment and keeps its other fields. With no payment at all,
  // the result is an empty object.
  const { selected_payment_method: _, ...payment } = held.cart.payment ?? {};
  // Written straight into the app's store, so the world's cart is unchanged. It describes a gift
  // card that has redeemed 29.5 and left 0 to pay, while no method counts as selected.
  await app.dispatch(
    actions.setAggregatedInformation({
      cart: { ...held.cart, payment },
      totals: { ...held.totals, hps_redeemed_amount: 29.5, hps_payable_balance: 0 },
    }),
  );
  await press('Select your payment method');
  await press('Save');
  // Takes the last such request because openPage has already saved KNET. It is a function so that
  // waitFor reads the list afresh at each try.
  const saved = () => app.world.requests('PUT /cart/payment/method').at(-1)?.body;
  await waitFor(() => expect(saved()).toMatchObject({ payment_method: { code: 'hps_payment' } }));
});

it('places an order that her vouchers cover', async () => {
  const app = await openPage();
  const cart = currentBag(app.world);
  // The voucher and the free delivery exist only in the world until the aggregated information is
  // fetched again below.
  cart.vouchers = [{ code: 'PV-ALL', dinars: 100 }];
  const method = cart.delivery.shipping_addresses?.[0]?.method;
  Object.assign(method ?? {}, { method_code: 'free', price_incl_tax: 0 });
  await app.request(actions.fetchAggregatedInformationRequest({}));
  await screen.findByText('Select your payment method');
  // The way to pay that she had chosen no longer applies.
  expect(screen.queryByText('Pay now')).toBeNull();
  await press('Select your payment method');
  await press('Save');
  await press('Pay now');

  await waitFor(() => expect(routeNames()).toEqual(['bottomTab', 'orderConfirmation']));
});

it('says that another method will pay it all in place of an eGift card, which she can tick again', async () => {
  const app = await openPage(demoSignIns.member.email, (world) => {
    // The card must belong to the customer for the step to offer it to her, so it is linked by her
    // customer id while the world is prepared.
    giftCardsOf(world).large.linkedTo = world.findCustomer(demoSignIns.member.email)?.id;
  });
  const openStep = () => act(() => navigationService.navigate('secureCheckoutPaymentMethod'));
  // Ticking the card saves it and returns to the page without a press on Save. The world's credit
  // of 29.5 proves that the server took it, not just that the screen changed.
  const tickEGiftCard = async () => {
    await fireEvent.press(await screen.findByLabelText('eGift Card'));
    await waitFor(() => expect(routeNames()).toEqual(['bottomTab', PAGE]));
    expect(currentBag(app.world).credits.hps_payment).toBe(29.5);
  };
  await openStep();
  await tickEGiftCard();

  await openStep();
  await press('KNET');
  // The search is limited to the summary so that the wording and the amount are not matched
  // elsewhere on the step. The 29.5 is shown with three decimals, as 29.500.
  const summary = within(await screen.findByTestId('summary'));
  expect(await summary.findByText('Will be paid with KNET')).toBeTruthy();
  expect(summary.getByText(/29\.500/)).toBeTruthy();
  expect(screen.getByText('Can be paid with eGift Card')).toBeTruthy();
  // Ticking once more after KNET was picked must work just as it did the first time.
  await tickEGiftCard();
});

it('marks the address that the page shows among those of a first-time customer', async () => {
  // openPage would save an address itself. Here the page has to settle on one, so the bag is
  // filled by hand and no address is saved.
  const app = await renderApp({
    customer: demoSignIns.member.email,
    // Setting the length to 0 empties the world's own array in place, which makes a customer with
    // earlier orders a first-time one. The void keeps the callback from returning the assigned
    // number.
    prepare: (world) => void (ordersOf(world).length = 0),
  });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchShoppingCartRequest());
  await act(() => navigationService.navigate(PAGE));
  await screen.findByText('Standard Delivery');
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  await press('Delivery Address');

  await waitFor(() => expect(screen.getByRole('radio', { name: /^Gulf Road/ })).toBeChecked());
});

it('does not let one-tap checkout walk on after another screen’s load', async () => {
  const app = await openPage(demoSignIns.member.email);
  await act(() => navigationService.navigate('deliveryOptions'));
  await screen.findByText('Delivery Option');
  // Loads the checkout data while another screen lies on top. One-tap checkout must not take the
  // end of this load as its cue to navigate, so the stack has to stay as it is.
  await app.request(actions.fetchAggregatedInformationRequest({}));

  expect(routeNames()).toEqual(['bottomTab', PAGE, 'deliveryOptions']);
});

it('tells of a birthday gift that is redeemed over the page, and shows the new total', async () => {
  await openPage(demoSignIns.newMember.email);
  // Makes sure the reduced total is not on the page beforehand, so that finding 24.500 later can
  // only come from redeeming the gift.
  expect(screen.queryAllByText(/24\.500/)).toEqual([]);
  await press('Redeem it');

  expect(await screen.findByText('The bonus has been added to your bag!')).toBeTruthy();
  expect(await screen.findAllByText(/24\.500/)).not.toEqual([]);
});

it('stays on the page when a placement has no clear answer', async () => {
  const app = await openPage();
  // The placement goes unanswered once, so the app cannot tell whether an order exists. It must
  // tell the shopper something and keep her on the page.
  app.world.drop(PLACE, { once: true });
  await press('Pay now');
  await screen.findByTestId('checkoutSnackbar_snackbarContent');
  expect(routeNames()).toEqual(['bottomTab', PAGE]);
});

it.each<[string, (world: World) => void]>([
  ['a sold-out item', (world) => setStock(world, PYJAMAS, 0)],
  [
    'a guest whose session has ended, and her bag with it',
    (world) => {
      // Both kinds of token have to expire: with a valid refresh token the session could be
      // renewed and the bag would still be there.
      world.expireAccessTokens();
      world.expireRefreshTokens();
    },
  ],
])('opens the bag for %s, and says nothing over it', async (_, change) => {
  const app = await openPage();
  // The change comes after the page has loaded, so the app still shows a payable bag and finds out
  // when the order is placed.
  change(app.world);
  await press('Pay now');
  await waitFor(() => expect(routeNames()).toEqual(['bottomTab']));
  expect(screen.queryByTestId('appSnackbar_snackbarContent')).toBeNull();
});

it('says in the bag that something is sold out when the refusal does not name it', async () => {
  const app = await openPage();
  // The world's stock is untouched and the refusal carries just a code, so the general message has
  // to come from the code alone, with no product to point at.
  app.world.fail(PLACE, { error_code: 'ERROR_CART_ITEM_OUT_OF_STOCK' });
  await press('Pay now');
  expect(await screen.findByText('Some items in your bag are out of stock.')).toBeTruthy();
  expect(routeNames()).toEqual(['bottomTab']);
});

it('warns her at the next press when a payment was taken that its page called declined', async () => {
  const app = await openPage();
  await press('Pay now');
  const page = await screen.findByTestId('webView');
  // The payment's id is read from the address that the WebView was given: from ".../pay/ab-12" the
  // pattern takes "ab-12".
  const id = /\/pay\/([\w-]+)/.exec(JSON.stringify(page.props.source))?.[1] ?? '';
  // The payment is completed in the world before its page reports a refusal, so the two contradict
  // each other. The next press has to warn her and open no second payment page.
  finishPayment(app.world, id, true);
  await returnFromProvider(app, 'mobile3dstatus=false');
  await press('Pay now');

  expect(await screen.findByText(/may have gone through/)).toBeTruthy();
  expect(routeNames()).toEqual(['bottomTab', PAGE]);
});

it.each(['GET /customer/egift', 'GET /customer/payment/method'] as const)(
  'offers the ways to pay though “%s” fails, and reads it at another try',
  async (route) => {
    // Holds the function that world.fail returns for undoing the failure. It is filled in while
    // the world is prepared, so that the route already fails when the step reads it.
    let mend = () => {};
    await openPage(demoSignIns.member.email, (world) => {
      mend = world.fail(route);
    });
    await act(() => navigationService.navigate('secureCheckoutPaymentMethod'));
    await press('Credit or Debit Card');
    expect(await screen.findByText('Add Credit or Debit Card')).toBeTruthy();

    mend();
    await press('Try Again');
    await waitFor(() => expect(screen.queryByText('Try Again')).toBeNull());
  },
);

it('shows an error and no earlier order when the page cannot load', async () => {
  const app = await openPage();
  // Closes the checkout so that navigating to it again mounts and loads it afresh. The failure is
  // set after openPage, whose own load would otherwise use up the single failure.
  await act(() => navigationService.dispatch(StackActions.popToTop()));
  app.world.fail('GET /cart/aggregated', { once: true });
  await act(() => navigationService.navigate(PAGE));

  await screen.findByText('Try Again');
  // The earlier load left data in the store. Without this check, a stale order that could still be
  // paid might show behind the error.
  expect(screen.queryByText('Pay now')).toBeNull();
  await press('Try Again');
  await screen.findByText('Pay now');
});

it('loads once when it opens again, though her programme is set and the totals read meanwhile', async () => {
  const app = await openPage(demoSignIns.frequent.email);
  await act(() => navigationService.dispatch(StackActions.popToTop()));
  const count = (route: 'GET /cart/aggregated' | 'GET /cart') => app.world.requests(route).length;
  const [loads, reads] = [count('GET /cart/aggregated'), count('GET /cart')];
  // Keeps the page's load open while the cart is read and the loyalty programme is set. If either
  // of them started another load, the count would end at loads + 2 instead of loads + 1.
  const release = app.world.hold('GET /cart/aggregated');
  await act(() => navigationService.navigate(PAGE));
  await app.until(() => count('GET /cart') > reads);
  await app.until((state) => !selectIsRequestLoading(actions.setLoyaltyProgramRequest)(state));
  release();
  await screen.findByText('Pay now');
  expect(count('GET /cart/aggregated')).toBe(loads + 1);
});

// The route pattern names the case and is also the key for the hold, so it must match the request
// that the action in the same row sends.
it.each([
  ['PUT /cart/coupon/:code', applyShoppingCartCouponRequest(COUPONS.valid.code)],
  [
    'POST /customer/loyalty/ilvo/:card/redeem-points',
    applyIlvoPointsRequest({
      identifierNo: cardNumberOf(1),
      redeemPoints: 100,
      convertedMoneyValue: 1,
      currency: 'KWD',
    }),
  ],
] as const)('takes no payment while %s changes what is due', async (route, request) => {
  const app = await openPage(demoSignIns.member.email);
  const release = app.world.hold(route);
  // Dispatched rather than awaited as a request: the answer is held until the release below, so
  // waiting for the request to finish here would never end.
  await app.dispatch(request);
  await waitFor(() => expect(screen.getByTestId('payNowButton')).toBeDisabled());
  release();
  await waitFor(() => expect(screen.getByTestId('payNowButton')).toBeEnabled());
});

// What is held is a call made on the way, not the save itself: saving an address first asks for
// delivery methods, and saving a new card first asks the gateway for a token. The pay button has
// to stay disabled during these stages too.
it.each([
  [
    'POST /cart/shipping-methods/estimate',
    actions.saveDeliveryAddressRequest({ addressData: ADDRESS }),
  ],
  ['POST /card-gateway/tokens', actions.savePaymentMethodInformationRequest(newCard())],
] as const)('takes no payment while a step waits for %s', async (route, request) => {
  const app = await openPage(demoSignIns.member.email);
  const release = app.world.hold(route);
  await app.dispatch(request);
  await waitFor(() => expect(screen.getByTestId('payNowButton')).toBeDisabled());
  release();
  await waitFor(() => expect(screen.getByTestId('payNowButton')).toBeEnabled());
});

it('tells a shopper who has gone on that her order may have been placed, and reads her bag again', async () => {
  const app = await openPage();
  // The hold keeps the placement pending until the shopper has moved to her bag, and the lost
  // answer then takes effect at the release.
  const release = app.world.hold(PLACE);
  app.world.loseAnswer(PLACE, { once: true });
  await press('Pay now');
  await act(() => navigationService.dispatch(StackActions.popToTop()));
  await act(() => navigationService.navigate('shoppingCart'));
  await screen.findByTestId('filledShoppingCart');
  // Counted after the bag has shown itself and before the release, so the one extra read can be
  // put down to the lost answer.
  const reads = app.world.requests('GET /cart/details').length;
  release();

  expect(await screen.findByText(/may have gone through/)).toBeTruthy();
  expect(app.world.requests('GET /cart/details')).toHaveLength(reads + 1);
});

it('shows that she has ordered, though a link was to close the payment’s page', async () => {
  const app = await openPage();
  await press('Pay now');
  const page = await screen.findByTestId('webView');
  // The link arrives while the payment is open, which raises a question about leaving instead of
  // navigating at once.
  await act(() => injectLinkingService().handleUrl({ url: '/en/cart' }));
  const id = /\/pay\/([\w-]+)/.exec(JSON.stringify(page.props.source))?.[1] ?? '';
  // finishPayment returns the new order's id, and the return address carries it in encrypted form.
  const orderId = encryptedIdOf(finishPayment(app.world, id, true) ?? '');
  await returnFromProvider(app, `mobile3dstatus=true&encrypted_order_id_mobile=${orderId}`);
  await act(() => injectLinkingService().handleUrl({ url: '/en/faqs' }));
  // Answers the newest alert with its last button, after the order has been confirmed and the next
  // link opened. The confirmation has to remain beneath the linked page. With no alert, the
  // optional calls do nothing.
  await act(() => phone.alerts.at(-1)?.buttons?.at(-1)?.onPress?.());

  expect(routeNames()).toEqual(['bottomTab', 'orderConfirmation', 'faqs']);
});

it('believes a page elsewhere that an order is paid once the order has taken the cart', async () => {
  const app = await openPage();
  await press('Pay now');
  const page = await screen.findByTestId('webView');
  const id = /\/pay\/([\w-]+)/.exec(JSON.stringify(page.props.source))?.[1] ?? '';
  // The claim comes from an origin outside the configured ones, so it proves nothing by itself and
  // the app has to check it against the cart.
  const claim = (orderId = '1') =>
    returnFromProvider(
      app,
      `mobile3dstatus=true&encrypted_order_id_mobile=${encryptedIdOf(orderId)}`,
      'https://www.shop.example',
    );
  const readings = app.world.requests('GET /cart').length;
  await claim();
  // The count taken before the claim is also the index of the next reading. Waiting for its status
  // means that the app has its answer before the test concludes that the claim was not believed.
  await app.until(() => app.world.requests('GET /cart')[readings]?.status);
  expect(routeNames()).toEqual(['bottomTab', PAGE, 'externalPaymentMethods']);

  // Finishing the payment makes the order and takes the cart, so the same kind of claim is now
  // borne out when the cart is read.
  await claim(finishPayment(app.world, id, true));
  await waitFor(() => expect(routeNames()).toEqual(['bottomTab', 'orderConfirmation']));
});

it('asks again about leaving a payment when another alert has taken the question’s place', async () => {
  await openPage();
  await press('Pay now');
  await screen.findByTestId('webView');
  const followLink = () => act(() => injectLinkingService().handleUrl({ url: '/en/cart' }));
  await followLink();
  // The first question goes away without an answer. A second link must raise a new alert, so two
  // are expected; if the app still thought the question open, there would be one.
  await act(() => phone.alerts[0]?.onDismiss?.());
  await followLink();

  expect(phone.alerts).toHaveLength(2);
});

it('leads from a refused payment to the checkout that a link had closed', async () => {
  const app = await openPage();
  const release = app.world.hold(PLACE);
  await press('Pay now');
  // The checkout is closed while its placement is pending. The payment still opens at the release,
  // and its refusal then has to open the checkout anew, because there is none left to go back to.
  await act(() => navigationService.dispatch(StackActions.popToTop()));
  release();
  await screen.findByTestId('webView');
  await returnFromProvider(app, 'mobile3dstatus=false');

  await screen.findByText(/^Transaction has been declined/);
  expect(routeNames()).toEqual(['bottomTab', PAGE]);
});

it('tells a shopper who has gone on that her payment was refused', async () => {
  const app = await openPage();
  const release = app.world.hold(PLACE);
  // The failure and the hold apply to the same route: the refusal is decided now but reaches the
  // app only at the release, when she has left.
  app.world.fail(PLACE, { error_code: 'ERROR_INTERNAL_SERVER', once: true });
  await press('Pay now');
  await act(() => navigationService.dispatch(StackActions.popToTop()));
  release();

  expect(await screen.findByText('System error occurred.')).toBeTruthy();
});

it('shows a shopper who has gone on that she has ordered', async () => {
  const app = await openPage();
  // Replaces KNET with a card, for which the order is confirmed here without a visit to a payment
  // page.
  await app.request(actions.savePaymentMethodInformationRequest(newCard()));
  const release = app.world.hold(PLACE);
  await press('Pay now');
  await act(() => navigationService.dispatch(StackActions.popToTop()));
  release();

  await waitFor(() => expect(routeNames()).toEqual(['bottomTab', 'orderConfirmation']));
});

it('keeps what was typed when the contact cannot be saved, and returns without reloading the page', async () => {
  const app = await openPage();
  await press('Mona Ali');
  await type('First Name', 'Noura');
  expect(screen.queryByText(/ready to collect/)).toBeNull();
  // Set after openPage, which saves a contact through the same route and would fail there.
  app.world.fail('PUT /cart/shipping', { status: 400, error_code: 'ERROR_EMAIL_WRONG_FORMAT' });
  await press('Save');
  await screen.findByText('Email has a wrong format.');
  expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Noura');

  await act(() => navigationService.navigate(PAGE));
  // The navigation passes no parameters, so finding the first ones shows that the page already in
  // the stack was returned to and not opened anew.
  expect(navigationService.getCurrentRouteData().params).toEqual({ guestEmail: CONTACT.email });
});

it('opens the billing address on the fields at hand while they are read again', async () => {
  const app = await startApp();
  // Puts the form's fields into the store first. The second reading is then held, and the hook
  // must work from the stored fields without reporting that it is loading.
  await app.request(fetchFormAddressesRequest());
  const release = app.world.hold('GET /delivery/address/:country/form-inputs');
  const { result } = await app
    .onRoute('billingAddress', { deliveryAddressFormValues: {} })
    .renderHook('useBillingAddress');
  expect(result.current.getAddressFieldsDataLoading).toBe(false);
  // The form has all fields, although the cart knows none of them.
  expect(result.current.form.values).toHaveProperty('area.options');
  release();
});

it('keeps what she types in the contact when an earlier save of it is answered late', async () => {
  const app = await openPage();
  await press('Mona Ali');
  await type('First Name', 'Nora');
  const release = app.world.hold('PUT /cart/shipping');
  await press('Save');
  // Leaves the step while the save of "Nora" is pending, then opens it again and types "Noura".
  // The late answer belongs to the first visit and must not overwrite or close the second.
  await act(() => navigationService.dispatch(StackActions.pop()));
  await press('Mona Ali');
  await type('First Name', 'Noura');
  release();
  // Waits until the late answer has been handled; checking sooner would pass before anything could
  // overwrite the field.
  await app.until((state) => !selectIsRequestLoading(actions.saveContactInformationRequest)(state));
  expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Noura');
});

it('keeps the e-mail that a guest has changed when the page has to load again', async () => {
  const app = await openPage();
  await press('Mona Ali');
  await type('Email', 'noura@example.com');
  await press('Save');
  await waitFor(() => expect(routeNames()).toEqual(['bottomTab', PAGE]));
  // The page was opened with the guest's first e-mail as a parameter. Loading again must not bring
  // that one back over the address saved since.
  app.world.fail('GET /cart/aggregated', { once: true });
  await app.dispatch(actions.fetchAggregatedInformationRequest({}));
  await press('Try Again');

  expect(await screen.findByText('noura@example.com')).toBeTruthy();
});

it('leads to the bag from a store that she chooses for what has just sold out', async () => {
  const app = await openPage();
  setStock(app.world, PYJAMAS, 0);
  await act(() => navigationService.navigate('mapClickAndCollect', { storeCode: 'KW001' }));
  await press('Select store');
  await waitFor(() => expect(routeNames()).toEqual(['bottomTab']));
  // The sold-out product is also recorded in the store, so the bag can name it.
  expect(app.select(selectOutOfStockProductSkus)).toEqual([PYJAMAS]);
});

it('leaves a link’s page open when the delivery under it turns out to be sold out', async () => {
  const app = await openPage();
  setStock(app.world, PYJAMAS, 0);
  // The answer that reveals the sold-out item is held until the linked page lies on top. Normally
  // it leads to the bag, but here that would close a page she is reading.
  const release = app.world.hold('POST /cart/shipping-methods/estimate');
  await press('Delivery Option');
  await act(() => injectLinkingService().handleUrl({ url: '/en/faqs' }));
  release();
  await app.until((state) => !selectIsRequestLoading(actions.fetchShippingMethodsRequest)(state));
  expect(routeNames()).toEqual(['bottomTab', PAGE, 'shippingMethod', 'faqs']);
});

it('leaves a page open that she looks at while a step is saved under it', async () => {
  const app = await openPage();
  await press('Mona Ali');
  await type('First Name', 'Noura');
  const release = app.world.hold('PUT /cart/shipping');
  await press('Save');
  // Another page covers the contact before its save is answered. A save closes its own step only
  // when that step is in front, so the whole stack has to stay.
  await act(() => navigationService.navigate('helpSupport'));
  release();
  await app.until((state) => !selectIsRequestLoading(actions.saveContactInformationRequest)(state));
  expect(routeNames()).toEqual(['bottomTab', PAGE, 'contactInformation', 'helpSupport']);
});

it.each([
  ['secureCheckoutPaymentMethod', undefined],
  [
    'secureCheckoutAddPaymentCard',
    { shouldReturnToCheckout: true, formInitialValues: newCard().data },
  ],
] as const)(
  'closes %s on her return if it was saved while she read a link’s page',
  async (step, params) => {
    const app = await openPage();
    await act(() => navigationService.dispatch(CommonActions.navigate(step, params)));
    const release = app.world.hold('PUT /cart/payment/method');
    await press('Save');
    await act(() => injectLinkingService().handleUrl({ url: '/en/faqs' }));
    release();
    await app.until(
      (state) => !selectIsRequestLoading(actions.savePaymentMethodInformationRequest)(state),
    );
    // While the linked page is in front, the saved step stays beneath it. It closes itself only
    // when she comes back to it, which the pop below brings about.
    expect(routeNames()).toEqual(['bottomTab', PAGE, step, 'faqs']);

    await act(() => navigationService.dispatch(StackActions.pop()));
    await waitFor(() => expect(routeNames()).toEqual(['bottomTab', PAGE]));
  },
);

it('tells a shopper who has gone back that her eGift card was not taken', async () => {
  const app = await openPage(demoSignIns.member.email, (world) => {
    giftCardsOf(world).small.linkedTo = world.findCustomer(demoSignIns.member.email)?.id;
  });
  await act(() => navigationService.navigate('secureCheckoutPaymentMethod'));
  const release = app.world.hold('PUT /egiftcard/amount');
  app.world.fail('PUT /egiftcard/amount');
  await fireEvent.press(await screen.findByLabelText('eGift Card'));
  // She leaves before the refusal arrives, so the message has to show outside the step that sent
  // the request.
  await act(() => navigationService.dispatch(StackActions.pop()));
  release();

  expect(await screen.findByText(/^We couldn’t update the eGift Card amount/)).toBeTruthy();
});

it('records no answer to a consent question that was never shown', async () => {
  const app = await openPage();
  // Held from before the contact opens until after it is saved, so what the analytics service
  // answers cannot play a part while the form is open.
  const release = app.world.hold('POST /analytics/exponea');
  await press('Mona Ali');
  await type('First Name', 'Noura');
  await press('Save');
  await waitFor(() => expect(routeNames()).toEqual(['bottomTab', PAGE]));
  release();
  expect(
    device.sent.exponea.events.filter(({ params }) => params.category === 'newsletter'),
  ).toEqual([]);
});

it('takes her "no" to offers for an answer when she opens the contact again, until the next order', async () => {
  const app = await openPage();
  const answers = () =>
    device.sent.exponea.events
      .filter(({ params }) => params.category === 'newsletter')
      .map(({ params }) => params.action);
  await press('Mona Ali');
  // Asking for a switch that is on makes sure that the press turns it off, which is her "no".
  await fireEvent.press(await screen.findByRole('switch', { checked: true }));
  await press('Save');
  await press('Mona Ali');
  await type('First Name', 'Noura');
  await press('Save');
  // One event for each save. The second save did not touch the switch, so its "reject" shows that
  // the earlier answer was kept.
  await waitFor(() => expect(answers()).toEqual(['reject', 'reject']));

  // Resetting the cart's data stands for the end of an order: the remembered answer goes, and the
  // switch is on again.
  await app.request(actions.resetUserShoppingCartDataRequest({ isVirtualCart: false }));
  await press('Noura Ali');
  expect(await screen.findByRole('switch')).toBeChecked();
});

it('asks for a code again when a proved number is changed', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  const { result } = await app
    .onRoute('contactInformation')
    .renderHook('useContactInformationFormData');
  const enter = (mobile: string) =>
    act(async () => {
      // The asynchronous act lets the form's validation and the state that follows from it settle
      // before the button's title is read.
      await result.current.form.setFieldValue('mobile', mobile);
    });

  await enter('55501234');
  expect(result.current.saveButtonTitle).toBe('Send verification code');
  // Reports the number as proved without going through the code screen. The proof holds for that
  // number alone, so entering another brings the request for a code back.
  await app.dispatch(verifyPhoneWithCodeSuccess('contactInformation'));
  expect(result.current.saveButtonTitle).toBe('Save');
  await enter('55509999');
  expect(result.current.saveButtonTitle).toBe('Send verification code');
});

it.each([
  ['armx_s01', 'armx_s01'],
  ['click_and_collect', undefined],
])(
  'counts the preselected method %s as chosen only if it is listed',
  async (method_code, chosen) => {
    const app = await openCheckout();
    const { result } = await app
      .onRoute('shippingMethod', { addressData: ADDRESS, shippingMethod: { method_code } })
      .renderHook('useShippingMethodData');

    // Until the list has arrived there is no active item for either row, and the row expecting
    // undefined would pass without testing anything.
    await waitFor(() => expect(result.current.data).not.toEqual([]));
    expect(result.current.activeItem?.method_code).toBe(chosen);
  },
);

it('says how many points an order earns once it knows', async () => {
  let release = () => {};
  await openPage(demoSignIns.member.email, (world) => {
    // The hold is set during preparation because the page asks for the points as it loads.
    release = world.hold('POST /member/point/:card/sales');
  });
  expect(screen.queryByText(/^You’re earning/)).toBeNull();
  release();
  // The pattern wants a digit from 1 to 9 first, so a placeholder of 0 points would not pass.
  expect(await screen.findByText(/^You’re earning [1-9]/)).toBeTruthy();
});

it.each([
  ['Plendor', actions.fetchLoyaltyInfoSuccess({ pdrLoyaltyInfo: { pdr_points: 90 } })],
  [
    'a guest’s Ilvo',
    fetchOstrelleInfoSuccess({ ostrelle_identifier_number: '77', shouldCacheOSTRELLEInfo: true }),
  ],
])('does not present %s if the cart has refused it', async (_, known) => {
  const app = await openCheckout();
  await app.deliver();
  await app.giveContact();
  // This failure has no limit, so trying again would fail as well and show a second message. The
  // exact count of one call below therefore also rules out a repeated attempt.
  app.world.fail('POST /customer/loyalty/set-loyalty-card', { status: 500 });
  const show = jest.fn();
  // The hook gets an idle snackbar whose show function is a mock, so messages can be counted
  // without rendering one.
  await app.onRoute(PAGE).renderHook('useLoyaltyProgramInfo', { ...idleSnackbar, show });

  await app.dispatch(known);
  await waitFor(() =>
    expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: 'negative' })),
  );
  expect(app.select(selectCurrentLoyaltyProgram)).toBeNull();
  expect(show).toHaveBeenCalledTimes(1);
});

it('fills in a customer’s own e-mail before she has saved a contact', async () => {
  const { email } = demoSignIns.newcomer;
  const app = await openCheckout({ customer: email });
  await app.deliver();
  const { result } = await app.renderHook('useContactInformationFormData');
  // The empty mobile shows that the e-mail comes from the account and not from a saved contact,
  // which would have brought a number too.
  await waitFor(() => expect(result.current.form.values).toMatchObject({ email, mobile: '' }));
});
