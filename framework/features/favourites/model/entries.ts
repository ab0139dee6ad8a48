import { getProductVariant } from '@framework/features/catalogue/model/record';
import type { ProductRecord } from '@framework/services/api/catalogue.types';
import type { WishlistOption } from '@framework/services/api/wishlist.types';

import type { FavoriteItem } from './types';

const optionIdOf = (record: ProductRecord, attributeCode: string) =>
  Number(
    record.configurable_options?.find(({ attribute_code }) => attribute_code === attributeCode)?.id,
  );

function optionsOfVariant(
  record: ProductRecord,
  variantCode: string,
): WishlistOption[] | undefined {
  return getProductVariant(record, variantCode)
    ?.variant_attributes?.map(({ code, value }) => ({
      id: optionIdOf(record, code),
      value: Number(value),
    }))
    .filter(({ id }) => id);
}

function variantOfOptions(record: ProductRecord, options: WishlistOption[]) {
  return record.variants?.find(({ variant_attributes = [] }) =>
    variant_attributes.every(({ code, value }) => {
      const option = options.find(({ id }) => Number(id) === optionIdOf(record, code));
      const wanted = Number(option?.value);
      return !wanted || wanted === Number(value);
    }),
  );
}

export const prepareProductForAddingToFavorites = (
  record: ProductRecord | null | undefined,
  productCode: string,
  styleCode?: string,
  variantCode?: string | null,
  itemId?: FavoriteItem['itemId'],
): FavoriteItem => ({
  productCode,
  styleCode,
  productVariantCode: variantCode || undefined,
  options: record && variantCode ? optionsOfVariant(record, variantCode) : undefined,
  itemId,
});

/** Restores each entry's variant from its options. Entries without a record are left out. */
export const supplementFavoriteProductsWithVariantCode = (
  records: ProductRecord[],
  entries: FavoriteItem[],
): FavoriteItem[] =>
  entries.flatMap((entry) => {
    const record = records.findLast(({ product_code }) => product_code === entry.productCode);
    if (!record) return [];
    if (entry.productVariantCode || !entry.options?.length) return [entry];
    return [
      { ...entry, productVariantCode: variantOfOptions(record, entry.options)?.product_code },
    ];
  });
