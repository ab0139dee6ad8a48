/*
 * Offers the theme's hook as a feature module and types the registry from the same object, so both
 * stay in step.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useBase64Fonts } from './webFonts/useBase64Fonts';

const hooks = { useBase64Fonts };

declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
}

export const themeModule: FeatureModule = { hooks };
