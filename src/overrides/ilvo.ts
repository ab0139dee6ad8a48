import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap } from '@framework/assembly/tables';

export const ilvoOverrides: Overrides = {
  customOrganismStyles: {
    ilvoCartStylesCreator: extendStyles(organismsStylesMap.ilvoCartStylesCreator, (theme) => ({
      textStyle: { marginTop: theme.getSpacing().x1 },
    })),
  },
};
