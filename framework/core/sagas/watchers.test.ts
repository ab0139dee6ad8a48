/*
 * Checks the watcher policies, the reporting of errors and `awaitBriefly` with small root sagas in
 * a core store. Workers are held at `take(finish)` or a delay so that runs overlap, and the tests
 * then compare what finished, was reported or still counts as loading.
 */
import { delay, fork, put, take } from 'typed-redux-saga';

import { createCoreStore } from '@test/coreStore';

import { patience } from '../constants/patience';
import { selectIsRequestLoading } from '../requests/selectors';
import { metaAction, requestActions } from '../store/actions';
import { awaitBriefly } from './awaitBriefly';
import type { Saga } from './types';
import * as watchers from './watchers';

const start = metaAction<string>('START');
const finish = metaAction('FINISH');
const [ask, answered] = requestActions('ASK');

it.each([
  ['takeEvery', ['a1', 'b1', 'a2']],
  ['takeLatest', ['a2']],
  ['takeLeading', ['a1']],
  ['takeInTurn', ['a1']],
  ['takeLatestPerReducerId', ['b1', 'a2']],
  ['takeLeadingPerReducerId', ['a1', 'b1']],
] as const)('%s finishes %j', async (policy, expected) => {
  const finished: string[] = [];
  const { store } = await createCoreStore({
    *rootSaga() {
      yield* watchers[policy](start, function* ({ payload }) {
        yield* take(finish);
        finished.push(payload);
      });
    },
  });

  // The first letter is the `reducerId`: a1 and a2 share a lane, b1 has its own. So
  // `takeLatestPerReducerId` cancels a1 alone.
  for (const run of ['a1', 'b1', 'a2']) store.dispatch(start(run, { reducerId: run[0] }));
  // Dispatched once. Under `takeInTurn`, b1 starts only when a1 has ended, and its own `take`
  // comes too late for this action.
  store.dispatch(finish());
  expect(finished).toEqual(expected);
});

it.each(['takeLatest', 'takeLeading'] as const)(
  '%s leaves no record loading for which it has no answer',
  async (policy) => {
    const { store } = await createCoreStore({
      *rootSaga() {
        yield* watchers[policy](ask, function* () {
          yield* take(finish);
          yield* put(answered());
        });
      },
    });

    // Both requests fall into one lane but have separate slots. One run is ignored or cancelled,
    // so its slot must be freed without an answer.
    for (const entityId of ['a', 'b']) store.dispatch(ask(undefined, { entityId }));
    store.dispatch(finish());
    expect(selectIsRequestLoading(ask)(store.getState())).toBe(false);
  },
);

it('reports a run that fails, even in a fork, and goes on watching', async () => {
  const finished: string[] = [];
  const { store, reported } = await createCoreStore({
    *rootSaga() {
      yield* watchers.takeEvery(start, function* ({ payload }) {
        // An error in a fork fails the run that forked it, where `reported` catches it before it
        // can reach the watcher's loop.
        yield* fork(() => {
          if (payload === 'broken') throw new Error(payload);
          finished.push(payload);
        });
      });
    },
  });

  store.dispatch(start('broken'));
  store.dispatch(start('sound'));
  expect(reported).toEqual([new Error('broken')]);
  expect(finished).toEqual(['sound']);
});

it('goes on without a slow side answer, which is still taken when it comes', async () => {
  jest.useFakeTimers();
  const seen: unknown[] = [];
  const side = (name: string, duration: number) =>
    function* sideSaga(): Saga<string> {
      yield* delay(duration);
      if (name === 'broken') throw new Error(name);
      return name;
    };
  function* takeLate(name: string): Saga {
    seen.push(`${name} at last`);
  }
  const { store } = await createCoreStore({
    *rootSaga() {
      yield* watchers.takeEvery(start, function* () {
        for (const each of [side('quick', 10), side('broken', 10), side('slow', patience.ms + 10)])
          seen.push(yield* awaitBriefly(each, takeLate));
      });
    },
  });

  store.dispatch(start(''));
  // Long enough for all three: quick ends at 10 ms, broken at 20, slow is given up at 20 +
  // `patience.ms`, and its answer comes 10 ms later.
  await jest.advanceTimersByTimeAsync(2 * patience.ms);
  expect(seen).toEqual(['quick', undefined, undefined, 'slow at last']);
  jest.useRealTimers();
});
