import { useMemo } from 'react';

import { container } from '../container';
import { useUpdateEffect } from '../hooks/useUpdateEffect';
import type { EntityId } from '../store/actions';
import { getErrorTexts, type ErrorTexts } from './errorTexts';
import type { RequestRef } from './requestKey';
import { useRequestError } from './useRequestError';

const describe = (error: unknown, group: string) =>
  error ? getErrorTexts(error, group, container.get('LocaleService')) : null;

/**
 * A request's error in the words of the translation group's `errors` table. Without `onError` it
 * stays until it is cleared, the request is sent again or the reader unmounts.
 */
export function useOnRequestError(
  request: RequestRef,
  group: string,
  onError?: (texts: ErrorTexts, entityId: EntityId | null) => void,
  clearOnHandle = true,
) {
  const { error, entityId, clearError, getErrorStateByEntityId } = useRequestError(request);
  const errorTexts = useMemo(() => describe(error, group), [error, group]);

  useUpdateEffect(() => {
    if (!errorTexts || !onError) return;
    if (clearOnHandle) clearError(entityId);
    onError(errorTexts, entityId);
  }, [errorTexts, entityId]);

  return useMemo(
    () => ({
      errorTexts,
      clearError,
      getErrorStateByEntityId: (id: EntityId) => {
        const slot = getErrorStateByEntityId(id);
        return { errorTexts: describe(slot.error, group), entityId: slot.entityId };
      },
    }),
    [errorTexts, clearError, getErrorStateByEntityId, group],
  );
}
