/*
 * Connects the review actions to the sagas that handle them. The sagas are read from the registry
 * while the watchers are set up, so they have to be registered by then. takeLatest serves requests
 * that a newer one makes pointless, and takeEvery those that may run side by side, such as votes
 * on different reviews.
 */
import * as appActions from '@framework/core/app/actions';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* productReviewRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(appActions.fetchProductReviewConfigRequest, sagas.fetchProductReviewConfigSaga);
  yield* takeEvery(appActions.fetchFingerPrintRequest, sagas.fetchFingerPrintSaga);

  yield* takeLatest(actions.fetchProductReviewsRequest, sagas.fetchProductReviewsSaga);
  // The saga is the one for first pages and branches on the action type. The takeLatest above does
  // not cancel it, so it watches for a new first page itself.
  yield* takeEvery(actions.fetchMoreProductReviewsRequest, sagas.fetchProductReviewsSaga);
  yield* takeLatest(actions.fetchMyProductReviewsRequest, sagas.fetchMyProductReviewsSaga);
  yield* takeEvery(actions.fetchMoreMyProductReviewsRequest, sagas.fetchMyProductReviewsSaga);
  yield* takeEvery(actions.fetchCustomerProductReviewsRequest, sagas.fetchCustomerProductReviews);
  yield* takeEvery(
    actions.fetchProductReviewsForExploringStyleRequest,
    sagas.fetchProductReviewsForExploringStyleSaga,
  );

  yield* takeEvery(
    actions.submitProductReviewFeedbackRequest,
    sagas.submitProductReviewFeedbackSaga,
  );
  yield* takeEvery(actions.sendProductReviewReportRequest, sagas.sendProductReviewReportSaga);

  yield* takeLatest(
    actions.fetchSubmitReviewConfigRequest,
    sagas.fetchSubmitReviewConfigForProductSaga,
  );
  yield* takeEvery(actions.pickUpReviewPhotosRequest, sagas.pickUpReviewPhotosSaga);
  yield* takeEvery(actions.uploadReviewPhotosRequest, sagas.uploadReviewPhotosSaga);
  yield* takeEvery(actions.submitProductReviewRequest, sagas.submitProductReviewSaga);
}
