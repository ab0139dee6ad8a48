import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import {
  fetchInstagramFeedProductMediaRequest,
  fetchMoreInstagramFeedProductMediaRequest,
} from '@framework/features/product-details/model/actions';

import * as actions from '../model/actions';

export function* olapicRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(
    [fetchInstagramFeedProductMediaRequest, fetchMoreInstagramFeedProductMediaRequest],
    sagas.fetchOlapicProductMediaSaga,
  );
  yield* takeEvery(
    actions.fetchInstagramFeedCustomerDataRequest,
    sagas.fetchOlapicCustomerDataSaga,
  );
  yield* takeEvery(
    [
      actions.fetchInstagramFeedMediaOfCategoryRequest,
      actions.fetchMoreInstagramFeedMediaOfCategoryRequest,
    ],
    sagas.fetchOlapicMediaOfCategorySaga,
  );
  yield* takeEvery(
    [
      actions.fetchInstagramFeedCustomerMediaRequest,
      actions.fetchMoreInstagramFeedCustomerMediaRequest,
    ],
    sagas.fetchOlapicMediaSaga,
  );
  yield* takeEvery(
    [
      actions.fetchInstagramFeedCategoryMediaRequest,
      actions.fetchMoreInstagramFeedCategoryMediaRequest,
    ],
    sagas.fetchOlapicCategoryMediaSaga,
  );
  yield* takeEvery(actions.fetchInstagramFeedCategoriesRequest, sagas.fetchOlapicCategoriesSaga);
  yield* takeEvery(actions.reportInstagramFeedMediaRequest, sagas.reportOlapicMediaSaga);
}
