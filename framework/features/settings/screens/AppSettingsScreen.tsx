/*
 * Gathers everything the settings page needs from separate hooks and passes it to the template as
 * one set of props. The hooks come from the registry by name, so each can be replaced. Only a
 * failure to load the user's details replaces the page with an error and a retry.
 */
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function AppSettingsScreen() {
  const Template = useTemplate('AppSettingsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // One controller is shared by the hooks below and the template, so their messages all appear in
  // the same snackbar.
  const snackbar = useSnackbar();
  const { version } = useHook('useAppSettingsLogic')();
  const { userLanguage, onLanguagePress } = useHook('useLanguageSettings')();
  const { userCountry, onCountryPress } = useHook('useCountrySettings')();
  const { onRateAppNavigation } = useHook('useRateAppNavigation')();
  const { onAppVersionPress } = useHook('useContentTeamPreviewToggleLogic')(snackbar);
  const biometricSettings = useHook('useBiometricSettings')(snackbar);
  const pushSettings = useHook('useNotificationSettings')();
  const consents = useHook('useCommunicationConsentsLogic')(snackbar);
  // The deletion flag is taken out here because the template knows only a combined isLoading.
  const { isDeletingAccount, ...accountSettings } = useHook('useManageAccountSettings')(snackbar);

  // Where spread props share a name, the later one wins, and those written out below them win over
  // all.
  return (
    <SuspenseView
      testID="suspenseView"
      error={consents.userDetailsError}
      onTryAgainPress={consents.refreshUserDetailsData}
    >
      <Template
        {...pushSettings}
        {...consents}
        {...accountSettings}
        {...biometricSettings}
        isLoading={biometricSettings.biometricIsLoading || isDeletingAccount}
        version={version}
        currentLanguage={userLanguage}
        onLanguagePress={onLanguagePress}
        currentCountry={userCountry}
        onCountryPress={onCountryPress}
        onRateAppNavigation={onRateAppNavigation}
        onAppVersionPress={onAppVersionPress}
        snackbarProps={snackbar}
      />
    </SuspenseView>
  );
}
