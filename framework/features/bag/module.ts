/*
 * Gathers the reducer, sagas, hook, screens and toggles of the bag into one FeatureModule. The
 * same objects serve twice: their types are merged into the shared registry, and their values are
 * handed over in bagModule. What is added to one of them is therefore typed and registered
 * together.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useRecommendationsAddToBag } from './hooks/useRecommendationsAddToBag';
import { shoppingCart } from './model/reducer';
import {
  addItemToShoppingCartSaga,
  addProductItemToCartSaga,
  addRecommendationItemToShoppingCartSaga,
} from './sagas/add';
import {
  applyBenefitsSaga,
  applyShoppingCartOfferSaga,
  removeBenefitsSaga,
} from './sagas/benefits';
import {
  applyShoppingCartCouponSaga,
  applyShoppingCartDiscountSaga,
  deleteShoppingCartCouponSaga,
  deleteShoppingCartDiscountSaga,
  getShoppingCartAppliedCouponSaga,
} from './sagas/coupons';
import { fetchFreeDeliveryDataSaga, getDeliveryInfoSaga } from './sagas/delivery';
import {
  moveOutOfStockItemsToFavoritesSaga,
  moveShoppingCartItemToFavoritesSaga,
} from './sagas/favourites';
import {
  fetchShoppingCartInfoIfNeededSaga,
  fetchShoppingCartInfoSaga,
  fetchShoppingCartSaga,
} from './sagas/fetch';
import {
  fetchShoppingCartDynamicPromoSaga,
  fetchShoppingCartPromotionsSaga,
} from './sagas/promotions';
import {
  bulkUpdateShoppingCartItemsQuantitySaga,
  updateShoppingCartItemQuantitySaga,
} from './sagas/quantity';
import * as recommendationSagas from './sagas/recommendations';
import { removeItemFromShoppingCartSaga } from './sagas/remove';
import {
  fetchShoppingCartItemDetailsSaga,
  replaceShoppingCartGiftCardItemSaga,
  replaceShoppingCartItemSaga,
} from './sagas/replace';
import { shoppingCartRootSaga } from './sagas/root';
import {
  checkIsShoppingCartLockedSaga,
  deleteOutOfStockItemsFromCartSaga,
  getShoppingCartStockInformationSaga,
} from './sagas/stock';
import { ShoppingCartCouponScreen } from './screens/ShoppingCartCouponScreen';
import { ShoppingCartDetailsScreen } from './screens/ShoppingCartDetailsScreen';
import { ShoppingCartScreen } from './screens/ShoppingCartScreen';
import { toggles } from './toggles';

/**
 * The shorthand makes the imported name the key, so renaming the import would also rename the key
 * in RootState.
 */
const reducers = { shoppingCart };

/**
 * The keys are the names that the Sagas interface offers, so a renamed saga changes its registry
 * name too. The spread takes in all that the recommendations file exports at run time, so a helper
 * exported there would become an entry as well. It comes first, so a saga named below would win
 * over one of the same name.
 */
const sagas = {
  ...recommendationSagas,
  addProductItemToCartSaga,
  addItemToShoppingCartSaga,
  addRecommendationItemToShoppingCartSaga,
  applyShoppingCartOfferSaga,
  removeBenefitsSaga,
  applyBenefitsSaga,
  applyShoppingCartCouponSaga,
  deleteShoppingCartCouponSaga,
  getShoppingCartAppliedCouponSaga,
  applyShoppingCartDiscountSaga,
  deleteShoppingCartDiscountSaga,
  getDeliveryInfoSaga,
  fetchFreeDeliveryDataSaga,
  moveShoppingCartItemToFavoritesSaga,
  moveOutOfStockItemsToFavoritesSaga,
  fetchShoppingCartSaga,
  fetchShoppingCartInfoSaga,
  fetchShoppingCartInfoIfNeededSaga,
  fetchShoppingCartDynamicPromoSaga,
  fetchShoppingCartPromotionsSaga,
  updateShoppingCartItemQuantitySaga,
  bulkUpdateShoppingCartItemsQuantitySaga,
  removeItemFromShoppingCartSaga,
  fetchShoppingCartItemDetailsSaga,
  replaceShoppingCartItemSaga,
  replaceShoppingCartGiftCardItemSaga,
  shoppingCartRootSaga,
  checkIsShoppingCartLockedSaga,
  getShoppingCartStockInformationSaga,
  deleteOutOfStockItemsFromCartSaga,
};
const hooks = { useRecommendationsAddToBag };

/**
 * Interfaces of the same name merge across declarations, so this adds the bag's entries to those
 * already in the registry. They have to stay interfaces, because type aliases do not merge.
 */
declare module '@framework/core/registry' {
  // The body is empty because the members come from the type of the object, which spares a second
  // list to keep in step.
  interface Hooks extends Entries<typeof hooks> {}
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

/**
 * Screens and toggles are passed on as they are, with no entry in the declarations above.
 */
export const bagModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  screens: { ShoppingCartScreen, ShoppingCartCouponScreen, ShoppingCartDetailsScreen },
  toggles,
};
