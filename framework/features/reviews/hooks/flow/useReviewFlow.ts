import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useLocale } from '@framework/services/hooks';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import {
  resetSubmitReviewStepDataByName,
  resetSubmitReviewStepsData,
  submitProductReviewRequest,
} from '../../model/actions';
import type { ReviewStepName } from '../../model/form';
import {
  selectIsProductReviewSubmittedByTheUser,
  selectProductReviewNextStepName,
} from '../../model/selectors';
import type { SubmitReviewStepsData } from '../../model/types';

/** The run that the screen belongs to, and the ways out of it. */
export function useReviewFlow() {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const {
    productsToReview,
    currentReviewingProductIndex = 0,
    orderId,
    orderNumber,
  } = useRouteParams('reviewGeneralRating');
  const { getSuccessReviewSnackBarProps } = useHook('useSuccessReviewData')();
  const product = productsToReview[currentReviewingProductIndex];

  const params = { productsToReview, currentReviewingProductIndex, orderId, orderNumber };

  function close() {
    dispatch(resetSubmitReviewStepsData());
    navigation.getParent()?.goBack();
  }

  function endOnProduct(isTold: boolean) {
    close();
    navigationService.navigate('productDetail', {
      sku: product?.productCode ?? '',
      styleCode: product?.styleCode ?? '',
      category: product?.analyticsMetadata?.categoriesHierarchy ?? '',
      name: product?.analyticsMetadata?.nameInEnglish ?? '',
      snackBarProps: isTold ? undefined : getSuccessReviewSnackBarProps(),
    });
  }

  function endOnOrder(isTold = false) {
    navigationService.navigate('orderDetails', {
      orderNumber: orderId ?? '',
      snackBarProps: isTold ? undefined : getSuccessReviewSnackBarProps(true),
    });
  }

  return {
    params,
    productCode: product?.productCode ?? '',
    productImageUrl: product?.productImageUrl ?? '',
    close,
    /** A retried review ends here also in a run. */
    endOnProduct,
    endOnOrder,
    /** Once a review is accepted: to the next of the run, or to where it began. */
    goOn(isTold: boolean) {
      dispatch(resetSubmitReviewStepsData());
      const isLast = currentReviewingProductIndex === productsToReview.length - 1;
      if (!isLast) navigation.navigate('reviewListSubmissionSuccess', params);
      else if (orderId) endOnOrder(isTold);
      else endOnProduct(isTold);
    },
  };
}

/**
 * She may be at any step again when the review that she sent before going back is accepted, or on a
 * page above it.
 */
export function useLeaveOnceReviewed(isSender = () => false): void {
  const isFocused = useIsFocused();
  const { t } = useLocale();
  const { productCode, close } = useReviewFlow();
  const isJustSent = useRef(false);
  useOnRequestSuccess(submitProductReviewRequest, (_, sentCode) => {
    isJustSent.current ||= sentCode === productCode;
  });
  const isReviewed = useSelector((state: RootState) =>
    selectIsProductReviewSubmittedByTheUser(state, productCode),
  );
  const leave = useStaticCallback(() => {
    if (isSender()) return;
    // One that she reviewed earlier, which may be found out late; of what she has just sent she is told.
    if (!isJustSent.current)
      tellAnywhere(confirmation(t('productReview.submitReview.alreadyReviewed')));
    close();
  });
  useEffect(() => {
    if (isReviewed && isFocused) leave();
  }, [isReviewed, isFocused, leave]);
}

export function useReviewStep(name: ReviewStepName) {
  useLeaveOnceReviewed();
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const { params, productCode, productImageUrl } = useReviewFlow();
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')();
  const nextStep = useSelector((state: RootState) => selectProductReviewNextStepName(state, name));

  function goToNextStep() {
    if (nextStep && navigation.isFocused()) navigation.navigate(nextStep, params);
  }

  function skip(field: keyof SubmitReviewStepsData) {
    sendWriteReviewActionEvent('stepSkip');
    dispatch(resetSubmitReviewStepDataByName(field));
    goToNextStep();
  }

  return { productCode, productImageUrl, goToNextStep, skip };
}
