/*
 * Styles for the confirmation shown after a photo is reported.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const instagramFeedReportPhotoSuccessTemplateStylesCreator = (theme: Theme) => {
  const { x3, x5, x8 } = theme.getSpacing();

  // The content takes the free height and centres its children both ways within it.
  return StyleSheet.create({
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: x5 },
    title: { marginTop: x8, marginBottom: x3 },
    description: { ...theme.getFontPresets().bodyRS, textAlign: 'center' },
  });
};
