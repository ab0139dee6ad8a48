/*
 * Builds what the sheet for changing the colour and size of a bag line shows. From the fetched
 * details it picks the product of the line's current style, lists all related styles with their
 * sizes, and adds the size systems. A separate function turns a single variant into one size
 * entry. The results depend on the arguments alone, so they have to be built again when the bag's
 * codes or the configuration change.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { prepareStyleRelatedProductItem } from '@framework/features/catalogue/model/colours';
import {
  getStyleProducts,
  getStyleRelatedProduct,
  isProductNotInStock,
} from '@framework/features/catalogue/model/record';
import {
  createProductSizeSystemsList,
  extractPrimaryAndSecondarySizeAttributes,
  prepareProductSizeLabel,
  prepareSizes,
} from '@framework/features/catalogue/model/sizes';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import type { ProductRecord, ProductVariantRecord } from '@framework/services/api/catalogue.types';
import type { CartItemDetails } from './types';

/**
 * Gives undefined without a variant. Otherwise the entry is disabled when it is read-only or the
 * variant is out of stock.
 */
export function prepareShoppingCartSizeItem({
  variant,
  productVariantCode,
  productConfiguration,
  isReadonly = false,
}: {
  variant?: ProductVariantRecord | null;
  productVariantCode: string;
  productConfiguration: ProductConfiguration;
  isReadonly?: boolean;
}): ProductAttributeItem | undefined {
  if (!variant) return undefined;
  const { primary, secondary } = extractPrimaryAndSecondarySizeAttributes(
    variant.variant_attributes?.map(({ code, name }) => ({ attribute_code: code, name })),
    productConfiguration,
  );
  const label = prepareProductSizeLabel({
    primarySizeName: primary?.name,
    secondarySizeName: secondary?.name,
    primarySizeAttributeCode: primary?.attribute_code,
    sizeSystemsConfiguration: productConfiguration.sizeSystems,
  });
  // The title joins the attribute codes that exist: "size" and "length" give "size:length", while
  // a missing secondary size adds nothing and leaves "size" without a colon.
  return {
    type: 'text',
    value: label,
    disabled: isReadonly || isProductNotInStock(variant.stock),
    attribute_title: [primary, secondary].flatMap((size) => size?.attribute_code ?? []).join(':'),
    attribute_name: label,
    productVariantCode,
    rgb_color: '',
  };
}

const prepareShoppingCartStyleRelatedProductItems = (
  record: ProductRecord,
  variantCode: string,
  cartItemSkus: string[],
  configuration: ProductConfiguration,
) =>
  getStyleProducts(record).map((product) => ({
    ...prepareStyleRelatedProductItem(product, variantCode),
    sizeItems: prepareSizes(product, cartItemSkus, variantCode, configuration),
  }));

/**
 * Derived from the function's result, so a field added there reaches the users of this type by
 * itself.
 */
export type CartItemChoices = ReturnType<typeof prepareCartItemChoices>;

/** What the colour and size sheet of one line offers. */
export function prepareCartItemChoices(
  { data, currentProductCode, currentProductVariantCode }: CartItemDetails,
  cartItemSkus: string[],
  configuration: ProductConfiguration,
) {
  const product = getStyleRelatedProduct(data, currentProductCode);
  const { primary } = extractPrimaryAndSecondarySizeAttributes(
    product.configurable_options,
    configuration,
  );
  // Returns the code of the product that was found, not the one passed in, so that it fits the
  // attributes and size systems taken from the same product.
  return {
    currentProductCode: product.product_code,
    currentProductVariantCode,
    styleRelatedProductsItems: prepareShoppingCartStyleRelatedProductItems(
      data,
      currentProductVariantCode,
      cartItemSkus,
      configuration,
    ),
    external_attributes: product.external_attributes,
    sizeSystems: createProductSizeSystemsList(
      product,
      configuration.sizeSystems,
      primary?.attribute_code,
    ),
  };
}
