/*
 * Maps records, bag lines and list cards to the data that cart, gift card, promotion and product
 * detail requests need. Nothing is sent from here, and the inputs stay unchanged. Entries that
 * lack the code or id a request is built on are mostly filtered out, so a result can be shorter
 * than its input or empty.
 */
import type { ConfigurableItemOption } from '@framework/services/api/cart.types';
import type { ProductRecord, ProductReference } from '@framework/services/api/catalogue.types';
import { getProductVariant, getStyleProducts, getStyleRelatedProduct } from './record';
import type { PlpProduct } from './types';

export function prepareItemForAddingToCart({
  data,
  productCode,
  productVariantCode,
}: {
  data: ProductRecord;
  productCode?: string;
  productVariantCode?: string | null;
}): ConfigurableItemOption[] {
  // The variant is searched within this colour only. An unknown colour falls back to the record,
  // while an unknown variant leaves no attributes and so gives an empty list.
  const product = getStyleRelatedProduct(data, productCode);
  const attributes = getProductVariant(product, productVariantCode)?.variant_attributes ?? [];
  return attributes.flatMap(({ code, value }) => {
    // An attribute such as the season is no configurable option of the product, so it has no id
    // and is left out.
    const id = product.configurable_options?.find((option) => option.attribute_code === code)?.id;
    return id ? { option_id: id, option_value_id: value } : [];
  });
}

type GiftCardField = 'message' | `${'recipient' | 'sender'}_${'name' | 'email'}`;

interface GiftCardLine<Id> {
  item_id: Id;
  extension_attributes?: {
    egift_options?: Partial<Record<`hps_giftcard_${GiftCardField}`, string | null>> | null;
  };
}

export function prepareCardDataForAddingToCart<Id>({
  cardData,
  price,
  style,
}: {
  cardData: GiftCardLine<Id>;
  price: number | string;
  style: string;
}) {
  // An empty text becomes null as well, so a field left blank and a missing one look the same in
  // the result.
  const read = (field: GiftCardField) =>
    cardData.extension_attributes?.egift_options?.[`hps_giftcard_${field}`] || null;
  return {
    itemId: cardData.item_id,
    sku: style,
    amount: Number(price),
    message: read('message'),
    recipientEmail: read('recipient_email'),
    recipientName: read('recipient_name'),
    senderName: read('sender_name'),
    senderEmail: read('sender_email'),
  };
}

export const prepareProductCodesForRequest = (codes: string[]): ProductReference[] =>
  codes.map((product_code) => ({ product_code }));

/**
 * Covers the whole style, the record's own code first.
 */
export const prepareProductPromotionsRequestData = (record: ProductRecord) =>
  prepareProductCodesForRequest(getStyleProducts(record).map((product) => product.product_code));

/**
 * The gift flag can sit on the line or in its extension attributes, and either one excludes the
 * line from the promotions request.
 */
interface BagLine {
  is_free_gift?: boolean;
  extension_attributes?: { is_free_gift?: boolean };
  ordered_product?: { product_code?: string };
}

/**
 * A line without a product code adds nothing, because `flatMap` flattens the empty list away.
 */
export const prepareCartItemsPromotionsRequestData = (cartData: { cart?: { items?: BagLine[] } }) =>
  prepareProductCodesForRequest(
    (cartData.cart?.items ?? [])
      .filter((line) => !line.is_free_gift && !line.extension_attributes?.is_free_gift)
      .flatMap((line) => line.ordered_product?.product_code || []),
  );

/**
 * Cards without a style code are skipped, so positions in the result need not match those of the
 * cards.
 */
export const preparePlpProductDetailsRequest = (productData: { items: PlpProduct[] }) =>
  productData.items
    .filter((card) => card.styleCode)
    .map((card) => ({ style_code: card.styleCode, product_code: card.productCode }));
