/*
 * Runs the change-password form and tells the user how it ended. The outcome has three possible
 * places: a success message travels to the account page, an error shows in this screen's snackbar,
 * and tellAnywhere takes over when the screen is away. The isTold flag keeps the first two from
 * repeating what has been told.
 */
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { changePasswordRequest } from '../../model/actions';
import { changePasswordSchema, getPasswordRefusal } from '../../model/passwords';

export function useChangePassword() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const errorSnackBarProps = useSnackbar();

  const message = confirmation(t('resetPassword.message'), {
    description: t('resetPassword.messageDescription'),
  });

  // A refused password gets its specific text, and any other error the common default.
  const describe = ({ originalError }: ErrorTexts) =>
    failure(t(getPasswordRefusal(originalError) ?? 'common.errors.default.text'));

  const { send, loading } = useOwnRequest(changePasswordRequest, {
    // The navigation happens either way; only the message depends on isTold.
    onSuccess: (_data, _id, isTold) =>
      navigation.navigate('myAccountHome', isTold ? undefined : { message }),
    onError(error, _id, isTold) {
      if (!isTold) errorSnackBarProps.show(describe(error));
    },
    onSettled(error, isAway) {
      if (isAway) tellAnywhere(error ? describe(error) : message);
    },
  });

  const formState = useForm({
    initialValues: { currentPassword: '', password: '', confirmPassword: '' },
    validationSchema: changePasswordSchema,
    validateOnMount: true,
    validateOnChange: false,
    // confirmPassword is left out, since it serves only the form, and password is renamed for the
    // request.
    onSubmit: ({ currentPassword, password }) => send({ currentPassword, newPassword: password }),
  });
  useHook('useFieldErrorAnalytics')(formState);

  return { formState, isLoading: loading, errorSnackBarProps };
}
