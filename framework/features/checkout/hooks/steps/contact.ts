/*
 * Logic of the contact step: starting values, consents, phone proof and saving. The form starts
 * from the contact in the store; the number typed in it feeds the phone check, whose result
 * decides whether the button asks for a code or submits. A submit sends the contact together with
 * the consent and the proof, and success leaves the step. The consent's loading flag is shared, so
 * that the form and the consent switch wait for the same request.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { fetchUserDetailsRequest } from '@framework/core/user/actions';
import {
  selectCountryNumberCode,
  selectIsGuest,
  selectIsUserAuthorized,
  selectUserDetails,
} from '@framework/core/user/selectors';
import { prepareContactInformationValidationScheme } from '@framework/features/addresses/model/validation';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  fetchCheckoutGuestConsentsRequest,
  saveContactInformationRequest,
} from '../../model/actions';
import {
  selectCheckoutCommunicationConsent,
  selectIsConsentSwitchVisibleOnContactInfo,
  selectSecureCheckoutContactInformationInitialFormValues,
} from '../../model/selectors/contact';
import { selectDeliveryAddress } from '../../model/selectors/delivery';
import type { CheckoutContactInformation } from '../../model/types';
import { useLeaveStep } from '../../shared/useLeaveStep';

interface ContactInformationFormValues extends CheckoutContactInformation {
  communicationConsent: boolean;
}

/**
 * Picks the request that matters for this shopper: with isGuest true the profile request is
 * ignored even while it runs, and the other way round.
 */
function useIsLoadingConsents() {
  const isGuest = useSelector(selectIsGuest);
  return useRequestLoading(isGuest ? fetchCheckoutGuestConsentsRequest : fetchUserDetailsRequest)
    .loading;
}

/** A guest's consents are on record under her e-mail, a customer's in her profile. */
export function useContactInformationConsentsLogic() {
  const dispatch = useDispatch();
  const isGuest = useSelector(selectIsGuest);
  const profile = useHook('useUserDetailsRefreshLogic')();
  const { errorTexts } = useOnRequestError(fetchCheckoutGuestConsentsRequest, '');

  const fetchGuestConsents = useStaticCallback(
    () => void dispatch(fetchCheckoutGuestConsentsRequest()),
  );
  // Only a guest's consents are fetched from here, before the first paint and again if the shopper
  // becomes a guest. For a customer the hook merely offers the profile's own refresh.
  useLayoutEffect(() => {
    if (isGuest) fetchGuestConsents();
  }, [isGuest, fetchGuestConsents]);

  return {
    isLoadingConsents: useIsLoadingConsents(),
    consentsError: isGuest ? errorTexts : profile.userDetailsError,
    refreshConsentsData: isGuest ? fetchGuestConsents : profile.refreshUserDetailsData,
  };
}

/** A code proves one number: typing another asks for a code again. */
export function useContactInformationOtpLogic(mobile: string, snackbar: SnackbarController) {
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const hasTelephone = !!useSelector(selectUserDetails).telephone;
  const phone = useHook('useMemberPhoneVerification')(mobile, snackbar);
  // Both flags count: phoneVerified alone is not enough while shouldVerifyPhone asks for a new
  // proof, as after a change of number.
  const isProved = phone.phoneVerified && !phone.shouldVerifyPhone;
  const isPlendorOn = useIsFeatureEnabled(['plendor']);

  // A code is demanded only if all four conditions hold. A signed-in customer with a telephone in
  // her profile is not asked, and neither is a guest, whatever number is typed.
  return {
    otpVerificationIsRequired: isPlendorOn && isSignedIn && !hasTelephone && !isProved,
    isProved,
    verifyPhoneNumber: phone.onVerifyPhone,
  };
}

function useStartingValues(): ContactInformationFormValues {
  const { firstName, lastName, email, mobile } = useSelector(
    selectSecureCheckoutContactInformationInitialFormValues,
  );
  // The gateway names a customer on her cart, but gives no e-mail until she has saved a contact.
  const ownEmail = useSelector((state: RootState) =>
    selectIsUserAuthorized(state) ? selectUserDetails(state).email : '',
  );
  const communicationConsent = useSelector(selectCheckoutCommunicationConsent);
  return { firstName, lastName, email: email || ownEmail, mobile, communicationConsent };
}

export function useContactInformationFormData() {
  const { t } = useLocale();
  const analytics = useHook('useContactInformationAnalytics')();
  const snackbar = useSnackbar();
  const initialValues = useStartingValues();
  const countryCode = useSelector(selectCountryNumberCode);
  const isConsentSwitchVisible = useSelector(selectIsConsentSwitchVisibleOnContactInfo);
  // Until the consents on record are known, a loader stands in the switch's place.
  const isConsentAsked = !useIsLoadingConsents() && isConsentSwitchVisible;
  // Separate from the toggle check in the OTP hook: this one decides only what isVerified says in
  // the saved contact, not whether the button asks for a code.
  const needsProof = useIsFeatureEnabled(['plendor', 'checkoutContactInfoOtp']);

  const save = useOwnRequest(saveContactInformationRequest, {
    errorGroup: 'secureCheckout',
    onSuccess: useLeaveStep(),
    onSettled: tellFailure(snackbar, ({ text }) =>
      failure(text, { testID: 'dataSaveFailureSnackbar' }),
    ),
  });

  // Fields that arrive filled start as touched, so an error found by the validation on mount can
  // show at once; an empty name stays quiet until the shopper has been there.
  const form = useForm<ContactInformationFormValues>({
    initialValues,
    initialTouched: {
      firstName: !!initialValues.firstName,
      lastName: !!initialValues.lastName,
      // A number that was saved in another market is refused here, and the shopper must see why.
      mobile: !!initialValues.mobile,
    },
    validationSchema: useMemo(
      () => prepareContactInformationValidationScheme(countryCode),
      [countryCode],
    ),
    enableReinitialize: true,
    validateOnMount: true,
    // The arrow puts off the use of submit, which reads otp. That constant is set further down
    // because it needs this form's mobile, and it exists by the time a submit can happen.
    onSubmit: (values) => submit(values),
  });
  const otp = useHook('useContactInformationOtpLogic')(form.values.mobile, snackbar);
  useHook('useFieldErrorAnalytics')(form);

  // A null consent means that the question was not put, which differs from false, a refusal. With
  // needsProof off, isVerified goes out as true for any number; with it on, a guest's unproved
  // number is still sent, but marked false.
  function submit({ communicationConsent, ...contact }: ContactInformationFormValues): void {
    analytics.sendContactInformationSaveEvent();
    save.send({
      ...contact,
      communicationConsent: isConsentAsked ? communicationConsent : null,
      isVerified: otp.isProved || !needsProof,
    });
  }

  // Only an exact empty string counts as missing, so a consent of false does not make the form
  // incomplete. An untouched form with all texts filled can thus be saved while the consent is
  // asked.
  const isFilled = !Object.values(form.values).includes('');

  return {
    form,
    countryCode,
    snackbar,
    isConsentSwitchVisible,
    isCollected: !!useSelector(selectDeliveryAddress)?.isClickAndCollect,
    isLoading: save.loading,
    // A complete contact may be saved just to answer the consent question.
    isSaveButtonActive: form.isValid && (form.dirty || (isConsentAsked && isFilled)),
    saveButtonTitle: t(otp.otpVerificationIsRequired ? 'register.sendOtp' : 'button.save'),
    onFieldFocus: useStaticCallback(analytics.sendContactInformationFieldEntryPresaveEvent),
    onSubmit: useStaticCallback(() => {
      // When a code is needed, this press starts the phone check and submits nothing. The button's
      // title follows the same flag, so the two must change together.
      if (otp.otpVerificationIsRequired) otp.verifyPhoneNumber();
      else void form.submitForm();
    }),
  };
}
