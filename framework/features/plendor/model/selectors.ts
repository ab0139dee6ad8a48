/*
 * Reads the two slices of the store and turns raw records into display data on the way out, so the
 * reducers can keep what the service sent. Plain selectors pick single fields, and the derived
 * ones build on them with the functions of the benefits and member models. The offer and voucher
 * lists come out sorted and are the base for the narrower and the combined list.
 */
import { OstrelleLinks } from '@framework/core/constants/loyalty';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';

import {
  isInformationBenefit,
  sortBenefits,
  transformBenefit,
  transformBenefits,
  transformBirthdayBenefit,
} from './benefits';
import {
  preparePlendorDetailsData,
  preparePlendorPointsDetails,
  preparePointsHistoryData,
} from './member';

export const selectPlendorInfo = ({ plendor }: RootState) => plendor.info;
export const selectPlendorProgress = ({ plendor }: RootState) => plendor.progress;
export const selectPlendorHistory = ({ plendor }: RootState) => plendor.history;
export const selectHasMoreHistoryTransactions = ({ plendor }: RootState) =>
  plendor.hasMoreHistoryTransactions;
export const selectIsMembershipInAcceptance = ({ plendor }: RootState) =>
  plendor.isMembershipInAcceptance;

/**
 * Follows the info received last, so dismissing the welcome does not change it, unlike the
 * acceptance flag.
 */
export const selectIsNewMember = (state: RootState) =>
  !!selectPlendorInfo(state)?.extension_attributes?.is_new_plendor;
export const selectIsLoyaltyParticipant = (state: RootState) =>
  selectPlendorInfo(state)?.ostrelle_link === OstrelleLinks.Plendor;
/**
 * Both answers must be there; a progress of null counts as not loaded.
 */
export const selectIsMemberDataLoaded = ({ plendor }: RootState) =>
  !!plendor.info && !!plendor.progress;

export const selectPlendorDetails = createSelector(
  [selectPlendorInfo, selectPlendorProgress],
  preparePlendorDetailsData,
);
export const selectPlendorPointsDetailsData = createSelector(
  [selectPlendorInfo],
  preparePlendorPointsDetails,
);
export const selectPointsHistoryData = createSelector(
  [selectPlendorHistory],
  (history) => history?.ostrelle_transactions.map(preparePointsHistoryData) ?? [],
);

/**
 * Takes the field's name first, so the selector it returns has exactly that field's type. Each
 * call makes a new function.
 */
const selectBenefits =
  <Name extends keyof RootState['benefits']>(name: Name) =>
  (state: RootState) =>
    state.benefits[name];

export const selectBenefitsDataLoaded = selectBenefits('benefitsLoaded');
export const selectOffersList = createSelector([selectBenefits('offers')], transformBenefits);
export const selectVouchersList = createSelector([selectBenefits('vouchers')], transformBenefits);
export const selectNonInfoTypeOffersList = createSelector([selectOffersList], (offers) =>
  offers.filter((offer) => !isInformationBenefit(offer)),
);
/**
 * Each list is sorted by itself, but joined they are not: all vouchers would stand before the
 * offers, and the vouchers' information would end up in the middle. Hence the second sort.
 */
export const selectSortedBenefitsList = createSelector(
  [selectVouchersList, selectOffersList],
  (vouchers, offers) => sortBenefits([...vouchers, ...offers]),
);
export const selectBenefitDetails = createSelector(
  [selectBenefits('benefitDetails')],
  (record) => record && transformBenefit(record),
);

/**
 * The benefit is returned even after it has been seen, so callers have to check seen as well.
 * Comparing with true makes a code that is not recorded come out as false.
 */
export const selectBirthdayBenefit = createSelector(
  [selectBenefits('birthdayBenefit'), selectBenefits('seenBirthdayBenefits')],
  (record, seen) => ({
    benefit: record && transformBirthdayBenefit(record),
    seen: !!record && seen[record.code] === true,
  }),
);

/** The birthday popup goes first. */
export function selectShowNewMemberModal(state: RootState) {
  // A birthday benefit not yet seen holds the member modal back although its flag is set. Once
  // seeBirthdayBenefit is dispatched, the modal appears without a further action.
  const { benefit, seen } = selectBirthdayBenefit(state);
  return state.plendor.showMemberModal && (!benefit || seen);
}
