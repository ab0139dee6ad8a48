/*
 * Builds request bodies from cart lines, totals and addresses. The codes come from the shared line
 * helpers, so a line whose product is unknown can still be asked about by the codes the cart
 * itself holds.
 */
import { pickAddressMainProperties } from '@framework/features/checkout/model/addresses';
import type {
  CartAddress,
  CartLine,
  CartRemovalAnswer,
  DynamicPromotionsRequest,
  StockQuestion,
} from '@framework/services/api/cart.types';
import { getOrderedProduct, getStockCode, isFreeGiftLine, isGiftCardLine } from './lines';

function prepareStockRequestLine(line: CartLine): StockQuestion {
  const { item_id, quantity = 1, sku, product_type } = line;
  // A gift card has no parent product, so its SKU serves as both parent and child.
  const isGiftCard = isGiftCardLine(line);
  // The type is sent for virtual and simple lines only; for others the key is left out entirely,
  // not set to undefined.
  return {
    customer_desired_quantity: quantity,
    item_id,
    parent_product_sku: isGiftCard ? sku : getOrderedProduct(line).product_code,
    child_product_sku: isGiftCard ? sku : getStockCode(line),
    ...((product_type === 'virtual' || product_type === 'simple') && { product_type }),
  };
}

/**
 * Free gifts are not asked about, so the answer cannot report one as short.
 */
export const prepareShoppingCartItemsToGetStockInformation = (lines: CartLine[]) =>
  lines.filter((line) => !isFreeGiftLine(line)).map(prepareStockRequestLine);

export const prepareDynamicPromotionsRequestData = ({
  cart,
  totals,
}: CartRemovalAnswer): DynamicPromotionsRequest => ({
  subtotal: totals?.subtotal ?? 0,
  applied_rules: cart.applied_rule_ids ?? '',
  items: (cart.items ?? []).map(({ sku, quantity, price }) => ({ sku, quantity, price })),
});

export const prepareShippingMethodRequestBodyFromUserAddresses = (
  countryCode: string,
  address: CartAddress | null,
): CartAddress => (address ? pickAddressMainProperties(address) : { country_id: countryCode });

/**
 * The request takes a list of products, hence one entry in an array.
 */
export function prepareProductListByIdPayloadFromCartItem(line: CartLine) {
  const { style_code, product_code } = getOrderedProduct(line);
  return [{ style_code, product_code }];
}
