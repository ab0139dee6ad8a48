/*
 * Builds the question card's styles from the theme: a tinted band with the picture centred in it,
 * and a centred title below.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The picture is 124 high and starts x8 down a band of 126, so it passes the band's lower edge
 * once x8 exceeds 2; the gap of x14 keeps room before the title.
 */
export function questionCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4, x8, x14 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x14 },
    band: {
      height: 126,
      alignItems: 'center',
      paddingTop: x8,
      backgroundColor: colors.background.option2,
    },
    image: { width: 94, height: 124 },
    title: {
      ...presets.section,
      paddingHorizontal: x4,
      textAlign: 'center',
      color: colors.text.primary,
    },
  });
}
