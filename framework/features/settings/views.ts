/*
 * Gathers the settings feature's hooks, templates and style creators into one object for the
 * feature module. The same three maps feed the type declarations below, so the names known to the
 * registry's types follow from the objects themselves.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useInAppReview, useRateAppNavigation } from './hooks/rating';
import { useLanguageSettings, useCountrySettings } from './hooks/regionalSettings';
import { useAppSettingsLogic } from './hooks/useAppSettingsLogic';
import { useCountrySettingsLogic } from './hooks/useCountrySettingsLogic';
import { useLanguageSettingsLogic } from './hooks/useLanguageSettingsLogic';
import { AppSettingsTemplate } from './templates/AppSettingsTemplate';
import { appSettingsStylesCreator } from './templates/AppSettingsTemplate.styles';
import { CountrySettingsTemplate } from './templates/CountrySettingsTemplate';
import { countrySettingsStylesCreator } from './templates/CountrySettingsTemplate.styles';
import { LanguageSettingsTemplate } from './templates/LanguageSettingsTemplate';
import { languageSettingsStylesCreator } from './templates/LanguageSettingsTemplate.styles';

/**
 * The shorthand keys are the names used for registry lookup, so renaming an import here also
 * renames the entry that other code asks for.
 */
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

/**
 * Merges this feature's entries into the registry's interfaces. An entry added to a map above is
 * typed without a change here.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const settingsViews: FeatureViews = { hooks, templates, templateStyles };
