/*
 * Keeps the fields of the join form x5 apart.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const joinIlvoStylesCreator = (theme: Theme) =>
  StyleSheet.create({ container: { gap: theme.getSpacing().x5 } });
