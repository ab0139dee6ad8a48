/*
 * Builds the styles of the sign-in sheet and of the footer that lies over it. Because the footer
 * is positioned absolutely it takes no room in the layout, so the component pads the scrolled body
 * by the footer's measured height. The start and end offsets follow the writing direction.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function signInBottomSheetStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    body: { gap: x2, paddingHorizontal: x5 },
    invitation: { gap: x2, marginBottom: x3 },
    description: { ...presets.bodyRS, color: colors.text.primary },
    perk: { paddingHorizontal: 0 },
    bold: presets.bodyBS,
    footer: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: 0,
      gap: x2,
      paddingHorizontal: x5,
      paddingVertical: x4,
      backgroundColor: colors.background.option1,
    },
    emailButton: { width: '100%' },
  });
}
