/*
 * Bundles the atoms, their styles and two hooks into one feature module, and merges their types
 * into the registry's interfaces so that both describe the same set of entries.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useHeaderNavigationOptions } from '../hooks/useHeaderNavigationOptions';
import { useScreenIsReady } from '../hooks/useScreenIsReady';
import { atoms } from './atoms';
import { atomStyles } from './atomStyles';

const hooks = { useHeaderNavigationOptions, useScreenIsReady };

declare module '@framework/core/registry' {
  interface Atoms extends Entries<typeof atoms> {}
  interface AtomStyles extends Entries<typeof atomStyles> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const atomsModule: FeatureModule = { atoms, atomStyles, hooks };
