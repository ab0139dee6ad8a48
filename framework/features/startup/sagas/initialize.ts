/*
 * Takes the app from a bare start to loaded data, and reports the outcome as a success or a
 * failure action. The steps are called one after another, so each reads the store as the steps
 * before it left it. Only the analytics user properties and the Olapic customer data are spawned,
 * so that start-up does not wait for them. An error in a called step skips the rest and lands in
 * the one catch, except for an expired refresh token during the data load, which is turned into a
 * logout.
 */
import { call, put, select, spawn, take } from 'typed-redux-saga';

import {
  initializeAppFailure,
  initializeAppSuccess,
  resetOnboarding,
  setCurrentAppVersion,
  updateAppDataFailure,
  updateAppDataSuccess,
} from '@framework/core/app/actions';
import { selectOnboardingCompleted } from '@framework/core/app/selectors';
import { isRefreshTokenExpiredError } from '@framework/core/errors/isRefreshTokenExpiredError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { logoutFailure, logoutRequest } from '@framework/core/user/actions';
import {
  selectCountry,
  selectCountryThreeLetterAbbreviation,
  selectLanguage,
  selectUserEmail,
} from '@framework/core/user/selectors';
import { clearItemListAttributesByContext } from '@framework/features/analytics/model/actions';
import {
  injectCrashlyticsService,
  injectFirebaseAnalyticsService,
  injectNotificationsService,
  injectSecureUserStorageService,
  injectUpdateService,
} from '@framework/services/inject';
import { servicesReady } from '@framework/services/servicesReady';

import { getAppInitialDataSaga } from './initialData';

function* setDefaultEventParams(): Saga {
  const { updateDefaultEventParams } = injectFirebaseAnalyticsService();
  const language = yield* select(selectLanguage);
  if (language) updateDefaultEventParams({ event_language: language });
  if (yield* select(selectCountry)) {
    // A country without a three-letter code gives undefined here instead of null.
    updateDefaultEventParams({
      event_country: (yield* select(selectCountryThreeLetterAbbreviation)) ?? undefined,
    });
  }
}

/**
 * Reads the address from secure storage, not from the store. For a guest the user data is left as
 * it is; with an empty address it is captured again without an e-mail.
 */
function identifyUserToCrashReporter() {
  const email = injectSecureUserStorageService().userEmail;
  if (email === 'GUEST_USER') return;
  const crashlytics = injectCrashlyticsService();
  crashlytics.captureUserData({ ...crashlytics.crashlyticUserData, ...(email && { email }) });
}

/** A session that can no longer be renewed is ended, and the reload after it loads a guest's data. */
function* loadInitialData(): Saga {
  try {
    yield* call(getAppInitialDataSaga);
  } catch (error) {
    if (!isRefreshTokenExpiredError(error)) throw error;
    yield* put(logoutRequest());
    // The logout is dispatched, not called, so this waits for the reload that follows it. Either
    // failure is thrown on, so that start-up does not report success without data.
    const outcome = yield* take([updateAppDataSuccess, updateAppDataFailure, logoutFailure]);
    if (!updateAppDataSuccess.match(outcome)) throw outcome.payload;
  }
}

export function* initializeAppSaga(): Saga {
  try {
    const sagas = injectSagas();
    yield* call(servicesReady);

    const { currentAppVersion } = injectUpdateService();
    if (currentAppVersion) yield* put(setCurrentAppVersion(currentAppVersion));
    // Read before the data load, which may log the user out; the spawned saga gets the address as
    // it was here.
    const userEmail = yield* select(selectUserEmail);
    yield* spawn(guarded(sagas.updateAnalyticsUserPropertiesSaga), {
      type: 'initialization' as const,
      userEmail,
    });
    // Must come before the onboarding check below, which reads the store again.
    if (!(yield* select(selectLanguage)) || !(yield* select(selectCountry)))
      yield* put(resetOnboarding());

    injectNotificationsService().init();
    yield* call(sagas.fetchFirebaseAbTestingConfigurationSaga);
    yield* call(setDefaultEventParams);
    yield* call(sagas.translationsSaga);
    identifyUserToCrashReporter();

    if (!(yield* select(selectOnboardingCompleted))) yield* call(sagas.initializeOnboardingSaga);
    yield* call(loadInitialData);
    // Not awaited: a slow photo host must not hold the splash screen.
    yield* spawn(guarded(sagas.fetchOlapicCustomerDataSaga));
    yield* put(clearItemListAttributesByContext('pdp'));
    yield* put(initializeAppSuccess());
  } catch (error) {
    // The error is not thrown on, so the saga itself ends normally and the failure shows only in
    // the log and the action.
    injectCrashlyticsService().log('initializeAppSaga', error, 'info');
    yield* put(initializeAppFailure(error));
  }
}
