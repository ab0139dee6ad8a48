import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function returnItemsConfirmationTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    contentCard: {
      paddingVertical: x8,
      paddingHorizontal: x5,
      backgroundColor: colors.background.option1,
    },
    nextSteps: { gap: x4, marginTop: x3, padding: x5, backgroundColor: colors.background.option1 },
    nextStepsTitle: { ...presets.section, color: colors.text.title.section },
    step: { alignItems: 'flex-start', paddingHorizontal: 0, paddingVertical: 0 },
    stepIcon: { marginTop: x1 / 2 },
    stepTitle: { ...presets.bodyBS, color: colors.text.primary },
    stepText: { ...presets.bodyRS, marginTop: x1, color: colors.text.secondary },
    courier: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x3,
      padding: x5,
      borderTopWidth: 1,
      borderColor: colors.elements.divider.option1,
      backgroundColor: colors.elements.lists.default,
    },
    courierText: { ...presets.bodyRS, flex: 1, color: colors.text.primary },
  });
}
