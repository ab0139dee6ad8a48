/*
 * Builds the form for entering a card and tells whether it is ready to submit. Validation on each
 * change is off until one of the text fields has been touched, and then stays on.
 */
import type { FormikContextType } from 'formik';
import { useState } from 'react';

import { validationSchema } from '../model/cardValidation';
import type { CardFormValues } from '../model/types';

import { useForm } from '@framework/ui/forms/useForm';

const EMPTY_CARD: CardFormValues = {
  cardNumber: '',
  expiryDate: '',
  cvv: '',
  shouldBeSaved: false,
  shouldSetAsDefault: false,
};
const TEXT_FIELDS = ['cardNumber', 'expiryDate', 'cvv'] as const;

export function useCreditCardValidation(
  onSubmit: (values: CardFormValues) => void,
  initialValues?: Partial<CardFormValues>,
) {
  const [validateOnChange, setValidateOnChange] = useState(false);
  const form: FormikContextType<CardFormValues> = useForm({
    initialValues: { ...EMPTY_CARD, ...initialValues },
    validationSchema,
    validateOnChange,
    onSubmit,
  });
  // Setting state during render makes React render again at once. The `!validateOnChange` guard
  // keeps this from looping.
  if (!validateOnChange && TEXT_FIELDS.some((field) => form.touched[field]))
    setValidateOnChange(true);

  // Formik calls a form without errors valid even if it has not been checked yet, so blank text
  // fields are ruled out separately.
  return {
    creditCardFormContext: form,
    isCreditCardValid: form.isValid && TEXT_FIELDS.every((field) => form.values[field]),
  };
}
