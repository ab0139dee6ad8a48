import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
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
export const clearMapClickAndCollectData = createAction('CLEAR_MAP_CLICK_AND_COLLECT_DATA');

export const [
  fetchAutocompletePlaceDetailsRequest,
  fetchAutocompletePlaceDetailsSuccess,
  fetchAutocompletePlaceDetailsFailure,
] = requestActions<{ placeId: string; sessionToken: string }, PlaceDetailsAnswer>(
  'FETCH_AUTOCOMPLETE_PLACE_DETAILS',
);
