import { useCallback, useRef } from 'react';
import { useDispatch } from 'react-redux';

import type { EntityId, RequestCreator, RequestMeta } from '../store/actions';
import type { ErrorTexts } from './errorTexts';
import { useOnRequestError } from './useOnRequestError';
import { useOnRequestSuccess } from './useOnRequestSuccess';
import { useRequestLoading } from './useRequestLoading';

interface Options<Result> {
  errorGroup?: string;
  onSuccess?: (data: Result, entityId: EntityId | null) => void;
  onError?: (texts: ErrorTexts, entityId: EntityId | null) => void;
}

/**
 * Sends a request and reacts to the outcome of that sending only. Covered screens stay mounted,
 * so a plain listener would also answer the same request sent from elsewhere.
 */
export function useOwnRequest<Payload, Result, Meta extends RequestMeta>(
  request: RequestCreator<Payload, Result, Meta>,
  { errorGroup = '', onSuccess, onError }: Options<Result> = {},
) {
  const dispatch = useDispatch();
  const awaited = useRef(new Set<EntityId | null>());
  const { loading } = useRequestLoading(request);

  useOnRequestSuccess(request, (data, entityId) => {
    if (awaited.current.delete(entityId)) onSuccess?.(data, entityId);
  });
  useOnRequestError(request, errorGroup, (texts, entityId) => {
    if (awaited.current.delete(entityId)) onError?.(texts, entityId);
  });

  const send = useCallback(
    (payload: Payload, meta?: Meta) => {
      awaited.current.add(meta?.entityId ?? null);
      dispatch(request(payload, meta));
    },
    [dispatch, request],
  );

  return { send, loading };
}
