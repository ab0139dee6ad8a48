/*
 * Builds the styles shared by the style steps and the result screen from the theme's colours,
 * fonts and spacing, so a theme change needs no edit here.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function findMyStyleTemplateStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x5, x6 } = theme.getSpacing();

  // resultTitle prefers the h1Decorative preset and falls back to h1 in themes without it.
  // Properties written after a spread preset win, so textAlign holds whatever the preset says.
  return StyleSheet.create({
    container: { flex: 1 },
    stepper: { marginTop: x4 },
    row: { flexGrow: 0 },
    options: { gap: x3, paddingHorizontal: x5 },
    option: { width: 220, minHeight: 216 },
    optionContent: { flex: 1, justifyContent: 'space-between', padding: x4 },
    tagline: { color: text.valid },
    skip: { alignSelf: 'center', marginTop: x6 },
    card: { paddingVertical: x6 },
    cardContent: { backgroundColor: 'transparent' },
    cardTitle: presets.bodyRM,
    result: { alignItems: 'center', gap: x2 },
    resultTitle: { ...(presets.h1Decorative ?? presets.h1), textAlign: 'center' },
    noMatch: { ...presets.bodyRS, marginBottom: x4, paddingHorizontal: x5, textAlign: 'center' },
  });
}
