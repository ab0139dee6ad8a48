/*
 * Keeps the stores last loaded for each list id. A success replaces the whole list and a clear
 * brings back null, which differs from an empty array: that is an answer without stores.
 */
import { createReducer } from '@reduxjs/toolkit';

import { byIdReducer } from '@framework/core/store/byId';
import type { StoreLocation } from '@framework/services/api/addresses.types';

import { clearMapClickAndCollectData, fetchMapClickAndCollectDataSuccess } from './actions';

interface MapClickAndCollectState {
  data: StoreLocation[] | null;
}

const initialState: MapClickAndCollectState = { data: null };

const stores = createReducer(initialState, (builder) =>
  builder
    .addCase(fetchMapClickAndCollectDataSuccess, (_, { payload }) => ({ data: payload }))
    .addCase(clearMapClickAndCollectData, () => initialState),
);

export const mapClickAndCollect = byIdReducer('mapClickAndCollect')(stores);
