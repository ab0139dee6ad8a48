/*
 * Reads geocoding answers for the address form and the map. Each form field has an ordered list of
 * places to look in, and the first one that yields a text wins. The other functions write an
 * answer on one line, check its country and turn its position into coordinates or a text that can
 * be compared.
 */
import type { GeocodeResult, Geometry } from '@framework/services/api/outside/geolocation.types';

import type { AddressFromLocation, MapLocation } from './types';

type Components = GeocodeResult['address_components'];
type Source = [resultType: string, componentType: string];

/**
 * The component type is given first here but comes second in the pair: from('route', 'premise')
 * gives [['premise', 'route']].
 */
const from = (componentType: string, ...resultTypes: string[]) =>
  resultTypes.map((resultType): Source => [resultType, componentType]);

/** Where a geocoding answer holds each field's text, the best source first. */
const formFieldsMapToSearchResults: Partial<Record<string, Source[]>> = {
  address_building_segment: from('street_number', 'street_address', 'premise', 'establishment'),
  street: from('route', 'street_address', 'route', 'premise', 'establishment'),
  address_city_segment: [
    ...from('locality', 'street_address', 'premise'),
    ['establishment', 'sublocality_level_1'],
    ['establishment', 'administrative_area_level_1'],
    ['political', 'sublocality'],
    ['sublocality_level_1', 'political'],
  ],
  address_district_segment: [
    ['locality', 'political'],
    ...from('locality', 'establishment', 'mosque', 'place_of_worship', 'point_of_interest'),
    ...from('locality', 'health', 'pharmacy', 'store', 'route', 'hospital', 'university', 'police'),
    ['establishment', 'political'],
    ...from(
      'locality',
      'administrative_area_level_2',
      'local_government_office',
      'tourist_attraction',
    ),
  ],
  area: [
    ['street_address', 'sublocality'],
    ['street_address', 'locality'],
    ...from('sublocality', 'neighborhood', 'sublocality'),
    ...from('locality', 'route', 'neighborhood'),
    ...from('sublocality', 'route', 'premise', 'establishment'),
    ['establishment', 'neighborhood'],
  ],
  address_block_segment: from('neighborhood', 'neighborhood', 'premise'),
};

const ofType = <Entry extends { types?: string[] }>(entries: Entry[] | undefined, type: string) =>
  entries?.find(({ types }) => types?.includes(type));

/**
 * For each source just the first result of its type is searched. A field without sources, or an
 * answer without a match, gives null.
 */
export const getValueForFieldFromSearchResults = (
  name: string,
  answer: AddressFromLocation | null,
) =>
  formFieldsMapToSearchResults[name]
    ?.map(
      ([result, component]) =>
        ofType(ofType(answer?.results, result)?.address_components, component)?.long_name,
    )
    .find(Boolean) ?? null;

export function prepareFullAddressString(components: Components = [], resultTypes: string[] = []) {
  // An establishment may come without a sublocality, and then its neighborhood takes that place in
  // the line.
  const lacksSublocality =
    resultTypes.includes('establishment') && !ofType(components, 'sublocality');
  const shown = [
    'street_number',
    'route',
    'locality',
    'country',
    lacksSublocality ? 'neighborhood' : 'sublocality',
  ];

  // The parts keep the order of `components`; the order of `shown` has no effect.
  return components
    .filter(({ long_name, types }) => long_name && types?.some((type) => shown.includes(type)))
    .map(({ long_name, types }, index, kept) => {
      // `kept` is the filtered list, so no dash trails the last part shown even if components
      // after it were dropped. A street number runs straight into the next part, as in ' 12 Gulf
      // Road - Kuwait'.
      const isJoined = index === kept.length - 1 || types?.includes('street_number');
      return ` ${long_name}${isJoined ? '' : ' -'}`;
    })
    .join('');
}

export const getIsValidAddress = (components: Components | undefined, countryCode: string) =>
  ofType(components, 'country')?.short_name?.includes(countryCode) ?? false;

/** Gives nothing for a place that lacks a coordinate, as a map would crash on it. */
export function toMapLocation(place?: { geometry?: Geometry }): MapLocation | null {
  const { lat, lng } = place?.geometry?.location ?? {};
  // Compared with undefined because 0 is a real latitude and longitude, which a plain truth test
  // would refuse.
  return lat === undefined || lng === undefined ? null : { latitude: lat, longitude: lng };
}

export function prepareLocationCoordinatesString(answer: AddressFromLocation | null) {
  const location = toMapLocation(answer?.results[0]);
  return location && `${location.latitude},${location.longitude}`;
}
