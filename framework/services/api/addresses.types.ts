import type { Coordinates } from '@framework/core/user/types';

export interface AddressAttribute {
  code: string;
  value: string;
}

export interface AddressFields {
  country_id: string;
  city?: string;
  street?: string | string[];
  custom_attributes?: AddressAttribute[];
}

export interface AddressSaveBody extends AddressFields {
  first_name: string;
  last_name: string;
  telephone: string;
}

export interface StoreSearch {
  searchType: string;
  location?: Coordinates | null;
  searchValue?: string | null;
}

export interface StoreRecord {
  name: string;
}
