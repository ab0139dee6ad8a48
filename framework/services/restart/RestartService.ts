import { storageKeys } from '@framework/core/constants/storageKeys';
import { restartApp, restartLoader } from '@framework/platform/restart';
import type { StorageService } from '../storage/StorageService';

declare module '@framework/core/registry' {
  interface Services {
    RestartService: RestartService;
  }
}

const RESTART_DELAY_MS = 100;

export interface SpinnerTheme {
  getColors(): { elements: { spinner: { accentDefault: string } } };
}

/** Restarts the app and remembers across the restart that it did. */
export class RestartService {
  private readonly storage: StorageService;
  private readonly theme: SpinnerTheme;

  constructor(storage: StorageService, theme: SpinnerTheme) {
    this.storage = storage;
    this.theme = theme;
  }

  restart = async () => {
    await restartLoader.show(this.theme.getColors().elements.spinner.accentDefault);
    // The storage reports a failed write and goes on, so the loader never stays for good.
    setTimeout(() => void this.setKey().then(restartApp), RESTART_DELAY_MS);
  };

  setKey = () => this.storage.setItem(storageKeys.restart_persistence, 'true');

  resetKey = () => this.storage.removeItem(storageKeys.restart_persistence);

  isAppJustRestarted = async () =>
    Boolean(await this.storage.getItem(storageKeys.restart_persistence));
}
