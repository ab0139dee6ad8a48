/*
 * Gathers the molecules, their style creators and two hooks into one feature module. The
 * registry's types are derived from the same objects, so a lookup by name is checked against what
 * is registered.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useBottomMenu } from '../hooks/useBottomMenu';
import { usePromotionNavigation } from '../hooks/usePromotionNavigation';
import { molecules } from './molecules';
import { moleculeStyles } from './moleculeStyles';

const hooks = { useBottomMenu, usePromotionNavigation };

/**
 * Merges into the registry's own interfaces; a new entry in these objects is typed without an edit
 * here.
 */
declare module '@framework/core/registry' {
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const moleculesModule: FeatureModule = { molecules, moleculeStyles, hooks };
