/*
 * Turns the values of the registration form into the request for the back end, and reads the phone
 * and consent back out of such a request. Both directions find these two values by the same
 * attribute codes, so the writer and the reader have to change together.
 */
import { object, string } from 'yup';

import { COMMUNICATION_CONSENT_ATTRIBUTE_CODE } from '@framework/core/constants/account';
import { formatDateWithDash } from '@framework/core/utils/birthDates';
import type { AuthTokenRequest, Registration } from '@framework/services/api/auth.types';
import { createTelephoneRule, dateOfBirthRule, nameRule } from '@framework/ui/forms/rules';

import { passwordValidationSchema } from './passwords';

export interface RegisterFormValues {
  firstName: string;
  lastName: string;
  password: string;
  enableEmailUpdates: boolean;
  dateOfBirth: string;
  gender: string;
  telephone: string;
  countryCallingCode: string;
}

/**
 * The e-mail switch and the calling code have no rule here, and gender may be left out.
 */
export const validationSchema = object({
  firstName: nameRule('FirstName'),
  lastName: nameRule('LastName'),
  password: passwordValidationSchema('validation.invalidPassword'),
  dateOfBirth: dateOfBirthRule,
  gender: string(),
  telephone: createTelephoneRule(),
});

const PHONE_ATTRIBUTE_CODE = 'phone_number';

/**
 * The calling code is taken from the third argument; the field of the same name in values is not
 * read.
 */
export function prepareRegisterRequestData(
  login: string,
  values: RegisterFormValues,
  countryCallingCode: string,
): Registration {
  const { firstName, lastName, password, enableEmailUpdates, dateOfBirth, gender, telephone } =
    values;
  // Calling code 44 and number 7000000000 give +447000000000. An empty number stays empty instead
  // of becoming a bare +44, which lets the filter below drop it.
  const attributes = [
    {
      attribute_code: PHONE_ATTRIBUTE_CODE,
      value: telephone && `+${countryCallingCode}${telephone}`,
    },
    {
      attribute_code: COMMUNICATION_CONSENT_ATTRIBUTE_CODE,
      value: enableEmailUpdates ? 'email' : '',
    },
  ];
  // Attributes with an empty value are left out, while an empty birth date or gender is sent as
  // null.
  return {
    credentials: { login, password },
    user: { lastName, firstName },
    is_subscribed: enableEmailUpdates,
    dob: dateOfBirth ? formatDateWithDash(dateOfBirth) : null,
    extension_attributes: {
      is_verified: true,
      is_subscribed: enableEmailUpdates,
      customer_gender: gender || null,
    },
    custom_attributes: attributes.filter(({ value }) => value),
  };
}

/** The shopper's name in one word. */
export const prepareUsername = ({
  credentials,
  user,
}: Pick<AuthTokenRequest, 'credentials' | 'user'>) =>
  `${user?.firstName ?? ''}${user?.lastName ?? ''}` || credentials?.userName || 'guest';

/**
 * An attribute that was filtered out reads as an empty string.
 */
export function readRegistration({ custom_attributes }: Registration) {
  const valueOf = (code: string) =>
    custom_attributes.find(({ attribute_code }) => attribute_code === code)?.value ?? '';
  return {
    phone: valueOf(PHONE_ATTRIBUTE_CODE),
    consents: valueOf(COMMUNICATION_CONSENT_ATTRIBUTE_CODE),
  };
}
