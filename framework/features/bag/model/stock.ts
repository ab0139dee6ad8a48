/*
 * Turns the stock figures of bag lines into what the bag shows and changes. Two functions build
 * the CartItemStock of a line, one for products and one for gift cards, and the helpers at the end
 * judge a finished CartItem by it. In between, the answers to a stock check or a bulk delete
 * become references to lines, or new quantities for them.
 */
import {
  TervaloProductStockStatus,
  UIStockStatuses,
} from '@framework/features/catalogue/model/enums';
import { getStyleProducts } from '@framework/features/catalogue/model/record';
import type {
  BulkCartAnswer,
  CartLine,
  CartLineReference,
  StockAnswer,
} from '@framework/services/api/cart.types';
import type { StockEntry } from '@framework/services/api/catalogue.types';
import { getOrderedProduct, getStockCode, getStockRecord, lacksProduct } from './lines';
import type { CartItem, CartItemStock } from './types';

const { OUT_OF_STOCK } = TervaloProductStockStatus;

/**
 * A missing record has no quantity, which counts as 0, so it cannot serve even one piece. A record
 * marked out of stock serves nothing, whatever quantity it still carries.
 */
const canServe = (stock: StockEntry | undefined, quantity: number) =>
  stock?.stock_status !== OUT_OF_STOCK && (stock?.available_quantity ?? 0) >= quantity;

/** A line that asks for more than there is counts as in stock, because the bag screen lowers its quantity. */
function prepareStockType(line: CartLine, stock?: StockEntry): CartItemStock['status'] {
  if (lacksProduct(line) || canServe(stock, 1)) return UIStockStatuses.IN_STOCK;
  // Reached only when not one piece of the ordered variant can be had. Another variant must cover
  // the whole line: for a line of 3, a variant with 3 left gives PARTIALLY_OUT_OF_STOCK, one with
  // 2 left does not.
  const hasOtherChoice = getStyleProducts(getOrderedProduct(line))
    .flatMap((product) => product.variants ?? [])
    .some((variant) => canServe(variant.stock?.[0], line.quantity ?? 1));
  return hasOtherChoice ? UIStockStatuses.PARTIALLY_OUT_OF_STOCK : UIStockStatuses.OUT_OF_STOCK;
}

export function prepareStockData(line: CartLine, outOfStockCodes: string[] = []): CartItemStock {
  const stock = getStockRecord(line);
  // Checkout also refuses a line that only asks for more than there is.
  const isShort = canServe(stock, 1) && !canServe(stock, line.quantity ?? 1);
  // With 2 left and 5 wanted the line is short, so its reported code is ignored and it stays in
  // stock. With none left it is not short, and the report decides without a look at other
  // variants.
  const isReportedOut = !isShort && outOfStockCodes.includes(getStockCode(line));
  return {
    availableQuantity: stock?.available_quantity,
    maxQuantity: stock?.max_sale_qty,
    status: isReportedOut ? UIStockStatuses.OUT_OF_STOCK : prepareStockType(line, stock),
  };
}

/**
 * Both limits come from max_sale_qty here, and a card without a record counts as in stock, unlike
 * a product.
 */
export function prepareGiftCardStockData(line: CartLine): CartItemStock {
  const stock = line.ordered_product?.stock_level_aggregation?.[0];
  return {
    availableQuantity: stock?.max_sale_qty,
    maxQuantity: stock?.max_sale_qty,
    status:
      stock?.stock_status === OUT_OF_STOCK
        ? UIStockStatuses.OUT_OF_STOCK
        : UIStockStatuses.IN_STOCK,
  };
}

export const prepareOutOfStockItemsIds = (lines: StockAnswer[] = []): CartLineReference[] =>
  lines.flatMap((line) => {
    const {
      item_id,
      customer_desired_quantity: desired,
      actual_available_quantity: available,
    } = line;
    // The checks are on type and not on truth, because an available quantity of 0 is a real answer
    // that must pass.
    if (
      typeof item_id !== 'number' ||
      typeof desired !== 'number' ||
      typeof available !== 'number'
    ) {
      return [];
    }
    return desired > available || line.actual_stock_status === OUT_OF_STOCK ? { item_id } : [];
  });

export const withQuantity = (line: CartItem, quantity: number) => ({
  itemId: line.itemId,
  productCode: line.currentProductCode,
  productVariantCode: line.currentProductVariantCode,
  quantity,
});

/** The lines that asked the stock check for more than is left, with what she can have of them. */
export const prepareLeftQuantities = (items: CartItem[], stock: StockAnswer[] = []) =>
  stock.flatMap((answer) => {
    const { item_id, actual_stock_status, actual_available_quantity: left = 0 } = answer;
    const item = items.find(({ itemId }) => itemId === item_id);
    const isGone = left < 1 || actual_stock_status === OUT_OF_STOCK;
    // The single answer goes through the function above, so both share one test for a shortage.
    // Say 5 were asked for and 2 are left: a line that still holds 5 gets 2, one since lowered to
    // 1 keeps 1.
    if (!item || isGone || prepareOutOfStockItemsIds([answer]).length === 0) return [];
    // The bag may have been lowered while the answer was on its way.
    return withQuantity(item, Math.min(left, item.quantity));
  });

/** The lines that a bulk delete could not remove. */
export const prepareOutOfStockItems = ({ cart }: BulkCartAnswer): CartLineReference[] =>
  (cart?.items ?? []).flatMap(({ item_id, was_operation_successful }) =>
    item_id && was_operation_successful === false ? { item_id } : [],
  );

export const isItemInStock = ({ stock }: CartItem) => stock.status === UIStockStatuses.IN_STOCK;

/**
 * A limit that is not known counts as Infinity, so it never holds a line back; with 4 available
 * and at most 10 per sale the result is 4.
 */
export const getQuantityLimit = ({ stock }: CartItem) =>
  Math.min(stock.availableQuantity ?? Infinity, stock.maxQuantity ?? Infinity);

/**
 * Lines that are out of stock are left out, since lowering their quantity would not help.
 */
export const getItemsWithInsufficientQuantity = (items: CartItem[]) =>
  items.filter((item) => isItemInStock(item) && item.quantity > getQuantityLimit(item));
