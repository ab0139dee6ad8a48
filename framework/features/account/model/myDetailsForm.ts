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

export const validationSchema = (savedNumber: string, savedDateOfBirth = '') =>
  object({
    firstName: nameRule('FirstName'),
    lastName: nameRule('LastName'),
    // A saved date of birth cannot be changed, so it must not stand in the way of other changes.
    dateOfBirth: savedDateOfBirth ? string() : dateOfBirthRule,
    gender: string(),
    telephone: createTelephoneRule(savedNumber),
  });

/** A courier needs a number to call. */
export const deliveryAddressFlowValidationSchema = (
  savedNumber: string,
  savedDateOfBirth?: string,
) =>
  validationSchema(savedNumber, savedDateOfBirth).shape({
    telephone: createTelephoneRule(savedNumber).required('validation.invalidNumber'),
  });
