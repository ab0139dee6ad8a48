/*
 * Checks returns from the model functions up to hooks and whole screens. Apart from the date
 * check, the tests start an app for a demo customer and read selectors, rendered hooks or the
 * screen. The sandbox world plays the server: tests change its orders behind the app's back, and
 * hold, fail, drop or lose answers to fix the order of events. Such a change reaches the store
 * only once the app asks the server again, which is why many steps end with another load.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { selectOnlineReturnsConfig } from '@framework/core/app/selectors';
import { navigationService } from '@framework/core/navigation/navigationService';
import * as actions from '@framework/features/orders/model/actions';
import {
  selectCurrentOrderData,
  selectOrderData,
} from '@framework/features/orders/model/selectors';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { pastOrder } from '@sandbox/data/orders/history.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import { advanceOrder } from '@sandbox/data/orders/progress.ts';
import { addReturn, advanceReturn, cancelReturn } from '@sandbox/data/orders/returns.ts';
import { renderApp, startApp, type TestApp } from '@test/app';

import { removeDeletedItemsFromList } from './model/promotions';
import { isReturnDatePassed } from './model/returnData';
import * as selectors from './model/selectors';
import { prepareReturnSummaryRequestData, prepareSelectReturnSummaryConfig } from './model/summary';

/**
 * Named as patterns, with :id for any order, in the form that the world's hold, fail, answer and
 * requests take.
 */
const CREATE = 'POST /customer/order/returns/create';
const CANCEL = 'PUT /customer/order/:id/returns/cancel';

const start = () => startApp({ customer: demoSignIns.frequent.email });
/**
 * The tests read selectors right after awaiting this, so it has to settle only when the order is
 * in the store.
 */
const load = (app: TestApp, { id }: { id: string }) =>
  app.request(actions.fetchOrderByIdRequest(id));

const openOrder = (app: TestApp, { id }: { id: string }) =>
  app.onRoute('orderDetails', { orderNumber: id }).renderHook('useOrderDetailsOnlineReturnsInfo');

/**
 * The order must be loaded beforehand, as the products are read from the store. The config comes
 * first because the reason is taken from it. Using slice instead of an index means that an order
 * without eligible products gives an empty selection rather than an error.
 */
async function chooseFirstItem(app: TestApp, { id }: { id: string }) {
  await app.request(actions.fetchReturnsConfigRequest());
  const [returnReason] = app.select(selectors.selectReturnReasons);
  const items = app.select(selectors.selectReturnProducts, id).eligibleProducts.slice(0, 1);
  await app.dispatch(
    actions.setSelectedReturnItems(
      items.map((item) => ({ ...item, returnQuantity: 1, returnReason })),
    ),
  );
}

// The last day still belongs to the window, so today has not passed while yesterday has. A date
// that cannot be read, or none at all, does not count as passed.
test.each([
  [dayjs().format('YYYY-MM-DD'), false],
  [dayjs().subtract(1, 'day').format('YYYY-MM-DD'), true],
  ['soon', false],
  [null, false],
])('a window that ends on %s has passed: %s', (expiration, isPassed) => {
  expect(isReturnDatePassed(expiration)).toBe(isPassed);
});

test('each order offers the ways back that are open to it', async () => {
  const app = await start();
  // These are the ids of the entries. Within this test CANCEL is the number 3 and hides the route
  // of the same name.
  const [STORE, ONLINE, CANCEL, WAIT] = [1, 2, 3, 4];
  // Each case gives the order, the entry ids in the order expected, and the notice if there is
  // one.
  const cases: [keyof typeof PAST_ORDERS, number[], string?][] = [
    ['returnable', [STORE, ONLINE]],
    ['partlyByGiftCard', [STORE, ONLINE]],
    ['returnCancelled', [STORE, ONLINE]],
    ['returnRejected', [STORE, ONLINE]],
    ['collected', [STORE], 'Click and Collect orders can only be returned at stores'],
    ['byPoints', [STORE], 'Ilvo orders can only be returned at stores'],
    ['byInstalments', [STORE], 'Tabby orders can only be returned at stores'],
    ['returnRaised', [STORE, CANCEL]],
    ['returnAccepted', [CANCEL]],
    ['goodsCollected', [STORE, WAIT]],
    ['windowClosed', []],
    ['giftCard', []],
  ];
  // A case without a notice expects null, and toEqual would tell undefined from it.
  for (const [name, entries, notice = null] of cases) {
    await load(app, PAST_ORDERS[name]);
    const { result, unmount } = await openOrder(app, PAST_ORDERS[name]);
    const { returnButtonsItems, onlineReturnNotificationText } = result.current;
    // The name stands on both sides so that a failure tells which order it concerns.
    expect([name, returnButtonsItems.map(({ id }) => id), onlineReturnNotificationText]).toEqual([
      name,
      entries,
      notice,
    ]);
    await unmount();
  }
});

test('cancelled lines and pieces are listed, but neither returnable nor waited for', async () => {
  const app = await start();
  // This is the world's own order, so the edits below show up in the next load.
  const order = pastOrder(app.world, PAST_ORDERS.windowClosed);
  const [kept, dropped] = order.cart.lines;
  if (!kept || !dropped) throw new Error('The order needs two lines');
  kept.quantity = 3;
  // One of 3 pieces is cancelled, which leaves 2 to return, so the kept line appears in two
  // groups: 2 delivered and 1 cancelled. The dropped line appears among the cancelled alone.
  order.cancelled = { [kept.id]: 1, [dropped.id]: 1 };

  await load(app, order);
  expect(app.select(selectors.selectReturnProducts, order.id)).toMatchObject({
    eligibleProducts: [{ itemId: kept.id, quantity: 2 }],
    ineligibleProducts: [],
  });
  expect(app.select(selectCurrentOrderData, order.id).groupedProducts).toMatchObject([
    { status: 'DELIVERED', items: [{ itemId: kept.id, quantity: 2 }] },
    {
      status: 'CANCELLED',
      items: [
        { itemId: kept.id, quantity: 1 },
        { itemId: dropped.id, quantity: 1 },
      ],
    },
  ]);

  // Returning the 2 remaining pieces completes the order, although 3 were bought.
  addReturn(order, [{ lineId: kept.id, quantity: 2, reason: 1 }]);
  await load(app, order);
  expect(app.select(selectors.selectCurrentOrderReturnData, order.id).isAllItemsReturned).toBe(
    true,
  );

  // The goodsCollected order above still offers the store and the waiting entry. Here nothing is
  // left for either, so the list is empty.
  advanceReturn(order, 'goods_collected');
  await load(app, order);
  const { result } = await openOrder(app, order);
  expect(result.current.returnButtonsItems).toEqual([]);
});

// The same status can lead to opposite results: a REFUNDED order counts as returned if it was
// returnable before, but shows no section if it was still processing.
test.each([
  ['REFUNDED', 'returnable', { isReturnSectionVisible: true, isAllItemsReturned: true }],
  ['REFUNDED', 'processing', { isReturnSectionVisible: false, isAllItemsReturned: false }],
  ['RETURNED', 'returnable', { isReturnSectionVisible: true, isAllItemsReturned: true }],
  // Its return names one of the two pieces.
  ['RETURNED', 'courierAssigned', { isReturnEligible: true, isAllItemsReturned: false }],
] as const)('what is left to return of a %s order that was %s', async (status, name, expected) => {
  const app = await start();
  const order = pastOrder(app.world, PAST_ORDERS[name]);
  advanceOrder(order, status);
  await load(app, order);
  // The row is spread after the default, so the last row can replace false with true for
  // isReturnEligible.
  expect(app.select(selectors.selectCurrentOrderReturnData, order.id)).toMatchObject({
    isReturnEligible: false,
    ...expected,
  });
});

test('she can choose from the reasons at hand, though they cannot be read again', async () => {
  const app = await start();
  await app.request(actions.fetchReturnsConfigRequest());
  // Set up after the first successful read, so that only the hook's second read is held and then
  // fails. While it hangs, the reasons already in the store must be enough to end the loading
  // state.
  app.world.fail('GET /customer/order/returns/config');
  const release = app.world.hold('GET /customer/order/returns/config');
  const { result } = await app
    .onRoute('returnItemsSpecifications', { orderNumber: PAST_ORDERS.returnable.id })
    .renderHook('useReturnItemsSpecificationsScreenData');
  expect(result.current.reasonsLoading).toBe(false);

  release();
  // Waits until the failure is in the store; otherwise the null below might be seen merely because
  // the error had not come in yet.
  await app.until(({ error }) => error.FETCH_RETURNS_CONFIG?.default?.error);
  expect(result.current).toMatchObject({ reasonsError: null, reasonsData: { length: 6 } });
});

test('deleting a promotion spares an ordinary item with the same rule', async () => {
  const app = await start();
  await load(app, PAST_ORDERS.returnable);
  const { eligibleProducts, promoEligibleProducts } = app.select(
    selectors.selectReturnProducts,
    PAST_ORDERS.returnable.id,
  );
  const group = promoEligibleProducts.flat();
  const [first] = group;
  if (!first) throw new Error('The order needs a promotion');
  // Gives the ordinary items the rule ids of the promotion, so that these ids alone cannot decide
  // what is removed.
  const ordinary = eligibleProducts.map((item) => ({
    ...item,
    appliedRuleIdsWithDiscount: first.appliedRuleIdsWithDiscount,
  }));

  // One member is passed, yet its whole group has to go.
  expect(removeDeletedItemsFromList([...ordinary, ...group], first)).toEqual(ordinary);
});

test('a cancellation stays with its own order', async () => {
  const app = await start();
  await load(app, PAST_ORDERS.returnRaised);
  // The answer is held so that another order can load while the cancellation is still under way.
  const release = app.world.hold(CANCEL);
  // Uses dispatch because waiting for the outcome here would hang on the held answer.
  await app.dispatch(actions.cancelOrderReturnRequest(PAST_ORDERS.returnRaised.id));
  await load(app, PAST_ORDERS.courierAssigned);
  release();
  await app.until(({ orders }) => orders.orders.total_results > 0);

  const returnsOf = ({ id }: { id: string }) => app.select(selectOrderData, id).order_return;
  // The order loaded last must keep its own return, and the cancelled status must land on the
  // order it was asked for.
  expect(returnsOf(PAST_ORDERS.courierAssigned)).toMatchObject([
    { return_status_key: 'courier_assigned' },
  ]);
  expect(returnsOf(PAST_ORDERS.returnRaised)?.[0]).toMatchObject({
    return_status_key: 'customer_cancelled_return',
  });
});

test('a return is cancelled also when the answer does not describe it', async () => {
  const app = await start();
  await load(app, PAST_ORDERS.returnRaised);
  // With null as the answer there is no return record to copy into the store, so the cancelled
  // state cannot be read from the reply.
  app.world.answer(CANCEL, null);
  await app.request(actions.cancelOrderReturnRequest(PAST_ORDERS.returnRaised.id));

  const { id } = PAST_ORDERS.returnRaised;
  // Cancelled returns are filtered out of the details, which leaves the list empty, and without a
  // return under way the online button is available again.
  expect(app.select(selectors.selectOnlineReturnsDetailsData, id)).toEqual([]);
  expect(app.select(selectors.selectIsOnlineReturnButtonEnabled, id)).toBe(true);
});

test('a return that she has cancelled elsewhere meanwhile counts as cancelled', async () => {
  const app = await start();
  const { id } = PAST_ORDERS.returnRaised;
  await load(app, PAST_ORDERS.returnRaised);
  // Cancelled in the world only: the store still holds the return as raised when the request goes
  // out.
  cancelReturn(pastOrder(app.world, PAST_ORDERS.returnRaised));
  await app.request(actions.cancelOrderReturnRequest(id));

  expect(app.select(selectors.selectCurrentOrderReturnData, id).isReturnInitiated).toBe(false);
});

test('a return that names none of its items is not listed as "0 Return items"', async () => {
  const app = await start();
  const { id } = PAST_ORDERS.returnRaised;
  await load(app, PAST_ORDERS.returnRaised);
  const order = app.select(selectOrderData, id);
  // Without lines the record yields no groups, and prepareOnlineReturnsDetailsData drops records
  // without groups.
  const order_return = order.order_return?.map((record) => ({ ...record, items: [] }));
  await app.dispatch(actions.fetchOrderByIdSuccess({ ...order, order_return }));

  expect(app.select(selectors.selectOnlineReturnsDetailsData, id)).toEqual([]);
});

test('a card of a scheme without a refund period has that of all cards', async () => {
  const app = await start();
  await load(app, PAST_ORDERS.returnable);
  const order = app.select(selectCurrentOrderData, PAST_ORDERS.returnable.id);
  // No period is listed under 'american express', so the lookup has to fall back to the one for
  // any card, which is '7' in these settings. The function is called directly with the changed
  // order, so no selector has to notice the change.
  order.paymentData.paymentMethod.icons = ['American Express'];
  const settings = app.select(selectOnlineReturnsConfig);

  expect(prepareSelectReturnSummaryConfig(order, settings).refundPeriod).toBe('7');
});

test('the confirmation shows no earlier return while the order reloads', async () => {
  const app = await start();
  // This order already has a rejected return, whose id must not be taken for that of the new one.
  const { returnRejected: order } = PAST_ORDERS;
  await load(app, order);
  await chooseFirstItem(app, order);
  const route = app.onRoute('returnItemsConfirmation', { orderNumber: order.id });
  const summary = await route.renderHook('useReturnItemsSummaryScreenData');
  // Held after the first load, so the request that hangs is the reload that follows the submit.
  const release = app.world.hold('GET /customer/order/:id');
  await act(() => summary.result.current.onSubmitPress());
  await waitFor(() => expect(summary.result.current.loading).toBe(false));
  await summary.unmount();

  const { result } = await route.renderHook('useReturnItemsConfirmationScreenData');
  // While the reload hangs, both fields stay empty; the id appears only after the release.
  expect(result.current).toMatchObject({ returnId: '', courierDate: '' });
  release();
  await waitFor(() => expect(result.current.returnId).toBe('R0007062'));
});

test('a failed submit shows the error view, and a late one the dialog', async () => {
  const app = await start();
  const openSummary = async ({ id }: { id: string }) => {
    await load(app, { id });
    return app
      .onRoute('returnItemsSummary', { orderNumber: id })
      .renderHook('useReturnItemsSummaryScreenData');
  };
  const { result } = await openSummary(PAST_ORDERS.returnable);
  // The items are chosen after the hook is rendered, so the hook has to pick them up from the
  // store when it submits.
  await chooseFirstItem(app, PAST_ORDERS.returnable);

  app.world.fail(CREATE, { status: 400, once: true });
  await act(() => result.current.onSubmitPress());
  await waitFor(() => expect(result.current.error).not.toBeNull());
  await act(() => result.current.clearError());
  expect(result.current.error).toBeNull();

  // For an order whose window is closed, the outcome is the dialog and not the error view.
  const { result: late } = await openSummary(PAST_ORDERS.windowClosed);
  await act(() => late.current.onSubmitPress());
  expect(late.current).toMatchObject({
    error: null,
    onlineReturnModalData: { isModalOpen: true },
  });
  // The single request is the failed one; the late submit is stopped before anything is sent.
  expect(app.world.requests(CREATE)).toHaveLength(1);
});

test('a return that she has made elsewhere leads to the order as it is now', async () => {
  // Renders the whole app, because the result to check is where the customer ends up and which
  // texts she sees there.
  const app = await renderApp({ customer: demoSignIns.frequent.email });
  const { returnable } = PAST_ORDERS;
  const params = { orderNumber: returnable.id };
  await act(() => navigationService.navigate('orderDetails', params));
  await screen.findByText('Return items online');
  await chooseFirstItem(app, returnable);
  await act(() => navigationService.navigate('returnItemsSummary', params));
  // The return is added once the summary is open, so the app still takes the order for returnable
  // when the button is pressed.
  const order = pastOrder(app.world, returnable);
  addReturn(order, [{ lineId: order.cart.lines[0]?.id ?? 0, quantity: 1, reason: 1 }]);
  await fireEvent.press(await screen.findByText('Submit Return Request'));

  // Both the message and the way to cancel must appear, which shows that the order was read again.
  await screen.findByText('Order return was already created');
  await screen.findByText('Cancel online return request');
});

test('a failed cancellation shows on its own order alone', async () => {
  const app = await start();
  const { result } = await openOrder(app, PAST_ORDERS.returnRaised);
  // Both hooks live in the same app, so a loading flag or an error shared between orders would
  // show up in the second one.
  const { result: other } = await openOrder(app, PAST_ORDERS.courierAssigned);
  // The hold gives time to see the loading state; the failure comes through only after the
  // release.
  const release = app.world.hold(CANCEL);
  app.world.fail(CANCEL, { status: 500 });
  await act(() => result.current.onCancelReturnHandle());
  expect(result.current.isReturnBeingCancelled).toBe(true);

  expect(other.current.isReturnBeingCancelled).toBe(false);

  release();
  // The errors are compared only once loading has ended, since before that both would be null.
  await app.until(({ loading }) => !loading.CANCEL_ORDER_RETURN_REQUEST?.default);
  expect(other.current.calcelOrderReturnErrorText).toBeNull();
  expect(result.current.calcelOrderReturnErrorText).not.toBeNull();
});

// Each row gives the kind, the route, the order and the status that its return must have in the
// end.
test.each([
  ['return', CREATE, PAST_ORDERS.returnable, 'return_request_raised'],
  ['cancellation', CANCEL, PAST_ORDERS.returnRaised, 'customer_cancelled_return'],
] as const)('a %s whose answer is lost is looked up, and not sent again', async (...example) => {
  const [kind, route, order, status] = example;
  const app = await start();
  await load(app, order);
  await chooseFirstItem(app, order);
  // Built for both kinds, though only the return sends it.
  const body = prepareReturnSummaryRequestData({
    orderData: app.select(selectCurrentOrderData, order.id),
    storeId: 1,
    returnItemsData: app.select(selectors.selectSelectedReturnItems),
    returnResolution: app.select(selectors.selectReturnResolution),
  });
  const request =
    kind === 'return'
      ? actions.sendOrderReturnRequest(body)
      : actions.cancelOrderReturnRequest(order.id);

  // The world carries out the request but its reply does not arrive. As reading the order is cut
  // off too, the app cannot find out what happened, and the request is rejected with status -1.
  app.world.loseAnswer(route, { once: true });
  const reconnect = app.world.drop('GET /customer/order/:id');
  await expect(app.request(request)).rejects.toMatchObject({ status: -1 });
  reconnect();
  // Asked again with the connection back, the app finds the change already made on the order and
  // succeeds without a second send.
  await app.request(request);

  // A count of 2 would mean that the return or the cancellation had been sent twice.
  expect(app.world.requests(route)).toHaveLength(1);
  await load(app, order);
  expect(app.select(selectOrderData, order.id).order_return?.[0]).toMatchObject({
    return_status_key: status,
  });
});
