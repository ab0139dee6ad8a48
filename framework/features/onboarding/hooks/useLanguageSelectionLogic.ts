import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import { fetchCountriesRequest } from '@framework/core/app/actions';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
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
  const saved = useRef<{ needsRestart: boolean; localeStored: Promise<void> }>(null);

  useOnRequestSuccess(fetchCountriesRequest, () => {
    if (!navigation.isFocused()) return;
    navigation.navigate('country');
    if (saved.current?.needsRestart) void restartWhenStored(saved.current.localeStored);
  });

  // The error is left in place: the country step above this screen shows its own failures from it.
  useOnRequestError(
    fetchCountriesRequest,
    '',
    ({ text }) => {
      if (navigation.isFocused()) snackbarProps.show(failure(text));
    },
    false,
  );

  function onNextPress() {
    const code = picker.selectedLanguageCode;
    saved.current = {
      // A phone set to Arabic lays out the first launch from right to left, whatever the language.
      needsRestart: picker.isLanguageChanged || picker.shouldApplyTransform,
      localeStored: setLocale(code),
    };
    dispatch(setLanguage(code));
    dispatch(fetchCountriesRequest(code));
  }

  return {
    ...picker,
    onNextPress,
    isSaving: useRequestLoading(fetchCountriesRequest).loading,
    snackbarProps,
  };
}
