/*
 * Builds the style sheets for the auth form templates from one shared base. Templates ask for them
 * by the exported names, given as strings to `useTemplateStyles`, so renaming an export breaks
 * that lookup.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';
import { createFormPageStyles } from '@framework/ui/forms/FormPage.styles';

import { resendStyles } from '../organisms/resend.styles';

/**
 * Entries listed after the spread replace base entries of the same name.
 */
function formPage(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();

  return StyleSheet.create({
    ...createFormPageStyles(theme),
    title: { ...presets.bodyRM, color: colors.text.primary },
    bold: presets.bodyBM,
    link: { alignSelf: 'flex-start' },
  });
}

export const emailVerificationTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const signInWithEmailTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const forgotPasswordTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const resetPasswordTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const changePasswordTemplateStylesCreator = (theme: Theme) => formPage(theme);

/**
 * Adds the consent and policy styles used only by registration, while the title and bold styles
 * still come from the base.
 */
export const registerTemplateStylesCreator = (theme: Theme) => ({
  ...formPage(theme),
  ...StyleSheet.create({
    consent: { paddingHorizontal: 0, backgroundColor: 'transparent' },
    consentText: { ...theme.getFontPresets().bodyRS, marginEnd: theme.getSpacing().x4 },
    policy: {
      ...theme.getFontPresets().bodyRXS,
      marginBottom: theme.getSpacing().x3,
      textAlign: 'center',
      color: theme.getColors().text.secondary,
    },
  }),
});

/**
 * The resend styles come last and win on a shared name. The template and its timer row both read
 * this merged result.
 */
export const otpCheckTemplateStylesCreator = (theme: Theme) => ({
  ...formPage(theme),
  ...resendStyles(theme),
});
