/*
 * Finds the benefits that are applied to the bag by comparing their codes with those the bag
 * holds. One set of applied codes serves the filtered lists as well as the check of the benefit
 * whose details are open.
 */
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectShoppingCartAppliedBenefits } from '@framework/features/bag/model/selectors';

import type { Benefit } from './benefits';
import {
  selectBenefitDetails,
  selectOffersList,
  selectSortedBenefitsList,
  selectVouchersList,
} from './selectors';

const selectAppliedCodes = createSelector(
  [selectShoppingCartAppliedBenefits],
  ({ offer, vouchers }) => new Set([offer, ...(vouchers ?? [])]),
);

/**
 * The result keeps the order of the given list. The code is tested first because the set also
 * takes in the bag's offer when there is none, and a benefit without a code must not match that
 * entry.
 */
const appliedAmong = (selectList: (state: RootState) => Benefit[]) =>
  createSelector([selectList, selectAppliedCodes], (list, codes) =>
    list.filter(({ code }) => !!code && codes.has(code)),
  );

export const selectAppliedOffersAndCoupons = appliedAmong(selectOffersList);
export const selectAppliedVouchers = appliedAmong(selectVouchersList);
export const selectSortedAppliedBenefits = appliedAmong(selectSortedBenefitsList);

export function selectIsBenefitApplied(state: RootState) {
  const code = selectBenefitDetails(state)?.code;
  return !!code && selectAppliedCodes(state).has(code);
}
