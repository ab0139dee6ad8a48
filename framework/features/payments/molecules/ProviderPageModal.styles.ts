/*
 * Builds the styles of the full-screen provider page from the theme: a column that fills its
 * parent, and a header row of fixed height whose title takes the width left beside the close
 * button.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function providerPageModalStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x4, x5, x14 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option1 },
    header: { flexDirection: 'row', alignItems: 'center', height: x14, paddingHorizontal: x5 },
    title: {
      ...presets.h3,
      flex: 1,
      marginStart: x4,
      textAlign: 'center',
      color: colors.text.title.topNavigationBar,
    },
  });
}
