/*
 * Collects the hooks, components and style creators of the product details feature and exports
 * them as one FeatureViews object. The same groups also extend the registry's interfaces, which
 * lets useOrganism, useTemplateStyles and similar lookups know the names and their types. Each
 * group is a plain object whose keys are the lookup names. Adding an entry to a group therefore
 * updates both the exported object and the types, while renaming one breaks the lookups that use
 * the old string.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useProductDetailsAnalytics } from './hooks/analytics/useProductDetailsAnalytics';
import { useProductDetailsPerformanceMeasure } from './hooks/analytics/useProductDetailsPerformanceMeasure';
import * as bottomBarHooks from './hooks/bottomBar';
import * as deliveryHooks from './hooks/delivery';
import * as informationHooks from './hooks/information';
import { useProductData } from './hooks/page/useProductData';
import * as preloadedHooks from './hooks/preloaded';
import * as presentationHooks from './hooks/presentation';
import * as previewAnalyticsHooks from './hooks/previewAnalytics';
import * as recommendationHooks from './hooks/recommendations';
import * as returnsHooks from './hooks/returns';
import { useFreeGift } from './hooks/useFreeGift';
import { useProductAttributesSheetButtonProps } from './hooks/useProductAttributesSheetButtonProps';
import { useProductDetailsAnimation } from './hooks/useProductDetailsAnimation';
import { useProductDetailsDeliveryShippingMethods } from './hooks/useProductDetailsDeliveryShippingMethods';
import { useProductDetailsNavigation } from './hooks/useProductDetailsNavigation';
import { useProductDetailsQuantitySelector } from './hooks/useProductDetailsQuantitySelector';
import { useProductDetailsSelectAddress } from './hooks/useProductDetailsSelectAddress';
import { useProductPreviewLogic } from './hooks/useProductPreviewLogic';
import { useProductSizeGuide } from './hooks/useProductSizeGuide';
import { useProductSizeSystems } from './hooks/useProductSizeSystems';
import { ProductAttributeSelector } from './molecules/ProductAttributeSelector/ProductAttributeSelector';
import { productAttributeSelectorStylesCreator } from './molecules/ProductAttributeSelector/ProductAttributeSelector.styles';
import { DetailsHeader } from './organisms/DetailsHeader/DetailsHeader';
import { detailsHeaderStylesCreator } from './organisms/DetailsHeader/DetailsHeader.styles';
import { FreeGiftBottomSheet } from './organisms/FreeGiftBottomSheet';
import { freeGiftBottomSheetStylesCreator } from './organisms/FreeGiftBottomSheet.styles';
import { ProductAttributeSheet } from './organisms/ProductAttributeSheet/ProductAttributeSheet';
import { productAttributeSheetStylesCreator } from './organisms/ProductAttributeSheet/ProductAttributeSheet.styles';
import { ProductDescriptionCard } from './organisms/ProductDescriptionCard';
import { productDescriptionCardStylesCreator } from './organisms/ProductDescriptionCard.styles';
import { ProductDetailAttributes } from './organisms/ProductDetailAttributes';
import { productDetailAttributesStylesCreator } from './organisms/ProductDetailAttributes.styles';
import { ProductDetailsCard } from './organisms/ProductDetailsCard';
import { productDetailsCardStylesCreator } from './organisms/ProductDetailsCard.styles';
import { ProductPreviewSheet } from './organisms/ProductPreviewSheet/ProductPreviewSheet';
import { productPreviewSheetStylesCreator } from './organisms/ProductPreviewSheet/ProductPreviewSheet.styles';
import { ProductQuantitySelectorSheet } from './organisms/ProductQuantitySelectorSheet';
import { productQuantitySelectorSheetStyleCreator } from './organisms/ProductQuantitySelectorSheet.styles';
import { ProductSizeGuide } from './organisms/ProductSizeGuide';
import { productSizeGuideStylesCreator } from './organisms/ProductSizeGuide.styles';
import { ProductSizeSelector } from './organisms/ProductSizeSelector/ProductSizeSelector';
import { productSizeSelectorStylesCreator } from './organisms/ProductSizeSelector/ProductSizeSelector.styles';
import { RecommendationsCarouselBottomSheet } from './organisms/RecommendationsCarouselBottomSheet';
import { RecommendationsCarouselBottomSheetStylesCreator } from './organisms/RecommendationsCarouselBottomSheet.styles';
import { ZoomImages } from './organisms/ZoomImages';
import { zoomImagesStylesCreator } from './organisms/ZoomImages.styles';
import { ProductDetailInfoTemplate } from './templates/ProductDetailInfoTemplate';
import { productDetailInfoStylesCreator } from './templates/ProductDetailInfoTemplate.styles';
import { ProductDetailsDeliveryInformationTemplate } from './templates/ProductDetailsDeliveryInformationTemplate';
import { productDetailsDeliveryInformationStylesCreator } from './templates/ProductDetailsDeliveryInformationTemplate.styles';
import { ProductDetailsSelectAddressTemplate } from './templates/ProductDetailsSelectAddressTemplate';
import { productDetailsSelectAddressStylesCreator } from './templates/ProductDetailsSelectAddressTemplate.styles';
import { ProductDetailTemplate } from './templates/ProductDetailTemplate/ProductDetailTemplate';
import { productDetailStylesCreator } from './templates/ProductDetailTemplate/ProductDetailTemplate.styles';

/**
 * Spreading a namespace import registers every runtime export of that module under its own name,
 * so a helper exported from one of them would become a registry entry too. Later keys win without
 * warning: a hook listed by name below replaces one of the same name from a spread, and a later
 * spread replaces an earlier one.
 */
const hooks = {
  ...bottomBarHooks,
  ...deliveryHooks,
  ...informationHooks,
  ...preloadedHooks,
  ...presentationHooks,
  ...previewAnalyticsHooks,
  ...recommendationHooks,
  ...returnsHooks,
  useFreeGift,
  useProductAttributesSheetButtonProps,
  useProductData,
  useProductDetailsAnalytics,
  useProductDetailsAnimation,
  useProductDetailsDeliveryShippingMethods,
  useProductDetailsNavigation,
  useProductDetailsPerformanceMeasure,
  useProductDetailsQuantitySelector,
  useProductDetailsSelectAddress,
  useProductPreviewLogic,
  useProductSizeGuide,
  useProductSizeSystems,
};
/**
 * The shorthand keys make the import name the lookup name. For example,
 * useOrganism('ProductAttributeSheet') in the size sheet relies on the key of that spelling here.
 * The toggles also refer to two of these names, FreeGiftBottomSheet and
 * RecommendationsCarouselBottomSheet, so a rename has to be made there as well.
 */
const organisms = {
  DetailsHeader,
  FreeGiftBottomSheet,
  ProductAttributeSheet,
  ProductDescriptionCard,
  ProductDetailAttributes,
  ProductDetailsCard,
  ProductPreviewSheet,
  ProductQuantitySelectorSheet,
  ProductSizeGuide,
  ProductSizeSelector,
  RecommendationsCarouselBottomSheet,
  ZoomImages,
};
/**
 * Style creators are kept apart from the components and are looked up by their own names, not
 * derived from the component's name. The spelling is not uniform: one key begins with a capital
 * and another ends in StyleCreator, so copy the exact key when looking one up.
 */
const organismStyles = {
  detailsHeaderStylesCreator,
  freeGiftBottomSheetStylesCreator,
  productAttributeSheetStylesCreator,
  productDescriptionCardStylesCreator,
  productDetailAttributesStylesCreator,
  productDetailsCardStylesCreator,
  productPreviewSheetStylesCreator,
  productQuantitySelectorSheetStyleCreator,
  productSizeGuideStylesCreator,
  productSizeSelectorStylesCreator,
  RecommendationsCarouselBottomSheetStylesCreator,
  zoomImagesStylesCreator,
};
/**
 * Templates are the page-level components of the feature; their smaller parts, such as the
 * sections and sheets of ProductDetailTemplate, are imported directly by it and are not
 * registered.
 */
const templates = {
  ProductDetailInfoTemplate,
  ProductDetailsDeliveryInformationTemplate,
  ProductDetailsSelectAddressTemplate,
  ProductDetailTemplate,
};
/**
 * ProductDetailTemplate and its sections both use productDetailStylesCreator, so replacing this
 * one entry restyles them together.
 */
const templateStyles = {
  productDetailInfoStylesCreator,
  productDetailsDeliveryInformationStylesCreator,
  productDetailsSelectAddressStylesCreator,
  productDetailStylesCreator,
};
const molecules = { ProductAttributeSelector };
/**
 * Even a single style creator gets a group of its own, because the registry types and the exported
 * object treat styles separately from components.
 */
const moleculeStyles = { productAttributeSelectorStylesCreator };

/**
 * Merges this feature's entries into the interfaces declared by the registry module. The additions
 * exist at compile time only; the object exported below is what carries the actual values. If a
 * name were in the types but not in that object, a lookup would compile and still have nothing
 * behind it.
 */
declare module '@framework/core/registry' {
  // Deriving the entries from typeof hooks means a hook's signature is written once. The prop
  // types of ProductDetailTemplate depend on this, as they read hook results from Hooks by name.
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
}

/**
 * The FeatureViews annotation is placed here and not on the groups above. Annotating those would
 * replace their exact keys with the wider declared type, and the typeof expressions in the
 * registry declarations would lose the individual names. A new group must be added both here and
 * in the declarations.
 */
export const productDetailsViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  molecules,
  moleculeStyles,
};
