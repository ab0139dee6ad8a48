import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { search } from './model/reducer';
import { searchRootSaga } from './sagas/root';
import * as searchSagas from './sagas/search';

const reducers = { search };
const sagas = { searchRootSaga, ...searchSagas };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const searchModule: FeatureModule = {
  reducers,
  persist: { search: { whitelist: ['recentSearches', 'isPLPTutorialCompleted'] } },
  sagas,
};
