import type { Coordinates } from '@framework/core/user/types';
import type { AddressFormOption, CartAddress } from '@framework/services/api/cart.types';
import type { GeocodeAnswer } from '@framework/services/api/outside/geolocation.types';

export type MapLocation = Coordinates;
export type AddressFromLocation = GeocodeAnswer;

export interface ContactInformation {
  email: string;
  first_name: string;
  last_name: string;
  telephone: string;
}

export interface AddressFormField {
  name: string;
  /** The app draws "select", "text" and "multiline". */
  type: string;
  label: string;
  placeholder: string;
  options: AddressFormOption[];
  required: boolean;
  visible: boolean;
  disabled: boolean;
  parentName: string | null;
}

export interface SelectFieldValue {
  /** The choices on offer now, which the parent's choice narrows. */
  options: AddressFormOption[];
  selected: AddressFormOption | null;
  disabled: boolean;
  visible: boolean;
  fieldName: string;
  parentFieldName: string | null;
}

/** By field name. The billing form adds its contact texts and a flag. */
export type AddressFormValues = Record<string, string | boolean | SelectFieldValue>;

export interface PreparedAddress {
  id: number;
  fullAddress: string;
  isDefault: boolean;
}

export interface AddressSuggestion {
  title: string;
  placeId: string;
  highlightMatch: [start: number, end: number][];
}

export interface AddressSelection {
  id: number;
  /** Whether saving makes it the default address. */
  defaultValue: boolean;
}

export interface DeliveryAddressChoice {
  addressData: CartAddress;
  saveToAddressBook?: boolean;
  saveAddressAsDefault?: boolean;
}
