import { memo, type ReactNode } from 'react';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { moleculesStylesMap, organismsMap, templatesStylesMap } from '@framework/assembly/tables';
import type { ProductCardPLPProps } from '@framework/features/product-list/model/card';
import type { Theme } from '@framework/ui/theme/ThemeProvider';
import { useTheme } from '@framework/ui/theme/useTheme';

const ProductCardPLP = memo(function ProductCardPLP(props: ProductCardPLPProps): ReactNode {
  const { icons } = useTheme().colors;
  return <organismsMap.ProductCardPLP {...props} favouritesIconActiveColor={icons.default} />;
});

const white = (theme: Theme) => ({ backgroundColor: theme.getColors().background.option1 });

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
