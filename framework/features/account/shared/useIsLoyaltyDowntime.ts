import { useOnRequestError } from '@framework/core/requests/useOnRequestError';

import { isApiDowntimeError } from '../model/menu';

export function useIsLoyaltyDowntime(): boolean {
  return isApiDowntimeError(useOnRequestError({ type: 'FETCH_BENEFITS_REQUEST' }, '').errorTexts);
}
