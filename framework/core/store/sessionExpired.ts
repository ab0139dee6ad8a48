import { isAction, type Middleware } from '@reduxjs/toolkit';

import { initializeAppFailure } from '../app/actions';
import { isRefreshTokenExpiredError } from '../errors/isRefreshTokenExpiredError';
import { navigationService } from '../navigation/navigationService';
import type { RootState } from '../registry';
import { abandonRequest } from '../requests/actions';
import { logoutRequest } from '../user/actions';
import { selectIsAuthorized } from '../user/selectors';

/** A request that failed because the session is over shows no error: the shopper goes on as a guest. */
export const sessionExpiredMidlleware: Middleware<object, RootState> =
  (store) => (next) => (action) => {
    const endsSession =
      isAction(action) &&
      action.type.endsWith('_FAILURE') &&
      // Start-up ends the session by itself, and the splash screen waits for its outcome.
      action.type !== initializeAppFailure.type &&
      'payload' in action &&
      isRefreshTokenExpiredError(action.payload) &&
      selectIsAuthorized(store.getState());
    if (!endsSession) return next(action);

    store.dispatch(abandonRequest(action));
    store.dispatch(logoutRequest());
    navigationService.resetToMainPage();
    return action;
  };
