/*
 * Connects three saved-card actions to the sagas that handle them. takeEvery starts a handler for
 * each action, so requests for different cards can run side by side.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import {
  deletePaymentMethodRequest,
  fetchSavedPaymentMethodsRequest,
  setDefaultPaymentMethodRequest,
} from '@framework/core/user/actions';

export function* savedCardsRootSaga(): Saga {
  // Looked up when this saga starts, so replacements must be registered before then; later ones do
  // not reach these watchers.
  const sagas = injectSagas();
  yield* takeEvery(fetchSavedPaymentMethodsRequest, sagas.fetchSavedPaymentMethodsSaga);
  yield* takeEvery(setDefaultPaymentMethodRequest, sagas.setDefaultPaymentMethodSaga);
  yield* takeEvery(deletePaymentMethodRequest, sagas.deletePaymentMethodSaga);
}
