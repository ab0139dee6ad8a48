import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap } from '@framework/assembly/tables';

export const myFitOverrides: Overrides = {
  customOrganismStyles: {
    myFitCardStylesCreator: extendStyles(organismsStylesMap.myFitCardStylesCreator, (theme) => ({
      title: { ...theme.getFontPresets().h2Decorative },
    })),
  },
};
