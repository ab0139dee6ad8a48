import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { mapDelivery, searchAddress } from './model/reducer';
import * as addressBookSagas from './sagas/addressBook';
import * as formSagas from './sagas/form';
import * as geocodingSagas from './sagas/geocoding';
import * as positionSagas from './sagas/position';
import * as rootSagas from './sagas/root';
import { fetchDeliveryAddressesSaga } from './shared/fetchDeliveryAddressesSaga';

const reducers = { mapDelivery, searchAddress };
const sagas = {
  ...rootSagas,
  ...addressBookSagas,
  ...formSagas,
  ...geocodingSagas,
  ...positionSagas,
  fetchDeliveryAddressesSaga,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const addressesModule: FeatureModule = { reducers, sagas };
