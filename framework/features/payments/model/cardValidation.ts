/*
 * Checks the new card form with a yup schema. `rule` builds the three fields alike: blanks go
 * first, then an empty field and a wrong one each get their own message key.
 */
import { object, string } from 'yup';

import { removeSpaces } from '@framework/core/utils/text';
import {
  CARD_NUMBER_VALIDATION_REGEX,
  EXPIRY_DATE_VALIDATION_REGEX,
} from '@framework/ui/forms/patterns';

import { getPaymentProvider, type CardBrand } from './cardBrand';

const LENGTHS: Record<CardBrand, number[]> = {
  Visa: [13, 16],
  Mastercard: [16],
  Mada: [16],
  'American Express': [15],
  'Credit or Debit': [12, 13, 14, 15, 16],
};

/**
 * Luhn checksum: counted from the right, each second digit is doubled, less 9 if that exceeds 9.
 * 4111111111111111 adds up to 30 and passes.
 */
function hasValidChecksum(digits: string) {
  let total = 0;
  for (let fromEnd = 0; fromEnd < digits.length; fromEnd += 1) {
    const value = Number(digits.at(-1 - fromEnd)) * (fromEnd % 2 ? 2 : 1);
    total += value > 9 ? value - 9 : value;
  }
  return total % 10 === 0;
}

export const isCardNumber = (digits: string) =>
  CARD_NUMBER_VALIDATION_REGEX.test(digits) &&
  LENGTHS[getPaymentProvider(digits)].includes(digits.length) &&
  hasValidChecksum(digits);

/** A card is good through the last day of its month. */
function isUnexpired(expiry: string) {
  // Date counts months from zero, so "05/27" means midnight on 1 June 2027, and month 12 rolls
  // into January.
  const [month, year] = expiry.split('/');
  return (
    EXPIRY_DATE_VALIDATION_REGEX.test(expiry) &&
    new Date(2000 + Number(year), Number(month)).getTime() > Date.now()
  );
}

/**
 * An empty text passes the second test, which leaves the message to `required`.
 */
const rule = (field: 'CreditCard' | 'ExpiryDate' | 'Cvv', isValid: (text: string) => boolean) =>
  string()
    .transform(removeSpaces)
    .required(`validation.empty${field}`)
    .test(`is${field}`, `validation.invalid${field}`, (text) => !text || isValid(text));

const cardNumberValidationSchema = rule('CreditCard', isCardNumber);

export const validationSchema = object({
  cardNumber: cardNumberValidationSchema,
  expiryDate: rule('ExpiryDate', isUnexpired),
  cvv: rule('Cvv', (code) => /^\d{3,4}$/.test(code)),
});
