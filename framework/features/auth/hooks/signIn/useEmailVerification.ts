/*
 * Decides, from an email address, whether the shopper goes on to the password screen or to
 * registration. A submit remembers the address and sends the look-up; the answer navigates with
 * the remembered address. The hook also listens for a sign-in or registration that finishes after
 * she has come back here.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useEmailValidation } from '@framework/ui/forms/useEmailValidation';

import { verifyEmailRequest } from '../../model/actions';
import type { RegisterContext } from '../../model/routes';
import { useLateAuthorization } from './useAuthLogic';

/**
 * A success route not listed here gives registration no context.
 */
const CONTEXTS: Partial<Record<string, RegisterContext>> = {
  secureCheckoutDeliveryMethod: 'secureCheckout',
  eGift: 'eGift',
};

export function useEmailVerification() {
  const navigation = useAppNavigation();
  const { successSigningRouteName = '' } = useHook('useNavigationParentParams')();
  const analytics = useHook('useEmailVerificationAnalytics')();

  // The field stays editable, and the answer is about the address that was sent.
  const checkedEmail = useRef('');
  const { send, loading, errorTexts, clearError } = useOwnRequest(verifyEmailRequest, {
    onSuccess({ emailExist }) {
      // An answer that comes after the shopper has left must not push a screen over the one she is
      // on.
      if (!navigation.isFocused()) return;
      const email = checkedEmail.current;
      if (emailExist) navigation.navigate('signInWithEmail', { email });
      else navigation.navigate('register', { email, context: CONTEXTS[successSigningRouteName] });
    },
  });
  const { form } = useEmailValidation(({ email }) => {
    // A second submit would overwrite `checkedEmail` while the first answer is still due, and pair
    // that answer with the wrong address.
    if (loading) return;
    checkedEmail.current = email;
    analytics.sendEmailVerificationSubmitEvent();
    send(email);
  });
  useHook('useFieldErrorAnalytics')(form);

  const { onAuthorization, isAwaitingCard } = useHook('useAuthLogic')();
  useLateAuthorization(onAuthorization);

  return {
    formState: form,
    loading: loading || isAwaitingCard,
    errorTexts,
    clearError,
    onFocus: analytics.sendEmailVerificationPresubmitEvent,
  };
}
