/*
 * Connects the feature's request actions to the sagas that handle them. The handlers come from the
 * registry instead of direct imports, so the watchers run whichever version is registered when
 * this saga starts.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatest, takeLatestPerEntity } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* ilvoRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeLatest(actions.applyIlvoPointsRequest, sagas.applyIlvoPointsSaga);
  // The member lookup is the one request watched per entity. A lookup by e-mail and one by phone
  // may be under way together, and each has a result to deliver, so a newer one must not cancel an
  // unrelated older one.
  yield* takeLatestPerEntity(actions.fetchOstrelleInfoRequest, sagas.fetchOstrelleInfoSaga);
  yield* takeLatest(actions.fetchOstrellePointsRequest, sagas.fetchOstrellePointsSaga);
  yield* takeLatest(actions.fetchIlvoCardInfoRequest, sagas.fetchIlvoCardInfoSaga);
  yield* takeLatest(actions.fetchIlvoCartPointsRequest, sagas.fetchIlvoCartPointsSaga);
  yield* takeLatest(
    actions.fetchIlvoCustomerByOstrelleIdentifierRequest,
    sagas.fetchIlvoCustomerByOstrelleIdentifierSaga,
  );
  yield* takeLatest(actions.fetchIlvoNextTierInfoRequest, sagas.fetchIlvoNextTierInfoSaga);
  yield* takeLatest(actions.fetchIlvoPointsInfoRequest, sagas.fetchIlvoPointsInfoSaga);
  yield* takeLatest(actions.fetchIlvoWidgetInfoRequest, sagas.fetchIlvoWidgetInfoSaga);
  yield* takeLatest(actions.fetchCountryListRequest, sagas.fetchCountryListSaga);
  yield* takeLatest(actions.fetchRedemptionRatioRequest, sagas.fetchRedemptionRatioSaga);
  yield* takeLatest(actions.joinIlvoRequest, sagas.joinIlvoSaga);
  yield* takeLatest(actions.removeAppliedIlvoPointsRequest, sagas.removeAppliedIlvoPointsSaga);
  yield* takeLatest(actions.updateIlvoLinkingStatusRequest, sagas.updateIlvoStatusSaga);
}
