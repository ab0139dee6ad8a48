/*
 * Creates the themed styles for the map's bottom sheet, including a footer pinned to the bottom of
 * the parent with start and end, so it follows the layout direction.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function mapDeliveryBottomSheetStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    content: { backgroundColor: colors.background.option2 },
    header: { backgroundColor: colors.background.option1 },
    saveAsDefault: { paddingHorizontal: x5, paddingBottom: x5 },
    saveAsDefaultText: { ...presets.label, color: colors.text.secondary },
    footer: { position: 'absolute', start: 0, end: 0, bottom: 0 },
  });
}
