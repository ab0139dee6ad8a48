import type { AppSliderSlide } from '@framework/services/api/banners.types';
import type { LayoutBlock } from '@framework/services/api/campaigns.types';
import type { MagazineArticle, MagazineTeasers } from '@framework/services/api/content.types';

import type { BlockSlot, Slide } from './blocks';

declare module '@framework/core/navigation/routes' {
  interface Routes {
    advancedPage: { url?: string };
    simplePage: { url?: string };
    magazineList: { page?: string } | undefined;
    magazineDetails: { url: string; page: string };
    SliderCtaList: { sliderData: Slide };
    appSliderCtaList: { appSliderData: AppSliderSlide };
  }
}

/** What a layout says about a block, be it the content back end's or a campaign's. */
export type StructureBlock = LayoutBlock;

export interface PageStructure {
  url: string;
  name: string;
  categoryPageName?: string;
  structureBlocks: StructureBlock[];
}

export interface PageRequest {
  url: string;
  dyRecommendationsFetchType: string;
  /** Appended to a layout of the content back end. */
  customBlocks?: StructureBlock[];
  dyPageLayoutChoiceSelectorName?: string;
  isAdvancedPage?: boolean;
  pageName?: string;
}

export interface PageDataRequest {
  page: string;
  pageName: string;
  categoryPageName?: string;
  structureBlocks: StructureBlock[];
  dyRecommendationsFetchType: string;
}

export interface PageEntry {
  name?: string;
  /** Of a page that was loaded among several, whose `name` is only a part of its path. */
  categoryPageName?: string;
  /** The `pageName` of the last structure request. */
  requestedPageName?: string;
  structureBlocks?: StructureBlock[];
  dataBlocks?: BlockSlot[];
  isStructureLoading?: boolean;
  isDataLoading?: boolean;
  /** Tells a page that turned out empty from one that nobody has asked for yet. */
  hasStructure?: boolean;
  /** Kept per page, so that one page's failure does not cover the others. */
  structureError?: unknown;
  /** By address: several can be open at once, and answers come in any order. */
  articles?: Partial<Record<string, MagazineArticle>>;
  magazineItemsBlock?: MagazineTeasers;
}

export type ConfigurablePageState = Partial<Record<string, PageEntry>>;

/** Tells the page which kind of block a link was pressed in. */
export interface DeeplinkOptions {
  isDyApiBanner?: boolean;
  isWebViewBasedBanner?: boolean;
  title?: string;
}
