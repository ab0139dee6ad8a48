/*
 * Adapts the shared country picker to the settings screen, where saving asks for confirmation
 * before the market changes.
 */
import { useDispatch } from 'react-redux';

import { resetAppToInitalState } from '@framework/core/app/actions';
import { useHook } from '@framework/core/registry';
import { updateCountry } from '@framework/core/user/actions';
import { showAlert } from '@framework/platform/alerts';
import { useLocale } from '@framework/services/hooks';

export function useCountrySettingsLogic() {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { selectedCountryCode, isCountryChanged, ...picker } = useHook('useCountrySelect')();

  function changeMarket() {
    // Goes before the reset, so whatever answers the reset runs after the store has received the
    // new country.
    dispatch(updateCountry(selectedCountryCode));
    dispatch(resetAppToInitalState());
  }

  function onSavePress() {
    showAlert(t('country_selection.confirm_title'), t('country_selection.confirm_message'), [
      { text: t('country_selection.confirm_btn_cancel'), style: 'cancel' },
      { text: t('country_selection.confirm_btn_ok'), onPress: changeMarket },
    ]);
  }

  // With countries at hand, both the loading state and the error are hidden. With an empty list
  // they pass through, so the screen can show a loader or offer another try.
  const hasCountries = picker.countries.length > 0;
  return {
    ...picker,
    // The countries are loaded again at every start. Those at hand serve if that is slow or fails.
    isCountriesLoading: picker.isCountriesLoading && !hasCountries,
    error: hasCountries ? null : picker.error,
    onSavePress,
    isSaveEnabled: isCountryChanged,
  };
}
