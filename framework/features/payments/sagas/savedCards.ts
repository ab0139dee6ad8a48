import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import {
  fetchSavedPaymentMethodsFailure,
  fetchSavedPaymentMethodsRequest,
  fetchSavedPaymentMethodsSuccess,
} from '@framework/core/user/actions';
import {
  selectIsUserAuthorized,
  selectUserPaymentMethodsDataIsLoaded,
  selectUserSavedPaymentMethods,
} from '@framework/core/user/selectors';
import type { SavedPaymentCard } from '@framework/core/user/types';
import { injectNetworkService } from '@framework/services/inject';

export function* fetchSavedPaymentMethodsSaga(): Saga {
  try {
    yield* put(
      fetchSavedPaymentMethodsSuccess(yield* call(injectNetworkService().getUserPaymentMethods)),
    );
  } catch (error) {
    yield* put(fetchSavedPaymentMethodsFailure(error));
  }
}

export function* getUserSavedPaymentMethodsSaga(): Saga<SavedPaymentCard[]> {
  const isLoaded = yield* select(selectUserPaymentMethodsDataIsLoaded);
  if (!isLoaded && (yield* select(selectIsUserAuthorized)))
    yield* call(injectSagas().fetchSavedPaymentMethodsSaga);
  return yield* select(selectUserSavedPaymentMethods);
}

export function* savedCardsRootSaga(): Saga {
  yield* takeEvery(fetchSavedPaymentMethodsRequest, injectSagas().fetchSavedPaymentMethodsSaga);
}
