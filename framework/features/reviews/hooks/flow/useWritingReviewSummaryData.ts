/*
 * Runs the step where the shopper writes the review's title and body. The form starts from the
 * texts in the store and copies each change back there, so the store keeps a draft even if the
 * step is never submitted. Submitting stores the texts once more and then opens the next step.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { updateProductReviewSummary } from '../../model/actions';
import {
  selectPreparedSubmitReviewConfig,
  selectSubmitReviewStepsData,
} from '../../model/selectors';
import { useReviewStep } from './useReviewFlow';
import { useStepForm } from './useStepForm';
import { useValidationSchema } from './useValidationSchema';

export function useWritingReviewSummaryData() {
  const dispatch = useDispatch();
  const { productImageUrl, goToNextStep } = useReviewStep('writingReviewSummary');
  const { review } = useSelector(selectPreparedSubmitReviewConfig);
  const validationSchema = useValidationSchema({ summary: review.title, body: review.text });

  const { reviewSummary } = useSelector(selectSubmitReviewStepsData);
  const form = useStepForm({
    initialValues: reviewSummary,
    validationSchema,
    onSubmit(texts) {
      dispatch(updateProductReviewSummary(texts));
      goToNextStep();
    },
  });
  const { summary, body } = form.values;
  // Depends on the two strings rather than on form.values, so a new values object with the same
  // texts causes no dispatch.
  useEffect(() => {
    dispatch(updateProductReviewSummary({ summary, body }));
  }, [dispatch, summary, body]);

  // The schema counts blanks, so a title of spaces alone could meet its minimum length; the trim
  // checks keep the button disabled for it.
  return {
    form,
    productImageUrl,
    reviewConfig: review,
    isNextButtonDisabled: !summary.trim() || !body.trim() || !form.isValid,
    onNextButtonPress: useStaticCallback(() => void form.submitForm()),
  };
}
