import { isAction, type Middleware } from '@reduxjs/toolkit';

import type { MetaAction } from '../store/actions';
import { getRequestPhase } from './requestKey';

export type Outcome = MetaAction<unknown>;

const waiting = new Map<number, (outcome: Outcome) => void>();
let lastSending = 0;

/** Gives the number that a request must carry for its outcome to reach `listener`. */
export function awaitOutcome(listener: (outcome: Outcome) => void): number {
  lastSending += 1;
  waiting.set(lastSending, listener);
  return lastSending;
}

export const forgetSending = (sending: number) => void waiting.delete(sending);

function isOutcome(action: unknown): action is Outcome {
  const phase = isAction(action) && getRequestPhase(action);
  return phase === 'SUCCESS' || phase === 'FAILURE';
}

/** Tells each sender the outcome of its own request, once the store holds it. */
export const outcomesMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isOutcome(action) && action.meta?.sending !== undefined) {
    const tell = waiting.get(action.meta.sending);
    waiting.delete(action.meta.sending);
    tell?.(action);
  }
  return result;
};
