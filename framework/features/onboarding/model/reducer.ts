/*
 * Keeps the flags, the slides and the loaded texts of both steppers. Each setter replaces one
 * field and leaves the others alone, so a flag can be true while its slides are missing; the
 * selectors deal with that case.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { StepperBlock, UsableSlide } from './types';

interface AppStepperState {
  showOnboardingStepper: boolean;
  showAppUpdateStepper: boolean;
  /**
   * Null until slides are set, which the selectors read as an empty list.
   */
  onBoardingStepperData: UsableSlide[] | null;
  appUpdateStepperData: UsableSlide[] | null;
  stepperData: { stepper: StepperBlock } | null;
}

const initialState: AppStepperState = {
  showOnboardingStepper: false,
  showAppUpdateStepper: false,
  onBoardingStepperData: null,
  appUpdateStepperData: null,
  stepperData: null,
};

export const appStepper = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setShowOnBoardingStepper, (state, { payload }) => {
      state.showOnboardingStepper = payload;
    })
    .addCase(actions.setShowAppUpdateStepper, (state, { payload }) => {
      state.showAppUpdateStepper = payload;
    })
    .addCase(actions.setOnboardingStepperData, (state, { payload }) => {
      state.onBoardingStepperData = payload;
    })
    .addCase(actions.setAppUpdateStepperData, (state, { payload }) => {
      state.appUpdateStepperData = payload;
    })
    .addCase(actions.initAppStepperSuccess, (state, { payload }) => {
      state.stepperData = payload;
    })
    .addCase(actions.initAppStepperFailure, (state) => {
      // After a failed load neither stepper is due. Slides and block keep their last values, as
      // the cleared flags are enough to hide them.
      state.showOnboardingStepper = false;
      state.showAppUpdateStepper = false;
    }),
);
