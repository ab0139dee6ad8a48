/*
 * Shows the text of a failed request in the caller's snackbar, listening under the `creditCard`
 * error group for whichever request is passed in.
 */
import type { RequestRef } from '@framework/core/requests/requestKey';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

export function useCardErrorMessage(request: RequestRef, { show }: SnackbarController) {
  useOnRequestError(request, 'creditCard', ({ text }) => show(failure(text)));
}
