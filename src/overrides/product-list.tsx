/*
 * Adapts the product list as a whole: the card's active favourites icon, the white container and
 * grid, and the white chevron of the colour variations. Colours come from the theme in two ways,
 * through useTheme in the component and through the theme argument in the styles.
 */
import { memo, type ReactNode } from 'react';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { moleculesStylesMap, organismsMap, templatesStylesMap } from '@framework/assembly/tables';
import type { ProductCardPLPProps } from '@framework/features/product-list/model/card';
import { useTheme } from '@framework/ui/theme/useTheme';

import { white } from './onWhite';

/**
 * The colour follows the spread and so replaces the caller's. memo spares cards whose props have
 * not changed, which counts in a long list.
 */
const ProductCardPLP = memo(function ProductCardPLP(props: ProductCardPLPProps): ReactNode {
  const { icons } = useTheme().colors;
  return <organismsMap.ProductCardPLP {...props} favouritesIconActiveColor={icons.default} />;
});

export const productListOverrides: Overrides = {
  customOrganismMap: { ProductCardPLP },
  customTemplatesStyles: {
    productListTemplateStylesCreator: extendStyles(
      templatesStylesMap.productListTemplateStylesCreator,
      (theme) => ({ container: white(theme), grid: white(theme) }),
    ),
  },
  customMoleculesStyles: {
    colorVariationsStylesCreator: extendStyles(
      moleculesStylesMap.colorVariationsStylesCreator,
      (theme) => ({ chevron: white(theme) }),
    ),
  },
};
