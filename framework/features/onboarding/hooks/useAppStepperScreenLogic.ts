/*
 * Supplies the stepper screen with its slides and ends the stepper, with skipping and finishing
 * treated alike.
 */
import { useDispatch, useSelector } from 'react-redux';

import { setAppPreviousVersion } from '@framework/core/app/actions';
import { selectCurrentAppVersion } from '@framework/core/app/selectors';
import { useHook } from '@framework/core/registry';

import { setShowAppUpdateStepper, setShowOnBoardingStepper } from '../model/actions';
import { selectShowOnboardingStepper, selectStepperData } from '../model/selectors';

export function useAppStepperScreenLogic() {
  const dispatch = useDispatch();
  const stepperData = useSelector(selectStepperData);
  const isOnboardingStepper = useSelector(selectShowOnboardingStepper);
  const currentVersion = useSelector(selectCurrentAppVersion);
  const { navigateToAppUpdateStepper } = useHook('useAppStepperNavigationLogic')();

  // With both steppers due, the first call clears the onboarding flag and opens the update
  // stepper; the next one clears the update flag. The version is stored each time, unless it is
  // still unknown.
  function endStepper() {
    if (currentVersion) dispatch(setAppPreviousVersion(currentVersion));
    if (isOnboardingStepper) {
      dispatch(setShowOnBoardingStepper(false));
      navigateToAppUpdateStepper();
    } else {
      dispatch(setShowAppUpdateStepper(false));
    }
  }

  return { stepperData, onSkipPress: endStepper, onDonePress: endStepper };
}
