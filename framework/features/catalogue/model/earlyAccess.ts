import { PreviewPreAccessTypes } from '@framework/core/constants/catalogue';
import { checkIfCurrentDateIsInBetweenTheRange } from '@framework/core/utils/dates';
import type { PreviewPreaccessData } from '@framework/services/api/catalogue.types';
import type { PreviewPreaccessModeInfo } from './types';

export const preparePreaccessModeInfo = (data?: PreviewPreaccessData) =>
  checkIfCurrentDateIsInBetweenTheRange(data?.preaccess_start_date, data?.preaccess_end_date);

export const getIsPreaccessTierType = (data: PreviewPreaccessData | undefined, tier?: string) =>
  data?.preaccess_tier_type?.some((admitted) => admitted === tier || admitted === 'all') ?? false;

export function preparePreviewPreaccessModeInfo(
  data: PreviewPreaccessData | undefined,
  tier?: string,
): PreviewPreaccessModeInfo | undefined {
  if (!data?.preview_preaccess_enabled) return undefined;
  const isPreviewModeEnable = checkIfCurrentDateIsInBetweenTheRange(
    data.preview_start_date,
    data.preview_end_date,
  );
  return {
    isPreviewModeEnable,
    isPreaccessModeEnable:
      !isPreviewModeEnable && preparePreaccessModeInfo(data) && getIsPreaccessTierType(data, tier),
  };
}

export function getPreviewPreaccessType(
  info?: PreviewPreaccessModeInfo,
): PreviewPreAccessTypes | undefined {
  if (info?.isPreaccessModeEnable) return PreviewPreAccessTypes.PreAccess;
  return info?.isPreviewModeEnable ? PreviewPreAccessTypes.Preview : undefined;
}
