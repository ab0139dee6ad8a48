import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';

import type { StepperData, UsableSlide } from './types';

const NO_SLIDES: UsableSlide[] = [];

export const selectShowOnboardingStepper = ({ appStepper }: RootState) =>
  appStepper.showOnboardingStepper;
export const selectShowAppUpdateStepper = ({ appStepper }: RootState) =>
  appStepper.showAppUpdateStepper;
export const selectOnboardingStepperData = ({ appStepper }: RootState) =>
  appStepper.onBoardingStepperData ?? NO_SLIDES;
export const selectAppUpdateStepperData = ({ appStepper }: RootState) =>
  appStepper.appUpdateStepperData ?? NO_SLIDES;

const selectStepperBlock = ({ appStepper }: RootState) => appStepper.stepperData?.stepper;

/** The stepper that is due; onboarding comes before what's new. */
export const selectStepperData = createSelector(
  [
    selectStepperBlock,
    selectShowOnboardingStepper,
    selectOnboardingStepperData,
    selectShowAppUpdateStepper,
    selectAppUpdateStepperData,
  ],
  (block, showOnboarding, onboardingSlides, showAppUpdate, appUpdateSlides): StepperData | null => {
    if (showOnboarding) return { ...block?.freshInstall, steppers: onboardingSlides };
    return showAppUpdate ? { ...block?.appUpdates, steppers: appUpdateSlides } : null;
  },
);
