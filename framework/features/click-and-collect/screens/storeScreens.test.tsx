import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { renderApp, startApp } from '@test/app';
import { device } from '@test/kits';

import { clearMapClickAndCollectData, fetchMapClickAndCollectDataRequest } from '../model/actions';
import { selectMapClickAndCollectData, selectMapClickAndCollectItems } from '../model/selectors';

const sharq = { latitude: 29.381, longitude: 47.992 };

it('keeps filtering by the chosen tab when a new list arrives', async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('mapClickAndCollect')
    .renderHook('useMapClickAndCollectData');
  const nearest = () => result.current.clickAndCollectItems[0]?.name;
  await waitFor(() => expect(nearest()).toBe('Halvenor Marina Walk'));

  await act(() => result.current.onFilterTabPress(2));
  expect(nearest()).toBe('Parcel Corner');

  const location = { latitude: 29.327, longitude: 47.982 };
  await app.request(fetchMapClickAndCollectDataRequest({ context: 'cart', location }));
  expect(result.current.clickAndCollectItems.map(({ name }) => name)).toEqual([
    'Co-op Lockers',
    'Parcel Corner',
  ]);
});

it('falls back on the whole country far from any store, and ignores a superseded search', async () => {
  const app = await startApp();
  const release = app.world.hold('GET /store/location', {
    when: ({ query }) => query.latitude === String(sharq.latitude),
  });
  await app.dispatch(fetchMapClickAndCollectDataRequest({ context: 'cart', location: sharq }));
  const far = fetchMapClickAndCollectDataRequest({
    context: 'pdp',
    productCode: 'any',
    location: { latitude: 25, longitude: 55 },
  });
  await app.request(far);
  release();
  await waitFor(() =>
    expect(app.world.requests('GET /store/location').every(({ status }) => status)).toBe(true),
  );

  expect(app.select(selectMapClickAndCollectItems)[0]?.distanceKm).toBeGreaterThan(500);
  expect(
    app.world
      .requests('GET /store/location')
      .filter(({ query }) => query.search_type === 'product' && query.search_value === 'any'),
  ).toHaveLength(2);
});

it('lists the shops without a position, and forgets them when the locator closes', async () => {
  const app = await startApp();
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
  await unmount();
  expect(app.select(selectMapClickAndCollectData)).toBeNull();
});

it('lists the stores of the checkout again once a locator above them has closed', async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('mapClickAndCollect', {})
    .renderHook('useMapClickAndCollectData');
  await waitFor(() => expect(result.current.loading).toBe(false));

  await app.dispatch(clearMapClickAndCollectData());
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.clickAndCollectItems).not.toEqual([]);
});

it('offers another try after a failure, and says so when there are no locations', async () => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  app.world.fail('GET /store/location', { status: 500 });
  await act(() => navigationService.navigate('mapClickAndCollect'));
  const tryAgain = await screen.findByText(/try again$/i);

  app.world.restore();
  app.world.answer('GET /store/location', []);
  await userEvent.press(tryAgain);

  expect(await screen.findByText(/couldn’t find any locations/)).toBeOnTheScreen();
});
