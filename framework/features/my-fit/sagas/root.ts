import { actionChannel, call, fork, take } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded, takeEvery } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

/** Each change replaces the whole list, so overlapping ones would undo each other. */
function* changeStylesInTurn(): Saga {
  const sagas = injectSagas();
  const {
    addMyFitStylesRequest: add,
    updateMyFitStyleRequest: update,
    removeMyFitStyleRequest: remove,
  } = actions;
  const queue = yield* actionChannel([add.type, update.type, remove.type]);
  for (;;) {
    const action = yield* take(queue);
    if (add.match(action)) yield* call(guarded(sagas.addMyFitStylesSaga), action);
    else if (update.match(action)) yield* call(guarded(sagas.updateMyFitStyleSaga), action);
    else if (remove.match(action)) yield* call(guarded(sagas.removeMyFitStyleSaga), action);
  }
}

export function* myFitRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(actions.getMyFitRequest, sagas.getMyFitSaga);
  yield* takeEvery(actions.mergeMyFitRequest, sagas.mergeMyFitSaga);
  yield* takeEvery(actions.addMyFitSizeRequest, sagas.addMyFitSizeSaga);
  yield* takeEvery(actions.updateMyFitSizeRequest, sagas.updateMyFitSizeSaga);
  yield* takeEvery(actions.deleteMyFitSizeRequest, sagas.deleteMyFitSizeSaga);
  yield* takeEvery(actions.validateMyFitSizeRequest, sagas.validateMyFitStockSizeSaga);
  yield* takeEvery(
    actions.validateMyFitSizeBeforeNavigationRequest,
    sagas.validateMyFitSizeBeforeNavigationSaga,
  );
  yield* takeEvery(actions.fetchMyFitRecommendationsRequest, sagas.fetchMyFitRecommendationsSaga);
  yield* takeEvery(actions.fetchMyFitStyleFacetsRequest, sagas.fetchMyFitStyleFacetsSaga);
  yield* takeEvery(actions.validateMyFitStyleRequest, sagas.validateMyFitStyleSaga);
  yield* takeEvery(
    actions.validateMyFitStyleBeforeNavigationRequest,
    sagas.validateMyFitStyleBeforeNavigationSaga,
  );
  yield* takeEvery(
    actions.fetchMyFitStyleRecommendationsRequest,
    sagas.fetchMyFitStyleRecommendationsSaga,
  );
  yield* fork(changeStylesInTurn);
}
