/*
 * Supplies the language settings with their labels and the action that saves the choice. The
 * labels are looked up for the language code passed in, not for the app's current locale, so they
 * follow the selection before it is saved.
 */
import { useDispatch } from 'react-redux';

import { setLanguage } from '@framework/core/user/actions';
import { clearItemListAttributesByContext } from '@framework/features/analytics/model/actions';
import { resetProductSearchSettings } from '@framework/features/catalogue/model/actions';
import { restartWhenStored } from '@framework/features/localisation/shared/restartWhenStored';
import { usePreviewTexts } from '@framework/features/localisation/shared/usePreviewTexts';
import { useLocale } from '@framework/services/hooks';

export function useLanguageSettingsLogic(languageCode: string) {
  const dispatch = useDispatch();
  const { setLocale } = useLocale();
  const preview = usePreviewTexts(languageCode);

  function saveLanguage() {
    dispatch(clearItemListAttributesByContext('pdp'));
    dispatch(setLanguage(languageCode));
    dispatch(resetProductSearchSettings());
    // Comes last, so the dispatches above are done before a restart can begin. Nothing here waits
    // for the result.
    void restartWhenStored(setLocale(languageCode));
  }

  return {
    title: preview('language_selection.header'),
    buttonTitle: preview('language_selection.save'),
    navigationTitle: preview('navigation.languageSettings'),
    buttonTestID: 'language_settings_submit',
    saveLanguage,
  };
}
