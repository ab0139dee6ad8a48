/*
 * Builds the styles of the rating and questionnaire steps from the shared stepStyles; only the
 * general rating adds one, to centre its stars.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { stepStyles } from './FlowFrame.styles';

export const reviewGeneralRatingTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create({ ...stepStyles(theme), stars: { alignSelf: 'center' } });

/**
 * The template finds this creator by its name as a string, so both must be renamed together.
 */
export const reviewSecondaryRatingTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create(stepStyles(theme));

export const reviewQuestionnaireTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create(stepStyles(theme));
