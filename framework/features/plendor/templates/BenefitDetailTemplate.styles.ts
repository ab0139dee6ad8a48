import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function benefitDetailTemplateStylesCreator(theme: Theme) {
  const { x1, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    fill: { flex: 1 },
    // A banner that grew would take half of the height that the conditions need.
    banner: { flexGrow: 0 },
    conditions: { alignSelf: 'center' },
    // Two labels share the row, and the usual size would cut them short.
    buttonText: theme.getFontPresets().buttonBS,
    button: { paddingHorizontal: x1 },
    buttons: { paddingHorizontal: x5, paddingVertical: x4 },
  });
}
