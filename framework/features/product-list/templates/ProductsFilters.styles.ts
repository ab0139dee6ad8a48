/*
 * Builds the styles of the two filter templates: both start from the same container and footer,
 * and each adds its own text styles, so a change in createFrame reaches both.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

function createFrame(theme: Theme) {
  const { background, input } = theme.getColors();
  return {
    container: { flex: 1, backgroundColor: background.option2 },
    footer: { padding: theme.getSpacing().x5, backgroundColor: input.defaultFl },
  };
}

export const productsFiltersStylesCreator = (theme: Theme) =>
  StyleSheet.create({ ...createFrame(theme), label: { textTransform: 'none' } });

export const productsSpecificFilterStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    ...createFrame(theme),
    title: theme.getFontPresets().bodyRM,
    count: { marginStart: theme.getSpacing().x1 },
  });
