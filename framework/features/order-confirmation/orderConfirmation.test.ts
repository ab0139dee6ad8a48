import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { fetchOrderRequest } from '@framework/features/checkout/model/actions';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import { renderApp } from '@test/app';

test('she hears that her order is placed though it cannot be read, and sees it once it can', async () => {
  const { world, dispatch } = await renderApp({ customer: demoSignIns.frequent.email });
  const params = { orderId: PAST_ORDERS.processing.id, cartToken: null };
  world.fail(`GET /customer/order/${params.orderId}`, { status: 500, once: true });
  await act(() => navigationService.navigate('orderConfirmation', params));
  await dispatch(fetchOrderRequest(params));

  await screen.findByText(/Your order has been placed, but/);
  await fireEvent.press(screen.getByText('Try Again'));
  await screen.findByText('View my order');
});
