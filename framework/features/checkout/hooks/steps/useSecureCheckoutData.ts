/*
 * Drives the page where a shopper signs in, registers or goes on as a guest. A guest's e-mail is
 * checked first: a known one leads to signing in with it, an unknown one to the delivery method
 * page. Both sign-in routes name that same page as the place to go afterwards.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { ParamsOf } from '@framework/core/navigation/routes';
import { useHook, type RootState } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectGuestCheckoutEmail } from '@framework/core/user/selectors';
import { verifyEmailRequest } from '@framework/features/auth/model/actions';
import { useEmailValidation, type EmailFormValues } from '@framework/ui/forms/useEmailValidation';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import type { LogInType, SignInKind } from '../../model/types';

/**
 * Falls back to '' when the toggle is off, the toggles are absent or no e-mail is remembered, so
 * that the form is given a string in each case.
 */
const selectRememberedEmail = (state: RootState) =>
  (selectFeatureToggles(state)?.isFeatureOneTapCheckoutEnabled &&
    selectGuestCheckoutEmail(state)) ||
  '';

export function useSecureCheckoutData() {
  const navigation = useAppNavigation();
  const analytics = useHook('useSecureCheckoutSignInAnalytics')();
  const snackbarProps = useSnackbar();
  // Only the first value is kept, so a later change in the store does not disturb the field. A
  // remembered e-mail opens the guest choice, '' the sign-in one.
  const [initialEmail] = useState(useSelector(selectRememberedEmail));
  const [activeLogInType, setActiveLogInType] = useState<LogInType>(
    initialEmail ? 'guest' : 'signIn',
  );

  const openSignIn = (target: Pick<ParamsOf<'startSignIn'>, 'screen' | 'params'>) =>
    navigation.navigate('startSignIn', {
      successSigningRouteName: 'secureCheckoutDeliveryMethod',
      ...target,
    });

  const { send, loading: isCheckingEmail } = useOwnRequest(verifyEmailRequest, {
    // An answer that comes after the shopper has left is dropped, error included, since acting on
    // it would move her from another page. The guest's way uses replace, so going back does not
    // return to this page.
    onSettled(error, isAway, email, answer) {
      if (isAway) return;
      if (error) snackbarProps.show(failure(error.text));
      else if (answer?.emailExist) openSignIn({ screen: 'signInWithEmail', params: { email } });
      else navigation.replace('secureCheckoutDeliveryMethod', { guestEmail: email });
    },
  });

  function checkEmail({ email }: EmailFormValues) {
    analytics.sendOnboardingContinueAsGuestEvent();
    send(email);
  }
  const { form } = useEmailValidation(checkEmail, initialEmail, true);
  useHook('useFieldErrorAnalytics')(form);

  return {
    form,
    snackbarProps,
    isCheckingEmail,
    activeLogInType,
    onEmailFieldFocus: useStaticCallback(analytics.sendOnboardingFieldEntryPrecontinueEvent),
    onLogInTypePress: useStaticCallback((type: LogInType) => {
      setActiveLogInType(type);
      if (type === 'guest') analytics.sendOnboardingTapGuestCheckoutEvent();
      else analytics.sendOnboardingTapSignInOrRegisterEvent();
    }),
    navigateToSignIn: useStaticCallback((kind: SignInKind) => {
      const isLogInMode = kind === 'signIn';
      if (isLogInMode) analytics.sendOnboardingTapSignInEvent();
      else analytics.sendOnboardingTapRegisterEvent();
      openSignIn({ screen: 'signIn', params: { isLogInMode } });
    }),
  };
}
