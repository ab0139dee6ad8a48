import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function myFitCardStylesCreator(theme: Theme) {
  const { background, text, elements } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5, x12 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x3, padding: x4, overflow: 'hidden', backgroundColor: background.option2 },
    picture: { position: 'absolute', end: 0, width: 145, height: 97 },
    emptyPicture: { top: 0 },
    savedPicture: { bottom: 0 },
    title: { ...presets.h2, color: text.primary },
    emptyTitle: { marginTop: x12 },
    text: { ...presets.bodyRS, color: text.primary },
    // Clear of the picture.
    savedText: { marginEnd: 145 - x4 },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: x5 },
    button: { width: 'auto', paddingHorizontal: x4 },
    subtitle: { ...presets.bodyRM, flex: 1, color: text.primary },
    attributes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: x1 },
    color: {
      width: x3,
      height: x3,
      borderRadius: x2,
      overflow: 'hidden',
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: elements.divider.option1,
    },
    counter: { writingDirection: 'ltr' },
  });
}
