import type { OrderItem } from '@framework/features/orders/model/orderItems';

export const checkIfOrderItemHasPromo = (item: OrderItem) =>
  !!item.autoSelect && !!item.appliedRuleIdsWithDiscount;

/** Whether a change to `target` applies to `item`: the items of a promotion go back as one. */
export const goesWith = (target: OrderItem, item: OrderItem) =>
  checkIfOrderItemHasPromo(target)
    ? checkIfOrderItemHasPromo(item) &&
      item.appliedRuleIdsWithDiscount === target.appliedRuleIdsWithDiscount
    : item.itemId === target.itemId;

export const removeDeletedItemsFromList = <Item extends OrderItem>(
  list: Item[],
  deletedItem: OrderItem,
) => list.filter((item) => !goesWith(deletedItem, item));

export function splitByPromotion<Item extends OrderItem>(items: Item[]) {
  const groups: Record<string, Item[]> = {};
  for (const item of items.filter(checkIfOrderItemHasPromo))
    (groups[String(item.appliedRuleIdsWithDiscount)] ??= []).push(item);
  return {
    singles: items.filter((item) => !checkIfOrderItemHasPromo(item)),
    groups: Object.values(groups),
  };
}

/** eGift cards are neither returnable nor refused, and are in none of the lists. */
export function prepareReturnProducts(items: OrderItem[]) {
  const { singles, groups } = splitByPromotion(items);
  const isWhollyReturnable = (group: OrderItem[]) => group.every((item) => item.isReturnable);
  return {
    eligibleProducts: singles.filter((item) => item.isReturnable),
    promoEligibleProducts: groups.filter(isWhollyReturnable),
    ineligibleProducts: [
      ...singles.filter((item) => item.isReturnable === false),
      ...groups.filter((group) => !isWhollyReturnable(group)).flat(),
    ],
  };
}
