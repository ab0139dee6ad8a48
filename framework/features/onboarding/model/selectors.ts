/*
 * Decides from the stored flags and slides which stepper is due and what it shows. The navigation
 * and screen hooks share these selectors, so they agree on when a stepper counts as due.
 */
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';

import type { StepperData, UsableSlide } from './types';

/**
 * One shared array keeps the fallback's identity. A new one on each call would look like a change
 * to useSelector and createSelector.
 */
const NO_SLIDES: UsableSlide[] = [];

export const selectOnboardingStepperData = ({ appStepper }: RootState) =>
  appStepper.onBoardingStepperData ?? NO_SLIDES;
export const selectAppUpdateStepperData = ({ appStepper }: RootState) =>
  appStepper.appUpdateStepperData ?? NO_SLIDES;

// The flags outlive a restart, the slides don't. Without slides, the shopper would see an empty page.
export const selectShowOnboardingStepper = (state: RootState) =>
  state.appStepper.showOnboardingStepper && selectOnboardingStepperData(state).length > 0;
export const selectShowAppUpdateStepper = (state: RootState) =>
  state.appStepper.showAppUpdateStepper && selectAppUpdateStepperData(state).length > 0;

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
    // The slides are spread over the block's own fields and win on a clash. If the block has not
    // loaded, the result holds the slides alone.
    if (showOnboarding) return { ...block?.freshInstall, steppers: onboardingSlides };
    return showAppUpdate ? { ...block?.appUpdates, steppers: appUpdateSlides } : null;
  },
);
