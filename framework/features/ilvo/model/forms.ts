/*
 * Holds the validation schemes and request builders for signing in to the programme, joining it
 * and redeeming points. The forms keep a mobile number in its national form and the calling code
 * apart from it, without a plus sign, so the rules and the builders have to join the two. For
 * signing in, one set of values has a field for each way, and the sign-in type picks both the
 * scheme that checks it and the search that is sent.
 */
import { isValidPhoneNumber } from 'libphonenumber-js';
import { number, object, string } from 'yup';

import { IlvoSignInTypes } from '@framework/core/constants/loyalty';
import { getNationalNumber } from '@framework/core/utils/phoneNumbers';
import { removeSpaces } from '@framework/core/utils/text';
import { isCardNumber } from '@framework/features/payments/model/cardValidation';
import type { IlvoEnrolment, MemberSearch } from '@framework/services/api/ilvo.types';
import { NUMBER_WITHOUT_DOT } from '@framework/ui/forms/patterns';
import { emailRule, nameRule } from '@framework/ui/forms/rules';

export interface SignInValues {
  mobile: string;
  email: string;
  accountNumber: string;
}

export interface JoinValues {
  firstname: string;
  lastname: string;
  email: string;
  mobile: string;
}

/**
 * `name` only chooses the messages, such as `validation.emptyMobile`. An empty entry passes the
 * test, so that `required` alone reports it. Any other entry must fit the pattern and be valid
 * together with the calling code: 50012345 under 965 is checked as +96550012345.
 */
const mobileRule = (callingCode: string, name: 'Number' | 'Mobile') =>
  string()
    .required(`validation.empty${name}`)
    .test(
      'isPhoneNumber',
      `validation.invalid${name}`,
      (entry) =>
        !entry || (NUMBER_WITHOUT_DOT.test(entry) && isValidPhoneNumber(`+${callingCode}${entry}`)),
    );

/**
 * The transform takes the spaces out before the checks run. Yup leaves its input unchanged,
 * though, so `prepareMemberSearch` has to remove them again from the form's value.
 */
const accountNumberRule = string()
  .transform(removeSpaces)
  .required('validation.emptyIlvoAccountNumber')
  .test('isCardNumber', 'validation.invalidCreditCard', (entry) => !entry || isCardNumber(entry));

/** Only the field of the chosen way to sign in is checked. */
export const prepareSignInWithIlvoValidationScheme = (
  countryCode: string,
  signInType: IlvoSignInTypes,
) =>
  ({
    mobileNumber: object({ mobile: mobileRule(countryCode, 'Number') }),
    emailAddress: object({ email: emailRule }),
    accountNumber: object({ accountNumber: accountNumberRule }),
  })[signInType];

/**
 * Builds the search for each way to sign in and returns the chosen one. The phone search joins
 * calling code and number without adding a plus sign, as in 96550012345, whereas the request to
 * join adds one.
 */
export function prepareMemberSearch(
  signInType: IlvoSignInTypes,
  values: SignInValues,
  countryCode: string,
): MemberSearch {
  const searches: Record<IlvoSignInTypes, MemberSearch> = {
    mobileNumber: { searchType: 'phone', searchText: countryCode + values.mobile },
    emailAddress: { searchType: 'email', searchText: values.email },
    accountNumber: { searchType: 'ostrelleNumber', searchText: removeSpaces(values.accountNumber) },
  };
  return searches[signInType];
}

export const prepareJoinIlvoUserValidationScheme = (callingCode: string) =>
  object({
    firstname: nameRule('FirstName'),
    lastname: nameRule('LastName'),
    email: emailRule,
    mobile: mobileRule(callingCode, 'Mobile'),
  });

/** Marks prefilled fields as touched, so that the shopper sees at once why one is refused. */
export const touchFilled = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, !!value]));

/**
 * Null or missing fields become empty strings, which keeps the form's values plain text. The
 * telephone may be missing too, as it is for the empty form below.
 */
export const prepareDefaultJoinIlvoUserData = (
  user: Partial<Record<'firstName' | 'lastName' | 'email' | 'telephone', string | null>>,
): JoinValues => ({
  firstname: user.firstName ?? '',
  lastname: user.lastName ?? '',
  email: user.email ?? '',
  mobile: getNationalNumber(user.telephone),
});

export const prepareEmptyJoinIlvoUserData = () => prepareDefaultJoinIlvoUserData({});

export const prepareJoinIlvoRequest = (values: JoinValues, callingCode: string): IlvoEnrolment => ({
  customer: {
    first_name: values.firstname,
    last_name: values.lastname,
    email: values.email,
    mobile: `+${callingCode}${values.mobile}`,
    is_verified: 'Y',
  },
});

/**
 * The balance is fixed when the schema is built, so a changed balance needs a new schema. With 125
 * points, 1 to 125 pass; with a balance of 0 no amount does, since 1 already exceeds it.
 */
export const prepareRedeemValidationSchema = (balance: number, exceedMessage: string) =>
  object({
    pointsToRedeem: number()
      .required('validation.greaterThanZero')
      .min(1, 'validation.greaterThanZero')
      .max(balance, exceedMessage),
  });
