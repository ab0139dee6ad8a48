/*
 * Styles shared by the photo carousel and the page around it, with photo sizes worked out from the
 * window's width.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const instagramFeedExploringStyleTemplateStylesCreator = (theme: Theme) => {
  const { x2, x3, x4, x5, x6, x8 } = theme.getSpacing();
  const presets = theme.getFontPresets();
  const windowWidth = Dimensions.get('window').width;
  // At 85% of the window, a photo leaves room for the edges of its neighbours.
  const width = windowWidth * 0.85;

  // With a window of 400 and x3 of 12, a photo is 340 wide and the inset is (400 - 340 - 12) / 2 =
  // 24, which with the margin of 6 leaves 30 on each side. The carousel computes its snap interval
  // from the photo's width and marginHorizontal, so both must stay plain numbers.
  return StyleSheet.create({
    uploaderRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x2,
      paddingHorizontal: x5,
      paddingVertical: x3,
    },
    uploaderName: { ...presets.bodyBS, flex: 1 },
    onlyPhoto: { width: '100%', height: 500 },
    // The inset centres the first photo, and so every photo that the list snaps to.
    photos: { paddingTop: x4, paddingHorizontal: (windowWidth - width - x3) / 2 },
    photo: { width, height: width * 1.325, marginHorizontal: x3 / 2 },
    title: { ...presets.h4, marginTop: x6, marginBottom: x4, marginHorizontal: x5 },
    products: { gap: x3, paddingHorizontal: x5 },
    credit: {
      ...presets.bodyRS,
      marginVertical: x8,
      textAlign: 'center',
      color: theme.getColors().text.secondary,
    },
  });
};
