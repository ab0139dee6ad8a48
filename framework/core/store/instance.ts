import type { Store } from '@reduxjs/toolkit';

import type { RootState } from '../registry';

let instance: Store<RootState> | undefined;

export function setStoreInstance(store: Store<RootState>): void {
  instance = store;
}

/** For code outside components and sagas. Nothing before the store is set up. */
export const dangerouslyGetStoreInstance = () => instance;
