/*
 * Reads the delivery side of a product's entry: sorted shipping methods, the address in use and
 * whether the data still match it. Signed-in shoppers get their address from the address book and
 * guests from the checkout, and the texts are built from that one choice. The stored address is
 * the one the delivery data were requested for, so comparing it with the book shows when they have
 * to be fetched again. Most selectors take the entry's id besides the state.
 */
import { DELIVERY_OPTIONS_METHOD_CODES_ORDER } from '@framework/core/constants/delivery';
import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { createSelector } from '@framework/core/store/createSelector';
import {
  selectCountryName,
  selectIsUserAuthorized,
  selectUserDeliveryAddresses,
} from '@framework/core/user/selectors';
import { isSameAddress } from '@framework/features/addresses/model/addressBook';
import { prepareStoreDeliveryFillAddressString } from '@framework/features/addresses/model/fullAddress';
import {
  selectFormAddressesData,
  selectUserDefaultDeliveryAddress,
} from '@framework/features/addresses/model/selectors';
import type { ShippingMethod } from '@framework/services/api/cart.types';

import { entryField, selectProductDetailsData } from './selectors';

const selectProductDetailsDeliveryShippingData = entryField('deliveryShipping');

/**
 * The position in the fixed order. A code that is not listed gives -1 and so sorts ahead of the
 * listed ones.
 */
const rank = ({ method_code }: ShippingMethod) =>
  DELIVERY_OPTIONS_METHOD_CODES_ORDER.indexOf(method_code);

/**
 * `sort` works in place, so the list is copied first to leave the store's state untouched. Without
 * methods the result stays empty and not a list.
 */
export const selectProductDetailsDeliveryShippingMethods = createSelector(
  [selectProductDetailsDeliveryShippingData],
  ({ methods }) => methods && [...methods].sort((a, b) => rank(a) - rank(b)),
);

/** The address as the address book has it now: the shopper may have changed or deleted it there. */
export function selectProductDetailsDeliveryAddressFromAddressBook(state: RootState, id: EntityId) {
  const { addressFromAddressBook: chosen } = selectProductDetailsDeliveryShippingData(state, id);
  const book = selectUserDeliveryAddresses(state);
  // While the book is not loaded, the stored address is used as it is. Once it is loaded, an id
  // that is gone from it gives null, which means deleted.
  return chosen && book ? (book.find((address) => address.id === chosen.id) ?? null) : chosen;
}

/** Whether the shopper has changed the address since the delivery data came, or has added her first one. */
export function selectIsProductDetailsDeliveryOutdated(state: RootState, id: EntityId) {
  const { addressFromAddressBook: askedFor } = selectProductDetailsDeliveryShippingData(state, id);
  // The data were requested without an address, so they become outdated only when a signed-in
  // shopper has a default address by now.
  if (!askedFor) return selectIsUserAuthorized(state) && !!selectUserDefaultDeliveryAddress(state);
  const current = selectProductDetailsDeliveryAddressFromAddressBook(state, id);
  // A deleted address counts as outdated as well as an edited one.
  return !(current && isSameAddress(current, askedFor));
}

const selectProductDetailsDeliveryAddressFromCheckout = (state: RootState, id: EntityId) =>
  selectProductDetailsDeliveryShippingData(state, id).checkoutAddress;

export const selectIsClickAndCollectAvailable = createSelector(
  [selectProductDetailsData],
  (record) =>
    Boolean(
      record?.delivery_options?.is_click_and_collect_available ||
      record?.delivery_options?.is_reserve_and_collect_available,
    ),
);

const selectDeliveryAddress = (state: RootState, id: EntityId) =>
  selectIsUserAuthorized(state)
    ? selectProductDetailsDeliveryAddressFromAddressBook(state, id)
    : selectProductDetailsDeliveryAddressFromCheckout(state, id);

/**
 * Falls back to the bare country name when there is no address.
 */
export const selectProductDetailsDeliveryShippingAddressString = createSelector(
  [selectDeliveryAddress, selectCountryName, selectFormAddressesData],
  (address, country, form) =>
    address ? prepareStoreDeliveryFillAddressString(address, country, form ?? []) : country,
);

/**
 * A guest's checkout address may be only partly filled in, so it needs a city and a first street
 * line: a city with an empty `street` list gives false. An address from the book counts as it is.
 */
export const selectIsProductDetailsDelivertShippingAddressExist = createSelector(
  [selectDeliveryAddress, selectIsUserAuthorized],
  (address, isSignedIn) => Boolean(isSignedIn ? address : address?.city && address.street?.[0]),
);

/**
 * Null means that the book is not loaded, while an empty list is a loaded book without entries.
 * The address screen relies on the difference when it decides whether to show a fetch error.
 */
export const selectProductDetailsAddressBookData = createSelector(
  [selectUserDeliveryAddresses, selectCountryName, selectFormAddressesData],
  (addresses, country, form) =>
    addresses?.map((address) => ({
      ...address,
      fullAddressString: prepareStoreDeliveryFillAddressString(address, country, form ?? []),
    })) ?? null,
);
