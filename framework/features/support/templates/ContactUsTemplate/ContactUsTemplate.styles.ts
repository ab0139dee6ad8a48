/*
 * Builds the styles for the contact form, its drop-downs and the success view from the theme's
 * colours, fonts and spacing.
 */
import { StyleSheet } from 'react-native';

import { createFormPageStyles } from '@framework/ui/forms/FormPage.styles';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function contactUsStylesCreator(theme: Theme) {
  const { background, elements, text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5, x8, x11, x14 } = theme.getSpacing();
  // The form page's styles are spread first, so a key repeated below replaces that entry whole.
  // unreachable stops touches on the fields it covers. separated sets just a border width and
  // takes its colour from dropDownlistItemContainerStyle, so the two have to be applied together.
  // dropDownStyle and openDropDownStyle are empty and leave the field's own look alone.
  return {
    ...createFormPageStyles(theme),
    ...StyleSheet.create({
      channels: { flexDirection: 'row', gap: x8, marginTop: x1 },
      inputContainer: { gap: x5 },
      unreachable: { pointerEvents: 'none' },
      dropDownStyle: {},
      openDropDownStyle: {},
      dropDownContainerStyle: {
        marginTop: x1,
        overflow: 'hidden',
        borderWidth: 1,
        borderColor: elements.divider.option1,
        backgroundColor: background.option1,
      },
      dropDownlistItemContainerStyle: {
        minHeight: x14,
        flexDirection: 'row',
        alignItems: 'center',
        gap: x3,
        paddingHorizontal: x5,
        paddingVertical: x4,
        borderColor: elements.divider.option1,
      },
      separated: { borderTopWidth: 1 },
      option: { ...presets.bodyRM, flex: 1, color: text.primary },
      success: { flex: 1, justifyContent: 'center', marginHorizontal: x11 },
      successIcon: { alignSelf: 'center', marginBottom: x4 },
      successTitle: presets.h3,
    }),
  };
}
