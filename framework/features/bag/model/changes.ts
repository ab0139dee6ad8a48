import type {
  BulkCartAnswer,
  CartData,
  CartLine,
  CartRecord,
} from '@framework/services/api/cart.types';
import { getCartItemUniqueCode } from './lines';
import type { StoredCartData } from './types';

export const getLineIds = (cart: CartRecord) => (cart.items ?? []).map((line) => line.item_id);

/** New lines can be a gift that a new quantity has earned, or an item that was added on another phone. */
export const hasNewLines = (cart: CartRecord, known: CartRecord | null) => {
  const knownIds = known ? getLineIds(known) : [];
  return getLineIds(cart).some((id) => !knownIds.includes(id));
};

export const filterLines = (cart: CartRecord, isKept: (line: CartLine) => boolean): CartRecord => ({
  ...cart,
  items: (cart.items ?? []).filter(isKept),
});

const wasChanged = (answer: BulkCartAnswer, line: CartLine) =>
  answer.cart?.items?.some(
    (entry) => entry.item_id === line.item_id && entry.was_operation_successful,
  );

export const updateShoppingCartAfterBulkDelete = (
  { cart }: Pick<CartData, 'cart'>,
  answer: BulkCartAnswer,
): CartData => ({
  cart: filterLines(cart, (line) => !wasChanged(answer, line)),
  totals: answer.totals,
});

/** The answer to a changed quantity has no product details, so the known lines are patched, not replaced. */
export function mergeQuantities(cart: CartRecord, answer: CartRecord): CartRecord {
  const knownIds = getLineIds(cart);
  const patched = (cart.items ?? []).flatMap((line) => {
    const fresh = answer.items?.find(({ item_id }) => item_id === line.item_id);
    if (!fresh) return [];
    return { ...line, price: fresh.price, quantity: fresh.quantity, quote_id: fresh.quote_id };
  });
  // A new line without a code cannot be shown before the bag is read again.
  const added = (answer.items ?? []).filter(
    ({ item_id, sku }) => sku && !knownIds.includes(item_id),
  );
  return {
    ...cart,
    items: [...patched, ...added],
    promotion_discounts: answer.promotion_discounts,
    applied_rule_ids_with_discount: answer.applied_rule_ids_with_discount,
  };
}

/** The answer to a bulk change names no quantities, so each line takes the one that was asked for. */
export const setQuantities = (
  cart: CartRecord,
  answer: BulkCartAnswer & { asked: { itemId: number; quantity: number }[] },
): CartRecord => ({
  ...cart,
  items: cart.items?.map((line) => {
    const change = answer.asked.find(({ itemId }) => itemId === line.item_id);
    return change && wasChanged(answer, line) ? { ...line, quantity: change.quantity } : line;
  }),
});

/** The back end appends a replaced line; the shopper expects it where it was. */
export function sortCartItemsAfterReplace({
  currentCartData,
  newCartData,
  replacedItemCode,
  newItemCode,
}: {
  currentCartData: StoredCartData;
  newCartData: CartData;
  replacedItemCode: string;
  newItemCode: string;
}): CartData {
  const oldCodes = currentCartData.cart?.items?.map(getCartItemUniqueCode) ?? [];
  const replacedAt = oldCodes.indexOf(replacedItemCode);
  const lines = newCartData.cart.items;
  if (!lines || replacedAt < 0) return newCartData;

  const placeOf = (line: CartLine) => {
    const code = getCartItemUniqueCode(line);
    return code !== newItemCode && oldCodes.includes(code) ? oldCodes.indexOf(code) : replacedAt;
  };
  const items = [...lines].sort((a, b) => placeOf(a) - placeOf(b));
  return { ...newCartData, cart: { ...newCartData.cart, items } };
}
