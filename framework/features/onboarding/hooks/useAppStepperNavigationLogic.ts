import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';

import {
  selectAppUpdateStepperData,
  selectOnboardingStepperData,
  selectShowAppUpdateStepper,
  selectShowOnboardingStepper,
} from '../model/selectors';

const selectCanOpenOnboarding = (state: RootState) =>
  selectShowOnboardingStepper(state) && selectOnboardingStepperData(state).length > 0;
const selectCanOpenAppUpdate = (state: RootState) =>
  selectShowAppUpdateStepper(state) && selectAppUpdateStepperData(state).length > 0;

export function useAppStepperNavigationLogic() {
  const navigation = useAppNavigation();
  const canOpenOnboarding = useSelector(selectCanOpenOnboarding);
  const canOpenAppUpdate = useSelector(selectCanOpenAppUpdate);

  return {
    navigateToOnboardingStepper: () => {
      if (canOpenOnboarding) navigation.navigate('appOnboardingStepper');
    },
    navigateToAppUpdateStepper: () => {
      if (canOpenAppUpdate) navigation.navigate('appUpdateStepper');
    },
  };
}
