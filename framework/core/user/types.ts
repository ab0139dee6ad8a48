import type { ADDRESS_MAIN_PROPERTIES } from '../constants/delivery';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface CustomerAttribute {
  code: string;
  value: string;
}

/** The customer as the back end sends her. */
export interface Customer {
  email: string;
  first_name?: string;
  last_name?: string;
  /** "YYYY-MM-DD" */
  dob?: string | null;
  is_subscribed?: boolean;
  attributes?: CustomerAttribute[];
  extension_attributes?: { customer_gender?: string | null };
}

export interface UserDetails {
  email: string;
  telephone: string;
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  gender: string;
}

export interface UserDetailsUpdate extends Omit<UserDetails, 'dateOfBirth' | 'gender'> {
  dateOfBirth?: string;
  gender?: string;
  isPhoneNumberUpdate?: boolean;
}

/** An entry of the address book as the back end sends it. */
export interface SavedAddress {
  id: number;
  city?: string;
  street?: string[];
  country_id: string;
  custom_attributes?: { attribute_code: string; value: string }[];
  firstname?: string;
  lastname?: string;
  telephone?: string;
  default_billing?: boolean;
  default_shipping?: boolean;
}

/** What an address form yields. */
export type AddressData = Required<Pick<SavedAddress, (typeof ADDRESS_MAIN_PROPERTIES)[number]>>;

/** A saved card as the back end sends it. */
export interface SavedCardRecord {
  id: number;
  token: string;
  is_active?: boolean;
  is_default?: boolean;
  details?: { expiration_date?: string; masked_cc?: string | number; type: string };
}

export interface SavedPaymentCard {
  id: number;
  token: string;
  /** "MM/YY" */
  expirationDate: string;
  maskedCC: string;
  isActive: boolean;
  isDefault: boolean;
  type: string;
}

export interface LastUsedPaymentMethod {
  code: string;
  /** A card's digits and expiry, or the contact of a Fawry payment. */
  data?: {
    last_4_numbers?: number;
    expiration_month?: number;
    expiration_year?: number;
    email?: string;
    mobile?: string;
  } | null;
  /** The method's icon, or a card's brand. */
  icon?: string;
  /** The cart that it was last saved on. */
  cartId?: number;
}

export type LoginMethod = 'email' | 'google' | 'apple' | 'facebook';

export type LocationContext = 'homeDelivery' | 'clickAndCollect' | 'storeLocator';
