/*
 * Ends the session and starts a reload of the app data for a guest. The logout actions run first,
 * while the tokens are still stored; then the tokens go, the session is declared over and the
 * stores are cleared.
 */
import { call, put } from 'typed-redux-saga';

import {
  resetInitialSetup,
  setIsPreviewForContentTeamEnabled,
  updateAppDataRequest,
} from '@framework/core/app/actions';
import { navigationService } from '@framework/core/navigation/navigationService';
import { sessionEnded } from '@framework/core/sagas/session';
import type { Saga } from '@framework/core/sagas/types';
import { resetStoresToInitialState } from '@framework/core/store/reset';
import { injectSecureUserStorageService } from '@framework/services/inject';
import { injectSagas } from '@framework/core/registry';

export function* disablePreviewForContentTeamSaga(): Saga {
  yield* put(setIsPreviewForContentTeamEnabled(false));
}

/** Starts over as a guest, as after a change of market. */
export function* resetAppToInitalStateSaga(): Saga {
  yield* call(disablePreviewForContentTeamSaga);
  yield* call(injectSagas().logoutActionsSaga);
  // Passed without its service, so deleteTokens must not rely on "this".
  yield* call(injectSecureUserStorageService().deleteTokens);
  yield* put(sessionEnded());
  yield* put(resetStoresToInitialState({ pickStates: ['app', 'languages', 'countries'] }));
  yield* put(resetInitialSetup());
  // Only starts the reload, so the move to the main page does not wait for the new data.
  yield* put(updateAppDataRequest());
  navigationService.resetToMainPage();
}
