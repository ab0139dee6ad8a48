/*
 * Exercises the store map, the locator and the details page against a simulated back end whose
 * answers can be held, replaced or made to fail. Some tests render one hook on a route and read
 * its result or the app's state; others start the whole app and press what is on the screen.
 */
import { CommonActions } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { addReducerIdToMeta } from '@framework/core/store/byId';
import { injectLinkingService } from '@framework/services/inject';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { renderApp, startApp } from '@test/app';
import { device } from '@test/kits';

import * as actions from '../model/actions';
import { selectMapClickAndCollectItems } from '../model/selectors';

const { reducerId: checkout } = actions.CHECKOUT_STORES;
/**
 * Requests built with this creator carry the checkout's reducer id, the same one that the selector
 * is given below.
 */
const { fetchMapClickAndCollectDataRequest } = addReducerIdToMeta(actions, actions.CHECKOUT_STORES);
const sharq = { latitude: 29.381, longitude: 47.992 };

it('keeps filtering by the chosen tab when a new list arrives', async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('mapClickAndCollect')
    .renderHook('useMapClickAndCollectData');
  // Reads result.current anew on each call, because a stored value would belong to an older
  // render.
  const nearest = () => result.current.clickAndCollectItems[0]?.name;
  await waitFor(() => expect(nearest()).toBe('Halvenor Marina Walk'));

  // Index 2 is 'collectionPoint' in the template's tabs.
  await act(() => result.current.onFilterTabPress(2));
  expect(nearest()).toBe('Parcel Corner');

  const location = { latitude: 29.327, longitude: 47.982 };
  await app.request(fetchMapClickAndCollectDataRequest({ context: 'cart', location }));
  // The new first name shows that the second list has arrived, and the absence of the store seen
  // at the start shows that the filter still applies.
  expect(result.current.clickAndCollectItems.map(({ name }) => name)).toEqual([
    'Co-op Lockers',
    'Parcel Corner',
  ]);
});

it('falls back on the whole country far from any store, and ignores a superseded search', async () => {
  const app = await startApp();
  // Holds back just the searches around sharq. The query carries text, hence the String().
  const release = app.world.hold('GET /store/location', {
    when: ({ query }) => query.latitude === String(sharq.latitude),
  });
  await app.dispatch(fetchMapClickAndCollectDataRequest({ context: 'cart', location: sharq }));
  // It has the same reducer id as the held request, so it supersedes it while that one is still
  // waiting.
  const far = fetchMapClickAndCollectDataRequest({
    context: 'pdp',
    productCode: 'any',
    location: { latitude: 25, longitude: 55 },
  });
  await app.request(far);
  // The old answer is let go only after the newer request has settled, which is when it could
  // overwrite the newer list. The wait below lasts until each request has a status.
  release();
  await waitFor(() =>
    expect(app.world.requests('GET /store/location').every(({ status }) => status)).toBe(true),
  );

  // Distances are measured from latitude 25, longitude 55, so a large one shows that the second
  // request's list is in the state.
  expect(
    app.select((state) => selectMapClickAndCollectItems(state, checkout))[0]?.distanceKm,
  ).toBeGreaterThan(500);
  // One search nearby and one country-wide, both by product because the context is 'pdp'.
  expect(
    app.world
      .requests('GET /store/location')
      .filter(({ query }) => query.search_type === 'product' && query.search_value === 'any'),
  ).toHaveLength(2);
});

it('lists the shops without a position, and forgets them when the locator closes', async () => {
  const app = await startApp();
  // Both the current permission and the answer to a prompt are denied, so no position can come
  // from either.
  device.permissions.location = 'denied';
  device.permissionAnswers.location = 'denied';
  const { result, unmount } = await app
    .onRoute('storeLocator', { isStoreLocator: true })
    .renderHook('useMapClickAndCollectData');
  await waitFor(() => expect(result.current.loading).toBe(false));

  expect(result.current.isItemsFilterVisible).toBe(false);
  expect(result.current.clickAndCollectItems[0]).toMatchObject({
    name: 'Halvenor Corniche Mall',
    distanceKm: null,
  });
  // Unmounting has to remove the locator's own entry and leave the default one.
  await unmount();
  expect(app.select((state) => Object.keys(state.mapClickAndCollect))).toEqual(['default']);
});

it('lists the checkout’s stores again when its page has dropped them', async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('mapClickAndCollect', {})
    .renderHook('useMapClickAndCollectData');
  await waitFor(() => expect(result.current.loading).toBe(false));

  // The hook stays mounted while its list is cleared, so it has to notice the loss and ask again
  // by itself.
  await app.dispatch(actions.clearMapClickAndCollectData());
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.clickAndCollectItems).not.toEqual([]);
});

it('opens all stores above those of a product, which she finds again as they were', async () => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  const shop = { id: 1, store_code: 'P1', store_name: 'Product Shop', ...sharq, distance: 1 };
  // Only searches by product get this shop, so the two locators opened below can be told apart by
  // their lists.
  app.world.answer('GET /store/location', [shop], {
    when: ({ query }) => query.search_type === 'product',
  });
  const product = { isStoreLocator: true, productCode: EXAMPLE.sized };
  await act(() => navigationService.navigate('storeLocator', product));
  const name = await screen.findByText('Product Shop');
  // Nobody knows when.
  expect(screen.queryByText(/^Collect in/)).toBeNull();
  await userEvent.press(name);
  // The link opens a second locator on top of the first one's details page.
  await act(() => injectLinkingService().handleUrl({ url: 'halvenor://store-finder' }));
  await userEvent.press(await screen.findByText('Halvenor Corniche Mall'));
  const requests = app.world.requests('GET /store/location').length;

  // Going back from the second shop's details passes the second locator, the first shop's details
  // and then the product's locator.
  for (const below of ['storeLocator', 'storeDetails', 'storeLocator']) {
    await act(() => navigationService.dispatch(CommonActions.goBack()));
    expect(navigationService.getCurrentRouteData().currentRouteKey).toBe(below);
  }
  expect(screen.getByText('Product Shop')).toBeOnTheScreen();
  // The same count as before going back means that the first list was kept and not loaded again.
  expect(app.world.requests('GET /store/location')).toHaveLength(requests);
});

it('offers another try after a failure, and says so when there are no locations', async () => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  app.world.fail('GET /store/location', { status: 500 });
  await act(() => navigationService.navigate('mapClickAndCollect'));
  const tryAgain = await screen.findByText(/try again$/i);

  // The failure is lifted before the empty answer is set, so the second try succeeds with nothing
  // to show.
  app.world.restore();
  app.world.answer('GET /store/location', []);
  await userEvent.press(tryAgain);

  expect(await screen.findByText(/couldn’t find any locations/)).toBeOnTheScreen();
});

// Without a status no failure is set up, and the simulated server gives its own answer for the
// unknown place.
it.each([
  ['kwt-salwa', 'the request for it fails', 500],
  ['unknown', 'nobody knows it', undefined],
])('says so when %s cannot be found, as %s', async (placeId, _, status) => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  if (status) app.world.fail('GET /maps/place/details/json', { status });
  const place = { placeId, sessionToken: 'any' };
  await act(() => navigationService.navigate('mapClickAndCollect', place));

  expect(await screen.findByTestId('appSnackbar_snackbarContent')).toBeOnTheScreen();
});

it('tries again around the place that she searched for', async () => {
  const app = await startApp();
  app.world.fail('GET /store/location');
  const { result } = await app
    .onRoute('storeLocator', { placeId: 'kwt-salwa', sessionToken: 'any' })
    .renderHook('useMapClickAndCollectData');
  const asked = () => app.world.requests('GET /store/location').map(({ query }) => query.latitude);
  await waitFor(() => expect(asked()).toContain('29.291'));
  await waitFor(() => expect(result.current.error).not.toBeNull());

  // Slicing at this count leaves what was asked after the press, so the earlier search at the same
  // latitude cannot satisfy the check.
  const before = asked().length;
  await act(() => result.current.onTryAgainPress());
  await waitFor(() => expect(asked().slice(before)).toContain('29.291'));
});
