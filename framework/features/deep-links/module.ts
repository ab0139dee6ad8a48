/*
 * Bundles the error screen and its two hooks into one feature module, and merges the hooks' types
 * into the registry so that `useHook` knows them by name.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useDeeplinkErrorNavigationHeader } from './hooks/useDeeplinkErrorNavigationHeader';
import { useDeeplinkErrorScreenData } from './hooks/useDeeplinkErrorScreenData';
import { DeeplinkErrorScreen } from './screens/DeeplinkErrorScreen';

const hooks = { useDeeplinkErrorNavigationHeader, useDeeplinkErrorScreenData };

declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
}

export const deepLinksModule: FeatureModule = { hooks, screens: { DeeplinkErrorScreen } };
