import type { CmsBlock } from './content.types';

/** A campaign names its kind at the top of its data or, for recommendations, under `custom`. */
export interface CampaignKind {
  originType?: string;
  custom?: { originType?: string };
}

export interface LayoutBlock {
  /** The campaign that fills the block. */
  name?: string;
  originType: string;
  /** Only a "static" block brings its content along. */
  data?: CmsBlock | null;
}

/** A layout decision has one variation per page. */
export interface LayoutCampaign {
  pageUrl?: string;
  pageName?: string;
  blocks?: LayoutBlock[];
}

/** A row of the personalisation service's product feed. */
export type FeedProduct = {
  group_id?: string;
  style_code?: string;
  sku?: string;
  name?: string;
  image_url?: string;
  price?: number;
  sale_price?: number | string;
  discount?: number | string;
  currency?: string;
  categories?: string[];
  brand?: string;
  product_type?: string;
  product_category?: string;
  form?: string;
};

export interface RecommendationSlot {
  sku: string;
  slotId?: string;
  productData?: FeedProduct;
}

/** The picture above a carousel in a tabs block. */
export interface RecommendationCategory {
  title?: string;
  backgroundImage?: string;
  deeplink?: string;
  titleColor?: string;
}

export interface RecommendationTab {
  status?: string;
  title?: string;
  productsCategoryToInclude?: string;
  /** Only the text "false" hides the block. */
  isViewAllVisible?: string;
  viewAllImgUrl?: string;
  viewAllTitle?: string;
  viewAllTitleColor?: string;
}

export interface RecommendationsCampaign extends CampaignKind {
  custom?: {
    originType?: string;
    title?: string;
    category?: RecommendationCategory;
    numOfActiveCategories?: number;
    categories?: RecommendationTab[];
  };
  slots?: RecommendationSlot[];
}

export interface TabsCampaign extends CampaignKind {
  title?: string;
  tabs?: { title?: string; targetingValue?: string }[];
  /** The recommendation campaigns that every tab shows. */
  blocks?: { name?: string }[];
}

/** Narrows each named campaign to the products that meet its rules. */
export type ProductFilterArgs = Record<
  string,
  {
    realtimeRules: {
      type: 'include';
      slots: number[];
      query: { conditions: { field: string; arguments: { action: 'IS'; value?: string }[] }[] };
    }[];
  }
>;
