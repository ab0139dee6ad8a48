/*
 * Holds the parts around the size questions: the step counter, the lists of fitting conditions,
 * the content blocks placed around a question and the choice between the two ways to find a size.
 * The stepper only keeps an index and leaves it to its callers when to move on. The content blocks
 * come from a configurable page, requested when the hook mounts and split into a header and a
 * footer.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import {
  evaluateBandScreenSettings,
  findBraSizeScreenSettings,
} from '@framework/core/constants/content';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';

export function useMyFitSizeStepper({
  stepsCount,
  sendNextStepEvent,
}: {
  stepsCount: number;
  sendNextStepEvent?: (step: number) => void;
}) {
  const [activeStepperIndex, setActiveStepperIndex] = useState(0);
  return {
    activeStepperIndex,
    // A step beyond stepsCount is ignored without an event. Otherwise the optional event receives
    // the new step, not the one being left.
    changeStepperIndex: (step: number) => {
      if (step > stepsCount) return;
      setActiveStepperIndex(step);
      sendNextStepEvent?.(step);
    },
  };
}

export interface FittingCondition {
  title: string;
  subtitle: string;
  icon: IconName;
}

/**
 * Each name becomes two translation keys, so mirror in the first group reads
 * 'findMySize.fittingConditions.mirrorTitle' and the matching Subtitle. The rows appear in the
 * order the icons are written, and renaming a key here needs the same change in the translations.
 */
function useConditions(group: string, icons: Record<string, IconName>): FittingCondition[] {
  const { t } = useLocale();
  return Object.entries(icons).map(([name, icon]) => ({
    icon,
    title: t(`${group}.${name}Title`),
    subtitle: t(`${group}.${name}Subtitle`),
  }));
}

export function usePrepareFittingProps() {
  return useConditions('findMySize.fittingConditions', {
    measuringTape: 'Measure',
    unpaddedBraWithWire: 'My Fit',
    mirror: 'Mirror',
  });
}

export function usePrepareEvaluateBraConditionsProps() {
  return useConditions('evaluateMyBra.evaluateConditions', {
    putOnWiredBra: 'My Fit',
    mirror: 'Mirror',
    provideAnswers: 'Message',
  });
}

/** A content page whose first block goes above the step's question, and the others below it. */
function useSurroundingBlocks(settings: typeof findBraSizeScreenSettings) {
  const dispatch = useDispatch();
  const page = useHook('useConfigurablePageData')(settings);
  // The request is dispatched before the first paint. void drops what dispatch returns, because
  // React would take a returned value for a cleanup function. settings must keep its identity
  // between renders, as the two module constants do, or each render would request the page again.
  useLayoutEffect(
    () => void dispatch(fetchConfigurablePageStructureRequest(settings)),
    [dispatch, settings],
  );

  // With no blocks, headerBlock is undefined and footerBlocks is an empty array.
  const [headerBlock, ...footerBlocks] = page.pageBlocks;
  return {
    headerBlock,
    footerBlocks,
    isLoading: useBriefly(!!page.isStructureLoading || !!page.isDataLoading),
    errorTexts: page.errorTexts,
    // Wrapped so that the press event is not handed on as an argument.
    onTryAgainPress: () => page.onTryAgainPress(),
  };
}

export type SurroundingBlocks = Pick<
  ReturnType<typeof useSurroundingBlocks>,
  'headerBlock' | 'footerBlocks'
>;

export function useFindMySizeDynamicBlockData() {
  return useSurroundingBlocks(findBraSizeScreenSettings);
}

export function useEvaluateBandDynamicBlockData() {
  return useSurroundingBlocks(evaluateBandScreenSettings);
}

/**
 * These values double as route names in onNextPress, so they have to match the screens registered
 * in the navigator.
 */
export type BraFitType = 'findMySize' | 'evaluateMyBra';

export function useBraFitScreenLogic() {
  const navigation = useAppNavigation();
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const [activeBraFitType, setType] = useState<BraFitType>('findMySize');

  return {
    activeBraFitType,
    // Only a switch to the evaluation is reported; going back to 'findMySize' changes the state
    // silently.
    setActiveBraFitType: (type: BraFitType) => {
      if (type === 'evaluateMyBra')
        sendMyFitClickEvent('e_myfit_tap_evaluatemybra', { button_name: 'radio' });
      setType(type);
    },
    onNextPress: () => {
      sendMyFitClickEvent('e_myfit_findmystyle', { button_name: 'next' });
      navigation.navigate(activeBraFitType);
    },
  };
}
