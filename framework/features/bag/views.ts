/*
 * Gathers the bag's hooks, organisms, templates and style creators into plain objects and
 * publishes them twice: to the compiler, by extending the registry's interfaces, and at run time,
 * as bagViews. Both come from the same constants, so a member added to one of these objects gets
 * its type and its registration together. Other code then asks for a member by its name, as the
 * variant sheet does with useOrganism and useTemplateStyles.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useShoppingCartAnalytics } from './hooks/analytics/useShoppingCartAnalytics';
import { useShoppingCartErrorAnalytics } from './hooks/analytics/useShoppingCartErrorAnalytics';
import { useShoppingCartPerformanceMeasure } from './hooks/analytics/useShoppingCartPerformanceMeasure';
import * as couponHooks from './hooks/coupon';
import * as recommendationHooks from './hooks/recommendations';
import { useShoppingCartData } from './hooks/screen/useShoppingCartData';
import { useDeleteShoppingCart } from './hooks/useDeleteShoppingCart';
import { useEmptyShoppingCartData } from './hooks/useEmptyShoppingCartData';
import { useFreeDeliveryLogic } from './hooks/useFreeDeliveryLogic';
import { useShoppingCartDetailsData } from './hooks/useShoppingCartDetailsData';
import { useShoppingCartReloadLogic } from './hooks/useShoppingCartReloadLogic';
import { useShoppingCartSharedData } from './hooks/useShoppingCartSharedData';
import { useShoppingCartSizeGuide } from './hooks/useShoppingCartSizeGuide';
import { FilledShoppingCart } from './organisms/FilledShoppingCart/FilledShoppingCart';
import { filledShoppingCartStylesCreator } from './organisms/FilledShoppingCart/FilledShoppingCart.styles';
import { FreeDeliveryBar } from './organisms/FreeDeliveryBar';
import { freeDeliveryBarStylesCreator } from './organisms/FreeDeliveryBar.styles';
import { ProductCardCart } from './organisms/ProductCardCart/ProductCardCart';
import { productCardCartStylesCreator } from './organisms/ProductCardCart/ProductCardCart.styles';
import { ShoppingCartBottomBar } from './organisms/ShoppingCartBottomBar';
import { shoppingCartBottomBarStyleCreator } from './organisms/ShoppingCartBottomBar.styles';
import { ShoppingCartItemBottomSheetColorSizeSelector } from './organisms/ShoppingCartItemBottomSheetColorSizeSelector';
import { shoppingCartItemBottomSheetColorSizeSelectorStyleCreator } from './organisms/ShoppingCartItemBottomSheetColorSizeSelector.styles';
import { ShoppingCartPromoCode } from './organisms/ShoppingCartPromoCode';
import { ShoppingCartRecommendations } from './organisms/ShoppingCartRecommendations';
import { shoppingCartRecommendationsStylesCreator } from './organisms/ShoppingCartRecommendations.styles';
import { EmptyShoppingCartTemplate } from './templates/EmptyShoppingCartTemplate';
import { emptyShoppingCartStylesCreator } from './templates/EmptyShoppingCartTemplate.styles';
import { ShoppingCartCouponTemplate } from './templates/ShoppingCartCouponTemplate';
import { shoppingCartCouponTemplateStylesCreator } from './templates/ShoppingCartCouponTemplate.styles';
import { ShoppingCartDetailsTemplate } from './templates/ShoppingCartDetailsTemplate';
import { shoppingCartDetailsStylesCreator } from './templates/ShoppingCartDetailsTemplate.styles';
import { ShoppingCartTemplate } from './templates/ShoppingCartTemplate/ShoppingCartTemplate';
import { shoppingCartStylesCreator } from './templates/ShoppingCartTemplate/ShoppingCartTemplate.styles';
import { useShoppingCartGiftCardData } from './hooks/useShoppingCartGiftCardData';

/**
 * The two spreads register whatever their modules export, under the exported names, so anything
 * newly exported there ends up in the registry too. Where names collide, the later entry wins: a
 * recommendation hook replaces a coupon hook, and the hooks listed after the spreads replace both.
 */
const hooks = {
  useShoppingCartGiftCardData,
  ...couponHooks,
  ...recommendationHooks,
  useDeleteShoppingCart,
  useEmptyShoppingCartData,
  useFreeDeliveryLogic,
  useShoppingCartAnalytics,
  useShoppingCartData,
  useShoppingCartDetailsData,
  useShoppingCartErrorAnalytics,
  useShoppingCartPerformanceMeasure,
  useShoppingCartReloadLogic,
  useShoppingCartSharedData,
  useShoppingCartSizeGuide,
};
/**
 * The shorthand makes each component's name its lookup key, so renaming an import here also
 * changes the string that callers must pass.
 */
const organisms = {
  FilledShoppingCart,
  FreeDeliveryBar,
  ProductCardCart,
  ShoppingCartBottomBar,
  ShoppingCartItemBottomSheetColorSizeSelector,
  ShoppingCartPromoCode,
  ShoppingCartRecommendations,
};
/**
 * ShoppingCartPromoCode is the one organism without an entry. The endings differ, StylesCreator in
 * some and StyleCreator in others, and lookups by string must copy them exactly.
 */
const organismStyles = {
  filledShoppingCartStylesCreator,
  freeDeliveryBarStylesCreator,
  productCardCartStylesCreator,
  shoppingCartBottomBarStyleCreator,
  shoppingCartItemBottomSheetColorSizeSelectorStyleCreator,
  shoppingCartRecommendationsStylesCreator,
};
const templates = {
  EmptyShoppingCartTemplate,
  ShoppingCartCouponTemplate,
  ShoppingCartDetailsTemplate,
  ShoppingCartTemplate,
};
/**
 * The variant sheet also reads shoppingCartStylesCreator through useTemplateStyles, so a change to
 * those styles reaches further than the template itself.
 */
const templateStyles = {
  emptyShoppingCartStylesCreator,
  shoppingCartCouponTemplateStylesCreator,
  shoppingCartDetailsStylesCreator,
  shoppingCartStylesCreator,
};

/**
 * Interfaces of the same name merge, so these declarations add to the registry's own instead of
 * replacing them. This is how an expression such as Hooks['useDeleteShoppingCart'] in the
 * template's props finds its type.
 */
declare module '@framework/core/registry' {
  // The body can stay empty because the members arrive through extends. A type alias could not be
  // reopened like this.
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * A new kind of view needs an entry here for run time and an interface above for its type; with
 * only one of the two, types and registry drift apart.
 */
export const bagViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
