import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { CartLine, OrderedProduct } from '@framework/services/api/cart.types';

export const isGiftCardLine = (line: Pick<CartLine, 'product_type'>) =>
  line.product_type === 'virtual';
export const isSimpleLine = (line: CartLine) => line.product_type === 'simple';
export const isFreeGiftLine = (line: CartLine) => Boolean(line.extension_attributes?.is_free_gift);

/**
 * Such a line is shown by what the cart itself says of it. Its product may have left the catalogue, or be missing
 * while the index is rebuilt; after a change, it is unknown until the bag is read again.
 */
export const lacksProduct = (line: CartLine) =>
  !isGiftCardLine(line) &&
  !isFreeGiftLine(line) &&
  !(line.ordered_product && (isSimpleLine(line) || line.ordered_variant));

export const getOrderedProduct = (line: CartLine): OrderedProduct =>
  line.ordered_product ?? {
    product_code: line.extension_attributes?.parent_product_sku ?? line.sku,
    style_code: '',
    name: line.name,
  };

export const getStockCode = (line: CartLine) =>
  (isSimpleLine(line) ? line.ordered_product : line.ordered_variant)?.product_code ?? line.sku;

export const getStockRecord = (line: CartLine) =>
  (isSimpleLine(line)
    ? line.ordered_product?.stock_level_aggregation
    : line.ordered_variant?.stock)?.[0];

export const getCartItemUniqueCode = (line: CartLine) =>
  isGiftCardLine(line)
    ? `${line.sku}${line.price}`
    : getOrderedProduct(line).product_code + line.sku;

export function prepareCartItemBasics(line: CartLine) {
  const product = getOrderedProduct(line);
  return {
    analyticsDataType: 'cartItem' as const,
    itemId: line.item_id,
    styleCode: product.style_code,
    currentProductCode: product.product_code,
    currentProductVariantCode: line.sku,
    name: decodeHTMLEntities(line.name ?? ''),
    quantity: line.quantity ?? 1,
    collectionLabels: [],
    extension_attributes: product.external_attributes,
    categorisation: product.categorisation,
    isClickAndCollectAvailable: false,
  };
}
