import { injectLocaleService, injectSecureUserStorageService } from './inject';

/** Start-up waits for this: the stored session and the stored language are read asynchronously. */
export async function servicesReady(): Promise<void> {
  await Promise.all([injectSecureUserStorageService().ready, injectLocaleService().ready]);
}
