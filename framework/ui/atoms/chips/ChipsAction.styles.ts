/*
 * Builds the action chip's styles: a common wrapper, paddings for S and M, and default and pressed
 * looks laid over it. ChipsAction picks the padding by adding the size letter to 'chipsWrapper'.
 * The wrapper's border is 1 wide in either state, so selecting a chip changes colours without
 * moving its content.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const chipsActionStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  const { actionable } = colors.elements.chips;

  return StyleSheet.create({
    chipsWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'flex-start',
      borderWidth: 1,
    },
    chipsWrapperS: { padding: spacing.x2 },
    chipsWrapperM: { padding: spacing.x3 },
    chipsWrapperDefault: { borderColor: actionable.defaultStr },
    chipsWrapperPressed: {
      borderColor: actionable.selectedStr,
      backgroundColor: actionable.selectedFl,
    },
    actionIcon: { marginEnd: spacing.x1 },
    deleteIconWrapper: { marginStart: spacing.x2 },
    chipsText: { ...presets.label, flexShrink: 1, color: colors.text.chips.actionable.default },
    activeChipsText: { color: colors.text.chips.actionable.active },
    disableContainer: { ...StyleSheet.absoluteFill },
  });
};
