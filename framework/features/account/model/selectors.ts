/*
 * True only when the member data and the benefits have both loaded; either one alone is not
 * enough.
 */
import type { RootState } from '@framework/core/registry';
import {
  selectBenefitsDataLoaded,
  selectIsMemberDataLoaded,
} from '@framework/features/plendor/model/selectors';

export const selectIsMyAccountDataLoaded = (state: RootState) =>
  selectIsMemberDataLoaded(state) && selectBenefitsDataLoaded(state);
