/*
 * Declares the Redux actions of the loyalty feature. A server call gets a request, a success and a
 * failure action from requestActions, typed with the request's payload first and the answer's
 * second. Plain createAction ones change state without waiting for an answer. The model's reducers
 * handle success and plain actions, so a request or a failure leaves their state as it was.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { SimplePageContent } from '@framework/services/api/content.types';
import type {
  BenefitLists,
  BenefitRecord,
  BirthdayBenefitAnswer,
  PlendorHistory,
  PlendorInfo,
  PlendorProgress,
  PlendorTransaction,
} from '@framework/services/api/plendor.types';

export const [fetchPlendorInfoRequest, fetchPlendorInfoSuccess, fetchPlendorInfoFailure] =
  requestActions<void, PlendorInfo>('FETCH_PLENDOR_INFO');

/**
 * null is a valid answer. The reducer stores it as it is, and selectIsMemberDataLoaded then stays
 * false.
 */
export const [
  fetchPlendorProgressRequest,
  fetchPlendorProgressSuccess,
  fetchPlendorProgressFailure,
] = requestActions<void, PlendorProgress | null>('FETCH_PLENDOR_PROGRESS');

/**
 * Required, because the reducer reads the length of the transactions without checking that they
 * are there.
 */
export const [fetchPlendorHistoryRequest, fetchPlendorHistorySuccess, fetchPlendorHistoryFailure] =
  requestActions<void, Required<PlendorHistory>>('FETCH_PLENDOR_HISTORY');

/**
 * Answers with bare rows, which the reducer appends to the history it holds. The offset is the
 * number of the first row wanted, counted from 1.
 */
export const [
  fetchMorePlendorHistoryRequest,
  fetchMorePlendorHistorySuccess,
  fetchMorePlendorHistoryFailure,
] = requestActions<{ limit: number; offset: number }, PlendorTransaction[]>(
  'FETCH_MORE_PLENDOR_HISTORY',
);

export const [fetchMembershipInfoRequest, fetchMembershipInfoSuccess, fetchMembershipInfoFailure] =
  requestActions<{ url: string }, { data: SimplePageContent; url: string }>(
    'FETCH_MEMBERSHIP_INFO',
  );

export const setShowNewMemberModal = createAction<boolean>('SET_SHOW_NEW_MEMBER_MODAL');
/**
 * Does more than clear the flag: it also records that the modal was closed by hand, after which a
 * new info answer cannot set the acceptance again.
 */
export const disableIsMembershipInAcceptance = createAction('DISABLE_IS_MEMBERSHIP_IN_ACCEPTANCE');

/**
 * A list left out of the answer keeps its former value in the store, so emptying one takes an
 * explicit empty list.
 */
export const [fetchBenefitsRequest, fetchBenefitsRequestSuccess, fetchBenefitsRequestFailure] =
  requestActions<void, { data: Partial<BenefitLists> }>('FETCH_BENEFITS');

export const [
  fetchBenefitDetailsRequest,
  fetchBenefitDetailsRequestSuccess,
  fetchBenefitDetailsRequestFailure,
] = requestActions<{ benefitId: string | number; isCoupon: boolean }, { data: BenefitRecord }>(
  'FETCH_BENEFIT_DETAILS',
);

export const [
  fetchBirthdayBenefitRequest,
  fetchBirthdayBenefitSuccess,
  fetchBirthdayBenefitFailure,
] = requestActions<void, { data: BirthdayBenefitAnswer }>('FETCH_BIRTHDAY_BENEFIT');

export const seeBirthdayBenefit = createAction<{ code: string }>('SEE_BIRTHDAY_BENEFIT');
/** Forgets the member's benefits, but not which birthday popups this device has shown. */
export const resetBenefitsData = createAction('RESET_BENEFITS_DATA');
