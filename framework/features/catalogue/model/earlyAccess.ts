/*
 * Works out from date ranges whether a product is in preview, when nobody can buy it, or in
 * pre-access, when only admitted tiers can. The mode info is the base for the lock and the text,
 * and is undefined when the feature is switched off for the product. Preview wins where the two
 * ranges overlap. The answers depend on the current date, so the same record can give another one
 * later.
 */
import { PreviewPreAccessTypes } from '@framework/core/constants/catalogue';
import { checkIfCurrentDateIsInBetweenTheRange } from '@framework/core/utils/dates';
import type { PreviewPreaccessData, ProductRecord } from '@framework/services/api/catalogue.types';
import type { PreviewPreaccessModeInfo } from './types';

/**
 * Looks at the dates alone. The functions below check the enabled switch first, and the tier where
 * it matters.
 */
export const preparePreaccessModeInfo = (data?: PreviewPreaccessData) =>
  checkIfCurrentDateIsInBetweenTheRange(data?.preaccess_start_date, data?.preaccess_end_date);

/** Whether a customer of this tier may buy early. One whose tier is not known may only if all may. */
export const getIsPreaccessTierType = (data: PreviewPreaccessData | undefined, tier?: string) =>
  data?.preaccess_tier_type?.some(
    (admitted) => admitted === 'all' || (!!tier && admitted === tier),
  ) ?? false;

export function preparePreviewPreaccessModeInfo(
  data: PreviewPreaccessData | undefined,
  tier?: string,
): PreviewPreaccessModeInfo | undefined {
  if (!data?.preview_preaccess_enabled) return undefined;
  const isPreviewModeEnable = checkIfCurrentDateIsInBetweenTheRange(
    data.preview_start_date,
    data.preview_end_date,
  );
  // At most one of the two flags is true. Both are false outside the ranges, and also during
  // pre-access for a tier that is not admitted.
  return {
    isPreviewModeEnable,
    isPreaccessModeEnable:
      !isPreviewModeEnable && preparePreaccessModeInfo(data) && getIsPreaccessTierType(data, tier),
  };
}

/** Whether the product is shown, but not on sale to a customer of this tier yet. */
export function getIsLockedForPurchase(data: PreviewPreaccessData | undefined, tier?: string) {
  const mode = preparePreviewPreaccessModeInfo(data, tier);
  if (!mode || mode.isPreaccessModeEnable) return false;
  // The dates are tested again to tell those two cases apart. If only 'gold' is admitted, a
  // 'silver' customer is locked out while the pre-access range runs, and no longer once it has
  // ended.
  return mode.isPreviewModeEnable || preparePreaccessModeInfo(data);
}

export function getEarlyAccessText(record?: ProductRecord | null) {
  const data = record?.preview_preaccess_data;
  const category = record?.categorisation?.[0];
  // No tier is passed, so `isPreaccessModeEnable` would be true here only for products open to
  // all. The pre-access text therefore goes by the dates.
  const mode = preparePreviewPreaccessModeInfo(data);
  if (mode?.isPreviewModeEnable) return category?.preview_pdp_text ?? '';
  return mode && preparePreaccessModeInfo(data) ? (category?.preaccess_pdp_text ?? '') : '';
}

export function getPreviewPreaccessType(
  info?: PreviewPreaccessModeInfo,
): PreviewPreAccessTypes | undefined {
  if (info?.isPreaccessModeEnable) return PreviewPreAccessTypes.PreAccess;
  return info?.isPreviewModeEnable ? PreviewPreAccessTypes.Preview : undefined;
}
