/*
 * Connects the address, map and search requests to their sagas, in one root saga for each area.
 * The sagas come from the registry when a root starts, and the watcher chosen for each request
 * decides what happens when requests overlap.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  takeEvery,
  takeInTurn,
  takeLatestPerReducerId,
  takeLeading,
} from '@framework/core/sagas/watchers';
import {
  addDeliveryAddressRequest,
  editDeliveryAddressRequest,
  fetchDeliveryAddressesRequest,
  getUserCurrentLocationRequest,
  removeDeliveryAddressRequest,
  setDefaultDeliveryAddressRequest,
} from '@framework/core/user/actions';

import * as actions from '../model/actions';

export function* deliveryAddressesRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(addDeliveryAddressRequest, sagas.addDeliveryAddressSaga);
  yield* takeEvery(editDeliveryAddressRequest, sagas.editDeliveryAddressSaga);
  yield* takeEvery(fetchDeliveryAddressesRequest, sagas.fetchDeliveryAddressesSaga);
  yield* takeEvery(removeDeliveryAddressRequest, sagas.removeDeliveryAddressSaga);
  // Taken in turn, because these requests all move the same single default.
  yield* takeInTurn(setDefaultDeliveryAddressRequest, sagas.setDefaultDeliveryAddressSaga);
}

export function* mapDeliveryRootSaga(): Saga {
  const sagas = injectSagas();

  // The pin requests run side by side on purpose: `geocode` notices the newer one itself and can
  // still abandon the older.
  yield* takeEvery(actions.fetchAddressByLocationRequest, sagas.fetchAddressByLocationSaga);
  // A request that arrives while the form is loading is ignored.
  yield* takeLeading(actions.fetchFormAddressesRequest, sagas.fetchFormAddressesSaga);
  yield* takeEvery(actions.fetchLocationByAddressRequest, sagas.fetchLocationByAddressSaga);
  yield* takeEvery(actions.fetchLocationByPlaceIdRequest, sagas.fetchLocationByPlaceIdSaga);
  yield* takeEvery(getUserCurrentLocationRequest, sagas.getUserCurrentLocationSaga);
}

export function* searchAddressRootSaga(): Saga {
  // Separate reducer ids keep one search from cancelling another's.
  yield* takeLatestPerReducerId(
    actions.fetchAutocompletePredictionsRequest,
    injectSagas().fetchAutocompletePredictionsSaga,
  );
}
