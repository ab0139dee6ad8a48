/*
 * Builds the image chip's styles, with a 60 by 40 picture above centred text. The border exists
 * from the start in the transparent colour, so selecting only recolours it. The minimum width just
 * fits the picture, padding and border: 60 + 2 * 3 + 2 * 1 = 68.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const chipsImageStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  const { selectedFl, selectedStr } = colors.elements.chips.actionable;

  return StyleSheet.create({
    chipsWrapper: {
      minWidth: 68,
      minHeight: 64,
      padding: 3,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: colors.transparent,
      alignItems: 'center',
      justifyContent: 'center',
    },
    chipsWrapperActive: { backgroundColor: selectedFl, borderColor: selectedStr },
    imageContainer: { width: 60, height: 40 },
    chipsText: {
      ...presets.bodyRXS,
      marginTop: spacing.x1,
      textAlign: 'center',
      color: colors.text.chips.actionable.default,
    },
    activeChipsText: { color: colors.text.chips.actionable.active },
  });
};
