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
  name?: string;
}

export interface StoreHours {
  label?: string;
  /** Empty or absent on a closed day. */
  value?: string | null;
}

/** A shop or a collection point. */
export interface StoreLocation {
  id: number | string;
  store_code: string;
  store_name?: string;
  latitude: number | string;
  longitude?: number | string;
  /** In kilometres. */
  distance?: number | string | null;
  address?: AddressAttribute[];
  /** Several numbers are joined by "/". */
  store_phone?: number | string;
  store_hours?: StoreHours[];
  sts_delivery_time_label?: string;
  /** The fee, or a word for it such as "Free", which is then shown at the end of the time label. */
  price_amount?: number | string;
  /** Pick-up and drop-off, ship to store, reserve and collect. Older records have `…_service`. */
  pudo_available?: boolean;
  sts_available?: boolean;
  rnc_available?: boolean;
  pudo_service?: unknown;
  sts_service?: unknown;
  rnc_service?: unknown;
  collection_point?: string;
  categoryName?: string;
  websiteURL?: string;
  partnerLogo?: string;
  favorite?: boolean;
  main_address?: string;
  description?: string;
}
