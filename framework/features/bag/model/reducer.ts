/*
 * Keeps the bag's state and decides how each answer changes it. A full read replaces data, while
 * answers to quantity changes and removals are merged into the known cart, whose lines hold
 * product details worth keeping. When something is added and no full cart comes back, the cart
 * becomes null but the totals stay, so the bag can still be counted. Lines on their way out are
 * not cut from data at the request: their ids are queued, and the cart changes once the success
 * arrives. The stock check and checkout report shortages into separate fields.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import {
  removeAllOutOfStockProducts,
  removeOutOfStockProduct,
  saveOutOfStockProducts,
} from '@framework/features/checkout/model/actions';
import { addGiftCardToShoppingCartSuccess } from '@framework/features/egift/model/actions';
import type {
  AppliedCoupon,
  CartData,
  CartLineReference,
  CartRecord,
  FreeDeliveryConfig,
  ItemDynamicPromotion,
  ShippingMethod,
} from '@framework/services/api/cart.types';
import type { ProductPromotionsEntry } from '@framework/services/api/catalogue.types';
import * as actions from './actions';
import {
  filterLines,
  getLineIds,
  mergeQuantities,
  setQuantities,
  updateShoppingCartAfterBulkDelete,
} from './changes';
import { prepareOutOfStockItems } from './stock';
import type { CartItemDetails, CartRecommendation, StoredCartData } from './types';

interface ShoppingCartState {
  /**
   * A null cart means that the whole one has not been read; totals may be known all the same.
   */
  data: StoredCartData;
  /** A cart whose lines have no product details. It stands in for the whole one while that is not loaded. */
  shortData: CartData | null;
  promoCode: AppliedCoupon | null;
  promotionsData: ProductPromotionsEntry[] | null;
  dynamicPromotions: ItemDynamicPromotion[];
  itemDetails: CartItemDetails | Record<keyof CartItemDetails, null>;
  /** Reported by the stock check. */
  outOfStockItems: CartLineReference[];
  /** Reported by checkout. */
  outOfStockProductSkus: string[];
  availableShippingMethods: ShippingMethod[] | null;
  /** An eGift top-up is paid from a cart of its own. */
  cartToken: ReturnType<typeof actions.setShoppingCartToken>['payload'];
  invalidItemsWasDeleted: boolean;
  /**
   * Ids of lines on their way to favourites and, in the next field, of those being deleted. The
   * request adds an id, and success leaves it there: a separate queue action has to take it out,
   * or the line stays hidden.
   */
  movingToFavoritesItems: number[];
  deletingItems: number[];
  cartRecommendations: Record<'recentlyViewed' | 'alsoBought', CartRecommendation | null>;
  freeDeliveryConfig: FreeDeliveryConfig | null;
}

/**
 * removeShoppingCart returns this very object, and other cases reuse single fields of it. Immer
 * copies before it writes, so later pushes do not reach it.
 */
const initialState: ShoppingCartState = {
  data: { totals: null, cart: null },
  shortData: null,
  promoCode: null,
  promotionsData: null,
  dynamicPromotions: [],
  itemDetails: {
    data: null,
    currentProductCode: null,
    currentProductVariantCode: null,
    itemId: null,
    quantity: null,
  },
  outOfStockItems: [],
  outOfStockProductSkus: [],
  availableShippingMethods: null,
  cartToken: null,
  invalidItemsWasDeleted: false,
  movingToFavoritesItems: [],
  deletingItems: [],
  cartRecommendations: { recentlyViewed: null, alsoBought: null },
  freeDeliveryConfig: null,
};

/**
 * Makes a case that replaces one field whole with the payload, null included. The payload type is
 * tied to the field, so pairing an action with a field of another shape does not compile.
 */
const store =
  <Field extends keyof ShoppingCartState>(field: Field) =>
  (state: ShoppingCartState, { payload }: { payload: ShoppingCartState[Field] }) => {
    state[field] = payload;
  };

/**
 * Keeps the known lines with their product details and takes only the discounts and rule ids from
 * the answer, since losing a line can change which promotions apply. The remaining cart fields
 * stay as they were.
 */
const afterRemoval = (cart: CartRecord, keptIds: number[], answer: CartRecord): CartRecord => ({
  ...filterLines(cart, (line) => keptIds.includes(line.item_id)),
  promotion_discounts: answer.promotion_discounts,
  applied_rule_ids_with_discount: answer.applied_rule_ids_with_discount,
});

/** The cart names the applied code too, which is enough when the coupon itself cannot be read. */
function matchCoupon(known: AppliedCoupon | null, name?: string | number): AppliedCoupon | null {
  // No name at all says nothing about the coupon, so the known one stays.
  if (name === undefined) return known;
  const code = String(name);
  // Case is ignored: 'save10' from the cart matches a known 'SAVE10', and the coupon keeps the
  // details read for it. With no known coupon the comparison fails and the cart's code is used.
  if (code.toUpperCase() === known?.code.toUpperCase()) return known;
  return code ? { code } : null;
}

export const shoppingCart = createReducer(initialState, (builder) => {
  builder
    .addCase(actions.removeShoppingCart, () => initialState)
    .addCase(actions.fetchShoppingCartSuccess, (state, { payload }) => {
      state.data = payload;
      // A refetch keeps the coupon's details as long as the cart names the same code, and drops or
      // replaces them otherwise.
      state.promoCode = matchCoupon(state.promoCode, payload.totals.coupon_code);
    })
    .addCase(actions.replaceShoppingCartCardItemSuccess, store('data'))
    .addCase(actions.fetchShoppingCartItemDetailsSuccess, store('itemDetails'))
    .addCase(actions.setShoppingCartDynamicPromos, store('dynamicPromotions'))
    .addCase(actions.setShoppingCartPromotionsData, store('promotionsData'))
    .addCase(actions.getShoppingCartAppliedCouponSuccess, store('promoCode'))
    .addCase(actions.getDeliveryInfoSuccess, store('availableShippingMethods'))
    .addCase(actions.fetchFreeDeliveryDataSuccess, store('freeDeliveryConfig'))
    .addCase(actions.setShoppingCartToken, store('cartToken'))
    .addCase(actions.markThatInvalidItemsWasDeleted, store('invalidItemsWasDeleted'))
    .addCase(saveOutOfStockProducts, store('outOfStockProductSkus'))
    .addCase(actions.fetchShoppingCartInfoSuccess, (state, { payload }) => {
      state.shortData = payload;
      // Merged, not replaced, so totals known from a full read survive where the short answer
      // lacks them. The lines in data are left alone.
      state.data.totals = { ...state.data.totals, ...payload.totals };
    })
    .addCase(actions.setShoppingCartDelivery, ({ data: { cart } }, { payload }) => {
      // Even an equal one would draw the bag again.
      if (cart && !isDeepEqual(cart.delivery, payload)) cart.delivery = payload;
    })
    .addCase(addGiftCardToShoppingCartSuccess, (state, { payload }) => {
      // The answer brings totals but no lines, and the known lines lack the new card, so the cart
      // is marked unread.
      state.data = { cart: null, totals: { ...state.data.totals, ...payload } };
    })
    .addCase(actions.replaceShoppingCartItemSuccess, (state, { payload }) => {
      state.data = payload.cartData;
    })
    .addCase(actions.updateShoppingCartItemQuantitySuccess, (state, { payload: { cartData } }) => {
      const { cart } = state.data;
      // There are no known lines to patch, so the answer is ignored as a whole, shortData
      // included.
      if (!cart) return;
      state.shortData = cartData;
      // The answer decides which lines exist and how many pieces they have, while product details
      // come from the known cart. Totals are replaced outright.
      state.data = { cart: mergeQuantities(cart, cartData.cart), totals: cartData.totals };
    })
    .addCase(actions.bulkUpdateShoppingCartItemsQuantitySuccess, (state, { payload }) => {
      const { cart } = state.data;
      if (!cart) return;
      state.data = { cart: setQuantities(cart, payload), totals: payload.totals };
      // What checkout refused was the quantity.
      const lowered = payload.asked.map((line) => line.productVariantCode);
      // Lifts the report only for the SKUs whose quantity was asked for; the others stay reported.
      state.outOfStockProductSkus = state.outOfStockProductSkus.filter(
        (sku) => !lowered.includes(sku),
      );
    })
    .addCase(actions.removeItemFromShoppingCartRequest, (state, { payload }) => {
      // The line remains in data, so it can reappear if the removal fails and its id leaves the
      // queue.
      state.deletingItems.push(payload.itemId);
    })
    .addCase(actions.removeItemFromShoppingCartSuccess, (state, { payload }) => {
      const { cart, totals } = state.data;
      if (!cart || !totals) return;
      // Losing a line can end a coupon, so it is kept only if the answer still names one.
      if (!payload.totals?.coupon_code) state.promoCode = null;
      // Lines that the answer no longer lists go too, such as a gift that left together with its
      // product.
      state.data = {
        cart: afterRemoval(cart, getLineIds(payload.cart), payload.cart),
        totals: { ...totals, ...payload.totals },
      };
    })
    .addCase(actions.removingItemFromDeletingQueue, (state, { payload }) => {
      // Removes every copy of the id, even if it was queued twice.
      state.deletingItems = state.deletingItems.filter((id) => id !== payload);
    })
    .addCase(actions.moveShoppingCartItemToFavoritesRequest, (state, { payload }) => {
      state.movingToFavoritesItems.push(payload.itemId);
    })
    .addCase(actions.moveShoppingCartItemToFavoritesSuccess, (state, { payload }) => {
      const { cart } = state.data;
      // An unread cart stays null. Totals are replaced when the answer has them and kept when it
      // does not.
      state.data = {
        cart: cart && afterRemoval(cart, payload.cartItemsId, payload.cart),
        totals: payload.totals ?? state.data.totals,
      };
    })
    .addCase(actions.removingItemFromMovingToFavoritesQueue, (state, { payload }) => {
      state.movingToFavoritesItems = state.movingToFavoritesItems.filter((id) => id !== payload);
    })
    .addCase(actions.getShoppingCartStockInformationSuccess, (state, { payload }) => {
      state.outOfStockItems = payload.outOfStockItems;
    })
    .addCase(actions.removeOutOfStockItems, (state) => {
      state.outOfStockItems = [];
    })
    .addCase(removeAllOutOfStockProducts, (state) => {
      state.outOfStockProductSkus = initialState.outOfStockProductSkus;
    })
    .addCase(removeOutOfStockProduct, (state, { payload }) => {
      state.outOfStockProductSkus = state.outOfStockProductSkus.filter((sku) => sku !== payload);
    })
    .addCase(actions.fetchShoppingCartRecommendationsRequest, (state) => {
      // Both carousels are emptied at the request, so earlier suggestions do not linger. Each is
      // then filled by its own success, in either order.
      state.cartRecommendations = initialState.cartRecommendations;
    })
    .addCase(
      actions.fetchRecentlyViewedShoppingCartRecommendationsSuccess,
      (state, { payload }) => {
        state.cartRecommendations.recentlyViewed = payload;
      },
    )
    .addCase(actions.fetchAlsoBoughtShoppingCartRecommendationsSuccess, (state, { payload }) => {
      state.cartRecommendations.alsoBought = payload;
    })
    .addMatcher(
      isAnyOf(actions.deleteShoppingCartCouponSuccess, actions.deleteShoppingCartDiscountSuccess),
      (state) => {
        // Matchers run after the cases, and the builder requires all addCase calls to come before
        // them.
        state.promoCode = null;
      },
    )
    .addMatcher(
      isAnyOf(
        actions.addItemToShoppingCartSuccess,
        actions.addRecommendationItemToShoppingCartSuccess,
      ),
      (state, { payload: { shortCartData, cartData } }) => {
        state.shortData = shortCartData;
        // Without a full cart the old lines would miss the added item. The cart is therefore
        // marked unread, and shortData stands in until it is loaded.
        state.data = cartData ?? {
          cart: null,
          totals: { ...state.data.totals, ...shortCartData.totals },
        };
      },
    )
    .addMatcher(
      isAnyOf(
        actions.deleteOutOfStockItemsFromCartSuccess,
        actions.moveOutOfStockItemsToFavoritesSuccess,
      ),
      (state, { payload }) => {
        const { cart, totals } = state.data;
        // With the cart unread, the earlier stock report is left untouched as well.
        if (!cart || !totals) return;
        state.outOfStockItems = prepareOutOfStockItems(payload);
        state.data = updateShoppingCartAfterBulkDelete({ cart }, payload);
      },
    );
});
