import { deviceInfo } from '@framework/platform/deviceInfo';
import { useLocale, useUpdateService } from '@framework/services/hooks';

export function useAppSettingsLogic() {
  const { t } = useLocale();
  const isProduction = useUpdateService().getCurrentAppEnvironment() === 'PRD';
  const build = isProduction ? '' : `(${deviceInfo.buildNumber})`;
  return { version: `${t('version')}: ${deviceInfo.version}${build}` };
}
