import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest, takeLatestPerReducerId } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* searchRootSaga(): Saga {
  const sagas = injectSagas();

  // The answer to a replaced search must not lead the shopper off to its link.
  yield* takeLatest(actions.fetchSearchResultsRequest, sagas.fetchSearchResultSaga);
  yield* takeEvery(actions.fetchTrendingSearchesRequest, sagas.fetchTrendingSearchesSaga);
  yield* takeLatestPerReducerId(
    actions.fetchSuggestedResultsRequest,
    sagas.fetchSuggestedResultsSaga,
  );
}
