/*
 * Gathers the content feature's reducer, sagas, hooks, components, style creators, screens and
 * toggles into one module object. The same tables serve twice: as values they fill
 * `contentModule`, and through `typeof` they extend the registry's interfaces. Components can then
 * ask the registry for a part by its key, as CarouselCategory does for its styles, and have that
 * key checked by the compiler. A part's name in its table is therefore its public name, and
 * renaming an export changes the key that its users must pass.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as homeHooks from './hooks/home';
import * as magazineHooks from './hooks/magazine';
import * as recommendationsHooks from './hooks/recommendations';
import {
  useAppSliderCtaListAnalytics,
  useAppSliderCtaListData,
  useSliderCtaListData,
} from './hooks/sliderCtaLists';
import { useAdvancedPageData } from './hooks/useAdvancedPageData';
import { useBannerAnalytics } from './hooks/useBannerAnalytics';
import { useConfigurablePageData } from './hooks/useConfigurablePageData';
import { useContentTeamPreviewToggleLogic } from './hooks/useContentTeamPreviewToggleLogic';
import { useSimplePageData } from './hooks/useSimplePageData';
import { configurablePage } from './model/reducer';
import { CarouselCategory } from './molecules/CarouselCategory';
import { carouselCategoryStylesCreator } from './molecules/CarouselCategory.styles';
import { CategoryWithProductRecommendation } from './molecules/CategoryWithProductRecommendation';
import { categoryWithProductRecommendationStylesCreator } from './molecules/CategoryWithProductRecommendation.styles';
import { OffersGrid } from './molecules/OffersGrid';
import { offersGridStylesCreator } from './molecules/OffersGrid.styles';
import { VideoContainer } from './molecules/VideoContainer';
import { videoContainerStylesCreator } from './molecules/VideoContainer.styles';
import { AppBannerCarousel } from './organisms/AppBannerCarousel/AppBannerCarousel';
import { appBannerStylesCreator } from './organisms/AppBannerCarousel/AppBannerCarousel.styles';
import { AppSliderBanner } from './organisms/AppSliderBanner/AppSliderBanner';
import { appSliderStylesCreator } from './organisms/AppSliderBanner/AppSliderBanner.styles';
import { BannerCard } from './organisms/BannerCard/BannerCard';
import { bannerCardStylesCreator } from './organisms/BannerCard/BannerCard.styles';
import { CollectionGrid } from './organisms/CollectionGrid';
import { ContentCardBanner } from './organisms/ContentCardBanner';
import { contentCardBannerStylesCreator } from './organisms/ContentCardBanner.styles';
import { CountdownTimer } from './organisms/CountdownTimer';
import { countdownTimerStylesCreator } from './organisms/CountdownTimer.styles';
import { ExpandableBanner } from './organisms/ExpandableBanner';
import { expandableBannerStylesCreator } from './organisms/ExpandableBanner.styles';
import { HomeTabCarousel } from './organisms/HomeTabCarousel';
import { homeTabCarouselStylesCreator } from './organisms/HomeTabCarousel.styles';
import { ImageBanner } from './organisms/ImageBanner';
import { imageBannerStylesCreator } from './organisms/ImageBanner.styles';
import { LinksBanner } from './organisms/LinksBanner';
import { linksBannerStylesCreator } from './organisms/LinksBanner.styles';
import { MagazinePreview } from './organisms/MagazinePreview';
import { magazinePreviewStylesCreator } from './organisms/MagazinePreview.styles';
import { PageTagSection } from './organisms/PageTagSection';
import { pageTagSectionStylesCreator } from './organisms/PageTagSection.styles';
import { ShopCategoriesBanner } from './organisms/ShopCategoriesBanner';
import { shopCategoriesBannerStylesCreator } from './organisms/ShopCategoriesBanner.styles';
import { SlugBanner } from './organisms/SlugBanner';
import { slugBannerStylesCreator } from './organisms/SlugBanner.styles';
import { TabbedRecommendation } from './organisms/TabbedRecommendation';
import { tabbedRecommendationStylesCreator } from './organisms/TabbedRecommendation.styles';
import { TopOffers } from './organisms/TopOffers';
import { topOffersStylesCreator } from './organisms/TopOffers.styles';
import { TrendingCategories } from './organisms/TrendingCategories';
import { VideoBanner } from './organisms/VideoBanner';
import { sliderRendererStylesCreator } from './renderers/SliderRenderer.styles';
import * as staticStyles from './renderers/static/staticStyles';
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
import { AppSliderCtaListScreen, SliderCtaListScreen } from './screens/sliderCtaListScreens';
import { ConfigurablePageTemplate } from './templates/ConfigurablePageTemplate';
import { configurablePageTemplateStylesCreator } from './templates/ConfigurablePageTemplate.styles';
import { toggles } from './toggles';

/**
 * The shorthand makes `configurablePage` the key, and RootState takes its part for this feature
 * from this object.
 */
const reducers = { configurablePage };
/**
 * A spread namespace brings in whatever its module exports at run time, so a new export there is
 * registered without an edit here. Sagas from choice, cmsBlocks and data are listed by name and
 * need a line of their own. If two spread modules export the same name, the later one silently
 * wins.
 */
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
/**
 * Hooks for home, magazine and recommendations come in as whole modules, so a helper exported from
 * one of those would be registered as a hook too. The others are picked by name.
 */
const hooks = {
  ...homeHooks,
  ...magazineHooks,
  ...recommendationsHooks,
  useAdvancedPageData,
  useAppSliderCtaListAnalytics,
  useAppSliderCtaListData,
  useBannerAnalytics,
  useConfigurablePageData,
  useContentTeamPreviewToggleLogic,
  useSimplePageData,
  useSliderCtaListData,
};
/**
 * The keys are what `useMolecule` is called with. A component of the same folder that is not
 * listed, such as Fade or SlidePager, gets no key from this module and has to be imported
 * directly.
 */
const molecules = {
  CarouselCategory,
  CategoryWithProductRecommendation,
  OffersGrid,
  VideoContainer,
};
/**
 * Holds the creators themselves, not finished styles: carouselCategoryStylesCreator, for one,
 * still needs a theme before it can build its sheet. The component asks for it by this key, so the
 * two have to be renamed together.
 */
const moleculeStyles = {
  carouselCategoryStylesCreator,
  categoryWithProductRecommendationStylesCreator,
  offersGridStylesCreator,
  videoContainerStylesCreator,
};
/**
 * CollectionGrid, TrendingCategories and VideoBanner have no matching creator in `organismStyles`,
 * so the two tables do not pair up one to one.
 */
const organisms = {
  AppBannerCarousel,
  AppSliderBanner,
  BannerCard,
  CollectionGrid,
  ContentCardBanner,
  CountdownTimer,
  ExpandableBanner,
  HomeTabCarousel,
  ImageBanner,
  LinksBanner,
  MagazinePreview,
  PageTagSection,
  ShopCategoriesBanner,
  SlugBanner,
  TabbedRecommendation,
  TopOffers,
  TrendingCategories,
  VideoBanner,
};
/**
 * sliderRendererStylesCreator belongs to a renderer rather than to an organism, yet it is
 * registered here and so is looked up among the organism styles.
 */
const organismStyles = {
  appBannerStylesCreator,
  appSliderStylesCreator,
  bannerCardStylesCreator,
  contentCardBannerStylesCreator,
  countdownTimerStylesCreator,
  expandableBannerStylesCreator,
  homeTabCarouselStylesCreator,
  imageBannerStylesCreator,
  linksBannerStylesCreator,
  magazinePreviewStylesCreator,
  pageTagSectionStylesCreator,
  shopCategoriesBannerStylesCreator,
  sliderRendererStylesCreator,
  slugBannerStylesCreator,
  tabbedRecommendationStylesCreator,
  topOffersStylesCreator,
};
const templates = { ConfigurablePageTemplate };
const templateStyles = { configurablePageTemplateStylesCreator };
/**
 * The spread copies the module's exports into a plain object, so a new export in staticStyles gets
 * its key without an edit here.
 */
const staticRenderStyles = { ...staticStyles };

/**
 * Declarations of the same interface merge, which lets this feature add its keys to the registry's
 * types without touching that module. This works on types alone: the values reach the registry
 * through `contentModule`, so a new table needs an entry in both places. A new item in an existing
 * table needs neither, because `typeof` follows the table.
 */
declare module '@framework/core/registry' {
  // This one goes through StateOf instead of Entries, since the table holds reducers while
  // RootState describes the state they keep.
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
  interface StaticRenderStyles extends Entries<typeof staticRenderStyles> {}
}

/**
 * The property names are fixed by FeatureModule, so the tables above carry the same names to allow
 * the shorthand. Among the screens the magazine ones are spread first, so a screen listed by name
 * would win over a magazine screen with the same name. Screens and toggles are passed on as values
 * only and add nothing to the registry's interfaces above.
 */
export const contentModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  staticRenderStyles,
  screens: {
    ...magazineScreens,
    AdvancedPageScreen,
    AppSliderCtaListScreen,
    HomeScreen,
    SimplePageScreen,
    SliderCtaListScreen,
  },
  toggles,
};
