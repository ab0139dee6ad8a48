/*
 * Sets the title of the fit card in the decorative heading preset, with lining figures so that
 * digits stand at an even height.
 */
import { organismsStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

export const myFitOverrides: Overrides = {
  customOrganismStyles: {
    myFitCardStylesCreator: extendStyles(organismsStylesMap.myFitCardStylesCreator, (theme) => ({
      title: { ...theme.getFontPresets().h2Decorative, fontVariant: ['lining-nums'] },
    })),
  },
};
