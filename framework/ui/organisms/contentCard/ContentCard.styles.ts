/*
 * Builds the one style sheet that the card, its two body variants and its link row share, from
 * theme colours, font presets and spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

/**
 * titleL and titleS are looked up by a name put together from the size prop, so a text search for
 * them finds no use; a new size needs an entry here.
 */
export function contentCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x6, x7, x8 } = theme.getSpacing();

  // In the bordered variant the heading's background hides the line behind it. A line height of 30
  // would shift the heading by -15, and a preset without one leaves it unshifted. The image box is
  // twice as wide as it is high, so 300 across gives 150.
  return StyleSheet.create({
    container: { width: '100%', alignItems: 'center' },
    icon: { marginBottom: x7 },
    imageIconContainer: { width: '100%', aspectRatio: 2, marginBottom: x6 },
    textContainer: { width: '100%', alignItems: 'center' },
    textContainerWithBorder: {
      width: '100%',
      marginTop: x8,
      paddingBottom: x8,
      paddingHorizontal: x5,
      borderWidth: 1,
      borderColor: colors.elements.divider.option1,
    },
    // Half a line up, so that the heading sits on the border.
    titleContainerStyleWithBorder: {
      width: '100%',
      alignItems: 'center',
      marginTop: -(presets.h3.lineHeight ?? 0) / 2,
      marginBottom: x4,
    },
    titleStyleWithBorder: {
      marginBottom: 0,
      paddingHorizontal: x1,
      backgroundColor: colors.background.option1,
    },
    titleCenter: { textAlign: 'center' },
    titleL: { marginBottom: x3 },
    titleS: { marginBottom: x3 },
    description: { ...presets.bodyRS, textAlign: 'center', color: colors.text.primary },
    buttonsContainer: { width: '100%', marginTop: x8 },
    contentContainer: { width: '100%', marginTop: x3, backgroundColor: colors.background.option2 },
    linkContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: x3,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: x3,
      paddingHorizontal: x5,
    },
    linkDivider: { flexDirection: 'row', height: x3, marginHorizontal: x1 },
  });
}
