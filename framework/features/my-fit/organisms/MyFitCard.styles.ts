/*
 * Turns the theme's colours, fonts and spacing into the style sheet that both forms of the card
 * use. The picture is positioned absolutely, so the layout leaves no room for it: texts beside it
 * keep clear through end margins, and the title of the empty card through a top margin.
 */
import { StyleSheet } from 'react-native';

import { leftToRight } from '@framework/platform/direction';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Sets both the picture's width and the end margin of the description beside it, so the two stay
 * in step. At 300 wide it gives 123, under the cap of 145; at 400 it would give 164, so the
 * picture stops at 145.
 */
const PICTURE_SHARE = '41%';

export function myFitCardStylesCreator(theme: Theme) {
  const { background, text, elements } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5, x12 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x3, padding: x4, overflow: 'hidden', backgroundColor: background.option2 },
    // On a narrow phone it shrinks, or it would lie under the button.
    picture: {
      position: 'absolute',
      end: 0,
      width: PICTURE_SHARE,
      maxWidth: 145,
      aspectRatio: 145 / 97,
    },
    emptyPicture: { top: 0 },
    savedPicture: { bottom: 0 },
    title: { ...presets.h2, color: text.primary },
    emptyTitle: { marginTop: x12 },
    text: { ...presets.bodyRS, color: text.primary },
    besidePicture: { marginEnd: PICTURE_SHARE },
    // A style's picture has wide margins of its own.
    besideStylePicture: { marginEnd: '30%' },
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
    counter: leftToRight,
  });
}
