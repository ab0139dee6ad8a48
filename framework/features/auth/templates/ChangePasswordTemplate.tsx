/*
 * Lays out a form that asks for the current password, then the new one, then a repeat of it.
 * Values and validity come from the enclosing Formik form, which must be mounted above, while
 * loading, the error snackbar and the password rules arrive as props.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import { NewPasswordField, PasswordField, type PasswordRulesProps } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

export interface ChangePasswordTemplateProps extends PasswordRulesProps {
  isLoading: boolean;
  errorSnackBarProps: SnackbarProps;
}

/**
 * `rules` collects `validatePassword` and `passwordTips` and goes to the new password field as it
 * is.
 */
export function ChangePasswordTemplate({
  isLoading,
  errorSnackBarProps,
  ...rules
}: ChangePasswordTemplateProps): ReactNode {
  const styles = useTemplateStyles('changePasswordTemplateStylesCreator');
  const { t } = useLocale();
  // True while the form has no recorded errors. Nothing here compares `confirmPassword` with
  // `password`, so a mismatch blocks the button only when the form's own validation reports it.
  const { isValid } = useFormikContext();

  return (
    <FormPage
      styles={styles}
      snackbar={{ ...errorSnackBarProps, testID: 'change_password_save_error_snackbar' }}
      button={{
        testID: 'submit',
        text: t('changePassword.submit'),
        loading: isLoading,
        disabled: !isValid,
      }}
    >
      <PasswordField
        name="currentPassword"
        label={t('changePassword.currentPasswordInputLabel')}
        autoComplete="current-password"
        returnKeyType="next"
        focusNextFieldOnSubmit
      />
      <NewPasswordField
        {...rules}
        withMessage
        label={t('changePassword.newPasswordInputLabel')}
        returnKeyType="next"
        focusNextFieldOnSubmit
      />
      <PasswordField
        name="confirmPassword"
        label={t('changePassword.confirmNewPasswordInputLabel')}
        returnKeyType="done"
      />
    </FormPage>
  );
}
