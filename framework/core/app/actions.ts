/*
 * Declares the actions for start-up, configuration, onboarding, versions and market changes.
 * `requestActions` turns one name into the creators for request, success and failure, typed by the
 * payloads of the request and of the success. The reducers in `reducer.ts` store what the
 * successes carry.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '../store/actions';
import type { AppConfiguration, Country, Language, ProductReviewConfig } from './types';

export const [initializeAppRequest, initializeAppSuccess, initializeAppFailure] =
  requestActions('INITIALIZE_APP');
export const [updateAppDataRequest, updateAppDataSuccess, updateAppDataFailure] =
  requestActions('UPDATE_APP_DATA');
/**
 * The leading comma skips the request creator, which is not exported. The payload keeps its
 * `runtimeData` wrapper, and the selectors unwrap it.
 */
export const [, fetchAppConfigurationSuccess] = requestActions<void, AppConfiguration>(
  'FETCH_APP_CONFIGURATION',
);
export const [
  ,
  fetchFirebaseAbTestingConfigurationSuccess,
  fetchFirebaseAbTestingConfigurationFailure,
] = requestActions<void, Record<string, string>>('FETCH_FIREBASE_AB_TESTING_CONFIGURATION');

export const [fetchLanguageDataRequest, fetchLanguageDataSuccess, fetchLanguageDataFailure] =
  requestActions<void, Language[]>('FETCH_LANGUAGE_DATA');
/** Asks for the countries with their names in the given language. */
export const [fetchCountriesRequest, fetchCountriesSuccess, fetchCountriesFailure] = requestActions<
  string,
  Country[]
>('FETCH_COUNTRIES');

export const [
  fetchProductReviewConfigRequest,
  fetchProductReviewConfigSuccess,
  fetchProductReviewConfigFailure,
] = requestActions<void, ProductReviewConfig>('FETCH_PRODUCT_REVIEW_CONFIG');
/**
 * The payload is an object around the text, so the reducer unwraps it instead of storing it whole.
 */
export const [fetchFingerPrintRequest, fetchFingerPrintSuccess, fetchFingerPrintFailure] =
  requestActions<void, { fingerPrint: string }>('FETCH_FINGER_PRINT');

/**
 * The creators without a type parameter carry no payload: the action itself says what to set.
 */
export const completeOnboarding = createAction('COMPLETE_ONBOARDING');
export const resetOnboarding = createAction('RESET_ONBOARDING');
export const setPermissionsSetupIsFinished = createAction('SET_PERMISSIONS_SETUP_IS_FINISHED');
export const setInitialSetupIsCompleted = createAction('SET_INITIAL_SETUP_IS_COMPLETED');
export const resetInitialSetup = createAction('RESET_INITIAL_SETUP');
export const resetAppToInitalState = createAction('RESET_APP_TO_INITIAL_STATE');

export const setCurrentAppVersion = createAction<string>('SET_CURRENT_APP_VERSION');
export const setAppPreviousVersion = createAction<string>('SET_PREVIOUS_VERSION');
export const setUpdateLater = createAction('SET_UPDATE_LATER');
/**
 * Feeds the flag that the selectors combine with the configuration's own maintenance flag.
 */
export const setMaintenanceMode = createAction<boolean>('SET_MAINTENANCE_MODE');

/**
 * `updateCountry` raises this mark by itself. Dispatching this with false is how the `app` reducer
 * takes it down again.
 */
export const setIsCountryJustChanged = createAction<boolean>('SET_IS_COUNTRY_JUST_CHANGED');
export const setIsPreviewForContentTeamEnabled = createAction<boolean>(
  'SET_ENABLE_PREVIEW_FOR_CONTENT_TEAM',
);
export const refreshNotificationsPermissionStatus = createAction(
  'REFRESH_NOTIFICATIONS_PERMISSION_STATUS',
);
