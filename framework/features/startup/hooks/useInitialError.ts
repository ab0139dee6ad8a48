/*
 * Supplies the initial error screen with its error, its retry callback and one loading flag for
 * start and reload.
 */
import { useRouteParams } from '@framework/core/navigation/hooks';

import { useStartUpRequest } from './useStartUpRequest';

export function useInitialError() {
  const { onTryAgain } = useRouteParams('initialErrorScreen');
  const { error, isStarting, isReloading } = useStartUpRequest();
  return { loading: isStarting || isReloading, error, onTryAgain };
}
