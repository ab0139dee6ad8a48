/*
 * Builds the colours and sizes of the address search screen from the current theme, with a search
 * bar 58 high on Android and 46 on other platforms.
 */
import { StyleSheet } from 'react-native';

import { isAndroid } from '@framework/platform/os';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function searchAddressTemplateStyleCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option1 },
    searchBar: {
      height: isAndroid ? 58 : 46,
      backgroundColor: colors.elements.searchBar.backgroundFocused,
    },
    results: { flex: 1, backgroundColor: colors.background.option2 },
  });
}
