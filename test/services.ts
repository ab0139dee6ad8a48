/*
 * Starts a sandbox server for a test and prepares the phone to match it; `startServices` also
 * binds the app's services to the server's address. Servers are closed after each test.
 */
import { container } from '@framework/core/container';
import { initServices } from '@framework/services/initServices';
import { listen } from '@sandbox/listen.ts';
import { sandboxSettings } from '@sandbox/settings.ts';

import { phone, resetKits } from './kits';
import { storedRecords, type Shopper } from './shopper';

const closers: (() => Promise<void>)[] = [];

// `splice(0)` empties the list as it hands it over, so no server is closed again after the next
// test.
afterEach(() => Promise.all(closers.splice(0).map((close) => close())));

/** A fresh sandbox, and a phone that holds what this shopper's last visit left. */
export async function startSandbox(shopper: Shopper) {
  // Port 0 lets the system pick a free one, so test files can run side by side.
  const { world, close } = await listen({ port: 0 });
  closers.push(close);

  // Must come before the records are written, because it replaces both storage maps with empty
  // ones.
  resetKits();
  const { storage, secureStore } = storedRecords(world, shopper);
  for (const [key, value] of Object.entries(storage)) phone.storage.set(key, value);
  for (const [key, value] of Object.entries(secureStore)) phone.secureStore.set(key, value);
  return world;
}

/** The services alone against a fresh sandbox, for what lies below the app's start-up. */
export async function startServices(shopper: Shopper = {}) {
  const world = await startSandbox(shopper);
  const settings = sandboxSettings(world.origin);
  // Clears the bindings of an earlier test, whose services point to a server that is closed by
  // now.
  container.unbindAll();
  initServices({
    crashlyticService: { sentryConfig: {} },
    socialAuthService: {},
    networkService: { brandName: settings.API_BRAND_NAME, config: { baseURL: settings.API_HOST } },
    geolocationService: { config: { baseURL: settings.GOOGLE_API_HOST } },
    olapicService: { config: { baseURL: settings.OLAPIC_API_HOST } },
    postpayService: { config: { baseURL: settings.POSTPAY_WIDGETS_URL } },
    tamaraService: { config: { baseURL: settings.TAMARA_API_URL } },
  });
  return world;
}
