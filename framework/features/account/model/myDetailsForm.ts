import { object, string } from 'yup';

import { createTelephoneRule, dateOfBirthRule, nameRule } from '@framework/ui/forms/rules';

export interface MyDetailsFormValues {
  firstName: string;
  lastName: string;
  /** Without the calling code. */
  telephone: string;
  countryCallingCode: string;
  dateOfBirth?: string;
  gender?: string;
}

export const validationSchema = (savedNumber: string) =>
  object({
    firstName: nameRule('FirstName'),
    lastName: nameRule('LastName'),
    dateOfBirth: dateOfBirthRule,
    gender: string(),
    telephone: createTelephoneRule(savedNumber),
  });

/** A courier needs a number to call. */
export const deliveryAddressFlowValidationSchema = (savedNumber: string) =>
  validationSchema(savedNumber).shape({
    telephone: createTelephoneRule(savedNumber).required('validation.invalidNumber'),
  });
