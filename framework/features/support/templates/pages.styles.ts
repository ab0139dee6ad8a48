/*
 * Creates the styles of the support pages: the two menu pages share one fixed sheet, while the
 * about page's is built from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

const menuStyles = StyleSheet.create({ container: { flex: 1 } });

export const helpSupportTemplateStylesCreator = () => menuStyles;
export const termsAndConditionsStylesCreator = () => menuStyles;

export function aboutTemplateStylesCreator(theme: Theme) {
  const { x4, x5, x8 } = theme.getSpacing();
  // `color` stands after the `h3` preset, so it wins over any color that the preset brings.
  return StyleSheet.create({
    footer: { alignItems: 'center', gap: x4, paddingVertical: x8 },
    title: { ...theme.getFontPresets().h3, color: theme.getColors().text.primary },
    socials: { flexDirection: 'row', gap: x5, marginBottom: x4 },
  });
}
