import {
  initializeAppRequest,
  resetAppToInitalState,
  updateAppDataRequest,
} from '@framework/core/app/actions';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';
import { logoutSuccess, setCountry } from '@framework/core/user/actions';

export function* appRootSaga(): Saga {
  const sagas = injectSagas();
  // These sagas can end a session themselves, and then go on with a guest's.
  const outlivesSession = true;
  yield* takeEvery(initializeAppRequest, sagas.initializeAppSaga, { outlivesSession });
  yield* takeEvery(resetAppToInitalState, sagas.resetAppToInitalStateSaga, { outlivesSession });
  // A slow reload for the previous market must not overwrite the new market's data.
  yield* takeLatest([updateAppDataRequest, setCountry, logoutSuccess], sagas.updateAppInitialData, {
    outlivesSession,
  });
}
