/*
 * Assembles the model behind the product page from a full record and the shopper's present choice.
 * It first settles which product and variant are current, then hands them to the helpers for
 * sizes, price, pictures and quantity. Simple products have no variant, so they take other
 * branches for the quantity and for the list of related choices.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { ProductPromotion, ProductRecord } from '@framework/services/api/catalogue.types';
import {
  prepareStyleRelatedProductsItems,
  prepareStyleRelatedSimpleProductsItems,
} from './colours';
import { prepareMedia } from './media';
import { preparePrice } from './prices';
import { prepareProductPromotions } from './promotions';
import {
  createProductAnalyticsMetadata,
  extractAvailableProductCode,
  getDynamicAttributes,
  getProductVariant,
  getStyleRelatedProduct,
  isBeautyProduct,
  isSimpleProductType,
  prepareProductDetailsCollectionLabels,
  prepareProductVariantQuantity,
  prepareSimpleProductVariantQuantity,
} from './record';
import { createProductSizeSystemsList, prepareSizes } from './sizes';
import type { ProductDetailsModel } from './types';

interface ProductChoice {
  data: ProductRecord;
  currentProductCode?: string | null;
  currentProductVariantCode?: string | null;
  /**
   * Decides alone whether the product is handled as simple; the record's own type is not consulted
   * for that. Without it the product is treated as one with variants.
   */
  currentProductType?: string;
}

interface ProductDetailsInput extends ProductChoice {
  currency: string;
  productConfiguration: ProductConfiguration;
  /**
   * A missing quantity or 0 becomes 1 in the model.
   */
  currentProductQuantity?: number;
  /**
   * A list with entries replaces the record's promotions as a whole. With null or an empty list
   * the record's own are used.
   */
  promotions?: ProductPromotion[] | null;
  /**
   * Taken as given. The record's labels are not read here, so without this the page has no chips.
   */
  chipsTags?: string[];
  cartItemSkus?: string[];
}

export function extractProductDetailData({
  data,
  currentProductCode,
  currentProductVariantCode,
  currentProductType,
}: ProductChoice) {
  const isSimple = isSimpleProductType(currentProductType);
  const dynamicAttributes = getDynamicAttributes(data);
  // Only a simple product's code goes through `extractAvailableProductCode` before the lookup.
  // Other codes are looked up as they are.
  const currentProduct = getStyleRelatedProduct(
    data,
    isSimple ? extractAvailableProductCode(data, currentProductCode) : currentProductCode,
  );
  // A product that is not simple never counts as a beauty product, whatever its attributes say.
  // The null variant of a simple one makes `preparePrice` use the product's own price range.
  return {
    dynamicAttributes,
    isBeautyProduct: isSimple && isBeautyProduct(dynamicAttributes),
    currentProduct,
    currentVariant: isSimple ? null : getProductVariant(currentProduct, currentProductVariantCode),
  };
}

/** What differs by colour comes from the current product, the rest from the main record. */
export function prepareProductDetailsData(input: ProductDetailsInput): ProductDetailsModel {
  const { data, currentProductVariantCode, productConfiguration, promotions } = input;
  // The current product and variant are taken out here so that they do not end up in the model.
  // `traits` keeps just the dynamic attributes, which are the main record's, and the beauty flag.
  const { currentProduct, currentVariant, ...traits } = extractProductDetailData(input);
  const isSimple = isSimpleProductType(input.currentProductType);
  // Made before the model because the size systems depend on the attribute code of the first size.
  // Without sizes that code is undefined.
  const sizeItems = prepareSizes(
    currentProduct,
    input.cartItemSkus ?? [],
    currentProductVariantCode,
    productConfiguration,
  );

  // `traits` is spread first, so a field named below would win over one of the same name. The
  // stock status is that of the main record, even when another colour is current.
  return {
    ...traits,
    analyticsDataType: 'pdpProduct',
    name: decodeHTMLEntities(currentProduct.name ?? ''),
    currentProductCode: currentProduct.product_code,
    styleCode: currentProduct.style_code,
    productUrl: currentProduct.product_page_url,
    external_attributes: currentProduct.external_attributes,
    optionAttributes: currentProduct.option_attributes,
    mediaItems: prepareMedia(currentProduct),
    price: preparePrice(currentProduct, currentVariant, input.currency),
    sizeItems,
    sizeSystems: createProductSizeSystemsList(
      currentProduct,
      productConfiguration.sizeSystems,
      sizeItems[0]?.attributeCode,
    ),
    variantQuantity: isSimple
      ? prepareSimpleProductVariantQuantity(currentProduct)
      : prepareProductVariantQuantity(currentVariant),
    styleRelatedProductsItems: isSimple
      ? prepareStyleRelatedSimpleProductsItems(data)
      : prepareStyleRelatedProductsItems(data, currentProductVariantCode),
    collectionLabels: prepareProductDetailsCollectionLabels(data.dynamic_attributes),
    promotions: prepareProductPromotions(promotions?.length ? promotions : data.promotions),
    stockStatus: data.stock_level_aggregation?.[0]?.stock_status,
    description: data.description,
    analyticsMetadata: createProductAnalyticsMetadata(data.external_attributes),
    chipsTags: input.chipsTags ?? [],
    quantity: input.currentProductQuantity || 1,
    productType: input.currentProductType,
  };
}
