import { useCallback, useEffect, useMemo, useReducer, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import type { EntityId, RequestCreator, RequestMeta } from '../store/actions';
import { clearErrorByActionType } from './actions';
import type { ErrorTexts } from './errorTexts';
import { getRequestKey, getRequestPhase } from './requestKey';
import { awaitOutcome, forgetSending, type Outcome } from './senders';
import { describeError } from './useOnRequestError';
import { isErrorHeld } from './useRequestError';
import { useRequestLoading } from './useRequestLoading';

interface Options<Result> {
  errorGroup?: string;
  onSuccess?: (data: Result, entityId: EntityId | null) => void;
  /** Without it, `errorTexts` stands until the next sending. */
  onError?: (texts: ErrorTexts, entityId: EntityId | null) => void;
}

/** The outcomes of what one component sent, each taken once the component shows the new state. */
function useOutcomes(take: (outcome: Outcome) => void) {
  const arrived = useRef<Outcome[]>([]);
  const sendings = useRef(new Set<number>());
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    for (const outcome of arrived.current.splice(0)) take(outcome);
  });
  useEffect(() => {
    const own = sendings.current;
    return () => own.forEach(forgetSending);
  }, []);

  return useCallback(() => {
    const sending = awaitOutcome((outcome) => {
      sendings.current.delete(sending);
      arrived.current.push(outcome);
      redraw();
    });
    sendings.current.add(sending);
    return sending;
  }, []);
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
  const { loading } = useRequestLoading(request);
  const [error, setError] = useState<unknown>(null);

  const startSending = useOutcomes((outcome) => {
    const entityId = outcome.meta?.entityId ?? null;
    if (getRequestPhase(outcome) === 'SUCCESS')
      return onSuccess?.(outcome.payload as Result, entityId);
    const texts = describeError(outcome.payload, errorGroup);
    if (!onError || !texts) return setError(outcome.payload);
    // Handled: it must not greet the next screen that shows this request's errors.
    if (!isErrorHeld(request)) dispatch(clearErrorByActionType(getRequestKey(request)));
    onError(texts, entityId);
  });

  const send = useCallback(
    (payload: Payload, meta?: Meta) => {
      setError(null);
      dispatch(request(payload, { ...meta, sending: startSending() } as Meta));
    },
    [dispatch, request, startSending],
  );

  const errorTexts = useMemo(() => describeError(error, errorGroup), [error, errorGroup]);
  return { send, loading, errorTexts };
}
