/*
 * Holds two slices of state: the member with points and modal flags, and the benefits. Both change
 * on success and plain actions alone. The modal depends on an order of events: an info answer
 * raises the acceptance, a hook then sets showMemberModal, and dismissing the modal blocks any
 * later acceptance.
 */
import { createReducer } from '@reduxjs/toolkit';

import { MEMBER_POINTS_HISTORY_BY_PAGE } from '@framework/core/constants/loyalty';
import type {
  BenefitLists,
  BenefitRecord,
  PlendorHistory,
  PlendorInfo,
  PlendorProgress,
} from '@framework/services/api/plendor.types';

import * as actions from './actions';

export interface PlendorState {
  info: PlendorInfo | null;
  progress: PlendorProgress | null;
  history: Required<PlendorHistory> | null;
  /**
   * Starts as true, and after that the size of the page received last decides.
   */
  hasMoreHistoryTransactions: boolean;
  showMemberModal: boolean;
  /** The customer has just become a member, and has not dismissed the welcome yet. */
  isMembershipInAcceptance: boolean;
  /**
   * Once set, it is not cleared by any case below, so the acceptance cannot come back.
   */
  isModalManuallyClosed: boolean;
}

const noMember: PlendorState = {
  info: null,
  progress: null,
  history: null,
  hasMoreHistoryTransactions: true,
  showMemberModal: false,
  isMembershipInAcceptance: false,
  isModalManuallyClosed: false,
};

/**
 * A full page is taken as a sign that more may follow. In pages of 10, a history of 25 rows ends
 * with the page of 5, while one of 20 rows takes a further, empty page to find its end.
 */
const isFullPage = (rows: unknown[]) => rows.length === MEMBER_POINTS_HISTORY_BY_PAGE;

export const plendor = createReducer(noMember, (builder) =>
  builder
    .addCase(actions.fetchPlendorInfoSuccess, (state, { payload }) => {
      const isNew = !!payload.extension_attributes?.is_new_plendor;
      state.info = payload;
      // An acceptance already raised survives a later answer in which is_new_plendor is no longer
      // set; only the dismissal ends it.
      state.isMembershipInAcceptance =
        !state.isModalManuallyClosed && (state.isMembershipInAcceptance || isNew);
    })
    .addCase(actions.fetchPlendorProgressSuccess, (state, { payload }) => {
      state.progress = payload;
    })
    .addCase(actions.fetchPlendorHistorySuccess, (state, { payload }) => {
      state.history = payload;
      state.hasMoreHistoryTransactions = isFullPage(payload.ostrelle_transactions);
    })
    .addCase(actions.fetchMorePlendorHistorySuccess, (state, { payload }) => {
      // Without a first page there is nothing to append to, so the rows are dropped and
      // hasMoreHistoryTransactions stays as it was.
      if (!state.history) return;
      // The push changes an Immer draft, not the stored array, so selectors still see a new
      // history.
      state.history.ostrelle_transactions.push(...payload);
      state.hasMoreHistoryTransactions = isFullPage(payload);
    })
    .addCase(actions.setShowNewMemberModal, (state, { payload }) => {
      state.showMemberModal = payload;
    })
    .addCase(actions.disableIsMembershipInAcceptance, (state) => {
      state.isMembershipInAcceptance = false;
      state.isModalManuallyClosed = true;
    }),
);

export interface BenefitsState extends BenefitLists {
  benefitsLoaded: boolean;
  benefitDetails: BenefitRecord | null;
  birthdayBenefit: BenefitRecord | null;
  /** By code. */
  seenBirthdayBenefits: Partial<Record<string, true>>;
}

const noBenefits: BenefitsState = {
  coupons: [],
  offers: [],
  vouchers: [],
  benefitsLoaded: false,
  benefitDetails: null,
  birthdayBenefit: null,
  seenBirthdayBenefits: {},
};

export const benefits = createReducer(noBenefits, (builder) =>
  builder
    .addCase(actions.fetchBenefitsRequestSuccess, (state, { payload: { data } }) => {
      // A list missing from the answer keeps what the store has, while an empty one replaces it.
      state.coupons = data.coupons ?? state.coupons;
      state.offers = data.offers ?? state.offers;
      state.vouchers = data.vouchers ?? state.vouchers;
      state.benefitsLoaded = true;
    })
    .addCase(actions.fetchBenefitDetailsRequestSuccess, (state, { payload }) => {
      state.benefitDetails = payload.data;
    })
    .addCase(actions.fetchBirthdayBenefitSuccess, (state, { payload: { data } }) => {
      // An answer without a code is stored as null, because the code is the key under which the
      // popup is marked as seen. Setting code again after the spread narrows its type to one that
      // is present.
      state.birthdayBenefit = data && data.code ? { ...data, code: data.code } : null;
    })
    .addCase(actions.seeBirthdayBenefit, (state, { payload }) => {
      // Codes are added and not removed, and the reset below carries them over.
      state.seenBirthdayBenefits[payload.code] = true;
    })
    .addCase(actions.resetBenefitsData, ({ seenBirthdayBenefits }) => ({
      ...noBenefits,
      seenBirthdayBenefits,
    })),
);
