import type { AddressData, SavedAddress } from '@framework/core/user/types';
import { isCustomAttributesEqual } from '@framework/core/utils/isCustomAttributesEqual';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import type { AddressFormInput, CartAddress } from '@framework/services/api/cart.types';

import { prepareStoreDeliveryFillAddressString } from './fullAddress';
import type { AddressSelection, PreparedAddress } from './types';

export const toAddressData = (address: CartAddress): AddressData => ({
  city: address.city ?? '',
  street: address.street ?? [],
  country_id: address.country_id ?? '',
  custom_attributes: address.custom_attributes ?? [],
});

/** The back end may also list the fields that the shopper left empty. */
export const filledAttributes = ({ custom_attributes = [] }: CartAddress) =>
  custom_attributes.filter(({ value }) => value);

/** Whether `address` has all the content of `part`. */
const covers = (address: CartAddress, part: CartAddress) =>
  part.country_id === address.country_id &&
  part.city === address.city &&
  isDeepEqual(part.street, address.street) &&
  isCustomAttributesEqual(filledAttributes(part), filledAttributes(address));

export const isSameAddress = (a: CartAddress, b: CartAddress) => covers(a, b) && covers(b, a);

/** The entry with just this content or, failing that, one that only lacks some attributes. */
export function findSavedAddress(saved: SavedAddress[], address: CartAddress) {
  const candidates = saved.filter((entry) => covers(address, entry));
  return candidates.find((entry) => covers(entry, address)) ?? candidates[0];
}

export const prepareDeliveryAddresses = (
  addresses: SavedAddress[],
  countries: readonly { twoCharAbbreviation?: string; name: string }[],
  inputs: AddressFormInput[],
): PreparedAddress[] =>
  addresses.map((address) => {
    const country = countries.find(
      ({ twoCharAbbreviation }) => twoCharAbbreviation === address.country_id,
    );
    return {
      id: address.id,
      fullAddress: prepareStoreDeliveryFillAddressString(address, country?.name ?? '', inputs),
      isDefault: Boolean(address.default_billing),
    };
  });

export const NO_SELECTION: AddressSelection = { id: 0, defaultValue: false };

/** The only saved address, or the one that the checkout is about to use. */
export function preselectAddress(saved: SavedAddress[], address: CartAddress): AddressSelection {
  const chosen = saved.length === 1 ? saved[0] : findSavedAddress(saved, address);
  if (!chosen) return NO_SELECTION;
  return {
    id: chosen.id,
    defaultValue: Boolean(chosen.default_billing || chosen.default_shipping),
  };
}
