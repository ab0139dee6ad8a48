/*
 * Styles two full-screen layers: the dimming backdrop, and a `box-none` layer that lets touches
 * beside its content reach that backdrop.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function tutorialModalStylesCreator(theme: Theme) {
  const { background } = theme.getColors();
  return StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFill, opacity: 0.7, backgroundColor: background.option0 },
    layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  });
}
