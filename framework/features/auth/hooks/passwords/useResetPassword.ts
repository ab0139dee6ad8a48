import { useFormik } from 'formik';
import { useDispatch } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';

import { resetPasswordRequest } from '../../model/actions';
import { resetPasswordSchema } from '../../model/passwords';

export function useResetPassword() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { timestamp = '', user_id = '', reset_token = '' } = useRouteParams('resetPassword');
  const { errorTexts, clearError } = useOnRequestError(resetPasswordRequest, '');

  const onReset = ({ password }: { password: string }) =>
    void dispatch(
      resetPasswordRequest({ timestamp, user_id, reset_token, new_password: password }),
    );

  const formState = useFormik({
    initialValues: { password: '', confirmPassword: '' },
    validationSchema: resetPasswordSchema,
    validateOnMount: true,
    validateOnChange: false,
    onSubmit: onReset,
  });

  useOnRequestSuccess(resetPasswordRequest, () =>
    navigation.navigate('startSignIn', {
      screen: 'signIn',
      params: { message: t('resetPassword.message'), isLogInMode: true },
    }),
  );

  return {
    formState,
    onReset,
    isResetLoading: useRequestLoading(resetPasswordRequest).loading,
    errorTexts,
    clearError: () => clearError(),
  };
}
