import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function membershipIdStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x5 } = theme.getSpacing();

  return StyleSheet.create({
    screen: { flex: 1, paddingTop: 88, backgroundColor: colors.background.option2 },
    logo: { alignSelf: 'center' },
    member: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: x2,
      paddingHorizontal: x5,
    },
    title: presets.h3,
    id: { ...presets.bodyRS, color: colors.text.secondary, letterSpacing: 2 },
    code: { marginVertical: 80 - x2 },
    hint: { ...presets.bodyRS, textAlign: 'center' },
    bottomBar: { borderTopWidth: 0, backgroundColor: colors.background.option2 },
  });
}
