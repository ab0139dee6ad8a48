import { call, delay, fork, put, take } from 'typed-redux-saga';

import { createCoreStore } from '@test/coreStore';

import { metaAction } from '../store/actions';
import { PATIENCE_MS } from '../constants/patience';
import { awaitBriefly } from './awaitBriefly';
import * as watchers from './watchers';

const start = metaAction<string>('START');
const finish = metaAction('FINISH');

it.each([
  ['takeEvery', ['a1', 'b1', 'a2']],
  ['takeLatest', ['a2']],
  ['takeLeading', ['a1']],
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

  for (const run of ['a1', 'b1', 'a2']) store.dispatch(start(run, { reducerId: run[0] }));
  store.dispatch(finish());
  expect(finished).toEqual(expected);
});

it('reports a run that fails, even in a fork, and goes on watching', async () => {
  const finished: string[] = [];
  const { store, reported } = await createCoreStore({
    *rootSaga() {
      yield* watchers.takeEvery(start, function* ({ payload }) {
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
    function* sideSaga() {
      yield* delay(duration);
      seen.push(`${name} came`);
      return name;
    };
  const { store } = await createCoreStore({
    *rootSaga() {
      yield* watchers.takeEvery(start, function* () {
        seen.push(yield* call(awaitBriefly, side('quick', 10)));
        seen.push(yield* call(awaitBriefly, side('slow', PATIENCE_MS + 10)));
        yield* put(finish());
      });
    },
  });

  store.dispatch(start(''));
  await jest.advanceTimersByTimeAsync(2 * PATIENCE_MS);
  expect(seen).toEqual(['quick came', 'quick', undefined, 'slow came']);
  jest.useRealTimers();
});
