/*
 * Builds the styles of the stepper: a bordered row of two buttons around a value, with a label
 * above and an error text below. The read-only and disabled entries hold just the colours that
 * differ and rely on being applied after the base ones.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const quantitySelectorStepperStylesCreator = (theme: Theme) => {
  const { input, text } = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  // Shared by both buttons and the value so that they stay the same size. Shrinking lets the three
  // fit the 142 left inside the container's two borders.
  const cell = {
    flexShrink: 1,
    width: spacing.x12,
    height: spacing.x12,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;

  return StyleSheet.create({
    label: { ...presets.label, marginBottom: spacing.x2, color: text.title.topNavigationBar },
    container: {
      flexDirection: 'row',
      maxWidth: 144,
      borderWidth: 1,
      borderColor: input.defaultStr,
    },
    button: cell,
    readOnlyButton: { backgroundColor: input.readonlyFl },
    disabledButton: { backgroundColor: input.disabledFl },
    value: { ...cell, borderStartWidth: 1, borderEndWidth: 1, borderColor: input.defaultStr },
    readOnlyValue: { backgroundColor: input.readonlyFl, borderColor: input.readonlyStr },
    disabledValue: { backgroundColor: input.disabledFl, borderColor: input.disabledStr },
    valueText: { ...presets.bodyRM },
    valueTextPlaceholder: { color: text.placeholder },
    readOnlyValueText: { color: text.readonly },
    disabledValueText: { color: text.disabled },
    errorMessageText: { ...presets.footnoteRM, marginTop: spacing.x2, color: text.invalid },
    errorBorder: { borderColor: input.invalidStr },
  });
};
