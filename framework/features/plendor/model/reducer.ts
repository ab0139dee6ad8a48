import { createReducer } from '@reduxjs/toolkit';

import type { PlendorInfo } from '@framework/services/api/plendor.types';
import { fetchPlendorInfoSuccess } from './actions';

export interface PlendorState {
  info: PlendorInfo | null;
}

export const plendor = createReducer<PlendorState>({ info: null }, (builder) =>
  builder.addCase(fetchPlendorInfoSuccess, (state, { payload }) => {
    state.info = payload;
  }),
);
