/*
 * Styles the call button as an outline in the primary text colour. Its width follows the label but
 * does not fall below 130, so short translations still give a button of reasonable size.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderDialableStoreStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    button: {
      width: 'auto',
      minWidth: 130,
      paddingHorizontal: theme.getSpacing().x3,
      borderColor: colors.text.primary,
      backgroundColor: colors.transparent,
    },
    text: { ...presets.buttonBS, color: colors.text.primary },
  });
}
