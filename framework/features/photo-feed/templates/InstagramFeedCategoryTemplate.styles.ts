/*
 * Styles for the category list: its introduction, its link and its row thumbnails.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const instagramFeedCategoryStylesCreator = (theme: Theme) => {
  const { x4, x5, x6 } = theme.getSpacing();
  const presets = theme.getFontPresets();

  // The radius of 24 is half of 48, which makes the thumbnail a circle, so change the three
  // numbers together. The hidden overflow clips the picture to that shape.
  return StyleSheet.create({
    header: { alignItems: 'flex-start', gap: x4, paddingHorizontal: x5, paddingVertical: x6 },
    paragraph: presets.bodyRM,
    link: { ...presets.linkM, textTransform: 'capitalize' },
    thumbnail: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
  });
};
