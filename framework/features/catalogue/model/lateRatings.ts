import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';

/** As text, by product code. */
export type RatingsByCode = Partial<Record<string, string>>;

export const receiveLateRatings = createAction<RatingsByCode>('RECEIVE_LATE_RATINGS');

/** Those that came after their products' cards were made. */
export const lateRatings = createReducer<RatingsByCode>({}, (builder) =>
  builder.addCase(receiveLateRatings, (ratings, { payload }) => {
    Object.assign(ratings, payload);
  }),
);

export const selectLateRating = (state: RootState, productCode: string) =>
  state.lateRatings[productCode];
