/*
 * Finds a bag line by its SKU and reshapes the product stored with it, so that the product page
 * has something to show from data the bag has already loaded.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import { toProductDetailItemType } from '@framework/features/catalogue/model/record';

import type { StoredCartData } from './types';

interface LineLookup {
  shoppingCartRawData: StoredCartData;
  variantCode: string;
  currency: string;
  productConfiguration: ProductConfiguration;
}

/** What the bag already knows of a line's product, in the shape of the product page. */
export function getProductDetails({ shoppingCartRawData, variantCode, ...market }: LineLookup) {
  const line = shoppingCartRawData.cart?.items?.find(({ sku }) => sku === variantCode);
  // Covers an unread bag, an unknown SKU and a line without product details alike; callers must
  // handle undefined.
  if (!line?.ordered_product) return undefined;
  return prepareProductDetailsData({
    ...market,
    data: line.ordered_product,
    currentProductCode: line.sku,
    currentProductVariantCode: null,
    currentProductType: toProductDetailItemType(line.product_type),
  });
}
