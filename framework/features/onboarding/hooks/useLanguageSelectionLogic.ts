/*
 * Runs the language step: it stores the chosen language, requests the countries in that language
 * and moves on once they arrive. A failed request shows a snackbar and leaves the shopper on the
 * step, where she can press again.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import { fetchCountriesRequest } from '@framework/core/app/actions';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { setLanguage } from '@framework/core/user/actions';
import { restartWhenStored } from '@framework/features/localisation/shared/restartWhenStored';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

export function useLanguageSelectionLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { setLocale } = useLocale();
  const snackbarProps = useSnackbar();
  const picker = useHook('useLanguageSelect')();
  // Carries the facts of the last press over to the reply. A ref does, because nothing on screen
  // depends on them.
  const saved = useRef<{ needsRestart: boolean; localeStored: Promise<void> }>(null);

  // The countries are also loaded with the market, but only this screen's own request leads on.
  const countries = useOwnRequest(fetchCountriesRequest, {
    onSuccess() {
      // A reply that comes after she has left the screen must neither navigate nor restart the
      // app.
      if (!navigation.isFocused()) return;
      navigation.navigate('country');
      if (saved.current?.needsRestart) void restartWhenStored(saved.current.localeStored);
    },
    onError: ({ text }) => snackbarProps.show(failure(text)),
  });

  function onNextPress() {
    const code = picker.selectedLanguageCode;
    // This is filled before the request is sent, so onSuccess finds the values of this press.
    saved.current = {
      // A phone set to Arabic lays out the first launch from right to left, whatever the language.
      needsRestart: picker.isLanguageChanged || picker.shouldApplyTransform,
      localeStored: setLocale(code),
    };
    dispatch(setLanguage(code));
    countries.send(code);
  }

  return {
    ...picker,
    onNextPress,
    isSaving: countries.loading,
    snackbarProps,
  };
}
