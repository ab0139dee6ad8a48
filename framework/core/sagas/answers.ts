import { isAction } from '@reduxjs/toolkit';
import type { EffectMiddleware } from 'redux-saga';
import { getContext, put } from 'typed-redux-saga';

import { getRequestKey, getRequestPhase, type RequestRef } from '../requests/requestKey';
import { isRecord } from '../utils/isRecord';

/** The name under which a run's context holds the action that began it. */
export const RUN_REQUEST = 'request';

const answers = new WeakSet<RequestRef>();

function outcomeOf(effect: unknown): RequestRef | undefined {
  if (!isRecord(effect) || effect.type !== 'PUT' || !isRecord(effect.payload)) return undefined;
  const { action, channel } = effect.payload;
  if (channel || !isAction(action) || answers.has(action)) return undefined;
  const phase = getRequestPhase(action);
  return phase === 'SUCCESS' || phase === 'FAILURE' ? action : undefined;
}

const baseOf = ({ type }: RequestRef) => getRequestKey({ type });

function* answer(outcome: RequestRef) {
  const request = yield* getContext<RequestRef | undefined>(RUN_REQUEST);
  const isItsOutcome = request?.meta && baseOf(request) === baseOf(outcome);
  const action = isItsOutcome
    ? { ...outcome, meta: { ...request.meta, ...outcome.meta } }
    : outcome;
  answers.add(action);
  return yield* put(action);
}

/** Gives each outcome the `meta` of the request that it answers, whichever saga puts it. */
export const answerWithMeta: EffectMiddleware = (next) => (effect: unknown) => {
  const outcome = outcomeOf(effect);
  // Run as part of the saga that puts the outcome: only there can `answer` read the run's context.
  next(outcome ? answer(outcome) : effect);
};
