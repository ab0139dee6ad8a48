/*
 * Adapts the product page: rounded variant items, white surfaces, and a purchase button whose text
 * and size depend on language, screen width and mode. The components only add a flag to the base,
 * whereas the two hooks replace the base hooks and do not call them.
 */
import { memo, type ReactNode } from 'react';

import {
  moleculesStylesMap,
  organismsMap,
  organismsStylesMap,
} from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Hooks } from '@framework/core/registry';
import { getCategoryPath } from '@framework/features/product-details/model/display';
import type { ProductDetailsCardProps } from '@framework/features/product-details/organisms/ProductDetailsCard';
import type { ProductPreviewSheetProps } from '@framework/features/product-details/organisms/ProductPreviewSheet/ProductPreviewSheet';
import { useLocale } from '@framework/services/hooks';

import { white } from './onWhite';

/**
 * The flag is set here and again in the preview sheet below, so that variants look the same in
 * both; change them together.
 */
const ProductDetailsCard = memo(function ProductDetailsCard(
  props: ProductDetailsCardProps,
): ReactNode {
  return <organismsMap.ProductDetailsCard {...props} isVariantItemsRounded />;
});

function ProductPreviewSheet(props: ProductPreviewSheetProps): ReactNode {
  return <organismsMap.ProductPreviewSheet {...props} isVariantItemsRounded />;
}

/** At its usual size the Arabic text does not fit half of the bar, nor the English a narrow one. */
const ARABIC_BUTTON_TEXT = { fontSize: IS_NARROW_SCREEN ? 12 : 14 };
/**
 * False on wider screens, which React Native ignores in a style array, so the text keeps its usual
 * size there.
 */
const ENGLISH_BUTTON_TEXT = IS_NARROW_SCREEN && { fontSize: 14 };

/**
 * The size comes last in the array and so wins over the caller's fontSize. On a narrow screen a
 * right-to-left text gets 12 and any other 14; on a wider one they get 14 and the caller's own
 * size. The icon is cleared by setting undefined after the spread. Without a mode, or outside
 * favourites mode, the caller's text gives way to the add-to-bag label.
 */
const useProductButtonProps: Hooks['useProductButtonProps'] = (props, mode) => {
  const { t, isRTL } = useLocale();
  return {
    ...props,
    icon: undefined,
    textStyle: [props.textStyle, isRTL ? ARABIC_BUTTON_TEXT : ENGLISH_BUTTON_TEXT],
    text: mode?.isFavouritesMode ? props.text : t('products.addToBag'),
  };
};

export const productDetailsOverrides: Overrides = {
  customHooksMap: {
    useProductButtonProps,
    // Takes the second entry of the path, as the index counts from zero. A path with a single
    // entry gives undefined.
    useCategoryNameFromDetailsData: (product) => getCategoryPath(product)[1],
  },
  customOrganismMap: { ProductDetailsCard, ProductPreviewSheet },
  customOrganismStyles: {
    productDetailsCardStylesCreator: extendStyles(
      organismsStylesMap.productDetailsCardStylesCreator,
      (theme) => ({ backgroundColor2: white(theme) }),
    ),
  },
  customMoleculesStyles: {
    productAttributeSelectorStylesCreator: extendStyles(
      moleculesStylesMap.productAttributeSelectorStylesCreator,
      (theme) => ({ container: white(theme) }),
    ),
  },
};
