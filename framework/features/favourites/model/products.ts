import type { ProductConfiguration } from '@framework/core/app/types';
import {
  getIsLockedForPurchase,
  preparePreviewPreaccessModeInfo,
} from '@framework/features/catalogue/model/earlyAccess';
import { TervaloProductStockStatus } from '@framework/features/catalogue/model/enums';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import {
  findProductVariantByAttributes,
  getProductVariant,
  isSimpleProductType,
} from '@framework/features/catalogue/model/record';
import {
  getVariantInStock,
  prepareProductSizeLabel,
} from '@framework/features/catalogue/model/sizes';
import type {
  ProductAttributeItem,
  ProductDetailsModel,
} from '@framework/features/catalogue/model/types';
import type { ProductRecord } from '@framework/services/api/catalogue.types';

import type { FavoriteItem, FavoriteProductModel } from './types';

function chosenVariantCode(record: ProductRecord, entry?: FavoriteItem) {
  const attributes = entry?.productVariantAttributes;
  const chosen =
    (attributes && findProductVariantByAttributes(record.variants, attributes)) ??
    getProductVariant(record, entry?.productVariantCode);
  if (!chosen) return entry?.productVariantCode ?? null;
  return getVariantInStock(chosen, record.variants).product_code;
}

function relabelSize(
  size: ProductAttributeItem,
  sizeSystems: ProductConfiguration['sizeSystems'],
): ProductAttributeItem {
  const value = size.alternativeValues?.find(({ code }) => code === size.attributeCode)?.value;
  if (value === undefined) return size;
  const attribute_name = prepareProductSizeLabel({
    primarySizeName: value,
    secondarySizeName: size.relatedAttribute?.value,
    primarySizeAttributeCode: size.attributeCode,
    sizeSystemsConfiguration: sizeSystems,
  });
  return { ...size, value, attribute_name };
}

const earlyAccessOf = ({ preview_preaccess_data: windows }: ProductRecord, userType?: string) => ({
  previewPreaccessMode: preparePreviewPreaccessModeInfo(windows, userType) ?? null,
  isLockedForPurchase: getIsLockedForPurchase(windows, userType),
});

interface FavoritesProductsInput {
  productsList: ProductRecord[];
  favoritesList: FavoriteItem[];
  currency: string;
  productConfiguration: ProductConfiguration;
  /** The customer's Plendor tier. */
  userType?: string | null;
}

export function prepareFavoritesProductsData({
  productsList,
  favoritesList,
  currency,
  productConfiguration,
  userType,
}: FavoritesProductsInput): FavoriteProductModel[] {
  return productsList.map((record) => {
    const entry = favoritesList.find(({ productCode }) => productCode === record.product_code);
    const variantCode = chosenVariantCode(record, entry);
    const model = prepareProductDetailsData({
      data: record,
      currentProductCode: record.product_code,
      currentProductVariantCode: variantCode,
      currentProductType: record.product_type,
      currency,
      productConfiguration,
    });

    return {
      ...model,
      ...earlyAccessOf(record, userType ?? undefined),
      currentProductVariantCode: variantCode,
      sizeItems: variantCode
        ? model.sizeItems.map((size) => relabelSize(size, productConfiguration.sizeSystems))
        : model.sizeItems,
    };
  });
}

export const findSizeItem = (
  { sizeItems }: Pick<ProductDetailsModel, 'sizeItems'>,
  variantCode?: string | null,
) => sizeItems.find(({ productVariantCode }) => productVariantCode === variantCode);

export const isProductSoldOut = (product: ProductDetailsModel) =>
  isSimpleProductType(product.productType)
    ? product.stockStatus !== TervaloProductStockStatus.IN_STOCK
    : product.sizeItems.every(({ disabled }) => disabled);
