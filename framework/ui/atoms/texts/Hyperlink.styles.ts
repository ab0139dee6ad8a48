/*
 * Builds the link's styles from the theme. While loading, `opaque` makes the content fully
 * transparent yet leaves its space, so the link keeps its size under the centred spinner. The
 * shrinking entries let long text wrap beside an icon.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const hyperlinkStylesCreator = (theme: Theme) => {
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      maxWidth: '100%',
    },
    content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    textS: { ...presets.linkS, flexShrink: 1 },
    textM: { ...presets.linkM, flexShrink: 1 },
    activityIndicatorContainer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
    },
    opaque: { opacity: 0 },
    underlineNone: { textDecorationLine: 'none' },
    alignWithText: { marginBottom: -3 },
  });
};
