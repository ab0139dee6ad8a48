/*
 * Builds the welcome screen's styles from the theme's colours, font presets and spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function welcomeIlvoTemplateStylesCreator(theme: Theme) {
  const { text, background } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x5, x6, x8, x10 } = theme.getSpacing();

  // `gap` spaces the direct children of the scroll content. The benefits are nested deeper, inside
  // one of those children, so they need their own `marginBottom` to stand apart.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    content: { gap: x8, paddingHorizontal: x5, paddingVertical: x10 },
    logo: { alignSelf: 'center' },
    subtitle: { ...presets.bodyRM, textAlign: 'center', color: text.primary },
    title: { ...presets.bodyBM, textAlign: 'center', color: text.primary },
    benefit: { alignItems: 'center', gap: x3, marginBottom: x6 },
    benefitText: presets.bodyRS,
    skip: { height: 56, alignItems: 'center', justifyContent: 'center' },
    skipText: presets.bodyBM,
  });
}
