import type { KeyValueStore } from './keyValueStore';

const entry = (key: string) => `secure:${key}`;

/** A browser has no keychain: these entries are only as private as the page's origin. */
export const secureStore: KeyValueStore = {
  getItem: async (key) => localStorage.getItem(entry(key)),
  setItem: async (key, value) => localStorage.setItem(entry(key), value),
  removeItem: async (key) => localStorage.removeItem(entry(key)),
};
