/*
 * Builds the app's store out of the framework's tables and the brand's own. `initStore` merges the
 * two sets, makes the provider available in the container, and hands it to `createAppStore` with
 * the storage, the records to persist and an error reporter.
 */
import { container } from '@framework/core/container';
import {
  StoreProvider,
  type Middlewares,
  type Reducers,
} from '@framework/core/providers/StoreProvider';
import type { Sagas } from '@framework/core/registry';
import {
  createAppStore,
  type AppStore,
  type ExtraData,
} from '@framework/core/store/createAppStore';
import { sessionExpiredMidlleware } from '@framework/core/store/sessionExpired';
import { injectCrashlyticsService, injectStorageService } from '@framework/services/inject';

import { featureToggleConfig, persistRecords, reducers, sagas } from './tables';

const middlewares: Middlewares = { sessionExpiredMidlleware };

interface StoreOptions {
  /** The passphrase of the enciphered records. */
  transformKey: string;
  sagas?: Partial<Sagas>;
  reducers?: Reducers;
  middlewares?: Middlewares;
  extraData?: ExtraData;
}

export function initStore({ transformKey, extraData, ...custom }: StoreOptions): AppStore {
  // The custom entries are spread last, so under a shared key the brand's reducer, saga or
  // middleware replaces the framework's.
  const provider = new StoreProvider(
    { ...reducers, ...custom.reducers },
    { ...sagas, ...custom.sagas },
    { ...middlewares, ...custom.middlewares },
    featureToggleConfig,
  );
  container.bind('StoreProvider', () => provider);

  return createAppStore(provider, {
    storage: injectStorageService(),
    records: persistRecords,
    // The service is looked up when an error occurs, not while the store is being built.
    reportError: (error) => injectCrashlyticsService().log(error),
    transformKey,
    extraData,
  });
}
