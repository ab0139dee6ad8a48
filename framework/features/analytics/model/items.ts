/*
 * Turns the three product shapes of the app, from the details page, the product list and the bag,
 * into the one EcommerceItem that events carry. The builders share the helpers for description,
 * price and list, and differ in where they take the id, variant, stock and price from. Mixed
 * products go through a dispatcher that reads analyticsDataType. For a whole bag, the stored list
 * attributes are first lined up with its lines and then passed in.
 */
import type { CartItem } from '@framework/features/bag/model/types';
import type {
  PlpProduct,
  ProductDetailsModel,
  ProductPrice,
} from '@framework/features/catalogue/model/types';
import type { TagManagerAttributes } from '@framework/services/api/catalogue.types';

import { prepareAnalyticsItemCategories } from './itemCategories';
import type { ByProductKey, EcommerceItem, ItemListAttributes } from './types';

export const ANALYTICS_DEFAULT_BRAND = 'Vorn';

export type AnalyticsPdpProduct = Pick<
  ProductDetailsModel,
  'currentProductCode' | 'styleCode' | 'price' | 'external_attributes' | 'quantity'
>;

export interface ItemInput<Product> {
  product: Product;
  currency: string;
  variantCode?: string | null;
  listAttributes?: ItemListAttributes;
}

/**
 * A missing or empty brand becomes the default one, and a missing category adds no category fields
 * at all.
 */
const describe = ({ name, brand, category }: TagManagerAttributes = {}) => ({
  item_name: name,
  item_brand: brand || ANALYTICS_DEFAULT_BRAND,
  ...prepareAnalyticsItemCategories(category),
});

/**
 * With amount 100 and finalAmount 80 the price is 80, the discount 20 and discounted true. A
 * finalAmount above amount would make the discount negative, so a caller with uncertain prices has
 * to even them out first.
 */
const priceFields = ({
  amount = 0,
  finalAmount = 0,
}: Pick<ProductPrice, 'amount' | 'finalAmount'>) => ({
  price: finalAmount,
  discount: amount - finalAmount,
  discounted: amount > finalAmount,
});

/**
 * Both keys are present even without attributes, with undefined as their value.
 */
export const listFields = (attributes?: ItemListAttributes) => ({
  item_list_id: attributes?.itemListId,
  item_list_name: attributes?.itemListName,
});

export function createProductItemFromPdpProduct({
  product,
  currency,
  variantCode,
  listAttributes,
}: ItemInput<AnalyticsPdpProduct>): EcommerceItem {
  // The item is reported as in stock whatever the product says. A null variantCode becomes
  // undefined, and the sku falls back to the product code when there is no variant.
  return {
    item_id: product.currentProductCode,
    ...describe(product.external_attributes?.tag_manager_attributes),
    item_variant: variantCode ?? undefined,
    item_stock: true,
    ...priceFields(product.price),
    quantity: product.quantity ?? 1,
    currency,
    metadata: {
      style_code: product.styleCode,
      sku: variantCode || product.currentProductCode,
      original_price: product.price.amount,
    },
    ...listFields(listAttributes),
  };
}

export function createProductItemFromPlpProduct(
  product: PlpProduct,
  listAttributes?: ItemListAttributes,
): EcommerceItem {
  const amount = product.price ?? 0;
  // A finalPrice of 0 counts as missing, so price 50 with finalPrice 0 is reported as 50 without
  // discount. Math.max below covers the opposite gap: no price and finalPrice 30 gives amount 30
  // and discount 0, not -30.
  const finalAmount = product.finalPrice || amount;
  // The item carries no currency or variant, so the currency has to be set on the event itself, as
  // the product-list hook does for view_item_list.
  return {
    item_id: product.productCode,
    ...describe(product.tagManagerAttributes),
    item_stock: true,
    ...priceFields({ amount: Math.max(amount, finalAmount), finalAmount }),
    quantity: 1,
    metadata: {
      style_code: product.styleCode,
      sku: product.fullSku,
      original_price: product.price,
    },
    ...listFields(listAttributes),
  };
}

export function createProductItemFromCartItem({
  product,
  currency,
  variantCode,
  listAttributes,
}: ItemInput<CartItem>): EcommerceItem {
  const attributes = product.extension_attributes?.tag_manager_attributes;
  const isGiftCard = product.productType === 'giftCard';
  // A variant passed by the caller goes before the one in the line, and its presence also makes
  // item_stock true whatever the line's stock status.
  const variant = variantCode || product.currentProductVariantCode;
  // The value becomes part of the name: a card called 'Gift' with finalAmount 50 is reported as
  // 'Gift_50'. The category is replaced, while the brand is kept from the line.
  const giftCardAttributes = {
    ...attributes,
    name: `${attributes?.name ?? ''}_${product.price.finalAmount}`,
    category: 'eGift_Card',
  };
  // A gift card is identified by the itemId of its line and other products by their product code.
  return {
    item_id: isGiftCard ? String(product.itemId) : product.currentProductCode,
    ...describe(isGiftCard ? giftCardAttributes : attributes),
    item_stock: !!variantCode || product.stock.status === 'in-stock',
    item_variant: variant,
    ...priceFields(product.price),
    quantity: product.quantity,
    currency,
    metadata: { style_code: product.styleCode, sku: variant, original_price: product.price.amount },
    ...listFields(listAttributes),
  };
}

/**
 * Products without an analyticsDataType are accepted and give undefined, so callers have to handle
 * a missing item.
 */
export function tryCreateProductItemFromAnyProduct({
  product,
  ...input
}: ItemInput<PlpProduct | ProductDetailsModel | CartItem | { analyticsDataType?: undefined }>) {
  switch (product.analyticsDataType) {
    case 'plpProduct':
      // The list builder takes neither currency nor variantCode, so both are dropped here.
      return createProductItemFromPlpProduct(product, input.listAttributes);
    case 'pdpProduct':
      return createProductItemFromPdpProduct({ product, ...input });
    case 'cartItem':
      return createProductItemFromCartItem({ product, ...input });
    default:
      return undefined;
  }
}

/**
 * Attributes are read by index and must follow the order of products, as
 * prepareListAttributesArray returns them for the same lines. Where the array is shorter, the item
 * gets no list.
 */
export const prepareCartItemsForAnalytics = (
  currency: string,
  products: CartItem[],
  listAttributesArray: ItemListAttributes[] = [],
) =>
  products.map((product, index) =>
    createProductItemFromCartItem({
      product,
      currency,
      listAttributes: listAttributesArray[index],
    }),
  );

/**
 * The codes are joined without a separator, so '123' and '45' give '12345', the form that
 * idsToPreserve also uses.
 */
export const getProductKey = (
  line: Pick<CartItem, 'currentProductCode' | 'currentProductVariantCode'>,
) => line.currentProductCode + line.currentProductVariantCode;

/**
 * A line with nothing stored gets an empty object, which keeps the later entries at the index of
 * their lines.
 */
export const prepareListAttributesArray = (
  lines: CartItem[],
  attributes: ByProductKey<ItemListAttributes> = {},
) => lines.map((line) => attributes[getProductKey(line)] ?? {});

export const sumOf = <Item>(items: readonly Item[], valueOf: (item: Item) => number) =>
  items.reduce((sum, item) => sum + valueOf(item), 0);
