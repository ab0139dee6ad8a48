/*
 * Styles for the form that reports a photo.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const instagramFeedReportPhotoTemplateStylesCreator = (theme: Theme) => {
  const { x2, x4, x5, x8 } = theme.getSpacing();

  // With flexGrow the content fills a tall screen but can still outgrow a short one and scroll,
  // which flex: 1 would prevent.
  return StyleSheet.create({
    page: { flex: 1 },
    content: { flexGrow: 1, gap: x4, paddingHorizontal: x5, paddingVertical: x8 },
    title: { textAlign: 'center' },
    description: { ...theme.getFontPresets().bodyRS, marginBottom: x2, textAlign: 'center' },
  });
};
