/*
 * Gathers the reducers, sagas and screens of the addresses feature into one module object and adds
 * the types of the first two to the registry, so code that reads state or injects sagas through it
 * is typed from these very objects.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { mapDelivery, mapPins, searchAddress } from './model/reducer';
import * as addressBookSagas from './sagas/addressBook';
import * as formSagas from './sagas/form';
import * as geocodingSagas from './sagas/geocoding';
import * as positionSagas from './sagas/position';
import * as rootSagas from './sagas/root';
import { AddressBookScreen } from './screens/AddressBookScreen';
import { AddressesSearchScreen } from './screens/AddressesSearchScreen';
import { DeliveryAddressesListScreen } from './screens/DeliveryAddressesListScreen';
import { MapDeliveryScreen } from './screens/MapDeliveryScreen';
import { SearchAddressScreen } from './screens/SearchAddressScreen';
import { fetchDeliveryAddressesSaga } from './shared/fetchDeliveryAddressesSaga';

const reducers = { mapDelivery, mapPins, searchAddress };
/**
 * The saga files are spread into one flat record, so exported names must differ between them: a
 * later one would silently replace an earlier one.
 */
const sagas = {
  ...rootSagas,
  ...addressBookSagas,
  ...formSagas,
  ...geocodingSagas,
  ...positionSagas,
  fetchDeliveryAddressesSaga,
};
const screens = {
  AddressBookScreen,
  AddressesSearchScreen,
  DeliveryAddressesListScreen,
  MapDeliveryScreen,
  SearchAddressScreen,
};

/**
 * Declaration merging extends the registry's interfaces, so a new entry above needs no second
 * listing here.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const addressesModule: FeatureModule = { reducers, sagas, screens };
