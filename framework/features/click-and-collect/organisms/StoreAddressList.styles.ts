import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/** With the sheet's handle, all that shows at the lowest snap point. */
export const LIST_HEADER_HEIGHT = 38;

export function storeAddressListStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x8 } = theme.getSpacing();

  return StyleSheet.create({
    header: {
      justifyContent: 'center',
      height: LIST_HEADER_HEIGHT,
      paddingTop: 0,
      paddingBottom: x3,
    },
    // The header has room for one line.
    title: IS_NARROW_SCREEN ? { letterSpacing: 0 } : {},
    empty: { ...presets.bodyRS, padding: x8, textAlign: 'center', color: colors.text.secondary },
  });
}
