/*
 * Runs the matching injected saga for each place details or store request. A newer request
 * replaces the older one with the same reducer id.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatestPerReducerId } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* mapClickAndCollectRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeLatestPerReducerId(
    actions.fetchAutocompletePlaceDetailsRequest,
    sagas.fetchAutocompletePlaceDetailsSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchMapClickAndCollectDataRequest,
    sagas.fetchMapClickAndCollectDataSaga,
  );
}
