/*
 * Once a picked option and its field name are both present, merges the option into the current
 * form values and writes the whole set back in one call.
 */
import type { FormikProps } from 'formik';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { AddressFormOption } from '@framework/services/api/cart.types';

import type { PickedOption } from '../model/routes';
import { selectAddressFormInitialData } from '../model/selectors';
import { adjustRelatedOptions, updateSelectValue } from '../model/selects';
import type { AddressFormValues } from '../model/types';

/** Writes the option that the picker hands back into an address form. */
export function usePickedOption(
  { selected, fieldName }: PickedOption,
  { values, setValues }: Pick<FormikProps<AddressFormValues>, 'values' | 'setValues'>,
): void {
  const emptyValues = useSelector(selectAddressFormInitialData);
  const choose = useStaticCallback((name: string, option: AddressFormOption) => {
    // The changes are spread last so that they replace the current values, and related options are
    // adjusted on the merged result, not on the old values.
    const changes = updateSelectValue(emptyValues, name, option);
    void setValues(adjustRelatedOptions({ ...values, ...changes }));
  });

  // A layout effect runs before the paint, so the write is not left until after it.
  useLayoutEffect(() => {
    if (selected && fieldName) choose(fieldName, selected);
  }, [selected, fieldName, choose]);
}
