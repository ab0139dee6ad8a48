/*
 * Styles the membership ID screen, where the member's block takes the free height and centres its
 * content. The screen and its bottom bar share one background, and the bar has no top border, so
 * they look like one surface.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { QR_CODE_SIZE } from '../organisms/QrCode';

export function membershipIdStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x5 } = theme.getSpacing();

  // The code's height subtracts the x2 gap from the 80 on either side: with an x2 of 8, 72 inside
  // plus the gap of 8 makes 80.
  return StyleSheet.create({
    screen: { flex: 1, paddingTop: 88, backgroundColor: colors.background.option2 },
    logo: { alignSelf: 'center' },
    member: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: x2,
      paddingHorizontal: x5,
    },
    title: presets.h3,
    id: { ...presets.bodyRS, color: colors.text.secondary, letterSpacing: 2 },
    // The space around the code gives way on a short phone.
    code: { flexShrink: 1, height: QR_CODE_SIZE + 2 * (80 - x2), justifyContent: 'center' },
    hint: { ...presets.bodyRS, textAlign: 'center' },
    bottomBar: { borderTopWidth: 0, backgroundColor: colors.background.option2 },
  });
}
