/*
 * Builds the style sheet of the text input from the theme: the frame, its states, the text inside
 * and the side slots. TextInput lays the state styles over the base ones in arrays, TextInputSlot
 * takes the slot styles, and Dropdown borrows the frame.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';
import { createFieldTexts } from './fieldTexts';

/**
 * State styles hold only the keys they change, so they work only after their base style. Where two
 * set the same key, as the active and invalid frames do with `borderColor`, the later one in the
 * array wins.
 */
export const textInputStylesCreator = (theme: Theme) => {
  const { input, text } = theme.getColors();
  const spacing = theme.getSpacing();
  // The line height is kept out of the single-line `input` style; `multilineInput` puts it back.
  const { lineHeight, ...font } = theme.getFontPresets().bodyRM;

  return StyleSheet.create({
    ...createFieldTexts(theme),
    inputWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: '100%',
      height: 48,
      paddingHorizontal: spacing.x3,
      borderWidth: 1,
      borderColor: input.defaultStr,
      backgroundColor: input.defaultFl,
    },
    inputWrapperSmall: { height: 32, paddingHorizontal: spacing.x2 },
    multilineInputWrapper: { height: 96 },
    activeInputWrapper: { borderColor: input.focusedStr },
    invalidInputWrapper: { borderColor: input.invalidStr },
    disabledInputWrapper: { backgroundColor: input.disabledFl },
    readonlyInputWrapper: { backgroundColor: input.readonlyFl },
    input: {
      ...font,
      flex: 1,
      minWidth: 0,
      height: '100%',
      paddingVertical: spacing.x3,
      paddingStart: 0,
      color: text.primary,
      // The box's border shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    // The Arabic font is too tall for the usual insets.
    inputArabicAndroid: {
      lineHeight: 26,
      textAlignVertical: 'center',
      paddingTop: spacing.x1,
      paddingBottom: spacing.x1,
    },
    secureTextEntryFont: { fontFamily: 'System' },
    multilineInput: { lineHeight, textAlignVertical: 'top', paddingTop: spacing.x2 },
    // A field's alignment is not mirrored with the layout.
    rtlInput: { textAlign: 'right' },
    readonlyInput: { color: text.readonly },
    disabledInput: { color: text.disabled },
    leftSlotWrapper: { alignItems: 'center', justifyContent: 'center', marginEnd: spacing.x3 },
    rightSlotWrapper: { alignItems: 'center', justifyContent: 'center' },
  });
};
