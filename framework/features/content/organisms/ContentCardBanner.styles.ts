/*
 * Takes the banner's outer padding and centred body text from the theme. The component looks these
 * styles up in the registry by the string contentCardBannerStylesCreator.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function contentCardBannerStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { paddingVertical: x8, paddingHorizontal: x5 },
    contentBlock: { width: '100%', alignItems: 'center', justifyContent: 'center' },
    content: { ...presets.bodyRS, color: colors.text.primary, textAlign: 'center' },
  });
}
