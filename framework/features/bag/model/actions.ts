/*
 * Declares the Redux actions through which the bag is read and changed. Most come as a triple of
 * request, success and failure built from one type string; the first type argument is what the
 * request carries and the second what the success brings back. Hooks use the request creator
 * itself as the handle for loading, success and error, so a triple has to be kept together. The
 * plain actions at the end have no outcome of their own. A type string is not always the
 * constant's name in capitals, so look for the string when searching a log.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type {
  AppliedCoupon,
  BenefitsToRemove,
  BulkCartAnswer,
  CartData,
  CartDelivery,
  CartRemovalAnswer,
  CartLineReference,
  CartOffer,
  FreeDeliveryConfig,
  ItemDynamicPromotion,
  ShippingMethod,
} from '@framework/services/api/cart.types';
import type { ProductPromotionsEntry } from '@framework/services/api/catalogue.types';
import type {
  AddToCartPayload,
  CartItem,
  CartItemDetails,
  CartItemIdentity,
  CartRecommendation,
  QuantityChange,
  VariantChoice,
} from './types';

/**
 * Shared by both ways of adding an item. It returns the request's own payload with the answer, and
 * cartData can be null, so a reader must not count on the full bag.
 */
interface AddToCartResult {
  requestData: AddToCartPayload;
  shortCartData: CartData;
  cartData: CartData | null;
}

/**
 * Names one bag line, the variant it should have and a quantity. It serves both as a wish, in the
 * quantity requests, and as a finding, in the stock information.
 */
interface LineQuantity extends VariantChoice {
  itemId: number;
  quantity: number;
}

/**
 * Each field is optional, so one request can carry a coupon alone or all kinds of benefits
 * together.
 */
interface BenefitsChoice {
  coupon?: string;
  offer?: CartOffer | null;
  vouchers?: string[];
  /** These three first remove the coupon, the offer or the vouchers that are applied already. */
  bulkUpdateCoupon?: boolean;
  bulkUpdateOffer?: boolean;
  bulkUpdateVouchers?: boolean;
}

/**
 * The void in the payload type allows for a plain reload that needs none of the options.
 */
export const [fetchShoppingCartRequest, fetchShoppingCartSuccess, fetchShoppingCartFailure] =
  requestActions<
    {
      sharedCardData?: string;
      needToUpdateAppliedCoupon?: boolean;
      needToUpdateCrashlyticsUserData?: boolean;
    } | void,
    CartData
  >('FETCH_SHOPPING_CART');

/**
 * Brings the same type of answer as the full fetch but takes no options. Its own type string lets
 * loading and errors be followed apart from that fetch.
 */
export const [
  fetchShoppingCartInfoRequest,
  fetchShoppingCartInfoSuccess,
  fetchShoppingCartInfoFailure,
] = requestActions<void, CartData>('GET_SHOPPING_CART_INFO');

export const [
  addItemToShoppingCartRequest,
  addItemToShoppingCartSuccess,
  addItemToShoppingCartFailure,
] = requestActions<AddToCartPayload, AddToCartResult>('ADD_ITEM_TO_SHOPPING_CART');

/**
 * Has the same payload and result as the triple above, but another type. A reducer or listener
 * meant for every added item has to name both.
 */
export const [
  addRecommendationItemToShoppingCartRequest,
  addRecommendationItemToShoppingCartSuccess,
  addRecommendationItemToShoppingCartFailure,
] = requestActions<AddToCartPayload, AddToCartResult>('ADD_RECOMMENDATION_ITEM_TO_SHOPPING_CART');

export const [
  removeItemFromShoppingCartRequest,
  removeItemFromShoppingCartSuccess,
  removeItemFromShoppingCartFailure,
] = requestActions<{ itemId: number; productVariantCode: string }, CartRemovalAnswer>(
  'REMOVE_ITEM_FROM_SHOPPING_CART',
);

/**
 * The request names no lines. Which ones were removed has to be read from the answer, whose
 * entries are marked one by one as successful or not.
 */
export const [
  deleteOutOfStockItemsFromCartRequest,
  deleteOutOfStockItemsFromCartSuccess,
  deleteOutOfStockItemsFromCartFailure,
] = requestActions<void, BulkCartAnswer>('DELETE_OUT_OF_STOCK_ITEMS_FROM_CART');

export const [
  fetchShoppingCartItemDetailsRequest,
  fetchShoppingCartItemDetailsSuccess,
  fetchShoppingCartItemDetailsFailure,
] = requestActions<CartItemIdentity & { quantity: number }, CartItemDetails>(
  'FETCH_SHOPPING_CART_ITEM_DETAILS',
);

/**
 * The success repeats the choice beside the new bag, so a handler knows which line was replaced
 * without looking up the request.
 */
export const [
  replaceShoppingCartItemRequest,
  replaceShoppingCartItemSuccess,
  replaceShoppingCartItemFailure,
] = requestActions<VariantChoice, VariantChoice & { cartData: CartData }>(
  'REPLACE_SHOPPING_CART_ITEM',
);

/**
 * The style is the product code of the chosen design. The price may be text as well as a number,
 * so convert it before calculating with it.
 */
export const [
  replaceShoppingCartCardItemRequest,
  replaceShoppingCartCardItemSuccess,
  replaceShoppingCartCardItemFailure,
] = requestActions<{ itemId: number; price: number | string; style: string }, CartData>(
  'REPLACE_SHOPPING_CART_CARD_ITEM',
);

/**
 * The function after the type string picks the item id out of the payload. No other triple here
 * has one, as quantities of several lines can be changing at the same time.
 */
export const [
  updateShoppingCartItemQuantityRequest,
  updateShoppingCartItemQuantitySuccess,
  updateShoppingCartItemQuantityFailure,
] = requestActions<
  LineQuantity & QuantityChange & Pick<CartItem, 'productType'>,
  QuantityChange & { cartData: CartData }
>('UPDATE_SHOPPING_CART_ITEM_QUANTITY', ({ itemId }) => itemId);

export const [
  bulkUpdateShoppingCartItemsQuantityRequest,
  bulkUpdateShoppingCartItemsQuantitySuccess,
  bulkUpdateShoppingCartItemsQuantityFailure,
] = requestActions<{ items: LineQuantity[] }, BulkCartAnswer & { asked: LineQuantity[] }>(
  'BULK_UPDATE_SHOPPING_CART_ITEMS_QUANTITY',
);

export const [
  getShoppingCartStockInformationRequest,
  getShoppingCartStockInformationSuccess,
  getShoppingCartStockInformationFailure,
] = requestActions<
  void,
  {
    /**
     * If three lines are short and one of them has 2 pieces left, this list holds all three and
     * leftItems holds that one with quantity 2. The lists overlap, so don't add up their lengths.
     */
    outOfStockItems: CartLineReference[];
    /** Those of them that the shop still has some of, with that quantity. */
    leftItems: LineQuantity[];
    isEmptyCart: boolean;
  }
>('GET_SHOPPING_CART_STOCK_INFORMATION');

/**
 * The answer holds a list of ids even though the request names a single item.
 */
export const [
  moveShoppingCartItemToFavoritesRequest,
  moveShoppingCartItemToFavoritesSuccess,
  moveShoppingCartItemToFavoritesFailure,
] = requestActions<CartItemIdentity, CartRemovalAnswer & { cartItemsId: number[] }>(
  'FETCH_SHOPPING_CART_ITEM_FOR_FAVORITES',
);

/**
 * Takes whole bag lines rather than ids. The bulk answer can report success for some lines and not
 * for others, so don't drop all the lines on success.
 */
export const [
  moveOutOfStockItemsToFavoritesRequest,
  moveOutOfStockItemsToFavoritesSuccess,
  moveOutOfStockItemsToFavoritesFailure,
] = requestActions<{ shoppingItems: CartItem[] }, BulkCartAnswer>(
  'MOVE_OUT_OF_STOCK_ITEMS_TO_FAVORITES',
);

/**
 * The payload is the bare code. No answer type is declared, so a success handler cannot count on
 * finding new totals in it.
 */
export const [
  applyShoppingCartCouponRequest,
  applyShoppingCartCouponSuccess,
  applyShoppingCartCouponFailure,
] = requestActions<string>('APPLY_SHOPPING_CART_COUPON');

export const [
  deleteShoppingCartCouponRequest,
  deleteShoppingCartCouponSuccess,
  deleteShoppingCartCouponFailure,
] = requestActions('DELETE_SHOPPING_CART_COUPON');

/**
 * Null is a regular answer here and arrives as a success, not as a failure.
 */
export const [
  getShoppingCartAppliedCouponRequest,
  getShoppingCartAppliedCouponSuccess,
  getShoppingCartAppliedCouponFailure,
] = requestActions<void, AppliedCoupon | null>('GET_SHOPPING_CART_APPLIED_COUPON');

export const [
  applyShoppingCartDiscountRequest,
  applyShoppingCartDiscountSuccess,
  applyShoppingCartDiscountFailure,
] = requestActions<string>('APPLY_SHOPPING_CART_DISCOUNT');

export const [
  deleteShoppingCartDiscountRequest,
  deleteShoppingCartDiscountSuccess,
  deleteShoppingCartDiscountFailure,
] = requestActions('DELETE_SHOPPING_CART_DISCOUNT');

export const [
  applyShoppingCartOfferRequest,
  applyShoppingCartOfferSuccess,
  applyShoppingCartOfferFailure,
] = requestActions<CartOffer>('APPLY_SHOPPING_CART_OFFER');

/**
 * The success names the added codes instead of bringing a new bag.
 */
export const [applyBenefitsRequest, applyBenefitsSuccess, applyBenefitsFailure] = requestActions<
  BenefitsChoice,
  { addedCodes: string[] }
>('APPLY_BENEFITS');

export const [
  removeShoppingCartBenefitsRequest,
  removeShoppingCartBenefitsSuccess,
  removeShoppingCartBenefitsFailure,
] = requestActions<BenefitsToRemove>('REMOVE_SHOPPING_CART_BENEFITS');

export const [getDeliveryInfoRequest, getDeliveryInfoSuccess, getDeliveryInfoFailure] =
  requestActions<void, ShippingMethod[]>('GET_DELIVERY_INFO');

export const [
  fetchFreeDeliveryDataRequest,
  fetchFreeDeliveryDataSuccess,
  fetchFreeDeliveryDataFailure,
] = requestActions<void, FreeDeliveryConfig>('FETCH_FREE_DELIVERY_DATA');

/**
 * As with the triple below, null is a valid success, so a reader must be ready for a missing
 * recommendation block.
 */
export const [
  fetchRecentlyViewedShoppingCartRecommendationsRequest,
  fetchRecentlyViewedShoppingCartRecommendationsSuccess,
  fetchRecentlyViewedShoppingCartRecommendationsFailure,
] = requestActions<string[], CartRecommendation | null>(
  'FETCH_RECENTLY_VIEWED_SHOPPING_CART_RECOMMENDATIONS',
);

export const [
  fetchAlsoBoughtShoppingCartRecommendationsRequest,
  fetchAlsoBoughtShoppingCartRecommendationsSuccess,
  fetchAlsoBoughtShoppingCartRecommendationsFailure,
] = requestActions<string[], CartRecommendation | null>(
  'FETCH_ALSO_BOUGHT_SHOPPING_CART_RECOMMENDATIONS',
);

/**
 * Has no success or failure beside it, although its type string ends like that of a triple. Code
 * that waits for an outcome cannot wait for this one.
 */
export const fetchShoppingCartRecommendationsRequest = createAction(
  'FETCH_SHOPPING_CART_RECOMMENDATIONS_REQUEST',
);
export const setShoppingCartDynamicPromos = createAction<ItemDynamicPromotion[]>(
  'SET_SHOPPING_CAR_DYNAMIC_PROMO',
);
export const setShoppingCartPromotionsData = createAction<ProductPromotionsEntry[]>(
  'SET_SHOPPING_CART_PROMOTIONS_DATA',
);
/**
 * The payload may be undefined, and the delivery selectors can cope with a bag without delivery.
 */
export const setShoppingCartDelivery = createAction<CartDelivery | undefined>(
  'SET_SHOPPING_CART_DELIVERY',
);
/**
 * Null stands for having no tokens at all, while a present token can still come without a guest
 * token.
 */
export const setShoppingCartToken = createAction<{
  token: string;
  guestToken?: string | null;
} | null>('SET_SHOPPING_CART_TOKEN');
export const removeShoppingCart = createAction('REMOVE_SHOPPING_CART');
export const removeOutOfStockItems = createAction('REMOVE_OUT_OF_STOCK_ITEMS');
export const markThatInvalidItemsWasDeleted = createAction<boolean>(
  'MARK_THAT_INVALID_ITEMS_WAS_DELETED',
);

// Each of these two applies to all removals that can still be undone.
export const removeShoppingCartItemConfirm = createAction('REMOVE_SHOPPING_CART_ITEM_CONFIRM');
export const removeShoppingCartItemUndo = createAction('REMOVE_SHOPPING_CART_ITEM_UNDO');

/**
 * Takes one number and so concerns a single entry, unlike confirm and undo, which carry no
 * payload.
 */
export const removingItemFromDeletingQueue = createAction<number>(
  'REMOVING_ITEM_FROM_DELETING_QUEUE',
);
/**
 * Moves to the favorites are queued apart from deletions, so each queue needs its own action.
 */
export const removingItemFromMovingToFavoritesQueue = createAction<number>(
  'REMOVING_ITEM_FROM_MOVING_TO_FAVORITES_QUEUE',
);
