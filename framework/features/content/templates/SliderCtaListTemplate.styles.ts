/*
 * Builds the styles for a screen with a square picture across the full width, a centred
 * description and a titled list, taking fonts, spacing and colours from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function SliderCtaListStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x4, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option1 },
    image: { width: '100%', aspectRatio: 1 },
    description: {
      ...presets.bodyRM,
      marginVertical: x6,
      marginHorizontal: x5,
      color: colors.text.primary,
      textAlign: 'center',
    },
    subTitle: {
      ...presets.bodyBM,
      marginTop: x2,
      marginHorizontal: x5,
      marginBottom: x4,
      color: colors.text.primary,
    },
  });
}
