/*
 * Runs the orders feature inside a test app that talks to a simulated back end, the world. Some
 * tests start the app without rendering it and check selectors, models and hooks; others render
 * it, navigate or open links, and look at the screen. The world records requests and can answer,
 * fail, hold or drop a route, which lets a test decide what arrives and when. Expected orders are
 * named by their keys in PAST_ORDERS.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { signInWithEmailRequest } from '@framework/core/user/actions';
import { navigationService } from '@framework/core/navigation/navigationService';
import { fetchOrderRequest, fetchOrderSuccess } from '@framework/features/checkout/model/actions';
import { fetchRedemptionRatioRequest } from '@framework/features/ilvo/model/actions';
import { selectOrderConfirmationIlvoProgramData } from '@framework/features/order-confirmation/model/selectors';
import type { OrderRecord } from '@framework/services/api/orders.types';
import { injectLinkingService } from '@framework/services/inject';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { pastOrder } from '@sandbox/data/orders/history.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import { advanceOrder } from '@sandbox/data/orders/progress.ts';
import { renderApp, startApp, type TestApp } from '@test/app';
import { device } from '@test/kits';

import * as actions from './model/actions';
import { selectUserLastOrderIsLoaded } from './model/latestOrder';
import { prepareOrder } from './model/order';
import { sortNewestFirst } from './model/orderList';
import { prepareOrderProgress } from './model/progress';
import { prepareOrderProductReviewsData } from './model/reviewable';
import * as selectors from './model/selectors';
import { getOrderStatusName } from './model/statuses';

const customer = demoSignIns.frequent.email;
const plans = Object.entries(PAST_ORDERS);
/**
 * Turns ids back into plan names, so that a failed comparison is readable. An id that belongs to
 * no plan gives undefined and fails the comparison.
 */
const namesOf = (orders: { id: string }[]) =>
  orders.map((order) => plans.find(([, { id }]) => id === order.id)?.[0]);

/**
 * Returns the raw record from the store, not the prepared model, so that a test can spread it and
 * change single fields.
 */
async function load(app: TestApp, { id }: { id: string }) {
  await app.request(actions.fetchOrderByIdRequest(id));
  return app.select(selectors.selectOrderData, id);
}

/**
 * Prepares a record directly, without putting it in the store. The threshold is fixed at 7 here,
 * so the expected dates do not hang on the configuration that the app loads.
 */
const modelOf = (app: TestApp, order: OrderRecord) =>
  prepareOrder(
    { order, ...app.select(selectors.selectOrderMarket), clickAndCollectThreshold: 7 },
    app.select(selectProductConfiguration),
  );

/**
 * Mounts the details hook on its route and waits until loading ends. Callers get the live result
 * and must read `current` anew after each change.
 */
async function openDetails(app: TestApp, params: object) {
  const { result } = await app.onRoute('orderDetails', params).renderHook('useOrderDetails');
  await waitFor(() => expect(result.current.loading).toBe(false));
  return result;
}

test.each(['en', 'ar'] as const)(
  'the list sorts, classes and names every order in %s',
  async (language) => {
    const app = await startApp({ customer, language });
    await app.request(actions.fetchOrdersRequest());
    const active = app.select(selectors.selectActiveOrders);
    const all = [...app.select(selectors.selectCompletedOrders), ...active];

    // The plans stand newest first, so sorting must give back their order of keys. An order that
    // is missing, or that sits in both lists, fails here too.
    expect(namesOf(sortNewestFirst(all))).toEqual(Object.keys(PAST_ORDERS));
    expect(namesOf(active)).toEqual([
      'unpaid',
      'processing',
      'dispatched',
      'readyAtStore',
      'readyAtPoint',
      'reserved',
    ]);
    expect(namesOf(app.select(selectors.selectReturnOrders))).toEqual([
      'returnRaised',
      'returnAccepted',
      'courierAssigned',
      'collectionInitiated',
      'goodsCollected',
      'returnRejected',
      'returned',
      'refunded',
    ]);

    const steps = app
      .select(selectors.selectOrders)
      .orders.map((order) => prepareOrderProgress(modelOf(app, order)).orderProgressSteps);
    // The shortest path is that of a virtual order: two first steps and one later step.
    expect(steps.every(({ length }) => length >= 3)).toBe(true);
    const texts = [steps, all.map(({ title, status }) => [title, getOrderStatusName(status)])];
    // Finds placeholders left unfilled, dates that could not be formatted, text keys shown in
    // place of their texts, and raw statuses such as READY_TO_COLLECT, in which Y_T matches.
    expect(JSON.stringify(texts)).not.toMatch(/\{\{|Invalid|myOrders|orderDetails|[A-Z]_[A-Z]/);
  },
);

test('a list that stays open while she pays has her new order', async () => {
  const app = await startApp({ customer });
  const { result } = await app.onRoute('myOrders').renderHook('useMyOrdersScreenData');
  await waitFor(() => expect(result.current.loading).toBe(false));
  await app.request(fetchOrderRequest({ orderId: PAST_ORDERS.collected.id }));
  // The first request came from opening the list, so the second must come from the order fetched
  // after paying.
  await waitFor(() => expect(app.world.requests('GET /customer/order')).toHaveLength(2));
});

test('My Orders keeps her tab while a link’s order looks itself up in the list', async () => {
  await renderApp({ customer });
  await act(() => navigationService.navigate('myOrders'));
  await fireEvent.press(await screen.findByText('Returns'));
  // The link carries the order's number and not its id, so the details screen has to consult the
  // list while My Orders lies beneath it.
  await act(() => injectLinkingService().handleUrl({ url: '/en/user/7/order/HVKW00000716' }));
  await screen.findByText('Download Invoice');
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  expect(await screen.findByRole('tab', { name: 'Returns' })).toBeSelected();
});

test('dates are the market’s, and a collected order shows the day it was collected', async () => {
  const app = await startApp({ customer });
  const model = modelOf(app, {
    ...(await load(app, PAST_ORDERS.collected)),
    created_at: '2024-03-05 22:30:00',
    status_histories: [{ status: 'collected_by_customer', created_at: '2024-03-08 10:00:00' }],
  });
  const { orderProgressSteps: steps } = prepareOrderProgress(model);

  // The stored 22:30 of 5 March shows as 01:30 of the next day, three hours later, so a date shown
  // without conversion fails.
  expect(steps[0]?.subnote).toBe('Order placed on 06 Mar 2024 at 01:30');
  expect(steps[3]?.subnote).toBe('Collected on 08 Mar 2024');
  // The last day for collecting stays in the model beside the day of collection: 13 March is seven
  // days after the order's 6 March, while the last step tells of the 8th.
  expect(model.deliveryStatusData.collectionDate).toBe('13 Mar 2024');
});

test.each([
  ['dispatched', 2, 'Delivering by Swiftline, tracking ID: 447172209'],
  ['readyAtStore', 1, 'Your order is being prepared'],
] as const)('an order in transit that was %s has reached step %i', async (name, step, sentence) => {
  const app = await startApp({ customer });
  const { id } = PAST_ORDERS[name];
  // The status changes in the world before the first request, so the list and the details both
  // load the order as in transit.
  advanceOrder(pastOrder(app.world, PAST_ORDERS[name]), 'IN TRANSIT');
  await app.request(actions.fetchOrdersRequest());
  await app.request(actions.fetchOrderByIdRequest(id));

  const { orderProgressStatusDescription } = app.select(selectors.selectOrderProgressData, id);
  // In transit, a home delivery counts as dispatched, the third step and so index 2. An order
  // bound for a store counts as processing, index 1, and keeps the sentence about being prepared.
  expect(orderProgressStatusDescription).toBe(sentence);
  expect(
    app.select(selectors.selectCurrentOrderData, id).deliveryStatusData.currentDeliveryStatusIndex,
  ).toBe(step);
  // An invoice needs one of the later steps, which the order bound for a store has not reached.
  expect(app.select(selectors.selectIsDownloadInvoiceButtonShown, id)).toBe(name === 'dispatched');
  const listed = app.select(selectors.selectActiveOrders).find((order) => order.id === id);
  // The list's title and the description on the details screen must agree for the same order.
  expect(listed?.title).toBe(sentence);
});

test('an order with unreadable or missing parts still gives a model', async () => {
  const app = await startApp({ customer });
  const { id, items } = await load(app, PAST_ORDERS.giftCard);
  // A lone brace is not valid JSON, so neither the product options nor the redemption can be
  // parsed. The status, the dates and the addresses are left out altogether.
  const model = modelOf(app, {
    id,
    items: items?.map((line) => ({ ...line, product_options: ['{'] })),
    extension_attributes: {
      payment_additional_info: [
        { key: 'card_type', value: 'CREDIT' },
        { key: 'hps_redemption', value: '{' },
      ],
    },
  });

  expect(model.products).toMatchObject([{ productType: 'giftCard', cardData: undefined }]);
  expect(model.paymentData.paymentMethod.type).toEqual(['credit']);
  expect(model).toMatchObject({ orderDate: '', deliveryData: { billingAddress: '' } });
  const { orderProgressSteps: steps } = prepareOrderProgress(model);
  // The first sentence needs the creation date and the last one the arrival date, and both are
  // missing. The middle step depends on no data and keeps its text.
  expect(steps.map(({ subnote }) => subnote)).toEqual(['', 'Your order is being prepared', '']);
});

test('a percentage off is not lowered by binary noise', async () => {
  const app = await startApp({ customer });
  const order = await load(app, PAST_ORDERS.collected);
  const line = order.items?.[0];
  if (!line) throw new Error('The order has no lines');
  // 15.3 is 60 percent of 25.5, so 40 percent is off. Since 15.3 has no exact binary form, a
  // computed discount can fall just short of 40, and cutting off its fraction would show 39.
  const totals = { ...line.totals, original_price: 25.5, price_incl_tax: 15.3 };

  const { products } = modelOf(app, { ...order, items: [{ ...line, totals }] });
  expect(products).toMatchObject([{ price: { percentOff: 40 } }]);
});

test('an order tells of its voucher, and that a card paid what an eGift card and points left, to the last fils', async () => {
  const app = await startApp({ customer });
  // Both redemptions are JSON inside strings, unlike the plain card type. The points are worth
  // 5.005, a sum with three decimals that rounding to two would change.
  const entries = {
    card_type: 'CREDIT',
    hps_redemption: '{"amount":10}',
    ostrelle_redemption: '{"converted_money_value":5.005}',
  };
  const order: OrderRecord = {
    ...(await load(app, PAST_ORDERS.collected)),
    totals: { base_grand_total: 30.005 },
    plendor_voucher_discount: '3',
    ilvo_payment_value: 5.005,
    ostrelle_redeemed_points: -1001,
    extension_attributes: {
      payment_additional_info: Object.entries(entries).map(([key, value]) => ({ key, value })),
    },
  };
  // Of 30.005, the points cover 5.005, which leaves 25 as the total paid. The eGift card takes 10
  // of that, and the card pays the remaining 15.
  expect(modelOf(app, order).paymentData).toMatchObject({
    voucherDiscount: 3,
    totalPaid: 25,
    amountPaidByAdditionalMethod: 10,
    mainPaymentPrice: 15,
  });

  // The same record now serves as a confirmation, to check that the order confirmation's selector
  // gives the same value for the points.
  await app.dispatch(fetchOrderSuccess({ confirmation: order, recommendations: null }));
  await app.request(fetchRedemptionRatioRequest());
  const { ilvoPointsPayment } = app.select((state) =>
    selectOrderConfirmationIlvoProgramData(state, String(order.id)),
  );
  expect(ilvoPointsPayment).toBe(5.005);
});

test('an order that a link opens above another leaves that as it was, and stays while its link reads it again', async () => {
  const { world } = await renderApp({ customer });
  // The link is opened three times: first above another order, then with a failing answer, and
  // last with a changed status.
  const openLink = () => injectLinkingService().handleUrl({ url: '/en/user/7/order/HVKW00000716' });
  await act(() =>
    navigationService.navigate('orderDetails', { orderNumber: PAST_ORDERS.returnRaised.id }),
  );
  await screen.findByText('Cancel online return request');
  await act(openLink);
  await screen.findByText('Download Invoice');
  // Just one request fails, so the next opening of the link can succeed again.
  world.fail('GET /customer/order/716', { once: true });
  await act(openLink);
  // The second request is the failed one. Waiting for it here makes sure that it does not use up
  // the new answer set below.
  await waitFor(() => expect(world.requests('GET /customer/order/716')).toHaveLength(2));
  world.answer('GET /customer/order/716', {
    id: '716',
    number: 'HVKW00000716',
    status: 'RETURNED',
  });
  // The order read before the failure must still be on the screen.
  expect(screen.getByText('Download Invoice')).toBeOnTheScreen();
  await act(openLink);
  await screen.findByText('Returned');
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  expect(screen.getByText('Cancel online return request')).toBeOnTheScreen();
  // The route below must still hold its own id alone, with nothing of the link's order written
  // into its params.
  expect(navigationService.getCurrentRouteData().params).toEqual({
    orderNumber: PAST_ORDERS.returnRaised.id,
  });
});

test('a link to the order in front opens it no second time, and a new status reaches the list below', async () => {
  const { world } = await renderApp({ customer });
  await act(() => navigationService.navigate('myOrders'));
  await act(() => navigationService.navigate('orderDetails', { orderNumber: '716' }));
  await screen.findByText('Download Invoice');
  // This counts requests for the list; the order itself has a route of its own.
  expect(world.requests('GET /customer/order')).toHaveLength(1);
  const number = 'HVKW00000716';
  // The order changes to RETURNED in the world while the list in the store still has the earlier
  // status.
  world.answer('GET /customer/order/716', { id: '716', number, status: 'RETURNED' });
  await act(() => injectLinkingService().handleUrl({ url: `/en/user/7/order/${number}` }));
  // The details now disagree with the list, so the list has to be read a second time.
  await waitFor(() => expect(world.requests('GET /customer/order')).toHaveLength(2));
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  expect(await screen.findByRole('tab', { name: 'Returns' })).toBeOnTheScreen();
  // One request came from opening the order and one from the link. A single Back reached the list,
  // so the link put no second details screen on top.
  expect(world.requests('GET /customer/order/716')).toHaveLength(2);
});

test('an unknown order makes way for the list, though another has been opened above it', async () => {
  const { world } = await renderApp({ customer });
  // Holding the list keeps both numbers unresolved, so the second order is opened before the first
  // turns out to be unknown.
  const release = world.hold('GET /customer/order');
  for (const number of ['HVKW00000999', 'HVKW00000716'])
    await act(() => injectLinkingService().handleUrl({ url: `/en/user/7/order/${number}` }));
  release();
  await screen.findByText('Download Invoice');
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  // Back from the known order lands on the list, which has taken the place of the unknown order
  // beneath it.
  expect(await screen.findByRole('tab', { name: 'Returns' })).toBeOnTheScreen();
});

test('Back leads from a product to its order and on to the list, whatever lies below', async () => {
  await renderApp({ customer });
  // With `initial: false`, React Navigation keeps the stack's own first screen beneath the product
  // instead of making the product the first one.
  const product = {
    screen: 'productDetail',
    initial: false,
    params: { sku: EXAMPLE.bra },
  } as const;
  // Leaves a product and an order in the history before the link to the list is opened, so that
  // Back could go astray.
  await act(() => navigationService.navigate('myAccount', product));
  await act(() => navigationService.navigate('orderDetails', { orderNumber: '716' }));
  await act(() => injectLinkingService().handleUrl({ url: '/orders' }));
  await fireEvent.press(await screen.findByText('Dispatched'));
  await screen.findByText('Download Invoice');
  // The first link on the details screen is the one pressed as the order's product.
  const [item] = screen.getAllByRole('link');
  if (!item) throw new Error('The order shows no product');
  await fireEvent.press(item);
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  expect(screen.getByText('Download Invoice')).toBeOnTheScreen();
  // The first Back led from the product to its order; this one must lead to the list and not to
  // the screens opened earlier.
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  expect(await screen.findByRole('tab', { name: 'Returns' })).toBeOnTheScreen();
});

test('a guest’s order does not fill in the checkout of a customer who signs in after it', async () => {
  const { email, password } = demoSignIns.frequent;
  const app = await startApp();
  const confirmation = { id: '1' };
  await app.dispatch(fetchOrderSuccess({ confirmation, recommendations: null }));
  await app.request(signInWithEmailRequest({ login: email, password }));

  // Signing in clears the latest order in the reducer, so the guest's confirmation no longer
  // counts as loaded.
  expect(app.select(selectUserLastOrderIsLoaded)).toBe(false);
});

// Each row gives the label for the test's name, the key and value of the payment info, and the
// name expected on the screen.
test.each([
  ['card of a kind that has no name', 'card_type', 'PREPAID', 'Other payment method'],
  ['voucher', 'method_title', 'No Payment Information Required', 'Voucher'],
])('an order paid by a %s says so', async (_, key, value, method) => {
  const { world } = await renderApp({ customer });
  const payment_additional_info = [{ key, value }];
  // The order has nothing but an id and the payment info, so the name on the screen can come from
  // that entry alone.
  const order = { id: '1', extension_attributes: { payment_additional_info } };
  world.answer('GET /customer/order/1', order);
  await act(() => navigationService.navigate('orderDetails', { orderNumber: order.id }));
  await screen.findByText(`Paid using ${method}`);
});

test('an order of which only the free gift has no review asks for none', async () => {
  const app = await startApp({ customer });
  const order = await load(app, PAST_ORDERS.returnable);
  const codesOf = (lines = order.items ?? []) =>
    lines.flatMap(({ ordered_product }) => ordered_product?.product_code ?? []);
  const bought = order.items?.filter((line) => !line.extension_attributes?.is_free_gift);
  // The free gift is available for review and has none submitted, while the bought products have
  // theirs. Only the rule that skips free gifts can therefore make the result false.
  const reviews = {
    productsAvailableForReview: codesOf(),
    productsReviewsUserData: Object.fromEntries(
      codesOf(bought).map((code) => [code, { isSubmitted: true }]),
    ),
  };

  expect(prepareOrderProductReviewsData(order, reviews).hasProductsValidForReviews).toBe(false);
});

test('an order that waits for its payment at a cash point calls only an eGift card’s share paid', async () => {
  const { world } = await renderApp({ customer });
  const { id } = PAST_ORDERS.unpaid;
  // Of the 24 due, the eGift card covers 3, and the rest waits for the payment with the reference
  // number.
  world.answer(`GET /customer/order/${id}`, {
    id,
    status: 'PENDING PAYMENT',
    totals: { subtotal_incl_tax: 24, base_grand_total: 24 },
    extension_attributes: {
      payment_additional_info: [
        { key: 'reference_number', value: '9000000724' },
        { key: 'hps_redemption', value: '{"amount":3}' },
      ],
    },
  });
  await act(() => navigationService.navigate('orderDetails', { orderNumber: id }));
  await screen.findByText('To pay');
  // The whole list of matches is compared, so a further text that calls the order paid, such as a
  // total, fails the test as well.
  expect(
    screen.getAllByText(/paid (with|using)|Total Paid/i).map(({ children }) => children),
  ).toEqual([['Will be paid with Fawry'], ['Paid with eGift Card'], ['Will be paid with Fawry']]);
});

test('an order that waits at a store says until when, and leads there', async () => {
  await renderApp({ customer });
  await act(() =>
    navigationService.navigate('orderDetails', { orderNumber: PAST_ORDERS.readyAtStore.id }),
  );
  // Checks the form of the date and not its day.
  await screen.findByText(/Please collect it by \d\d \w{3} \d{4}/);
  await fireEvent.press(screen.getByText('Get directions'));
  // The query must end in two decimal numbers, the store's latitude and longitude.
  expect(device.sent.openedUrls).toEqual([
    expect.stringMatching(/google.*query=\d+\.\d+,\d+\.\d+$/),
  ]);
});

test('an order leads to no store whose place is unknown', async () => {
  const { world } = await renderApp({ customer });
  // The store has a title but no coordinates, so there is nowhere for directions to lead.
  const extension_attributes = { click_and_collect_type: 'ship_to_store', store_title: 'Halvenor' };
  const shipping = { method: 'click_and_collect', extension_attributes };
  world.answer('GET /customer/order/1', {
    id: '1',
    status: 'READY FOR COLLECTION',
    extension_attributes: { shipping_assignments: [{ shipping }] },
  });
  await act(() => navigationService.navigate('orderDetails', { orderNumber: '1' }));
  // Waiting for this sentence first proves that the collection details are shown; without it, the
  // missing button would prove nothing.
  await screen.findByText('Please bring your order number and a photo ID.');
  expect(screen.queryByText('Get directions')).toBeNull();
});

test('an order at a store names no last day while it is unknown how long the store keeps it', async () => {
  await renderApp({
    customer,
    // The failure is set before the app is in use, as the configuration could otherwise be loaded
    // already. `void` drops the value that fail returns.
    prepare: (world) => void world.fail('GET /config-translations', { status: 500 }),
  });
  await act(() =>
    navigationService.navigate('orderDetails', { orderNumber: PAST_ORDERS.readyAtStore.id }),
  );
  // The button shows that the collection section is there, so the missing date is not just a
  // screen that has yet to load.
  await screen.findByText('Get directions');
  expect(screen.queryByText(/collect it by/)).toBeNull();
});

test('an order found by its number no longer heeds the list', async () => {
  const app = await startApp({ customer });
  // Opened by its number, the order needs the list once to find its id. After that, neither a
  // failed list nor an empty one may disturb it.
  const details = await openDetails(app, { productCode: 'HVKW00000716' });
  expect(details.current.buttons.map(({ title }) => title)).toEqual([
    'eGift Card sent to hind@example.com',
    'Download Invoice',
  ]);

  app.world.fail('GET /customer/order', { status: 500, once: true });
  // The request for the list does fail, yet the details of the open order show no error.
  await expect(app.request(actions.fetchOrdersRequest())).rejects.toMatchObject({ status: 500 });
  expect(details.current.errorTexts).toBeNull();

  // The order is now absent from the list, and the details must keep it without loading again.
  app.world.answer('GET /customer/order', { orders: [] });
  await app.request(actions.fetchOrdersRequest());
  expect(details.current).toMatchObject({ id: '716', loading: false });
});

test('of two invoices asked for at once, both open', async () => {
  const app = await startApp({ customer });
  const numbers = ['HVKW00000716', 'HVKW00000718'];
  // With the route held, the second request is dispatched while the first still runs. Handling
  // that kept just the latest request would open one file.
  const release = app.world.hold('GET /customer/invoice/:number');
  for (const number of numbers)
    await app.dispatch(actions.downloadAndOpenOrderInvoiceRequest(number));
  release();

  await waitFor(() => expect(device.sent.openedFiles).toHaveLength(numbers.length));
});

test('an order shows although its card’s last digits are a number', async () => {
  const app = await renderApp({ customer });
  const { id } = PAST_ORDERS.collected;
  const order = await load(app, PAST_ORDERS.collected);
  // The digits come as a number here, not as a string, so calling string methods on them
  // unconverted would throw.
  const payment_additional_info = [
    { key: 'card_type', value: 'CREDIT' },
    { key: 'last4', value: 4242 },
  ];
  const extension_attributes = { ...order.extension_attributes, payment_additional_info };
  // The answer is set after load has read the original, and the screen's own request then gets the
  // changed record.
  app.world.answer('GET /customer/order/:id', { ...order, extension_attributes });
  await act(() => navigationService.navigate('orderDetails', { orderNumber: id }));
  await screen.findByText('•••• 4242');
});

test('a missing invoice gives a snackbar, and no connection a view that can be dismissed', async () => {
  const app = await startApp({ customer });
  const details = await openDetails(app, { orderNumber: PAST_ORDERS.dispatched.id });
  // Reads the button at each call, since the hook may return new handlers after a render.
  const download = () => act(() => details.current.buttons[0]?.onPress?.());

  app.world.fail('GET /customer/invoice/:number', { status: 404, once: true });
  await download();
  await waitFor(() =>
    expect(details.current.snackbarProps.description).toMatch('error downloading the invoice'),
  );

  // A dropped connection has no HTTP status and arrives as -1, which fills the error view instead
  // of the snackbar.
  app.world.drop('GET /customer/invoice/:number');
  await download();
  await waitFor(() =>
    expect(details.current.errorTexts?.originalError).toMatchObject({ status: -1 }),
  );
  await act(() => details.current.onTryAgainPress());
  expect(details.current.errorTexts).toBeNull();
});

// Each row gives the order to start from, the button that downloads, the route to fail and the
// message expected.
test.each([
  ['dispatched', 'Download Invoice', 'GET /customer/invoice/:number', /downloading the invoice/],
  ['courierAssigned', /Print/, 'GET /return-labels/:file', /label/],
] as const)(
  'a download for the %s order leaves the next one free, and its failure is told there',
  async (name, button, route, message) => {
    const { world } = await renderApp({ customer });
    // Waits for the invoice button, which both orders have, as the sign that the details are
    // loaded.
    const open = async ({ id }: { id: string }) => {
      await act(() => navigationService.navigate('orderDetails', { orderNumber: id }));
      await screen.findByText('Download Invoice');
    };
    await act(() => navigationService.navigate('myOrders'));
    await open(PAST_ORDERS[name]);
    world.fail(route, { status: 404, once: true });
    // Holding the route as well keeps the download running until release, and the failure arrives
    // after that.
    const release = world.hold(route);
    await fireEvent.press(screen.getByText(button));
    await screen.findByTestId('loadingViewLoader');

    // Leaves the first order while its download is still running.
    await act(() => navigationService.dispatch(CommonActions.goBack()));
    await open(PAST_ORDERS.returnable);
    // The running download belongs to the order that was left, so the next one must show no
    // loader.
    await waitFor(() => expect(screen.queryByTestId('loadingViewLoader')).toBeNull());
    release();
    // The failure arrives after the first order was closed, so the order now in front has to show
    // it.
    expect(await screen.findByText(message)).toBeTruthy();
  },
);
