import { parsePhoneNumberFromString } from 'libphonenumber-js';

export const getNationalNumber = (savedNumber?: string | null) =>
  parsePhoneNumberFromString(savedNumber ?? '')?.nationalNumber ?? '';

/** A saved number keeps its own calling code, perhaps another market's, until it is replaced. */
export function getCallingCode(nationalNumber: string, savedNumber: string, marketCode: string) {
  const saved = parsePhoneNumberFromString(savedNumber);
  return saved?.nationalNumber === nationalNumber ? saved.countryCallingCode : marketCode;
}

/** Contacts and the keyboard give a number with its calling code, a leading 0 or spaces. */
export function toNationalNumber(text: string, callingCode: string): string {
  const number = parsePhoneNumberFromString(text.replace(/^00/, '+'), {
    defaultCallingCode: callingCode,
  });
  return number?.isValid() && number.countryCallingCode === callingCode
    ? number.nationalNumber
    : text;
}
