import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import { requestActions } from '@framework/core/store/actions';

import type { RecommendationList } from './types';

export const [fetchRecommendationRequest, fetchRecommendationSuccess, fetchRecommendationFailure] =
  requestActions<{ sku?: string; productCode?: string }, RecommendationList | null>(
    'FETCH_RECOMMENDATION',
  );
export const clearRecommendationList = createAction('CLEAR_RECOMMENDATION_LIST');

const initialState: { recommendations: RecommendationList | null } = { recommendations: null };

export const recommendationBottomSheet = createReducer(initialState, (builder) =>
  builder
    .addCase(clearRecommendationList, () => initialState)
    .addMatcher(fetchRecommendationSuccess.match, (_state, { payload }) => ({
      recommendations: payload,
    })),
);

export const selectBottomSheetRecommendations = (state: RootState) =>
  state.recommendationBottomSheet.recommendations;
