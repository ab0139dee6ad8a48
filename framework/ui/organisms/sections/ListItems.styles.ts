/*
 * Builds the styles of the plain list rows from the theme's colours, font presets and spacing. The
 * font preset is spread first, so the `flex` and text colour after it win over the preset's own.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function checkListStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3 } = theme.getSpacing();

  return StyleSheet.create({
    listItemcontainer: {
      height: 'auto',
      alignItems: 'flex-start',
      paddingHorizontal: 0,
      marginBottom: x3,
      backgroundColor: colors.transparent,
    },
    listItemleftElement: { marginEnd: 0 },
    listItemText: { ...presets.label, flex: 1, color: colors.text.primary },
    icon: { marginEnd: x2 },
  });
}
