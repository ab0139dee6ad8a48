/*
 * Tells whether the error texts held for the benefits request are ones that the menu model counts
 * as API downtime.
 */
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { fetchBenefitsRequest } from '@framework/features/plendor/model/actions';

import { isApiDowntimeError } from '../model/menu';

export function useIsLoyaltyDowntime(): boolean {
  return isApiDowntimeError(useOnRequestError(fetchBenefitsRequest, '').errorTexts);
}
