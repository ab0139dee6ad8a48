/*
 * Declares the Redux actions of the loyalty feature. Most come from requestActions as a triple of
 * request, success and failure, typed by what the request carries and what the answer brings. The
 * request creator is also the handle that hooks pass to useOwnRequest, useRequestLoading and
 * useOnRequestError, so one creator ties together sending, loading and errors. The plain actions
 * at the end carry a single value or nothing.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type {
  IlvoCardInfo,
  IlvoCartPoints,
  IlvoEnrolment,
  IlvoMember,
  IlvoNextTier,
  IlvoWidgetInfo,
  MemberSearch,
  PhonePrefix,
  PointsPayment,
  PointsRatio,
  PointsRedemption,
} from '@framework/services/api/ilvo.types';

import type { OstrelleInfo, PointsRemoval } from './types';

/**
 * A member as the search and the join request answer with it; the stored record has a timestamp on
 * top.
 */
type FoundMember = Omit<OstrelleInfo, 'timestamp'>;

/** Marks a search that the shopper starts herself. */
export const OWN_SEARCH = 'search';
/**
 * The last argument turns the payload into an id under which loading is kept. A search with the
 * flag set gets 'search', and the look-up by e-mail from the widget gets ''. Dropping the flag
 * from the sign-in form would therefore mix her search with the background ones.
 */
export const [fetchOstrelleInfoRequest, fetchOstrelleInfoSuccess, fetchOstrelleInfoFailure] =
  requestActions<MemberSearch & { checkIlvoLinkOTPFeatureToggle?: boolean }, FoundMember>(
    'FETCH_OSTRELLE_INFO',
    // The app's own look-ups must not cut the shopper's search short.
    ({ checkIlvoLinkOTPFeatureToggle: isHers }) => (isHers ? OWN_SEARCH : ''),
  );
/**
 * The points may be null in a successful answer, so a reader must not take success for a number.
 */
export const [fetchOstrellePointsRequest, fetchOstrellePointsSuccess, fetchOstrellePointsFailure] =
  requestActions<{ programCode: string }, { ostrelle_points: number | null }>(
    'FETCH_OSTRELLE_POINTS',
  );
/**
 * The payload is the bare card number, not an object.
 */
export const [fetchIlvoCartPointsRequest, fetchIlvoCartPointsSuccess, fetchIlvoCartPointsFailure] =
  requestActions<string, IlvoCartPoints>('FETCH_ILVO_CART_POINTS');
export const [
  fetchRedemptionRatioRequest,
  fetchRedemptionRatioSuccess,
  fetchRedemptionRatioFailure,
] = requestActions<void, PointsRatio>('FETCH_REDEMPTION_RATIO');
/**
 * Carries the points, the card number, their worth in money and the currency code, all worked out
 * by the redemption form before it sends.
 */
export const [applyIlvoPointsRequest, applyIlvoPointsSuccess, applyIlvoPointsFailure] =
  requestActions<PointsPayment, { responsePayload: PointsRedemption }>('APPLY_ILVO_POINTS');
export const [
  removeAppliedIlvoPointsRequest,
  removeAppliedIlvoPointsSuccess,
  removeAppliedIlvoPointsFailure,
] = requestActions<PointsRemoval, { responsePayload: PointsRedemption }>(
  'REMOVE_APPLIED_ILVO_POINTS',
);
/**
 * The list may be missing from a successful answer, so readers need a fallback for `items`.
 */
export const [fetchCountryListRequest, fetchCountryListSuccess, fetchCountryListFailure] =
  requestActions<void, { items?: PhonePrefix[] }>('FETCH_COUNTRY_LIST');
/**
 * Takes no payload, so it cannot say whose data is meant. The hooks for the widget, the loyalty
 * page and the cart send it only for a signed-in shopper; the widget reads a guest by card number
 * through the next request.
 */
export const [fetchIlvoWidgetInfoRequest, fetchIlvoWidgetInfoSuccess, fetchIlvoWidgetInfoFailure] =
  requestActions<void, IlvoWidgetInfo>('FETCH_ILVO_WIDGET_INFO');
export const [
  fetchIlvoCustomerByOstrelleIdentifierRequest,
  fetchIlvoCustomerByOstrelleIdentifierSuccess,
  fetchIlvoCustomerByOstrelleIdentifierFailure,
] = requestActions<string, IlvoMember>('FETCH_ILVO_CUSTOMER_BY_IDENTIFIER');
export const [fetchIlvoCardInfoRequest, fetchIlvoCardInfoSuccess, fetchIlvoCardInfoFailure] =
  requestActions<void, IlvoCardInfo>('FETCH_ILVO_CARD_INFO');
/**
 * The type string lacks the FETCH_ that its neighbours have, which matters when looking for it by
 * name.
 */
export const [
  fetchIlvoNextTierInfoRequest,
  fetchIlvoNextTierInfoSuccess,
  fetchIlvoNextTierInfoFailure,
] = requestActions<void, IlvoNextTier>('ILVO_NEXT_TIER_INFO');
export const [fetchIlvoPointsInfoRequest, fetchIlvoPointsInfoSuccess, fetchIlvoPointsInfoFailure] =
  requestActions<
    { inputPoints: number; currencyCode: string; programCode?: string },
    { money_amount: number | string }
  >('FETCH_ILVO_POINTS_INFO');
/**
 * Answers with the same member shape as the search, so both results can be handled alike.
 */
export const [joinIlvoRequest, joinIlvoSuccess, joinIlvoFailure] = requestActions<
  IlvoEnrolment,
  FoundMember
>('JOIN_ILVO');
/**
 * Phone number and code are optional because the widget links with the card number alone when no
 * code is needed.
 */
export const [
  updateIlvoLinkingStatusRequest,
  updateIlvoLinkingStatusSuccess,
  updateIlvoLinkingStatusFailure,
] = requestActions<{ ostrelleIdentifierId: string; phoneNumber?: string; otp?: string }>(
  'UPDATE_ILVO_LINKING_STATUS',
);

/** Carries the number or e-mail that a code has just confirmed. */
export const storeOstrelleInfo = createAction<string>('STORE_OSTRELLE_INFO');
export const setIlvoUsedLoginEmail = createAction<string>('SET_ILVO_USED_LOGIN_EMAIL');
export const setShowIlvoLoyaltyScreen = createAction<boolean>('SHOW_ILVO_LOYALTY_SCREEN');
/**
 * The three resets take no payload and have types of their own, so a reducer can answer each one
 * separately.
 */
export const resetIlvoOstrelleInfo = createAction('RESET_ILVO_OSTRELLE_INFO');
export const resetIlvoRedemptionInfo = createAction('RESET_ILVO_REDEMPTION_INFO');
export const resetIlvoData = createAction('RESET_ILVO_DATA');
