import { object, string } from 'yup';

import { dateOfBirthRule, nameRule, optionalTelephoneRule } from '@framework/ui/forms/rules';

export interface MyDetailsFormValues {
  firstName: string;
  lastName: string;
  /** Without the calling code. */
  telephone: string;
  countryCallingCode: string;
  dateOfBirth?: string;
  gender?: string;
}

export const validationSchema = object({
  firstName: nameRule('FirstName'),
  lastName: nameRule('LastName'),
  dateOfBirth: dateOfBirthRule,
  gender: string(),
  telephone: optionalTelephoneRule,
});

/** A courier needs a number to call. */
export const deliveryAddressFlowValidationSchema = validationSchema.shape({
  telephone: optionalTelephoneRule.required('validation.invalidNumber'),
});
