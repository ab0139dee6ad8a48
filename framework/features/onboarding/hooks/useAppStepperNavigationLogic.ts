/*
 * Offers one navigation call for each stepper, which does nothing unless that stepper is due. Both
 * conditions are read at render, so a handler keeps the answers of the render it came from.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';

import { selectShowAppUpdateStepper, selectShowOnboardingStepper } from '../model/selectors';

export function useAppStepperNavigationLogic() {
  const navigation = useAppNavigation();
  const isOnboardingDue = useSelector(selectShowOnboardingStepper);
  const isAppUpdateDue = useSelector(selectShowAppUpdateStepper);

  return {
    navigateToOnboardingStepper: () => {
      if (isOnboardingDue) navigation.navigate('appOnboardingStepper');
    },
    navigateToAppUpdateStepper: () => {
      if (isAppUpdateDue) navigation.navigate('appUpdateStepper');
    },
  };
}
