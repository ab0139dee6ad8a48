/*
 * Styles the benefit popup and its error layer. The modal drops its side and top padding so that
 * the image can reach the edges, and the content brings its own. With box-none the layer itself
 * takes no touches, only its children do.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function benefitPopupTemplateStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x5, x16 } = theme.getSpacing();

  return StyleSheet.create({
    modal: { paddingHorizontal: 0, paddingTop: 0 },
    image: { width: '100%', height: 200 },
    content: { gap: x3, paddingHorizontal: x5, paddingTop: x5 },
    title: { ...presets.h3, textAlign: 'center' },
    description: { ...presets.bodyRS, marginBottom: x2, textAlign: 'center' },
    expiry: { ...presets.bodyRXS, color: colors.text.secondary, textAlign: 'center' },
    // Above the screens, which are drawn after the popup, and clear of the tab bar.
    snackbar: { ...StyleSheet.absoluteFill, bottom: x16, zIndex: 1, pointerEvents: 'box-none' },
  });
}
