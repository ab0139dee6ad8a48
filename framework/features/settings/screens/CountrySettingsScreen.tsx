/*
 * Connects the country picker's logic to its template, with a loader, or an error and a retry, in
 * place of the list when no countries are at hand. Picking a row only selects it, and the save
 * button stays disabled until the selection differs.
 */
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function CountrySettingsScreen() {
  const Template = useTemplate('CountrySettingsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const picker = useHook('useCountrySettingsLogic')();
  const { t } = useLocale();

  return (
    <SuspenseView
      loading={picker.isCountriesLoading}
      error={picker.error}
      onTryAgainPress={picker.loadCountries}
      testID="suspense_countrySelection"
    >
      <Template
        items={picker.countries}
        onSelectItem={picker.onSelectCountry}
        onSavePress={picker.onSavePress}
        title={t('country_selection.header')}
        buttonTitle={t('country_selection.save')}
        buttonTestID="country_settings_submit"
        isButtonDisabled={!picker.isSaveEnabled}
      />
    </SuspenseView>
  );
}
