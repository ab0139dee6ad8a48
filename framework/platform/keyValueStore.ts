import AsyncStorage from '@react-native-async-storage/async-storage';

export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** In the browser the package itself stores in `localStorage`. */
export const keyValueStore: KeyValueStore = AsyncStorage;
