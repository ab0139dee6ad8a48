/*
 * Creates the theme's styles for the two shapes of the badge, a counter and an empty dot.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../theme/ThemeProvider';

export const badgeIndicatorStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  // Both shapes leave the layout flow and lie at the top of their parent.
  const pinned = {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    borderRadius: spacing.x4,
    backgroundColor: colors.elements.badge.option1Fl,
  } as const;

  // `start` and `end` follow the reading direction. The counter's minimum width equals its height,
  // so a short number sits in a circle and a longer one widens it.
  return StyleSheet.create({
    container: {
      ...pinned,
      start: '50%',
      marginStart: spacing.x1,
      height: spacing.x4,
      minWidth: spacing.x4,
      paddingHorizontal: 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    emptyBadgeContainer: {
      ...pinned,
      end: 0,
      width: 10,
      height: 10,
      borderWidth: 1,
      borderColor: colors.elements.badge.option1Str,
    },
    badge: { ...presets.footnoteRM, lineHeight: spacing.x4, color: colors.text.badge.option1 },
  });
};
