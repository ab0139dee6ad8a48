/*
 * Binds the request actions of the product list to their sagas, which come from the registry.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatestPerReducerId } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* productsRootSaga(): Saga {
  const sagas = injectSagas();

  // `takeEvery` does not cancel earlier runs. Loads that must not outlive their list need
  // `whileListIsCurrent` for that.
  yield* takeEvery(actions.fetchMoreProductsRequest, sagas.fetchMoreProductsSaga);
  yield* takeEvery(actions.fetchPlpProductsDetailsRequest, sagas.fetchPlpProductsDetailsSaga);
  yield* takeEvery(
    actions.fetchPlpProductVariationDetailsRequest,
    sagas.fetchPlpProductVariationDetailsSaga,
  );
  // For filters and their count only the newest choice matters, so a newer request replaces the
  // running one of the same list and leaves other lists alone.
  yield* takeLatestPerReducerId(
    actions.fetchProductsFiltersMetaRequest,
    sagas.fetchProductsFiltersMetaSaga,
  );
  yield* takeLatestPerReducerId(
    actions.fetchProductsFiltersRequest,
    sagas.fetchProductsFiltersSaga,
  );
  yield* takeEvery(
    actions.fetchProductsRecommendationsRequest,
    sagas.fetchProductsRecommendationsSaga,
  );
  yield* takeEvery(actions.fetchProductsRequest, sagas.fetchProductsSaga);
}
