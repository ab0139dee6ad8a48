/*
 * Builds the divider's styles from the theme. The line colour is not set here because it depends
 * on a prop. The two ignoreInsets entries use negative margins to reach 100 beyond the parent's
 * content on both ends.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const dividerStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    horizontal: { width: '100%', height: 1 },
    vertical: { width: 1, height: '100%' },
    withTextContainer: { width: '100%', flexDirection: 'row', alignItems: 'center' },
    withTextDivider: { flex: 1, width: 'auto' },
    text: {
      ...presets.section,
      maxWidth: '80%',
      paddingHorizontal: spacing.x3,
      color: colors.text.primary,
    },
    ignoreInsetsHorizontalContainer: { marginHorizontal: -100 },
    ignoreInsetsVerticalContainer: { marginVertical: -100 },
  });
};
