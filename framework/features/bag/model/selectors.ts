/*
 * Reads the bag's state for the screens, in layers. At the bottom, field selectors return stored
 * values untouched. selectShoppingCartData then hides the lines being deleted or moved, and the
 * items, the count and the transformed bag are built on it, so a line disappears as soon as its
 * removal starts. Totals are not recalculated for hidden lines and change only with the answer.
 * The transformed bag in turn feeds the stock and free delivery selectors.
 */
import {
  selectAppCurrencyDigitalsAfterDot,
  selectProductConfiguration,
} from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectUserCurrency } from '@framework/core/user/selectors';
import type { CartLine } from '@framework/services/api/cart.types';
import { filterLines } from './changes';
import { prepareCartItemChoices } from './choices';
import { prepareShoppingCartData } from './items';
import { getFreeDeliveryThreshold, prepareFreeDeliveryProgress } from './prices';
import { isGiftCardLine } from './lines';

/**
 * Returns the stored reference itself, so a memoised selector built on it recomputes only when
 * that field changes.
 */
const field =
  <Name extends keyof RootState['shoppingCart']>(name: Name) =>
  (state: RootState) =>
    state.shoppingCart[name];

export const selectShoppingCartRawData = field('data');
export const selectShoppingCartShortRawData = field('shortData');
export const selectShoppingCartPromoCodeData = field('promoCode');
export const selectShoppingCartPromotionsData = field('promotionsData');
export const selectShoppingCartDynamicPromotions = field('dynamicPromotions');
export const selectShoppingCartItemDetails = field('itemDetails');
export const selectShoppingCartDeletingItems = field('deletingItems');
export const selectShoppingIsInvalidMarkersWasDeleted = field('invalidItemsWasDeleted');
export const selectOutOfStockShoppingCartItems = field('outOfStockItems');
export const selectOutOfStockProductSkus = field('outOfStockProductSkus');
export const selectAvailableShippingMethods = field('availableShippingMethods');
export const selectCartRecommendations = field('cartRecommendations');
export const selectFreeDeliveryConfig = field('freeDeliveryConfig');

/**
 * Counts deletions only; a line moving to favourites does not make this false.
 */
export const selectShoppingCartIsNotDeletingNow = (state: RootState) =>
  selectShoppingCartDeletingItems(state).length === 0;
export const selectShoppingCartToken = (state: RootState) =>
  state.shoppingCart.cartToken?.token ?? null;
export const selectShoppingGuestCartToken = (state: RootState) =>
  state.shoppingCart.cartToken?.guestToken ?? null;
export const selectShoppingCartCurrency = selectUserCurrency;

/** The cart without the lines that are on their way out of it. */
export const selectShoppingCartData = createSelector(
  [selectShoppingCartRawData, selectShoppingCartDeletingItems, field('movingToFavoritesItems')],
  (data, deleting, moving) => {
    const hidden = [...deleting, ...moving];
    // With nothing to hide, the same object is passed on, so selectors built on it do not
    // recompute. Returning its own input is also what the identity check would warn about, hence
    // the option below.
    if (!data.cart || hidden.length === 0) return data;
    return { ...data, cart: filterLines(data.cart, (line) => !hidden.includes(line.item_id)) };
  },
  { devModeChecks: { identityFunctionCheck: 'never' } },
);

/**
 * One shared array: a fresh one on each call would be a new reference and defeat memoisation.
 */
const NO_LINES: CartLine[] = [];

/** Nothing while the bag is unread. */
export function selectShoppingCartItems(state: RootState) {
  const { cart } = selectShoppingCartData(state);
  // Undefined means not read yet, while an empty list means read and without lines. Callers can
  // tell the two apart.
  return cart ? (cart.items ?? NO_LINES) : undefined;
}
export const selectShoppingCartItemsTotals = (state: RootState) =>
  selectShoppingCartData(state).totals;
export const selectShoppingCartId = (state: RootState) => selectShoppingCartData(state).cart?.id;
export const selectShoppingCartEGiftCardData = (state: RootState, itemId: number) =>
  selectShoppingCartItems(state)?.find((line) => isGiftCardLine(line) && line.item_id === itemId);

export const selectShoppingCartItemSkus = createSelector(
  [selectShoppingCartItems],
  (lines) => lines?.map((line) => line.sku) ?? [],
);

/**
 * The short cart is used only while the whole one is unread; a cart read as empty stays empty.
 */
export const selectShoppingCartItemsForAnalytics = createSelector(
  [selectShoppingCartItems, selectShoppingCartShortRawData],
  (lines, shortData) => lines ?? shortData?.cart.items ?? [],
);

export function selectShoppingCartItemsCount(state: RootState) {
  const { cart, totals } = selectShoppingCartData(state);
  // When the cart is unread, the lines listed in the totals are counted instead, so the number
  // survives an addition that brought no full cart.
  const lines: { quantity?: number | string }[] = (cart ?? totals)?.items ?? [];
  // Quantities may be text, and adding text would join digits: 2, '3' and a missing one must make
  // 6.
  return lines.reduce((count, { quantity = 1 }) => count + Number(quantity), 0);
}

/**
 * Gives null until both cart and totals are known. The parts are separate inputs, so the items are
 * rebuilt only when one of them changes.
 */
export const selectShoppingCartTransformedData = createSelector(
  [
    selectShoppingCartData,
    selectUserCurrency,
    selectShoppingCartPromotionsData,
    selectShoppingCartDynamicPromotions,
    selectOutOfStockProductSkus,
    selectProductConfiguration,
  ],
  (
    { cart, totals },
    userCurrency = '',
    promotionsData,
    dynamicPromotions,
    outOfStockProductSkus,
    configuration,
  ) =>
    cart &&
    totals &&
    prepareShoppingCartData(
      {
        shoppingCarRawData: { cart, totals },
        userCurrency,
        promotionsData,
        dynamicPromotions,
        outOfStockProductSkus,
      },
      configuration,
    ),
);

/**
 * Derived from the grouped items, so free gifts are left out. It follows the bag as it stands,
 * unlike the stored report of the stock check.
 */
export const selectCurrentOutOfStockShoppingCartItems = createSelector(
  [selectShoppingCartTransformedData],
  (bag) => bag?.itemsGroups.outOufStockItems.map(({ itemId }) => ({ item_id: itemId })) ?? [],
);

export const selectShoppingCartItemDetailsTransformedData = createSelector(
  [selectShoppingCartItemDetails, selectShoppingCartItemSkus, selectProductConfiguration],
  (details, skus, configuration) =>
    details.data ? prepareCartItemChoices(details, skus, configuration) : null,
);

export const selectFreeDeliveryData = createSelector(
  [selectFreeDeliveryConfig, selectShoppingCartTransformedData, selectAppCurrencyDigitalsAfterDot],
  (config, bag, decimals) => {
    if (!config) return null;
    // An unread bag counts as a total of 0: against a threshold of 20, that is 0 percent with 20
    // remaining.
    const { finalAmount = 0, currency = '' } = bag?.total.price ?? {};
    return {
      ...prepareFreeDeliveryProgress(finalAmount, getFreeDeliveryThreshold(config), decimals),
      currency,
    };
  },
);

const selectShoppingCartPromotionDiscounts = (state: RootState) =>
  selectShoppingCartRawData(state).cart?.promotion_discounts;

export const selectShoppingCartPromoCode = createSelector(
  [selectShoppingCartPromotionDiscounts, selectShoppingCartPromoCodeData],
  (discounts, coupon) => {
    if (!coupon) return null;
    const rule = String(coupon.details?.rule_id);
    // Rule ids are compared as text, since one side may be a number. If no discount matches, the
    // code is still shown, with an amount of 0.
    const discount = discounts?.find(({ rule_id }) => String(rule_id) === rule);
    return { code: coupon.code, amount: discount?.discount_amount?.base_amount ?? 0 };
  },
);

const selectCartExtras = (state: RootState) =>
  selectShoppingCartData(state).cart?.extension_attributes;

/**
 * Memoised because the result is a new object, which would otherwise differ on every read.
 */
export const selectShoppingCartAppliedBenefits = createSelector([selectCartExtras], (extras) => ({
  vouchers: extras?.applied_pdr_voucher_codes,
  offer: extras?.applied_pdr_offer_code,
}));

export function selectIsBenefitsInShoppingCartApplied(state: RootState) {
  const { offer, vouchers } = selectShoppingCartAppliedBenefits(state);
  // Any one of the three is enough; an empty list of vouchers does not count.
  return Boolean(offer || vouchers?.length || selectCartExtras(state)?.plendor_voucher_discount);
}

/**
 * The pair keeps its identity until one of the tokens changes.
 */
export const selectCartTokens = createSelector(
  [selectShoppingCartToken, selectShoppingGuestCartToken],
  (cartToken, guestCartToken) => ({ cartToken, guestCartToken }),
);
