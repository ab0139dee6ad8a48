/*
 * Connects the email verification and email sign-in hooks to their templates. In both screens the
 * Formik state goes through FormikProvider, and the remaining hook results become template props.
 */
import { FormikProvider } from 'formik';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function EmailVerificationScreen() {
  const Template = useTemplate('EmailVerificationTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // The error texts and clearError go to SuspenseView, so trying again only clears the error and
  // leaves the form state to the hook.
  const { formState, errorTexts, clearError, ...props } = useHook('useEmailVerification')();

  return (
    <SuspenseView testID="verify-email-suspense" error={errorTexts} onTryAgainPress={clearError}>
      <FormikProvider value={formState}>
        <Template {...props} />
      </FormikProvider>
    </SuspenseView>
  );
}

export function SignInWithEmailScreen() {
  const Template = useTemplate('SignInWithEmailTemplate');
  const { email, message } = useRouteParams('signInWithEmail');
  // The address from the route feeds the hook and is also shown by the template.
  const { formState, ...props } = useHook('useSignInWithEmail')(email);
  const { snackbarProps } = useHook('useSignInWithEmailMessage')(message);

  return (
    <FormikProvider value={formState}>
      <Template {...props} email={email} snackbarProps={snackbarProps} />
    </FormikProvider>
  );
}
