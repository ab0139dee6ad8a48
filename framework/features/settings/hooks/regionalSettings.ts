/*
 * Pairs the name of the user's language or country, read from the store, with a handler that opens
 * the screen for changing it. The selectors keep the names current after a change.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { selectCountryName, selectLanguageName } from '@framework/core/user/selectors';

export function useLanguageSettings() {
  const navigation = useAppNavigation();
  return {
    userLanguage: useSelector(selectLanguageName),
    onLanguagePress: () => navigation.navigate('languageSettings'),
  };
}

export function useCountrySettings() {
  const navigation = useAppNavigation();
  return {
    userCountry: useSelector(selectCountryName),
    onCountryPress: () => navigation.navigate('countrySettings'),
  };
}
