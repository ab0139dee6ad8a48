import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as menuHooks from './hooks/home/menu';
import { useMyAccount } from './hooks/home/useMyAccount';
import { useMyAccountNavigationHeader } from './hooks/home/useMyAccountNavigationHeader';
import * as settingsHooks from './hooks/settings';
import { useMyAccountTabBarSelection } from './hooks/useMyAccountTabBarSelection';
import { useUserDetails } from './hooks/useUserDetails';
import { useUserDetailsRefreshLogic } from './hooks/useUserDetailsRefreshLogic';
import { HeaderWithAvatar } from './organisms/HeaderWithAvatar';
import { headerWithAvatarStylesCreator } from './organisms/HeaderWithAvatar.styles';
import { fetchMyAccountDataPageSaga } from './sagas/accountPage';
import * as rootSagas from './sagas/root';
import * as userDetailsSagas from './sagas/userDetails';
import { MyAccountScreen } from './screens/MyAccountScreen';
import { MyDetailsScreen } from './screens/MyDetailsScreen';
import { MyAccountTemplate } from './templates/MyAccountTemplate/MyAccountTemplate';
import { myAccountStylesCreator } from './templates/MyAccountTemplate/MyAccountTemplate.styles';
import { MyDetailsTemplate } from './templates/MyDetailsTemplate';
import { myDetailsStylesCreator } from './templates/MyDetailsTemplate.styles';
import { toggles } from './toggles';

const sagas = { ...rootSagas, ...userDetailsSagas, fetchMyAccountDataPageSaga };
const hooks = {
  ...menuHooks,
  ...settingsHooks,
  useMyAccount,
  useMyAccountNavigationHeader,
  useMyAccountTabBarSelection,
  useUserDetails,
  useUserDetailsRefreshLogic,
};
const organisms = { HeaderWithAvatar };
const organismStyles = { headerWithAvatarStylesCreator };
const templates = { MyAccountTemplate, MyDetailsTemplate };
const templateStyles = { myAccountStylesCreator, myDetailsStylesCreator };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const accountModule: FeatureModule = {
  sagas,
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens: { MyAccountScreen, MyDetailsScreen },
  toggles,
};
