/*
 * Registers the building blocks of content pages: components, their styles, hooks, templates and
 * the two slider list screens. The maps below are the single source for both the values in the
 * exported module and the types added to the registry, so the two cannot drift apart. Code that
 * draws a block can then ask for it by key instead of importing it. Nothing is rendered or fetched
 * here; the code only puts the tables together when it is loaded.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import {
  useAppSliderCtaListAnalytics,
  useAppSliderCtaListData,
  useSliderCtaListData,
} from './hooks/sliderCtaLists';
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
import { AppSliderCtaListScreen, SliderCtaListScreen } from './screens/sliderCtaListScreens';
import { AppSliderCtaListTemplate, SliderCtaListTemplate } from './templates/SliderCtaListTemplate';
import { SliderCtaListStyleCreator } from './templates/SliderCtaListTemplate.styles';

/**
 * Each key is the component's own name through the shorthand, and a lookup has to use exactly that
 * name. Renaming an import therefore renames the registry entry too.
 */
const molecules = {
  CarouselCategory,
  CategoryWithProductRecommendation,
  OffersGrid,
  VideoContainer,
};
/**
 * Style creators are kept apart from the components, under names of their own, so a style can be
 * looked up or replaced while its component stays as it is. Each of the molecules above has one
 * here.
 */
const moleculeStyles = {
  carouselCategoryStylesCreator,
  categoryWithProductRecommendationStylesCreator,
  offersGridStylesCreator,
  videoContainerStylesCreator,
};
/**
 * MagazinePreview is named once more under toggles in the exported module, where it is tied to
 * 'magazines', so a new key has to be changed in both places. CollectionGrid, TrendingCategories
 * and VideoBanner have no style creator of the same name in the map that follows.
 */
const organisms = {
  AppBannerCarousel,
  AppSliderBanner,
  BannerCard,
  CollectionGrid,
  ContentCardBanner,
  CountdownTimer,
  ExpandableBanner,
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
 * The names do not always follow the component: appBannerStylesCreator comes from the folder of
 * AppBannerCarousel, and appSliderStylesCreator from that of AppSliderBanner. The last entry
 * belongs to a renderer and not to an organism, but is looked up among the organism styles all the
 * same.
 */
const organismStyles = {
  appBannerStylesCreator,
  appSliderStylesCreator,
  bannerCardStylesCreator,
  contentCardBannerStylesCreator,
  countdownTimerStylesCreator,
  expandableBannerStylesCreator,
  imageBannerStylesCreator,
  linksBannerStylesCreator,
  magazinePreviewStylesCreator,
  pageTagSectionStylesCreator,
  shopCategoriesBannerStylesCreator,
  slugBannerStylesCreator,
  tabbedRecommendationStylesCreator,
  topOffersStylesCreator,
  sliderRendererStylesCreator,
};
/**
 * Both lists have a data hook, while an analytics hook is registered for the app slider list
 * alone.
 */
const hooks = { useAppSliderCtaListAnalytics, useAppSliderCtaListData, useSliderCtaListData };
const templates = { AppSliderCtaListTemplate, SliderCtaListTemplate };
/**
 * One creator is registered under two keys, so both templates can have a style entry of their own.
 * A change to the shared function shows under both names, whereas replacing one entry leaves the
 * other alone.
 */
const templateStyles = {
  SliderCtaListStyleCreator,
  AppSliderCtaListStyleCreator: SliderCtaListStyleCreator,
};
/**
 * The spread copies the exports of the styles file into a plain object, so a new export there is
 * registered, and typed below, without an edit here.
 */
const staticRenderStyles = { ...staticStyles };

/**
 * These declarations merge with those of other features that extend the same interfaces. Keys
 * therefore have to be unique across features: two entries with the same key and different types
 * do not compile.
 */
declare module '@framework/core/registry' {
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
  interface StaticRenderStyles extends Entries<typeof staticRenderStyles> {}
}

/** What content pages are drawn with. Their loading and their screens are in `module.ts`. */
export const contentBlocksModule: FeatureModule = {
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  hooks,
  templates,
  templateStyles,
  staticRenderStyles,
  screens: { AppSliderCtaListScreen, SliderCtaListScreen },
  toggles: { components: { organisms: { MagazinePreview: ['magazines'] } } },
};
