/*
 * Assembles the startup feature: its sagas, hooks, templates, styles, screens and toggles go into
 * one module object. Much of the feature is wired by name and not by import, so these maps are
 * what connects its parts. Three steps of the initial data load, for example, are reached through
 * injectSagas().
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useAppAndNavigationInitializer } from './hooks/useAppAndNavigationInitializer';
import { useAppInitialization } from './hooks/useAppInitialization';
import { useAppInitializationAnalytics } from './hooks/useAppInitializationAnalytics';
import { useAppRestartState } from './hooks/useAppRestartState';
import { useInitialError } from './hooks/useInitialError';
import { useNavigationInitialState } from './hooks/useNavigationInitialState';
import { useNavigationSetup } from './hooks/useNavigationSetup';
import { useNavigationStatePersistence } from './hooks/useNavigationStatePersistence';
import { useNotificationSetup } from './hooks/useNotificationSetup';
import { fetchFirebaseAbTestingConfigurationSaga } from './sagas/abTesting';
import { updateAppInitialData } from './sagas/initialData';
import { initializeAppSaga } from './sagas/initialize';
import { disablePreviewForContentTeamSaga, resetAppToInitalStateSaga } from './sagas/reset';
import { appRootSaga } from './sagas/root';
import {
  initializeDyApiTokens,
  initiGoogleServiceApiSaga,
  initOlapicServiceSaga,
} from './sagas/serviceKeys';
import { InitialErrorScreen } from './screens/InitialErrorScreen';
import { MaintenanceErrorScreen } from './screens/MaintenanceErrorScreen';
import { AndroidSplashTemplate } from './templates/AndroidSplashTemplate';
import { androidSplashStylesCreator } from './templates/AndroidSplashTemplate.styles';
import { MaintenanceErrorTemplate } from './templates/MaintenanceErrorTemplate';
import { maintenanceErrorStyleCreator } from './templates/MaintenanceErrorTemplate.styles';
import { toggles } from './toggles';

/**
 * The keys are the lookup names, odd spellings included. The initial data saga calls
 * initiGoogleServiceApiSaga, initOlapicServiceSaga and initializeDyApiTokens by exactly these
 * names, so a rename must be made in both places.
 */
const sagas = {
  appRootSaga,
  disablePreviewForContentTeamSaga,
  fetchFirebaseAbTestingConfigurationSaga,
  initializeAppSaga,
  initializeDyApiTokens,
  initiGoogleServiceApiSaga,
  initOlapicServiceSaga,
  resetAppToInitalStateSaga,
  updateAppInitialData,
};
/**
 * These hooks find each other through useHook: useAppAndNavigationInitializer asks for
 * useNavigationSetup, which in turn asks for useNavigationInitialState. A hook used that way must
 * be listed here even though its file exists.
 */
const hooks = {
  useAppAndNavigationInitializer,
  useAppInitialization,
  useAppInitializationAnalytics,
  useAppRestartState,
  useInitialError,
  useNavigationInitialState,
  useNavigationSetup,
  useNavigationStatePersistence,
  useNotificationSetup,
};
const templates = { AndroidSplashTemplate, MaintenanceErrorTemplate };
const templateStyles = { androidSplashStylesCreator, maintenanceErrorStyleCreator };

/**
 * Declaration merging adds these entries to the shared registry interfaces, which lets a name such
 * as 'useNavigationSetup' be checked and typed. The interfaces are derived from the maps, so they
 * need no upkeep of their own.
 */
declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * Screens and toggles are passed on here without being added to the registry types above.
 */
export const startupModule: FeatureModule = {
  sagas,
  hooks,
  templates,
  templateStyles,
  screens: { InitialErrorScreen, MaintenanceErrorScreen },
  toggles,
};
