import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import {
  fetchUserDetailsRequest,
  updateUserConsentsRequest,
  updateUserDetailsRequest,
} from '@framework/core/user/actions';

import { fetchMyAccountDataPageRequest } from '../model/actions';

export function* userDetailsRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(fetchUserDetailsRequest, sagas.fetchUserDetailsSaga);
  yield* takeEvery(updateUserConsentsRequest, sagas.updateUserConsentsSaga);
  yield* takeEvery(updateUserDetailsRequest, sagas.updateUserDetailsSaga);
}

export function* myAccountRootSaga(): Saga {
  yield* takeEvery(fetchMyAccountDataPageRequest, injectSagas().fetchMyAccountDataPageSaga);
}
