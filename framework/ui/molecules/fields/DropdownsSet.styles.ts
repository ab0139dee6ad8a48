import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function dropdownsSetStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    // On a narrow phone the two dropdowns stand one above the other, or their values would be cut off.
    container: { flexDirection: 'row', flexWrap: 'wrap', gap: x2 },
    quantitySelectorContainer: { flex: 2, minWidth: 104 },
    sizeSelectorContainer: { flex: 3 },
    filledSizeSelectorContainer: { minWidth: 108 },
    quantitySelectorText: { ...presets.bodyRS, marginEnd: x2, color: colors.text.secondary },
  });
}
