/*
 * Writes an address on one line, from street to country, looking up option labels in the form
 * definition because the address holds just their values.
 */
import type { AddressFormInput, CartAddress } from '@framework/services/api/cart.types';
import { injectLocaleService } from '@framework/services/inject';

const NO_STREET = '-';

/**
 * Without `inputs` no label is found, so the area is left out and the city stands in for the
 * governate.
 */
export function prepareStoreDeliveryFillAddressString(
  address: CartAddress,
  countryName: string,
  inputs: AddressFormInput[] = [],
) {
  const valueOf = (code: string) =>
    address.custom_attributes?.find(({ attribute_code }) => attribute_code === code)?.value;
  // The option without a value is the placeholder.
  const labelOf = (code: string) =>
    valueOf(code) &&
    inputs
      .find((input) => input.code === code)
      ?.options?.find(({ value }) => String(value) === String(valueOf(code)))?.label;

  const line = address.street?.[0];
  const street = line && line !== NO_STREET ? line : valueOf('address_road_segment');
  return [
    injectLocaleService().joinList([street, valueOf('address_building_segment')]),
    labelOf('area'),
    labelOf('governate') || address.city,
    countryName,
  ]
    .filter(Boolean)
    .join(' - ');
}
