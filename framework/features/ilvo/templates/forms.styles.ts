/*
 * Builds the styles of the Ilvo form templates from one common base plus a few additions per form.
 * The exports are registered together through a namespace import in `views.ts`, so a new export
 * here also becomes a template style, and the base stays unexported.
 */
import { StyleSheet } from 'react-native';

import { createFormPageStyles } from '@framework/ui/forms/FormPage.styles';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

function ilvoForm(theme: Theme) {
  const { text, background } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3 } = theme.getSpacing();

  // The form page styles come first so that the entries below win wherever a name is the same.
  return StyleSheet.create({
    ...createFormPageStyles(theme),
    container: { flex: 1, backgroundColor: background.option1 },
    benefits: { ...presets.bodyRS, color: text.primary },
    policy: { ...presets.bodyRXS, marginBottom: x3, textAlign: 'center', color: text.secondary },
  });
}

export function signInWithIlvoTemplateStylesCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();
  // `fullWidth` pulls the rows out by `x5` on both sides, and `field` pads by the same `x5`, so
  // the input lines up with the page content again. Change the two together.
  return {
    ...ilvoForm(theme),
    ...StyleSheet.create({
      fullWidth: { marginHorizontal: -x5 },
      field: { paddingHorizontal: x5, paddingBottom: x5 },
    }),
  };
}

export const joinIlvoTemplateStylesCreator = (theme: Theme) => ({
  ...ilvoForm(theme),
  ...StyleSheet.create({
    tabs: { flexGrow: 0, backgroundColor: theme.getColors().background.option1 },
    fillDetails: { height: 'auto', paddingHorizontal: 0 },
  }),
});

export const ilvoRedemptionTemplateStylesCreator = (theme: Theme) => ({
  ...ilvoForm(theme),
  ...StyleSheet.create({ inputs: { gap: theme.getSpacing().x3 } }),
});
