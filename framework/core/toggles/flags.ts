/** The market configuration's toggle keys, and the flag that each one switches. */
export const FLAG_BY_TOGGLE = {
  isFeaturePlendorEnabled: 'plendor',
  isFeatureIlvoEnabled: 'ilvo',
  isFeatureIlvoPromoEnabled: 'ilvoPromoOffers',
  isFeatureJoinIlvoEnabled: 'joinIlvo',
  isFeatureIlvoLinkOtpEnabled: 'ilvoLinkOtp',
  isFeatureIlvoVisibleOnCheckoutEnrollmentEnabled: 'checkoutIlvo',
  isFeatureSizeGuideEnabled: 'sizeGuide',
  isFeatureOnlineReturnEnabled: 'onlineReturns',
  isFeatureOlapicEnabled: 'olapic',
  isFeatureUserAvatarEnabled: 'userAvatar',
  isFeatureShoppingBagRecentlyViewedCarouselEnabled: 'recentlyViewedShoppingCartRecommendations',
  isFeatureShoppingBagRecommendationCarouselEnabled: 'alsoBoughtShoppingCartRecommendations',
  isFeatureLinkingEGiftCardEnabled: 'linkingEGiftCard',
  isFeatureCartRecommendationsProductPreviewEnabled: 'cartRecommendationsProductPreview',
  isFeatureOlapicReportMediaEnabled: 'olapicReportMedia',
  isFeatureRecommendationsBottomSheetEnabled: 'bottomSheetRecommendations',
  isFeaturePDPSelectQuantityEnabled: 'PDPSelectQuantity',
  isFeatureContentTeamPreviewEnabled: 'contentTeamPreview',
  isFeaturePdpCarouselEnabled: 'pdpWidgetCarousel',
  isFeatureCartCarouselEnabled: 'cartWidgetCarousel',
  isFeatureCODVerificationEnabled: 'codOtpVerification',
  isFeatureFawryVerificationEnabled: 'fawryOtpVerification',
  isFeatureFreeDeliveryEnabled: 'freeDelivery',
  isFeaturePDPVariantSelectorOnTopEnabled: 'pdpVariantSelectorOnTop',
  isFeaturePDPBeautyVariantSelectorOnTopEnabled: 'pdpBeautyVariantSelectorOnTop',
  isFeatureMagazinesEnabled: 'magazines',
  isFeatureProductListTutorialEnabled: 'productListTutorial',
  isFeaturePDPLargeRecommendationsSizeEnabled: 'pdpLargeRecommendationsSize',
  isFeatureDownloadInvoiceEnabled: 'downloadInvoice',
  isFeatureDyApiEnabled: 'dyApi',
  isFeatureReadyForCollectionEnabled: 'readyForCollection',
  isFeatureShoppingBagSizeColorSelectorEnabled: 'shoppingBagSizeColorSelector',
  isFeaturePLPColorSwatchVariantOnTopEnabled: 'plpColorSwatchVariantOnTop',
  isFeatureSuperCategoriesEnabled: 'superCategories',
  isFeatureAlgoliaSwatchesEnabled: 'algoliaSwatches',
  isFeatureAlgoliaSwatchesDataInsteadOfMagento: 'algoliaSwatchesDataInsteadOfMagento',
  isFeatureStyleGuideEnabled: 'styleGuide',
  isFeaturePdpShortDescriptionEnabled: 'pdpShortDescription',
  isFeatureSearchSuggestionL1CategoryEnabled: 'searchSuggestionL1Category',
  isFeatureRecentSearchL1CategoryEnabled: 'recentSearchL1Category',
  isFeatureAppStepperEnabled: 'appStepper',
  isCategoryPageFeatureEnabled: 'categoryPage',
  isFeaturePdpCollectionLabelsInShortDescriptionBlockEnabled:
    'pdpCollectionLabelsInShortDescriptionBlock',
  isFeatureAddToBagFromPlpEnabled: 'addToBagFromPlp',
  isFeatureInAppReviewEnabled: 'inAppReview',
  isFeatureRateAppNavigationEnabled: 'rateAppNavigation',
  isFeatureProductReviewEnabled: 'productReview',
  isFeatureProductRecommendationStylecodeToArticleEnabled:
    'productRecommendationStylecodeToArticle',
  isFeatureNotificationInboxEnabled: 'notificationInbox',
  isFeatureFreeGiftEnabled: 'freeGift',
  isFeatureOneTapCheckoutEnabled: 'oneTapCheckout',
  isFeatureOneTapDeliveryEnabled: 'oneTapDelivery',
  isFeatureFilterFacetsV2Enabled: 'filterFacetsV2',
  isFeatureContactInfoOtpEnabled: 'checkoutContactInfoOtp',
  isFeatureAddToBagDynamicPromoEnabled: 'addToBagDynamicPromo',
  isFeatureL2CategoriesCarouselEnabled: 'l2CategoriesCarousel',
  isFeatureMdcCategoriesDynamicPositionDyEnabled: 'dyMdcCategoriesDynamicPosition',
  isFeaturePDPImagesPinchToZoomEnabled: 'PDPImagesPinchToZoom',
  isFeatureAlgoliaAnalyticsEnabled: 'algoliaAnalytics',
  isFeatureShoppingCartGiftCardVariantSelectorEnabled: 'shoppingCartGiftCardVariantSelector',
  isFeatureMDCRecommendationsEnabled: 'mdcRecommendations',
  isFeatureAddToBagFromRecommendationsEnabled: 'addToBagFromRecommendations',
  isFeatureV2OrderApiEnabled: 'orderApiV2',
  isFeatureHideProductDiscountChipsEnabled: 'hideProductDiscountChips',
} as const;

/**
 * The union of the table's values, such as `'plendor' | 'ilvo'`. It rests on the `as const` above:
 * without it the values would widen to `string`, and a misspelt flag in a gate would still
 * compile. A new row in the table is enough to add a flag here.
 */
export type Flag = (typeof FLAG_BY_TOGGLE)[keyof typeof FLAG_BY_TOGGLE];

/**
 * Flags that the app fixes for itself, whatever the market says. Where a flag is in both lists,
 * enabling wins, because that list is added after the disabled ones are taken out.
 */
export interface FlagOverrides {
  /**
   * Takes a flag away from what the market switched on.
   */
  featuresToDisable?: readonly Flag[];
  /**
   * Adds a flag even if its toggle is false or absent, as long as there are toggles at all.
   */
  featuresToEnable?: readonly Flag[];
}

/**
 * Filters the market's toggles first and adds the forced flags second. Say the toggles for
 * `plendor` and `ilvo` are true, `ilvo` is disabled, and `olapic` and `plendor` are enabled: the
 * filter leaves `plendor`, and the result is `plendor`, `olapic`.
 */
export function getEnabledFeatures(
  toggles: Partial<Record<string, boolean>> | null,
  { featuresToDisable = [], featuresToEnable = [] }: FlagOverrides,
): Flag[] {
  // Null toggles enable nothing, not even `featuresToEnable`. An empty object is different: it
  // passes this line, and the forced flags come through.
  if (!toggles) return [];
  // The walk goes over the table and not over the toggles, so a key that the table does not know
  // is ignored, and the flags come in the table's order. A toggle that is absent counts as off.
  const fromMarket = Object.entries(FLAG_BY_TOGGLE)
    .filter(([key, flag]) => toggles[key] && !featuresToDisable.includes(flag))
    .map(([, flag]) => flag);
  // A flag that is both switched on by the market and forced would appear twice; the set keeps its
  // first place.
  return [...new Set([...fromMarket, ...featuresToEnable])];
}

/** Any one of the flags opens a gate, so that a piece shared by two features serves either. */
export const getIsFeatureEnabled = (enabledFeatures: readonly Flag[], flags: readonly Flag[]) =>
  flags.some((flag) => enabledFeatures.includes(flag));
