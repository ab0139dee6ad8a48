import type { SizeSystemEntry } from '@framework/core/app/types';
import type {
  ExternalAttributes,
  PLPProductMedia,
  OptionAttribute,
  ProductPromotion,
  StockStatus,
  TagManagerAttributes,
} from '@framework/services/api/catalogue.types';

export interface ProductPrice {
  /** The price before any reduction. */
  amount?: number;
  finalAmount?: number;
  currency: string;
  percentOff: number;
}

export interface AlternativeSize {
  code: string;
  value: string;
  sizeSystemLabel: string;
}

/** One option of a size or colour selector. */
export interface ProductAttributeItem {
  type?: 'text' | 'image' | 'color' | 'loading';
  value: string;
  disabled: boolean;
  attribute_title: string;
  attribute_name: string;

  /** Sizes; "" for a grid cell without a variant. */
  productVariantCode?: string;
  attributeCode?: string;
  /** Single sizes: the same size in other size systems. */
  alternativeValues?: AlternativeSize[];
  /** Grid cells: the primary label alone. */
  attribute_title_name?: string;
  /** Grid cells: the secondary size. */
  relatedAttribute?: ProductAttributeItem;

  /** Colours. */
  rgb_color?: string;
  productCode?: string;
  swatchImage?: string;
}

export interface ProductVariantQuantity {
  available?: number;
  max?: number;
}

export interface ProductAnalyticsMetadata {
  nameInEnglish?: string;
  categoriesHierarchy?: string;
}

/** The optional fields are absent from the provisional model made from a list card. */
export interface ProductDetailsModel {
  analyticsDataType: 'pdpProduct';
  name: string;
  currentProductCode: string;
  styleCode: string;
  collectionLabels: string[];
  mediaItems: string[];
  price: ProductPrice;
  sizeItems: ProductAttributeItem[];
  styleRelatedProductsItems: ProductAttributeItem[];
  promotions: ProductPromotion[];
  chipsTags: string[];
  productUrl?: string;
  external_attributes?: ExternalAttributes;
  optionAttributes?: OptionAttribute[];
  stockStatus?: StockStatus;
  productType?: string;
  quantity?: number;
  dynamicAttributes?: string[];
  variantQuantity?: ProductVariantQuantity | null;
  description?: string;
  isBeautyProduct?: boolean;
  analyticsMetadata?: ProductAnalyticsMetadata;
  sizeSystems?: SizeSystemEntry[];
}

export interface ProductFreeGiftPromotion {
  ruleDescription: string;
  ruleWeburl: string;
  productName: string;
  productImage?: string;
  zoomImageUrls: string[];
  imageUrls: { id: string; url: string; styles: string }[];
}

export interface PreviewPreaccessModeInfo {
  isPreviewModeEnable: boolean;
  isPreaccessModeEnable: boolean;
}

/** One colour of a list card's style. */
export interface PlpProductVariation {
  productCode: string;
  styleCode: string;
  name: string;
  media: PLPProductMedia[];
  price?: number;
  finalPrice?: number;
  percentOff?: number;
  currency: string;
  promotions: ProductPromotion[];
  collectionLabels: string[];
  chipsTags: string[];
  tagManagerAttributes?: TagManagerAttributes;
  additionalDataLoaded?: boolean;
  isSimpleProduct?: boolean;
}

export interface PlpProductSwatch {
  colorValue: string;
  imageValue?: string;
  attributeTitle?: string;
  attributeName?: string;
  productCode?: string;
}

export interface DyProductAttributes {
  slotId?: string;
  decisionId?: string;
  variationId?: number | string;
}

/** A list card. Its variation fields are those of the colour it shows. */
export interface PlpProduct extends PlpProductVariation {
  analyticsDataType: 'plpProduct';
  /** The card's own product code, whichever colour it shows. */
  id: string;
  fullSku: string;
  currentProductCode?: string;
  variations?: PlpProductVariation[];
  swatches?: PlpProductSwatch[] | null;
  swatchesLoaded?: boolean;
  detailsLoaded?: boolean;
  isAlgoliaSwatchesLoaded?: boolean;
  productCollection?: string;
  rating?: string;
  isAddedToFavorites?: boolean;
  /** Present on cards that come from personalised recommendations. */
  analyticsMetadata?: { dyProductAttributes?: DyProductAttributes };
}
