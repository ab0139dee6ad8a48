/*
 * Looks up stores for the session's market and language, either one by its code or a list that can
 * be narrowed by product and by distance.
 */
import type { StoreLocation, StoreRecord } from '@framework/services/api/addresses.types';

import { kilometresBetween } from '../data/places/areas.ts';
import { findStore, storesOf } from '../data/places/stores.ts';
import { createRoutes, queryOf, sessionOf } from '../http/context.ts';

const SEARCH_RADIUS_KM = 60;

const pointOf = ({ latitude, longitude }: { latitude?: unknown; longitude?: unknown }) => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

export const storeRoutes = createRoutes()
  .basePath('/store')
  .get('/', (c) => {
    const { market, language } = sessionOf(c);
    const store = findStore(market, language, queryOf(c, 'code'));
    // An unknown code gives an empty list with status 200, not an error.
    return c.json<StoreRecord[]>(store ? [{ ...store, name: store.store_name }] : []);
  })
  .get('/location', (c) => {
    const { market, language } = sessionOf(c);
    // This is falsy for another search type and also for an empty value, and then the filter below
    // keeps all stores.
    const product = queryOf(c, 'search_type') === 'product' && queryOf(c, 'search_value');
    // Only the shops where collecting is free hold stock of their own.
    const stores = storesOf(market, language).filter(
      ({ price_amount }) => !product || !price_amount,
    );
    // Without a latitude there is no centre to measure from, so the stores go out without
    // `distance`.
    if (!c.req.query('latitude')) return c.json<StoreLocation[]>(stores);

    const centre = pointOf(c.req.query());
    return c.json<StoreLocation[]>(
      stores
        .map((store) => ({ ...store, distance: kilometresBetween(centre, pointOf(store)) }))
        .filter(({ distance }) => distance <= SEARCH_RADIUS_KM),
    );
  });
