/*
 * Runs the forgotten-password form: it sends the request and, on success, opens the email sign-in
 * with the address that was submitted. The address waits in a ref between submit and onSuccess, so
 * an edit made meanwhile doesn't change it.
 */
import { useRef } from 'react';

import { hasStatus } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useEmailValidation } from '@framework/ui/forms/useEmailValidation';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { forgotPasswordRequest } from '../../model/actions';

export function useForgotPassword() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const snackbarProps = useSnackbar();
  const analytics = useHook('useForgotPasswordAnalytics')();
  const submittedEmail = useRef('');

  const { send, loading } = useOwnRequest(forgotPasswordRequest, {
    errorGroup: 'forgotPassword',
    onSettled: tellIfAway(t('forgotPassword.message')),
    onSuccess: (_data, _id, isTold) =>
      navigation.navigate('signInWithEmail', {
        email: submittedEmail.current,
        message: isTold ? undefined : t('forgotPassword.message'),
      }),
    // A 404 goes on the email field even if the user has been told, and other errors use the
    // snackbar only if not. The form is declared further down, which works because this callback
    // runs after the hook's body has finished.
    onError({ originalError, text }, _id, isTold): void {
      if (hasStatus(originalError, 404)) form.setFieldError('email', text);
      else if (!isTold) snackbarProps.show(failure(text));
    },
  });

  function submit({ email }: { email: string }): void {
    // A repeated submit stops here, before it can replace the stored address or send a second
    // analytics event.
    if (loading) return;
    submittedEmail.current = email;
    analytics.sendForgotPasswordSubmitEvent();
    send({ email });
  }
  const { form } = useEmailValidation(submit, useRouteParams('forgotPassword')?.email, true);
  useHook('useFieldErrorAnalytics')(form);

  return {
    formState: form,
    isLoading: loading,
    onFocus: analytics.sendForgotPasswordPresubmitEvent,
    snackbarProps,
  };
}
