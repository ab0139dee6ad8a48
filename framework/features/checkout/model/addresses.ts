/*
 * Shapes addresses for the checkout's delivery and billing steps. prepareStoreDeliveryAddress
 * turns the cart's delivery record into one summary, from which getHomeDeliveryAddressData later
 * takes the address when the order is not collected. The address of a chosen collection store is
 * built from that store's attribute list instead. Nothing here changes its input or keeps state.
 */
import {
  CLICK_AND_COLLECT_METHOD_CODE,
  CONTACT_INFO_MAIN_PROPERTIES,
  DEFAULT_CITY,
} from '@framework/core/constants/delivery';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { filledAttributes } from '@framework/features/addresses/model/addressBook';
import { prepareStoreDeliveryFillAddressString } from '@framework/features/addresses/model/fullAddress';
import type {
  AddressFormInput,
  CartAddress,
  CartDelivery,
} from '@framework/services/api/cart.types';

import type { CollectionStore } from './types';

export interface StoreDeliveryAddress {
  fullAddressString: string;
  address: CartAddress | null;
  isClickAndCollect: boolean;
  storeName: string | null;
  storeCode: string | null;
}

/**
 * Drops the contact fields, the store and whatever else the record holds, so that the result
 * describes a place and not a person.
 */
export const pickAddressMainProperties = ({
  city,
  street,
  country_id,
  custom_attributes,
}: CartAddress): CartAddress => ({ city, street, country_id, custom_attributes });

/**
 * An empty first street line still passes, since just its type is tested, and so does an empty
 * attribute list. An empty city or country does not.
 */
const isComplete = ({ city, street, country_id, custom_attributes }: CartAddress) =>
  Boolean(city && typeof street?.[0] === 'string' && country_id && custom_attributes);

export function prepareStoreDeliveryAddress({
  deliveryData,
  countryName,
  formAddressesData,
  userDefaultAddress,
}: {
  deliveryData: CartDelivery;
  countryName: string;
  formAddressesData?: AddressFormInput[];
  userDefaultAddress: CartAddress | null;
}): StoreDeliveryAddress {
  const { address: own = {}, method } = deliveryData.shipping_addresses?.[0] ?? {};
  // The condition reads as (store code or complete) ? own : default. A store's address is
  // therefore kept even without a street, while a home address that lacks its city gives way to
  // the user's default, which may be null.
  const address = own.store?.code || isComplete(own) ? own : userDefaultAddress;
  return {
    fullAddressString: address
      ? prepareStoreDeliveryFillAddressString(address, countryName, formAddressesData)
      : '',
    address: address && pickAddressMainProperties(address),
    isClickAndCollect: method?.method_code === CLICK_AND_COLLECT_METHOD_CODE,
    storeName: decodeHTMLEntities(own.store?.name ?? '') || null,
    storeCode: own.store?.code || null,
  };
}

export const prepareBillingAddressTitleString = (
  address: CartAddress,
  name: string,
  countryName: string,
  inputs?: AddressFormInput[],
) => `${name}\n${prepareStoreDeliveryFillAddressString(address, countryName, inputs)}`;

export function prepareAddressDataFromClickAndCollectItem(
  { addressData }: CollectionStore,
  countryId: string,
): CartAddress {
  // With duplicate codes the last entry wins: two "street" entries "A" and "B" give "B". Both
  // still go into custom_attributes below.
  const valueOf = (wanted: string) => addressData.findLast(({ code }) => code === wanted)?.value;
  const street = valueOf('street');
  return {
    country_id: countryId,
    city: valueOf('address_city_segment') || DEFAULT_CITY,
    street: street ? [street] : null,
    custom_attributes: addressData.map(({ code, value }) => ({ attribute_code: code, value })),
  };
}

/**
 * Gives null for a collected order, so that a store's address is not taken for the shopper's own.
 */
export const getHomeDeliveryAddressData = (summary: StoreDeliveryAddress | null) =>
  summary && !summary.isClickAndCollect ? summary.address : null;

/** A contact field that the address does not hold at all is not asked for. */
export const getIsBillingAddressFullfilled = (address?: CartAddress | null) =>
  !!address &&
  filledAttributes(address).length > 0 &&
  CONTACT_INFO_MAIN_PROPERTIES.every((field) => !(field in address) || !!address[field]);
