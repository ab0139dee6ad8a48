import { hasErrorCode } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

export const isLocationRefused = (error: unknown) =>
  hasErrorCode(error, 'ERROR_LOCATION_PERMISSION_DENIED');

/** Says nothing of a refused permission: the shopper knows, or an alert has just reminded her. */
export function tellLostPosition({ originalError, text }: ErrorTexts): void {
  if (!isLocationRefused(originalError)) tellAnywhere(failure(text));
}
