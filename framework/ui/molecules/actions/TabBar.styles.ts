import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function tabBarStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, alignItems: 'center' },
    badge: { position: 'absolute', top: -2, start: '50%', marginStart: x1 },
    // The dot is pinned by its end, which here would lay it over the icon.
    dot: { start: 0 },
    title: {
      ...presets.tabBar,
      marginTop: x1,
      textAlign: 'center',
      color: colors.text.navigation.default,
    },
    activeTitle: { color: colors.text.navigation.active },
  });
}
