import { isRefusal } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import type { Routes } from '@framework/core/navigation/routes';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere, tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { resetPasswordRequest } from '../../model/actions';
import { getPasswordRefusal, resetPasswordSchema } from '../../model/passwords';

export function useResetPassword() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { timestamp = '', user_id = '', reset_token = '' } = useRouteParams('resetPassword');
  const snackbarProps = useSnackbar();
  const { send, loading, errorTexts, clearError } = useOwnRequest(resetPasswordRequest, {
    onSettled(error, isAway) {
      const refusal = getPasswordRefusal(error?.originalError);
      if (refusal) (isAway ? tellAnywhere : snackbarProps.show)(failure(t(refusal)));
      else tellIfAway(t('resetPassword.message'))(error, isAway);
    },
    onSuccess(_data, _id, isTold) {
      const message = isTold ? undefined : t('resetPassword.message');
      leaveFor({ screen: 'signIn', params: { message, isLogInMode: true } });
    },
  });

  // The form stays for another password when one has been refused.
  const pageError = getPasswordRefusal(errorTexts?.originalError) ? null : errorTexts;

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
    snackbarProps,
    errorTexts: pageError,
    clearError,
    // The form has checked the password, so what else the back end refuses is the link.
    isLinkExpired: isRefusal(pageError?.originalError),
    onNewLinkPress: () => leaveFor({ screen: 'forgotPassword', initial: false }),
  };
}
