/*
 * Plays a map service over the sandbox's own AREAS, with geocoding, autocomplete and place
 * details. Place ids tie these together: autocomplete hands them out, and the other two turn them
 * back into an area with findPlace. A search without results is told by the status field of an
 * ordinary answer.
 */
import type {
  GeocodeAnswer,
  PlaceDetailsAnswer,
  PlacePrediction,
  PredictionsAnswer,
} from '@framework/services/api/outside/geolocation.types';

import { findLanguage, MARKETS, type Language } from '../data/markets.ts';
import { AREAS, type Area } from '../data/places/areas.ts';
import {
  describe,
  findPlace,
  geocodePoint,
  geocodeText,
  placeIdOf,
} from '../data/places/geocoder.ts';
import { createRoutes, queryOf, type SandboxContext } from '../http/context.ts';

const MAX_PREDICTIONS = 5;

const languageOf = (c: SandboxContext) => findLanguage(c.req.query('language')) ?? 'en';
const statusOf = (found: unknown[]) => (found.length > 0 ? 'OK' : 'ZERO_RESULTS');

/**
 * A latlng goes before an address, and an address before a place_id. An unknown place gives an
 * empty list, which the route reports as ZERO_RESULTS.
 */
function geocode(c: SandboxContext) {
  const { latlng, address } = c.req.query();
  if (latlng) {
    // The text 25.2,55.3 gives latitude 25.2 and longitude 55.3; without a comma the longitude is
    // 0.
    const [latitude = 0, longitude = 0] = latlng.split(',').map(Number);
    return geocodePoint({ latitude, longitude }, languageOf(c));
  }
  if (address) return geocodeText(address, languageOf(c));
  const area = findPlace(queryOf(c, 'place_id'));
  return area ? describe(area, languageOf(c)) : [];
}

/**
 * Returns a list of one or none, so that flatMap drops the areas that do not match.
 */
function predict(area: Area, input: string, language: Language): PlacePrediction[] {
  const main = area.name[language];
  const secondary = `${area.region.name[language]} - ${MARKETS[area.market].name[language]}`;
  const description = `${main} - ${secondary}`;
  // The match may start anywhere, so a region or market name finds its areas too. In 'Marina -
  // Dubai - UAE' the input 'dub' has offset 9 and length 3. An empty input matches at 0.
  const offset = description.toLowerCase().indexOf(input.toLowerCase());
  if (offset < 0) return [];
  return [
    {
      place_id: placeIdOf(area),
      description,
      matched_substrings: [{ offset, length: input.length }],
      structured_formatting: { main_text: main, secondary_text: secondary },
    },
  ];
}

export const mapProviderRoutes = createRoutes()
  .basePath('/maps')
  .use((c, next) => {
    // The result is dropped: the call is here for how queryOf treats a missing key, and the value
    // is compared with nothing.
    queryOf(c, 'key');
    return next();
  })
  .get('/geocode/json', (c) => {
    const results = geocode(c);
    return c.json<GeocodeAnswer>({ status: statusOf(results), results });
  })
  .get('/place/autocomplete/json', (c) => {
    // The cut to MAX_PREDICTIONS comes last, so areas of other markets or without a match use up
    // no places.
    const predictions = AREAS.filter(
      ({ market }) => queryOf(c, 'components') === `country:${MARKETS[market].alpha2}`,
    )
      .flatMap((area) => predict(area, queryOf(c, 'input').trim(), languageOf(c)))
      .slice(0, MAX_PREDICTIONS);
    return c.json<PredictionsAnswer>({ status: statusOf(predictions), predictions });
  })
  .get('/place/details/json', (c) => {
    const area = findPlace(queryOf(c, 'place_id'));
    if (!area) return c.json<PlaceDetailsAnswer>({ status: 'NOT_FOUND' });
    const geometry = { location: { lat: area.latitude, lng: area.longitude } };
    return c.json<PlaceDetailsAnswer>({ status: 'OK', result: { geometry } });
  });
