import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as aboutHooks from './hooks/about';
import * as menuHooks from './hooks/menus';
import { useContactUs } from './hooks/useContactUs';
import { contactUs } from './model/reducer';
import * as sagas from './sagas/contactUs';
import { ContactUsScreen } from './screens/ContactUsScreen';
import * as menuScreens from './screens/menuScreens';
import * as pageScreens from './screens/pageScreens';
import { AboutTemplate } from './templates/AboutTemplate';
import { ContactUsTemplate } from './templates/ContactUsTemplate/ContactUsTemplate';
import { contactUsStylesCreator } from './templates/ContactUsTemplate/ContactUsTemplate.styles';
import * as menuTemplates from './templates/menuTemplates';
import * as pageStyles from './templates/pages.styles';
import { PrivacyPolicyAndTermsTemplate } from './templates/PrivacyPolicyAndTermsTemplate';

const reducers = { contactUs };
const hooks = { ...aboutHooks, ...menuHooks, useContactUs };
const templates = {
  ...menuTemplates,
  AboutTemplate,
  ContactUsTemplate,
  PrivacyPolicyAndTermsTemplate,
};
const templateStyles = { ...pageStyles, contactUsStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const supportModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  templates,
  templateStyles,
  screens: { ContactUsScreen, ...menuScreens, ...pageScreens },
};
