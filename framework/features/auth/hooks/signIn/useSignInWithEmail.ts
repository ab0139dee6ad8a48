import { RequestError } from '@framework/core/errors/RequestError';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useForm } from '@framework/ui/forms/useForm';

import { signInWithEmailRequest } from '../../model/actions';

const isRefusal = (error: unknown) =>
  error instanceof RequestError && error.status >= 0 && error.status < 500;

export function useSignInWithEmail(login: string) {
  const navigation = useAppNavigation();
  const { onAuthorization } = useHook('useAuthLogic')();
  const analytics = useHook('useSignInWithEmailAnalytics')();

  const { send, loading } = useOwnRequest(signInWithEmailRequest, {
    onSuccess: onAuthorization,
    onError: ({ originalError }): void =>
      formState.setFieldError(
        'password',
        isRefusal(originalError) ? 'signInWithEmail.error' : 'common.errors.default.text',
      ),
  });

  const formState = useForm({
    initialValues: { password: '' },
    // The form has no rules, so validating on blur would only wipe the back end's refusal.
    validateOnBlur: false,
    onSubmit({ password }) {
      analytics.sendSignInEmailSubmitEvent();
      send({ login, password });
    },
  });
  useHook('useFieldErrorAnalytics')(formState);

  return {
    formState,
    loading,
    onFocus: analytics.sendSignInEmailPresubmitEvent,
    onForgotPasswordPress: () => navigation.navigate('forgotPassword', { email: login }),
  };
}
