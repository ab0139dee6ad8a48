/*
 * Signs the shopper in with a password for an address already known. A submit sends both; success
 * goes to `onAuthorization`, and a failure marks the password field, with a snackbar as well if
 * she has left the screen. Loading also covers the wait for a linked eGift card.
 */
import { isRefusal } from '@framework/core/errors/RequestError';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { signInWithEmailRequest } from '../../model/actions';

/**
 * The key is returned untranslated: the field error takes it as it is, while the snackbar passes
 * it through `t`.
 */
const textKeyOf = ({ originalError }: ErrorTexts) =>
  isRefusal(originalError) ? 'signInWithEmail.error' : 'common.errors.default.text';

export function useSignInWithEmail(login: string) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { onAuthorization, isAwaitingCard } = useHook('useAuthLogic')();
  const analytics = useHook('useSignInWithEmailAnalytics')();

  const { send, loading } = useOwnRequest(signInWithEmailRequest, {
    onSuccess: onAuthorization,
    // `formState` is declared below, which works because this runs only after an answer, when the
    // variable has been set.
    onError: (error): void => formState.setFieldError('password', textKeyOf(error)),
    onSettled(error, isAway) {
      if (error && isAway) tellAnywhere(failure(t(textKeyOf(error))));
    },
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
    loading: loading || isAwaitingCard,
    onFocus: analytics.sendSignInEmailPresubmitEvent,
    onForgotPasswordPress: () => navigation.navigate('forgotPassword', { email: login }),
  };
}
