export interface ShoppingCartRouteParams {
  /** The data of a shared bag's link, to be merged into this bag. */
  sharedCartData?: string;
  /** The link arrived while the bag was on screen. */
  shouldReloadData?: boolean;
  isPromoCodeAdded?: boolean;
  isBenefitsAdded?: boolean;
  promoError?: string;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    shoppingCart: ShoppingCartRouteParams | undefined;
  }
}
