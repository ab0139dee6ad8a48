/*
 * Registers an account and then decides what the new shopper sees. A submit prepares the form
 * values and sends them; success runs `finish`, which reports the registration, hands over to
 * `onAuthorization` inside the sign-in flow, and may open the Ilvo invitation on top. The mobile
 * number is tracked by `useMemberPhoneVerification`, whose flags are returned along with the form.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectCountryNumberCode, selectUserDetails } from '@framework/core/user/selectors';
import { fetchOstrelleInfoRequest } from '@framework/features/ilvo/model/actions';
import {
  selectOstrelleInfo,
  selectShowIlvoLoyaltyScreen,
} from '@framework/features/ilvo/model/selectors';
import { useForm } from '@framework/ui/forms/useForm';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import { registerRequest } from '../model/actions';
import {
  prepareRegisterRequestData,
  validationSchema,
  type RegisterFormValues,
} from '../model/registration';
import type { RegisterContext } from '../model/routes';

export interface RegisterOptions {
  email: string;
  /** False outside the sign-in flow, where there is none to close. */
  isAuth?: boolean;
  context?: RegisterContext;
  firstName?: string;
  lastName?: string;
}

function useAfterRegistration({ isAuth = true, context }: RegisterOptions) {
  const { onAuthorization, isAwaitingCard } = useHook('useAuthLogic')();
  const { sendNewsletterSubscribeEvent } = useHook('useEmailSubscribeAnalytics')();
  const { sendRegisterPlendorEvent } = useHook('useRegisterPlendorAnalytics')();
  const canJoinIlvo = useSelector(selectFeatureToggles)?.isFeatureJoinIlvoEnabled;
  const { loading: isLookingForCard } = useRequestLoading(fetchOstrelleInfoRequest);
  // A look-up still running counts as a possible card, so the invitation is held back rather than
  // shown to someone who may turn out to have one.
  const mayHaveCard = !!useSelector(selectOstrelleInfo) || isLookingForCard;
  const invitesToIlvo = useSelector(selectShowIlvoLoyaltyScreen) && canJoinIlvo && !mayHaveCard;

  function finish(isSubscriber: boolean) {
    if (isSubscriber) sendNewsletterSubscribeEvent();
    sendRegisterPlendorEvent({ method: 'email', is_subscriber: isSubscriber });
    // This must come before the invitation: `closeFlow` rebuilds the stack from the routes below
    // the flow, and would drop a screen opened above it.
    if (isAuth) onAuthorization();
    // Outside the sign-in flow, the form would stay below.
    const open = isAuth ? CommonActions.navigate : StackActions.replace;
    // For eGift, the sign-in flow stays open until the shopper's linked card has been looked up.
    const leadsBack = isAuth && context !== 'eGift';
    // `leadsBack` is true inside the sign-in flow with no context, but false there with context
    // `eGift`, and false whenever `isAuth` is false.
    if (invitesToIlvo)
      navigationService.dispatch(open('welcomeIlvo', { createAccount: true, leadsBack }));
    // From anywhere else, closing the sign-in flow has led the shopper on already.
    else if (context === 'orderConfirmation')
      navigationService.navigate('myAccount', { screen: 'myAccountHome' });
  }

  return { finish, isAwaitingCard };
}

export function useRegister(options: RegisterOptions) {
  const { email, context, firstName = '', lastName = '' } = options;
  const navigation = useAppNavigation();
  const countryCallingCode = useSelector(selectCountryNumberCode) ?? '';
  const analytics = useHook('useRegisterAnalytics')(context === 'orderConfirmation');
  const { plendorInitialValues } = useHook('useRegisterPlendorData')();
  const { finish, isAwaitingCard } = useAfterRegistration(options);
  const { send, loading, errorTexts, clearError } = useOwnRequest(registerRequest, {
    // `formState` is declared below; this runs only once the answer is in.
    onSuccess: () => finish(formState.values.enableEmailUpdates),
    onSettled: tellIfAway(),
  });

  // Later entries win: `plendorInitialValues` can replace the blanks above it, but not
  // `countryCallingCode`, which keeps the value selected from the store.
  const formState = useForm<RegisterFormValues>({
    initialValues: {
      firstName,
      lastName,
      password: '',
      enableEmailUpdates: false,
      dateOfBirth: '',
      gender: '',
      telephone: '',
      ...plendorInitialValues,
      countryCallingCode,
    },
    validationSchema,
    validateOnMount: true,
    onSubmit(values) {
      analytics.sendRegisterSubmitEvent();
      send(prepareRegisterRequestData(email, values, countryCallingCode));
    },
  });

  // No snackbar is passed, so the phone hook shows its success on its own one and returns it here
  // as `verifiedPhoneSnackbarProps`, for the screen to render. The fields after the spread win
  // over equal names in it.
  return {
    ...useHook('useMemberPhoneVerification')(formState.values.telephone),
    formState,
    countryCallingCode,
    errorTexts,
    clearError,
    isRegisterLoading: loading || isAwaitingCard,
    isDateOfBirthSaved: !!useSelector(selectUserDetails).dateOfBirth,
    onFocusFieldHandle: analytics.sendRegisterPresubmitEvent,
    onTermsAndConditionsPress: () => navigation.navigate('termsAndConditions'),
  };
}
