/*
 * Styles the tooltip's popover, its arrow and the strip that places both. The arrow is a box of no
 * width whose side borders are transparent, so its one coloured border shows as a triangle.
 * Positions use start and end instead of left and right, which lets them mirror in right-to-left
 * layouts.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../theme/ThemeProvider';

/**
 * Half the arrow's base and also its height: 6 gives a triangle 12 wide and 6 high. Tooltip reads
 * borderStartWidth back to centre the arrow.
 */
const ARROW = 6;

export const tooltipStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const { backgroundFl, backgroundStr } = colors.elements.tooltip;

  // box-none lets a press beside the popover fall through to the backdrop. column-reverse puts the
  // arrow, which is the first child, at the bottom edge of the strip, next to the anchor.
  return StyleSheet.create({
    anchor: { alignItems: 'center', justifyContent: 'center' },
    side: {
      position: 'absolute',
      start: 0,
      end: 0,
      paddingVertical: spacing.x1,
      pointerEvents: 'box-none',
    },
    above: { top: 0, flexDirection: 'column-reverse' },
    unplaced: { opacity: 0 },
    row: { flexDirection: 'row', paddingHorizontal: spacing.x3, pointerEvents: 'box-none' },
    popover: {
      maxWidth: 280,
      padding: spacing.x3,
      borderWidth: 1,
      borderColor: backgroundStr,
      backgroundColor: backgroundFl,
    },
    arrow: {
      width: 0,
      borderStartWidth: ARROW,
      borderEndWidth: ARROW,
      borderColor: colors.transparent,
    },
    arrowUp: { borderBottomWidth: ARROW, borderBottomColor: backgroundStr },
    arrowDown: { borderTopWidth: ARROW, borderTopColor: backgroundStr },
  });
};
