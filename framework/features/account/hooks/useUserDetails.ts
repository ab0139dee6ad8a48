import { useFormik } from 'formik';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { updateUserDetailsRequest } from '@framework/core/user/actions';
import { selectCountryNumberCode, selectUserDetails } from '@framework/core/user/selectors';
import { getCallingCode, getNationalNumber } from '@framework/core/utils/phoneNumbers';
import { useLocale } from '@framework/services/hooks';
import { confirmation } from '@framework/ui/utils/notices';

import {
  deliveryAddressFlowValidationSchema,
  type MyDetailsFormValues,
  validationSchema,
} from '../model/myDetailsForm';
import type { MyDetailsParams } from '../model/routes';

export type UserDetailsModel = ReturnType<typeof useUserDetails>;

const NAMES_TOUCHED = { firstName: true, lastName: true };

function useLeaveAfterSave(params: MyDetailsParams) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { addressData, goToScreenOnSave, saveAddressAsDefault, deliveryAddressDataId } = params;

  return () => {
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
      navigation.navigate(goToScreenOnSave, { addressData, deliveryAddressDataId });
    } else {
      navigation.navigate('myAccountHome', {
        message: confirmation(t('myDetails.notification'), { iconName: 'Checkmark' }),
      });
    }
  };
}

function useMyDetailsForm(
  memberValues: Partial<MyDetailsFormValues>,
  isForDeliveryAddress?: boolean,
) {
  const dispatch = useDispatch();
  const profile = useSelector(selectUserDetails);
  const countryCallingCode = useSelector(selectCountryNumberCode);
  const { firstName, lastName, email } = profile;
  const savedNumber = getNationalNumber(profile.telephone);
  const createSchema = isForDeliveryAddress
    ? deliveryAddressFlowValidationSchema
    : validationSchema;

  return useFormik<MyDetailsFormValues>({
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
    validationSchema: createSchema(savedNumber),
    onSubmit: (values) => {
      const isPhoneNumberUpdate = values.telephone !== savedNumber;
      // An untouched number keeps its own calling code, which may be another market's.
      const telephone = isPhoneNumberUpdate
        ? values.telephone && `+${countryCallingCode}${values.telephone}`
        : profile.telephone;
      dispatch(updateUserDetailsRequest({ ...values, email, telephone, isPhoneNumberUpdate }));
    },
  });
}

export function useUserDetails() {
  const params = useRouteParams('myDetails') ?? {};
  const { email, dateOfBirth, telephone } = useSelector(selectUserDetails);
  const profile = useHook('useUserDetailsRefreshLogic')();
  const { plendorInitialValues, isMobilePhoneFieldVisible } = useHook('useMyDetailsPlendorData')();
  const { sendSaveMyDetailsPlendorEvent } = useHook('useMyDetailsPlendorAnalytics')();
  const form = useMyDetailsForm(plendorInitialValues, params.deliveryAddressFlow);
  const saveFailure = useOnRequestError(updateUserDetailsRequest, '');
  const leave = useLeaveAfterSave(params);

  const { values } = form;

  useHook('useFieldErrorAnalytics')(form);
  useOnRequestSuccess(updateUserDetailsRequest, () => {
    sendSaveMyDetailsPlendorEvent();
    profile.refreshUserDetailsData();
    leave();
  });

  return {
    ...useHook('useMemberPhoneVerification')(values.telephone),
    form,
    isMobilePhoneFieldVisible,
    email,
    countryCallingCode: getCallingCode(values.telephone, telephone, values.countryCallingCode),
    savedDateOfBirth: dateOfBirth,
    fetchLoading: profile.isLoadingUserDetails,
    fetchError: profile.userDetailsError,
    updateLoading: useRequestLoading(updateUserDetailsRequest).loading,
    updateError: saveFailure.errorTexts,
    loadMyDetails: () => {
      saveFailure.clearError();
      profile.refreshUserDetailsData();
    },
  };
}
