import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { CartData, CartTotals } from '@framework/services/api/cart.types';
import type {
  IlvoCartPoints,
  PointsPayment,
  PointsRedemption,
} from '@framework/services/api/ilvo.types';
import type { OstrelleInfo, PointsRatio, PointsRemoval } from './types';

export const [fetchOstrelleInfoRequest, fetchOstrelleInfoSuccess, fetchOstrelleInfoFailure] =
  requestActions<
    {
      searchType: 'phone' | 'email' | 'ostrelleNumber';
      searchText: string;
      checkIlvoLinkOTPFeatureToggle?: boolean;
    },
    Omit<OstrelleInfo, 'timestamp'>
  >('FETCH_OSTRELLE_INFO');
export const [fetchOstrellePointsRequest, fetchOstrellePointsSuccess, fetchOstrellePointsFailure] =
  requestActions<{ programCode: string }, { ostrelle_points: number }>('FETCH_OSTRELLE_POINTS');
export const [fetchIlvoCartPointsRequest, fetchIlvoCartPointsSuccess, fetchIlvoCartPointsFailure] =
  requestActions<string, IlvoCartPoints>('FETCH_ILVO_CART_POINTS');
export const [
  fetchRedemptionRatioRequest,
  fetchRedemptionRatioSuccess,
  fetchRedemptionRatioFailure,
] = requestActions<void, PointsRatio>('FETCH_REDEMPTION_RATIO');
export const [applyIlvoPointsRequest, applyIlvoPointsSuccess, applyIlvoPointsFailure] =
  requestActions<PointsPayment, CartData & { responsePayload: PointsRedemption }>(
    'APPLY_ILVO_POINTS',
  );
export const [
  removeAppliedIlvoPointsRequest,
  removeAppliedIlvoPointsSuccess,
  removeAppliedIlvoPointsFailure,
] = requestActions<PointsRemoval, { responsePayload: PointsRedemption; totals: CartTotals | null }>(
  'REMOVE_APPLIED_ILVO_POINTS',
);

export const resetIlvoOstrelleInfo = createAction('RESET_ILVO_OSTRELLE_INFO');
export const resetIlvoRedemptionInfo = createAction('RESET_ILVO_REDEMPTION_INFO');
export const resetIlvoData = createAction('RESET_ILVO_DATA');
