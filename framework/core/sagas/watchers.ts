import type { Action } from '@reduxjs/toolkit';
import type { MulticastChannel, Task } from 'redux-saga';
import * as effects from 'typed-redux-saga';

import { abandonRequest } from '../requests/actions';
import { getRequestKey, getRequestPhase, type RequestRef } from '../requests/requestKey';
import type { RequestMeta } from '../store/actions';
import { RUN_REQUEST } from './answers';
import { sessionEnded } from './session';
import type { Saga } from './types';

interface Creator {
  (...args: never[]): Action;
  type: string;
}

type Pattern<C extends Creator> = C | readonly C[];
type Worker<C extends Creator> = (action: ReturnType<C>) => unknown;

/** An error that escapes `worker`, or a task forked by it, is reported and ends that run only. */
export function reported<Args extends unknown[]>(worker: (...args: Args) => unknown) {
  return function* reportedRun(...args: Args): Saga {
    try {
      yield* effects.call(() => worker(...args));
    } catch (error) {
      const reportError = yield* effects.getContext<(error: unknown) => void>('reportError');
      reportError(error);
    }
  };
}

/** As `reported`, but also ends with the session in which it began, and then returns true. */
export function guarded<Args extends unknown[]>(worker: (...args: Args) => unknown) {
  return function* guardedRun(...args: Args): Saga<boolean> {
    const [, end] = yield* effects.race([
      effects.call(reported(worker), ...args),
      effects.take(sessionEnded),
    ]);
    return end !== undefined;
  };
}

interface RunOptions {
  /** For what begins or ends a session, and for payments, whose outcome the shopper must hear of. */
  outlivesSession?: boolean;
}

function answering<A extends Action>(
  worker: (action: A) => unknown,
  { outlivesSession }: RunOptions = {},
) {
  const run = (outlivesSession ? reported : guarded)(function* (action: A, earlier?: Task): Saga {
    if (earlier) yield* effects.join(earlier);
    yield* effects.call(() => worker(action));
  });
  return function* answeringRun(action: A, earlier?: Task): Saga {
    yield* effects.setContext({ [RUN_REQUEST]: action });
    const isCutShort = yield* effects.call(run, action, earlier);
    if (isCutShort && getRequestPhase(action) === 'REQUEST')
      yield* effects.put(abandonRequest(action));
  };
}

function matcher<C extends Creator>(pattern: Pattern<C>) {
  const creators: readonly Creator[] = typeof pattern === 'function' ? [pattern] : pattern;
  const types = new Set(creators.map((creator) => creator.type));
  return (action: Action): action is ReturnType<C> => types.has(action.type);
}

const slotOf = (request: RequestRef) => `${getRequestKey(request)} ${request.meta?.entityId ?? ''}`;

/** An ignored or cancelled request gets no outcome, so its slot is freed, unless the other one uses it. */
function* giveWay(request: Action, other: Action): Saga {
  if (getRequestPhase(request) === 'REQUEST' && slotOf(request) !== slotOf(other))
    yield* effects.put(abandonRequest(request));
}

type Policy = 'every' | 'latest' | 'leading' | 'inTurn';

const reducerIdOf = (action: Action & { meta?: RequestMeta }) => action.meta?.reducerId;
const entityIdOf = (action: Action & { meta?: RequestMeta }) => action.meta?.entityId;

function watcher(policy: Policy, laneOf: (action: Action) => unknown = () => null) {
  return function* watch<C extends Creator>(
    pattern: Pattern<C>,
    worker: Worker<C>,
    options?: RunOptions,
  ): Saga<Task> {
    const matches = matcher(pattern);
    const run = answering(worker, options);
    const lanes = new Map<unknown, { task: Task; action: Action }>();

    return yield* effects.fork(function* () {
      for (;;) {
        const action = yield* effects.take<ReturnType<C>>(matches);
        const lane = laneOf(action);
        // An ended run would keep its answers in memory, and every open screen can have a lane of its own.
        for (const [key, { task }] of lanes) if (!task.isRunning()) lanes.delete(key);
        const previous = lanes.get(lane);
        if (previous) {
          if (policy === 'leading') {
            yield* giveWay(action, previous.action);
            continue;
          }
          if (policy === 'latest') {
            yield* effects.cancel(previous.task);
            yield* giveWay(previous.action, action);
          }
        }
        const earlier = policy === 'inTurn' ? previous?.task : undefined;
        lanes.set(lane, { task: yield* effects.fork(run, action, earlier), action });
      }
    });
  };
}

/** Every action starts a run. */
export const takeEvery = watcher('every');
/** A new action cancels the run before it. */
export const takeLatest = watcher('latest');
/** A new action is ignored while a run is going. */
export const takeLeading = watcher('leading');

/** A new action waits until the runs before it have ended. */
export const takeInTurn = watcher('inTurn');

/** As `takeLatest`, for each `meta.entityId` alone: changes of two records don't cancel each other. */
export const takeLatestPerEntity = watcher('latest', entityIdOf);

/** As `takeLatest`, for each `meta.reducerId` alone. */
export const takeLatestPerReducerId = watcher('latest', reducerIdOf);
export const takeLeadingPerReducerId = watcher('leading', reducerIdOf);

export function* takeEveryMulticast<Message extends string | object>(
  channel: MulticastChannel<Message>,
  worker: (message: Message) => unknown,
): Saga<Task> {
  return yield* effects.fork(function* () {
    for (;;) yield* effects.fork(guarded(worker), yield* effects.take(channel, '*'));
  });
}
