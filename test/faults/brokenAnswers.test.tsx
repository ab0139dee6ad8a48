/*
 * Covers the way back from an answer whose parts have the wrong types. A route's answer is swapped
 * for a broken one, a screen that needs it is opened, and Try Again is pressed after the real
 * answer is restored. The text in each row shows that the second reading arrived.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { RouteName } from '@framework/core/navigation/routeNames';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartId } from '@framework/features/bag/model/selectors';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { Route } from '@sandbox/world/Traffic.ts';

import { renderApp } from '../app';
import { PYJAMAS } from '../checkout';

const BROKEN_ORDERS = [{ id: 1, items: 'none' }];
const BROKEN_CART = { cart: { items: {}, delivery: [] }, totals: { total_segments: 5 } };

test.each<[RouteName, Route, unknown, string]>([
  ['myOrders', 'GET /customer/order', BROKEN_ORDERS, 'HVKW00000718'],
  ['secureCheckoutDeliveryMethod', 'GET /cart/aggregated', BROKEN_CART, 'Payment Method'],
])('Try Again on %s asks the gateway again', async (name, route, answer, text) => {
  // React logs the error that a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = await renderApp({ customer: demoSignIns.frequent.email });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchShoppingCartRequest());
  // The swap comes after the bag is fetched, so that the start and the bag itself get real
  // answers. It returns the function that undoes it.
  const mend = app.world.answer(route, answer);

  await act(() => navigationService.dispatch({ type: 'NAVIGATE', payload: { name } }));
  const button = await screen.findByText('Try Again');
  // Mending must come before the press, since the press is what asks again.
  mend();
  await fireEvent.press(button);
  expect((await screen.findAllByText(text, { exact: false })).length).toBeGreaterThan(0);
});
