import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useNotificationGuestConfig } from './hooks/useNotificationGuestConfig';
import { useNotificationInbox } from './hooks/useNotificationInbox';
import { useNotificationInboxAnalytics } from './hooks/useNotificationInboxAnalytics';
import { useNotificationSettings } from './hooks/useNotificationSettings';
import { notificationInbox } from './model/reducer';
import { NotificationCard } from './molecules/NotificationCard';
import { notificationCardStyleCreator } from './molecules/NotificationCard.styles';
import * as inboxSagas from './sagas/inbox';
import * as permissionSagas from './sagas/permission';
import { notificationInboxRootSaga } from './sagas/root';
import { NotificationInboxScreen } from './screens/NotificationInboxScreen';
import { EmptyNotificationInboxTemplate } from './templates/EmptyNotificationInboxTemplate';
import * as templateStyles from './templates/inbox.styles';
import { NotificationInboxTemplate } from './templates/NotificationInboxTemplate';
import { notificationInboxFeatureToggleConfig } from './toggles';

const reducers = { notificationInbox };
const sagas = { notificationInboxRootSaga, ...inboxSagas, ...permissionSagas };
const hooks = {
  useNotificationGuestConfig,
  useNotificationInbox,
  useNotificationInboxAnalytics,
  useNotificationSettings,
};
const molecules = { NotificationCard };
const moleculeStyles = { notificationCardStyleCreator };
const templates = { EmptyNotificationInboxTemplate, NotificationInboxTemplate };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const inboxModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  molecules,
  moleculeStyles,
  templates,
  templateStyles,
  screens: { NotificationInboxScreen },
  toggles: notificationInboxFeatureToggleConfig,
};
