/*
 * Builds the analytics payloads for returning goods online and for cancelling such a return.
 * `itemFields` flattens the returned items into joined text columns, `isAnythingKept` compares the
 * order's quantities with the return, and the cancel payload puts both together with order and
 * payment data. The return payload is the cancel payload plus one flag, so a change to the cancel
 * fields reaches both.
 */
import type { CartItem } from '@framework/features/bag/model/types';
import { injectLocaleService } from '@framework/services/inject';

import { prepareProductItemCategoriesList } from '../itemCategories';
import { ANALYTICS_DEFAULT_BRAND } from '../items';

interface ReturnItem extends Pick<
  CartItem,
  'currentProductCode' | 'name' | 'currentProductVariantCode' | 'extension_attributes'
> {
  itemId: number | string;
  price: { amount?: number; finalAmount?: number };
  returnQuantity?: number | null;
  returnReason?: { id?: number | string; label?: string } | null;
}

type Quantities = Partial<
  Record<'qty_ordered' | 'qty_canceled' | 'qty_returned' | 'qty_refunded', number>
>;

interface ReturnInput {
  order: {
    number?: string;
    items?: { id?: number | string; totals?: Quantities }[];
    order_return?: readonly unknown[] | null;
  };
  transformedOrder: {
    paymentData?: { currency?: string; paymentMethod?: { type?: readonly string[] } };
  };
  returnItems: ReturnItem[];
  first_time_transaction: string;
}

function itemFields(items: ReturnItem[]) {
  // Turns one value per item into text joined by ' | '. Undefined and empty values are dropped,
  // while 0 and false survive because they become strings before the filter: quantities 2 and null
  // give '2 | 0'.
  const collect = (valueOf: (item: ReturnItem) => string | number | boolean | undefined) =>
    items
      .map((item) => String(valueOf(item) ?? ''))
      .filter(Boolean)
      .join(' | ');
  const attributesOf = (item: ReturnItem) => item.extension_attributes?.tag_manager_attributes;

  return {
    item_id: collect((item) => item.currentProductCode),
    item_name: collect((item) => item.name),
    item_variant: collect((item) => item.currentProductVariantCode),
    item_brand: collect((item) => attributesOf(item)?.brand || ANALYTICS_DEFAULT_BRAND),
    item_category: collect(
      (item) =>
        `return_${prepareProductItemCategoriesList(attributesOf(item)?.category).at(-1) ?? 'uncategorised'}`,
    ),
    discounted: collect(({ price: { amount = 0, finalAmount = 0 } }) => amount > finalAmount),
    price: collect((item) => item.price.finalAmount),
    quantity: collect((item) => item.returnQuantity ?? 0),
    reason: collect((item) => item.returnReason?.label || 0),
    reason_id: collect((item) => item.returnReason?.id || 0),
  };
}

/**
 * True when at least one order line keeps a unit. With 3 ordered, 1 cancelled and 1 in this
 * return, 1 is left, so the return is partial; returning 2 leaves 0. An order without items gives
 * false.
 */
const isAnythingKept = ({ order, returnItems }: ReturnInput) =>
  (order.items ?? []).some(({ id, totals = {} }) => {
    const { qty_ordered = 0, qty_canceled = 0, qty_returned = 0, qty_refunded = 0 } = totals;
    // Ids may be numbers on one side and strings on the other, so both are compared as text. A
    // line outside this return counts as 0.
    const returning =
      returnItems.find(({ itemId }) => String(itemId) === String(id))?.returnQuantity ?? 0;
    return qty_ordered - qty_canceled - qty_returned - qty_refunded - returning > 0;
  });

export function prepareOnlineReturnsCancelReturnGenericEventData(input: ReturnInput) {
  const { paymentData } = input.transformedOrder;
  const payment = (paymentData?.paymentMethod?.type ?? [])
    .map((code) => injectLocaleService().t(`orderDetails.${code}`))
    .join(', ');
  return {
    ...itemFields(input.returnItems),
    transaction_id: input.order.number,
    first_time_transaction: input.first_time_transaction,
    currency: paymentData?.currency,
    payment_type: payment,
    refund_method: payment,
    partial_return: isAnythingKept(input),
  };
}

/**
 * A null, absent or empty `order_return` counts as a first return.
 */
export const prepareOnlineReturnsGenericEventData = (input: ReturnInput) => ({
  ...prepareOnlineReturnsCancelReturnGenericEventData(input),
  first_time_return: !input.order.order_return?.length,
});
