/*
 * Styles for the card carousel. Its layout hook also reads container.paddingVertical and
 * separator.width as numbers, so changing either one alters the card width or the snap points as
 * well as the spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function appBannerStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { top: x2, paddingVertical: x8 },
    list: { paddingHorizontal: x5 },
    header: {
      ...presets.section,
      lineHeight: undefined,
      paddingHorizontal: x5,
      marginBottom: x2,
      color: colors.text.primary,
    },
    card: { flexGrow: 1, overflow: 'hidden' },
    content: { flexGrow: 1 },
    separator: { width: x3 },
  });
}
