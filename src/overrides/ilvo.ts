/*
 * Adds a small top margin, taken from the theme's spacing scale, to one text style of the cart
 * block.
 */
import { organismsStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

export const ilvoOverrides: Overrides = {
  customOrganismStyles: {
    ilvoCartStylesCreator: extendStyles(organismsStylesMap.ilvoCartStylesCreator, (theme) => ({
      textStyle: { marginTop: theme.getSpacing().x1 },
    })),
  },
};
