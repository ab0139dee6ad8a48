/*
 * Builds the dropdown's style sheet from the theme's colors, spacing and fonts, with the shared
 * label and message texts spread in first so that a later key of the same name would replace them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';
import { createFieldTexts } from './fieldTexts';

/**
 * `octagon` holds only a radius, so it must follow `ellipse` in a style array: it replaces the
 * radius and keeps the swatch's size and border.
 */
export const dropdownStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    ...createFieldTexts(theme),
    value: { ...presets.bodyRM, color: colors.text.primary },
    smallValue: { ...presets.bodyRS },
    subValue: { ...presets.bodyRS, color: colors.text.readonly },
    marginTop: { marginTop: spacing.x1 },
    crossedOutTitle: { textDecorationLine: 'line-through' },
    textContainer: { flex: 1, justifyContent: 'center' },
    sizeContainer: { flexDirection: 'row', alignItems: 'center' },
    content: { flex: 1 },
    ellipse: {
      width: spacing.x4,
      height: spacing.x4,
      marginEnd: spacing.x2,
      borderRadius: spacing.x2,
      borderWidth: 1,
      borderColor: colors.input.disabledStr,
    },
    octagon: { borderRadius: spacing.x1 },
  });
};
