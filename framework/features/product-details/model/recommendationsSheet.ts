/*
 * Keeps the list of recommendations that a bottom sheet shows, one for each entity id. A
 * successful fetch replaces the list, and clearing returns to the initial state. A fetch may also
 * succeed with null, which then reads the same as a cleared list.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import { metaAction, requestActions, type EntityId } from '@framework/core/store/actions';
import { byIdReducer } from '@framework/core/store/byId';

import type { RecommendationList } from './types';

export const [fetchRecommendationRequest, fetchRecommendationSuccess, fetchRecommendationFailure] =
  requestActions<{ sku?: string; productCode?: string }, RecommendationList | null>(
    'FETCH_RECOMMENDATION',
  );
export const clearRecommendationList = metaAction('CLEAR_RECOMMENDATION_LIST');

const initialState: { recommendations: RecommendationList | null } = { recommendations: null };

/**
 * The toolkit's builder wants the cases before the matchers, so a new addCase belongs above
 * addMatcher.
 */
const sheet = createReducer(initialState, (builder) =>
  builder
    .addCase(clearRecommendationList, () => initialState)
    .addMatcher(fetchRecommendationSuccess.match, (_state, { payload }) => ({
      recommendations: payload,
    })),
);

/** Each product page has a sheet of its own, which can stay open while the shopper looks at another page. */
export const recommendationBottomSheet = byIdReducer('recommendationBottomSheet')(sheet);

/**
 * An id that has no sheet yet reads the default one, so this works before the first action for
 * that id.
 */
export const selectBottomSheetRecommendations = (
  { recommendationBottomSheet: sheets }: RootState,
  id: EntityId,
) => (sheets[id] ?? sheets.default).recommendations;
