/*
 * Changes the product card used in listings: the active favourites icon takes the theme's default
 * icon colour, and the chevron beside the colour variations stands on white. The card itself is
 * still drawn by the base.
 */
import { memo, type ReactNode } from 'react';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { moleculesStylesMap, organismsMap } from '@framework/assembly/tables';
import type { ProductCardPLPProps } from '@framework/features/product-list/model/card';
import { useTheme } from '@framework/ui/theme/useTheme';

import { white } from './onWhite';

/**
 * memo does not block theme changes: if useTheme reads a context, the card renders again even with
 * equal props.
 */
const ProductCardPLP = memo(function ProductCardPLP(props: ProductCardPLPProps): ReactNode {
  const { icons } = useTheme().colors;
  return <organismsMap.ProductCardPLP {...props} favouritesIconActiveColor={icons.default} />;
});

export const productCardOverrides: Overrides = {
  customOrganismMap: { ProductCardPLP },
  customMoleculesStyles: {
    colorVariationsStylesCreator: extendStyles(
      moleculesStylesMap.colorVariationsStylesCreator,
      (theme) => ({ chevron: white(theme) }),
    ),
  },
};
