/*
 * Registers the settings feature: its sagas, screens and toggles. The root sagas find their
 * workers in the registry by name, which is why both kinds are listed together.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';

import { inAppReviewSaga, rateAppNavigationSaga } from './sagas/rating';
import * as rootSagas from './sagas/root';
import { AppSettingsScreen } from './screens/AppSettingsScreen';
import { CountrySettingsScreen } from './screens/CountrySettingsScreen';
import { LanguageSettingsScreen } from './screens/LanguageSettingsScreen';
import { inAppReviewFeatureToggleConfig, rateAppNavigationFeatureToggleConfig } from './toggles';

/**
 * Everything root.ts exports is registered as a saga, so it should export nothing else.
 */
const sagas = { ...rootSagas, inAppReviewSaga, rateAppNavigationSaga };

/**
 * Adds these sagas to the registry's types, so that looking them up by name is type-checked.
 */
declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
}

export const settingsModule: FeatureModule = {
  sagas,
  screens: { AppSettingsScreen, CountrySettingsScreen, LanguageSettingsScreen },
  toggles: mergeConfings(inAppReviewFeatureToggleConfig, rateAppNavigationFeatureToggleConfig),
};
