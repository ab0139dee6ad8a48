/*
 * Backs the form for joining: it starts from the shopper's stored details, sends a valid submit on
 * to phone verification, and enrols her when that verification request succeeds. Submitting
 * therefore sends no join request itself. The two halves meet through the success of
 * verifyPhoneWithCodeRequest, matched by the origin 'joinIlvo' and by the number proved. The
 * calling code is shared by the validation scheme, the verification params and the join request,
 * so all three must use the same one.
 */
import type { FormikProps } from 'formik';
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import {
  selectIsGuest,
  selectIsUserAuthorized,
  selectUserDetails,
} from '@framework/core/user/selectors';
import { verifyPhoneWithCodeRequest } from '@framework/features/auth/model/actions';
import { useConstantsService, useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { joinIlvoRequest } from '../../model/actions';
import {
  prepareDefaultJoinIlvoUserData,
  prepareEmptyJoinIlvoUserData,
  prepareJoinIlvoRequest,
  prepareJoinIlvoUserValidationScheme,
  touchFilled,
  type JoinValues,
} from '../../model/forms';
import { resetToAccountHome } from './navigation';
import { useCallingCodes } from './useCallingCodes';

/** Routes that the shopper left in order to join. The form leads back to them. */
const ON_HER_WAY = ['shoppingCart', 'welcomeIlvo'];

/** Enrols the shopper once the verification screen has confirmed her mobile. */
function useEnrolment(values: JoinValues, countryCode: string) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  // Without route params the name becomes '', which is not in ON_HER_WAY, so the choice after
  // joining falls to the guest check.
  const { fromRouteName = '' } = useRouteParams('joinIlvo') ?? {};
  const isGuest = useSelector(selectIsGuest);
  const snackbarProps = useSnackbar();

  // Two known refusals get a text that quotes the value she typed. Any other error keeps the text
  // it came with.
  function describe({ originalError, text }: ErrorTexts) {
    if (hasErrorCode(originalError, 'USE_UNIQUE_MOBILE_NUMBER'))
      return t('joinIlvo.validationErrors.useUniqueMobile', { mobile: values.mobile });
    if (hasErrorCode(originalError, 'USE_UNIQUE_EMAIL'))
      return t('joinIlvo.validationErrors.useUniqueEmail', { email: values.email });
    return text;
  }

  const { send, loading } = useOwnRequest(joinIlvoRequest, {
    // The order of the cases matters: a guest who came from 'shoppingCart' goes back to her cart,
    // and only a guest from elsewhere sees the welcome screen. Using replace there takes the
    // finished form out of the history.
    onSuccess(_, __, isTold) {
      if (isTold || ON_HER_WAY.includes(fromRouteName)) navigation.goBack();
      else if (isGuest) navigation.replace('welcomeIlvo', {});
      else resetToAccountHome();
    },
    // With isAway set, messages go through tellAnywhere instead of this screen's own snackbar.
    // Success gets a message only in that case; otherwise the change of screen has to speak for
    // itself.
    onSettled(error, isAway) {
      if (error) (isAway ? tellAnywhere : snackbarProps.show)(failure(describe(error)));
      else if (isAway) tellAnywhere(confirmation(t('joinIlvo.welcome')));
    },
  });

  useOnRequestSuccess(verifyPhoneWithCodeRequest, (origin, provedNumber) => {
    // The shopper may have come back and changed the number before the code was confirmed.
    const isHers = provedNumber === null || provedNumber === `${countryCode}${values.mobile}`;
    // The origin check leaves out verifications begun by other screens, which use the same
    // request. With country code '44' and mobile '7000', a proved number of '447000' enrols her;
    // if the field now holds '7001', nothing is sent.
    if (origin === 'joinIlvo' && isHers) send(prepareJoinIlvoRequest(values, countryCode));
  });

  return { snackbarProps, isLoading: loading };
}

export interface JoinIlvoData extends ReturnType<typeof useCallingCodes> {
  /** Absent where shoppers cannot join. */
  form?: FormikProps<JoinValues>;
  snackbarProps: SnackbarController;
  /**
   * True while the form offers the stored details, false once she has chosen to start from empty
   * fields.
   */
  activeFillDetails: boolean;
  isUserLoggedIn: boolean;
  isLoading: boolean;
  brandName: string;
  handleSubmit: () => unknown;
  handleFillDetailsPress: () => void;
  onTermsAndConditionsPress: () => void;
}

export function useJoinIlvoData(): JoinIlvoData {
  const navigation = useAppNavigation();
  const { navigateBackOnSuccess } = useRouteParams('joinIlvo') ?? {};
  const callingCodes = useCallingCodes();
  const { countryCode } = callingCodes;
  // Worked out on each render, so details that reach the store later also reach the form's initial
  // values.
  const profile = prepareDefaultJoinIlvoUserData(useSelector(selectUserDetails));
  const profileTouched = touchFilled(profile);
  const [activeFillDetails, setActiveFillDetails] = useState(true);

  const form = useForm<JoinValues>({
    initialValues: profile,
    initialTouched: profileTouched,
    // Right after a registration, the shopper's details may arrive when the form is already open.
    enableReinitialize: activeFillDetails,
    validateOnMount: true,
    validationSchema: prepareJoinIlvoUserValidationScheme(countryCode),
    onSubmit: ({ mobile }) =>
      navigation.navigate('phoneVerification', {
        telephone: mobile,
        countryCallingCode: countryCode,
        fromRouteName: 'joinIlvo',
        navigateBackOnSuccess,
      }),
  });
  // A new calling code changes the scheme but not the values, so without this the errors found
  // under the old code would stay. The fill switch needs it too, as it replaces all the values at
  // once.
  useUpdateEffect(() => void form.validateForm(), [countryCode, activeFillDetails]);

  return {
    ...callingCodes,
    form,
    activeFillDetails,
    ...useEnrolment(form.values, countryCode),
    isUserLoggedIn: useSelector(selectIsUserAuthorized),
    brandName: useConstantsService().brandName,
    handleSubmit: form.submitForm,
    // Both branches use the value from before the switch: true empties the form, false brings the
    // profile back. Emptying also turns enableReinitialize off, so details that arrive late cannot
    // overwrite what she is typing.
    handleFillDetailsPress: () => {
      form.resetForm(
        activeFillDetails
          ? { values: prepareEmptyJoinIlvoUserData(), touched: {} }
          : { values: profile, touched: profileTouched },
      );
      setActiveFillDetails(!activeFillDetails);
    },
    onTermsAndConditionsPress: () => navigation.navigate('saleTermsAndConditions'),
  };
}
