/*
 * Describes the address form of a market as a list of inputs, in the order they are returned. The
 * choices come from the same area table that seeds the saved addresses, so their ids match.
 */
import type { AddressFormInput, AddressFormOption } from '@framework/services/api/cart.types';

import { text } from '../catalogue/text.ts';
import type { Language, Market } from '../markets.ts';
import { areasOf, CITIES, toId } from './areas.ts';

const field = (code: string, type: string, label: string): AddressFormInput => ({
  code,
  frontend_input_type: type,
  frontend_label: label,
  required: true,
  visible: true,
  parent: null,
});

/**
 * The blank first option leaves the field unset until the customer chooses.
 */
const choice = (code: string, label: string, options: AddressFormOption[]): AddressFormInput => ({
  ...field(code, 'select', label),
  options: [{ value: '', label: 'Select an option' }, ...options],
});

/** Labels are keys of the app's texts, except that of the governorate, which it has none for. */
export function addressFormOf(market: Market, language: Language): AddressFormInput[] {
  const areas = areasOf(market.code);
  // Areas repeat their region, and keying by id leaves one entry for each, in table order.
  const regions = new Map(areas.map(({ region }) => [region.id, region.name[language]]));
  const city = CITIES[market.code];
  const isKuwait = market.code === 'kwt';

  // Kuwait hides the city, which has a single option anyway, and shows an optional block; other
  // markets do the reverse. Each area option carries its governorate's id as parent, and the field
  // names 'governate' as its parent, which together let the area list be narrowed to the chosen
  // governorate.
  return [
    {
      ...choice('address_city_segment', 'City', [{ value: toId(city.en), label: city[language] }]),
      required: !isKuwait,
      visible: !isKuwait,
    },
    choice(
      'governate',
      text('Governorate', 'المحافظة')[language],
      [...regions].map(([value, label]) => ({ value, label })),
    ),
    {
      ...choice(
        'area',
        'Area',
        areas.map(({ id, name, region }) => ({
          value: id,
          label: name[language],
          parent: { value: region.id },
        })),
      ),
      parent: { code: 'governate' },
    },
    { ...field('address_block_segment', 'text', 'Block'), required: false, visible: isKuwait },
    field('street', 'multiline', 'Street Address'),
    field('address_building_segment', 'text', 'Building Name/Number'),
  ];
}
