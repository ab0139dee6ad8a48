/*
 * Builds the yup rules for the address form and for the contact details beside it. Address rules
 * come from the field definitions, by type, and contact rules from a calling code. Messages are
 * translation keys, not finished texts, so whoever shows them has to translate them. The contact
 * rules are shared: one export wraps them in an object schema, the other makes each depend on a
 * flag.
 */
import { isValidPhoneNumber } from 'libphonenumber-js';
import { boolean, mixed, object, string, type Schema } from 'yup';

import { EMAIL_VALIDATE_REGEX, NAME_VALIDATION_REGEX } from '@framework/ui/forms/patterns';

import type { AddressFormField, SelectFieldValue } from './types';

const MAX_NAME_LENGTH = 64;

const requiredText = string().required('mapView.pleaseEnter');
const REQUIRED_BY_TYPE: Partial<Record<string, Schema>> = {
  text: requiredText,
  multiline: requiredText,
  select: mixed<SelectFieldValue>().test(
    'chosen',
    'mapView.pleaseSelect',
    (value) => !!value?.selected,
  ),
};

/** A field of a type that the app does not draw has no rule, or the form could never be saved. */
export const prepareAddressFormValidationScheme = (
  fields: AddressFormField[],
): Record<string, Schema> =>
  Object.fromEntries(
    fields.flatMap(({ name, type, required, visible }) => {
      // A hidden or optional field gets no entry at all, as flatMap drops the empty array.
      const rule = REQUIRED_BY_TYPE[type];
      return rule && required && visible ? [[name, rule]] : [];
    }),
  );

/** `findFault` gives the message key of the first check that the text fails. */
const contactRule = (findFault: (text: string) => string | null) =>
  string().test((text, { createError }) => {
    // Text of blanks alone counts as empty and gets the "please enter" message rather than the
    // "invalid" one.
    const fault = findFault(text?.trim() ?? '');
    return !fault || createError({ message: `validation.${fault}` });
  });

const nameRule = (name: 'FirstName' | 'LastName') =>
  contactRule((text) => {
    if (!text) return `pleaseEnterYour${name}`;
    // A name of 64 characters still passes, one of 65 does not.
    const isValid = text.length <= MAX_NAME_LENGTH && NAME_VALIDATION_REGEX.test(text);
    return isValid ? null : `pleaseProvideValid${name}`;
  });

const prepareContactRules = (callingCode: string) => ({
  firstName: nameRule('FirstName'),
  lastName: nameRule('LastName'),
  email: contactRule((text) => {
    if (!text) return 'emptyEmail';
    return EMAIL_VALIDATE_REGEX.test(text) ? null : 'invalidEmail';
  }),
  mobile: contactRule((text) => {
    if (!text) return 'emptyMobile';
    // The digits test comes first, as the text is joined to the calling code: with 44, the text
    // 123 is checked as +44123.
    const isNumber = /^\d+$/.test(text) && isValidPhoneNumber(`+${callingCode}${text}`);
    return isNumber ? null : 'invalidMobile';
  }),
});

export const prepareContactInformationValidationScheme = (callingCode: string) =>
  object(prepareContactRules(callingCode));

/**
 * Returns a plain record, not a schema, so it can be spread beside the address rules. While the
 * flag is off, each contact text falls back to a bare string rule and may stay empty.
 */
export const prepareBillingContactInformationValidationScheme = (callingCode: string) => ({
  withBillingContactInformation: boolean(),
  ...Object.fromEntries(
    Object.entries(prepareContactRules(callingCode)).map(([name, rule]) => [
      name,
      string().when('withBillingContactInformation', ([isAsked], schema) =>
        isAsked ? rule : schema,
      ),
    ]),
  ),
});
