import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemWithLabelStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    // A long label wraps before it squeezes the title. A larger share would leave the name of a country no
    // room on a phone, which counts the padding of the row in.
    titleBesideLabel: { minWidth: '40%' },
    label: {
      ...presets.footnoteRM,
      flexShrink: 1,
      paddingHorizontal: x4,
      color: colors.text.secondary,
    },
  });
}
