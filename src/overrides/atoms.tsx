/*
 * Adjusts small building blocks: one component is wrapped to fix its icon, and two style creators
 * are extended with theme colours and fonts. The bases come from the first script's tables, and
 * all.ts exports the result.
 */
import type { ReactNode } from 'react';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { atomsMap, atomsStylesMap } from '@framework/assembly/tables';
import type { ChipsActionProps } from '@framework/ui/atoms/chips/ChipsAction';
import { useTheme } from '@framework/ui/theme/useTheme';

/**
 * The icon props come after the spread, so they win over an iconColor or iconSize passed by the
 * caller.
 */
function ChipsAction(props: ChipsActionProps): ReactNode {
  const { icons } = useTheme().colors;
  return <atomsMap.ChipsAction {...props} iconColor={icons.default} iconSize={16} />;
}

/**
 * The counter text spreads the font preset first and sets its colour second, so a colour within
 * the preset would be overridden.
 */
export const atomsOverrides: Overrides = {
  customAtomsMap: { ChipsAction },
  customAtomStyles: {
    buttonSwipeStylesCreator: extendStyles(atomsStylesMap.buttonSwipeStylesCreator, (theme) => ({
      title: { color: theme.getColors().text.buttons.secondaryOpt1 },
    })),
    listItemsCounterStylesCreator: extendStyles(
      atomsStylesMap.listItemsCounterStylesCreator,
      (theme) => ({
        text: { ...theme.getFontPresets().bodyRS, color: theme.getColors().text.secondary },
        counterHeaderWrapper: { marginEnd: 0 },
      }),
    ),
  },
};
