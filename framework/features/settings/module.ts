import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';

import { useInAppReview, useRateAppNavigation } from './hooks/rating';
import { useLanguageSettings, useCountrySettings } from './hooks/regionalSettings';
import { useAppSettingsLogic } from './hooks/useAppSettingsLogic';
import { useCountrySettingsLogic } from './hooks/useCountrySettingsLogic';
import { useLanguageSettingsLogic } from './hooks/useLanguageSettingsLogic';
import {
  inAppReviewSaga,
  rateAppNavigationSaga,
  inAppReviewRootSaga,
  rateAppNavigationRootSaga,
} from './sagas/rating';
import { AppSettingsScreen } from './screens/AppSettingsScreen';
import { CountrySettingsScreen } from './screens/CountrySettingsScreen';
import { LanguageSettingsScreen } from './screens/LanguageSettingsScreen';
import { AppSettingsTemplate } from './templates/AppSettingsTemplate';
import { appSettingsStylesCreator } from './templates/AppSettingsTemplate.styles';
import { CountrySettingsTemplate } from './templates/CountrySettingsTemplate';
import { countrySettingsStylesCreator } from './templates/CountrySettingsTemplate.styles';
import { LanguageSettingsTemplate } from './templates/LanguageSettingsTemplate';
import { languageSettingsStylesCreator } from './templates/LanguageSettingsTemplate.styles';
import { inAppReviewFeatureToggleConfig, rateAppNavigationFeatureToggleConfig } from './toggles';

const sagas = {
  inAppReviewSaga,
  rateAppNavigationSaga,
  inAppReviewRootSaga,
  rateAppNavigationRootSaga,
};
const hooks = {
  useInAppReview,
  useRateAppNavigation,
  useLanguageSettings,
  useCountrySettings,
  useAppSettingsLogic,
  useCountrySettingsLogic,
  useLanguageSettingsLogic,
};
const templates = { AppSettingsTemplate, CountrySettingsTemplate, LanguageSettingsTemplate };
const templateStyles = {
  appSettingsStylesCreator,
  countrySettingsStylesCreator,
  languageSettingsStylesCreator,
};

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const settingsModule: FeatureModule = {
  sagas,
  hooks,
  templates,
  templateStyles,
  screens: { AppSettingsScreen, CountrySettingsScreen, LanguageSettingsScreen },
  toggles: mergeConfings(inAppReviewFeatureToggleConfig, rateAppNavigationFeatureToggleConfig),
};
