/*
 * Builds the choices that a product offers, such as colours, scents or sizes, all in one item
 * shape so that they can be shown alike. Full records are split into two paths: style products
 * become colours, while simple and beauty products become text choices. Gift cards, lines with
 * only a picture and swatches of a card that is still loading have builders of their own, which
 * fill in what little is known.
 */
import { BEAUTY_PRODUCT } from '@framework/core/constants/catalogue';
import type { ProductRecord } from '@framework/services/api/catalogue.types';
import { prepareSwatchImageFromMedia } from './media';
import {
  getAttributeText,
  getBeautyProducts,
  getProductVariant,
  getStyleProducts,
  isProductNotInStock,
  isSimpleProductType,
} from './record';
import type { PlpProductSwatch, ProductAttributeItem } from './types';

/**
 * The first attribute in the product's own order that has one of these codes is taken, so the
 * order here does not matter.
 */
const SIMPLE_CHOICE_CODES = [BEAUTY_PRODUCT, 'size'];

export function prepareStyleRelatedProductItem(
  product: ProductRecord,
  selectedVariantCode?: string | null,
): ProductAttributeItem {
  // An unknown or missing code falls back to the first variant. The variant only supplies
  // `rgb_color`.
  const variant = getProductVariant(product, selectedVariantCode) ?? product.variants?.[0];
  const swatch = product.swatch_configuration;
  // Used in two ways: as the item's `swatchImage`, and as a stand-by for an image swatch that has
  // no `image_url`.
  const swatchImage = prepareSwatchImageFromMedia(product.media)?.image_attributes?.renditions
    ?.cart;
  // Stays undefined for other swatch types, whose `value` is then shown. An image swatch for which
  // neither picture is found also ends up with `value`.
  const picture = swatch?.type === 'image' ? swatch.image_url || swatchImage : undefined;
  // The title is the name of the `color` option. The item's own name prefers `color_label` and
  // falls back to the value of `color`.
  const option = (wanted: string) => product.option_attributes?.find(({ code }) => code === wanted);

  return {
    type: swatch?.type,
    value: picture || swatch?.value || '',
    disabled: isProductNotInStock(product.stock_level_aggregation),
    attribute_title: option('color')?.name ?? '',
    attribute_name: option('color_label')?.value || option('color')?.value || '',
    rgb_color: getAttributeText(variant?.dynamic_attributes, 'rgb_color'),
    productCode: product.product_code,
    swatchImage: swatchImage ?? '',
  };
}

export const prepareStyleRelatedProductsItems = (
  record: ProductRecord,
  selectedVariantCode?: string | null,
) =>
  getStyleProducts(record).map((product) =>
    prepareStyleRelatedProductItem(product, selectedVariantCode),
  );

/** Simple products offer scents or bottle sizes where others offer colours. */
export function prepareStyleRelatedSimpleProductsItems(
  record: ProductRecord,
): ProductAttributeItem[] {
  const beautyProducts = getBeautyProducts(record);
  // A simple product without beauty products is its own single choice. Any other record without
  // them gives an empty list.
  const standsAlone = beautyProducts.length === 0 && isSimpleProductType(record.product_type);
  // Read from the main record, so all the choices below share one swatch image.
  const swatch = record.swatch_configuration;

  return (standsAlone ? [record] : beautyProducts).flatMap((product) => {
    const choice = product.dynamic_attributes?.find(({ code }) =>
      SIMPLE_CHOICE_CODES.includes(code),
    );
    // Without a scent or size there is nothing to label the choice with, so the product is left
    // out.
    if (!choice) return [];
    const label = String(choice.value ?? '');
    return {
      type: 'text',
      value: label,
      attribute_name: label,
      attribute_title: choice.code,
      disabled: isProductNotInStock(product.stock_level_aggregation),
      rgb_color: '',
      productCode: product.product_code,
      swatchImage: (swatch?.type === 'image' && swatch.image_url) || '',
    };
  });
}

/**
 * Lists just the parts that are read, all optional. A line without a product still gives an item,
 * with empty names and no product code.
 */
interface GiftCardLine {
  ordered_product?: Partial<
    Pick<ProductRecord, 'name' | 'product_code' | 'stock_level_aggregation'>
  >;
  extension_attributes?: { product_media?: { file?: string }[] };
}

export function prepareStyleRelatedCardItem(line: GiftCardLine): ProductAttributeItem {
  // Only the first picture counts, and it serves as both the value and the swatch image.
  const picture = line.extension_attributes?.product_media?.[0]?.file ?? '';
  const name = line.ordered_product?.name ?? '';
  return {
    type: 'image',
    value: picture,
    swatchImage: picture,
    disabled: isProductNotInStock(line.ordered_product?.stock_level_aggregation),
    attribute_title: name,
    attribute_name: name,
    productCode: line.ordered_product?.product_code,
  };
}

/**
 * Only the colour and title are carried over. The product code stays empty even if the swatch has
 * one, so the item cannot be matched to a product until the full record replaces it.
 */
export const preparePdpShortStyleRelatedProductItem = (
  swatch: PlpProductSwatch,
): ProductAttributeItem => ({
  type: 'loading',
  value: swatch.colorValue,
  rgb_color: swatch.colorValue,
  disabled: false,
  attribute_title: swatch.attributeTitle ?? '',
  attribute_name: '',
  productCode: '',
});

/** Stands for the colour of a line that has only a picture, such as a free gift. */
export const preparePictureItem = (
  picture: string,
  fields: Partial<ProductAttributeItem>,
): ProductAttributeItem => ({
  type: 'image',
  value: picture,
  swatchImage: picture,
  disabled: false,
  attribute_title: '',
  attribute_name: '',
  ...fields,
});
