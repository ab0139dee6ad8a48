/*
 * Builds the styles that `BottomMenu` and `BottomMenuHeader` share under one style name. The title
 * container lies over the whole header row with equal margins at both sides, so the title stays
 * centred whatever the widths of the left element and the close button. Its margins must leave
 * room for those two, or a long title would run beneath them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function bottomMenuStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x11 } = theme.getSpacing();

  return StyleSheet.create({
    menuHeaderContainer: { paddingHorizontal: x5, paddingVertical: x3 },
    menuHeaderAttributesContainer: {
      height: 40,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    menuHeaderTitleContainer: {
      ...StyleSheet.absoluteFill,
      marginHorizontal: x11,
      justifyContent: 'center',
    },
    menuHeaderTitle: {
      ...presets.h3,
      color: colors.text.title.topNavigationBar,
      textAlign: 'center',
    },
    menuHeaderDescription: {
      ...presets.label,
      lineHeight: 20,
      color: colors.text.label,
      textAlign: 'center',
    },
    menuBackground: { borderRadius: 0, backgroundColor: colors.background.option1 },
    descriptionContainer: { marginTop: x4 },
    descriptionTitle: { ...presets.bodyBS, color: colors.text.primary },
    descriptionMargin: { marginBottom: x1 },
    descriptionText: { ...presets.footnoteRM, color: colors.text.label },
    emptyContent: { height: 1 },
    // A second press must not repeat the one that closed the menu.
    leaving: { pointerEvents: 'none' },
  });
}
