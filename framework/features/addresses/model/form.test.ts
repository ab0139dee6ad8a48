/*
 * Exercises the pure functions behind the address form, from geocoded answers and option choices
 * to validation, one-line addresses and the option search. The form tests share a small chain of
 * fields in which region is the parent of area and zone, and area that of block. Values start from
 * `empty` or a geocoding answer, pass through `adjustRelatedOptions` and are read back as labels
 * by `choices`.
 */
import { object } from 'yup';

import type { AddressFormOption } from '@framework/services/api/cart.types';

import { getAddressDataFromFormValues, prepapreAddressFormData } from './form';
import { prepareFullAddressString } from './geocoding';
import { groupByInitial, searchSections } from './search';
import { adjustRelatedOptions, getChoice, updateSelectValue } from './selects';
import type { AddressFormField, AddressFormValues } from './types';
import {
  prepareAddressFormValidationScheme,
  prepareBillingContactInformationValidationScheme,
  prepareContactInformationValidationScheme,
} from './validation';

/**
 * The label doubles as the value, so a child can name its parent by label, as in option('Block 1',
 * 'Salmiya').
 */
const option = (label: string, parent?: string): AddressFormOption => ({
  label,
  value: label,
  ...(parent && { parent: { value: parent } }),
});
const field = (name: string, rest: Partial<AddressFormField> = {}): AddressFormField => ({
  name,
  type: 'select',
  label: name,
  placeholder: '',
  options: [],
  required: true,
  visible: true,
  disabled: false,
  parentName: null,
  ...rest,
});
const component = (long_name: string, ...types: string[]) => ({
  long_name,
  short_name: long_name,
  types,
});

/**
 * Salmi is contained in Salmiya, which lets the geocoding cases tell the longest match from the
 * first one. Zone hangs on region beside area, so a change of region has two branches to clear.
 */
const fields = [
  field('region', { options: [option('Jahra'), option('Hawalli')] }),
  field('area', {
    parentName: 'region',
    options: [option('Salmi', 'Jahra'), option('Salmiya', 'Hawalli')],
  }),
  field('zone', { parentName: 'region', options: [option('East', 'Hawalli')] }),
  field('block', { parentName: 'area', options: [option('Block 1', 'Salmiya')] }),
  field('street', { type: 'text' }),
];
const empty = prepapreAddressFormData(null, fields);
/**
 * `updateSelectValue` is given `empty`, whose fields have their full options, and not `values`,
 * whose lists may already be narrowed to another parent.
 */
const choose = (values: AddressFormValues, name: string, chosen: AddressFormOption) =>
  adjustRelatedOptions({ ...values, ...updateSelectValue(empty, name, chosen) });
/**
 * A field without a choice adds an empty array, which flatMap drops, so just the chosen labels
 * remain.
 */
const choices = (values: AddressFormValues) =>
  Object.values(values).flatMap((value) => getChoice(value)?.label ?? []);

// SALMIYA contains both Salmi and Salmiya whatever the case, and the longer label wins. Its parent
// Hawalli is then filled in although the answer never names it. Bayan is no option, so nothing is
// chosen.
it.each([
  ['SALMIYA', ['Hawalli', 'Salmiya']],
  ['Old Salmiya Market', ['Hawalli', 'Salmiya']],
  ['Salmi', ['Jahra', 'Salmi']],
  ['Bayan', []],
])('fills the form from the geocoded area %s', (name, expected) => {
  const result = {
    place_id: name,
    formatted_address: name,
    types: ['street_address'],
    address_components: [component(name, 'sublocality')],
    geometry: { location: { lat: 0, lng: 0 } },
  };
  const values = prepapreAddressFormData({ status: 'OK', results: [result] }, fields);

  expect(choices(adjustRelatedOptions(values))).toEqual(expected);
});

it('clears and narrows every dependent field when a parent changes', () => {
  // Picking the block alone is enough for its ancestors: Block 1 brings Salmiya, and Salmiya
  // brings Hawalli.
  const filled = choose(
    choose(empty, 'block', option('Block 1', 'Salmiya')),
    'zone',
    option('East', 'Hawalli'),
  );
  expect(choices(filled)).toEqual(['Hawalli', 'Salmiya', 'East', 'Block 1']);

  // Neither Salmiya nor East belongs to Jahra, so both choices go, and Block 1 falls with Salmiya.
  // Block is then locked because its parent has no choice, while area stays open with Salmi as its
  // one option.
  const moved = choose(filled, 'region', option('Jahra'));

  expect(choices(moved)).toEqual(['Jahra']);
  expect(moved).toMatchObject({
    area: { disabled: false, options: [{ label: 'Salmi' }] },
    block: { disabled: true },
  });
  // These fields include no city, so the default city is used. The blank street keeps its line in
  // `street` but is left out of the custom attributes.
  expect(getAddressDataFromFormValues(moved, 'KW')).toEqual({
    city: 'Kuwait City',
    street: [''],
    country_id: 'KW',
    custom_attributes: [{ attribute_code: 'region', value: 'Jahra' }],
  });
});

it('checks only the required fields that a shopper can fill', () => {
  const unfillable = [
    field('hidden', { visible: false }),
    field('date', { type: 'date' }),
    field('optional', { required: false }),
  ];

  expect(Object.keys(prepareAddressFormValidationScheme([field('area'), ...unfillable]))).toEqual([
    'area',
  ]);
});

const layla = {
  firstName: 'Layla',
  lastName: 'Ali',
  email: 'layla@example.com',
  mobile: '50012345',
};

it.each([
  [{ firstName: 'a'.repeat(65) }, 'validation.pleaseProvideValidFirstName'],
  [{ email: 'layla@' }, 'validation.invalidEmail'],
  [{ mobile: '123' }, 'validation.invalidMobile'],
])('refuses the billing contact %j, if one is asked for', (fault, message) => {
  const schema = object(prepareBillingContactInformationValidationScheme('965'));
  const contact = { ...layla, ...fault };

  expect(() => schema.validateSync({ ...contact, withBillingContactInformation: true })).toThrow(
    message,
  );
  // The same faulty contact passes once the flag is off, so hidden billing fields cannot block the
  // form.
  expect(schema.isValidSync({ ...contact, withBillingContactInformation: false })).toBe(true);
});

it.each([
  ['965', '55512345'],
  // Blocks that Kuwait's operators have opened lately.
  ['965', '58001234'],
  ['965', '62001234'],
  ['965', '91234567'],
  ['966', '501234567'],
  ['971', '501234567'],
  ['974', '33123456'],
])('takes +%s %s as a mobile number, but not with a digit missing', (callingCode, mobile) => {
  const schema = prepareContactInformationValidationScheme(callingCode);
  expect(schema.isValidSync({ ...layla, mobile })).toBe(true);
  expect(schema.isValidSync({ ...layla, mobile: mobile.slice(0, -1) })).toBe(false);
});

it('writes a geocoded address on one line', () => {
  const components = [
    component('12', 'street_number'),
    component('Gulf Road', 'route'),
    component('Block 3', 'neighborhood'),
    component('Kuwait', 'country'),
  ];

  // Block 3 is missing here because a neighborhood is shown just for an establishment without a
  // sublocality. No dash follows the street number, and each part brings its own leading space.
  expect(prepareFullAddressString(components, ['street_address'])).toBe(' 12 Gulf Road - Kuwait');
  expect(prepareFullAddressString(components, ['establishment'])).toBe(
    ' 12 Gulf Road - Block 3 - Kuwait',
  );
});

it('sorts and searches the options whatever their case', () => {
  // Compared with its case, 'al Ahmadi' would come after 'Zahra', as small letters sort behind
  // capitals.
  const sections = groupByInitial(['Zahra', 'Bahrain', 'al Ahmadi'].map((name) => option(name)));

  expect(sections.map(({ title }) => title)).toEqual(['A', 'B', 'Z']);
  // A keyboard's own suggestion ends in a space.
  expect(searchSections(sections, 'AHR ')).toEqual([
    { title: '', data: [option('Bahrain'), option('Zahra')] },
  ]);
  expect(searchSections(sections, 'none')).toEqual([]);
});
