/*
 * Builds the checkbox styles from the theme: the row, the box in its four states and the label. A
 * label on the left is done by reversing the row, so leftLabelText also has to move the gap to the
 * label's other side.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const checkboxStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  const { active, inactive } = colors.controls.checkAndRadio;

  // The keys inactive, active, inactiveDisabled and activeDisabled are put together from strings
  // in Checkbox, so renaming one means changing the state expression there too.
  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center' },
    leftLabelContainer: { flexDirection: 'row-reverse' },
    containerWithTopOffset: { marginTop: spacing.x3 },
    checkboxContainer: {
      width: 20,
      height: 20,
      borderWidth: 1,
      alignItems: 'center',
      justifyContent: 'center',
    },
    inactive: { backgroundColor: inactive.bodyDefaultFl, borderColor: inactive.bodyDefaultStr },
    active: { backgroundColor: active.knobDefault, borderColor: active.bodyDefaultStr },
    inactiveDisabled: {
      backgroundColor: inactive.bodyDisabledFl,
      borderColor: inactive.bodyDisabledStr,
    },
    activeDisabled: { backgroundColor: active.bodyDisabledFl, borderColor: active.bodyDisabledStr },
    labelText: {
      ...presets.label,
      flexShrink: 1,
      marginStart: spacing.x2,
      color: colors.text.primary,
    },
    leftLabelText: { marginStart: 0, marginEnd: spacing.x2 },
    disabledLabelText: { color: colors.text.disabled },
  });
};
