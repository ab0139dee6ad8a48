/*
 * Connects each photo request action to the saga that answers it. Product photos are handled per
 * page entry, where a newer request replaces the one before. Other requests each start their own
 * run, so several lists can load side by side. Requests for a further page go through `nextPage`,
 * which is told how to recognise the success of the same list's first page.
 */
import { injectSagas } from '@framework/core/registry';
import { nextPage } from '@framework/core/sagas/abandonOn';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatestPerReducerId } from '@framework/core/sagas/watchers';
import {
  fetchInstagramFeedProductMediaRequest,
  fetchMoreInstagramFeedProductMediaRequest,
} from '@framework/features/product-details/model/actions';

import * as actions from '../model/actions';

export function* olapicRootSaga(): Saga {
  // The sagas are looked up once, when this one starts, and the watchers keep the functions found
  // then.
  const sagas = injectSagas();

  // A product page asks again once another colour is picked, so only the latest answer counts.
  yield* takeLatestPerReducerId(
    [fetchInstagramFeedProductMediaRequest, fetchMoreInstagramFeedProductMediaRequest],
    sagas.fetchOlapicProductMediaSaga,
  );
  yield* takeEvery(
    actions.fetchInstagramFeedCustomerDataRequest,
    sagas.fetchOlapicCustomerDataSaga,
  );
  yield* takeEvery(
    actions.fetchInstagramFeedMediaOfCategoryRequest,
    sagas.fetchOlapicMediaOfCategorySaga,
  );
  // Categories load independently, so a first page matters only to a further page with the same
  // `categoryId`.
  yield* takeEvery(
    actions.fetchMoreInstagramFeedMediaOfCategoryRequest,
    nextPage(
      sagas.fetchOlapicMediaOfCategorySaga,
      actions.fetchInstagramFeedMediaOfCategorySuccess.match,
      (first, { payload }) => first.payload.categoryId === payload.categoryId,
    ),
  );
  yield* takeEvery(actions.fetchInstagramFeedCustomerMediaRequest, sagas.fetchOlapicMediaSaga);
  // There is only one account list, so no key has to be compared.
  yield* takeEvery(
    actions.fetchMoreInstagramFeedCustomerMediaRequest,
    nextPage(sagas.fetchOlapicMediaSaga, actions.fetchInstagramFeedCustomerMediaSuccess.match),
  );
  yield* takeEvery(
    actions.fetchInstagramFeedCategoryMediaRequest,
    sagas.fetchOlapicCategoryMediaSaga,
  );
  // Compared by `page`, the key the store files a department's photos under, and not by the name
  // sent to the service.
  yield* takeEvery(
    actions.fetchMoreInstagramFeedCategoryMediaRequest,
    nextPage(
      sagas.fetchOlapicCategoryMediaSaga,
      actions.fetchInstagramFeedCategoryMediaSuccess.match,
      (first, { payload }) => first.payload.page === payload.page,
    ),
  );
  yield* takeEvery(actions.fetchInstagramFeedCategoriesRequest, sagas.fetchOlapicCategoriesSaga);
  yield* takeEvery(actions.reportInstagramFeedMediaRequest, sagas.reportOlapicMediaSaga);
}
