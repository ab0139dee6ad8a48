/*
 * Gathers the support feature's hooks, templates and style creators into one `FeatureViews`
 * object, and adds their types to the registry's interfaces, so that a lookup such as
 * `useTemplateStyles('helpSupportTemplateStylesCreator')` knows what it returns.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as aboutHooks from './hooks/about';
import * as menuHooks from './hooks/menus';
import { useContactUs } from './hooks/useContactUs';
import { AboutTemplate } from './templates/AboutTemplate';
import { ContactUsTemplate } from './templates/ContactUsTemplate/ContactUsTemplate';
import { contactUsStylesCreator } from './templates/ContactUsTemplate/ContactUsTemplate.styles';
import * as menuTemplates from './templates/menuTemplates';
import * as pageStyles from './templates/pages.styles';
import { PrivacyPolicyAndTermsTemplate } from './templates/PrivacyPolicyAndTermsTemplate';

/**
 * The export names of the spread modules become the keys here, so renaming an export also renames
 * its entry in the registry.
 */
const hooks = { ...aboutHooks, ...menuHooks, useContactUs };
const templates = {
  ...menuTemplates,
  AboutTemplate,
  ContactUsTemplate,
  PrivacyPolicyAndTermsTemplate,
};
const templateStyles = { ...pageStyles, contactUsStylesCreator };

/**
 * Derived from the objects above, so an entry added there is typed without a change here.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const supportViews: FeatureViews = { hooks, templates, templateStyles };
