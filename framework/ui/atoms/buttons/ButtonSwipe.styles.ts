/*
 * Styles the swipe row. The container clips the action, which is pinned to the end edge and
 * shifted out of view by ButtonSwipe; the fixed box width of 102 is also read there as the
 * furthest a swipe can reveal.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const buttonSwipeStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: { overflow: 'hidden' },
    action: { position: 'absolute', top: 0, bottom: 0, end: 0 },
    box: { width: 102, height: '100%', alignItems: 'center', justifyContent: 'center' },
    positive: { backgroundColor: colors.buttons.primary.positiveFl },
    negative: { backgroundColor: colors.buttons.primary.negativeFl },
    title: { ...presets.buttonBS, marginTop: spacing.x4, color: colors.text.buttons.primary },
  });
};
