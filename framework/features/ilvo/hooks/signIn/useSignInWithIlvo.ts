/*
 * Runs the member search behind the sign-in form. The chosen sign-in type decides both how the
 * fields are validated and which search is built from them, and a member found without an error
 * leads on to phone verification. Failure has two paths, an answer that carries an error and a
 * request that fails; both show in the snackbar, but only the second sends the analytics event.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { IlvoSignInTypes } from '@framework/core/constants/loyalty';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import {
  selectAggregatedEmail,
  selectAggregatedMobileWithoutCountryCode,
} from '@framework/features/checkout/model/selectors/contact';
import { useConstantsService } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { fetchOstrelleInfoRequest, OWN_SEARCH } from '../../model/actions';
import {
  prepareMemberSearch,
  prepareSignInWithIlvoValidationScheme,
  touchFilled,
  type SignInValues,
} from '../../model/forms';
import { getVerificationTarget } from '../../model/membership';
import { useCallingCodes } from './useCallingCodes';

export function useSignInWithIlvo() {
  const navigation = useAppNavigation();
  const { linkAccount, navigateBackOnSuccess } = useRouteParams('joinIlvo') ?? {};
  const [signInType, setSignInType] = useState<IlvoSignInTypes>(IlvoSignInTypes.MobileNumber);
  const { countryCode, isCountryCodeEnabled, ...callingCodes } = useCallingCodes();
  const snackbarProps = useSnackbar();
  const { sendIlvoErrorEvent } = useHook('useSecureCheckoutPlendorAnalytics')();

  const search = useOwnRequest(fetchOstrelleInfoRequest, {
    errorGroup: 'signInWithIlvo',
    // A request can succeed and still bring a member with an error set, so that is checked before
    // moving on.
    onSuccess(member) {
      if (member.error) return snackbarProps.show(failure(member.message));
      // The answer may come after she has left for another screen; navigating then would pull her
      // away from it.
      if (!navigation.isFocused()) return;
      // The target is spread first, so the two params written after it win over fields of the same
      // name. An account to be linked goes on as 'bottomTab', a plain sign-in as 'signInWithIlvo'.
      navigation.navigate('phoneVerification', {
        ...getVerificationTarget(member),
        fromRouteName: linkAccount ? 'bottomTab' : 'signInWithIlvo',
        navigateBackOnSuccess,
      });
    },
    onError({ text }) {
      sendIlvoErrorEvent();
      snackbarProps.show(failure(text));
    },
  });

  // Only the shopper's own search keeps the button busy, not a look-up in the background.
  const { getLoadingStateByEntityId } = useRequestLoading(fetchOstrelleInfoRequest);

  // Holds just the fields that can be filled in advance, so the account number, which starts
  // empty, is not marked as touched.
  const contact = {
    mobile: useSelector(selectAggregatedMobileWithoutCountryCode),
    email: useSelector(selectAggregatedEmail),
  };
  const form = useForm<SignInValues>({
    initialValues: { ...contact, accountNumber: '' },
    initialTouched: touchFilled(contact),
    enableReinitialize: true,
    validateOnMount: true,
    validationSchema: prepareSignInWithIlvoValidationScheme(countryCode, signInType),
    // The flag does more than travel with the request: it also files the search under OWN_SEARCH,
    // the id from which `loading` is read below. Without it the button would not show as busy.
    onSubmit: (values) =>
      search.send({
        ...prepareMemberSearch(signInType, values, countryCode),
        checkIlvoLinkOTPFeatureToggle: true,
      }),
  });
  // The values stay as they are when the type or calling code changes, so they have to be checked
  // again under the new scheme.
  useUpdateEffect(() => void form.validateForm(), [countryCode, signInType]);

  return {
    ...callingCodes,
    form,
    snackbarProps,
    activeIlvoLogInType: signInType,
    selectedCountryCode: countryCode,
    isFeatureCountryCodeEnabled: isCountryCodeEnabled,
    loading: getLoadingStateByEntityId(OWN_SEARCH),
    brandName: useConstantsService().brandName,
    onIlvoLogInTypePress: (type: IlvoSignInTypes) => setSignInType(type),
    onTermsAndConditionsPress: () => navigation.navigate('termsAndConditions'),
  };
}
