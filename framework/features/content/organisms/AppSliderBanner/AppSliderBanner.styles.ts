/*
 * Styles shared by the slider's pager and its text panel. The panel is positioned absolutely and
 * so adds no height to the container. AppSliderBanner makes up for this by padding each slide at
 * the bottom with the panel's measured height.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function appSliderStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5 } = theme.getSpacing();

  // The panel's top comes from AppSliderTextBlock and equals the window width. On a window 390
  // wide, the margin of -25 lifts the panel to 365.
  return StyleSheet.create({
    container: { width: '100%', backgroundColor: colors.input.readonlyFl },
    slide: { backgroundColor: colors.input.readonlyFl },
    // Presses go through it to the slide underneath.
    panel: {
      position: 'absolute',
      start: 25,
      end: 25,
      marginTop: -25,
      alignItems: 'center',
      pointerEvents: 'none',
    },
    infoWrapper: {
      width: '100%',
      alignItems: 'center',
      padding: x5,
      backgroundColor: colors.background.option1,
    },
    tagline: { ...presets.taglineRM, marginBottom: x3 },
    header: { ...presets.h3, color: colors.text.primary },
    text: { ...presets.bodyRM, flexShrink: 1, marginVertical: x3, color: colors.text.primary },
    buttonRow: { width: '100%', alignItems: 'center', marginBottom: x3 },
    // Grows with its label.
    button: { width: 'auto', minWidth: 204, maxWidth: '100%', paddingHorizontal: x4 },
    dots: { width: '100%', height: x2, marginTop: x4 },
  });
}
