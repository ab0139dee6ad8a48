/*
 * Sets the header of each My Fit screen through navigation.setOptions, in layout effects so that
 * the header is right before the screen is painted. Two private hooks do the work: one adds an
 * info button on the right, the other a cross and an optional back arrow for flows. The exported
 * hooks choose what the arrow and the cross do on their screen.
 */
import { useLayoutEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

/**
 * onPress is a dependency of the effect, so a caller that passes a new function on each render
 * sets the header again each time.
 */
function useInfoButton(onPress: () => void) {
  const HeaderButton = useAtom('HeaderButton');
  const navigation = useAppNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderButton testID="infoButton" name="Information" onPress={onPress} />,
    });
  }, [HeaderButton, navigation, onPress]);
}

interface FlowHeader {
  title?: string;
  /** Without it there is no arrow. */
  onBack?: () => void;
  onClose: () => void;
}

function useFlowHeader({ title, onBack, onClose }: FlowHeader) {
  const HeaderButton = useAtom('HeaderButton');
  const navigation = useAppNavigation();
  // The effect depends on whether there is an arrow, not on the function behind it.
  const hasArrow = !!onBack;
  // Callers pass new arrow functions on each render. As dependencies those would rerun the effect
  // every time, so the header gets these wrappers instead.
  const back = useStaticCallback(() => onBack?.());
  const close = useStaticCallback(() => onClose());

  useLayoutEffect(() => {
    // Without a title the key is left out, and the screen keeps the title it has.
    navigation.setOptions({
      ...(title && { title }),
      // The function is set even without an arrow; it then returns false, which React draws as
      // nothing.
      headerLeft: () =>
        hasArrow && <HeaderButton testID="headerButton" name="Arrow Left" onPress={back} />,
      headerRight: () => <HeaderButton testID="headerButtonCross" name="Cross" onPress={close} />,
    });
  }, [HeaderButton, navigation, title, hasArrow, back, close]);
}

export function useMyFitNavigationHeader(onInfoPress: () => void): void {
  const navigation = useAppNavigation();
  useInfoButton(onInfoPress);
  // The tab's first screen has no way back, though the tabs themselves have.
  useLayoutEffect(() => navigation.setOptions({ headerLeft: () => null }), [navigation]);
}

export function useEditSizeNavigationHeader(onInfoPress: () => void): void {
  useInfoButton(onInfoPress);
}

export function useBraFitNavigationHeader(): void {
  const navigation = useAppNavigation();
  useFlowHeader({ onClose: () => navigation.goBack() });
}

/**
 * The title comes from the route's parameters, and closing goes to mainMyFit by name instead of
 * one screen back.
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
  useFlowHeader({
    // At index 2 the callback gets 1, the step to show; at index 0 there is no earlier step, so
    // the arrow leaves the screen.
    onBack: () =>
      activeStepperIndex > 0 ? onBackButtonPress?.(activeStepperIndex - 1) : navigation.goBack(),
    // The screen that chose this flow goes too.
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
  // On the first step the arrow leaves the flow, just as the cross does.
  const stepBack = activeStepperIndex > 0 ? onGoToPrevStep : leave;
  useFlowHeader({
    title: isEditMode ? t('myFit.myStyle') : undefined,
    onBack: canGoBack ? stepBack : undefined,
    onClose: leave,
  });
}
