/*
 * Lays out the boxes of a code and the invisible field that takes the typing. The active and error
 * styles change only the border colour, so the boxes keep their size.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';

import type { Theme } from '../../theme/ThemeProvider';

export function verificationCodeStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  // Boxes may shrink in a narrow container: with margins each takes 56, so six need 336, and in
  // 320 they narrow to about 37. A theme without `inputBorder` falls back to the divider's colour.
  return StyleSheet.create({
    // A code reads from the left in Arabic too.
    container: {
      ...leftToRight,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      backgroundColor: colors.input.inputBackground,
    },
    box: {
      flexShrink: 1,
      width: 40,
      height: 40,
      margin: 8,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.input.inputBorder ?? colors.elements.divider.option2,
    },
    activeBox: { borderColor: colors.input.focusedStr },
    errorBox: { borderColor: colors.text.iconFeatureListAccent },
    digit: { ...presets.bodyRM, color: colors.text.primary },
    // Android gives no focus to a field without any size.
    hiddenInput: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  });
}
