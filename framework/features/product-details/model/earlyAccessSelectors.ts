/*
 * Answers whether a product is in preview or early access, whether the shopper's tier admits her,
 * and which text to show. All of it is worked out from the product's record on each call, with the
 * tier taken from the user's state.
 */
import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { selectPlendorUserType } from '@framework/core/user/selectors';
import {
  getEarlyAccessText,
  getIsPreaccessTierType,
  preparePreaccessModeInfo,
  preparePreviewPreaccessModeInfo,
} from '@framework/features/catalogue/model/earlyAccess';

import { selectProductDetailsData } from './selectors';

// Not memoised, because the answers also depend on the clock.

const selectEarlyAccess = (state: RootState, id: EntityId) =>
  selectProductDetailsData(state, id)?.preview_preaccess_data;

/**
 * Without preview information the answer is false, not undefined.
 */
export const selectIsPdpPreviewMode = (state: RootState, id: EntityId) =>
  preparePreviewPreaccessModeInfo(selectEarlyAccess(state, id))?.isPreviewModeEnable ?? false;

export function selectIsPdpPreaccessMode(state: RootState, id: EntityId) {
  const earlyAccess = selectEarlyAccess(state, id);
  // The product's own flag comes first: with it off, the rest of the early access data is not
  // consulted.
  return !!earlyAccess?.preview_preaccess_enabled && preparePreaccessModeInfo(earlyAccess);
}

export const selectIsUserEligibleForPreaccess = (state: RootState, id: EntityId) =>
  getIsPreaccessTierType(selectEarlyAccess(state, id), selectPlendorUserType(state));

export const selectPdpPreaccessPreviewModeText = (state: RootState, id: EntityId) =>
  getEarlyAccessText(selectProductDetailsData(state, id));
