/*
 * Provides styles for the address choice: the list fills the space left by the bottom bar, and
 * rows grow with their text.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const productDetailsSelectAddressStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    list: { flex: 1 },
    row: { height: 'auto', paddingVertical: theme.getSpacing().x4 },
  });
