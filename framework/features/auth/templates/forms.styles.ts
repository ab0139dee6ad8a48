import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { resendStyles } from '../organisms/resend.styles';

function formPage(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    page: { flex: 1 },
    content: { gap: x5, paddingHorizontal: x5, paddingVertical: x6 },
    title: { ...presets.bodyRM, color: colors.text.primary },
    bold: presets.bodyBM,
    link: { alignSelf: 'flex-start' },
  });
}

export type FormPageStyles = ReturnType<typeof formPage>;

export const emailVerificationTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const signInWithEmailTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const forgotPasswordTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const resetPasswordTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const changePasswordTemplateStylesCreator = (theme: Theme) => formPage(theme);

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

export const otpCheckTemplateStylesCreator = (theme: Theme) => ({
  ...formPage(theme),
  ...resendStyles(theme),
});
