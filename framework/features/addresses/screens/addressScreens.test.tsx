/*
 * Plays through the address screens: the address book, the checkout's list, the map with its form,
 * and the search. Some tests render the whole shop and press what a shopper would press; others
 * start the app without a screen and mount a single hook on a route. The sandbox world answers the
 * requests and can be told to fail, hold or drop them, which is how slow and broken connections
 * are staged. The checks then look at the screen or the hook's result, the store and the requests
 * that the world recorded.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { addReducerIdToMeta } from '@framework/core/store/byId';
import {
  fetchDeliveryAddressesRequest,
  updateUserDetailsSuccess,
} from '@framework/core/user/actions';
import {
  selectUserCurrentLocation,
  selectUserDeliveryAddresses,
  selectUserDetails,
} from '@framework/core/user/selectors';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { World } from '@sandbox/world/World.ts';
import { renderApp, startApp } from '@test/app';
import { device } from '@test/kits';

import * as actions from '../model/actions';
import { toAddressData } from '../model/addressBook';
import { selectUserDefaultDeliveryAddress } from '../model/selectors';

/**
 * The member starts with three saved addresses, the newcomer with none.
 */
const member = demoSignIns.member.email;
const newcomer = demoSignIns.newcomer.email;
/**
 * Has no telephone of its own, and a street that differs from the member's addresses, so a test
 * can find it by its text.
 */
const addressData = {
  city: 'Kuwait City',
  street: ['Spice Lane'],
  country_id: 'KW',
  custom_attributes: [],
};

/**
 * Waits for the text to appear, so a step may follow at once on one that opens a screen or loads
 * something.
 */
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

/**
 * Returns once the tab bar is there, so that a test can navigate right away.
 */
async function openShop(customer?: string) {
  const app = await renderApp({ customer });
  await screen.findByTestId('Touchable_Search_Tab');
  return app;
}

describe('the address book', () => {
  it('edits an address, which becomes the default, and deletes another', async () => {
    const app = await openShop(member);
    await act(() => navigationService.navigate('addressBook'));
    await press(/Pearl Street/);
    await press('Edit Address');
    await fireEvent.changeText(await screen.findByLabelText('Street Address'), 'Spice Lane');
    await press('Save');

    await app.until(
      (state) => selectUserDefaultDeliveryAddress(state)?.street?.[0] === 'Spice Lane',
    );
    await screen.findByText('Your address has been updated!');
    // One lookup, for the address as it was opened. Typing another street must not send the map
    // looking again.
    expect(app.world.requests('GET /maps/geocode/json').map(({ query }) => query.address)).toEqual([
      'Kuwait+Salmiya',
    ]);

    await press(/Gulf Road/);
    await press('Delete Address');
    // Deleting takes a second press, on the card that asks for confirmation.
    await userEvent.press(await screen.findByTestId('contentCard_primaryButton'));
    await screen.findByText('Your address has been deleted!');
    expect(app.select(selectUserDeliveryAddresses)).toHaveLength(2);
  });

  // The address arrives as a route parameter that stays in place while the profile changes, so the
  // hook has to remember that it has already added it.
  it('adds a handed-back address once, when the telephone is known', async () => {
    const app = await startApp({ customer: newcomer });
    const { result } = await app
      .onRoute('addressBook', { addressData })
      .renderHook('useAddressBookScreenLogic');
    // An empty list is truthy, so this waits until the book has been read, not until it holds an
    // address.
    await app.until(selectUserDeliveryAddresses);

    // The telephone becomes known, is lost and becomes known again with another number. Just the
    // first may trigger the add, so the one recorded body carries `+96550012345`.
    for (const telephone of ['+96550012345', '', '+96550099999']) {
      await app.dispatch(
        updateUserDetailsSuccess({
          ...app.select(selectUserDetails),
          dateOfBirth: '',
          gender: '',
          telephone,
        }),
      );
      // Lets each round settle before the next change of the profile.
      await waitFor(() => expect(result.current.isLoading).toBe(false));
    }

    expect(app.world.requests('POST /customer/address')).toMatchObject([
      { body: { telephone: '+96550012345' } },
    ]);
    expect(result.current.snackbarProps.title).toBe('Your address has been added!');
    // The array must match in length as well, so this also rules out a second copy in the book.
    await waitFor(() => expect(result.current.savedAddresses).toMatchObject([{ isDefault: true }]));
  });

  it('loses nothing that she has typed when an address cannot be saved', async () => {
    const app = await openShop(member);
    app.world.fail('POST /customer/address', { once: true });
    await act(() => navigationService.navigate('addressBook', { addressData }));
    const tryAgain = await screen.findByText('Try Again');
    // Held so that the time between the press and the answer lasts long enough to be looked at.
    const release = app.world.hold('POST /customer/address');
    await fireEvent.press(tryAgain);
    // Or an impatient second press would add it twice.
    expect(screen.queryByText('Try Again')).toBeNull();
    release();
    await screen.findByText('Your address has been added!');
    // The failed attempt and the one retry make two requests.
    expect(app.world.requests('POST /customer/address')).toHaveLength(2);

    // The same for an edit: with `deliveryAddressDataId` the handed-back address replaces number
    // 2, and the retry must still know which one it was.
    app.world.fail('POST /customer/address/2', { once: true });
    await act(() =>
      navigationService.navigate('addressBook', { addressData, deliveryAddressDataId: 2 }),
    );
    await fireEvent.press(await screen.findByText('Try Again'));
    await app.until((state) => selectUserDefaultDeliveryAddress(state)?.id === 2);
  });
});

it.each([
  ['addressBook', 'useAddressBookScreenLogic'],
  ['deliveryAddressesList', 'useDeliveryAddressesListScreenLogic'],
] as const)('%s opens on the addresses at hand while they are read again', async (route, hook) => {
  const app = await startApp({ customer: member });
  await app.request(fetchDeliveryAddressesRequest());
  // The second reading stays unanswered, so `isLoading` can be false just because the addresses
  // from the first reading are shown.
  const release = app.world.hold('GET /customer/address');
  const { result } = await app.onRoute(route, {}).renderHook(hook);

  expect(result.current.isLoading).toBe(false);
  release();
});

describe('the checkout’s list', () => {
  it('preselects the cart’s address, and lists the default first', async () => {
    const app = await startApp({ customer: member });
    await app.request(fetchDeliveryAddressesRequest());
    // Index 1 is the address with id 2, in the shape in which the cart hands it over.
    const inCart = app.select(selectUserDeliveryAddresses)?.map(toAddressData)[1];
    const { result } = await app
      .onRoute('deliveryAddressesList', { addressData: inCart })
      .renderHook('useDeliveryAddressesListScreenLogic');

    await waitFor(() => expect(result.current.isLoading).toBe(false));
    expect(result.current.selectedAddress).toEqual({ id: 2, defaultValue: false });
    // Address 1 comes first as the default although address 2 is the selected one: the selection
    // does not affect the order.
    expect(result.current.addresses.map(({ id }) => id)).toEqual([1, 3, 2]);
  });

  it('keeps a new address when making it the default fails, and says so', async () => {
    const app = await openShop(member);
    // The member has three addresses, so the new one gets id 4. Saving it works, and just the
    // second step, making it the default, fails.
    app.world.fail('PUT /customer/address/4/default', { status: 500 });
    const handBack = { addressData, addNewAddress: true, saveAddressAsDefault: true };
    await act(() => navigationService.navigate('deliveryAddressesList', handBack));

    await screen.findByText(/^Something went wrong/);
    // The new address stays selected, and the single POST below shows that the failed default did
    // not lead to adding it again.
    expect(screen.getByRole('radio', { name: /Spice Lane/ })).toBeChecked();
    expect(app.world.requests('POST /customer/address')).toHaveLength(1);
  });

  it('goes on at once with a new default, and says so there if it is refused', async () => {
    const app = await openShop(member);
    // The hold delays the answer and the failure below decides what it will be, so the refusal
    // arrives after the screen has moved on.
    const answer = app.world.hold('PUT /customer/address/:id/default');
    app.world.fail('PUT /customer/address/:id/default');
    await act(() => navigationService.navigate('deliveryAddressesList', {}));
    await press(/Palm Avenue/);
    await userEvent.press(await screen.findByRole('switch'));
    await press('Save');

    const route = () => navigationService.getCurrentRouteData().currentRouteKey;
    // Reached while the answer is still held, which proves that saving the choice does not wait
    // for the new default.
    await waitFor(() => expect(route()).toBe('shippingMethod'));
    answer();
    await screen.findByText(/^Something went wrong/);
  });

  it('keeps her choice when she comes back from a step after it', async () => {
    const app = await openShop(member);
    await app.request(fetchDeliveryAddressesRequest());
    const inCart = app.select(selectUserDeliveryAddresses)?.map(toAddressData)[1];
    await act(() => navigationService.navigate('deliveryAddressesList', { addressData: inCart }));
    await press(/Gulf Road/);
    await press('Save');
    const route = () => navigationService.getCurrentRouteData().currentRouteKey;
    await waitFor(() => expect(route()).toBe('shippingMethod'));
    // Back on the list, whose route parameters still carry the cart's former address. Her own
    // choice has to win over them.
    await act(() => navigationService.dispatch(StackActions.pop()));
    expect(await screen.findByRole('radio', { name: /Gulf Road/ })).toBeChecked();
  });

  // No switch is pressed here: the default has to follow from the book being empty.
  it('saves a first address as the default, as the form promises', async () => {
    const app = await openShop(newcomer);
    await act(() => navigationService.navigate('deliveryAddressesList', {}));
    await press('Add Address');
    await screen.findByText('This address will be saved automatically as your Default');
    // The pin's address must have been read before it can be confirmed.
    await screen.findByText(/Salmiya/);
    await press('Adjust pin');
    await press('Confirm location pin');
    await press('Save');

    await waitFor(() =>
      expect(app.world.requests('PUT /customer/address/1/default')).toHaveLength(1),
    );
  });
});

it('makes a new address no default by itself while the others are unread', async () => {
  const app = await startApp({
    customer: member,
    // Set up before the app starts, so that no reading of the addresses can succeed first. `void`
    // discards the function that `fail` returns.
    prepare: (world) => void world.fail('GET /customer/address', { status: 500 }),
  });
  const { result } = await app
    .onRoute('mapDelivery', { isCheckout: true })
    .renderHook('useFormMapData');
  // A book that could not be read is unknown, not empty. Treating it as empty would make the new
  // address the default over those that she already has.
  expect(result.current.isAddressBookEmpty).toBe(false);
});

it('offers every field of the form though the cart knows none of them', async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('mapDelivery', { isCheckout: true, initialFormValues: {} })
    .renderHook('useFormMapData');
  // The dot is a path: `area` must exist among the values and have `options`, although the initial
  // values were empty.
  await waitFor(() => expect(result.current.formState.values).toHaveProperty('area.options'));
});

// The server sends 12 and 7 as numbers, while the form works with text: 12 has to become `'12'`,
// and 7 has to find the option whose value is `'7'`. A strict comparison without converting would
// leave the area unselected.
it('edits an address whose values come as numbers', async () => {
  const app = await startApp({ customer: member });
  const custom_attributes = [
    { attribute_code: 'address_building_segment', value: 12 },
    { attribute_code: 'area', value: 7 },
  ];
  app.world.answer('GET /customer/address', [{ id: 1, country_id: 'KW', custom_attributes }]);
  app.world.answer('GET /delivery/address/:country/form-inputs', [
    { code: 'address_building_segment', frontend_input_type: 'text' },
    { code: 'area', frontend_input_type: 'select', options: [{ value: '7', label: 'Salwa' }] },
  ]);
  await app.request(fetchDeliveryAddressesRequest());
  const { result } = await app
    .onRoute('mapDelivery', { deliveryAddressDataId: 1 })
    .renderHook('useFormMapData');
  expect(result.current.formState.values).toMatchObject({
    address_building_segment: '12',
    area: { selected: { label: 'Salwa' } },
  });
});

const GEOCODE = 'GET /maps/geocode/json';
// Two ways to fail: the request itself breaks, or it succeeds with a status that the geocoding
// saga turns into an error. The screen must treat them alike.
it.each<[string, (world: World) => void]>([
  ['the provider cannot be reached', (world) => world.fail(GEOCODE)],
  [
    'the provider says so in a successful answer',
    (world) => world.answer(GEOCODE, { status: 'UNKNOWN_ERROR', results: [] }),
  ],
])('neither confirms the former place nor calls an unread one outside when %s', async (_, fail) => {
  const app = await startApp();
  const { result } = await app.onRoute('mapDelivery').renderHook('useMapData');
  // There has to be a valid former place first, or the test could not show that it is no longer
  // offered for confirmation.
  await waitFor(() => expect(result.current.isAddressValid).toBe(true));
  await waitFor(() => expect(result.current.isLocationAddressSearching).toBe(false));

  fail(app.world);
  await act(() => result.current.fetchAddressData({ latitude: 29.3, longitude: 48 }));
  // Seen true first, so that the wait for false below cannot be met by the state from before the
  // lookup.
  expect(result.current.isLocationAddressSearching).toBe(true);
  await waitFor(() => expect(result.current.isLocationAddressSearching).toBe(false));
  // Unknown is different from outside: `isAddressKnown` is false here, whereas the Dubai
  // coordinates below give a known address that is not valid.
  expect(result.current).toMatchObject({ isConfirmButtonDisabled: true, isAddressKnown: false });

  app.world.restore();
  await act(() => result.current.fetchAddressData({ latitude: 25.2, longitude: 55.27 }));
  await waitFor(() =>
    expect(result.current).toMatchObject({ isAddressKnown: true, isAddressValid: false }),
  );
});

it('leaves the pin where she has put it when the phone gives up finding her', async () => {
  const app = await startApp();
  // With no position to give, the phone's search for her ends in a failure, after she has already
  // moved the pin.
  device.position = null;
  const { result } = await app.onRoute('mapDelivery').renderHook('useMapData');
  await act(() => result.current.fetchAddressData({ latitude: 29.291, longitude: 48.08 }));
  await waitFor(() => expect(result.current.isAddressValid).toBe(true));
  // Waits until the location request has ended. The key is compared by its beginning, as more may
  // follow the type in it.
  await app.until(({ loading }) =>
    Object.entries(loading).some(
      ([key, request]) => key.startsWith('GET_USER_CURRENT_LOCATION') && request?.default === false,
    ),
  );
  expect(result.current.isAddressValid).toBe(true);
});

/**
 * Starts from the map, opens the search, types a name and takes the suggestion that begins with
 * it.
 */
async function pickPlace() {
  await userEvent.press(screen.getByLabelText('Start typing to search'));
  await fireEvent.changeText(await screen.findByPlaceholderText(/^Start typing/), 'Salwa');
  await press(/^Salwa/);
}

it.each([
  ['picked', pickPlace],
  ['moved the pin to', () => userEvent.press(screen.getByLabelText('Use my current location'))],
])('says so when a place that she has %s cannot be read', async (_, choosePlace) => {
  const app = await openShop();
  await act(() => navigationService.navigate('mapDelivery', { isCheckout: true }));
  // The first place is read before lookups start to fail, so the message can only come from the
  // place that she chooses next.
  await screen.findByText(/Salmiya/);
  app.world.fail('GET /maps/geocode/json');
  await choosePlace();
  await screen.findByText(/^Something went wrong/);
});

it.each(['mapDelivery', 'storeLocator'] as const)(
  'says so on %s when the phone does not find where she is',
  async (route) => {
    const app = await openShop();
    await act(() => navigationService.navigate(route));
    // The phone finds her once, so that the missing position concerns the press below and not the
    // opening of the screen.
    await app.until(selectUserCurrentLocation);
    device.position = null;
    await userEvent.press(await screen.findByLabelText('Use my current location'));
    await screen.findByText('Something went wrong');
  },
);

it('says so when the places that she types cannot be looked up, and lets her use the map', async () => {
  const app = await openShop();
  const lift = app.world.drop('GET /maps/place/autocomplete/json');
  await act(() => navigationService.navigate('searchAddress'));
  const field = await screen.findByPlaceholderText(/^Start typing/);
  await fireEvent.changeText(field, 'Salwa');
  await screen.findByText('Something went wrong');
  // The failed suggestions must not take away the other way to choose a place.
  expect(screen.getByText('Pin point location on map')).toBeOnTheScreen();
  lift();
  // A new text asks again, and its suggestions have to replace the message.
  await fireEvent.changeText(field, 'Bayan');
  await screen.findByText(/^Bayan/);
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

// Puts two map screens on the stack, one from the checkout and one from a product, with the
// product's page between them. Each needs its own pin and form, or the upper map would overwrite
// the lower one.
it('returns from the map of a linked product to the place and the form that she had', async () => {
  await openShop();
  await act(() => navigationService.navigate('mapDelivery', { isCheckout: true }));
  await screen.findByText(/Salmiya/);
  await pickPlace();
  await screen.findByText(/Salwa/);
  await press('Confirm location pin');
  await fireEvent.changeText(await screen.findByLabelText('Street Address'), 'Spice Lane');

  const link = StackActions.push('productDetail', { sku: EXAMPLE.sized });
  await act(() => navigationService.dispatch(link));
  await act(() => navigationService.navigate('mapDelivery', { productCode: EXAMPLE.sized }));
  // The product's map starts at its own first place, not at the Salwa picked on the map below.
  await screen.findByText(/Salmiya/);
  // Two steps back: from the product's map to the product, then to the checkout's map.
  for (const below of ['productDetail', 'mapDelivery']) {
    await act(() => navigationService.dispatch(StackActions.pop()));
    expect(navigationService.getCurrentRouteData().currentRouteKey).toBe(below);
  }

  expect(screen.getByText(/Salwa -/)).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Spice Lane')).toBeOnTheScreen();
});

it('keeps the form when another cannot read its fields again', async () => {
  const app = await openShop();
  await act(() => navigationService.navigate('mapDelivery', { isCheckout: true }));
  const street = () => screen.findByLabelText('Street Address');
  await fireEvent.changeText(await street(), 'Spice Lane');
  // Fails after the form is shown. The fields lie in the store for all forms, so a failed reading
  // must leave them as they are, or the open form would lose its inputs and what was typed.
  app.world.fail('GET /delivery/address/:country/form-inputs');
  await expect(app.request(actions.fetchFormAddressesRequest())).rejects.toBeDefined();
  expect((await street()).props.value).toBe('Spice Lane');
});

it('keeps what she has typed since she confirmed the pin when the fields come once more, late', async () => {
  const app = await openShop(member);
  const FORM = 'GET /delivery/address/:country/form-inputs';
  // Holds just the first answer, the one that the address book asks for. Later requests for the
  // fields are answered normally.
  const release = app.world.hold(FORM, { once: true });
  await act(() => navigationService.navigate('addressBook'));
  // The address book must have sent its request before the map opens, or the hold would catch
  // another one.
  await app.until(() => app.world.requests(FORM).length > 0);
  await act(() => navigationService.navigate('mapDelivery', { deliveryAddressFlow: true }));
  await screen.findByText(/Salmiya/);
  await press('Adjust pin');
  await press('Confirm location pin');
  await fireEvent.changeText(await screen.findByLabelText('Street Address'), 'Spice Lane');
  release();
  // A request has no status until it is answered, so this waits until none is pending.
  await waitFor(() => expect(app.world.requests(FORM).every(({ status }) => status)).toBe(true));
  // One more round trip, to let the late fields reach the form before its value is checked.
  await app.request(fetchDeliveryAddressesRequest());
  expect(screen.getByLabelText('Street Address').props.value).toBe('Spice Lane');
});

it('keeps what she has typed into a search while another map’s is open', async () => {
  await openShop();
  const field = () => screen.findByPlaceholderText(/^Start typing/);
  // The `owner` parameter sets the two searches apart; sharing a text between them would show
  // `Salwa` in the second.
  await act(() => navigationService.navigate('searchAddress', { owner: 'first' }));
  await fireEvent.changeText(await field(), 'Salwa');
  await act(() => navigationService.navigate('searchAddress', { owner: 'second' }));
  expect((await field()).props.value).toBe('');
  await act(() => navigationService.dispatch(StackActions.pop()));

  expect((await field()).props.value).toBe('Salwa');
});

it('outlives a place without a position', async () => {
  const app = await startApp();
  const { result } = await app.onRoute('mapDelivery').renderHook('useMapData');
  await waitFor(() => expect(result.current.isAddressValid).toBe(true));
  // Takes the newest entry of `mapPins`, the map that the hook has just set up, because the
  // requests below must carry its id to move its pin.
  const [reducerId = ''] = app.select(({ mapPins }) => Object.keys(mapPins).slice(-1));
  const map = { stateBranchName: 'mapPins', reducerId };
  const { fetchLocationByAddressRequest } = addReducerIdToMeta(actions, map);
  // The status is OK, but the result has no coordinates. That has to end in an invalid address,
  // not in an exception.
  app.world.answer('GET /maps/geocode/json', { status: 'OK', results: [{ geometry: {} }] });
  await app.request(fetchLocationByAddressRequest('Salwa'));
  await waitFor(() => expect(result.current.isAddressValid).toBe(false));

  // The same request with a usable answer shows that the map has recovered.
  app.world.restore();
  await app.request(fetchLocationByAddressRequest('Salwa'));
  await waitFor(() => expect(result.current.isAddressValid).toBe(true));
});

it('asks for no suggestions once the search has closed', async () => {
  const app = await startApp();
  const closed = await app.onRoute('searchAddress').renderHook('useSearchAddress');
  // Typed and closed at once. If the closed search still sent its request, it would show up in the
  // count at the end.
  await act(() => closed.result.current.onChange('Salwa'));
  await closed.unmount();

  const { result } = await app.onRoute('searchAddress').renderHook('useSearchAddress');
  expect(result.current.value).toBe('');
  for (const text of ['Bay', 'Baya']) await act(() => result.current.onChange(text));

  // `Baya` has four characters, so a match from 0 to 4 shows that the suggestions belong to the
  // last text and not to `Bay`.
  await waitFor(() =>
    expect(result.current.searchItems).toMatchObject([{ highlightMatch: [[0, 4]] }]),
  );
  // Three texts were typed in all, and just the last one may have led to a request.
  expect(app.world.requests('GET /maps/place/autocomplete/json')).toHaveLength(1);
});
