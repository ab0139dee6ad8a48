import { CommonActions } from '@react-navigation/native';
import type { FormikProps } from 'formik';
import { useEffect, useRef, useState } from 'react';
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

const STEPS = ['joinIlvo', 'phoneVerification'];
/** Opened from these, the steps lead back to the screen below. */
const ON_HER_WAY = ['shoppingCart', 'welcomeIlvo'];

/** Enrols her once the verification screen above has confirmed her mobile, and closes that screen. */
function useEnrolment(values: JoinValues, countryCode: string) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const { fromRouteName = '' } = useRouteParams('joinIlvo') ?? {};
  const isGuest = useSelector(selectIsGuest);
  const snackbarProps = useSnackbar();

  function describe({ originalError, text }: ErrorTexts) {
    if (hasErrorCode(originalError, 'USE_UNIQUE_MOBILE_NUMBER'))
      return t('joinIlvo.validationErrors.useUniqueMobile', { mobile: values.mobile });
    if (hasErrorCode(originalError, 'USE_UNIQUE_EMAIL'))
      return t('joinIlvo.validationErrors.useUniqueEmail', { email: values.email });
    return text;
  }

  const hasLeft = useRef(false);
  useEffect(() => () => void (hasLeft.current = true), []);

  const { send } = useOwnRequest(joinIlvoRequest, {
    // Not later: the verification covers this screen, and waits for it to act.
    onSettled(error) {
      const tell = () =>
        tellAnywhere(error ? failure(describe(error)) : confirmation(t('joinIlvo.welcome')));
      if (hasLeft.current) return tell();

      const state = navigation.getState();
      // A link may have opened a page above the verification, too.
      if (!STEPS.includes(state.routes.at(-1)?.name ?? '')) {
        tell();
        // On her way back from there, she must not meet a step that is done.
        const done = error ? STEPS.slice(1) : STEPS;
        const routes = state.routes.filter(({ name }) => !done.includes(name));
        navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
        return;
      }

      const isCovered = !navigation.isFocused();
      if (error) {
        if (isCovered) navigation.pop();
        snackbarProps.show(failure(describe(error)));
      } else if (ON_HER_WAY.includes(fromRouteName)) navigation.pop(isCovered ? 2 : 1);
      else if (isGuest) {
        // Her membership stands, so Back must not lead to the steps.
        if (isCovered) navigation.pop();
        navigation.replace('welcomeIlvo', {});
      } else resetToAccountHome();
    },
  });

  useOnRequestSuccess(verifyPhoneWithCodeRequest, (origin, provedNumber) => {
    // She may have come back and changed the number before the answer.
    const isHers = provedNumber === null || provedNumber === `${countryCode}${values.mobile}`;
    if (origin === 'joinIlvo' && isHers) send(prepareJoinIlvoRequest(values, countryCode));
  });

  return snackbarProps;
}

export interface JoinIlvoData extends ReturnType<typeof useCallingCodes> {
  /** Absent where shoppers cannot join. */
  form?: FormikProps<JoinValues>;
  snackbarProps: SnackbarController;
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
  const profile = prepareDefaultJoinIlvoUserData(useSelector(selectUserDetails));
  const profileTouched = touchFilled(profile);
  const [activeFillDetails, setActiveFillDetails] = useState(true);

  const form = useForm<JoinValues>({
    initialValues: profile,
    initialTouched: profileTouched,
    // Right after she has registered, her details may come later than the form.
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
  useUpdateEffect(() => void form.validateForm(), [countryCode, activeFillDetails]);

  return {
    ...callingCodes,
    form,
    activeFillDetails,
    snackbarProps: useEnrolment(form.values, countryCode),
    isUserLoggedIn: useSelector(selectIsUserAuthorized),
    isLoading: false,
    brandName: useConstantsService().brandName,
    handleSubmit: form.submitForm,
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
