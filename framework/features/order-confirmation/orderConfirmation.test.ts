/*
 * Runs the confirmation through the app against a sandbox world: a failed load and its repeat,
 * voucher amounts beside Ilvo points, and a guest's contact. The first two tests open the screen
 * and dispatch the request themselves, since the screen requests nothing on opening.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { fetchOrderRequest } from '@framework/features/checkout/model/actions';
import { VOUCHERS } from '@sandbox/data/cart/benefits.ts';
import { checkoutOf } from '@sandbox/data/checkout/state.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { pastOrder } from '@sandbox/data/orders/history.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import { renderApp } from '@test/app';
import { CONTACT, openCheckout } from '@test/checkout';

import { selectOrderConfirmationEmail } from './model/selectors';

test('she hears that her order is placed though it cannot be read, and sees it once it can', async () => {
  const { world, dispatch } = await renderApp({ customer: demoSignIns.frequent.email });
  const params = { orderId: PAST_ORDERS.processing.id, cartToken: null };
  // Fails a single time, so the first request gets the 500 and "Try Again" gets the order.
  world.fail(`GET /customer/order/${params.orderId}`, { status: 500, once: true });
  await act(() => navigationService.navigate('orderConfirmation', params));
  await dispatch(fetchOrderRequest(params));

  // The thank-you text must appear in place of a plain error, as the payment has already gone
  // through.
  await screen.findByText(/Your order has been placed, but/);
  await fireEvent.press(screen.getByText('Try Again'));
  await screen.findByText('View my order');
});

test('her vouchers are among the amounts of an order that earns Ilvo points too', async () => {
  const { world, dispatch } = await renderApp({ customer: demoSignIns.frequent.email });
  const params = { orderId: PAST_ORDERS.processing.id, cartToken: null };
  // The past order's cart is changed in the world before the request, so the response already
  // carries the voucher and the Ilvo programme.
  const { cart } = pastOrder(world, PAST_ORDERS.processing);
  cart.vouchers = [VOUCHERS.reward];
  checkoutOf(cart).loyalty = { program: 'ilvo', cardNumber: '77' };

  await act(() => navigationService.navigate('orderConfirmation', params));
  await dispatch(fetchOrderRequest(params));
  await screen.findByText('Member Voucher');
});

test('a guest’s receipt and registration have her e-mail though the order’s record lacks it', async () => {
  const app = await openCheckout();
  await app.deliver();
  await app.giveContact();
  // The answer has an id and no contact_info, which leaves the checkout's contact as the only
  // source of the address.
  app.world.answer('GET /customer/order/*', { id: 4711 });
  await app.request(fetchOrderRequest({ orderId: '4711', cartToken: null }));

  expect(app.select(selectOrderConfirmationEmail)).toBe(CONTACT.email);
});
