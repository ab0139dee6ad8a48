/*
 * Connects the loyalty requests to their sagas, in separate roots for points, benefits and
 * membership pages. Each root reads its handlers from the registry as it starts. With takeLatest a
 * newer request cancels the older one; with takeEvery they run side by side.
 */
import { injectSagas } from '@framework/core/registry';
import { nextPage } from '@framework/core/sagas/abandonOn';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* plendorRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeLatest(actions.fetchPlendorHistoryRequest, sagas.fetchPlendorHistorySaga);
  yield* takeLatest(actions.fetchPlendorInfoRequest, sagas.fetchPlendorInfoSaga);
  yield* takeLatest(actions.fetchPlendorProgressRequest, sagas.fetchPlendorProgressSaga);
  // The matcher of a new first page is handed over too, because a next page requested before it
  // belongs to the older list.
  yield* takeLatest(
    actions.fetchMorePlendorHistoryRequest,
    nextPage(sagas.fetchMorePlendorHistorySaga, actions.fetchPlendorHistorySuccess.match),
  );
}

export function* benefitsRootSaga(): Saga {
  const sagas = injectSagas();

  // Only the latest: a slow answer must not put another benefit on the details and QR screens.
  yield* takeLatest(actions.fetchBenefitDetailsRequest, sagas.fetchBenefitDetailsSaga);
  yield* takeLatest(actions.fetchBenefitsRequest, sagas.fetchBenefitsSaga);
  yield* takeEvery(actions.fetchBirthdayBenefitRequest, sagas.fetchBirthdayBenefitSaga);
}

export function* membershipRootSaga(): Saga {
  yield* takeEvery(actions.fetchMembershipInfoRequest, injectSagas().fetchMembershipInfoSaga);
}
