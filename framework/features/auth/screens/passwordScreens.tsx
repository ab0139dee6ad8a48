/*
 * Holds the screens for requesting a password reset, setting a new password from a link, and
 * changing the password while signed in. Each hook owns its form, which reaches the fields through
 * FormikProvider. The two screens that set a password also share usePasswordValidation.
 */
import { FormikProvider } from 'formik';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function ForgotPasswordScreen() {
  const Template = useTemplate('ForgotPasswordTemplate');
  const { formState, ...props } = useHook('useForgotPassword')();

  return (
    <FormikProvider value={formState}>
      <Template {...props} />
    </FormikProvider>
  );
}

export function ResetPasswordScreen() {
  const Template = useTemplate('ResetPasswordTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const ErrorView = useOrganism('ErrorView');
  const { t } = useLocale();
  const { formState, isResetLoading, snackbarProps, errorTexts, clearError, ...link } =
    useHook('useResetPassword')();
  // Takes the value from the form state, so the tips follow the password as it is typed.
  const { validatePassword, passwordTips } = useHook('usePasswordValidation')(
    formState.values.password,
  );

  // An expired link cannot be helped by trying again, so this view offers a new link instead. For
  // other errors it is undefined, and the retry handler merely clears the error.
  const expiredView = link.isLinkExpired ? (
    <ErrorView
      iconName="ZUR Warning"
      title={t('resetPassword.expiredTitle')}
      text={t('resetPassword.expiredText')}
      buttonText={t('resetPassword.newLink')}
      onPress={link.onNewLinkPress}
    />
  ) : undefined;

  return (
    <SuspenseView
      testID="reset-password-suspense"
      error={errorTexts}
      errorView={expiredView}
      onTryAgainPress={clearError}
    >
      <FormikProvider value={formState}>
        <Template
          validatePassword={validatePassword}
          passwordTips={passwordTips}
          isResetLoading={isResetLoading}
          snackbarProps={snackbarProps}
        />
      </FormikProvider>
    </SuspenseView>
  );
}

export function ChangePasswordScreen() {
  const Template = useTemplate('ChangePasswordTemplate');
  const { formState, ...props } = useHook('useChangePassword')();
  // useChangePassword must run first, because the tips are worked out from its form values.
  const { validatePassword, passwordTips } = useHook('usePasswordValidation')(
    formState.values.password,
  );

  return (
    <FormikProvider value={formState}>
      <Template {...props} validatePassword={validatePassword} passwordTips={passwordTips} />
    </FormikProvider>
  );
}
