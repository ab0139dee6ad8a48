/*
 * Gathers the feature's reducer, sagas, hooks, organisms, styles, screens and toggles into the one
 * object that the app registers. The same object literals also feed the registry's interfaces
 * through declaration merging. A new entry in one of them is thus known to the registry's types
 * without a second declaration.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';

import * as blockHooks from './hooks/blocks';
import { instagramFeed } from './model/reducer';
import { SocialProofBlock } from './organisms/SocialProofBlock';
import { SocialProofCard } from './organisms/SocialProofCard';
import { socialProofCardStylesCreator } from './organisms/SocialProofCard.styles';
import * as accountSagas from './sagas/account';
import * as photoSagas from './sagas/photos';
import { olapicRootSaga } from './sagas/root';
import * as screens from './screens/feedScreens';
import { olapicFeatureToggleConfig, olapicReportMediaFeatureToggleConfig } from './toggles';

const reducers = { instagramFeed };
/**
 * Spreading the saga modules registers their exports by name, and `olapicRootSaga` picks its
 * workers by these names. Should both modules export the same name, the one from `photoSagas`
 * would win.
 */
const sagas = { olapicRootSaga, ...accountSagas, ...photoSagas };
const hooks = { ...blockHooks };
const organisms = { SocialProofBlock, SocialProofCard };
const organismStyles = { socialProofCardStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
}

export const photoFeedModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  organisms,
  organismStyles,
  screens,
  toggles: mergeConfings(olapicFeatureToggleConfig, olapicReportMediaFeatureToggleConfig),
};
