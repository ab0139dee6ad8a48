/*
 * Wraps the device's key-value store so that callers need no error handling of their own. The
 * operations go through `attempt`, and the two readers turn its missing result into null.
 */
import { keyValueStore } from '@framework/platform/keyValueStore';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import { createWarn, reportAndSwallow, type Warn } from '../crashlytics/reports';

declare module '@framework/core/registry' {
  interface Services {
    StorageService: StorageService;
  }
}

/** Texts on the device. It never fails: a failure is reported, and a failed read finds nothing. */
export class StorageService {
  private readonly warn: Warn;

  constructor(crashlytics: CrashlyticService) {
    this.warn = createWarn(crashlytics, 'Storage');
  }

  getItem = async (key: string): Promise<string | null> =>
    (await this.attempt('getItem', () => keyValueStore.getItem(key))) ?? null;

  setItem = (key: string, text: string): Promise<void> =>
    this.attempt('setItem', () => keyValueStore.setItem(key, text));

  removeItem = (key: string): Promise<void> =>
    this.attempt('removeItem', () => keyValueStore.removeItem(key));

  getObject = async <Value>(key: string): Promise<Value | null> => {
    // A failed read is already reported by `getItem` and arrives here as null, so it is not
    // reported twice.
    const text = await this.getItem(key);
    if (!text) return null;
    // With `??` a stored `false` or `0` survives. The parsed value is not checked against `Value`.
    return (await this.attempt<Value>('getObject', () => JSON.parse(text))) ?? null;
  };

  private attempt<Result>(name: string, operation: () => Result | Promise<Result>) {
    return reportAndSwallow(this.warn, `StorageService ${name} error`, operation);
  }
}
