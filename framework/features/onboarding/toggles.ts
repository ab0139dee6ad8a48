import type { ToggleConfig } from '@framework/core/toggles/types';

export const appStepperToggleConfig: ToggleConfig = {
  sagas: { initAppStepperSaga: { flags: ['appStepper'] } },
};
