/*
 * Builds the styles of the delivery information page from the theme; the shared x5 side inset
 * aligns the section titles with the sign-in prompt, and marginStart follows the reading
 * direction.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productDetailsDeliveryInformationStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    sectionTitle: { paddingHorizontal: x5, paddingTop: x6, paddingBottom: x3 },
    notAvailable: { ...presets.bodyBS, marginStart: x1, color: text.invalid },
    address: { color: text.secondary },
    signIn: { gap: x4, paddingHorizontal: x5, paddingTop: x6 },
    signInText: presets.bodyRM,
  });
}
