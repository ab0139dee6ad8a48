/*
 * Defines the redux actions that load and clear lists of stores, and those that turn an
 * autocomplete place id into place details. Each load is a request, success and failure triple,
 * typed by its query and by its answer. The lists share one state branch split by reducer id, so
 * the clear action here is tied to the checkout's own list.
 */
import { metaAction, requestActions } from '@framework/core/store/actions';
import { addReducerIdToMeta } from '@framework/core/store/byId';
import type { MapLocation } from '@framework/features/addresses/model/types';
import type { StoreLocation } from '@framework/services/api/addresses.types';
import type { PlaceDetailsAnswer } from '@framework/services/api/outside/geolocation.types';

import type { ClickAndCollectContext } from './types';

export interface StoreQuery {
  context: ClickAndCollectContext;
  location?: MapLocation | null;
  productCode?: string;
}

export const [
  fetchMapClickAndCollectDataRequest,
  fetchMapClickAndCollectDataSuccess,
  fetchMapClickAndCollectDataFailure,
] = requestActions<StoreQuery, StoreLocation[]>('FETCH_MAP_CLICK_AND_COLLECT_DATA');

/** The checkout's list, which outlives its map. Each store locator has one of its own. */
export const CHECKOUT_STORES = {
  stateBranchName: 'mapClickAndCollect',
  reducerId: 'checkout',
} as const;
/**
 * The checkout's reducer id travels in the action's meta, which is how this clear is aimed at one
 * list and not at the store locators' lists.
 */
export const { clearMapClickAndCollectData } = addReducerIdToMeta(
  { clearMapClickAndCollectData: metaAction('CLEAR_MAP_CLICK_AND_COLLECT_DATA') },
  CHECKOUT_STORES,
);

export const [
  fetchAutocompletePlaceDetailsRequest,
  fetchAutocompletePlaceDetailsSuccess,
  fetchAutocompletePlaceDetailsFailure,
] = requestActions<{ placeId: string; sessionToken: string }, PlaceDetailsAnswer>(
  'FETCH_AUTOCOMPLETE_PLACE_DETAILS',
);
