/*
 * Builds the favourites styles from a theme: the divider colour and the button's side padding
 * follow it, the other values are fixed.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const favoritesTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    list: { flex: 1 },
    separator: { height: 1, backgroundColor: theme.getColors().elements.divider.option1 },
    contentCardContainer: { justifyContent: 'flex-start', paddingTop: 170 },
    buttonContentCardContainer: { paddingHorizontal: theme.getSpacing().x10 },
  });
