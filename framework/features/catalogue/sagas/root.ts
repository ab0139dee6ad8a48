import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatest, takeLeading } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* shopCategoriesRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeLeading(
    actions.fetchProductSearchSettingsRequest,
    sagas.fetchProductSearchSettingsSaga,
  );
  yield* takeLatest(actions.fetchShopCategoriesRequest, sagas.fetchShopCategoriesSaga);
  yield* takeLatest(actions.refreshShopCategoriesRequest, sagas.fetchShopCategoriesSaga);
  yield* takeLatest(actions.fetchShopSubCategoriesRequest, sagas.fetchShopSubcategoriesSaga);
}
