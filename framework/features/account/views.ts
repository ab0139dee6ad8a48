/*
 * Gathers the account feature's hooks, components and style creators into one object for the
 * registry and declares the same entries in the registry's types. Each group is a plain object
 * used twice: as a value in `accountViews` and, through `typeof`, as the source of the types. A
 * new entry therefore needs adding only to its group.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as menuHooks from './hooks/home/menu';
import { useMyAccount } from './hooks/home/useMyAccount';
import { useMyAccountNavigationHeader } from './hooks/home/useMyAccountNavigationHeader';
import * as settingsHooks from './hooks/settings';
import { useUserDetails } from './hooks/useUserDetails';
import { useUserDetailsRefreshLogic } from './hooks/useUserDetailsRefreshLogic';
import { HeaderWithAvatar } from './organisms/HeaderWithAvatar';
import { headerWithAvatarStylesCreator } from './organisms/HeaderWithAvatar.styles';
import { AccountTemplate } from './templates/AccountTemplate';
import { accountStylesCreator } from './templates/AccountTemplate.styles';
import { MyAccountTemplate } from './templates/MyAccountTemplate/MyAccountTemplate';
import { myAccountStylesCreator } from './templates/MyAccountTemplate/MyAccountTemplate.styles';
import { MyDetailsTemplate } from './templates/MyDetailsTemplate';
import { myDetailsStylesCreator } from './templates/MyDetailsTemplate.styles';

/**
 * The keys are the names that `useHook` takes, so renaming an export in the menu or settings hooks
 * renames its entry too. Later spreads win: a name exported by both modules would resolve to the
 * settings one.
 */
const hooks = {
  ...menuHooks,
  ...settingsHooks,
  useMyAccount,
  useMyAccountNavigationHeader,
  useUserDetails,
  useUserDetailsRefreshLogic,
};
const organisms = { HeaderWithAvatar };
const organismStyles = { headerWithAvatarStylesCreator };
const templates = { AccountTemplate, MyAccountTemplate, MyDetailsTemplate };
const templateStyles = { accountStylesCreator, myAccountStylesCreator, myDetailsStylesCreator };

/**
 * Interfaces with the same name merge, so these entries are added to the registry's own without
 * editing it. That works only while this file is a module, with imports or exports at its top
 * level.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The annotation checks the general shape only; the exact types of the entries come from the
 * constants above.
 */
export const accountViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
