/*
 * Builds the styles of the failure and success templates from one base that fills the screen and
 * centres the outcome. The success styles add the row that announces the next product.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { frameStyles } from './FlowFrame.styles';

/**
 * Without as const, 'center' would widen to string and no longer fit the style types that
 * StyleSheet.create expects.
 */
const outcomeStyles = (theme: Theme) =>
  ({
    ...frameStyles,
    outcome: { flex: 1, justifyContent: 'center', padding: theme.getSpacing().x4 },
  }) as const;

export const reviewSubmissionFailureTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create(outcomeStyles(theme));

export function reviewListSubmissionSuccessTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    ...outcomeStyles(theme),
    nextRow: { paddingVertical: theme.getSpacing().x3 },
    nextLabel: { ...presets.label, color: colors.text.secondary },
    nextProduct: { ...presets.bodyBS, color: colors.text.primary },
  });
}
