/*
 * Styles a centred block of headings, text and a button that stretches across its parent, with
 * font presets and one spacing step taken from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function plendorCompleteRegistrationStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x2 } = theme.getSpacing();

  return StyleSheet.create({
    card: { alignSelf: 'stretch', gap: x2 },
    heading: { ...presets.h4, textAlign: 'center' },
    text: { ...presets.bodyRS, textAlign: 'center' },
    button: { marginTop: x2 },
  });
}
