/*
 * Builds the address form from layers: the empty values, over them those of the entry or the saved
 * address, and later the address of a confirmed pin. Both the starting and the confirmed values
 * pass through adjustRelatedOptions before the form gets them.
 */
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import type { RootState } from '@framework/core/registry';
import { useForm } from '@framework/ui/forms/useForm';

import type { MapDeliveryParams } from '../../model/routes';
import * as selectors from '../../model/selectors';
import { adjustRelatedOptions } from '../../model/selects';
import type { AddressFormValues } from '../../model/types';
import { usePickedOption } from '../../shared/usePickedOption';
import { usePinSelector } from './pin';

/** Starts from the entry's address, and is filled anew by every confirmed pin. */
export function useAddressFormState(
  entry: MapDeliveryParams,
  onSubmit: (values: AddressFormValues) => void,
) {
  const emptyValues = useSelector(selectors.selectAddressFormInitialData);
  const confirmedValues = usePinSelector(selectors.selectAddressFormConfirmedData);
  const editedValues = useSelector((state: RootState) =>
    selectors.selectEditAddressInitialFormValues(state, entry.deliveryAddressDataId),
  );
  // Values handed over by the route win. The saved address is used only when they are null or
  // undefined.
  const entryValues = entry.initialFormValues ?? editedValues;

  const form = useForm({
    // The cart's address may lack some fields, and a select field without a value could not be opened.
    initialValues: useMemo(
      () => adjustRelatedOptions({ ...emptyValues, ...entryValues }),
      [emptyValues, entryValues],
    ),
    validationSchema: useSelector(selectors.selectAddressFormValidationScheme),
    enableReinitialize: true,
    reconcile: adjustRelatedOptions,
    validateOnMount: true,
    onSubmit,
  });
  const { setValues } = form;

  usePickedOption(entry, form);
  // Runs when the confirmed values change, not at each render, so what is typed after a
  // confirmation stays until the next one. Without confirmed values the form is left alone.
  useEffect(() => {
    if (confirmedValues) void setValues(adjustRelatedOptions(confirmedValues));
  }, [confirmedValues, setValues]);

  return form;
}
