/*
 * Adapts the shopping bag by wrapping base components with one extra flag each and by whitening
 * parts of their styles. The wrappers forward all their props and render the base from the late
 * tables, so the behaviour stays with the base. The hook for the empty bag is replaced in the same
 * way, by calling the base with a fixed argument.
 */
import { memo, type ComponentProps, type ReactNode } from 'react';

import {
  hooksMap,
  organismsMap,
  organismsStylesMap,
  templateMap,
} from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import type { Organisms, Templates } from '@framework/core/registry';

import { white } from './onWhite';

/**
 * memo skips a render when the props are shallowly equal, so callers should pass stable objects
 * and callbacks to benefit.
 */
const ProductCardCart = memo(function ProductCardCart(
  props: ComponentProps<Organisms['ProductCardCart']>,
): ReactNode {
  // The flag follows the spread, so a caller cannot switch it off.
  return <organismsMap.ProductCardCart {...props} isSwatchesImage />;
});

/**
 * Has a shorter name here than in the registry; the override table below maps it to its full key.
 */
const ColorSizeSelector = memo(function ColorSizeSelector(
  props: ComponentProps<Organisms['ShoppingCartItemBottomSheetColorSizeSelector']>,
): ReactNode {
  return <organismsMap.ShoppingCartItemBottomSheetColorSizeSelector {...props} isItemsRounded />;
});

/**
 * Not memoised, unlike the two wrappers above, so it renders whenever its parent does.
 */
function EmptyShoppingCartTemplate(
  props: ComponentProps<Templates['EmptyShoppingCartTemplate']>,
): ReactNode {
  return <templateMap.EmptyShoppingCartTemplate {...props} alwaysShowsButtons />;
}

/** The favourites have no tab of their own here: they lie under the account. */
const useEmptyShoppingCartData = () => hooksMap.useEmptyShoppingCartData(true);

/**
 * The keys must equal the registered names, because the override is matched to its base by key.
 * Shorthand entries therefore depend on the names of the constants above.
 */
export const bagOverrides: Overrides = {
  customHooksMap: { useEmptyShoppingCartData },
  customTemplateMap: { EmptyShoppingCartTemplate },
  customOrganismMap: {
    ProductCardCart,
    ShoppingCartItemBottomSheetColorSizeSelector: ColorSizeSelector,
  },
  customOrganismStyles: {
    filledShoppingCartStylesCreator: extendStyles(
      organismsStylesMap.filledShoppingCartStylesCreator,
      (theme) => ({ container: white(theme) }),
    ),
    productCardCartStylesCreator: extendStyles(
      organismsStylesMap.productCardCartStylesCreator,
      (theme) => ({ container: white(theme) }),
    ),
    shoppingCartItemBottomSheetColorSizeSelectorStyleCreator: extendStyles(
      organismsStylesMap.shoppingCartItemBottomSheetColorSizeSelectorStyleCreator,
      (theme) => ({ colourSelector: { paddingBottom: 0 }, buttonRow: white(theme) }),
    ),
  },
};
