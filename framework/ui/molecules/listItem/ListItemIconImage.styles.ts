import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemWithLabelStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    label: { ...presets.footnoteRM, paddingHorizontal: x4, color: colors.text.secondary },
  });
}
