/*
 * Loads the member's info, progress, points history and the membership page. The first three are
 * split in two: a get saga fetches and lets errors through, and a fetch saga calls it and turns an
 * error into a failure action. Code that must know whether loading failed can therefore call the
 * get saga itself.
 */
import { call, put, select } from 'typed-redux-saga';

import { MEMBER_POINTS_HISTORY_BY_PAGE } from '@framework/core/constants/loyalty';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

/**
 * Has no catch, so a network error reaches the caller and no success is put.
 */
export function* getPlendorInfoSaga(): Saga {
  yield* put(actions.fetchPlendorInfoSuccess(yield* call(injectNetworkService().getPlendorInfo)));
}

export function* fetchPlendorInfoSaga(): Saga {
  try {
    // Looked up in the registry at the moment of the call, so the saga registered under this name
    // is the one that runs.
    yield* call(injectSagas().getPlendorInfoSaga);
  } catch (error) {
    yield* put(actions.fetchPlendorInfoFailure(error));
  }
}

export function* getPlendorProgressSaga(): Saga {
  const progress = yield* call(injectNetworkService().getPlendorProgress);
  yield* put(actions.fetchPlendorProgressSuccess(progress));
}

/** Never throws: an outage of the programme must not keep a member out of the shop. */
export function* fetchPlendorProgressSaga(): Saga {
  try {
    // A signed-out user causes no progress request and gets a success with null, not a failure.
    if (yield* select(selectIsUserAuthorized)) yield* call(injectSagas().getPlendorProgressSaga);
    else yield* put(actions.fetchPlendorProgressSuccess(null));
  } catch (error) {
    yield* put(actions.fetchPlendorProgressFailure(error));
  }
}

export function* getPlendorHistorySaga(): Saga {
  const { ostrelle_transactions } = yield* call(injectNetworkService().getPlendorHistory, {
    limit: MEMBER_POINTS_HISTORY_BY_PAGE,
    offset: 0,
  });
  // An empty list passes, but a missing one is thrown, caught by fetchPlendorHistorySaga and
  // reported as a failure.
  if (!ostrelle_transactions) throw new Error('The points history has no list of transactions');
  yield* put(actions.fetchPlendorHistorySuccess({ ostrelle_transactions }));
}

export function* fetchPlendorHistorySaga(): Saga {
  try {
    yield* call(getPlendorHistorySaga);
  } catch (error) {
    yield* put(actions.fetchPlendorHistoryFailure(error));
  }
}

export function* fetchMorePlendorHistorySaga({
  payload,
}: ReturnType<typeof actions.fetchMorePlendorHistoryRequest>): Saga {
  try {
    const page = yield* call(injectNetworkService().getPlendorHistory, payload);
    // Unlike the first page, a missing list counts here as an empty page, so nothing is added and
    // no error is raised.
    yield* put(actions.fetchMorePlendorHistorySuccess(page.ostrelle_transactions ?? []));
  } catch (error) {
    yield* put(actions.fetchMorePlendorHistoryFailure(error));
  }
}

export function* fetchMembershipInfoSaga({
  payload: { url },
}: ReturnType<typeof actions.fetchMembershipInfoRequest>): Saga {
  try {
    const data = yield* call(injectNetworkService().getSimplePage, { url });
    // The url travels with the data because the watcher lets several pages load at once, and their
    // answers can arrive in any order.
    yield* put(actions.fetchMembershipInfoSuccess({ data, url }));
  } catch (error) {
    yield* put(actions.fetchMembershipInfoFailure(error));
  }
}
