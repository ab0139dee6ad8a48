import { RequestError } from '@framework/core/errors/RequestError';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { failure } from '@framework/ui/utils/notices';

import { submitProductReviewRequest } from '../../model/actions';
import type { ReviewMessage } from '../../model/routes';
import type { SubmitProductReviewPayload } from '../../model/types';

interface Outcomes {
  onSuccess: () => void;
  /** `reason` is the gateway's error code, or else the error's message. */
  onFailure: (reason: string, message: ReviewMessage) => void;
}

function reasonOf(error: unknown) {
  if (error instanceof RequestError) return error.error_code ?? '';
  return error instanceof Error ? error.message : '';
}

/** Sends a review. Only the step that sent it answers, though the steps below stay mounted. */
export function useSubmission({ onSuccess, onFailure }: Outcomes) {
  const { t } = useLocale();
  const { sendWriteReviewActionEvent } = useHook('useWriteReviewFlowAnalytics')();

  const { send, loading } = useOwnRequest(submitProductReviewRequest, {
    onSuccess() {
      sendWriteReviewActionEvent('submitSuccess');
      onSuccess();
    },
    onError({ originalError }) {
      const reason = reasonOf(originalError);
      sendWriteReviewActionEvent({ actionType: 'submitFailure', reason });
      onFailure(
        reason,
        failure(t('productReview.submitReview.errorText'), { testID: 'submitReview' }),
      );
    },
  });

  function submit(payload: SubmitProductReviewPayload) {
    sendWriteReviewActionEvent('submit');
    send(payload);
  }

  return { submit, isLoading: loading };
}
