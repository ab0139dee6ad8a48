/*
 * Assembles the form half of the delivery map screen: the form's state, its field definition, the
 * save options and the handlers that report to analytics. A submit runs from submitAddressForm
 * through the form's handleSubmit to the save function of useAddressSaving, which picks the
 * destination. The field definition is fetched here when the store has none.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';

import { fetchFormAddressesRequest } from '../../model/actions';
import { selectAddressFormFields, selectFormAddressesData } from '../../model/selectors';
import type { SelectFieldValue } from '../../model/types';
import { useAddressFormState } from './useAddressFormState';
import { useAddressSaving } from './useAddressSaving';

export type FormMapData = ReturnType<typeof useFormMapData>;

export function useFormMapData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { key } = useRoute();
  const entry = useRouteParams('mapDelivery') ?? {};
  const { deliveryAddressDataId, isFromDeliveryAddressesList: isFromList } = entry;
  const analytics = useHook('useMapDeliveryAnalytics')();

  // The save function and the setter are kept out of the returned rest: the first is reached
  // through the form's submit, the second through a handler that also reports the change.
  const { save, setSaveAddressAsDefault, ...saving } = useAddressSaving(entry);
  const formState = useAddressFormState(entry, save);
  useHook('useFieldErrorAnalytics')({
    errors: formState.errors,
    touched: formState.touched,
    isValidating: formState.isValidating,
    extractCustomErrorMessage: analytics.extractCustomErrorMessage,
  });

  const hasDefinition = !!useSelector(selectFormAddressesData);
  const { loading } = useRequestLoading(fetchFormAddressesRequest);
  const { errorTexts } = useOnRequestError(fetchFormAddressesRequest, '');
  // Also returned to the caller, so the same request can be sent again after an error.
  const getFormAddressesData = useStaticCallback(() => void dispatch(fetchFormAddressesRequest()));
  // Asks for the definition only while the store has none. A failed request is not repeated from
  // here, because hasDefinition stays false and the effect does not run again.
  useEffect(() => {
    if (!hasDefinition) getFormAddressesData();
  }, [hasDefinition, getFormAddressesData]);

  // A layout effect, so that the title of an edited address is set before the default one can be
  // seen.
  useLayoutEffect(() => {
    if (deliveryAddressDataId) navigation.setOptions({ title: t('navigation.editAddress') });
  }, [deliveryAddressDataId, navigation, t]);

  return {
    ...saving,
    formState,
    addressFormFields: useSelector(selectAddressFormFields),
    // The definition at hand serves on, even while another screen reads it again or fails to.
    formAddressesRequestLoading: loading && !hasDefinition,
    formAddressesRequestError: hasDefinition ? null : errorTexts,
    // Without its fields the form would pass as valid, and save an address with no street.
    isSaveButtonDisabled: !hasDefinition || !formState.isValid || !formState.dirty,
    getFormAddressesData,
    onSelectFieldPress: useStaticCallback((formField: SelectFieldValue) =>
      navigation.navigate('addressesSearch', { formField, context: 'homeDelivery', owner: key }),
    ),
    onFieldFocus: useStaticCallback((name: string) => {
      if (isFromList) analytics.sendAddressBookFieldEntryEvent(name);
      else analytics.sendHomeDeliveryFieldEntryEvent(name);
    }),
    onSaveAddressAsDefaultChange: useStaticCallback((isOn: boolean) => {
      // Switching on is reported for an entry from the address list; switching off is not
      // reported.
      setSaveAddressAsDefault(isOn);
      if (isOn && isFromList) analytics.sendAddressBookAsDefaultEvent();
    }),
    submitAddressForm: useStaticCallback(() => {
      // The event goes out before the form is submitted, so it counts presses and not finished
      // saves.
      if (isFromList) analytics.sendAddressBookSaveEvent();
      else analytics.sendHomeDeliverDeliveryAddressSaveEvent();
      formState.handleSubmit();
    }),
  };
}
