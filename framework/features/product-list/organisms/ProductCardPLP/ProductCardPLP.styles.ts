/*
 * Derives the three card widths and the matching picture sizes from half the window, and styles
 * what lies on and below the picture. Container and picture of one size share a width, so they
 * stay aligned.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

const PORTRAIT_RATIO = 0.75;

export function productCardPLPStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4, x7, x8 } = theme.getSpacing();
  // With a window of 390 and an x7 of 28 this is 167, which gives S 145, M 167 and L 263. Rounding
  // M down keeps two such cards within the window less four times x7 halved, that is 334 here.
  const medium = Dimensions.get('window').width / 2 - x7;
  // Whole points, or a slider's pages drift apart from its frame.
  const [S, M, L] = [Math.round(medium * 0.87), Math.floor(medium), Math.round(medium * 1.575)];
  // The ratio is width over height: a width of 150 gives a height of 200.
  const portrait = (width: number) => ({ width, height: Math.round(width / PORTRAIT_RATIO) });

  return StyleSheet.create({
    containerS: { width: S },
    containerM: { width: M },
    containerL: { width: L },
    imageS: portrait(S),
    imageM: portrait(M),
    imageL: portrait(L),
    squareImageS: { width: S, height: S },
    squareImageM: { width: M, height: M },
    squareImageL: { width: L, height: L },
    heart: {
      position: 'absolute',
      top: x2,
      end: x2,
      width: x8,
      height: x8,
      borderRadius: x4,
      borderWidth: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: colors.buttons.iconButton.backgroundStr,
      backgroundColor: colors.buttons.iconButton.backgroundFl,
    },
    swatchRowOnTop: { marginTop: x2, marginBottom: 0 },
    texts: { paddingVertical: x2, gap: x1 },
    name: { ...presets.bodyRS, color: colors.text.primary },
    addToBag: { flexGrow: 1, justifyContent: 'flex-end', marginTop: x2 },
    addToBagText: presets.bodyBS,
  });
}
