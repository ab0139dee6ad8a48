/*
 * Keeps the app-wide state, along with the lists of languages and countries. `store` and `assign`
 * build the cases that copy a payload into a field or set fixed values; the cases that do more are
 * written out. The chosen language and country come from the user actions, so this slice follows
 * them without actions of its own. A failed fetch has no case that clears data here, and what was
 * loaded before stays.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { setCountry, setLanguage, updateCountry } from '../user/actions';
import * as actions from './actions';
import type { AppConfiguration, Country, Language, ProductReviewConfig } from './types';

export interface AppState {
  onboardingCompleted: boolean;
  /** Start-up has ended, whether or not it succeeded. */
  appInitialized: boolean;
  /**
   * Null until the first success. A later success replaces it as a whole, with nothing merged.
   */
  configuration: AppConfiguration | null;
  firebaseAbTestingConfiguration: Record<string, string> | null;
  currentAppVersion: string | null;
  updateLater: boolean;
  languageCode: string | null;
  /**
   * Written by both `setCountry` and `updateCountry`, which differ in what else they change.
   */
  countryCode: string | null;
  isCountryJustChanged: boolean;
  isPreviewForContentTeamEnabled: boolean;
  /**
   * Withdrawn by `setCountry`, so it has to be set after the country and not before.
   */
  isInitialSetupCompleted: boolean;
  /** A request was refused with the back end's maintenance error. */
  isMaintenanceModeEnabled: boolean;
  /** The version in which the shopper last finished or skipped the welcome pages or the update pages. */
  previousAppVersion: string | null;
  productReviewConfig: ProductReviewConfig | null;
  fingerPrint: string | null;
  permissionsSetupIsFinished: boolean;
}

const initialState: AppState = {
  onboardingCompleted: false,
  appInitialized: false,
  configuration: null,
  firebaseAbTestingConfiguration: null,
  currentAppVersion: null,
  updateLater: false,
  languageCode: null,
  countryCode: null,
  isCountryJustChanged: false,
  isPreviewForContentTeamEnabled: false,
  isInitialSetupCompleted: false,
  isMaintenanceModeEnabled: false,
  previousAppVersion: null,
  productReviewConfig: null,
  fingerPrint: null,
  permissionsSetupIsFinished: false,
};

/**
 * Makes a case that copies the payload into one field. The type parameter ties the two together:
 * an action whose payload doesn't fit the field won't compile.
 */
const store =
  <Field extends keyof AppState>(field: Field) =>
  (state: AppState, { payload }: { payload: AppState[Field] }) => {
    // Kept as a statement in braces. If the payload were returned, Immer would take it for a
    // replacement state and reject it next to the change already made.
    state[field] = payload;
  };

const assign = (changes: Partial<AppState>) => (state: AppState) => {
  Object.assign(state, changes);
};

export const app = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.initializeAppRequest, (state) => {
      // Whoever has finished onboarding by the time the app starts is taken to have finished the
      // permissions set-up too. With onboarding done, false becomes true; with neither done it
      // stays false. A value that is already true is never taken back.
      state.permissionsSetupIsFinished ||= state.onboardingCompleted;
    })
    .addCase(actions.completeOnboarding, assign({ onboardingCompleted: true }))
    .addCase(actions.resetOnboarding, assign({ onboardingCompleted: false }))
    .addCase(actions.setPermissionsSetupIsFinished, assign({ permissionsSetupIsFinished: true }))
    .addCase(actions.setInitialSetupIsCompleted, assign({ isInitialSetupCompleted: true }))
    .addCase(actions.resetInitialSetup, assign({ isInitialSetupCompleted: false }))
    .addCase(actions.setUpdateLater, assign({ updateLater: true }))
    .addCase(actions.fetchAppConfigurationSuccess, store('configuration'))
    .addCase(
      actions.fetchFirebaseAbTestingConfigurationSuccess,
      store('firebaseAbTestingConfiguration'),
    )
    .addCase(actions.setCurrentAppVersion, store('currentAppVersion'))
    .addCase(actions.setAppPreviousVersion, store('previousAppVersion'))
    .addCase(actions.setIsCountryJustChanged, store('isCountryJustChanged'))
    .addCase(actions.setIsPreviewForContentTeamEnabled, store('isPreviewForContentTeamEnabled'))
    .addCase(actions.setMaintenanceMode, store('isMaintenanceModeEnabled'))
    .addCase(actions.fetchProductReviewConfigSuccess, store('productReviewConfig'))
    .addCase(actions.fetchFingerPrintSuccess, (state, { payload }) => {
      state.fingerPrint = payload.fingerPrint;
    })
    .addCase(setLanguage, store('languageCode'))
    .addCase(setCountry, (state, { payload }) => {
      // Choosing a country this way reopens the initial set-up.
      state.countryCode = payload;
      state.isInitialSetupCompleted = false;
    })
    .addCase(updateCountry, (state, { payload }) => {
      // Switching the market leaves the set-up completed and raises the mark instead, which stays
      // up until `setIsCountryJustChanged` lowers it.
      state.countryCode = payload;
      state.isCountryJustChanged = true;
    })
    .addMatcher(
      isAnyOf(actions.initializeAppSuccess, actions.initializeAppFailure),
      assign({ appInitialized: true }),
    ),
);

/**
 * The new list replaces the old one, so a language that is no longer sent disappears.
 */
export const languages = createReducer<Language[]>([], (builder) =>
  builder.addCase(actions.fetchLanguageDataSuccess, (_, { payload }) => payload),
);

/**
 * Replaced as a whole too, since the names are in the language that was asked for and lists in two
 * languages must not mix.
 */
export const countries = createReducer<Country[]>([], (builder) =>
  builder.addCase(actions.fetchCountriesSuccess, (_, { payload }) => payload),
);
