/*
 * Sets the header buttons of the My Fit screens, one exported hook for each screen or flow. Plain
 * screens get an info button, while flows get a cross and, where going back is allowed, an arrow.
 * The two stepper hooks also register the step back with useBackPress, so that it matches the
 * arrow.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useLocale } from '@framework/services/hooks';
import { useBackPress } from '@framework/ui/hooks/useBackPress';
import { useHeaderButton } from '@framework/ui/hooks/useHeaderButton';

function useInfoButton(onPress: () => void) {
  useHeaderButton('headerRight', { testID: 'infoButton', name: 'Information', onPress });
}

interface FlowHeader {
  title?: string;
  /** Without it there is no arrow. */
  onBack?: () => void;
  onClose: () => void;
}

/**
 * Both sides are set on every call: without onBack the left button is passed as undefined, the
 * same as leaving it out.
 */
function useFlowHeader({ title, onBack, onClose }: FlowHeader) {
  const navigation = useAppNavigation();
  useHeaderButton(
    'headerLeft',
    onBack && { testID: 'headerButton', name: 'Arrow Left', onPress: onBack },
  );
  useHeaderButton('headerRight', { testID: 'headerButtonCross', name: 'Cross', onPress: onClose });
  // A flow without a title leaves the screen's own title alone.
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}

export function useMyFitNavigationHeader(onInfoPress: () => void): void {
  useInfoButton(onInfoPress);
  // Hides the arrow on the tab's first screen, where it would lead out of the tabs.
  useHeaderButton('headerLeft');
}

export function useEditSizeNavigationHeader(onInfoPress: () => void): void {
  useInfoButton(onInfoPress);
}

export function useBraFitNavigationHeader(): void {
  const navigation = useAppNavigation();
  useFlowHeader({ onClose: () => navigation.goBack() });
}

/**
 * Closing goes to mainMyFit by name instead of one screen back.
 */
export function useMyFitSizeResultNavigationHeader(): void {
  const navigation = useAppNavigation();
  useFlowHeader({
    title: useRouteParams('myFitSizeResults').headerTitle,
    onClose: () => navigation.navigate('mainMyFit'),
  });
}

export function useMyFitSizeStepperNavigationHeader({
  activeStepperIndex,
  onBackButtonPress,
}: {
  activeStepperIndex: number;
  onBackButtonPress?: (step: number) => void;
}): void {
  const navigation = useAppNavigation();
  // The callback receives the step to show, not the current one: at index 2 it is called with 1.
  const stepBack = () => onBackButtonPress?.(activeStepperIndex - 1);
  useBackPress(activeStepperIndex > 0, stepBack);
  // On step 0 the arrow leaves the screen, as there is no earlier step.
  useFlowHeader({
    onBack: activeStepperIndex > 0 ? stepBack : () => navigation.goBack(),
    // The screen below, where the shopper chose this flow, closes too.
    onClose: () => navigation.pop(2),
  });
}

interface StyleHeader {
  activeStepperIndex: number;
  totalSteps: number;
  isEditMode: boolean;
  onGoToPrevStep: () => void;
}

export function useFindMyStyleNavigationHeader({
  activeStepperIndex,
  totalSteps,
  isEditMode,
  onGoToPrevStep,
}: StyleHeader): void {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const leave = () => navigation.goBack();
  // Going back from a new style's result would save it a second time.
  const canGoBack = isEditMode || activeStepperIndex < totalSteps;
  const stepBack = activeStepperIndex > 0 ? onGoToPrevStep : leave;
  // Takes over only where there is a step to return to; on step 0 the handler is off and the arrow
  // leaves the screen.
  useBackPress(canGoBack && activeStepperIndex > 0, onGoToPrevStep);
  useFlowHeader({
    title: isEditMode ? t('myFit.myStyle') : undefined,
    onBack: canGoBack ? stepBack : undefined,
    onClose: leave,
  });
}
