import { initializeAppRequest, updateAppDataRequest } from '@framework/core/app/actions';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

/** A failed reload counts as a failed start: either leaves the app without its market's data. */
export function useStartUpRequest() {
  const startUp = useOnRequestError(initializeAppRequest, '');
  const reload = useOnRequestError(updateAppDataRequest, '');
  return {
    error: startUp.errorTexts ?? reload.errorTexts,
    isStarting: useRequestLoading(initializeAppRequest).loading,
    isReloading: useRequestLoading(updateAppDataRequest).loading,
    clearReloadError: reload.clearError,
  };
}
