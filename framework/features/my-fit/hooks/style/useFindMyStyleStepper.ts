/*
 * Keeps the position in the style finder in local state, starting at 0, and takes the number of
 * steps from the store.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { selectMyFitStyleStepsCount } from '../../model/selectors';

/** The position after the last step is the result. */
export function useFindMyStyleStepper() {
  const [activeStepperIndex, setActiveStepperIndex] = useState(0);
  const totalSteps = useSelector(selectMyFitStyleStepsCount);
  return {
    activeStepperIndex,
    totalSteps,
    onGoToNextStep: () => setActiveStepperIndex((step) => step + 1),
    onGoToPrevStep: () => setActiveStepperIndex((step) => step - 1),
    // With 4 steps the questions are 0 to 3, and this jumps to 4 from any of them.
    onGoToResult: () => setActiveStepperIndex(totalSteps),
  };
}
