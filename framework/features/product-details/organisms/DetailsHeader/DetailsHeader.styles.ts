/*
 * Styles the header bar and exports its height, which DetailsHeader also needs to work out where
 * the fade begins.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const BAR_HEIGHT = 52;

export function detailsHeaderStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const { x3, x4 } = theme.getSpacing();

  // With box-none the bar itself takes no touches, so the content under it can still be pressed
  // and scrolled between the buttons. The background takes none either.
  return StyleSheet.create({
    bar: {
      position: 'absolute',
      start: 0,
      end: 0,
      zIndex: 999,
      height: BAR_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: x3,
      paddingHorizontal: x4,
      pointerEvents: 'box-none',
    },
    background: {
      position: 'absolute',
      inset: 0,
      backgroundColor: background.option2,
      pointerEvents: 'none',
    },
    title: { ...theme.getFontPresets().h3, flex: 1, textAlign: 'center', color: text.primary },
    actions: { flexDirection: 'row', gap: x3, marginStart: 'auto' },
  });
}
