/*
 * Builds the bottom bar's styles from the theme: a container with a top border, rows for labels
 * and actions, and a centred footnote.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function bottomBarStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x4, x5 } = theme.getSpacing();

  // Two button containers of 48% leave 4% of the row, which `space-between` puts between them as
  // the gap. `rigthLabel` is positioned absolutely, so it takes no width from the title in its
  // row.
  return StyleSheet.create({
    container: {
      paddingHorizontal: x5,
      paddingVertical: x4,
      borderTopWidth: 1,
      borderColor: colors.elements.divider.option1,
      backgroundColor: colors.background.option1,
    },
    actionsContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    buttonContainer: { width: '48%' },
    labelContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: x3,
    },
    rigthLabel: { ...presets.label, position: 'absolute', end: 0, color: colors.text.primary },
    footNote: {
      ...presets.label,
      marginTop: x3,
      textAlign: 'center',
      color: colors.text.secondary,
    },
  });
}
