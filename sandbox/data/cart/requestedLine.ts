/*
 * Turns the body of a line request into a line without an id, or refuses it when the product, size
 * or eGift amount does not fit. The quantity passes through as it came; commit in lines.ts checks
 * it.
 */
import type { CartLineRequest } from '@framework/services/api/cart.types';

import { invalid, refuse } from '../../http/errors.ts';
import { findSellable } from '../catalogue/products.ts';
import type { Market } from '../markets.ts';
import { acceptAmount, findGiftCardDesign } from './giftCardDesigns.ts';
import type { NewLine } from './lines.ts';

const unknownProduct = () => refuse(404, 'ERROR_PRODUCT_NOT_FOUND', 'No product has this code');

function giftCardLine(body: CartLineRequest, market: Market): NewLine {
  const design = findGiftCardDesign(body.parent_product_sku) ?? unknownProduct();
  // The amount is split off so that it is stored once, as the checked number, while the options
  // keep the rest.
  const { hps_custom_giftcard_amount: typed, ...options } =
    body.product_option?.extension_attributes.hps_giftcard_item_option ??
    invalid('The body lacks hps_giftcard_item_option');
  const amount = acceptAmount(design, typed, market);
  return {
    productCode: design.code,
    sku: design.code,
    quantity: body.quantity,
    giftCard: { amount, options },
  };
}

export function requestedLine(body: CartLineRequest, market: Market): NewLine {
  if (body.product_type === 'virtual') return giftCardLine(body, market);
  const sku = body.child_product_sku ?? '';
  const { product, variant } = findSellable(sku) ?? unknownProduct();
  if (product.code !== body.parent_product_sku)
    invalid(`${sku} is no variant of ${body.parent_product_sku}`);
  // findSellable can match a product without a variant, which is enough only for a simple one.
  if (!variant && !product.isSimple) invalid(`${sku} needs a size`);
  return { productCode: product.code, sku, quantity: body.quantity };
}
