import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import { logoutRequest } from '@framework/core/user/actions';

import { deleteAccountRequest } from '../model/actions';

export function* authRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(deleteAccountRequest, sagas.deleteAccountSaga);
  yield* takeEvery(logoutRequest, sagas.logoutSaga);
}
