import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useEmailValidation } from '@framework/ui/forms/useEmailValidation';

import { verifyEmailRequest } from '../../model/actions';
import type { RegisterContext } from '../../model/routes';

const CONTEXTS: Partial<Record<string, RegisterContext>> = {
  secureCheckoutDeliveryMethod: 'secureCheckout',
  eGift: 'eGift',
};

export function useEmailVerification() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { successSigningRouteName = '' } = useHook('useNavigationParentParams')();
  const analytics = useHook('useEmailVerificationAnalytics')();
  const { loading } = useRequestLoading(verifyEmailRequest);
  const { errorTexts, clearError } = useOnRequestError(verifyEmailRequest, '');

  // The field stays editable, and the answer is about the address that was sent.
  const checkedEmail = useRef('');
  const { form } = useEmailValidation(({ email }) => {
    if (loading) return;
    checkedEmail.current = email;
    analytics.sendEmailVerificationSubmitEvent();
    dispatch(verifyEmailRequest(email));
  });
  useHook('useFieldErrorAnalytics')(form);

  useOnRequestSuccess(verifyEmailRequest, ({ emailExist }) => {
    const email = checkedEmail.current;
    if (emailExist) navigation.navigate('signInWithEmail', { email });
    else navigation.navigate('register', { email, context: CONTEXTS[successSigningRouteName] });
  });

  return {
    formState: form,
    loading,
    errorTexts,
    clearError: () => clearError(),
    onFocus: analytics.sendEmailVerificationPresubmitEvent,
  };
}
