/*
 * Ties the stepper organism, its two hooks and its saga to the single appStepper flag, and gives
 * each hook a default result of null data or callbacks that do nothing.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

export const appStepperToggleConfig: ToggleConfig = {
  components: { organisms: { AppStepper: ['appStepper'] } },
  hooks: {
    useAppStepperScreenLogic: {
      flags: ['appStepper'],
      defaultReturnValue: { stepperData: null, onSkipPress: noop, onDonePress: noop },
    },
    useAppStepperNavigationLogic: {
      flags: ['appStepper'],
      defaultReturnValue: { navigateToOnboardingStepper: noop, navigateToAppUpdateStepper: noop },
    },
  },
  sagas: { initAppStepperSaga: { flags: ['appStepper'] } },
};
