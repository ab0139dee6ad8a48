/*
 * Builds the spacing and fonts of a text block; the top margin of a block also parts the first one
 * from the heading.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function textBlockStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x1, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { padding: x5 },
    heading: { textAlign: 'start' },
    block: { marginTop: x4, gap: x1 },
    title: presets.bodyBS,
    text: presets.bodyRS,
  });
}
