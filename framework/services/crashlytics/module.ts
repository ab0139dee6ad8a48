/*
 * Bundles the crash report sagas into a feature module and adds their types to the registry, which
 * lets `injectSagas` know them.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';
import { crashlyticsEventSaga, crashlyticsRootSaga } from './sagas';

const sagas = { crashlyticsRootSaga, crashlyticsEventSaga };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
}

export const crashlyticsModule: FeatureModule = { sagas };
