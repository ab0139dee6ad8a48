import type { RequestRef } from '@framework/core/requests/requestKey';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

export function useCardErrorMessage(request: RequestRef, { show }: SnackbarController) {
  useOnRequestError(request, 'creditCard', ({ text }) =>
    show({ type: 'negative', iconName: 'Error', title: text }),
  );
}
