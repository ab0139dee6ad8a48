/*
 * Drives the two screens shown after a review was sent: the failure screen, which sends the saved
 * payload again, and the success screen, which offers the next product. Both leave through the
 * exits of useReviewFlow. A repeated review that is accepted ends on the product page, and running
 * out of products ends on the order.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useWayBack } from '@framework/core/navigation/useWayBack';
import { useHook } from '@framework/core/registry';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';

import { toFirstReviewStep } from '../../model/routes';
import { useReviewFlow } from './useReviewFlow';
import { isNicknameTaken, useSubmission } from './useSubmission';

export function useReviewSubmissionFailureData({ show }: SnackbarController) {
  const navigation = useAppNavigation();
  const { message, requestPayload } = useRouteParams('reviewSubmissionFailure');
  const { close, endOnProduct } = useReviewFlow();
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')();
  const { submit, isLoading } = useSubmission({
    onSuccess: endOnProduct,
    onFailure(error, failure, isTold) {
      // Sending it again would not help: another nickname is chosen in the step below.
      const isTaken = isNicknameTaken(error);
      if (isTaken) navigation.goBack();
      // Says nothing if the shopper was already told. After goBack this screen is gone along with
      // its own snackbar, so the nickname message has to go through tellAnywhere.
      if (!isTold) (isTaken ? tellAnywhere : show)(failure);
    },
  });

  useEffect(() => show(message), [message, show]);

  return {
    isLoading,
    onRetryPress: useStaticCallback(() => submit(requestPayload)),
    onCancelPress: useStaticCallback(() => {
      sendWriteReviewActionEvent('close');
      close();
    }),
  };
}

export function useReviewListSubmissionSuccessData() {
  const navigation = useAppNavigation();
  const { params, close, endOnOrder } = useReviewFlow();
  useWayBack(useStaticCallback(close));
  // The product on offer, starting after the one just reviewed. With three products and index 0
  // reviewed, 1 is offered first; a skip offers 2, and the next skip ends on the order because 2 +
  // 1 is not below 3.
  const [currentProductIndex, offer] = useState(params.currentReviewingProductIndex + 1);
  const { sendWriteReviewEvent } = useHook('useWriteReviewEventHandler')(params);
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')({
    currentProductIndex,
  });
  const nextProductData = params.productsToReview[currentProductIndex];

  return {
    nextProductData,
    currentProductIndex,
    onProceedPress: useStaticCallback(() => {
      sendWriteReviewEvent(nextProductData?.productCode ?? '');
      const run = toFirstReviewStep({
        ...params,
        currentReviewingProductIndex: currentProductIndex,
      });
      // Replaces the whole flow in the parent navigator, so the next product starts with fresh
      // steps and going back does not lead into the finished ones.
      navigation.getParent()?.dispatch(StackActions.replace('submitReview', run));
    }),
    onSkipPress() {
      sendWriteReviewActionEvent('stepSkip');
      if (currentProductIndex + 1 < params.productsToReview.length) offer(currentProductIndex + 1);
      else endOnOrder();
    },
  };
}
