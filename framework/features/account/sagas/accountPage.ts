/*
 * Loads the data behind the account home and reports one result for the whole page. Members get
 * three loyalty requests side by side, guests a simple content page. An error from either branch
 * becomes the failure action.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { fetchSimplePageRequest } from '@framework/features/content/model/actions';

import * as actions from '../model/actions';

/** Fails only when all have ended, as `all` would cancel the others at the first failure. */
function* loadEach(parts: (() => Saga)[]): Saga {
  const errors: unknown[] = [];
  function* load(part: () => Saga): Saga {
    // Keeps the error inside this branch, so `all` sees a normal end and lets the others finish.
    try {
      yield* call(part);
    } catch (error) {
      errors.push(error);
    }
  }
  yield* all(parts.map((part) => call(load, part)));
  // Throws the error that came first in time, not in list order; later ones are dropped.
  if (errors.length > 0) throw errors[0];
}

export function* fetchMyAccountDataPageSaga({
  payload: { url },
}: ReturnType<typeof actions.fetchMyAccountDataPageRequest>): Saga {
  try {
    const sagas = injectSagas();
    // The state is read when the saga runs, not when the action was dispatched.
    if (yield* select(selectIsUserAuthorized))
      yield* loadEach([
        sagas.fetchBenefitsSaga,
        sagas.getPlendorInfoSaga,
        sagas.getPlendorProgressSaga,
      ]);
    else yield* call(sagas.fetchSimplePageSaga, fetchSimplePageRequest({ url }));
    yield* put(actions.fetchMyAccountDataPageSuccess());
  } catch (error) {
    yield* put(actions.fetchMyAccountDataPageFailure(error));
  }
}
