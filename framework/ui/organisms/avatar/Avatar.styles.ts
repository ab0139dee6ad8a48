/*
 * Builds the avatar's style sheet from the theme's colours and font presets. Avatar looks up the
 * circle by its size prop and reads that entry's width, borderWidth and padding to size the
 * progress ring, so these must stay plain numbers.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function avatarStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  // The inner circle of the big size measures 84 - 2 * 3 - 2 * 2 = 74; innerContainer uses that as
  // its radius, which is more than half and so still gives a full circle. The badge ends at 60 +
  // 24 = 84, the width of the big circle, and a 24 wide icon starting at 30 has its middle at 42,
  // half of 84.
  return StyleSheet.create({
    container: {
      borderColor: colors.elements.divider.option2,
      backgroundColor: colors.background.option1,
    },
    big: { width: 84, height: 84, borderRadius: 84, borderWidth: 3, padding: 2 },
    normal: { width: 40, height: 40, borderRadius: 40, borderWidth: 1.5, padding: 1.5 },
    small: { width: 24, height: 24, borderRadius: 24, borderWidth: 1, padding: 1 },
    innerContainer: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 74,
      overflow: 'hidden',
      backgroundColor: colors.icons.default,
    },
    text: {
      // In a larger font, wide initials such as "س ش" or "M W" are cut off.
      ...presets.h3,
      textAlign: 'center',
      textTransform: 'uppercase',
      color: colors.text.primaryOpt1,
    },
    normalText: presets.bodyBS,
    smallText: presets.footnoteBS,
    image: StyleSheet.absoluteFill,
    badge: {
      position: 'absolute',
      bottom: 0,
      start: 60,
      width: 24,
      height: 24,
      borderRadius: 15,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.option1,
    },
    badgeTextContainer: {
      width: 30,
      height: 30,
      borderWidth: 1,
      borderColor: colors.background.option1,
    },
    badgeText: { ...presets.bodyBXS, fontSize: 10, color: colors.text.primaryOpt1 },
    crown: { position: 'absolute', top: -18, start: 30 },
    editIcon: { position: 'absolute', bottom: 5 },
    backdropShadow: {
      position: 'absolute',
      bottom: 0,
      width: 84,
      height: 22,
      borderBottomEndRadius: 74,
      opacity: 0.5,
      backgroundColor: colors.background.option1,
    },
  });
}
