/*
 * Keeps a gap below each image tile, taken from the theme's spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const categoryMenuNestedStylesCreator = (theme: Theme) =>
  StyleSheet.create({ imageContainer: { marginBottom: theme.getSpacing().x2 } });
