/*
 * Shows the country step in the selection template it shares with the language step, inside a
 * SuspenseView that can load the countries again.
 */
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function CountrySelectionScreen() {
  const Template = useTemplate('InitAppSelectionTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // Two kinds of waiting are kept apart: isCountriesLoading goes to the SuspenseView, while
  // isSaving only reaches the template's button.
  const step = useHook('useCountrySelectionData')();
  const { t } = useLocale();

  return (
    <SuspenseView
      loading={step.isCountriesLoading}
      error={step.error}
      onTryAgainPress={step.loadCountries}
      testID="suspense_countrySelection"
    >
      <Template
        items={step.countries}
        onSelectItem={step.onSelectCountry}
        onNextPress={step.onNextPress}
        title={t('country_selection.header')}
        buttonTitle={t('country_selection.save')}
        buttonTestID="save"
        isButtonDisabled={step.isButtonDisabled}
        isLoading={step.isSaving}
        logoTestID="countrySelectionLogo"
      />
    </SuspenseView>
  );
}
