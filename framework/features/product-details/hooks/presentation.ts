/*
 * Derives small pieces of presentation from the product: its short description, its category name,
 * the market's styling and the code used for personalisation. Two of the hooks read the product
 * page's store entry, and the other two work on the product handed to them. Nothing here
 * dispatches or keeps state.
 */
import { useMemo } from 'react';
import type { TextStyle } from 'react-native';

import { useHook } from '@framework/core/registry';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { useTheme } from '@framework/ui/theme/useTheme';

import { getCategoryPath } from '../model/display';
import { selectShortProductDescription } from '../model/infoSelectors';
import {
  selectProductDetailsCustomizedCategoryData,
  selectProductDetailsTransformedData,
} from '../model/selectors';

export function useProductShortDescription(): {
  description?: string;
  collectionLabels: string[];
} | null {
  const useEntry = useHook('useProductDetailsSelector');
  const product = useEntry(selectProductDetailsTransformedData);
  const description = useEntry(selectShortProductDescription);
  // The check is on the product's own description, not the shortened one, so a product without a
  // description yields null even if it has collection labels.
  return useMemo(
    () =>
      product?.description ? { description, collectionLabels: product.collectionLabels } : null,
    [product, description],
  );
}

export function useCategoryNameFromDetailsData(
  product: Parameters<typeof getCategoryPath>[0],
): string | undefined {
  // The first step of the category path, or undefined when the path is empty.
  return getCategoryPath(product)[0];
}

/** The look that the market gives to the product's category. */
export function useProductDetailsCustomStyles(): {
  productNameCustomStyle?: TextStyle;
  bottomBarButtonType: Pick<ButtonProps, 'type'>;
} {
  const { fontPresets } = useTheme();
  const { pdpProductNameFontPreset: preset, pdpButtonType: type } = useHook(
    'useProductDetailsSelector',
  )(selectProductDetailsCustomizedCategoryData);

  // A preset name that the theme does not know leaves the name style undefined, and a missing
  // button type gives an empty object, so both can be passed on as they are.
  return useMemo(
    () => ({
      productNameCustomStyle: Object.entries(fontPresets).find(([name]) => name === preset)?.[1],
      bottomBarButtonType: type ? { type } : {},
    }),
    [fontPresets, preset, type],
  );
}

/** The code by which the personalisation service knows the product. */
export function useProductDetailsSku({
  productDetails: product,
}: {
  productDetails?: ProductDetailsModel | null;
}): string | undefined {
  // Otherwise the first size that has a variant code decides: with sizes holding no code, A-40 and
  // A-42, the result is A-40. The selected size plays no part.
  return isSimpleProductType(product?.productType)
    ? product?.currentProductCode
    : product?.sizeItems.find((size) => size.productVariantCode)?.productVariantCode;
}
