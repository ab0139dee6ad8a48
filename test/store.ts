/*
 * Builds the app's store with a root saga that records actions and runs sagas on request. `run`
 * wraps a test's saga in an action, and its promise settles with the saga's outcome.
 */
import { createAction, type Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { call, takeEvery } from 'typed-redux-saga';

import { initStore } from '@framework/assembly/initStore';
import type { Sagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { servicesReady } from '@framework/services/servicesReady';

const runRequest = createAction<() => Saga>('RUN');

/** The real store over the bound services, without the start-up: a test runs the saga it is about. */
export async function startStore(sagas?: Partial<Sagas>) {
  const actions: Action[] = [];
  function* rootSaga(): Saga {
    // Sees the `RUN` actions as well, so they appear in `actions` too.
    yield* takeEvery('*', (action: Action) => actions.push(action));
    yield* takeEvery(runRequest.match, ({ payload }) => payload());
  }
  const { store, persistor } = initStore({ transformKey: 'test', sagas, extraData: { rootSaga } });
  await servicesReady();
  // A saga started before the stored state is restored could read empty slices.
  await waitFor(() => expect(persistor.getState().bootstrapped).toBe(true), { interval: 1 });

  const run = (saga: () => Saga) =>
    new Promise<void>((resolve, reject) => {
      store.dispatch(
        runRequest(function* () {
          try {
            resolve(yield* call(saga));
          } catch (error) {
            // Caught here because an error that escaped would end the root saga, and later runs
            // would never settle.
            reject(error);
          }
        }),
      );
    });
  return { store, actions, run };
}
