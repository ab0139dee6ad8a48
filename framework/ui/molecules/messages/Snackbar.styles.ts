/*
 * Builds the styles for the snackbar's bar, for the container that slides it in, and for the layer
 * that holds the app-wide one. The bar is at least x14 high, and that layer ends x14 above the
 * bottom.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function snackbarStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x5, x6, x14 } = theme.getSpacing();

  // `container` already carries the negative background, so a type's background has to come after
  // it to show. `box-none` lets touches pass through the layer itself while its children still
  // receive them. The `zIndex` of 100 is only a base: SnackBarContainer puts the message's own
  // layer after it, 101 for the first message and one more for each `show`.
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x3,
      minHeight: x14,
      paddingHorizontal: x5,
      paddingVertical: x3,
      backgroundColor: colors.elements.snackbar.negative,
    },
    positiveBackground: { backgroundColor: colors.elements.snackbar.positive },
    negativeBackground: { backgroundColor: colors.elements.snackbar.negative },
    neutralBackground: { backgroundColor: colors.elements.snackbar.neutral },
    informationalBackground: { backgroundColor: colors.elements.snackbar.informational },
    warningBackground: { backgroundColor: colors.elements.snackbar.warning },
    iconWrapper: { width: x6, height: x6, alignItems: 'center', justifyContent: 'center' },
    content: { flex: 1, gap: x1 },
    title: { ...presets.bodyBS, color: colors.text.snackbar.primary },
    description: { ...presets.bodyRS, color: colors.text.snackbar.secondary },
    linkWrapper: { maxWidth: '40%' },
    link: { textTransform: 'none' },
    bottomContainer: { position: 'absolute', start: 0, end: 0, bottom: 0 },
    // Leaves the tab bar free to press.
    aboveTabBar: {
      position: 'absolute',
      start: 0,
      end: 0,
      top: 0,
      bottom: x14,
      pointerEvents: 'box-none',
    },
    topContainer: { position: 'absolute', start: 0, end: 0, top: 0 },
    // Clipped, so that the bar rises from behind whatever lies past the edge.
    contentContainer: { zIndex: 100, overflow: 'hidden' },
  });
}
