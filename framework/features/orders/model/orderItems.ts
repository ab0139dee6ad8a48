/*
 * Converts raw order lines into items that extend the bag's item type, and into thumbnails.
 * prepareCompleteOrderItems sends each line to one of three builders: eGift card, free gift or
 * ordinary product. Each builder spreads prepareBasics first and then overrides the fields that
 * differ, so the position of the spreads matters. Prices come from the line's totals and the
 * currency from the order. pictureOf repeats the three-way choice for thumbnails without building
 * whole items.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { DEFAULT_CURRENCY } from '@framework/core/constants/market';
import { GIFT_CARD_PERSONALISATION_VALUES } from '@framework/core/constants/shopping';
import { withoutNoise } from '@framework/core/utils/numbers';
import { prepareShoppingCartSizeItem } from '@framework/features/bag/model/choices';
import type { CartItem, CartItemCardData } from '@framework/features/bag/model/types';
import { preparePictureItem } from '@framework/features/catalogue/model/colours';
import {
  prepareGiftCardUri,
  prepareSwatchImageFromMedia,
} from '@framework/features/catalogue/model/media';
import { prepareProductDetailsCollectionLabels } from '@framework/features/catalogue/model/record';
import type {
  OrderLine,
  OrderLineTotals,
  OrderRecord,
  ReturnOption,
} from '@framework/services/api/orders.types';
import { injectLocaleService } from '@framework/services/inject';
import { prepareEach } from '@framework/services/prepareEach';
import { sendCrashlyticsJsonParseError } from '@framework/services/sendCrashlyticsJsonParseError';

export interface OrderItem extends CartItem {
  totals: OrderLineTotals & { qty_ordered: number };
  isClickable?: boolean;
  isReturnable?: boolean;
  appliedRuleIdsWithDiscount?: string | null;
  autoSelect?: boolean;
}

export interface ReturnItem extends OrderItem {
  returnQuantity: number;
  returnReason?: ReturnOption;
}

export const kindOf = (line: OrderLine) =>
  line.ordered_product?.external_attributes?.tag_manager_attributes?.dimension2;

/**
 * A line that lacks its product or attributes has no kind, so it is treated as a free gift or an
 * ordinary product.
 */
export const isGiftCardOrderItem = (orderLine: OrderLine) => kindOf(orderLine) === 'virtual';

export const getOrderCurrency = (order: OrderRecord) =>
  order.currency?.order_currency_code || DEFAULT_CURRENCY;

/**
 * The order's rule ids and the names in its description are matched by position, so the index must
 * come from the order's list and not from the line's. With order ids '12,15', names 'Summer,
 * Bundle' and a line that has only '15', the one label is Bundle.
 */
function preparePromotionsLabels(line: OrderLine, order: OrderRecord) {
  const lineIds = line.applied_rule_ids ? line.applied_rule_ids.split(',') : [];
  const names = order.discount_description?.split(', ') ?? [];
  return (order.applied_rule_ids?.split(',') ?? []).flatMap((id, index) =>
    lineIds.includes(id) ? [{ label: names[index] }] : [],
  );
}

/**
 * The 1 holds only when the totals lack the key, because the later spread overrides it.
 */
const totalsOf = (line: OrderLine) => ({ qty_ordered: 1, ...line.totals });

/**
 * satisfies checks the fields against OrderItem yet keeps the narrower inferred type, so a builder
 * can read totals and currentProductVariantCode as present.
 */
const prepareBasics = (line: OrderLine) =>
  ({
    analyticsDataType: 'cartItem',
    itemId: line.id,
    name: line.name ?? '',
    styleCode: line.product_code,
    currentProductVariantCode: line.ordered_variant?.product_code ?? line.product_code,
    quantity: totalsOf(line).qty_ordered,
    totals: totalsOf(line),
    stock: { availableQuantity: 0, maxQuantity: 0, status: 'in-stock' },
    collectionLabels: [],
    extension_attributes: line.ordered_product?.external_attributes,
    categorisation: line.ordered_product?.categorisation,
    isClickAndCollectAvailable: false,
    freeGift: false,
  }) satisfies Partial<OrderItem>;

const preparePromotionRules = (line: OrderLine) => ({
  appliedRuleIdsWithDiscount: line.applied_rule_ids_with_discount,
  autoSelect: line.auto_select,
});

const findVariant = (line: OrderLine, code: string) =>
  line.ordered_product?.variants?.find((variant) => variant.product_code === code);

function swatchPictureOf(line: OrderLine) {
  const swatch = prepareSwatchImageFromMedia(line.ordered_product?.media);
  return swatch?.image_attributes?.renditions?.product_zoom_large ?? swatch?.base_url ?? '';
}

/**
 * For a 'simple' line the product itself carries the flag; for other kinds it is the variant with
 * the line's code. If that variant or its options are missing, the item is not returnable.
 */
function getCompleteOrderItemProductIsReturnable(line: OrderLine) {
  const sold =
    kindOf(line) === 'simple' ? line.ordered_product : findVariant(line, line.product_code);
  return !!sold?.fulfilment_options?.is_returnable;
}

/**
 * An amount of 200 and a final amount of 150 give 25 percent off. A missing or zero price gives 0,
 * which also avoids a division by zero. withoutNoise has to run before the floor, since flooring a
 * quotient a hair below 30 would give 29.
 */
function prepareCompleteOrderItemProduct(
  line: OrderLine,
  order: OrderRecord,
  productConfiguration: ProductConfiguration,
): OrderItem {
  const basics = prepareBasics(line);
  const product = line.ordered_product;
  const { original_price: amount, price_incl_tax: finalAmount } = basics.totals;
  const productVariantCode = basics.currentProductVariantCode;

  return {
    ...basics,
    ...preparePromotionRules(line),
    productType: 'product',
    currentProductCode: product?.product_code ?? line.product_code,
    price: {
      amount,
      finalAmount,
      currency: getOrderCurrency(order),
      percentOff:
        amount && finalAmount
          ? Math.floor(withoutNoise(((amount - finalAmount) * 100) / amount))
          : 0,
      promotions: preparePromotionsLabels(line, order),
    },
    collectionLabels: prepareProductDetailsCollectionLabels(product?.dynamic_attributes),
    styleRelatedProductsItem: preparePictureItem(swatchPictureOf(line), {
      type: product?.swatch_configuration?.type,
      attribute_name:
        product?.option_attributes?.find(({ code }) => code === 'color_label' || code === 'color')
          ?.value ?? '',
      productCode: product?.product_code,
    }),
    sizeItem: prepareShoppingCartSizeItem({
      variant: findVariant(line, productVariantCode),
      productVariantCode,
      productConfiguration,
      isReadonly: true,
    }),
    isClickable: !!product?.media && !!product.swatch_configuration,
    isReturnable: getCompleteOrderItemProductIsReturnable(line),
  };
}

/**
 * The quantity is 1 whatever the line's totals say, and amount and final amount are equal, so no
 * discount appears. The extension attributes are replaced by the bare name, which drops the
 * product attributes set by prepareBasics.
 */
function prepareCompleteOrderItemGift(line: OrderLine, order: OrderRecord): OrderItem {
  const picture = line.extension_attributes?.image_url ?? '';
  const amount = line.totals?.original_price;
  return {
    ...prepareBasics(line),
    ...preparePromotionRules(line),
    productType: 'simple',
    freeGift: true,
    currentProductCode: line.product_code,
    quantity: 1,
    stock: { availableQuantity: 1, maxQuantity: 1, status: 'in-stock' },
    price: {
      amount,
      finalAmount: amount,
      currency: getOrderCurrency(order),
      percentOff: 0,
      promotions: [],
    },
    styleRelatedProductsItem: preparePictureItem(picture, { productCode: line.product_code }),
    extension_attributes: { tag_manager_attributes: { name: line.name } },
    categorisation: [],
    swatchImageForPDP: picture,
    dynamicPromotion: null,
    isOnlyOneVariantAndSize: true,
    isReturnable: false,
  };
}

/**
 * Recipient data sits as JSON text in the first product option. With no options '{}' is parsed and
 * gives empty strings with the forMe value, whereas broken JSON is reported and leaves the card
 * without data. A non-empty message is what makes the card a gift.
 */
function prepareCompleteOrderGiftCardData(
  line: OrderLine,
  order: OrderRecord,
): CartItemCardData | undefined {
  const { gift, forMe } = GIFT_CARD_PERSONALISATION_VALUES;
  try {
    const options: Partial<Record<string, string>> = JSON.parse(line.product_options?.[0] ?? '{}');
    return {
      email: options.hps_giftcard_recipient_email ?? '',
      name: options.hps_giftcard_recipient_name ?? '',
      cardNumber: String(order.extension_attributes?.top_up_card_number ?? ''),
      personalisationOption: options.hps_giftcard_message ? gift : forMe,
    };
  } catch (error) {
    sendCrashlyticsJsonParseError(error);
    return undefined;
  }
}

const prepareCardStyleRelatedProductsItem = ({ ordered_product: product }: OrderLine) =>
  preparePictureItem(prepareGiftCardUri(product?.media), {
    attribute_title: product?.product_code ?? '',
    attribute_name: product?.name ?? '',
    productCode: product?.name,
  });

/**
 * The name is a translated title common to all cards, so the line's own name goes into
 * currentProductCode. Unlike products, cards take their price pair from base_price and price, and
 * percentOff stays 0 even if the two differ.
 */
function prepareCompleteOrderItemCard(line: OrderLine, order: OrderRecord): OrderItem {
  return {
    ...prepareBasics(line),
    productType: 'giftCard',
    name: injectLocaleService().t('eGiftCard.title'),
    currentProductCode: line.name ?? '',
    currentProductVariantCode: line.product_code,
    price: {
      amount: line.totals?.base_price,
      finalAmount: line.totals?.price,
      currency: getOrderCurrency(order),
      percentOff: 0,
      promotions: preparePromotionsLabels(line, order),
    },
    styleRelatedProductsItem: prepareCardStyleRelatedProductsItem(line),
    cardData: prepareCompleteOrderGiftCardData(line, order),
  };
}

export const prepareCompleteOrderItems = (
  order: OrderRecord,
  productConfiguration: ProductConfiguration,
) =>
  prepareEach(order.items, (line) => {
    // The card test comes first, so a card that is also flagged as a free gift is still built as a
    // card.
    if (isGiftCardOrderItem(line)) return prepareCompleteOrderItemCard(line, order);
    return line.extension_attributes?.is_free_gift
      ? prepareCompleteOrderItemGift(line, order)
      : prepareCompleteOrderItemProduct(line, order, productConfiguration);
  });

/**
 * These tests must keep the order used in prepareCompleteOrderItems, or a line could show one
 * picture as a thumbnail and another in its item.
 */
function pictureOf(line: OrderLine) {
  if (isGiftCardOrderItem(line)) return prepareGiftCardUri(line.ordered_product?.media);
  if (line.extension_attributes?.is_free_gift) return line.extension_attributes.image_url ?? '';
  return swatchPictureOf(line);
}

export interface OrderThumbnail {
  id: string;
  source: { uri: string };
}

/**
 * Ids are positions, so repeated products stay distinct, but an id is unique only within its own
 * order.
 */
export const prepareOrderSummary = (lines: OrderLine[]): OrderThumbnail[] =>
  lines.map((line, index) => ({ id: String(index), source: { uri: pictureOf(line) } }));
