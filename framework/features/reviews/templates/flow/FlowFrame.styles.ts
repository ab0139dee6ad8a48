import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function reviewFlowStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x6, x8 } = theme.getSpacing();

  return StyleSheet.create({
    fill: { flex: 1 },
    answers: { gap: x6, paddingHorizontal: x4, paddingVertical: x8 },
    stars: { alignSelf: 'center' },
    counter: {
      ...presets.footnoteRM,
      marginTop: x1,
      textAlign: 'end',
      color: colors.text.secondary,
    },
    outcome: { flex: 1, justifyContent: 'center', padding: x4 },
    nextRow: { paddingVertical: x3 },
    nextLabel: { ...presets.label, color: colors.text.secondary },
    nextProduct: { ...presets.bodyBS, color: colors.text.primary },
  });
}
