/*
 * Keeps the answers given in the style finder, moves the shopper on after each one and hands the
 * finished style over for saving. Option presses and skips both end in answer, which stores the
 * choices, drops outdated colours and then either saves or goes to the next step. Colours are held
 * apart from the other choices and join them in onGetMyStylePress. The saving and the result come
 * from useStyleResult, whose remaining values are passed through to the caller.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { useLocale } from '@framework/services/hooks';

import { fetchMyFitStyleFacetsRequest } from '../../model/actions';
import {
  selectMyFitStyles,
  selectMyFitStylesByLanguage,
  selectMyFitStyleSelectionData,
  selectMyFitStylesFacetConfiguration,
} from '../../model/selectors';
import {
  prepareFirstStepEditStyleData,
  prepareMyStylesAnalyticsData,
  prepareMyStylesOptions,
  prepareMyStylesSaveData,
  withDependentImages,
} from '../../model/styles';
import type { StyleOption, StyleSelection } from '../../model/types';
import { useStyleResult } from './useStyleResult';

interface FinderOptions {
  activeStepperIndex: number;
  totalSteps: number;
  onGoToNextStep: () => void;
  /** Opens the result from any step: the shopper may have gone back while her style was being saved. */
  onGoToResult: () => void;
  /** The saved style that is being edited. */
  styleId?: number;
}

/**
 * Indexed by the stepper position, so a choice made at position 2 or later finds undefined here
 * and sends no event.
 */
const CHOICE_EVENTS = ['e_myfit_choose_bratype', 'e_myfit_choose_lining'] as const;

export function useFindMyStyleData({
  activeStepperIndex: position,
  totalSteps,
  onGoToNextStep,
  onGoToResult,
  styleId,
}: FinderOptions) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const steps = useSelector(selectMyFitStyleSelectionData);
  const facetIds = useSelector(selectMyFitStylesFacetConfiguration);
  const englishStyles = useSelector(selectMyFitStyles).en;
  const edited = useSelector(selectMyFitStylesByLanguage)?.find(
    ({ style_id }) => style_id === styleId,
  );
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const { sendClickChooseStyleEvent } = useHook('useFindMyStyleAnalytics')();
  // The initialiser runs on the first render only, so steps or a saved style that arrive later do
  // not change the selection.
  const [selection, setSelection] = useState(() => prepareFirstStepEditStyleData(t, steps, edited));
  const [activeColors, setColors] = useState<number[]>([]);
  const { save, isSaving, ...result } = useStyleResult({
    styleId,
    onSaved: onGoToResult,
    retry: onGetMyStylePress,
  });

  // Only the colour step waits for the swatches and shows their failure.
  const isColourStep = steps[position]?.type === 'color';
  const swatches = useRequestLoading(fetchMyFitStyleFacetsRequest);
  const { errorTexts } = useOnRequestError(fetchMyFitStyleFacetsRequest, '');
  // The choices come in as an argument because a selection set in the same press is not visible
  // until the next render.
  const loadSwatches = (choices: StyleSelection) =>
    void dispatch(fetchMyFitStyleFacetsRequest(prepareMyStylesOptions(t, choices, facetIds)));

  // Turns the positions back into swatches, in the order they were pressed: [2, 0] sends the third
  // swatch, then the first. A position without a swatch is dropped. As a hoisted function
  // declaration it can be handed to useStyleResult above.
  function onGetMyStylePress(): void {
    const swatches = steps.find(({ type }) => type === 'color')?.stepAttributeOption ?? [];
    save(
      prepareMyStylesSaveData(
        t,
        selection,
        activeColors.flatMap((index) => swatches[index] ?? []),
      ),
    );
  }

  function answer(choices: StyleSelection, event: PlainEventName | undefined, isFinal = false) {
    const style = prepareMyStylesSaveData(t, choices);
    setSelection(choices);
    // Chosen colours are kept as positions among the swatches, and other choices bring other swatches.
    if (isFinal || !isDeepEqual(choices, selection)) setColors([]);
    // A final answer saves the style built from the choices alone, without colours. The stepper is
    // not moved here, as onSaved opens the result once the save has succeeded.
    if (isFinal) save(style);
    else {
      // The swatches are requested one step ahead, with the new choices, and the step opens
      // without waiting for them.
      if (steps[position + 1]?.type === 'color') loadSwatches(choices);
      onGoToNextStep();
    }
    if (event)
      sendClickChooseStyleEvent(
        event,
        prepareMyStylesAnalyticsData(style, englishStyles ?? [], styleId),
      );
  }

  return {
    ...result,
    isLoading: (isColourStep && swatches.loading) || isSaving,
    errorTexts: isColourStep ? errorTexts : null,
    onTryAgainPress: () => loadSwatches(selection),
    myStyleConfiguration: steps.map((step) => withDependentImages(step, selection)),
    savedStyles: styleId === undefined ? {} : selection,
    activeColors,
    onGetMyStylePress,
    onSelectOptionPress: (field: string, option: StyleOption) =>
      answer({ ...selection, [field]: option }, CHOICE_EVENTS[position]),
    onSkipOptionPress: (field: string) => {
      // The field is taken out altogether, so a choice made earlier in this step does not survive
      // going back and skipping it.
      const { [field]: _skipped, ...others } = selection;
      // Skipping the last step ends the finder: with 4 steps, a skip at position 3 saves at once.
      answer(
        others,
        position === 1 ? 'e_myfit_choose_lininng_not_sure' : undefined,
        position === totalSteps - 1,
      );
    },
    setActiveColors: (index: number) => {
      // A second press on the same swatch takes it out again: [1, 3] becomes [3] after pressing 1.
      setColors((active) =>
        active.includes(index) ? active.filter((other) => other !== index) : [...active, index],
      );
      sendMyFitClickEvent('e_myfit_choose_colour', { button_name: 'attributeSelector' });
    },
  };
}
