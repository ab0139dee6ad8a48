import type { AddressFormInput, CartAddress } from '@framework/services/api/cart.types';

const NO_STREET = '-';

const joinFilled = (parts: (string | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

export function prepareStoreDeliveryFillAddressString(
  address: CartAddress,
  countryName: string,
  inputs: AddressFormInput[] = [],
) {
  const valueOf = (code: string) =>
    address.custom_attributes?.find(({ attribute_code }) => attribute_code === code)?.value;
  const labelOf = (code: string) =>
    inputs
      .find((input) => input.code === code)
      ?.options?.find(({ value }) => value === valueOf(code))?.label;

  const line = address.street?.[0];
  const street = line && line !== NO_STREET ? line : valueOf('address_road_segment');
  return joinFilled(
    [
      joinFilled([street, valueOf('address_building_segment')], ', '),
      labelOf('area'),
      labelOf('governate') || address.city,
      countryName,
    ],
    ' - ',
  );
}
