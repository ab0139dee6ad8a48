/*
 * Builds the styles of the gift card details page from the theme; the picture stands on a coloured
 * band that ends before the picture does.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Together with the aspect ratio of 1.6 this makes the picture 172 × 1.6 = 275.2 wide.
 */
const PICTURE_HEIGHT = 172;
/**
 * The band stops this far above the bottom of the stage, where the picture ends: the upper 128 of
 * its 172 lie on the band and the lower 44 hang below it.
 */
const PICTURE_BELOW_BAND = 44;
/** The header floats over the page, below the status bar. */
const HEADER_ROOM = 56;

export function giftCardDetailsStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    page: { flex: 1 },
    stage: { alignItems: 'center', paddingTop: HEADER_ROOM },
    band: {
      position: 'absolute',
      top: 0,
      bottom: PICTURE_BELOW_BAND,
      width: '100%',
      backgroundColor: background.option3,
    },
    picture: { height: PICTURE_HEIGHT, aspectRatio: 1.6, borderRadius: 8 },
    description: { gap: x2, paddingHorizontal: x5, paddingTop: x6 },
    title: presets.productDetailsCardProductName,
    price: { ...presets.priceDefaultBM, color: text.primary },
  });
}
