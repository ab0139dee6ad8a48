/*
 * Builds the requests for the customer's address book and for finding stores, all over the client
 * passed in. Adding and editing answer with a list of addresses, not with the single one that was
 * saved.
 */
import type { SavedAddress } from '@framework/core/user/types';
import type { AddressSaveBody, StoreLocation, StoreRecord, StoreSearch } from './addresses.types';
import type { AddressFormInput } from './cart.types';
import type { GatewayClient } from './gateway/request';
import { aList } from './http/shapes';
import { Paths } from './Paths';

const ADDRESS_BOOK = `${Paths.customer}/address`;

export const addressEndpoints = (http: GatewayClient) => ({
  getFormAddressesData: (country: string) =>
    http.get<AddressFormInput[]>([Paths.addresses, country, 'form-inputs'], aList),

  getDeliveryAddresses: () => http.get<SavedAddress[]>(ADDRESS_BOOK, aList),

  addDeliveryAddress: (address: AddressSaveBody) =>
    http.post<SavedAddress[]>(ADDRESS_BOOK, address, aList),

  // Posts like adding does; only the id in the path makes it a change.
  editDeliveryAddress: (address: AddressSaveBody, id: number) =>
    http.post<SavedAddress[]>([ADDRESS_BOOK, id], address, aList),

  // Awaiting without returning drops the reply, so the caller learns only whether it worked.
  removeDeliveryAddress: async (id: number) => {
    await http.remove([ADDRESS_BOOK, id]);
  },

  setDefaultDeliveryAddress: async (id: number) => {
    await http.put([ADDRESS_BOOK, id, 'default'], {});
  },

  // An empty search text is passed as null, just like an absent one. Without a location both
  // coordinates are undefined.
  getStoreLocation: ({ searchType, location, searchValue }: StoreSearch) =>
    http.get<StoreLocation[]>(`${Paths.store}/location`, {
      params: {
        latitude: location?.latitude,
        longitude: location?.longitude,
        search_type: searchType,
        search_value: searchValue || null,
      },
    }),

  getStoreDataByCode: (code: string) => http.get<StoreRecord[]>(Paths.store, { params: { code } }),
});
