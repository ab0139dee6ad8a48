/*
 * Yup schemas for the fields of personal forms, which forms combine into their own object schemas.
 * Their messages are keys such as `validation.emptyEmail`, not texts to show.
 */
import { isValidPhoneNumber } from 'libphonenumber-js';
import { ref, string } from 'yup';

import { testDOBisAdult, testDOBisValid } from './dateOfBirth';
import { EMAIL_VALIDATE_REGEX, NAME_VALIDATION_REGEX, NUMBER_WITHOUT_DOT } from './patterns';

/**
 * The trim comes first, so the length and the pattern are checked on the name without its outer
 * spaces.
 */
export const nameRule = (name: 'FirstName' | 'LastName') =>
  string()
    .trim()
    .required(`validation.empty${name}`)
    .max(64, `validation.invalid${name}`)
    .matches(NAME_VALIDATION_REGEX, `validation.invalid${name}`);

/**
 * An empty text skips the pattern, so it fails only as missing and not as malformed too.
 */
export const emailRule = string().required('validation.emptyEmail').matches(EMAIL_VALIDATE_REGEX, {
  message: 'validation.invalidEmail',
  excludeEmptyString: true,
});

/**
 * Two tests, so that a real date that is too recent gets a message of its own.
 */
export const dateOfBirthRule = string()
  .test('isDate', 'validation.invalidDob', (text) => testDOBisValid(text))
  .test('isAdult', 'validation.notAdult', (text) => testDOBisAdult(text));

/**
 * For a national number whose calling code the form holds as `countryCallingCode`. `savedNumber` passes with
 * any calling code.
 */
export const createTelephoneRule = (savedNumber?: string) =>
  string().test(
    'isPhoneNumber',
    'validation.invalidNumber',
    (telephone, { resolve }) =>
      !telephone ||
      telephone === savedNumber ||
      (NUMBER_WITHOUT_DOT.test(telephone) &&
        isValidPhoneNumber(`+${resolve(ref<string>('countryCallingCode'))}${telephone}`)),
  );
