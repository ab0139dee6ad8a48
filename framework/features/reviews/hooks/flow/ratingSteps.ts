/*
 * Supplies the data and handlers of three review steps: general rating, secondary ratings and
 * questionnaire. The answers live in the store: each choice is dispatched and read back through
 * selectors, and useReviewStep provides the moves between steps. The general rating step also
 * requests the form config and clears all answers when it unmounts, so it has to stay mounted
 * beneath the later steps.
 */
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import {
  fetchSubmitReviewConfigRequest,
  resetSubmitReviewStepsData,
  updateProductReviewQuestionnaire,
  updateProductReviewRating,
  updateProductReviewSecondaryRating,
} from '../../model/actions';
import { findAnswer, type ReviewFormSelectItem } from '../../model/form';
import {
  selectPreparedProductReviewSecondaryRatings,
  selectPreparedSubmitReviewConfig,
  selectSubmitReviewStepsData,
} from '../../model/selectors';
import type { ReviewFormOption } from '../../model/types';
import { useReviewStep } from './useReviewFlow';

export function useReviewGeneralRatingData() {
  const dispatch = useDispatch();
  const { productCode, productImageUrl, goToNextStep } = useReviewStep('reviewGeneralRating');
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')();
  // No rating yet counts as 0, which keeps the next button disabled and reports no unsent input.
  const productRating = useSelector(selectSubmitReviewStepsData).productRating ?? 0;

  useUnsentInput(productRating > 0);

  // Bound to the product code, so the effect below requests the config once per product. It is
  // also returned, so the screen can ask for it again.
  const getSubmitReviewConfig = useCallback(() => {
    dispatch(fetchSubmitReviewConfigRequest({ productCode }));
  }, [dispatch, productCode]);
  useLayoutEffect(getSubmitReviewConfig, [getSubmitReviewConfig]);

  // Drops the answers of all steps: this one lies under the others, so it unmounts however the flow is left.
  // A link can also open another product here.
  useEffect(() => () => void dispatch(resetSubmitReviewStepsData()), [dispatch, productCode]);

  return {
    loading: useRequestLoading(fetchSubmitReviewConfigRequest).loading,
    error: useOnRequestError(fetchSubmitReviewConfigRequest, '').errorTexts,
    getSubmitReviewConfig,
    productImageUrl,
    productRating,
    onChangeProductRating: useStaticCallback(
      (rating: number) => void dispatch(updateProductReviewRating(rating)),
    ),
    isNextButtonDisabled: productRating === 0,
    onNextButtonPress: useStaticCallback(() => {
      sendWriteReviewActionEvent({ actionType: 'ratingSubmit', rating: productRating });
      goToNextStep();
    }),
  };
}

export function useReviewSecondaryRatingData() {
  const dispatch = useDispatch();
  const { productImageUrl, goToNextStep, skip } = useReviewStep('secondaryRating');
  const secondaryRatings = useSelector(selectPreparedProductReviewSecondaryRatings);
  const { secondaryRating: answers } = useSelector(selectSubmitReviewStepsData);
  // The rating lines hold their own choices. A new key draws them anew, without any.
  const [choicesContainerKey, setChoicesContainerKey] = useState(0);

  return {
    productImageUrl,
    secondaryRatingsList: secondaryRatings,
    answers,
    choicesContainerKey,
    handleSelectRatingValue: useStaticCallback((ratingId: string, optionIndex: number) => {
      // The screen reports a position, but the store keeps the option's id: index 2 stores
      // options[2].id. An unknown rating or an index outside the list finds no option, and nothing
      // is stored.
      const option = secondaryRatings.find(({ id }) => id === ratingId)?.options[optionIndex];
      if (option)
        dispatch(updateProductReviewSecondaryRating({ ...answers, [ratingId]: option.id }));
    }),
    onNextButtonPress: useStaticCallback(goToNextStep),
    onSkipButtonPress: useStaticCallback(() => {
      // skip() clears only the stored answers. Without a new key the lines would still show the
      // old choices when the shopper comes back to this step.
      setChoicesContainerKey((key) => key + 1);
      skip('secondaryRating');
    }),
  };
}

export function useReviewQuestionnaireData() {
  const dispatch = useDispatch();
  const { productImageUrl, goToNextStep, skip } = useReviewStep('questionnaire');
  const { personalizedQuestionnaire } = useSelector(selectPreparedSubmitReviewConfig);
  const { questionnaire: selectedAnswers } = useSelector(selectSubmitReviewStepsData);
  const [activeQuestion, setActiveQuestion] = useState<ReviewFormSelectItem>();
  // The question is dropped only once the menu has finished closing, so its options stay visible
  // while it slides away.
  const bottomMenuProps = useBottomMenu({ onCloseEnd: () => setActiveQuestion(undefined) });

  return {
    productImageUrl,
    personalizedQuestionnaire,
    selectedAnswers,
    activeQuestion,
    setActiveQuestion,
    questionSelectorData: activeQuestion?.options ?? [],
    selectedAnswerForCurrentQuestion: activeQuestion && findAnswer(activeQuestion, selectedAnswers),
    bottomMenuProps,
    onSelectQuestionAnswer: useStaticCallback((option: ReviewFormOption) => {
      // A choice can arrive after the question was cleared; there is then no id to store it under.
      if (!activeQuestion) return;
      // Copies the earlier answers and sets one key, so answering a question again replaces only
      // its own answer.
      dispatch(
        updateProductReviewQuestionnaire({ ...selectedAnswers, [activeQuestion.id]: option.id }),
      );
      // Closing also leads to onCloseEnd above, which clears the active question.
      bottomMenuProps.close();
    }),
    onNextButtonPress: useStaticCallback(goToNextStep),
    onSkipButtonPress: useStaticCallback(() => skip('questionnaire')),
  };
}
