/*
 * Styles shared by the parts of the bag template; the `zIndex` keeps the bottom bar above its
 * overlapping siblings.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const bottomMenuContainerMinHeight = 371;

export const shoppingCartStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    listWrapper: { flex: 1 },
    bottomBarWrapper: { zIndex: 10 },
    hidden: { display: 'none' },
    bottomMenuContainer: { flexShrink: 1, backgroundColor: theme.getColors().background.option1 },
  });
