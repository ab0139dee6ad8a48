/*
 * Turns a point or a typed address into geocoding results built from fixed lists of places. Both
 * routes end in describe when an area is found, which writes the address parts and reuses the
 * area's place ID, so that findPlace can later lead back to the same area. A point out of reach of
 * the areas falls back to a few towns abroad, and failing that gives an empty list.
 */
import type { GeocodeResult } from '@framework/services/api/outside/geolocation.types';

import { text } from '../catalogue/text.ts';
import { MARKETS, type Language } from '../markets.ts';
import { AREAS, CITIES, kilometresBetween, streetAt, type Area, type Point } from './areas.ts';

/**
 * Both reaches are inclusive. The areas are tried first, so a point within 25 km of one resolves
 * to it even if a town abroad is nearer.
 */
const AREA_REACH_KM = 25;
const ABROAD_REACH_KM = 120;

const ABROAD = [
  {
    code: 'IQ',
    country: text('Iraq', 'العراق'),
    town: text('Basra', 'البصرة'),
    latitude: 30.5,
    longitude: 47.8,
  },
  {
    code: 'BH',
    country: text('Bahrain', 'البحرين'),
    town: text('Manama', 'المنامة'),
    latitude: 26.22,
    longitude: 50.58,
  },
  {
    code: 'OM',
    country: text('Oman', 'عُمان'),
    town: text('Sohar', 'صحار'),
    latitude: 24.35,
    longitude: 56.71,
  },
];

type Component = NonNullable<GeocodeResult['address_components']>[number];

const part = (type: string, name: string, short = name): Component => ({
  long_name: name,
  short_name: short,
  types: [type],
});

const result = (
  type: string,
  id: string,
  point: Point,
  components: Component[],
): GeocodeResult => ({
  place_id: id,
  types: [type],
  formatted_address: components.map(({ long_name }) => long_name).join(', '),
  address_components: components,
  geometry: { location: { lat: point.latitude, lng: point.longitude } },
});

export const placeIdOf = ({ market, id }: Area) => `${market}-${id}`;
export const findPlace = (placeId?: string) => AREAS.find((area) => placeIdOf(area) === placeId);

/** The street and number are invented, but always the same for one point. */
export function describe(area: Area, language: Language, point: Point = area): GeocodeResult[] {
  const market = MARKETS[area.market];
  // Seeds the invented details. Latitude 29.31 and longitude 48 give 87930 + 336000 = 423930, so
  // neighbourhood 7 and street number 31. The absolute value keeps the remainders from going
  // negative.
  const cell = Math.round(Math.abs(point.latitude * 3000 + point.longitude * 7000));
  const surroundings = [
    part('neighborhood', `${1 + (cell % 12)}`),
    part('sublocality', area.name[language]),
    part('locality', CITIES[area.market][language]),
    part('country', market.name[language], market.alpha2),
  ];
  const door = [
    part('street_number', `${1 + (cell % 90)}`),
    part('route', streetAt(cell)[language]),
  ];
  // The street address sits at the point asked for, the neighbourhood at the area's own
  // coordinates. Both carry the same place ID.
  return [
    result('street_address', placeIdOf(area), point, [...door, ...surroundings]),
    result('neighborhood', placeIdOf(area), area, surroundings),
  ];
}

/**
 * The filter makes a new array, so sorting it leaves the shared list in its order. With nothing in
 * reach the result is undefined.
 */
const nearest = <Place extends Point>(places: Place[], point: Point, reach: number) =>
  places
    .filter((place) => kilometresBetween(place, point) <= reach)
    .sort((a, b) => kilometresBetween(a, point) - kilometresBetween(b, point))[0];

/** The sea and the desert have no address. */
export function geocodePoint(point: Point, language: Language) {
  const area = nearest(AREAS, point, AREA_REACH_KM);
  if (area) return describe(area, language, point);

  const place = nearest(ABROAD, point, ABROAD_REACH_KM);
  if (!place) return [];
  const { code, town, country } = place;
  return [
    result('political', code, point, [
      part('locality', town[language]),
      part('country', country[language], code),
    ]),
  ];
}

/** Takes "country+name", where the name is an area's, a governorate's, the city's or empty. */
export function geocodeText(address: string, language: Language) {
  // Without a "+" the name is undefined and counts as empty, which picks the country's first area.
  // An area's name wins over a governorate's, and both must be in the language asked for.
  const [country, name] = address.split('+');
  const areas = AREAS.filter(({ market }) => MARKETS[market].name[language] === country);
  const area =
    areas.find((candidate) => candidate.name[language] === name) ??
    areas.find(({ region }) => region.name[language] === name) ??
    areas.find(({ market }) => !name || CITIES[market][language] === name);
  return area ? describe(area, language) : [];
}
