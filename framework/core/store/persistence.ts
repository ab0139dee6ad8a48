import type { Reducer } from '@reduxjs/toolkit';
import { persistReducer, type Storage } from 'redux-persist';

import type { RootState } from '../registry';
import { decrypt, encrypt } from '../utils/cipher';

export interface PersistRecord<State> {
  whitelist?: (keyof State & string)[];
  blacklist?: (keyof State & string)[];
  version?: number;
  /** Stores each field enciphered with the build's `TRANSFORM_KEY`. */
  encrypted?: boolean;
  /** Revises a stored field on its way back, such as to drop what has expired. */
  restore?: { [Field in keyof State]?: (stored: State[Field]) => State[Field] };
}

/** A slice has a record of its own, or is saved whole in the `root` record. */
export type PersistRecords = {
  [Name in keyof RootState]?: PersistRecord<RootState[Name]> | 'root';
};

export interface PersistenceOptions {
  storage: Storage;
  transformKey: string;
}

type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** A stored field that is unreadable, or not of its initial value's kind, keeps the initial value. */
const isRestorable = (stored: unknown, initial: unknown) =>
  stored !== undefined &&
  (initial == null || kindOf(stored) === kindOf(initial)) &&
  !(stored === null && Array.isArray(initial));

function wasStoredInPlain(record: Fields): boolean {
  return typeof record._persist === 'string' && /"version":-1\b/.test(record._persist);
}

// `_persist` holds the record's version, which must be readable before anything is deciphered.
const encryptingTransform = (passphrase: string) => ({
  in: (value: unknown, field: PropertyKey) =>
    field === '_persist' ? value : encrypt(JSON.stringify(value) ?? 'null', passphrase),
  out: (stored: unknown, field: PropertyKey, record: Fields): unknown => {
    if (field === '_persist' || wasStoredInPlain(record)) return stored;
    try {
      return JSON.parse(decrypt(String(stored), passphrase));
    } catch {
      return undefined;
    }
  },
});

export function persisted(
  key: string,
  reducer: Reducer,
  { encrypted, restore, ...record }: PersistRecord<Fields>,
  { storage, transformKey }: PersistenceOptions,
): Reducer {
  const stateReconciler = (stored: Fields, _before: Fields, state: Fields): Fields => {
    const restored = Object.entries(stored)
      .filter(([field, value]) => field !== '_persist' && isRestorable(value, state[field]))
      .map(([field, value]) => [field, restore?.[field] ? restore[field](value) : value] as const);
    return { ...state, ...Object.fromEntries(restored) };
  };

  return persistReducer(
    {
      ...record,
      key,
      storage,
      stateReconciler,
      transforms: encrypted ? [encryptingTransform(transformKey)] : [],
      // Giving up on a slow read would overwrite the stored record with the initial state.
      timeout: 0,
    },
    reducer,
  );
}
