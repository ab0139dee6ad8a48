import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import * as actions from './actions';
import type { OstrelleInfo, PointsRatio } from './types';

export interface IlvoState {
  ostrelleInfo: OstrelleInfo | null;
  notCachedOstrelleInfo: OstrelleInfo | null;
  /** What the bag would earn. */
  ostrellePoints: { ostrelle_points: number } | null;
  ostrelleCashbackRedemptionRatio: PointsRatio | null;
  /** Null while no points are applied to the cart. */
  redemptionInfo: unknown;
}

const sessionState = {
  ostrelleInfo: null,
  ostrellePoints: null,
  ostrelleCashbackRedemptionRatio: null,
  redemptionInfo: null,
};
const initialState: IlvoState = { ...sessionState, notCachedOstrelleInfo: null };

export const ilvo = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchOstrelleInfoSuccess, (state, { payload }) => {
      const field = payload.shouldCacheOSTRELLEInfo ? 'ostrelleInfo' : 'notCachedOstrelleInfo';
      state[field] = { ...payload, timestamp: dayjs().unix() };
    })
    .addCase(actions.fetchOstrellePointsSuccess, (state, { payload }) => {
      state.ostrellePoints = payload;
    })
    .addCase(actions.fetchRedemptionRatioSuccess, (state, { payload }) => {
      state.ostrelleCashbackRedemptionRatio = payload;
    })
    .addCase(actions.applyIlvoPointsSuccess, (state, { payload }) => {
      state.redemptionInfo = payload.responsePayload.redeem_response;
    })
    .addCase(actions.resetIlvoOstrelleInfo, (state) => {
      state.ostrelleInfo = null;
      state.notCachedOstrelleInfo = null;
    })
    .addCase(actions.resetIlvoData, (state) => ({ ...state, ...sessionState }))
    .addMatcher(
      isAnyOf(actions.removeAppliedIlvoPointsSuccess, actions.resetIlvoRedemptionInfo),
      (state) => {
        state.redemptionInfo = null;
      },
    ),
);
