/*
 * Extends the country picker with the step's "next" action, which saves the country and then takes
 * a different path on each platform.
 */
import { useDispatch } from 'react-redux';

import { setPermissionsSetupIsFinished } from '@framework/core/app/actions';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { setCountry } from '@framework/core/user/actions';
import { isAndroid, isIOS } from '@framework/platform/os';

import { askPermission } from './askPermission';

export function useCountrySelectionData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const picker = useHook('useCountrySelect')();

  function onNextPress() {
    dispatch(setCountry(picker.selectedCountryCode));
    // iOS asks for permissions on a screen of its own. Android asks for notifications right here
    // and finishes the setup whatever the answer, since askPermission turns a failure into false.
    if (isIOS) navigation.navigate('permissions');
    else void askPermission('notifications').then(() => dispatch(setPermissionsSetupIsFinished()));
  }

  const isSelected = picker.countries.some(({ selected }) => selected);
  return {
    ...picker,
    onNextPress,
    isButtonDisabled: !isSelected,
    // On Android this step stays until the saved market has loaded.
    isSaving: isAndroid && isSelected && !picker.isCountryChanged,
  };
}
