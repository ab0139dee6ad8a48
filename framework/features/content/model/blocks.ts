import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { PhotoBlock } from '@framework/features/photo-feed/model/types';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import type {
  RecommendationCategory,
  RecommendationTab,
} from '@framework/services/api/campaigns.types';
import type { CmsBlock, MagazineBlock } from '@framework/services/api/content.types';

export const dyApiBanners = [
  'slugBanner',
  'trendingCategoriesRoundels',
  'shopByCategory',
  'sliderBanner',
  'linksBanner',
  'imageBanner',
  'videoBanner',
  'bannerCardCarousel',
  'expandableBanner',
  'collectionGrid',
  'topOffers',
  'pageTagSection',
  'textBlock',
  'table',
  'contentCardBanner',
] as const;

export type BannerOriginType = keyof BannerPayloads;

export interface CampaignData<Data, Origin extends string = string> {
  selectorName: string;
  originType: Origin;
  data: Data;
  analyticsMetadata: { decisionId: string; variationId: number };
}

/** Checking `originType` narrows `data` to that kind's payload. */
export type DyBlockData<Origin extends BannerOriginType = BannerOriginType> = {
  [Kind in Origin]: CampaignData<BannerPayloads[Kind], Kind>;
}[Origin];

export type CampaignVariables = Partial<Record<string, { value: string }>>;

/** A banner of the personalisation SDK. */
export interface SdkBanner {
  /** The banner's HTML. */
  selectedVar?: string;
  params?: { html?: CampaignVariables; js?: CampaignVariables };
}

export interface SliderCta {
  title?: string;
  link?: string;
  imageUrl?: string;
}

export interface Slide {
  imgUrl?: string;
  title?: string;
  text?: string;
  link?: string;
  backgroundColor?: string;
  titleColor?: string;
  textColor?: string;
  ctas: SliderCta[];
}

export interface Recommendations {
  title: string;
  items: PlpProduct[];
}

export interface RecommendationsBlock {
  type: 'recommendations';
  data: CampaignData<
    Recommendations & { categories: []; category?: RecommendationCategory; isLoading?: boolean }
  >;
}

export interface TabbedRecommendationsBlock {
  type: 'tabbedRecommendations';
  data: CampaignData<{
    title: string;
    categories: RecommendationTab[];
    /** Each category's products, index by index. */
    categoriesItems: PlpProduct[][];
    isLoading?: boolean;
  }>;
}

export interface TabsBlock {
  type: 'tabs';
  data: { title?: string; tabs: { title: string; blocks: RecommendationsBlock[] }[] };
}

export interface DyBlock {
  type: 'dyBlock';
  data: DyBlockData;
}

/** Drawn by the screen that hosts the page. */
export type ExternalOriginType = 'taxonomyCategories' | 'filterBar';

type BlockContent =
  | DyBlock
  | RecommendationsBlock
  | TabbedRecommendationsBlock
  | TabsBlock
  | { type: 'banner' | 'videoBanner'; data: SdkBanner }
  | { type: 'slider'; data: Slide[] }
  | { type: 'carousel'; data: Recommendations }
  | { type: 'carouselLoading' | 'instagramLoading'; data: { loading: true; title: '' } }
  | PhotoBlock
  | { type: 'static'; data: CmsBlock }
  | { type: 'magazine'; data: MagazineBlock }
  | { type: 'ilvoWidget'; data?: undefined }
  | { type: 'external'; data: { originType: ExternalOriginType } };

/**
 * A loaded block, as the renderer draws it. Its place in the layout is its React key. Its index among the
 * drawn blocks would not do: it changes when a block above comes late, and the block would be drawn anew.
 */
export type ConfigurablePageBlock = BlockContent & { place?: number };

/** Null where there is nothing to show, undefined where that is not, or not yet, known. */
export type BlockSlot = ConfigurablePageBlock | null | undefined;
