import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest, takeLeading } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* shopCategoriesRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeLeading(
    actions.fetchProductSearchSettingsRequest,
    sagas.fetchProductSearchSettingsSaga,
  );
  yield* takeLatest(actions.fetchShopCategoriesRequest, sagas.fetchShopCategoriesSaga);
  yield* takeLatest(actions.refreshShopCategoriesRequest, sagas.fetchShopCategoriesSaga);
  yield* takeEvery(actions.setShopCategories, sagas.fetchHomeCategoryPagesSaga);
  // Each request fills another category, and the list of an earlier one may be open in another tab.
  yield* takeEvery(actions.fetchShopSubCategoriesRequest, sagas.fetchShopSubcategoriesSaga);
}
