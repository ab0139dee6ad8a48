import { useSelector } from 'react-redux';

import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';

import { selectShowAppUpdateStepper, selectShowOnboardingStepper } from '../model/selectors';

/** A stored flag can outlive the feature, and a stepper that is gated off cannot be ended. */
export function useDueSteppers() {
  const isEnabled = useIsFeatureEnabled(['appStepper']);
  return {
    showOnboardingStepper: useSelector(selectShowOnboardingStepper) && isEnabled,
    showAppUpdateStepper: useSelector(selectShowAppUpdateStepper) && isEnabled,
  };
}
