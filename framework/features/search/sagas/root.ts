import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatestPerReducerId } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* searchRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.fetchSearchResultsRequest, sagas.fetchSearchResultSaga);
  yield* takeEvery(actions.fetchTrendingSearchesRequest, sagas.fetchTrendingSearchesSaga);
  yield* takeLatestPerReducerId(
    actions.fetchSuggestedResultsRequest,
    sagas.fetchSuggestedResultsSaga,
  );
}
