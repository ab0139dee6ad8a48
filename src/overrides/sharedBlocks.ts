/*
 * Sets the fonts of list items and of the bottom bar's footnote, and puts the grid and the error
 * view on white.
 */
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { moleculesStylesMap, organismsStylesMap } from '@framework/assembly/tables';

import { onWhite } from './onWhite';

/**
 * These blocks are shared between features, so a change here shows in more than one place.
 */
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
