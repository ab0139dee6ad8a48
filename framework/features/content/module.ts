import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as homeHooks from './hooks/home';
import * as magazineHooks from './hooks/magazine';
import * as recommendationsHooks from './hooks/recommendations';
import { useAdvancedPageData } from './hooks/useAdvancedPageData';
import { useConfigurablePageData } from './hooks/useConfigurablePageData';
import { useContentTeamPreviewToggleLogic } from './hooks/useContentTeamPreviewToggleLogic';
import { useSimplePageData } from './hooks/useSimplePageData';
import { configurablePage } from './model/reducer';
import { HomeTabCarousel } from './organisms/HomeTabCarousel';
import { homeTabCarouselStylesCreator } from './organisms/HomeTabCarousel.styles';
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
import * as photoFeedSagas from './sagas/photoFeed';
import * as recommendationsSagas from './sagas/recommendations';
import * as rootSagas from './sagas/root';
import * as simplePageSagas from './sagas/simplePage';
import * as structureSagas from './sagas/structure';
import * as structureSourcesSagas from './sagas/structureSources';
import * as tabsSagas from './sagas/tabs';
import { AdvancedPageScreen } from './screens/AdvancedPageScreen';
import { HomeScreen } from './screens/HomeScreen';
import * as magazineScreens from './screens/magazineScreens';
import { SimplePageScreen } from './screens/SimplePageScreen';
import { ConfigurablePageTemplate } from './templates/ConfigurablePageTemplate';
import { configurablePageTemplateStylesCreator } from './templates/ConfigurablePageTemplate.styles';
import { MagazineDetailsTemplate } from './templates/MagazineDetailsTemplate';
import { magazineDetailsStyleCreator } from './templates/MagazineDetailsTemplate.styles';
import { MagazineListTemplate } from './templates/MagazineListTemplate';
import { magazineListStyleCreator } from './templates/MagazineListTemplate.styles';
import { WebViewTemplate } from './templates/WebViewTemplate';
import { webViewTemplateStylesCreator } from './templates/WebViewTemplate.styles';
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
  ...photoFeedSagas,
  ...recommendationsSagas,
  ...rootSagas,
  ...simplePageSagas,
  ...structureSagas,
  ...structureSourcesSagas,
  ...tabsSagas,
};
const hooks = {
  ...homeHooks,
  ...magazineHooks,
  ...recommendationsHooks,
  useAdvancedPageData,
  useConfigurablePageData,
  useContentTeamPreviewToggleLogic,
  useSimplePageData,
};
const organisms = { HomeTabCarousel };
const organismStyles = { homeTabCarouselStylesCreator };
const templates = {
  ConfigurablePageTemplate,
  MagazineDetailsTemplate,
  MagazineListTemplate,
  WebViewTemplate,
};
const templateStyles = {
  configurablePageTemplateStylesCreator,
  magazineDetailsStyleCreator,
  magazineListStyleCreator,
  webViewTemplateStylesCreator,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const contentModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens: { AdvancedPageScreen, HomeScreen, ...magazineScreens, SimplePageScreen },
  toggles,
};
