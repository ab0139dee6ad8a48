/*
 * Turns the theme's colours, font presets and spacing into the styles of the order progress card.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderProgressCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x5, x6 } = theme.getSpacing();

  // The steps column flexes to fill the row beside the timeline. The pending title sets a colour
  // alone, since it is laid over the title style and must come after it in the array.
  return StyleSheet.create({
    container: { backgroundColor: colors.background.option1 },
    description: presets.bodyBS,
    row: { flexDirection: 'row', paddingHorizontal: x5, paddingTop: x3 },
    timeline: { paddingTop: x1 },
    steps: { flex: 1, marginStart: x6 },
    step: { minHeight: 52, paddingBottom: x3 },
    title: { ...presets.bodyRS, color: colors.text.primary },
    pendingTitle: { color: colors.text.disabled },
    subnote: { ...presets.footnoteRM, marginTop: x1, color: colors.text.secondary },
    callStore: { alignItems: 'flex-start', marginTop: x3, marginBottom: x1 },
  });
}
