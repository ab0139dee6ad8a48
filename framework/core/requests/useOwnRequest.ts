import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useMemo, useReducer, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '../hooks/useStaticCallback';
import type { EntityId, RequestCreator, RequestMeta } from '../store/actions';
import { clearErrorByActionType } from './actions';
import type { ErrorTexts } from './errorTexts';
import { getRequestKey, getRequestPhase } from './requestKey';
import { awaitOutcome, forgetSending, type Outcome } from './senders';
import { describeError } from './useOnRequestError';
import { isErrorHeld } from './useRequestError';
import { useRequestLoading } from './useRequestLoading';

interface Options<Payload, Result> {
  errorGroup?: string;
  /** `wasCovered`: the shopper was on another screen when the outcome came, and `onSettled` got it there. */
  onSuccess?: (data: Result, entityId: EntityId | null, wasCovered: boolean) => void;
  /** Without it, `errorTexts` holds the error until the next sending, unless `wasCovered`. */
  onError?: (texts: ErrorTexts, entityId: EntityId | null, wasCovered: boolean) => void;
  /**
   * For an outcome that the shopper must hear of even when she has left the screen. It is called as soon as
   * the outcome comes, with its error or its result, and with what was sent. The callbacks above then wait
   * until she is back, if ever.
   */
  onSettled?: (
    error: ErrorTexts | null,
    isAway: boolean,
    sent: Payload,
    result: Result | null,
  ) => void;
}

/** The outcomes of what one component sent, each taken once the component shows the new state. */
function useOutcomes<Payload>(
  take: (outcome: Outcome, wasCovered: boolean) => void,
  settle?: (outcome: Outcome, isAway: boolean, sent: Payload) => void,
) {
  const navigation = useContext(NavigationContext);
  const arrived = useRef<[outcome: Outcome, wasCovered: boolean][]>([]);
  const sendings = useRef(new Set<number>());
  const isGone = useRef(false);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const outlivesScreen = !!settle;
  const isCovered = useStaticCallback(() => outlivesScreen && navigation?.isFocused() === false);
  const tellAtOnce = useStaticCallback((outcome: Outcome, sent: Payload) =>
    settle?.(outcome, isGone.current || isCovered(), sent),
  );

  const takeArrived = useStaticCallback(() => {
    if (!isCovered()) for (const outcome of arrived.current.splice(0)) take(...outcome);
  });
  useEffect(takeArrived);
  useEffect(
    () => (outlivesScreen ? navigation?.addListener('focus', takeArrived) : undefined),
    [navigation, outlivesScreen, takeArrived],
  );
  useEffect(() => {
    const own = sendings.current;
    isGone.current = false;
    return () => {
      isGone.current = true;
      if (!outlivesScreen) own.forEach(forgetSending);
    };
  }, [outlivesScreen]);

  return useCallback(
    (sent: Payload) => {
      const sending = awaitOutcome((outcome) => {
        sendings.current.delete(sending);
        const wasCovered = isCovered();
        tellAtOnce(outcome, sent);
        if (isGone.current) return;
        arrived.current.push([outcome, wasCovered]);
        redraw();
      });
      sendings.current.add(sending);
      return sending;
    },
    [tellAtOnce, isCovered],
  );
}

/**
 * Sends a request and reacts to the outcome of that sending only. Covered screens stay mounted,
 * so a plain listener would also answer the same request sent from elsewhere.
 */
export function useOwnRequest<Payload, Result, Meta extends RequestMeta>(
  request: RequestCreator<Payload, Result, Meta>,
  { errorGroup = '', onSuccess, onError, onSettled }: Options<Payload, Result> = {},
) {
  const dispatch = useDispatch();
  const { loading } = useRequestLoading(request);
  const [error, setError] = useState<unknown>(null);

  function take(outcome: Outcome, wasCovered: boolean) {
    const entityId = outcome.meta?.entityId ?? null;
    if (getRequestPhase(outcome) === 'SUCCESS')
      return onSuccess?.(outcome.payload as Result, entityId, wasCovered);
    const texts = describeError(outcome.payload, errorGroup);
    if (!onError && !wasCovered) setError(outcome.payload);
    // The error has been handled, so the next screen that shows this request's errors must not show it.
    if ((onError || onSettled) && !isErrorHeld(request))
      dispatch(clearErrorByActionType(getRequestKey(request)));
    if (texts) onError?.(texts, entityId, wasCovered);
  }
  const startSending = useOutcomes(
    take,
    onSettled &&
      ((outcome, isAway, sent: Payload) => {
        const hasFailed = getRequestPhase(outcome) === 'FAILURE';
        if (hasFailed && isAway && !isErrorHeld(request))
          dispatch(clearErrorByActionType(getRequestKey(request), outcome.meta?.entityId));
        if (hasFailed) onSettled(describeError(outcome.payload, errorGroup), isAway, sent, null);
        else onSettled(null, isAway, sent, outcome.payload as Result);
      }),
  );

  const send = useCallback(
    (payload: Payload, meta?: Meta) => {
      setError(null);
      dispatch(request(payload, { ...meta, sending: startSending(payload) } as Meta));
    },
    [dispatch, request, startSending],
  );

  const errorTexts = useMemo(() => describeError(error, errorGroup), [error, errorGroup]);
  return { send, loading, errorTexts, clearError: useCallback(() => setError(null), []) };
}
