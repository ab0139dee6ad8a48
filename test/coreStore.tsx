/*
 * Creates a store through the app's own createAppStore, with core's reducers and a Map in place of
 * the device's storage. It is handed back once the saved state has been read, together with the
 * map, the reported errors and a wrapper for rendering against it. Passing the same map and key to
 * a second call acts out a restart.
 */
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { coreModule } from '@framework/core/module';
import { StoreProvider } from '@framework/core/providers/StoreProvider';
import type { Sagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { createAppStore } from '@framework/core/store/createAppStore';
import { FeatureToggleProvider } from '@framework/core/toggles/FeatureToggleProvider';
import { ToggleBoundary } from '@framework/core/toggles/ToggleBoundary';

interface Options {
  /**
   * The map is written to as well as read, so a caller that passes one sees it change.
   */
  stored?: Map<string, string>;
  transformKey?: string;
  rootSaga?: () => Saga;
}

/** The real store with core's slices and no feature, for testing the mechanisms themselves. */
export async function createCoreStore({
  stored = new Map(),
  transformKey = 'test',
  rootSaga,
}: Options = {}) {
  const reported: unknown[] = [];
  const provider = new StoreProvider({ ...coreModule.reducers }, {} as Sagas, {}, {});
  const { store, persistor } = createAppStore(provider, {
    records: coreModule.persist ?? {},
    transformKey,
    extraData: { rootSaga },
    // Errors are collected and not thrown, so a test has to look at the list itself.
    reportError: (error) => reported.push(error),
    storage: {
      // A Map gives undefined for a key it lacks, where storage is expected to give null.
      getItem: async (key: string) => stored.get(key) ?? null,
      setItem: async (key: string, value: string) => stored.set(key, value),
      removeItem: async (key: string) => stored.delete(key),
    },
  });
  await new Promise<void>((resolve) =>
    persistor.subscribe(() => persistor.getState().bootstrapped && resolve()),
  );

  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <FeatureToggleProvider>
        <ToggleBoundary>{children}</ToggleBoundary>
      </FeatureToggleProvider>
    </Provider>
  );
  return { store, persistor, stored, reported, wrapper };
}
