/*
 * Holds the side margin that ImageBanner adds only for the "banner" outline type.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function imageBannerStylesCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    bannerWithOutline: { marginHorizontal: x5 },
  });
}
