/*
 * Names the feature toggles and lists which of them are on in each market. Kuwait's list is the
 * full one less a few, and Saudi Arabia and Egypt are cut down from Kuwait's in turn, so a change
 * to Kuwait reaches them too. The Emirates use the full list itself, while Qatar's is written out
 * by hand. A toggle added to the full list is therefore on everywhere but in Qatar until a market
 * excludes it.
 */
import type { MarketCode } from './markets.ts';

/**
 * The const assertion keeps each name as a literal type. Without it the Toggle type would widen to
 * string, and a misspelt name in a market's list would pass the type check.
 */
export const TOGGLES = [
  'isFeaturePlendorEnabled',
  'isFeatureIlvoEnabled',
  'isFeatureIlvoPromoEnabled',
  'isFeatureJoinIlvoEnabled',
  'isFeatureIlvoLinkOtpEnabled',
  'isFeatureIlvoVisibleOnCheckoutEnrollmentEnabled',
  'isFeatureSizeGuideEnabled',
  'isFeatureOnlineReturnEnabled',
  'isFeatureOlapicEnabled',
  'isFeatureUserAvatarEnabled',
  'isFeatureShoppingBagRecentlyViewedCarouselEnabled',
  'isFeatureShoppingBagRecommendationCarouselEnabled',
  'isFeatureLinkingEGiftCardEnabled',
  'isFeatureCartRecommendationsProductPreviewEnabled',
  'isFeatureOlapicReportMediaEnabled',
  'isFeatureRecommendationsBottomSheetEnabled',
  'isFeaturePDPSelectQuantityEnabled',
  'isFeatureContentTeamPreviewEnabled',
  'isFeaturePdpCarouselEnabled',
  'isFeatureCartCarouselEnabled',
  'isFeatureCODVerificationEnabled',
  'isFeatureFawryVerificationEnabled',
  'isFeatureFreeDeliveryEnabled',
  'isFeaturePDPVariantSelectorOnTopEnabled',
  'isFeaturePDPBeautyVariantSelectorOnTopEnabled',
  'isFeatureMagazinesEnabled',
  'isFeatureProductListTutorialEnabled',
  'isFeaturePDPLargeRecommendationsSizeEnabled',
  'isFeatureDownloadInvoiceEnabled',
  'isFeatureDyApiEnabled',
  'isFeatureReadyForCollectionEnabled',
  'isFeatureShoppingBagSizeColorSelectorEnabled',
  'isFeaturePLPColorSwatchVariantOnTopEnabled',
  'isFeatureSuperCategoriesEnabled',
  'isFeatureAlgoliaSwatchesEnabled',
  'isFeatureAlgoliaSwatchesDataInsteadOfMagento',
  'isFeatureStyleGuideEnabled',
  'isFeaturePdpShortDescriptionEnabled',
  'isFeatureSearchSuggestionL1CategoryEnabled',
  'isFeatureRecentSearchL1CategoryEnabled',
  'isFeatureAppStepperEnabled',
  'isCategoryPageFeatureEnabled',
  'isFeaturePdpCollectionLabelsInShortDescriptionBlockEnabled',
  'isFeatureAddToBagFromPlpEnabled',
  'isFeatureInAppReviewEnabled',
  'isFeatureRateAppNavigationEnabled',
  'isFeatureProductReviewEnabled',
  'isFeatureProductRecommendationStylecodeToArticleEnabled',
  'isFeatureNotificationInboxEnabled',
  'isFeatureFreeGiftEnabled',
  'isFeatureOneTapCheckoutEnabled',
  'isFeatureOneTapDeliveryEnabled',
  'isFeatureFilterFacetsV2Enabled',
  'isFeatureContactInfoOtpEnabled',
  'isFeatureAddToBagDynamicPromoEnabled',
  'isFeatureL2CategoriesCarouselEnabled',
  'isFeatureMdcCategoriesDynamicPositionDyEnabled',
  'isFeaturePDPImagesPinchToZoomEnabled',
  'isFeatureAlgoliaAnalyticsEnabled',
  'isFeatureShoppingCartGiftCardVariantSelectorEnabled',
  'isFeatureMDCRecommendationsEnabled',
  'isFeatureAddToBagFromRecommendationsEnabled',
  'isFeatureV2OrderApiEnabled',
  'isFeatureHideProductDiscountChipsEnabled',
  'isFeatureCountryCodeEnabled',
  'isFeatureDynamicPromoEnabled',
  'isFeatureIlvoCheckoutRedirectionEnabled',
] as const;

/**
 * Derived from the list, so a new toggle is added in one place.
 */
export type Toggle = (typeof TOGGLES)[number];

/**
 * Keeps the order of the full list and returns a new array, so the shared one is left as it was.
 */
const allBut = (...off: Toggle[]) => TOGGLES.filter((toggle) => !off.includes(toggle));

// Kuwait is the shop window: it leaves off what would hide or replace something worth seeing.
const kwt = allBut(
  'isFeatureHideProductDiscountChipsEnabled',
  'isFeatureAlgoliaSwatchesDataInsteadOfMagento',
  'isFeatureProductRecommendationStylecodeToArticleEnabled',
  'isFeatureFawryVerificationEnabled',
);

/**
 * Can only take away from Kuwait's list. A toggle that Kuwait leaves off has to be appended
 * afterwards, as Egypt does with Fawry verification, and naming such a toggle here changes
 * nothing.
 */
const kuwaitBut = (...off: Toggle[]) => kwt.filter((toggle) => !off.includes(toggle));

/** The Emirates have every toggle on and Qatar nearly none. */
export const ENABLED_TOGGLES: Record<MarketCode, readonly Toggle[]> = {
  kwt,
  are: TOGGLES,
  sau: kuwaitBut(
    'isFeatureDyApiEnabled',
    'isFeatureV2OrderApiEnabled',
    'isFeatureFilterFacetsV2Enabled',
    // Without these two, the checkout offers the choice between Plendor and Ilvo.
    'isFeatureJoinIlvoEnabled',
    'isFeatureIlvoVisibleOnCheckoutEnrollmentEnabled',
  ),
  egy: [
    ...kuwaitBut('isFeaturePlendorEnabled', 'isFeatureSuperCategoriesEnabled'),
    'isFeatureFawryVerificationEnabled',
  ],
  qat: ['isFeatureDyApiEnabled', 'isFeatureSizeGuideEnabled'],
};
