import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { configurablePage } from './model/reducer';
import * as campaignBlocksSagas from './sagas/campaignBlocks';
import { fetchDyChoiceSaga } from './sagas/choice';
import {
  fetchConfigurablePageDataChunkSaga,
  fetchDYDataSaga,
  fetchDYRecommendationInBackgroundSaga,
  fetchIlvoWidgetBlockDataSaga,
  resolveStaticBlockSaga,
} from './sagas/cmsBlocks';
import { fetchBlockInBackgroundSaga, fetchConfigurablePageDataSaga } from './sagas/data';
import * as magazineSagas from './sagas/magazine';
import * as recommendationsSagas from './sagas/recommendations';
import * as rootSagas from './sagas/root';
import * as simplePageSagas from './sagas/simplePage';
import * as structureSagas from './sagas/structure';
import * as structureSourcesSagas from './sagas/structureSources';
import * as tabsSagas from './sagas/tabs';
import { toggles } from './toggles';

const reducers = { configurablePage };
const sagas = {
  ...campaignBlocksSagas,
  fetchDyChoiceSaga,
  fetchConfigurablePageDataChunkSaga,
  fetchDYDataSaga,
  fetchDYRecommendationInBackgroundSaga,
  fetchIlvoWidgetBlockDataSaga,
  resolveStaticBlockSaga,
  fetchBlockInBackgroundSaga,
  fetchConfigurablePageDataSaga,
  ...magazineSagas,
  ...recommendationsSagas,
  ...rootSagas,
  ...simplePageSagas,
  ...structureSagas,
  ...structureSourcesSagas,
  ...tabsSagas,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const contentModule: FeatureModule = { reducers, sagas, toggles };
