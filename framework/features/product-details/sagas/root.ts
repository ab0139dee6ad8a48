import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  takeEvery,
  takeLatest,
  takeLatestPerReducerId,
  takeLeadingPerReducerId,
} from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';
import { fetchProductPreviewDataRequest } from '../model/preview';
import { fetchRecommendationRequest } from '../model/recommendationsSheet';

export function* productDetailsRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.fetchProductDetailsReviewsRequest, sagas.fetchProductDetailsReviewsSaga);
  // Only the latest request counts. A page requested for a guest must not replace that of a shopper
  // who has signed in since, and a slow answer for an earlier colour must not show on the current one.
  yield* takeLatestPerReducerId(
    actions.fetchProductDetailsPageRequest,
    sagas.fetchProductDetailsPageSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchProductDetailsInfoRequest,
    sagas.fetchProductDetailsInfoSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchProductChipsRequest,
    sagas.fetchProductDetailChipsSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchPlendorPointsInfoRequest,
    sagas.fetchPlendorPointsInfoSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchIlvoPointsInfoPDPRequest,
    sagas.fetchProductDetailsIlvoPointsInfoSaga,
  );
  yield* takeLeadingPerReducerId(
    actions.fetchProductPromotionsRequest,
    sagas.fetchProductPromotionsSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchProductDetailsPageRecommendationsRequest,
    sagas.fetchProductDetailsRecommendationsSaga,
  );
}

export function* productDeliveryRootSaga(): Saga {
  const sagas = injectSagas();

  // Only the latest, as above: the delivery options are those of the address chosen last.
  yield* takeLatestPerReducerId(
    actions.fetchProductDetailsShippingMethodsRequest,
    sagas.fetchProductDetailsShippingMethodsSaga,
  );
  yield* takeEvery(
    actions.saveAddressToSecureCheckoutShippingAddressRequest,
    sagas.saveAddressToSecureCheckoutShippingAddressSaga,
  );
}

export function* productPreviewRootSaga(): Saga {
  yield* takeLatest(fetchProductPreviewDataRequest, injectSagas().fetchProductPreviewDataSaga);
}

export function* recommendationsBottomSheetRootSaga(): Saga {
  yield* takeLatestPerReducerId(
    fetchRecommendationRequest,
    injectSagas().fetchBottomSheetRecommendationsSaga,
  );
}
