import { useRef } from 'react';

import { hasErrorCode, RequestError } from '@framework/core/errors/RequestError';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { submitProductReviewRequest } from '../../model/actions';
import type { ReviewMessage } from '../../model/routes';
import type { SubmitProductReviewPayload } from '../../model/types';

interface Outcomes {
  /** `isTold`: the shopper has seen the outcome already, on another screen. */
  onSuccess: (isTold: boolean) => void;
  onFailure: (error: unknown, message: ReviewMessage, isTold: boolean) => void;
}

function reasonOf(error: unknown) {
  if (error instanceof RequestError) return error.error_code ?? '';
  return error instanceof Error ? error.message : '';
}

export const isNicknameTaken = (error: unknown) =>
  hasErrorCode(error, 'ERROR_FORM_DUPLICATE', 'ERROR_FORM_DUPLICATE_NICKNAME');

/** Sends a review. Only the step that sent it reacts to the outcome, though the steps below stay mounted. */
export function useSubmission({ onSuccess, onFailure }: Outcomes) {
  const { t } = useLocale();
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')();
  const { getSuccessReviewSnackBarProps } = useHook('useSuccessReviewData')();
  const sent = useRef<SubmitProductReviewPayload>(null);
  const isSender = useRef(false);
  const describe = (error: unknown): ReviewMessage =>
    failure(t('productReview.submitReview.errorText'), {
      testID: 'submitReview',
      description: isNicknameTaken(error)
        ? t('productReview.submitReview.duplicateNicknameErrorTitle')
        : undefined,
    });

  const { send, loading } = useOwnRequest(submitProductReviewRequest, {
    onSuccess: (_data, _id, isTold) => onSuccess(isTold),
    onError: ({ originalError }, _id, isTold) =>
      onFailure(originalError, describe(originalError), isTold),
    onSettled(error, isAway) {
      isSender.current = !error;
      const reason = error && reasonOf(error.originalError);
      sendWriteReviewActionEvent(
        reason === null ? 'submitSuccess' : { actionType: 'submitFailure', reason },
      );
      if (!isAway) return;
      if (!error) tellAnywhere(getSuccessReviewSnackBarProps());
      else
        tellAnywhere({
          ...describe(error.originalError),
          ...(!isNicknameTaken(error.originalError) && retry),
        });
    },
  });

  function submit(payload: SubmitProductReviewPayload): void {
    sent.current = payload;
    isSender.current = true;
    sendWriteReviewActionEvent('submit');
    send(payload);
  }

  // The steps have dropped the review's texts by now, so the message itself offers to send them again.
  const retry = {
    actionName: t('productReview.submitReview.retry'),
    onActionPress: () => {
      if (sent.current) submit(sent.current);
    },
  };

  /** `isSender`: whether a review was sent from here and has not failed. */
  return { submit, isLoading: loading, isSender: () => isSender.current };
}
