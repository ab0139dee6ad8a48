import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { moleculesStylesMap, organismsStylesMap } from '@framework/assembly/tables';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

const onWhite = (theme: Theme) => ({
  container: { backgroundColor: theme.getColors().background.option1 },
});

export const sharedBlocksOverrides: Overrides = {
  customMoleculesStyles: {
    listItemStylesCreator: extendStyles(moleculesStylesMap.listItemStylesCreator, (theme) => ({
      title: theme.getFontPresets().bodyBS,
    })),
    bottomBarStyleCreator: extendStyles(moleculesStylesMap.bottomBarStyleCreator, (theme) => ({
      footNote: theme.getFontPresets().footnoteRM,
    })),
    gridStylesCreator: extendStyles(moleculesStylesMap.gridStylesCreator, onWhite),
  },
  customOrganismStyles: {
    errorViewStylesCreator: extendStyles(organismsStylesMap.errorViewStylesCreator, onWhite),
  },
};
