/*
 * Defines the actions that load the steppers and that set their flags and slides. The request
 * takes no payload, while its success brings the stepper block.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';

import type { StepperBlock, UsableSlide } from './types';

export const [initAppStepperRequest, initAppStepperSuccess, initAppStepperFailure] = requestActions<
  void,
  { stepper: StepperBlock }
>('INIT_APP_STEPPER');

export const setShowOnBoardingStepper = createAction<boolean>('SET_SHOW_ONBOARDING_STEPPER');
export const setShowAppUpdateStepper = createAction<boolean>('SET_SHOW_APP_UPDATE_STEPPER');
/**
 * The slides are sent already checked for use, and replace the former list as a whole.
 */
export const setOnboardingStepperData = createAction<UsableSlide[]>('SET_ONBOARDING_STEPPER_DATA');
export const setAppUpdateStepperData = createAction<UsableSlide[]>('SET_APP_UPDATE_STEPPER_DATA');
