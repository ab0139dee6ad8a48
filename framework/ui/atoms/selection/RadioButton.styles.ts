/*
 * Builds the radio button styles from the theme: a ring, the dot inside it and the label. Disabled
 * entries change colours alone and go on top of the base ones. For a label on the left the row is
 * reversed and the label's gap changes sides.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const radioButtonStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  const { active, inactive } = colors.controls.checkAndRadio;
  // Centres the ring in its pressable and the dot in the ring: the 12 wide dot has 3 free on each
  // side of the ring's inner 18.
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center' },
    leftSidedContainer: { flexDirection: 'row-reverse' },
    radioContainer: { ...centred, width: spacing.x5, height: spacing.x5 },
    ring: {
      ...centred,
      width: 20,
      height: 20,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: inactive.bodyDefaultStr,
      backgroundColor: inactive.bodyDefaultFl,
    },
    ringDisabled: {
      borderColor: inactive.bodyDisabledStr,
      backgroundColor: inactive.bodyDisabledFl,
    },
    dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: active.bodyDefaultStr },
    dotDisabled: { backgroundColor: active.bodyDisabledStr },
    label: { ...presets.label, flexShrink: 1, marginStart: spacing.x2, color: colors.text.primary },
    leftSidedLabel: { marginStart: 0, marginEnd: spacing.x2 },
  });
};
