import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN, SCREEN_HEIGHT } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

const BAND_HEIGHT = 600;

export function giftCardLandingTemplateStylesCreator(theme: Theme) {
  const { background } = theme.getColors();
  const { x2, x8 } = theme.getSpacing();
  return StyleSheet.create({
    container: { backgroundColor: background.option1 },
    blocks: { paddingVertical: x8, paddingHorizontal: IS_NARROW_SCREEN ? x2 : x8 },
    hidden: { opacity: 0, pointerEvents: 'none' },
    // Keeps the loader in view: within a department the page is as high as all of its blocks.
    loader: { maxHeight: SCREEN_HEIGHT },
    band: {
      position: 'absolute',
      top: 0,
      start: 0,
      end: 0,
      height: BAND_HEIGHT + x8,
      backgroundColor: background.option3,
    },
  });
}
