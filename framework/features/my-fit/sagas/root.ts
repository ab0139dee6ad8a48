/*
 * Connects each My Fit action to its saga and decides what happens when requests overlap. Loading
 * and merging form one group, changes to the style list another; each group has a single worker
 * that looks at the action and picks the saga. The other requests go straight to sagas taken from
 * the registry.
 */
import type { Action } from '@reduxjs/toolkit';
import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeInTurn, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

/**
 * A new kind of style change has to be added here, in the worker below and in the list its watcher
 * listens to.
 */
type StyleChange = ReturnType<
  | typeof actions.addMyFitStylesRequest
  | typeof actions.updateMyFitStyleRequest
  | typeof actions.removeMyFitStyleRequest
>;

/**
 * `match` narrows the union, so each saga receives its own kind of payload. An action that matches
 * none of the three is dropped silently.
 */
function* changeStyles(action: StyleChange): Saga {
  const sagas = injectSagas();
  if (actions.addMyFitStylesRequest.match(action)) yield* call(sagas.addMyFitStylesSaga, action);
  else if (actions.updateMyFitStyleRequest.match(action))
    yield* call(sagas.updateMyFitStyleSaga, action);
  else if (actions.removeMyFitStyleRequest.match(action))
    yield* call(sagas.removeMyFitStyleSaga, action);
}

/**
 * Whatever is not a merge request counts as a load, so the watcher must pass these two actions
 * alone.
 */
function* loadFit(action: Action): Saga {
  const { getMyFitSaga, mergeMyFitSaga } = injectSagas();
  yield* call(actions.mergeMyFitRequest.match(action) ? mergeMyFitSaga : getMyFitSaga);
}

/**
 * Sagas named here are looked up once, when the root starts, whereas the two workers look theirs
 * up for each action.
 */
export function* myFitRootSaga(): Saga {
  const sagas = injectSagas();
  // Both save a guest's data to her account, which must not receive it twice.
  yield* takeInTurn([actions.getMyFitRequest, actions.mergeMyFitRequest], loadFit);
  yield* takeEvery(actions.addMyFitSizeRequest, sagas.addMyFitSizeSaga);
  yield* takeEvery(actions.updateMyFitSizeRequest, sagas.updateMyFitSizeSaga);
  yield* takeEvery(actions.deleteMyFitSizeRequest, sagas.deleteMyFitSizeSaga);
  yield* takeEvery(actions.validateMyFitSizeRequest, sagas.validateMyFitStockSizeSaga);
  yield* takeEvery(
    actions.validateMyFitSizeBeforeNavigationRequest,
    sagas.validateMyFitSizeBeforeNavigationSaga,
  );
  // The screen shows one answer of each kind, which the answer to an earlier choice must not replace.
  yield* takeLatest(actions.fetchMyFitRecommendationsRequest, sagas.fetchMyFitRecommendationsSaga);
  yield* takeLatest(actions.fetchMyFitStyleFacetsRequest, sagas.fetchMyFitStyleFacetsSaga);
  // Several styles may be checked at once. Each answer carries its style, so none needs to cancel
  // another.
  yield* takeEvery(actions.validateMyFitStyleRequest, sagas.validateMyFitStyleSaga);
  yield* takeEvery(
    actions.validateMyFitStyleBeforeNavigationRequest,
    sagas.validateMyFitStyleBeforeNavigationSaga,
  );
  yield* takeLatest(
    actions.fetchMyFitStyleRecommendationsRequest,
    sagas.fetchMyFitStyleRecommendationsSaga,
  );
  // Each change replaces the whole list, so overlapping ones would undo each other.
  yield* takeInTurn(
    [
      actions.addMyFitStylesRequest,
      actions.updateMyFitStyleRequest,
      actions.removeMyFitStyleRequest,
    ],
    changeStyles,
  );
}
