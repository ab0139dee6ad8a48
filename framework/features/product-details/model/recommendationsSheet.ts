import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import { requestActions } from '@framework/core/store/actions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

export type SheetRecommendations = { title?: string; items: PlpProduct[] } | null;

export const [fetchRecommendationRequest, fetchRecommendationSuccess, fetchRecommendationFailure] =
  requestActions<{ sku?: string; productCode?: string }, SheetRecommendations>(
    'FETCH_RECOMMENDATION',
  );
export const clearRecommendationList = createAction('CLEAR_RECOMMENDATION_LIST');

const initialState: { recommendations: SheetRecommendations } = { recommendations: null };

export const recommendationBottomSheet = createReducer(initialState, (builder) =>
  builder
    .addCase(clearRecommendationList, () => initialState)
    .addMatcher(fetchRecommendationSuccess.match, (_state, { payload }) => ({
      recommendations: payload,
    })),
);

export const selectBottomSheetRecommendations = (state: RootState) =>
  state.recommendationBottomSheet.recommendations;
