import { parsePhoneNumberFromString } from 'libphonenumber-js';

export const getNationalNumber = (savedNumber?: string | null) =>
  parsePhoneNumberFromString(savedNumber ?? '')?.nationalNumber ?? '';

/** A saved number keeps its own calling code, which may be another market's, until she types another. */
export function getCallingCode(nationalNumber: string, savedNumber: string, marketCode: string) {
  const saved = parsePhoneNumberFromString(savedNumber);
  return saved?.nationalNumber === nationalNumber ? saved.countryCallingCode : marketCode;
}
