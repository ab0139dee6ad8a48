import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* mapClickAndCollectRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeLatest(
    actions.fetchAutocompletePlaceDetailsRequest,
    sagas.fetchAutocompletePlaceDetailsSaga,
  );
  yield* takeLatest(
    actions.fetchMapClickAndCollectDataRequest,
    sagas.fetchMapClickAndCollectDataSaga,
  );
}
