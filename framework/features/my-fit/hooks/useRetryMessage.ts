/*
 * Turns the outcome of a request into a snackbar: a success passes silently, and a failure shows
 * an error with a button that tries again.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

/** An `onSettled` that offers to try again after a failure, on whichever screen the shopper is by then. */
export function useRetryMessage<Sent>({ show }: SnackbarController, retry: (sent: Sent) => void) {
  const { t } = useLocale();
  const retryNow = useStaticCallback(retry);
  return (error: ErrorTexts | null, isAway: boolean, sent: Sent): void => {
    if (!error) return;
    // The screen's own snackbar serves while the shopper is still there; once she is away,
    // tellAnywhere takes the message.
    (isAway ? tellAnywhere : show)(
      failure(t('error_view.other_errors_title'), {
        description: t('error_view.other_errors_text'),
        actionName: t('error_view.try_again'),
        // Hands back the very value that was sent, so a retry can repeat that request without
        // looking it up again.
        onActionPress: () => retryNow(sent),
      }),
    );
  };
}
