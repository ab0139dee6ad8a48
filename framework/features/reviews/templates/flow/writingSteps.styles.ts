/*
 * Builds the styles of the writing, photo and finalization steps from the shared stepStyles. The
 * writing step adds the style for the character counter below its body input.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { stepStyles } from './FlowFrame.styles';

export const writingReviewSummaryTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    ...stepStyles(theme),
    counter: {
      ...theme.getFontPresets().footnoteRM,
      marginTop: theme.getSpacing().x1,
      textAlign: 'end',
      color: theme.getColors().text.secondary,
    },
  });

/**
 * useTemplateStyles looks this up by name, so the string in the template has to match it.
 */
export const reviewPhotoAdditionTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create(stepStyles(theme));

export const reviewFinalizationTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create(stepStyles(theme));
