import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function dropdownsSetStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexDirection: 'row' },
    quantitySelectorContainer: { flex: 2 },
    sizeSelectorContainer: { flex: 3, marginStart: x2 },
    quantitySelectorText: { ...presets.bodyRS, marginEnd: x2, color: colors.text.secondary },
  });
}
