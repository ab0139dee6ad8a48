/*
 * Builds the app's Redux store from the slices, middlewares and sagas that the provider gives,
 * along with any extra ones in the options. Each slice reducer is wrapped for resetting, then for
 * saving where it has a record, and all are combined under one saved root. Start-up has a fixed
 * order: the store, its shared instance, the root saga, and last the restoring of saved state.
 */
import { combineReducers, configureStore, type Reducer, type Store } from '@reduxjs/toolkit';
import type { Persistor } from 'redux-persist';
import createSagaMiddleware, { type Task } from 'redux-saga';

import type { Reducers, StoreProvider } from '../providers/StoreProvider';
import type { RootState } from '../registry';
import { OpeningRequests } from '../requests/openings';
import { asyncReducers } from '../requests/reducers';
import { outcomesMiddleware } from '../requests/senders';
import { answerWithMeta } from '../sagas/answers';
import { createRootSaga } from '../sagas/createRootSaga';
import type { Saga } from '../sagas/types';
import { mapTable } from '../utils/mapTable';
import { setStoreInstance, startPersisting } from './instance';
import {
  persisted,
  type PersistenceOptions,
  type PersistRecord,
  type PersistRecords,
} from './persistence';
import { addResetActionHandler } from './reset';

export interface ExtraData {
  reducers?: Reducers | ((services: Pick<PersistenceOptions, 'storage'>) => Reducers);
  rootSaga?: () => Saga;
}

interface Options extends PersistenceOptions {
  records: PersistRecords;
  reportError: (error: unknown) => void;
  extraData?: ExtraData;
}

export interface AppStore {
  store: Store<RootState>;
  persistor: Persistor;
  rootTask: Task;
  runSaga: (saga: () => Saga) => Task;
}

function createRootReducer(provider: StoreProvider, options: Options): Reducer {
  const { storage, extraData } = options;
  const extra = extraData?.reducers;
  // A slice's entry decides how it is saved. With `{ app: 'root', userData: { encrypted: true }
  // }`, `userData` gets a record of its own, `app` goes into the root record, and a slice without
  // an entry is not saved.
  const records = new Map<string, PersistRecord<Record<string, unknown>> | 'root'>(
    Object.entries(options.records as object),
  );

  // Later spreads win, so an extra reducer replaces a provider's reducer of the same name.
  const slices = mapTable(
    {
      ...asyncReducers,
      ...provider.getReducers(),
      ...(typeof extra === 'function' ? extra({ storage }) : extra),
    },
    (reducer: Reducer, name) => {
      const record = records.get(name);
      // The reset goes inside the persisting wrapper, which sets its `_persist` bookkeeping aside
      // before it calls the inner reducer. A reset therefore clears the slice's fields and not
      // that bookkeeping.
      const resettable = addResetActionHandler(reducer, name);
      return typeof record === 'object' ? persisted(name, resettable, record, options) : resettable;
    },
  );

  // Slices with a record of their own stay off this list, or they would be written twice.
  const whitelist = [...records.keys()].filter((name) => records.get(name) === 'root');
  return persisted('root', combineReducers(slices), { whitelist }, options);
}

export function createAppStore(provider: StoreProvider, options: Options): AppStore {
  const { reportError } = options;
  const { sessionExpiredMidlleware } = provider.getMiddlewares();
  const sagaMiddleware = createSagaMiddleware({
    context: { reportError },
    effectMiddlewares: [answerWithMeta],
    onError: (error) => reportError(error),
  });

  const store = configureStore({
    reducer: createRootReducer(provider, options) as Reducer<RootState>,
    devTools: false,
    // The session middleware stands ahead of the ones added after it, so a failure that it holds
    // back reaches neither them nor the reducers.
    middleware: (getDefaults) =>
      getDefaults({ thunk: false, serializableCheck: false, immutableCheck: false })
        .concat(sessionExpiredMidlleware ? [sessionExpiredMidlleware] : [])
        .concat(outcomesMiddleware, OpeningRequests.middleware, sagaMiddleware),
  });
  // Set before the sagas start, since they may run code that asks for the instance at once.
  setStoreInstance(store);

  // A saga can only be run once its middleware is mounted in a store, hence after
  // `configureStore`.
  const rootTask = sagaMiddleware.run(
    createRootSaga(provider.getSagas(), options.extraData?.rootSaga),
  );
  // Persisting begins after the root saga, so the sagas are already running when the restored
  // state arrives.
  return { store, persistor: startPersisting(store), rootTask, runSaga: sagaMiddleware.run };
}
