/*
 * Lays out a form that takes a new password and its repetition, without asking for the current
 * one. The two values and their validity belong to the enclosing Formik form, and the caller
 * supplies loading, the snackbar and the password rules.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import { NewPasswordField, PasswordField, type PasswordRulesProps } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

export interface ResetPasswordTemplateProps extends PasswordRulesProps {
  isResetLoading: boolean;
  snackbarProps: SnackbarProps;
}

/**
 * `rules` carries `validatePassword` and `passwordTips` to the new password field. As
 * `withMessage` is not passed, that field shows its error state without a message text.
 */
export function ResetPasswordTemplate({
  isResetLoading,
  snackbarProps,
  ...rules
}: ResetPasswordTemplateProps): ReactNode {
  const styles = useTemplateStyles('resetPasswordTemplateStylesCreator');
  const { t } = useLocale();
  // The button depends on this flag alone, so a difference between the two entries has to appear
  // among the form's errors to block it.
  const { isValid } = useFormikContext();

  return (
    <FormPage
      styles={styles}
      snackbar={snackbarProps}
      button={{
        testID: 'submit',
        text: t('resetPassword.submit'),
        loading: isResetLoading,
        disabled: !isValid,
      }}
    >
      <NewPasswordField
        {...rules}
        testID="passwordInput"
        label={t('resetPassword.newPasswordInputLabel')}
        returnKeyType="next"
        focusNextFieldOnSubmit
      />
      <PasswordField
        name="confirmPassword"
        testID="confirmPasswordInput"
        label={t('resetPassword.confirmNewPasswordInputLabel')}
        returnKeyType="done"
      />
    </FormPage>
  );
}
