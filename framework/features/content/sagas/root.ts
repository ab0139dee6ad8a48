/*
 * Binds the content actions to their sagas, with a watcher for each that settles how overlapping
 * requests are treated. The sagas come from the registry when the root starts.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatestPerReducerId, takeLeading } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* configurablePageRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.fetchConfigurablePageDataRequest, sagas.fetchConfigurablePageDataSaga);
  // Repeated requests all reach the saga, which itself turns away those whose page is still
  // loading.
  yield* takeEvery(
    actions.fetchConfigurablePageStructureRequest,
    sagas.fetchConfigurablePageStructureSaga,
  );
  yield* takeEvery(actions.fetchMagazineDetailsRequest, sagas.fetchMagazineDetailsSaga);
  yield* takeEvery(actions.fetchMagazineItemsRequest, sagas.fetchMagazineItemsSaga);
  yield* takeEvery(
    actions.fetchMultipleConfigurablePagesStructureRequest,
    sagas.fetchMultipleConfigurablePagesStructureSaga,
  );
  yield* takeLatestPerReducerId(actions.fetchSimplePageRequest, sagas.fetchSimplePageSaga);
  // One watcher serves the refreshes of all pages, so a running refresh keeps another from
  // starting.
  yield* takeLeading(
    actions.refreshConfigurablePageStructureRequest,
    sagas.refreshConfigurablePageStructureSaga,
  );
}
