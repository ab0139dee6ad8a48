import type { Action } from '@reduxjs/toolkit';
import type { MulticastChannel, Task } from 'redux-saga';
import * as effects from 'typed-redux-saga';

import type { RequestMeta } from '../store/actions';
import type { Saga } from './types';

interface Creator {
  (...args: never[]): Action;
  type: string;
}

type Pattern<C extends Creator> = C | readonly C[];
type Worker<C extends Creator> = (action: ReturnType<C>) => unknown;

/** An error that escapes `worker`, or a task forked by it, is reported and ends that run only. */
export function guarded<Args extends unknown[]>(worker: (...args: Args) => unknown) {
  return function* guardedRun(...args: Args): Saga {
    try {
      yield* effects.call(() => worker(...args));
    } catch (error) {
      const reportError = yield* effects.getContext<(error: unknown) => void>('reportError');
      reportError(error);
    }
  };
}

function matcher<C extends Creator>(pattern: Pattern<C>) {
  const creators: readonly Creator[] = typeof pattern === 'function' ? [pattern] : pattern;
  const types = new Set(creators.map((creator) => creator.type));
  return (action: Action): action is ReturnType<C> => types.has(action.type);
}

type Policy = 'every' | 'latest' | 'leading';

const reducerIdOf = (action: Action & { meta?: RequestMeta }) => action.meta?.reducerId;

function watcher(policy: Policy, laneOf: (action: Action) => unknown = () => null) {
  return function* watch<C extends Creator>(pattern: Pattern<C>, worker: Worker<C>): Saga<Task> {
    const matches = matcher(pattern);
    const run = guarded(worker);
    const lanes = new Map<unknown, Task>();

    return yield* effects.fork(function* () {
      for (;;) {
        const action = yield* effects.take<ReturnType<C>>(matches);
        const lane = laneOf(action);
        const previous = lanes.get(lane);
        if (previous?.isRunning()) {
          if (policy === 'leading') continue;
          if (policy === 'latest') yield* effects.cancel(previous);
        }
        lanes.set(lane, yield* effects.fork(run, action));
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

/** As above, but runs for different `meta.reducerId`s leave each other alone. */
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
