import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { ilvo } from './model/reducer';
import * as removalSagas from './sagas/removePoints';
import { toggles } from './toggles';

const reducers = { ilvo };
const sagas = { ...removalSagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const ilvoModule: FeatureModule = { reducers, sagas, toggles };
