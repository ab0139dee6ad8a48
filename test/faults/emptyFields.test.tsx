/*
 * Feeds screens answers with nearly every field left out and expects them to show their content
 * all the same. The last test looks at prepareEach alone, which goes through a list and drops a
 * record whose preparation throws.
 */
import { act, screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { RouteName } from '@framework/core/navigation/routeNames';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartId } from '@framework/features/bag/model/selectors';
import { crashReporter } from '@framework/platform/crashReporter';
import { prepareEach } from '@framework/services/prepareEach';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { Route } from '@sandbox/world/Traffic.ts';

import { renderApp, startApp } from '../app';
import { PYJAMAS } from '../checkout';

/**
 * The card and the order carry few fields, among them the text that their rows look for: 4242 and
 * the order's number.
 */
const CARD = { id: 1, token: 'card', is_active: true, details: { masked_cc: '4242' } };
const ORDER = { id: '7', number: 'HVAE00000007', status: 'DELIVERED', items: [{ id: 1 }] };

test.each<[RouteName, Route, unknown, string]>([
  ['shoppingCart', 'GET /tamara/checkout/payment-types', [{ min_limit: null }], 'Checkout'],
  ['shoppingCart', 'GET /postpay/settings', {}, 'Checkout'],
  ['paymentMethods', 'GET /customer/payment/method', { saved_payment_methods: [CARD] }, '4242'],
  ['myOrders', 'GET /customer/order', { orders: [ORDER] }, ORDER.number],
])('%s stands when %s answers next to nothing', async (name, route, answer, text) => {
  const app = await renderApp({
    market: 'are',
    customer: demoSignIns.frequent.email,
    // Given while the app is being set up, so that the first reading can already meet the sparse
    // answer. The function that would undo it is thrown away, as the answer stays to the end.
    prepare: (world) => void world.answer(route, answer),
  });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchShoppingCartRequest());

  await act(() => navigationService.dispatch({ type: 'NAVIGATE', payload: { name } }));
  expect((await screen.findAllByText(text, { exact: false })).length).toBeGreaterThan(0);
  // Had the screen not asked this route, finding the text would prove nothing about the answer.
  expect(app.world.requests(route)).not.toHaveLength(0);
});

test('a record that cannot be prepared is reported and left out', async () => {
  await startApp();
  // Spying begins after the start, so a report made while starting is not counted.
  const capture = jest.spyOn(crashReporter, 'capture');
  const names: { name?: string }[] = [{ name: 'a' }, {}, { name: 'b' }];
  // The nameless record in the middle is the one that throws. The other two keep their order, and
  // one report is made.
  expect(prepareEach(names, ({ name }) => new URL(`https://${name ?? ''}`).host)).toEqual([
    'a',
    'b',
  ]);
  expect(capture).toHaveBeenCalledTimes(1);
});
