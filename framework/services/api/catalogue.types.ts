/**
 * Describes the catalogue data that the gateway and the product search exchange with the app. A
 * `ProductRecord` is one colour and holds its sizes as variants, with media, prices, stock and
 * promotions hanging off either level. Search results use the separate, flatter `SearchHit`, whose
 * names are in camelCase. Many numbers and ids may come as text, so convert them before comparing
 * or adding.
 */
export type StockStatus = 'in-stock' | 'out-of-stock' | 'low-stock';

export type MediaLocation =
  'ASSETS_SWATCH' | 'ASSETS_PDP' | 'ASSETS_PLP' | 'ASSETS_CART' | 'ASSETS_TEASER';

export interface StockEntry {
  stock_status: StockStatus;
  available_quantity?: number;
  /** The most that one order may hold. */
  max_sale_qty?: number;
}

/**
 * `supported_locations` says where an entry may appear and `sorting` holds its rank per location,
 * so one picture can stand first in one place and third in another. Ranks may be text: compare
 * them as numbers, since "10" sorts before "9" as a string.
 */
export interface MediaEntry {
  media_type: 'image' | 'video';
  base_url?: string;
  supported_locations?: MediaLocation[];
  sorting?: { location?: MediaLocation; sorting?: number | string }[];
  image_attributes?: {
    renditions?: { product_zoom_large?: string; product_listing?: string; cart?: string };
  };
}

/**
 * The position in `prices` carries the meaning: with amounts 200 and 150, 200 is the regular price
 * and 150 is what the customer pays. Sorting or filtering the list would lose that.
 */
export interface Prices {
  /** The regular price, then the price to pay. */
  prices?: { amount?: number | string }[];
  discount?: { percent_off?: number | string | null; amount_off?: number | string | null };
}

/**
 * A product nests its prices under `maximum_price`, whereas a `VariantPriceEntry` holds them
 * directly, so code that reads one cannot read the other unchanged. `store_id` may be a number or
 * text, and 1 === "1" is false.
 */
export interface PriceRangeEntry {
  store_id: number | string;
  maximum_price?: Prices;
}

export interface VariantPriceEntry extends Prices {
  store_id: number | string;
}

export interface ConfigurableOptionValue {
  /** A value without a label is not offered. */
  label: string;
  value_index: number | string;
}

/**
 * Options and variants meet through codes: an option "size" with the value { label: "M",
 * value_index: 12 } fits the variant whose attribute has code "size" and value 12. Either side may
 * hold the 12 as text, so convert both before comparing.
 */
export interface ConfigurableOption {
  id?: number | string;
  attribute_code: string;
  label?: string;
  values?: ConfigurableOptionValue[];
}

export interface VariantAttribute {
  code: string;
  /** The `value_index` of the option's value. */
  value: number | string;
  /** The label of the option's value. */
  name?: string;
}

export interface OptionAttribute {
  code: string;
  name?: string;
  value: string;
}

export interface DynamicAttribute {
  code: string;
  /**
   * Narrow this before use: it can be plain text, a list, a list of lists or null. `Array.isArray`
   * alone does not tell the two kinds of list apart.
   */
  value: string | string[] | string[][] | null;
  /** How the value is written, such as "text" or "multiselect". */
  type?: string;
}

export interface TagManagerAttributes {
  name?: string;
  /** For a product, the English category path joined by "/". */
  category?: string;
  brand?: string;
  dimension2?: string;
}

export interface ExternalAttributes {
  tag_manager_attributes?: TagManagerAttributes;
}

export interface ProductPromotion {
  id?: number | string;
  label?: string;
  /** The channels where the promotion applies. */
  context?: string | string[];
}

export interface FreeGiftEntry {
  auto_add?: boolean;
  rule_description?: string;
  rule_web_url?: string;
  gifts?: { name?: string; images?: { url: string }[] }[];
}

export interface ProductLabel {
  txt?: string;
}

export interface PreviewPreaccessData {
  preview_preaccess_enabled?: boolean;
  preview_start_date?: string;
  preview_end_date?: string;
  preaccess_start_date?: string;
  preaccess_end_date?: string;
  preaccess_tier_type?: string[];
}

/**
 * Each flag has a fourth state besides true, false and null: it may be missing. Test for `===
 * false` where an explicit refusal must differ from no statement.
 */
export interface FulfilmentOptions {
  is_returnable?: boolean | null;
  is_refundable?: boolean | null;
}

/** One sellable size of one colour. */
export interface ProductVariantRecord {
  /**
   * The code of this size, not of the product that holds it, although both use the same field
   * name.
   */
  product_code: string;
  variant_attributes?: VariantAttribute[];
  /** The size in every size system. */
  option_attributes?: OptionAttribute[];
  stock?: StockEntry[];
  price?: VariantPriceEntry[];
  dynamic_attributes?: DynamicAttribute[];
  fulfilment_options?: FulfilmentOptions;
  amasty_labels?: ProductLabel[];
}

export interface ProductCategorisation {
  id?: string;
  name?: string;
  /** 1 for a root category. */
  level?: number;
  preview_pdp_text?: string;
  preaccess_pdp_text?: string;
}

/** One colour of a style. */
export interface ProductRecord {
  product_code: string;
  /**
   * Shared by the colours of a style, so it does not identify a single product; `product_code`
   * does.
   */
  style_code: string;
  name?: string;
  product_type?: string;
  product_page_url?: string;
  description?: string;
  media?: MediaEntry[];
  price_range?: PriceRangeEntry[];
  variants?: ProductVariantRecord[];
  configurable_options?: ConfigurableOption[];
  option_attributes?: OptionAttribute[];
  swatch_configuration?: { type: 'image' | 'color'; image_url?: string; value?: string };
  stock_level_aggregation?: StockEntry[];
  /**
   * The other records have the full product type and may carry this list themselves, so a
   * recursive walk needs a stopping rule.
   */
  style_related_products?: ProductRecord[];
  dynamic_attributes?: DynamicAttribute[];
  external_attributes?: ExternalAttributes;
  promotions?: ProductPromotion[];
  fulfilment_options?: FulfilmentOptions;
  amasty_labels?: ProductLabel[];
  preview_preaccess_data?: PreviewPreaccessData;
  delivery_options?: {
    is_click_and_collect_available?: boolean;
    is_reserve_and_collect_available?: boolean;
  };
  categorisation?: ProductCategorisation[];
}

/** How requests name a product. */
export interface ProductReference {
  product_code: string;
  style_code?: string;
}

/**
 * Carries its own `product_code`, so match entries to products by code and not by their place in
 * the answer.
 */
export interface ProductPromotionsEntry {
  product_code: string;
  style_code?: string;
  promotions?: ProductPromotion[];
  free_gift_promotion?: FreeGiftEntry[];
}

export interface RecommendedProduct {
  sku: string;
}

/**
 * A tree: `children` holds records of the same type, to no fixed depth. Both `id` and `title` may
 * be numbers, so turn a title into text before calling string methods on it.
 */
export interface CategoryRecord {
  id: string | number;
  /** A title of digits alone, such as a year, may come as a number. */
  title: string | number;
  image?: string;
  url_path?: string;
  is_hidden?: boolean;
  children?: CategoryRecord[];
  tag_manager_attributes?: { category?: string };
}

export type SearchType = 'plp' | 'srp';

type PLPMediaImageType = 'LOOK_BOOK' | 'DESCRIPTIVE_STILL_LIFE';

export interface PLPProductMedia {
  baseUrl: string;
  imageType?: PLPMediaImageType;
  productCode?: string;
}

export interface ArticleSwatch {
  rgb_color?: string;
  swatch_image?: string;
  article_sku_code?: string;
}

interface PLPChipTag {
  text?: string;
}

/**
 * Every field is optional, even the codes, so a hit may lack what is needed to link to its
 * product. The regular and the final price have their own fields here, unlike the ordered list in
 * `Prices`.
 */
export interface SearchHit {
  productCode?: string;
  styleCode?: string;
  name?: string;
  media?: PLPProductMedia[];
  originalPrice?: number | string;
  finalPrice?: number | string;
  /** Percentage off. */
  discount?: number | string;
  currency?: string;
  promotions?: ProductPromotion[];
  collectionLabel?: string;
  chipTags?: PLPChipTag[];
  tagManagerAttributes?: TagManagerAttributes;
  product_type_data?: { sku_type?: string };
  productCollection?: string;
  attrForm?: string | string[];
  attrBvAverageOverallRating?: number;
  article_swatches?: ArticleSwatch[];
}

export interface SearchFacetOption {
  value: string;
  quantity?: number;
}

export interface SearchFacet {
  id: string;
  options?: SearchFacetOption[];
}

/**
 * With `totalPages` 3 the pages run from 0 to 2, so another page exists while `page + 1 <
 * totalPages`.
 */
export interface ProductListResponse {
  items: SearchHit[];
  /** Counted from 0. */
  page?: number;
  totalPages?: number;
  totalResults?: number;
  queryId?: string;
  facets?: SearchFacet[];
}

export interface SortingOption {
  id: string;
  title: string;
  /** For analytics. */
  name?: string;
}

/**
 * Facets arrive with an id and no title; `facetId` is the key for finding the `SearchFacet` that
 * this title belongs to.
 */
export interface FacetTitle {
  facetId: string;
  title: string;
  /** For analytics. */
  name?: string;
  widget?: { type: string; config?: { granularity?: number | string } };
}

export interface SearchSettings {
  /** The first is the default sort. */
  sortingOptions: SortingOption[];
  facetTitles?: FacetTitle[];
}

/**
 * A query of digits alone may be a number, so convert it before treating it as text.
 */
export interface SuggestionItem {
  query: string | number;
  /** A lone category may come without a list around it. */
  fieldCategoryNameLvl0?: string | string[];
  fieldCategoryNameLvl1?: string | string[];
}

export interface SuggestionsResponse {
  items?: SuggestionItem[];
  redirectUrl?: string;
}
