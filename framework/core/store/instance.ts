import type { Store } from '@reduxjs/toolkit';
import { persistStore, type Persistor } from 'redux-persist';

import type { RootState } from '../registry';

let instance: Store<RootState> | undefined;
let persistor: Persistor | undefined;

export function setStoreInstance(store: Store<RootState>): void {
  instance = store;
}

/** For code outside components and sagas. Nothing before the store is set up. */
export const dangerouslyGetStoreInstance = () => instance;

export function startPersisting(store: Store<RootState>): Persistor {
  return (persistor = persistStore(store));
}

/** Settles once every change so far has reached the device's storage. */
export async function flushPersistedState(): Promise<void> {
  await persistor?.flush();
}
