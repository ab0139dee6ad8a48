/*
 * Shapes ecommerce items and bag lines for Dynamic Yield. Both converters go through toDyCartLine,
 * so the two sources end in the same form with prices rounded alike.
 */
import type { CartItem } from '@framework/features/bag/model/types';

import type { DyAddToCartData, DyCartLine, EcommerceItem } from '../types';

/**
 * toFixed returns text, so the outer Number turns '12.50' back into 12.5. Undefined gives NaN,
 * while null gives 0.
 */
export const prepareDYAnalyticsPrice = (amount: unknown) => Number(Number(amount).toFixed(2));

export const toDyCartLine = (
  productId: string | undefined,
  quantity: number,
  price: unknown,
): DyCartLine => ({ productId, quantity, itemPrice: prepareDYAnalyticsPrice(price) });

export const prepareDYAnalyticsCartItemFromEcommerceProduct = (item: EcommerceItem) =>
  toDyCartLine(item.metadata.sku, item.quantity, item.price);

export const prepareDYAnalyticsCartItemFromShoppingCartItem = (line: CartItem) =>
  toDyCartLine(line.currentProductVariantCode, line.quantity, line.price.finalAmount);

/**
 * A missing total stays undefined, since rounding it would give NaN; a total of 0 is still
 * reported.
 */
export const prepareDYAddToCartEventData = ({
  productId,
  quantity,
  sizeItem,
  cartTotal,
  cartItems,
}: {
  productId?: string;
  quantity: number;
  sizeItem?: { attribute_name?: string } | null;
  cartTotal?: number;
  cartItems?: CartItem[];
}): DyAddToCartData => ({
  productId,
  quantity,
  size: sizeItem?.attribute_name ?? '',
  value: cartTotal === undefined ? undefined : prepareDYAnalyticsPrice(cartTotal),
  cart: cartItems?.map(prepareDYAnalyticsCartItemFromShoppingCartItem),
});
