/*
 * Fills the navigation header of the review flow's screens: a cross that closes the flow and, on
 * the step screens, a back arrow and a progress stepper. Both exported hooks share the close
 * button. The number of steps and the current position come from the store, so the stepper follows
 * when the list of steps changes.
 */
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, useMolecule, type RootState } from '@framework/core/registry';
import { useHeaderButton } from '@framework/ui/hooks/useHeaderButton';

import type { ReviewStepName } from '../../model/form';
import { selectProductReviewStepIndex, selectProductReviewStepNames } from '../../model/selectors';
import { useReviewFlow } from './useReviewFlow';
import type { OfferedProduct } from './useWriteReviewFlowAnalytics';

function useCloseButton(options?: OfferedProduct) {
  const { close } = useReviewFlow();
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')(options);

  useHeaderButton('headerRight', {
    testID: 'headerButtonCross',
    name: 'Cross',
    onPress() {
      // Sent first, while the answers are still in the store: close() resets them.
      sendWriteReviewActionEvent('close');
      close();
    },
  });
}

export function useSubmitReviewScreensHeader(stepName: ReviewStepName): void {
  const navigation = useAppNavigation();
  const StepperLines = useMolecule('StepperLines');
  const totalSteps = useSelector(selectProductReviewStepNames).length;
  const index = useSelector((state: RootState) => selectProductReviewStepIndex(state, stepName));
  useCloseButton();
  useHeaderButton('headerLeft', {
    testID: 'headerButton',
    name: 'Arrow Left',
    onPress: () => navigation.goBack(),
  });

  // A layout effect sets the title before the screen is painted, so no other title flashes up
  // first.
  useLayoutEffect(() => {
    navigation.setOptions({
      // While no steps are known the count is 0 and the title stays empty.
      headerTitle: () =>
        totalSteps > 0 && (
          <StepperLines testID="stepper" totalSteps={totalSteps} activeStepperIndex={index} />
        ),
    });
  }, [StepperLines, navigation, totalSteps, index]);
}

export function useReviewSubmissionScreenHeader(options?: OfferedProduct): void {
  useCloseButton(options);
  useHeaderButton('headerLeft');
}
