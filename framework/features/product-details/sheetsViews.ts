/*
 * Collects the hooks, components and style creators of the product sheets and hands them over as
 * one `FeatureViews` object. Components elsewhere ask for such parts by a string, as in
 * `useOrganism('SuspenseView')`, instead of importing them. The shorthand properties turn each
 * imported name into its key, so renaming an import here also renames the entry. The same
 * constants feed the type declarations, which keeps the keys and their types in step.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as deliveryHooks from './hooks/delivery';
import * as previewAnalyticsHooks from './hooks/previewAnalytics';
import { useProductAttributesSheetButtonProps } from './hooks/useProductAttributesSheetButtonProps';
import { useProductDetailsDeliveryShippingMethods } from './hooks/useProductDetailsDeliveryShippingMethods';
import { useProductDetailsSelectAddress } from './hooks/useProductDetailsSelectAddress';
import { useProductPreviewLogic } from './hooks/useProductPreviewLogic';
import { useProductSizeGuide } from './hooks/useProductSizeGuide';
import { useProductSizeSystems } from './hooks/useProductSizeSystems';
import { ProductAttributeSelector } from './molecules/ProductAttributeSelector/ProductAttributeSelector';
import { productAttributeSelectorStylesCreator } from './molecules/ProductAttributeSelector/ProductAttributeSelector.styles';
import { ProductAttributeSheet } from './organisms/ProductAttributeSheet/ProductAttributeSheet';
import { productAttributeSheetStylesCreator } from './organisms/ProductAttributeSheet/ProductAttributeSheet.styles';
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
import { ProductDetailsDeliveryInformationTemplate } from './templates/ProductDetailsDeliveryInformationTemplate';
import { productDetailsDeliveryInformationStylesCreator } from './templates/ProductDetailsDeliveryInformationTemplate.styles';
import { ProductDetailsSelectAddressTemplate } from './templates/ProductDetailsSelectAddressTemplate';
import { productDetailsSelectAddressStylesCreator } from './templates/ProductDetailsSelectAddressTemplate.styles';

/**
 * The two spreads take in whatever `previewAnalytics` and `delivery` export, so a helper exported
 * there would be registered as well. Where two names are equal the later entry wins.
 */
const hooks = {
  useProductAttributesSheetButtonProps,
  useProductSizeSystems,
  ...previewAnalyticsHooks,
  useProductPreviewLogic,
  useProductSizeGuide,
  ...deliveryHooks,
  useProductDetailsDeliveryShippingMethods,
  useProductDetailsSelectAddress,
};
/**
 * Components and their styles sit in separate groups, each with its own registry type. A new
 * component with styles therefore needs an entry in both.
 */
const molecules = { ProductAttributeSelector };
const moleculeStyles = { productAttributeSelectorStylesCreator };
const organisms = {
  ProductAttributeSheet,
  ProductPreviewSheet,
  ProductQuantitySelectorSheet,
  ProductSizeGuide,
  ProductSizeSelector,
  RecommendationsCarouselBottomSheet,
};
/**
 * The keys do not follow one pattern: one ends in `StyleCreator` and one starts with a capital. A
 * lookup has to use the exact name, so making them uniform means changing the places that ask for
 * them too.
 */
const organismStyles = {
  productAttributeSheetStylesCreator,
  productPreviewSheetStylesCreator,
  productQuantitySelectorSheetStyleCreator,
  productSizeGuideStylesCreator,
  productSizeSelectorStylesCreator,
  RecommendationsCarouselBottomSheetStylesCreator,
};
const templates = {
  ProductDetailsDeliveryInformationTemplate,
  ProductDetailsSelectAddressTemplate,
};
const templateStyles = {
  productDetailsDeliveryInformationStylesCreator,
  productDetailsSelectAddressStylesCreator,
};

/**
 * Merges the entries into the registry's interfaces, so that the names are known to the type
 * checker. It has no effect at run time: a part also has to be in the object exported below.
 * Because the types come from `typeof` the constants, adding an entry to a constant is enough to
 * type it.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The constants are passed on under the same names as the groups they were typed for, so an entry
 * moved to another constant changes both its type and its place.
 */
export const productSheetsViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
