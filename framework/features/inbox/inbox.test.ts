/*
 * Exercises the inbox from end to end: a test dispatches requests or presses on screens, then
 * reads the outcome from selectors, rendered text, the current route or what `device.sent`
 * recorded. Tests that look for text on a screen use `renderApp`, and those that work on the store
 * alone use `startApp`. The simulated push service, phone and backend are set up through `device`,
 * `phone` and `app.world`, and this must happen before the step that reads them, so the order of
 * lines within a test matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import {
  fetchUserDetailsRequest,
  logoutRequest,
  signInWithEmailRequest,
} from '@framework/core/user/actions';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartId } from '@framework/features/bag/model/selectors';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { COUPONS } from '@sandbox/data/cart/coupons.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp, startApp } from '@test/app';
import { device, phone } from '@test/kits';

import { fetchNotificationInboxRequest, updateNotificationAsReadRequest } from './model/actions';
import { selectNotificationInboxData, selectNotificationInboxDataIsRead } from './model/selectors';

const { email: customer, password } = demoSignIns.member;

it('marks a message read only when the push service has, and forgets it at sign-out', async () => {
  // With no more than an id and a type, the message gets its remaining fields from the fallbacks
  // in `prepareNotificationInboxData`: a null date and promo code, and unread.
  const message = { id: 'bare', type: 'push' };
  const app = await startApp({ customer });
  device.inbox = [message];
  await app.request(fetchNotificationInboxRequest());
  expect(app.select(selectNotificationInboxData)).toMatchObject([
    { date: null, promoCode: null, isRead: false },
  ]);

  // Once the service no longer holds the message, marking it fails and the stored copy stays
  // unread, so the selector still gives true. With the message back, the same request succeeds and
  // the selector turns false.
  device.inbox = [];
  await expect(app.request(updateNotificationAsReadRequest(message))).rejects.toBeDefined();
  expect(app.select(selectNotificationInboxDataIsRead)).toBe(true);
  device.inbox = [message];
  await app.request(updateNotificationAsReadRequest(message));
  expect(app.select(selectNotificationInboxDataIsRead)).toBe(false);

  // Waiting for the guest session lets the sign-out run its course before the list and the push
  // customer are checked.
  await app.dispatch(logoutRequest());
  await app.until(selectIsGuestAuthorized);
  expect(app.select(selectNotificationInboxData)).toEqual([]);
  expect(device.sent.exponea.customer).toBeNull();
});

it('does not call an inbox empty that could not be read', async () => {
  await renderApp({ customer });
  const inbox = { configurable: true, enumerable: true };
  // A getter that throws stands for a failed read. `configurable` must be true, or the property
  // could not be redefined further down.
  Object.defineProperty(device, 'inbox', {
    ...inbox,
    get() {
      throw new Error('Offline');
    },
  });
  await act(async () => navigationService.navigate('notificationInbox'));
  const again = await screen.findByText('Try Again');
  expect(screen.queryByText('No notifications')).toBeNull();

  // `writable` has to be given, because it defaults to false when a getter is turned into a plain
  // value, and later assignments to `device.inbox` would throw.
  Object.defineProperty(device, 'inbox', { ...inbox, writable: true, value: [] });
  await fireEvent.press(again);
  await screen.findByText('No notifications');
});

it('asks a guest to sign in or to register, and then shows her messages', async () => {
  const app = await renderApp();
  await act(async () => navigationService.navigate('notificationInbox'));
  // Registering and signing in share the route `signIn`; the parameter `isLogInMode` tells them
  // apart.
  await fireEvent.press(await screen.findByRole('button', { name: 'Register' }));
  await app.until(() => navigationService.getCurrentRouteData().currentRouteKey === 'signIn');
  expect(navigationService.getCurrentRouteData().params).toEqual({ isLogInMode: false });

  // The sign-in request resolves although the first read of the customer fails, and the inbox then
  // offers a retry.
  app.world.fail('GET /customer', { once: true });
  await app.request(signInWithEmailRequest({ login: customer, password }));
  const again = await screen.findByText('Try Again');
  // Holding the second read keeps the user details loading, which opens the moment to check: the
  // list is still empty, yet the screen must not say so.
  const answer = app.world.hold('GET /customer');
  await fireEvent.press(again);
  await app.until(selectIsRequestLoading(fetchUserDetailsRequest));
  expect(screen.queryByText('No notifications')).toBeNull();
  answer();
  await screen.findByText('A little welcome gift');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('notificationInbox');
});

it('reports the push permission when it changes, and outlives a failed check', async () => {
  const app = await startApp();
  const refresh = () => app.run(injectSagas().refreshNotificationsPermissionStatusSaga);
  // The first refresh stores the current status as a baseline, and the events sent so far are then
  // thrown away.
  await refresh();
  device.sent.exponea.events = [];

  // Nothing has changed here, so no event is sent. The next refresh sees the grant but cannot read
  // the stored status, so it sends and stores nothing; the last one therefore still finds a change
  // and reports a single `accept`.
  await refresh();
  device.permissions.notifications = 'granted';
  phone.failing.add('storage.read');
  await refresh();
  phone.failing.clear();
  await refresh();

  await app.until(() => device.sent.exponea.events.length > 0);
  expect(device.sent.exponea.events).toMatchObject([
    { name: 'consent', params: { action: 'accept', category: 'mobile_push' } },
  ]);
});

it('tells her of a code that was applied after she had left', async () => {
  const app = await renderApp({ customer });
  await app.until(selectShoppingCartId);
  // The link reads 'Apply Promo Code' when the bag has items. The line is put straight into the
  // backend's bag, so the app has to fetch the bag before it knows of it.
  putInCart(app.world, currentBag(app.world), `${EXAMPLE.sized}-M`, 1);
  await app.request(fetchShoppingCartRequest());
  await act(async () => navigationService.navigate('notificationInbox'));

  // The held answer makes sure that she is on the home screen before the code is applied.
  const release = app.world.hold('PUT /cart/coupon/:code');
  const [link] = await screen.findAllByText('Apply Promo Code');
  // `findAllByText` rejects when nothing matches, so this condition is there for the type and does
  // not hide a missing link.
  if (link) await fireEvent.press(link);
  await act(async () => navigationService.navigate('home'));
  release();
  await screen.findByText('You have applied the promo code');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('mainHome');
});

it('brings back the code that a message’s has replaced', async () => {
  const app = await renderApp({ customer });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), `${EXAMPLE.sized}-M`, 1);
  // The earlier code is set before the fetch, so that the app knows which one to bring back.
  currentBag(app.world).coupon = COUPONS.exclusive;
  await app.request(fetchShoppingCartRequest());
  await act(async () => navigationService.navigate('notificationInbox'));
  const [link] = await screen.findAllByText('Apply Promo Code');
  if (link) await fireEvent.press(link);
  const undo = await screen.findByText('Undo');
  expect(currentBag(app.world).coupon).toBe(COUPONS.valid);

  await fireEvent.press(undo);
  // The press does not wait for the backend, so the bag is polled until the code has returned.
  await waitFor(() => expect(currentBag(app.world).coupon).toBe(COUPONS.exclusive));
});

// The first value is an index among the promo code links, not among the messages, since a message
// without a code has no link.
it.each([
  [0, 'e_notification_promo_applied_success', 'WELCOME10'],
  [2, 'e_notification_promo_applied_failed', 'SUMMER20'],
])(
  'applies the code of message %i, reports %s once and opens the bag',
  async (link, name, coupon) => {
    const app = await renderApp({ customer });
    await app.until(selectShoppingCartId);
    putInCart(app.world, currentBag(app.world), `${EXAMPLE.sized}-M`, 1);
    await app.request(fetchShoppingCartRequest());
    await act(async () => navigationService.navigate('notificationInbox'));

    const links = await screen.findAllByText('Apply Promo Code');
    // Picks one link by its index: 2 gives `slice(2, 3)`, the third link.
    for (const chosen of links.slice(link, link + 1)) await fireEvent.press(chosen);

    await app.until(
      () => navigationService.getCurrentRouteData().currentRouteKey === 'shoppingCart',
    );
    // Matching against an array of one also checks the length, so a second report of the same name
    // would fail.
    expect(device.sent.firebase.events.filter((event) => event.name === name)).toMatchObject([
      { params: { coupon } },
    ]);
  },
);
