/*
 * Turns back-end records into the flat models that the app shows, filling absent optional fields
 * with "" or false so that readers need no null checks. The reducer converts the customer before
 * storing her, while cards are stored raw and converted in a selector.
 */
import type { Customer, SavedCardRecord, SavedPaymentCard, UserDetails } from './types';

/**
 * The phone number is no field of the customer but an entry in her attribute list.
 */
export const getTelephoneUserDetailsAttribute = ({ attributes }: Pick<Customer, 'attributes'>) =>
  attributes?.find(({ code }) => code === 'phone_number')?.value ?? '';

export const prepareUserDetails = (customer: Customer): UserDetails => ({
  email: customer.email,
  firstName: customer.first_name ?? '',
  lastName: customer.last_name ?? '',
  dateOfBirth: customer.dob ?? '',
  telephone: getTelephoneUserDetailsAttribute(customer),
  gender: customer.extension_attributes?.customer_gender ?? '',
});

/**
 * Schemes not listed here keep the spelling they came with.
 */
const SCHEME_NAMES: Partial<Record<string, string>> = {
  'AMERICAN EXPRESS': 'American Express',
  MADA: 'Mada',
};

/** "5/2027", "05/2027" and "05/27" all give "05/27". */
const toShortExpiry = (date?: string) =>
  date && `${date.slice(0, 2).replace(/\D/, '').padStart(2, '0')}/${date.slice(-2)}`;

/**
 * A `masked_cc` of 42 becomes "0042".
 */
export const prepareSavedPaymentMethodModels = (cards: SavedCardRecord[]): SavedPaymentCard[] =>
  cards.map(({ id, token, is_active, is_default, details = {} }) => ({
    id,
    token,
    expirationDate: toShortExpiry(details.expiration_date) ?? '',
    // The back end can send the digits as a number, which has lost its leading zeros.
    maskedCC: details.masked_cc ? String(details.masked_cc).padStart(4, '0') : '',
    isActive: is_active ?? false,
    isDefault: is_default ?? false,
    type: SCHEME_NAMES[details.type ?? ''] ?? details.type ?? '',
  }));
