/*
 * Turns the address data of an order into lines of text, for a collection store as well as for a
 * delivery address. Areas and governates are stored as option values, so their labels are looked
 * up in the address form. Missing parts are dropped before joining with a separator, which avoids
 * stray dashes.
 */
import type { AddressFormInput } from '@framework/services/api/cart.types';
import type { OrderAddress, OrderShipping } from '@framework/services/api/orders.types';
import { injectLocaleService } from '@framework/services/inject';

export type AddressForm = AddressFormInput[] | null | undefined;
type StoreFields = OrderShipping['extension_attributes'];

/**
 * Skips null, undefined and empty parts: ' - ' with 'Street 1', null and 'Block 2' gives 'Street 1
 * - Block 2', and no parts at all give ''.
 */
const join = (separator: string, ...parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

/**
 * Yields undefined if the form has not loaded or lacks the field or option, so a raw option value
 * is not shown in place of a label.
 */
const getOptionLabel = (form: AddressForm, code: string, value?: string | null) =>
  value &&
  form?.find((field) => field.code === code)?.options?.find((option) => option.value === value)
    ?.label;

/**
 * The store's address is a list of code and value pairs, and the first one with the code counts.
 */
const getStoreField = (store: StoreFields, code: string) =>
  store?.store_address?.find((line) => line.code === code)?.value;

/**
 * Prefers the store's own phone field over the telephone line of its address. An empty string
 * counts as missing, and null is the result when both are.
 */
export const getStorePhoneNumber = (shippingExtensionAttributes: StoreFields) =>
  shippingExtensionAttributes?.store_phone ||
  getStoreField(shippingExtensionAttributes, 'telephone') ||
  null;

export function prepareStoreAddress(shipping: OrderShipping | undefined, form: AddressForm) {
  const store = shipping?.extension_attributes;
  const field = (code: string) => getStoreField(store, code);
  // For fields that hold an option's value, where `field` alone would give the code behind the
  // label.
  const name = (code: string) => getOptionLabel(form, code, field(code));
  const { joinList } = injectLocaleService();
  const storeAddress = joinList([
    join(' - ', field('street'), field('address_building_segment')),
    join(' ', name('governate'), name('area')),
  ]);
  // The telephone line in the address decides whether a phone is added, while getStorePhoneNumber
  // decides which number it is.
  return {
    storeAddress,
    storeAddressWithPhone: joinList([
      storeAddress,
      field('telephone') && getStorePhoneNumber(store),
    ]),
  };
}

/**
 * The counterpart of `name` above for a delivery address, whose extension attributes are read
 * directly by code.
 */
const getAddressFieldNameByCode = (
  address: OrderAddress | undefined,
  form: AddressForm,
  code: string,
) => getOptionLabel(form, code, address?.extension_attributes?.[code]);

export function prepareAddressText(
  address: OrderAddress | undefined,
  form: AddressForm,
  countryName: string,
) {
  // Street and building segment form the first part, followed by area and governate. The city
  // steps in when no governate label is found.
  const place = join(
    ' - ',
    injectLocaleService().joinList([
      address?.street?.[0],
      address?.extension_attributes?.address_building_segment,
    ]),
    getAddressFieldNameByCode(address, form, 'area'),
    getAddressFieldNameByCode(address, form, 'governate') || address?.city,
  );
  // An address without any usable part gives an empty text, not the country's name alone.
  return place && join(' - ', place, countryName);
}
