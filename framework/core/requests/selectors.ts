/*
 * A request counts as loading while one of its slots is true, whichever entity that is; without an
 * entry it is not loading.
 */
import type { RootState } from '../registry';
import { getRequestKey, type RequestRef } from './requestKey';

export function selectIsRequestLoading(request: RequestRef) {
  const key = getRequestKey(request);
  return (state: RootState) => Object.values(state.loading[key] ?? {}).includes(true);
}
