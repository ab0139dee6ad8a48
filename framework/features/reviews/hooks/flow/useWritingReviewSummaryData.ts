import { useFormik } from 'formik';
import { useDispatch, useSelector } from 'react-redux';
import { object } from 'yup';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { updateProductReviewSummary } from '../../model/actions';
import { selectPreparedSubmitReviewConfig } from '../../model/selectors';
import { useLengthRule } from './useLengthRule';
import { useReviewStep } from './useReviewFlow';

export function useWritingReviewSummaryData() {
  const dispatch = useDispatch();
  const { productImageUrl, goToNextStep } = useReviewStep('writingReviewSummary');
  const { review } = useSelector(selectPreparedSubmitReviewConfig);
  const ruleFor = useLengthRule();

  const form = useFormik({
    initialValues: { summary: '', body: '' },
    validationSchema: object({ summary: ruleFor(review.title), body: ruleFor(review.text) }),
    onSubmit({ summary, body }) {
      dispatch(updateProductReviewSummary({ summary: summary.trim(), body: body.trim() }));
      goToNextStep();
    },
  });
  const { summary, body } = form.values;

  return {
    form,
    productImageUrl,
    reviewConfig: review,
    isNextButtonDisabled: !summary.trim() || !body.trim() || !form.isValid,
    onNextButtonPress: useStaticCallback(() => void form.submitForm()),
  };
}
