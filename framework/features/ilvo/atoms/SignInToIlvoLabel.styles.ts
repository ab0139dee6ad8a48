/*
 * Builds the label's text style from the theme; the colour is set after the font preset, so it
 * wins over one in the preset.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const signInToIlvoLabelStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    text: { ...theme.getFontPresets().bodyRS, color: theme.getColors().text.secondary },
  });
