/*
 * Builds the slider's styles from the theme, with a centred text panel that overlaps the slides
 * and a strip for the page dots.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function sliderRendererStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x5 } = theme.getSpacing();

  // The top margin of -25 pulls the panel over the slide's lower edge. In a container 375 wide,
  // the side margins leave it 325 wide.
  return StyleSheet.create({
    container: { backgroundColor: colors.background.option1 },
    info: {
      alignItems: 'center',
      marginTop: -25,
      marginHorizontal: 25,
      padding: x5,
      backgroundColor: colors.background.option1,
    },
    title: { ...presets.h3, color: colors.text.primary, textAlign: 'center' },
    text: {
      ...presets.bodyRM,
      marginVertical: x3,
      color: colors.text.primary,
      textAlign: 'center',
    },
    dots: { width: '100%', height: x2 },
  });
}
