/*
 * Styles the title of the points information row and centres its link vertically, with a margin at
 * the start side.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function plendorInformationStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x3 } = theme.getSpacing();

  return StyleSheet.create({
    title: presets.bodyRS,
    link: { alignSelf: 'center', marginStart: x3 },
  });
}
