/*
 * Builds one text style per heading level, pairing the theme's font preset with its title colour;
 * the shared text entry lets the heading fill its row.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const textHeadingStylesCreator = (theme: Theme) => {
  const { title } = theme.getColors().text;
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center' },
    text: { flex: 1 },
    h1: { ...presets.h1, color: title.h1 },
    h2: { ...presets.h2, color: title.h2 },
    h3: { ...presets.h3, color: title.h3 },
    h4: { ...presets.h4, color: title.h4 },
  });
};
