/*
 * Tests the membership page and the sign-in around it against a sandbox world that stands in for
 * the gateway. Each test starts an app, as a customer or a guest, then drives it by navigation,
 * dispatched actions or rendered hooks. Answers are steered through the world, which can fail a
 * route, hold it back or have its data changed in the middle of a test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { updateUserNames } from '@framework/core/user/actions';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { cardNumberOf, ilvoMembersOf } from '@sandbox/data/ilvo.ts';
import { renderApp, startApp } from '@test/app';
import { openCheckout } from '@test/checkout';

import {
  fetchIlvoCardInfoRequest,
  fetchIlvoCustomerByOstrelleIdentifierRequest,
  fetchIlvoWidgetInfoSuccess,
  fetchOstrelleInfoRequest,
  resetIlvoOstrelleInfo,
} from '../model/actions';
import { selectMyIlvoData } from '../model/selectors';

it('shows no empty card to who has joined since she left the page', async () => {
  const app = await renderApp({ customer: demoSignIns.editor.email });
  // Navigation has to be ready before the first navigate, so the test waits until it reports a
  // state.
  await app.until(navigationService.getCurrentStateData);
  const open = (...[tab, params]: Parameters<typeof navigationService.navigate>) =>
    act(() => navigationService.navigate(tab, params));
  // With initial set to false, the search tab keeps its own first screen beneath the membership
  // page.
  await open('search', { screen: 'myIlvo', initial: false });
  // This row's test ID is used only for a shopper who is not enrolled, so finding it proves that
  // the page was in view before she joined.
  await screen.findByTestId('navigationRow');
  await open('home');

  // From here on her card cannot be loaded, while the dispatched widget info reports her as
  // joined. Being enrolled without a card cancels the page's "already seen" state, so the error
  // with its retry button must show.
  app.world.fail('GET /customer/loyalty/ilvo*');
  await app.dispatch(fetchIlvoWidgetInfoSuccess({ ostrelle_link: 2 }));
  await open('search');
  expect(await screen.findByText('Try Again')).toBeTruthy();
});

it('reads her points anew when an order has changed them while the page was open', async () => {
  const { email } = demoSignIns.member;
  const app = await startApp({ customer: email });
  await app.request(fetchOstrelleInfoRequest({ searchType: 'email', searchText: email }));
  await app.request(fetchIlvoCardInfoRequest());
  const { result } = await app.renderHook('useDelayPointsNotification');
  await waitFor(() => expect(result.current.holdOnPoints).toBe(320));
  // Changes the sandbox record directly, as an order placed elsewhere would. The store still holds
  // 320 at this point.
  const [member] = ilvoMembersOf(app.world);
  if (member?.onHold) member.onHold.points = 615;
  // Only the reset is dispatched, with no new request from the test, so 615 can appear only if the
  // mounted hook reloads by itself.
  await app.dispatch(resetIlvoOstrelleInfo());
  await waitFor(() => expect(result.current.holdOnPoints).toBe(615));
});

it('leads to the sign-in when the card on her e-mail is known to exist, but not at hand', async () => {
  const app = await renderApp({
    customer: demoSignIns.newcomer.email,
    // The failure is set while the world is prepared, so that the app's own lookups at the start
    // meet it too. The void drops the return value of fail.
    prepare: (world) => void world.fail('GET /customer/search/*'),
  });
  await app.until(navigationService.getCurrentStateData);
  await act(() => navigationService.navigate('myAccount', { screen: 'myAccountHome' }));
  await fireEvent.press(await screen.findByText('Link Ilvo Account'));
  expect(await screen.findByText('Sign in with mobile number')).toBeTruthy();
});

it('shows a guest the card that she has signed in with last, though it cannot be looked up', async () => {
  const app = await startApp();
  const signIn = (searchText: string) =>
    app.request(fetchOstrelleInfoRequest({ searchType: 'email', searchText }));
  await signIn('layla@example.com');
  await app.request(fetchIlvoCustomerByOstrelleIdentifierRequest(cardNumberOf(1)));
  // No customer request follows this second lookup, so the expected points must come from what the
  // store already holds by then.
  await signIn('huda@example.com');
  expect(app.select(selectMyIlvoData)).toMatchObject({ points: 48_200 });
});

it('finds the card that she searches for, whatever is looked up meanwhile', async () => {
  const app = await startApp();
  const { result } = await app.onRoute('joinIlvo').renderHook('useSignInWithIlvo');
  // Holds every search answer back until release is called, so that the three lookups below
  // overlap.
  const release = app.world.hold('GET /customer/search/*');
  const email = 'noor@example.com';
  const lookUp = fetchOstrelleInfoRequest({ searchType: 'email', searchText: email });
  await app.dispatch(lookUp);
  // An e-mail lookup in the background must not make the sign-in form look busy.
  expect(result.current.loading).toBe(false);

  const search = { searchType: 'phone', searchText: '96550012345' } as const;
  // The extra flag marks this as the shopper's own search, which the form does wait for.
  await app.dispatch(fetchOstrelleInfoRequest({ ...search, checkIlvoLinkOTPFeatureToggle: true }));
  expect(result.current.loading).toBe(true);
  // The background lookup is sent again while her search is still pending. It must not cancel the
  // search, so both results are awaited below, each in its own place in the store.
  await app.dispatch(lookUp);
  release();
  await app.until(({ ilvo }) => ilvo.ostrelleInfo?.email === email);
  await app.until(({ ilvo }) => ilvo.notCachedOstrelleInfo?.email === 'layla@example.com');
});

it('says what is wrong with her name or number from elsewhere', async () => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await app.until(navigationService.getCurrentStateData);
  // The accented first name comes from her account, not from typing, yet its error must be visible
  // as soon as the form opens.
  await app.dispatch(updateUserNames({ firstName: 'José', lastName: 'Haddad' }));
  await act(() => navigationService.navigate('joinIlvo'));
  expect(await screen.findByText('Please provide a valid First Name')).toBeTruthy();

  // The second half uses a separate checkout app. The number given as contact there must arrive in
  // the sign-in form already marked as touched, as the error would otherwise stay hidden until she
  // edits the field.
  const checkout = await openCheckout({ market: 'are' });
  await checkout.giveContact();
  const { result } = await checkout.renderHook('useSignInWithIlvo');
  await waitFor(() =>
    expect(result.current.form).toMatchObject({
      touched: { mobile: true },
      errors: { mobile: 'validation.invalidNumber' },
    }),
  );
});
