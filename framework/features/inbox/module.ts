/*
 * Bundles the inbox's state, sagas, screen and toggles into one feature module, and adds the types
 * of its reducers and sagas to the registry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { notificationInbox } from './model/reducer';
import * as inboxSagas from './sagas/inbox';
import * as permissionSagas from './sagas/permission';
import { notificationInboxRootSaga } from './sagas/root';
import { NotificationInboxScreen } from './screens/NotificationInboxScreen';
import { notificationInboxFeatureToggleConfig } from './toggles';

const reducers = { notificationInbox };
/**
 * The keys are the names under which `injectSagas` offers the sagas, so renaming an exported saga
 * changes its lookup name too.
 */
const sagas = { notificationInboxRootSaga, ...inboxSagas, ...permissionSagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const inboxModule: FeatureModule = {
  reducers,
  sagas,
  screens: { NotificationInboxScreen },
  toggles: notificationInboxFeatureToggleConfig,
};
