import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* shopCategoriesRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeLatest(actions.fetchShopCategoriesRequest, sagas.fetchShopCategoriesSaga);
  yield* takeLatest(actions.refreshShopCategoriesRequest, sagas.fetchShopCategoriesSaga);
  yield* takeLatest(actions.fetchShopSubCategoriesRequest, sagas.fetchShopSubcategoriesSaga);
}
