import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useProductDetailsAnalytics } from './hooks/analytics/useProductDetailsAnalytics';
import { useProductDetailsPerformanceMeasure } from './hooks/analytics/useProductDetailsPerformanceMeasure';
import * as bottomBarHooks from './hooks/bottomBar';
import * as informationHooks from './hooks/information';
import { useProductData } from './hooks/page/useProductData';
import * as preloadedHooks from './hooks/preloaded';
import * as presentationHooks from './hooks/presentation';
import * as recommendationHooks from './hooks/recommendations';
import * as returnsHooks from './hooks/returns';
import { useFreeGift } from './hooks/useFreeGift';
import { useProductDetailsAnimation } from './hooks/useProductDetailsAnimation';
import { useProductDetailsNavigation } from './hooks/useProductDetailsNavigation';
import { useProductDetailsQuantitySelector } from './hooks/useProductDetailsQuantitySelector';
import { DetailsHeader } from './organisms/DetailsHeader/DetailsHeader';
import { detailsHeaderStylesCreator } from './organisms/DetailsHeader/DetailsHeader.styles';
import { FreeGiftBottomSheet } from './organisms/FreeGiftBottomSheet';
import { freeGiftBottomSheetStylesCreator } from './organisms/FreeGiftBottomSheet.styles';
import { ProductDescriptionCard } from './organisms/ProductDescriptionCard';
import { productDescriptionCardStylesCreator } from './organisms/ProductDescriptionCard.styles';
import { ProductDetailAttributes } from './organisms/ProductDetailAttributes';
import { productDetailAttributesStylesCreator } from './organisms/ProductDetailAttributes.styles';
import { ProductDetailsCard } from './organisms/ProductDetailsCard';
import { productDetailsCardStylesCreator } from './organisms/ProductDetailsCard.styles';
import { ZoomImages } from './organisms/ZoomImages';
import { zoomImagesStylesCreator } from './organisms/ZoomImages.styles';
import { ProductDetailInfoTemplate } from './templates/ProductDetailInfoTemplate';
import { productDetailInfoStylesCreator } from './templates/ProductDetailInfoTemplate.styles';
import { ProductDetailTemplate } from './templates/ProductDetailTemplate/ProductDetailTemplate';
import { productDetailStylesCreator } from './templates/ProductDetailTemplate/ProductDetailTemplate.styles';

const hooks = {
  ...bottomBarHooks,
  ...informationHooks,
  ...preloadedHooks,
  ...presentationHooks,
  ...recommendationHooks,
  ...returnsHooks,
  useFreeGift,
  useProductData,
  useProductDetailsAnalytics,
  useProductDetailsAnimation,
  useProductDetailsNavigation,
  useProductDetailsPerformanceMeasure,
  useProductDetailsQuantitySelector,
};
const organisms = {
  DetailsHeader,
  FreeGiftBottomSheet,
  ProductDescriptionCard,
  ProductDetailAttributes,
  ProductDetailsCard,
  ZoomImages,
};
const organismStyles = {
  detailsHeaderStylesCreator,
  freeGiftBottomSheetStylesCreator,
  productDescriptionCardStylesCreator,
  productDetailAttributesStylesCreator,
  productDetailsCardStylesCreator,
  zoomImagesStylesCreator,
};
const templates = { ProductDetailInfoTemplate, ProductDetailTemplate };
const templateStyles = { productDetailInfoStylesCreator, productDetailStylesCreator };

declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const productDetailsViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
