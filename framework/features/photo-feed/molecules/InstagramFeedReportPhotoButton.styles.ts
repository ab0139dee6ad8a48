/*
 * Builds the label's style from the footnote preset, with `color` after the spread so that it
 * wins.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const instagramFeedReportPhotoButtonStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    text: { ...theme.getFontPresets().footnoteRM, color: theme.getColors().text.secondary },
  });
