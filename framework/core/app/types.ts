/** The configuration sends its flags as texts: on when exactly "true". Numbers are texts too. */
type TextFlag = string;

export type ByLanguage<Value = string> = Partial<Record<string, Value>>;

export interface Language {
  code: string;
  name: string;
}

export interface Country {
  /** The market code, such as "kwt". */
  code: string;
  name: string;
  twoCharAbbreviation?: string;
  threeCharAbbreviation?: string;
}

export interface AppConfiguration {
  runtimeData: {
    global_configs?: GlobalConfiguration;
    market_configurations?: MarketConfiguration;
  };
}

export interface GlobalConfiguration {
  maintenance?: TextFlag;
  isAlternativeCheckoutFlowEnabled?: TextFlag;
  minConfigurablePageBlocksCount?: string;
  /** Versions up to and including this one are offered an update. */
  androidNeedUpdateVersion?: string;
  iosNeedUpdateVersion?: string;
  /** Versions up to and including this one must update. */
  androidForceUpdateVersion?: string;
  iosForceUpdateVersion?: string;
  keys?: { googleApiKeyAndroid?: string; googleApiKeyiOS?: string; androidSHAFingerprint?: string };
}

export interface MarketConfiguration {
  code?: { alpha2?: string };
  three_char_abbreviation?: string;
  default_address?: { latitude: string; longitude: string };
  storeId?: ByLanguage;
  country?: ByLanguage;

  currency?: ByLanguage;
  currencyDecimal?: string;
  coupon_code?: string;
  vat_message?: ByLanguage;

  featureToggles?: Record<string, TextFlag>;

  /** By a category's numeric id. */
  categoriesConfig?: Record<string, CategoryConfig<TextFlag>>;
  categorySearchFacet?: string;
  facetsToExclude?: { category: string; language: ByLanguage<string[]> }[];
  customized_categories?: CustomizedCategory[];
  categoriesEgiftPageUrl?: string;
  /** Colours by a department's English name in lower case. */
  searchCategoriesItemsTintColor?: ByLanguage<Partial<Record<string, string>> | ''>;
  productDescriptionConfiguration?: { type: 'product' | 'dynamic_attributes'; code?: string };
  productConfiguration?: Partial<Omit<ProductConfiguration, 'sizeSystems'>> & {
    sizeSystemsByAttributeCode?: ProductConfiguration['sizeSystems'];
  };
  productRecommendations?: Record<string, 'crosssell' | 'upsell' | 'related'>;

  /** A `SizeCalculationTable` as JSON. */
  sizeCalculationConfig?: string;
  myFitConfiguration?: MyFitConfiguration;
  myFitStylesConfiguration?: MyFitStylesConfiguration;
  myFitSizeConfiguration?: MyFitSizeConfiguration;

  supportable_payment_methods?: { code: string; is_active: TextFlag }[];
  supportable_online_return_payment_methods?: { name?: string; is_active: TextFlag }[];
  tabbySetting?: { min_amount?: string; max_amount?: string };
  onlineReturns?: OnlineReturnsSettings;
  returnAndRefundDurationDays?: string;

  additionalAddressDetailsFormInputAttributeCode?: string;
  /** The brand's page on each social network. */
  social?: Record<string, string>;
  contentTeamDomains?: string[];

  /** Each `url` is a path pattern or a whole link. */
  excludeDeepLinks?: { url?: string }[];
  marketSensitiveDeepLinkPaths?: string[];
  keys?: { olapicApiKeyEn?: string; olapicApiKeyAr?: string };
}

export interface CategoryConfig<Flag = boolean> {
  /** Where the category leads instead of its own screen; may hold "{lang}". */
  navigateTo?: string;
  externalLink?: Flag;
  hideMenu?: Flag;
  isViewAllHidden?: Flag;
  styleGuide?: { title: ByLanguage; stylesSource: string; excludedCategories?: string[] };
}

export interface CustomizedCategory {
  enCategoryName: string;
  arCategoryName: string;
  isSupercategory: TextFlag;
  plpNavigationFontPreset?: string;
  pdpProductNameFontPreset?: string;
  pdpButtonType?: 'primary' | 'secondary' | 'tertiary';
}

export interface SizeSystemEntry {
  sizeAttributeCode: string;
  label: string;
}

export interface ProductConfiguration {
  /** Pairs of attribute codes that form a two-level size, such as band and cup. */
  complexSizeAttributes: { primary: string; secondary: string }[];
  primarySizeAttributeCodes: string[];
  sizeSystems: Partial<Record<string, SizeSystemEntry[]>>;
}

export interface OnlineReturnsSettings {
  'return-period'?: string;
  /** By payment method. */
  'refund-period'?: Partial<Record<string, string>>;
}

/** Unit, then band, then bust measurement, to a bra size such as "34B". */
export type SizeCalculationTable = Partial<
  Record<string, Partial<Record<string, Partial<Record<string, string>>>>>
>;

export interface MyFitAttribute {
  code: string;
  name: ByLanguage;
  availableOptions: string[];
}

export interface MyFitConfiguration {
  title: ByLanguage;
  primaryAttribute: MyFitAttribute;
  secondaryAttribute?: MyFitAttribute;
  myFitStyleLimit?: string;
}

export interface MyFitSizeConfiguration {
  title: string;
  sizeImage: string;
  allBandSizes: string[];
  allCupSizes: string[];
  availableBandSizes: { name: string; availableOptions: string[] };
  availableCupSizes: { name: string; availableOptions: string[] };
  primaryCategoryId?: string;
  alternativeCategoryId?: string;
}

export interface MyFitStyleStep {
  type: 'style' | 'color';
  requestDataType: string;
  title: string;
  field?: string;
  stepOptions: { value: string; description?: string }[];
  imageDependency?: string;
}

export interface MyFitStylesConfiguration {
  stepsConfiguration: MyFitStyleStep[];
  /** An address that holds "{style_name}". */
  styleImage: string;
  facetConfiguration: Record<string, string>;
  primaryCategoryId?: string;
  stylesLimit?: string;
}

export interface ProductReviewConfig {
  basic?: {
    Include?: string;
    reviews_initial_load?: string;
    reviews_on_loadmore?: string;
    locale?: string;
    content_locale?: string;
  };
  sorting_options?: { value?: string; label?: string }[];
}
