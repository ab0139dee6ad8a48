/*
 * Gathers the reducer, sagas, hooks, organisms, templates, styles and screens of onboarding into
 * one FeatureModule object. The groups are plain constants first, so that the same object gives
 * both the runtime value and, through typeof, the registry's types. Screens and templates of this
 * feature look their parts up by the keys used here, for example
 * useTemplate('AppStepperTemplate'), so a renamed key has to be renamed in those lookups as well.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useAppleOnboardingAnalytics } from './hooks/useAppleOnboardingAnalytics';
import { useAppStepperNavigationLogic } from './hooks/useAppStepperNavigationLogic';
import { useAppStepperScreenLogic } from './hooks/useAppStepperScreenLogic';
import { useAppUpdateScreenLogic } from './hooks/useAppUpdateScreenLogic';
import { useCountrySelectionData } from './hooks/useCountrySelectionData';
import { useLanguageSelectionLogic } from './hooks/useLanguageSelectionLogic';
import { appStepper } from './model/reducer';
import { AppStepper } from './organisms/AppStepper';
import { AppStepperStyleCreator } from './organisms/AppStepper.styles';
import { initializeOnboardingSaga, completeOnboardingForAndroidSaga } from './sagas/firstRun';
import * as rootSagas from './sagas/root';
import { initAppStepperSaga } from './sagas/steppers';
import { AppStepperScreen } from './screens/AppStepperScreen';
import { AppUpdateScreen } from './screens/AppUpdateScreen';
import { CountrySelectionScreen } from './screens/CountrySelectionScreen';
import { LanguageSelectionScreen } from './screens/LanguageSelectionScreen';
import { PermissionsRequestScreen } from './screens/PermissionsRequestScreen';
import { AppStepperTemplate } from './templates/AppStepperTemplate';
import { appStepperStylesCreator } from './templates/AppStepperTemplate.styles';
import { AppUpdateTemplate } from './templates/AppUpdateTemplate';
import { appUpdateStylesCreator } from './templates/AppUpdateTemplate.styles';
import { InitAppSelectionTemplate } from './templates/InitAppSelectionTemplate';
import { initAppSelectionStylesCreator } from './templates/InitAppSelectionTemplate.styles';
import { PermissionsRequestTemplate } from './templates/PermissionsRequestTemplate';
import { permissionsRequestStylesCreator } from './templates/PermissionsRequestTemplate.styles';
import { appStepperToggleConfig } from './toggles';

const reducers = { appStepper };
/**
 * The namespace spread registers each export of sagas/root under its own name, so a saga added
 * there needs no line here. initAppStepperSaga has to be listed because the root saga fetches it
 * through injectSagas().
 */
const sagas = {
  ...rootSagas,
  initializeOnboardingSaga,
  completeOnboardingForAndroidSaga,
  initAppStepperSaga,
};
const hooks = {
  useAppStepperNavigationLogic,
  useAppStepperScreenLogic,
  useAppUpdateScreenLogic,
  useAppleOnboardingAnalytics,
  useCountrySelectionData,
  useLanguageSelectionLogic,
};
const organisms = { AppStepper };
const organismStyles = { AppStepperStyleCreator };
const templates = {
  AppStepperTemplate,
  AppUpdateTemplate,
  InitAppSelectionTemplate,
  PermissionsRequestTemplate,
};
const templateStyles = {
  appStepperStylesCreator,
  appUpdateStylesCreator,
  initAppSelectionStylesCreator,
  permissionsRequestStylesCreator,
};

/**
 * Declaration merging adds the keys to the registry's interfaces and has no effect at run time. A
 * part added to one of the constants is typed without an edit here, but a new group needs an
 * interface here and a field in the module.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The whitelist names the two show flags and leaves out the slides, which initAppStepperSaga puts
 * anew from the campaign's answer.
 */
export const onboardingModule: FeatureModule = {
  reducers,
  persist: { appStepper: { whitelist: ['showAppUpdateStepper', 'showOnboardingStepper'] } },
  sagas,
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens: {
    AppStepperScreen,
    AppUpdateScreen,
    CountrySelectionScreen,
    LanguageSelectionScreen,
    PermissionsRequestScreen,
  },
  toggles: appStepperToggleConfig,
};
