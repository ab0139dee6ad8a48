import { isRefusal } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import type { Routes } from '@framework/core/navigation/routes';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import { resetPasswordRequest } from '../../model/actions';
import { resetPasswordSchema } from '../../model/passwords';

export function useResetPassword() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { timestamp = '', user_id = '', reset_token = '' } = useRouteParams('resetPassword');
  const { send, loading, errorTexts, clearError } = useOwnRequest(resetPasswordRequest, {
    onSettled: tellIfAway(t('resetPassword.message')),
    onSuccess(_data, _id, isTold) {
      const message = isTold ? undefined : t('resetPassword.message');
      leaveFor({ screen: 'signIn', params: { message, isLogInMode: true } });
    },
  });

  /**
   * The link to this form works only once, so the sign-in takes the form's place. If the sign-in was open
   * already, on the way to the checkout, it still leads there.
   */
  const leaveFor = (page: Routes['startSignIn']) =>
    navigation.popTo('startSignIn', page, { merge: true });

  const onReset = ({ password }: { password: string }) =>
    send({ timestamp, user_id, reset_token, new_password: password });

  const formState = useForm({
    initialValues: { password: '', confirmPassword: '' },
    validationSchema: resetPasswordSchema,
    validateOnMount: true,
    validateOnChange: false,
    onSubmit: onReset,
  });

  return {
    formState,
    onReset,
    isResetLoading: loading,
    errorTexts,
    clearError,
    // The form has checked the password, so what the back end refuses is the link.
    isLinkExpired: isRefusal(errorTexts?.originalError),
    onNewLinkPress: () => leaveFor({ screen: 'forgotPassword', initial: false }),
  };
}
