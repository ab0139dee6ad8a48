/*
 * Turns the back end's definition of the address form into fields, and those into the values that
 * the form edits. The values come from a geocoding answer, from an existing address or from
 * nothing, and on saving they are turned back into an address and a billing contact. A select's
 * value is an object with its options, choice and state, whereas any other field holds plain text,
 * so code that reads values has to deal with both kinds.
 */
import { DEFAULT_CITY } from '@framework/core/constants/delivery';
import type { AddressData } from '@framework/core/user/types';
import type {
  AddressFormInput,
  AddressFormOption,
  CartAddress,
} from '@framework/services/api/cart.types';
import { injectLocaleService } from '@framework/services/inject';

import { getValueForFieldFromSearchResults } from './geocoding';
import { getChoice } from './selects';
import type {
  AddressFormField,
  AddressFormValues,
  AddressFromLocation,
  ContactInformation,
  SelectFieldValue,
} from './types';

const CITY_FIELD = 'address_city_segment';

/** A label that the app has no text for is shown as the back end sent it. */
const translate = (label?: string) =>
  label ? injectLocaleService().t(`mapView.${label}`, { defaultValue: label }) : '';

function toField(input: AddressFormInput): AddressFormField {
  // The option without a value is a prompt and not a choice: the last such option gives the
  // placeholder, and the filter keeps it out of the list, along with options that have no label.
  const options = input.options ?? [];
  return {
    name: input.code,
    type: input.frontend_input_type ?? '',
    label: translate(input.frontend_label),
    placeholder: translate(options.findLast(({ value }) => value === '')?.label),
    options: options.filter(({ value, label }) => value !== '' && label),
    required: Boolean(input.required),
    visible: Boolean(input.visible),
    disabled: false,
    parentName: input.parent?.code ?? null,
  };
}

export function prepareAddressFormFieldsData(
  inputs: AddressFormInput[],
  additionalDetailsCode?: string | null,
) {
  const fields = inputs.map(toField);
  if (!additionalDetailsCode) return fields;

  // `required` is not given and so becomes false, which lets the shopper leave this field blank.
  // It has no options to take a placeholder from, hence the one added below.
  const details = toField({
    code: additionalDetailsCode,
    frontend_input_type: 'text',
    frontend_label: 'AdditionalAddressLabel',
    visible: true,
  });
  return [...fields, { ...details, placeholder: translate('additionalDetailsPlaceholder') }];
}

const toSelectValue = (
  field: AddressFormField,
  selected: AddressFormOption | undefined,
  disabled = false,
): SelectFieldValue => ({
  options: field.options,
  selected: selected ?? null,
  disabled,
  visible: field.visible,
  fieldName: field.name,
  parentFieldName: field.parentName,
});

/** The longest label in the text wins, so that "Salmiya" is not taken for "Salmi". */
const findNamedOption = (options: AddressFormOption[], text: string) =>
  options
    .filter(({ label }) => label && text.toLowerCase().includes(label.toLowerCase()))
    .sort((a, b) => b.label.length - a.label.length)[0];

/** The values that a geocoding answer gives, or those of an empty form. */
export const prepapreAddressFormData = (
  answer: AddressFromLocation | null,
  fields: AddressFormField[],
): AddressFormValues =>
  Object.fromEntries(
    fields.map((field) => {
      // Without a text no label can match, so a select starts unchosen with all its options and a
      // text field starts blank.
      const text = getValueForFieldFromSearchResults(field.name, answer) ?? '';
      const isSelect = field.type === 'select';
      return [
        field.name,
        isSelect ? toSelectValue(field, findNamedOption(field.options, text)) : text,
      ];
    }),
  );

/**
 * The custom attribute comes first; the address's own city or first street line stands in when
 * that is missing or empty.
 */
function readField(address: CartAddress | null | undefined, name: string) {
  const attribute = address?.custom_attributes?.find(
    ({ attribute_code }) => attribute_code === name,
  );
  // A building's number can come as a number rather than a text.
  if (attribute?.value) return String(attribute.value);
  if (name === CITY_FIELD) return address?.city ?? '';
  return name === 'street' ? (address?.street?.[0] ?? '') : '';
}

/** The values with which an existing address is edited. */
export const prepareAddressInitialFormValues = (
  inputs: AddressFormInput[] | null | undefined,
  address: CartAddress | null | undefined,
  additionalDetailsCode?: string | null,
): AddressFormValues =>
  Object.fromEntries(
    prepareAddressFormFieldsData(inputs ?? [], additionalDetailsCode).map((field) => {
      const { name, options, type } = field;
      const onlyCity = name === CITY_FIELD && options.length === 1 ? options[0] : undefined;
      // The fallback to the only city matters for a field that is not a select, since a select
      // takes `onlyCity` itself as its choice.
      const text = readField(address, name) || (onlyCity?.value ?? '');
      // The only city is locked, so it must never be left unchosen.
      const selected = onlyCity ?? options.find(({ value }) => String(value) === text);
      return [name, type === 'select' ? toSelectValue(field, selected, !!onlyCity) : text];
    }),
  );

/**
 * A select's object counts as no text, so a select without a choice ends up empty and is filtered
 * out of the custom attributes.
 */
const textOf = (value: AddressFormValues[string] | undefined) =>
  typeof value === 'string' ? value : '';

/**
 * A chosen city is stored twice, by label as `city` and by value among the custom attributes,
 * where `readField` looks first.
 */
export const getAddressDataFromFormValues = (
  values: AddressFormValues,
  countryCode: string,
): AddressData => ({
  city: getChoice(values[CITY_FIELD])?.label ?? DEFAULT_CITY,
  street: [textOf(values.street)],
  country_id: countryCode,
  custom_attributes: Object.entries(values)
    .map(([attribute_code, value]) => ({
      attribute_code,
      value: getChoice(value)?.value ?? textOf(value),
    }))
    .filter(({ value }) => value !== ''),
});

/**
 * The form holds the mobile number without its calling code: '965' and '50012345' give
 * '+96550012345'.
 */
export const getBillingContactInformationFromFormValues = (
  values: AddressFormValues,
  callingCode: string,
): ContactInformation => ({
  email: textOf(values.email),
  first_name: textOf(values.firstName),
  last_name: textOf(values.lastName),
  telephone: `+${callingCode}${textOf(values.mobile)}`,
});
