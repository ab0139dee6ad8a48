/*
 * Builds the styles of a single tab, which shows either text or a picture, from the theme. The
 * picture's name and the selection line are positioned absolutely, so neither changes the tab's
 * layout when it appears.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const tabSingleMobileStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  // Pictures take the full height of the 46 high container.
  return StyleSheet.create({
    container: { height: 46, alignItems: 'center', justifyContent: 'center' },
    title: { ...presets.tabBar, paddingHorizontal: spacing.x2 },
    imageContainer: { width: 100, height: '100%' },
    simpleImageContainer: { width: 150, height: '100%' },
    activeSimpleImageContainer: { backgroundColor: colors.background.option2 },
    pictureName: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.option1,
    },
    tab: { maxWidth: '100%' },
    bottomDivider: {
      position: 'absolute',
      bottom: 0,
      start: spacing.x2,
      end: spacing.x2,
      height: 2,
      backgroundColor: colors.controls.tabs.active.defaultStr,
    },
  });
};
