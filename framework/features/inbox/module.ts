import type { FeatureModule } from '@framework/core/featureModule';
import type { StateOf } from '@framework/core/registry';

import { notificationInbox } from './model/reducer';

const reducers = { notificationInbox };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

export const inboxModule: FeatureModule = { reducers };
