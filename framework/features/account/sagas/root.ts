/*
 * Connects the account's request actions to the sagas that handle them. Handlers come from the
 * registry, so an entry replaced there is the one that runs.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeInTurn } from '@framework/core/sagas/watchers';
import {
  fetchUserDetailsRequest,
  updateUserConsentsRequest,
  updateUserDetailsRequest,
} from '@framework/core/user/actions';

import { fetchMyAccountDataPageRequest } from '../model/actions';

export function* userDetailsRootSaga(): Saga {
  const sagas = injectSagas();

  // Reading may overlap with other requests, unlike the two updates below, which run one after the
  // other.
  yield* takeEvery(fetchUserDetailsRequest, sagas.fetchUserDetailsSaga);
  // Both send the customer's names, and the later must not take back what the earlier has changed.
  yield* takeInTurn([updateUserConsentsRequest, updateUserDetailsRequest], (request) =>
    updateUserConsentsRequest.match(request)
      ? sagas.updateUserConsentsSaga(request)
      : sagas.updateUserDetailsSaga(request),
  );
}

/**
 * Each request starts its own load, so a second one does not cancel the first.
 */
export function* myAccountRootSaga(): Saga {
  yield* takeEvery(fetchMyAccountDataPageRequest, injectSagas().fetchMyAccountDataPageSaga);
}
