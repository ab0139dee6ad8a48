/*
 * Builds the styles for the settings page.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function appSettingsStylesCreator(theme: Theme) {
  const colors = theme.getColors();

  // The content grows to at least the screen's height, and the automatic margin pushes the version
  // to the bottom. Longer content simply scrolls.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option1 },
    content: { flexGrow: 1 },
    version: { marginTop: 'auto', padding: theme.getSpacing().x6 },
    versionText: {
      ...theme.getFontPresets().bodyRS,
      color: colors.text.secondary,
      textAlign: 'center',
    },
  });
}
