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

/** The products that are being reviewed one after the other, and the ways out of the flow. */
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
    /** A review that is sent again after a failure ends here, even if more products were to follow. */
    endOnProduct,
    endOnOrder,
    /** Follows an accepted review: on to the next product, or back to where the flow began. */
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
 * Closes the flow if its product turns out to be reviewed: the shopper may have gone back to any step, or
 * opened a page above it, while her review was being sent.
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
    // Only for a review from earlier, which may be found out late. One just sent is confirmed elsewhere.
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
