/*
 * Styles the tutorial's copy of a product card and the hints that point into it. Frame and hints
 * are positioned absolutely, and the component supplies their top and start.
 */
import { Dimensions, StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Shared with the component, which adds it to the start of a hint in the first column. The drawn
 * line and that offset must stay equal.
 */
export const POINTER_LENGTH = 46;

export function productCardPLPTutorialStylesCreator(theme: Theme) {
  const { icons, text } = theme.getColors();
  const { x1, x2, x4, x5, x7, x10 } = theme.getSpacing();

  // The hint ignores touches, so a press on it reaches the card beneath. Outside narrow screens
  // the bubble has the width of an M card before rounding.
  return StyleSheet.create({
    // The margin takes the padding back, so that the copy lies exactly over its card.
    frame: {
      position: 'absolute',
      margin: -x2,
      padding: x2,
      borderRadius: x1,
      backgroundColor: icons.defaultOpt1,
    },
    hint: {
      position: 'absolute',
      marginStart: x5,
      marginTop: x5,
      flexDirection: 'row',
      alignItems: 'center',
      pointerEvents: 'none',
    },
    reversed: { flexDirection: 'row-reverse' },
    bubble: {
      width: Dimensions.get('window').width / 2 - (IS_NARROW_SCREEN ? x10 : x7),
      paddingHorizontal: IS_NARROW_SCREEN ? x2 : x4,
      paddingVertical: x2,
      borderRadius: x1,
      backgroundColor: icons.highlight,
    },
    title: { ...theme.getFontPresets().bodyRS, color: text.primaryOpt1 },
    line: {
      width: POINTER_LENGTH,
      borderWidth: 1,
      borderRadius: 1,
      borderStyle: 'dashed',
      borderColor: icons.highlight,
    },
    dot: { width: x2, height: x2, borderRadius: x1, backgroundColor: icons.highlight },
  });
}
