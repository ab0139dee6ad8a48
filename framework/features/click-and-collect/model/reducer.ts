import { createReducer } from '@reduxjs/toolkit';

import type { StoreLocation } from '@framework/services/api/addresses.types';

import { clearMapClickAndCollectData, fetchMapClickAndCollectDataSuccess } from './actions';

export interface MapClickAndCollectState {
  data: StoreLocation[] | null;
}

const initialState: MapClickAndCollectState = { data: null };

export const mapClickAndCollect = createReducer(initialState, (builder) =>
  builder
    .addCase(fetchMapClickAndCollectDataSuccess, (_, { payload }) => ({ data: payload }))
    .addCase(clearMapClickAndCollectData, () => initialState),
);
