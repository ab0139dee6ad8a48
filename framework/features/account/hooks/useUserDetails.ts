/*
 * Drives the form for the customer's own details, from the stored profile to the saved change and
 * the screen that follows. The form starts from the store and extra member values, its submit goes
 * to the update request, and a success refreshes the profile and leaves the screen. Route
 * parameters decide which validation applies and where the customer lands, since an address flow
 * can open this screen to obtain a phone number. `useUserDetails` joins these parts, and the two
 * helpers above it hold the form and the navigation.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { updateUserDetailsRequest } from '@framework/core/user/actions';
import { selectCountryNumberCode, selectUserDetails } from '@framework/core/user/selectors';
import type { UserDetailsUpdate } from '@framework/core/user/types';
import { getCallingCode, getNationalNumber } from '@framework/core/utils/phoneNumbers';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import {
  deliveryAddressFlowValidationSchema,
  type MyDetailsFormValues,
  validationSchema,
} from '../model/myDetailsForm';
import type { MyDetailsParams } from '../model/routes';

export type UserDetailsModel = ReturnType<typeof useUserDetails>;

/**
 * Counts both names as touched from the start, before the customer has visited the fields.
 */
const NAMES_TOUCHED = { firstName: true, lastName: true };

/**
 * Calls hooks itself, so it must run at every render; the function it returns is what the request
 * calls on success.
 */
function useLeaveAfterSave(params: MyDetailsParams) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { addressData, goToScreenOnSave, saveAddressAsDefault, deliveryAddressDataId } = params;

  return (_data: unknown, _id: unknown, isTold: boolean) => {
    // The checkout gets the address back through the route parameters, as nothing here has stored
    // it.
    if (addressData && goToScreenOnSave === 'shippingMethod') {
      navigation.navigate(goToScreenOnSave, {
        addressData,
        saveToAddressBook: saveAddressAsDefault,
        saveAddressAsDefault,
      });
    } else if (
      addressData &&
      params.deliveryAddressFlow &&
      (goToScreenOnSave === 'addressBook' || goToScreenOnSave === 'manageAddressBook')
    ) {
      // Needs `deliveryAddressFlow` as well as the address. With `goToScreenOnSave` set to
      // `addressBook` but no flow flag, the customer ends at the account home instead.
      navigation.navigate(goToScreenOnSave, { addressData, deliveryAddressDataId });
    } else {
      // The confirmation travels with the navigation unless the customer has been told already.
      const message = confirmation(t('myDetails.notification'), { iconName: 'Checkmark' });
      navigation.navigate('myAccountHome', isTold ? undefined : { message });
    }
  };
}

function useMyDetailsForm(
  memberValues: Partial<MyDetailsFormValues>,
  save: (change: UserDetailsUpdate) => void,
  isForDeliveryAddress?: boolean,
) {
  // The order of the initial values matters: `memberValues` may replace the names and the number,
  // but the calling code from the store comes last and wins. Because the form reinitializes, a
  // refreshed profile can change these values after the first render.
  const profile = useSelector(selectUserDetails);
  const countryCallingCode = useSelector(selectCountryNumberCode);
  const { firstName, lastName, email } = profile;
  const savedNumber = getNationalNumber(profile.telephone);
  const createSchema = isForDeliveryAddress
    ? deliveryAddressFlowValidationSchema
    : validationSchema;

  return useForm<MyDetailsFormValues>({
    initialValues: {
      firstName,
      lastName,
      telephone: savedNumber,
      ...memberValues,
      countryCallingCode,
    },
    initialTouched: NAMES_TOUCHED,
    enableReinitialize: true,
    validateOnMount: true,
    validationSchema: createSchema(savedNumber, profile.dateOfBirth),
    // The form holds a number without its calling code. With the code 44, a saved 7700900123
    // changed to 7700900456 is sent as +447700900456. An emptied field stays an empty text and
    // still counts as an update, so no lone calling code is sent.
    onSubmit: (values) => {
      const isPhoneNumberUpdate = values.telephone !== savedNumber;
      // An untouched number keeps its own calling code, which may be another market's.
      const telephone = isPhoneNumberUpdate
        ? values.telephone && `+${countryCallingCode}${values.telephone}`
        : profile.telephone;
      // The email has no field in this form, so it is taken from the profile; the payload needs it
      // to identify the customer.
      save({ ...values, email, telephone, isPhoneNumberUpdate });
    },
  });
}

export function useUserDetails() {
  const params = useRouteParams('myDetails') ?? {};
  const { email, dateOfBirth, telephone } = useSelector(selectUserDetails);
  const profile = useHook('useUserDetailsRefreshLogic')();
  const { plendorInitialValues, isMobilePhoneFieldVisible } = useHook('useMyDetailsPlendorData')();
  const { sendSaveMyDetailsPlendorEvent } = useHook('useMyDetailsPlendorAnalytics')();
  const { t } = useLocale();
  const update = useOwnRequest(updateUserDetailsRequest, {
    onSuccess: useLeaveAfterSave(params),
    // Runs for both results. The analytics event and the reload follow a success only, and the
    // snackbar is used just when the customer is away; on this screen a failure shows through
    // `updateError`.
    onSettled(error, isAway) {
      if (!error) {
        sendSaveMyDetailsPlendorEvent();
        profile.refreshUserDetailsData();
      }
      if (isAway)
        tellAnywhere(error ? failure(error.text) : confirmation(t('myDetails.notification')));
    },
  });
  const form = useMyDetailsForm(plendorInitialValues, update.send, params.deliveryAddressFlow);

  // These are the unsaved values, so phone verification and the displayed calling code follow the
  // customer's typing.
  const { values } = form;

  useHook('useFieldErrorAnalytics')(form);

  return {
    ...useHook('useMemberPhoneVerification')(values.telephone),
    form,
    isMobilePhoneFieldVisible,
    email,
    countryCallingCode: getCallingCode(values.telephone, telephone, values.countryCallingCode),
    savedDateOfBirth: dateOfBirth,
    fetchLoading: profile.isLoadingUserDetails,
    fetchError: profile.userDetailsError,
    updateLoading: update.loading,
    updateError: update.errorTexts,
    // Clears the error of an earlier save first, so that it does not stay on screen beside the
    // reloaded details.
    loadMyDetails: () => {
      update.clearError();
      profile.refreshUserDetailsData();
    },
  };
}
