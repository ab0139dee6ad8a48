/*
 * Runs the billing address form, from loading its fields to saving. The fields come from a request
 * and live in the store; the form lays the delivery address and the billing contact over their
 * empty values, and keeps dependent lists in line through adjustRelatedOptions. List options are
 * picked on a separate search page and come back through the route's parameters. A successful save
 * returns to the page before.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import {
  selectCountryNumberCode,
  selectCountryTwoLetterAbbreviation,
} from '@framework/core/user/selectors';
import { fetchFormAddressesRequest } from '@framework/features/addresses/model/actions';
import {
  getAddressDataFromFormValues,
  getBillingContactInformationFromFormValues,
} from '@framework/features/addresses/model/form';
import {
  selectAddressFormFields,
  selectAddressFormInitialData,
  selectAddressFormValidationScheme,
} from '@framework/features/addresses/model/selectors';
import { adjustRelatedOptions } from '@framework/features/addresses/model/selects';
import type { SelectFieldValue } from '@framework/features/addresses/model/types';
import { usePickedOption } from '@framework/features/addresses/shared/usePickedOption';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

import { fetchSetBillingAddressRequest } from '../../model/actions';
import { selectAggregatedBillingWithoutMobileCode } from '../../model/selectors/contact';

export function useBillingAddress() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const params = useRouteParams('billingAddress');
  const analytics = useHook('useBillingAddressAnalytics')();
  const { startPageLoadMeasure } = useHook('useBillingAddressPerformanceMeasure')();
  const errorSnackbarProps = useSnackbar();
  const country = useSelector(selectCountryTwoLetterAbbreviation);
  const callingCode = useSelector(selectCountryNumberCode);
  const contact = useSelector(selectAggregatedBillingWithoutMobileCode);
  // useState keeps the values of the first render, so later changes to the parameters or to the
  // stored contact do not overwrite what the shopper has typed. The contact is spread last and
  // wins where both have the same field.
  const [givenValues] = useState({ ...params.deliveryAddressFormValues, ...contact });
  const emptyValues = useSelector(selectAddressFormInitialData);

  const save = useOwnRequest(fetchSetBillingAddressRequest, {
    errorGroup: 'secureCheckout',
    onSuccess: () => navigation.goBack(),
    onSettled: tellFailure(errorSnackbarProps),
  });

  // The start values are merged again when the empty values change, for instance once the fields
  // have loaded: { city: '', street: '' } with a given { city: 'A' } makes { city: 'A', street: ''
  // }. The memo keeps one object between renders, so that reinitialising does not see new values
  // each time.
  const form = useForm({
    // The cart may lack some of the fields, and a list field without a value could not be opened.
    initialValues: useMemo(
      () => adjustRelatedOptions({ ...emptyValues, ...givenValues }),
      [emptyValues, givenValues],
    ),
    validationSchema: useSelector(selectAddressFormValidationScheme),
    enableReinitialize: true,
    reconcile: adjustRelatedOptions,
    // One set of form values is split into two parts, the address with its country and the contact
    // with its calling code, because the request takes them apart.
    onSubmit: (values) =>
      save.send({
        addressData: getAddressDataFromFormValues(values, country),
        contactInformation: getBillingContactInformationFromFormValues(values, callingCode),
      }),
  });
  usePickedOption(params, form);
  useHook('useFieldErrorAnalytics')({
    errors: form.errors,
    touched: form.touched,
    isValidating: form.isValidating,
    extractCustomErrorMessage: analytics.extractCustomErrorMessage,
  });

  // Serves both the first load and a repeat asked for by the page. The measure starts before the
  // dispatch, so the request's time is counted in.
  const getAddressFieldsData = useStaticCallback(() => {
    startPageLoadMeasure();
    dispatch(fetchFormAddressesRequest());
  });
  useLayoutEffect(getAddressFieldsData, [getAddressFieldsData]);

  const addressFieldsData = useSelector(selectAddressFormFields);
  // Fields already in the store outweigh the request's state. With 5 fields a reload shows neither
  // loader nor error and the form stays in use; with none, both are let through.
  const hasFields = addressFieldsData.length > 0;
  const { loading } = useRequestLoading(fetchFormAddressesRequest);
  const { errorTexts } = useOnRequestError(fetchFormAddressesRequest, '');

  return {
    form,
    errorSnackbarProps,
    getAddressFieldsData,
    addressFieldsData,
    getAddressFieldsDataLoading: loading && !hasFields,
    getAddressFieldsDataError: hasFields ? null : errorTexts,
    saveAddressLoading: save.loading,
    saveAddressDisabled: !form.isValid,
    onFieldFocus: useStaticCallback(analytics.sendBillingAddressFieldEntryEvent),
    onSelectFieldPress: useStaticCallback((formField: SelectFieldValue) =>
      navigation.navigate('addressesSearch', { formField, context: 'billingAddress' }),
    ),
    saveAddress: useStaticCallback(() => {
      // The event records the press, not a saved address: it goes out before the submit and so
      // before the outcome is known.
      analytics.sendBillingAddressSaveEvent();
      void form.submitForm();
    }),
  };
}
