import { useMemo } from 'react';

import { container } from '../container';
import { useUpdateEffect } from '../hooks/useUpdateEffect';
import type { EntityId } from '../store/actions';
import { getErrorTexts, type ErrorTexts } from './errorTexts';
import type { RequestRef } from './requestKey';
import { isErrorHeld, useRequestError } from './useRequestError';

export const describeError = (error: unknown, group: string) =>
  error ? getErrorTexts(error, group, container.get('LocaleService')) : null;

/**
 * A request's error in the words of the translation group's `errors` table. Without `onError` it
 * stays until the request is sent again, another sending succeeds or its last reader unmounts, whoever
 * else handles it.
 */
export function useOnRequestError(
  request: RequestRef,
  group: string,
  onError?: (texts: ErrorTexts, entityId: EntityId | null) => void,
  clearOnHandle = true,
) {
  const { error, entityId, clearError, getErrorStateByEntityId } = useRequestError(
    request,
    !onError,
  );
  const errorTexts = useMemo(() => describeError(error, group), [error, group]);

  useUpdateEffect(() => {
    if (!errorTexts || !onError) return;
    if (clearOnHandle && !isErrorHeld(request)) clearError(entityId);
    onError(errorTexts, entityId);
  }, [errorTexts, entityId]);

  return useMemo(
    () => ({
      errorTexts,
      clearError,
      getErrorStateByEntityId: (id: EntityId) => {
        const slot = getErrorStateByEntityId(id);
        return { errorTexts: describeError(slot.error, group), entityId: slot.entityId };
      },
    }),
    [errorTexts, clearError, getErrorStateByEntityId, group],
  );
}
