/*
 * Runs the address sagas inside a started app and checks what they leave in the store and what
 * they send. A test dispatches real actions, while `app.world` plays the server: it can drop,
 * fail, hold or replace an answer, and it records the requests that reached it. `app.request`
 * settles with the outcome of the request, so a failure shows up as a rejection, whereas
 * `app.dispatch` is used where the outcome is left open or is still being held back. A disturbance
 * has to be set up before the action that it should hit.
 */
import {
  addDeliveryAddressRequest,
  editDeliveryAddressRequest,
  fetchDeliveryAddressesRequest,
  getUserCurrentLocationRequest,
  removeDeliveryAddressRequest,
  setDefaultDeliveryAddressRequest,
  signInWithEmailRequest,
} from '@framework/core/user/actions';
import { addReducerIdToMeta } from '@framework/core/store/byId';
import { selectUserDeliveryAddresses } from '@framework/core/user/selectors';
import { injectNetworkService } from '@framework/services/inject';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { startApp } from '@test/app';
import { device } from '@test/kits';

import * as actions from '../model/actions';
import * as selectors from '../model/selectors';
import { updateUserDevilveryAddressPhoneIfNeededSaga } from './addressBook';

/**
 * The two fixtures differ in a single custom attribute, `flat`. City, street and area are equal,
 * so a comparison that ignored the attributes would take one for the other.
 */
const building = {
  city: 'Kuwait City',
  street: ['Gulf Road'],
  country_id: 'KW',
  custom_attributes: [{ attribute_code: 'area', value: 'sharq' }],
};
const flat = {
  ...building,
  custom_attributes: [...building.custom_attributes, { attribute_code: 'flat', value: '4' }],
};

// The newcomer's first address gets id 1 and the flat id 2, so id 2 as the default proves that the
// flat was not mistaken for the building.
it('makes the new flat the default, not the building that was saved before it', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  await app.request(addDeliveryAddressRequest({ addressData: building }));
  await app.request(addDeliveryAddressRequest({ addressData: flat, saveAsDefault: true }));

  await app.until((state) => selectors.selectUserDefaultDeliveryAddress(state)?.id === 2);
});

// A failed add must leave no trace that makes the retry look like a duplicate, while a successful
// one must make the next retry send nothing.
it('tells a flat that was not saved from its building, and adds no address twice', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  const ADD = 'POST /customer/address';
  await app.request(addDeliveryAddressRequest({ addressData: building }));
  // Set after the building is saved, so that the drop falls on the flat. With `once`, the retries
  // below get through.
  app.world.drop(ADD, { once: true });
  const add = () => app.request(addDeliveryAddressRequest({ addressData: flat }));
  await expect(add()).rejects.toMatchObject({ status: -1 });
  expect(app.world.requests(ADD)).toHaveLength(2);

  // The first retry sends the flat and the second finds it saved: one request for the building,
  // one dropped and one retried make 3, for 2 addresses.
  for (const _try of ['again', 'and again']) await add();
  expect(app.world.requests(ADD)).toHaveLength(3);
  expect(app.select(selectUserDeliveryAddresses)).toHaveLength(2);
});

it('knows an address again though the book also lists the fields that she left empty', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  const ADD = 'POST /customer/address';
  const custom_attributes = [
    ...building.custom_attributes,
    { attribute_code: 'flat', value: null },
  ];
  // The server echoes the building with an additional `flat` of null. The second add has to treat
  // that null as absent, or it would post the same address again.
  app.world.answer(ADD, [{ ...building, id: 1, custom_attributes }]);
  for (const _try of ['once', 'again'])
    await app.request(addDeliveryAddressRequest({ addressData: building }));
  expect(app.world.requests(ADD)).toHaveLength(1);
});

it('saves an address under her name though her profile could not be read as she signed in', async () => {
  const { email: login, password } = demoSignIns.member;
  const app = await startApp();
  // Reading the profile fails during the sign-in and works again before the address is added, so
  // the name and telephone in the body must not depend on that first reading.
  const recover = app.world.fail('GET /customer');
  await app.request(signInWithEmailRequest({ login, password }));
  recover();

  await app.request(addDeliveryAddressRequest({ addressData: flat }));
  expect(app.world.requests('POST /customer/address')).toMatchObject([
    { body: { first_name: 'Layla', telephone: '+96550012345' } },
  ]);
});

it('forgets no address over an empty answer to a change', async () => {
  const app = await startApp({ customer: demoSignIns.member.email });
  await app.request(fetchDeliveryAddressesRequest());
  // The wildcard covers both the add and the edit, which posts to the path with the id.
  app.world.answer('POST /customer/address*', '');
  for (const change of [
    addDeliveryAddressRequest({ addressData: flat }),
    editDeliveryAddressRequest({ ...flat, id: 2 }),
  ]) {
    // An empty answer has to count as a failure. Taken as the new list, it would wipe the 3
    // addresses that were read before.
    await expect(app.request(change)).rejects.toBeDefined();
    expect(app.select(selectUserDeliveryAddresses)).toHaveLength(3);
  }
});

// Each of the three changes names address 2, which the server no longer has by then. The expected
// end is the same for all: the address leaves the list.
it.each([
  removeDeliveryAddressRequest(2),
  editDeliveryAddressRequest({ ...flat, id: 2 }),
  setDefaultDeliveryAddressRequest(2),
])(
  'lets go of an address that she has already deleted on another phone ($type)',
  async (change) => {
    const app = await startApp({ customer: demoSignIns.member.email });
    await app.request(fetchDeliveryAddressesRequest());
    // Goes straight to the network service, past the store, so the app still lists address 2 when
    // the change is dispatched.
    await injectNetworkService().removeDeliveryAddress(2);
    await app.dispatch(change);
    await app.until((state) => selectUserDeliveryAddresses(state)?.length === 2);
  },
);

// With no number in the newcomer's profile, the address is saved with the bare calling code, which
// counts as incomplete.
it('completes a saved address that has only a calling code, once', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  await app.request(addDeliveryAddressRequest({ addressData: flat }));
  const telephone = () => app.select(selectUserDeliveryAddresses)?.[0]?.telephone;
  expect(telephone()).toBe('+965');

  // The cart's copy carries an empty attribute that the saved one lacks, and still has to be
  // matched with it.
  const block = { attribute_code: 'address_block_segment', value: '' };
  const inCart = { ...flat, custom_attributes: [block, ...flat.custom_attributes] };
  // The first number replaces the bare `+965`. The second finds a complete number and must leave
  // it alone.
  for (const number of ['+96550012345', '+96550099999'])
    await app.run(() => updateUserDevilveryAddressPhoneIfNeededSaga(inCart, number));

  expect(telephone()).toBe('+96550012345');
});

it('keeps the pin on the newest place, whichever answer comes last', async () => {
  const app = await startApp();
  const map = { stateBranchName: 'mapPins', reducerId: 'map' };
  const { fetchAddressByLocationRequest, fetchLocationByAddressRequest } = addReducerIdToMeta(
    actions,
    map,
  );
  // Holds back just the lookups by coordinates, which carry `latlng`. The lookup by address goes
  // through and overtakes the older one.
  const release = app.world.hold('GET /maps/geocode/json', { when: ({ query }) => !!query.latlng });
  // Dispatched without waiting for the outcome, because its answer is held until `release`.
  await app.dispatch(fetchAddressByLocationRequest({ latitude: 29.381, longitude: 47.992 }));
  await app.request(fetchLocationByAddressRequest('Salwa'));
  release();
  // An unrelated round trip, which gives the late answer time to arrive and do harm before the
  // checks.
  await app.request(actions.fetchFormAddressesRequest());

  expect(
    app.select((state) => selectors.selectAddressFromLocationFullAddressString(state, 'map')),
  ).toContain('Salwa');
  // The loading entry is keyed by the request type followed by the reducer id. It must be back to
  // false although the overtaken request neither succeeded nor failed.
  expect(app.select((state) => state.loading.FETCH_ADDRESS_BY_LOCATIONmap?.default)).toBe(false);
  const isValid = () =>
    app.select((state) => selectors.selectIsAddressFromLocationValid(state, 'map'));
  expect(isValid()).toBe(true);

  // These coordinates lie in Dubai, so the place can be read but is not valid for Kuwait.
  await app.request(fetchAddressByLocationRequest({ latitude: 25.2, longitude: 55.27 }));
  expect(isValid()).toBe(false);
});

it.each([
  ['granted', 'allow'],
  ['denied', 'dont_allow'],
] as const)('reports a location permission that is %s once', async (answer, event) => {
  const app = await startApp();
  device.permissions.location = 'denied';
  device.permissionAnswers.location = answer;
  // The rejection is swallowed because just the analytics events matter here.
  await app.request(getUserCurrentLocationRequest({ context: 'homeDelivery' })).catch(() => {});

  // Both `allow` and `dont_allow` end in "allow", so one test of the ending serves both rows.
  await app.until(() => device.sent.firebase.events.some(({ name }) => name.endsWith('allow')));
  // Comparing the whole list also fails on a repeated event or on a wrong order.
  expect(
    device.sent.firebase.events.map(({ name }) => name).filter((name) => name.includes('location')),
  ).toEqual(['e_c_homedelivery_location_custom_view', `e_c_homedelivery_location_${event}`]);
});
