/*
 * Builds the version line of the settings screen.
 */
import { LEFT_TO_RIGHT_MARK } from '@framework/core/utils/text';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { useLocale, useUpdateService } from '@framework/services/hooks';

export function useAppSettingsLogic() {
  const { t, isRTL } = useLocale();
  const isProduction = useUpdateService().getCurrentAppEnvironment() === 'PRD';
  // Outside production, version 5.2.0 with build 17 reads 5.2.0(17). In production it is just
  // 5.2.0.
  const build = isProduction ? '' : `(${deviceInfo.buildNumber})`;
  // In right-to-left text, the marks keep digits and brackets in order.
  const mark = isRTL ? LEFT_TO_RIGHT_MARK : '';
  return { version: `${t('version')}: ${mark}${deviceInfo.version}${build}${mark}` };
}
