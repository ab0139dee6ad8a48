/*
 * Pins the icon button to the trailing edge of the banner, which follows the reading direction.
 * The button sets no top, so the container's justifyContent centres it vertically.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function expandableBannerStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    bannerContainer: { justifyContent: 'center' },
    iconButton: { position: 'absolute', end: x3, width: 24, height: 24 },
    listItem: { backgroundColor: colors.background.option1 },
  });
}
