import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom, useHook, useMolecule, type RootState } from '@framework/core/registry';

import type { ReviewStepName } from '../../model/form';
import { selectProductReviewStepIndex, selectProductReviewStepNames } from '../../model/selectors';
import { useReviewFlow } from './useReviewFlow';
import type { OfferedProduct } from './useWriteReviewFlowAnalytics';

function useCloseButton(options?: OfferedProduct) {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const { close } = useReviewFlow();
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')(options);

  const onPress = useStaticCallback(() => {
    sendWriteReviewActionEvent('close');
    close();
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderButton testID="headerButtonCross" name="Cross" onPress={onPress} />,
    });
  }, [HeaderButton, navigation, onPress]);
}

export function useSubmitReviewScreensHeader(stepName: ReviewStepName): void {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const StepperLines = useMolecule('StepperLines');
  const totalSteps = useSelector(selectProductReviewStepNames).length;
  const index = useSelector((state: RootState) => selectProductReviewStepIndex(state, stepName));
  useCloseButton();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () =>
        totalSteps > 0 && (
          <StepperLines testID="stepper" totalSteps={totalSteps} activeStepperIndex={index} />
        ),
      headerLeft: () => (
        <HeaderButton testID="headerButton" name="Arrow Left" onPress={() => navigation.goBack()} />
      ),
    });
  }, [HeaderButton, StepperLines, navigation, totalSteps, index]);
}

export function useReviewSubmissionScreenHeader(options?: OfferedProduct): void {
  const navigation = useAppNavigation();
  useCloseButton(options);
  useLayoutEffect(() => navigation.setOptions({ headerLeft: () => null }), [navigation]);
}
