/*
 * Runs the questionnaire that suggests a size from how a worn bra fits. useEvaluateBra calls the
 * hooks for the worn size and the band, hooks, cups and straps questions together, so their
 * answers live in one place and survive moving between steps. The last press on next combines
 * those answers with the available band and cup sizes into a suggestion, which is saved through
 * useSaveSize. On success the results screen opens.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { EVALUATE_BRA_ESSENTIALS_STEPS } from '@framework/core/constants/myFit';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';

import { validateMyFitSizeRequest } from '../../model/actions';
import {
  EVALUATE_BAND_DATA,
  EVALUATE_CUPS_FIT_DATA,
  EVALUATE_HOOKS_DATA,
  EVALUATE_STRAPS_FEEL_DATA,
  prepareMyFitEvaluateMyBraPartsStepData,
  prepareMyFitEvaluateMyBraSize,
  type EvaluateBraValues,
  type EvaluationAnswer,
} from '../../model/evaluation';
import {
  selectMyFitEvaluateImageUriPath,
  selectMyFitSizeAllBandSizes,
  selectMyFitSizeAllCupSizes,
} from '../../model/selectors';
import { useOpenSizeResult, useSaveSize } from './useSaveSize';

/**
 * Starts on the first answer, unlike the questions built on useAnswer. The dynamic content's
 * loading, error and retry values are renamed so they don't clash with those of the whole
 * questionnaire.
 */
export function useEvaluateBand({
  myFitEvaluateBandData,
}: {
  myFitEvaluateBandData: typeof EVALUATE_BAND_DATA;
}) {
  const { t } = useLocale();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const { isLoading, errorTexts, onTryAgainPress, ...blocks } = useHook(
    'useEvaluateBandDynamicBlockData',
  )();

  return {
    ...blocks,
    listItems: myFitEvaluateBandData.map(({ id, text }, index) => ({
      id,
      text: t(text),
      selected: index === selectedIndex,
    })),
    onListItemPress: (index: number) => setSelectedIndex(index),
    selectedBandsId: myFitEvaluateBandData[selectedIndex]?.id ?? '',
    isEvaluateBandLoading: isLoading,
    evaluateBandErrorTexts: errorTexts,
    evaluateBandOnTryAgainPress: onTryAgainPress,
  };
}

/** Starts on the middle answer. */
function useAnswer<Answer extends { id: string }>(answers: Answer[]) {
  const [selectedIndex, setSelectedIndex] = useState(1);
  const myFitEvaluateData = prepareMyFitEvaluateMyBraPartsStepData(
    answers,
    useSelector(selectMyFitEvaluateImageUriPath),
  );
  const step = {
    selectedIndex,
    myFitEvaluateData,
    onSelectPress: (index: number) => setSelectedIndex(index),
  };
  // The id is returned apart from the step so that each caller can publish it under its own name.
  // An index without an answer gives an empty id.
  return [step, answers[selectedIndex]?.id ?? ''] as const;
}

/**
 * The first element of the tuple, which is the step without the answer's id.
 */
export type AnswerStep = ReturnType<typeof useAnswer<EvaluationAnswer>>[0];

export function useEvaluateMyBraHooks({
  myFitEvaluateHooksData,
}: {
  myFitEvaluateHooksData: EvaluationAnswer[];
}) {
  // The distinct name matters: useEvaluateBra spreads several of these results into one object,
  // where selectedIndex, myFitEvaluateData and onSelectPress overwrite each other and only the
  // named ids stay apart.
  const [step, selectedHooksId] = useAnswer(myFitEvaluateHooksData);
  return { ...step, selectedHooksId };
}

export function useEvaluateMyBraCupsFit({
  myFitEvaluateCupsFitData,
}: {
  myFitEvaluateCupsFitData: EvaluationAnswer[];
}) {
  const [step, selectedCupsId] = useAnswer(myFitEvaluateCupsFitData);
  return { ...step, selectedCupsId };
}

export function useEvaluateMyBraStrapsFeel({
  myFitEvaluateStrapsFeelData,
}: {
  myFitEvaluateStrapsFeelData: { id: string }[];
}) {
  const [step, selectedStrapsId] = useAnswer(myFitEvaluateStrapsFeelData);
  return { ...step, selectedStrapsId };
}

/** The only step whose question is on the content page. */
const BAND_STEP = 2;

export function useEvaluateBra({ evaluateBraValues }: { evaluateBraValues: EvaluateBraValues }) {
  const { sendEvaluateStepperEvent } = useHook('useMyFitAnalytics')();
  // No sendNextStepEvent is passed, because onNextPress below sends its own event. Passing one as
  // well would report each move twice.
  const stepper = useHook('useMyFitSizeStepper')({ stepsCount: EVALUATE_BRA_ESSENTIALS_STEPS });
  const worn = useHook('useEvaluateBraSizeSelect')();
  const band = useHook('useEvaluateBand')({ myFitEvaluateBandData: EVALUATE_BAND_DATA });
  const hooks = useHook('useEvaluateMyBraHooks')({ myFitEvaluateHooksData: EVALUATE_HOOKS_DATA });
  const cups = useHook('useEvaluateMyBraCupsFit')({
    myFitEvaluateCupsFitData: EVALUATE_CUPS_FIT_DATA,
  });
  const straps = useHook('useEvaluateMyBraStrapsFeel')({
    myFitEvaluateStrapsFeelData: EVALUATE_STRAPS_FEEL_DATA,
  });
  const bandSizes = useSelector(selectMyFitSizeAllBandSizes);
  const cupSizes = useSelector(selectMyFitSizeAllCupSizes);
  // saveSuggestion can be used before its position in the code because function declarations are
  // hoisted. A retry builds the suggestion again from the answers of the render it was created in.
  const { save, ...saving } = useSaveSize({
    onSaved: useOpenSizeResult('evaluateMyBra'),
    retry: saveSuggestion,
  });

  // The spread order decides only the fields that share a name. The ids of the answers and the
  // worn size have names of their own, so they all reach the calculation.
  function saveSuggestion(): void {
    save(
      prepareMyFitEvaluateMyBraSize({
        ...worn,
        ...band,
        ...hooks,
        ...cups,
        ...straps,
        bandSizes,
        cupSizes,
        evaluateBraValues,
      }),
    );
  }

  // Band content errors are passed on only while the band step is active, so a content page that
  // failed to load does not disturb the other questions.
  return {
    ...stepper,
    ...worn,
    ...saving,
    evaluateBand: band,
    evaluateMyBraHooksData: hooks,
    evaluateMyBraCupsFitData: cups,
    isEvaluateBandLoading: band.isEvaluateBandLoading,
    evaluateBandErrorTexts:
      stepper.activeStepperIndex === BAND_STEP ? band.evaluateBandErrorTexts : null,
    isSizeStockValidationInProgress: useBriefly(
      useRequestLoading(validateMyFitSizeRequest).loading,
    ),
    onTryAgainPress: band.evaluateBandOnTryAgainPress,
    // The event carries the step being left, not the one being entered. With 5 steps, next on
    // index 3 moves to 4, and next on index 4 saves. The index does not move during that save, so
    // after a failure the shopper is still on the last question and can try again.
    onNextPress: () => {
      const next = stepper.activeStepperIndex + 1;
      sendEvaluateStepperEvent(stepper.activeStepperIndex);
      if (next === EVALUATE_BRA_ESSENTIALS_STEPS) saveSuggestion();
      else stepper.changeStepperIndex(next);
    },
  };
}
