import { globSync, readFileSync } from 'node:fs';

import { test as base, expect, type Locator, type Page } from '@playwright/test';

import type { DeviceSettings } from '@framework/platform/standIns/state';

import { listen } from '../../sandbox/listen.ts';
import { sandboxSettings } from '../../sandbox/settings.ts';
import type { World } from '../../sandbox/world/World.ts';
import { storedRecords, type Shopper } from '../../test/shopper.ts';
import { install, paceRepeatedPresses, watchForRawKeys } from './pageScripts.ts';
import { serveApp } from './serveApp.ts';

export { expect };

// Read as text: the tables import the build's settings, which load only inside the app.
const textGroups = globSync('src/texts/en/*.ts').flatMap(
  (file) => readFileSync(file, 'utf8').match(/(?<=^ {2})\w+(?=: \{)/gm) ?? [],
);

interface Visit extends Shopper {
  os?: 'android' | 'ios';
  /** The link that launches the app. */
  link?: string;
  device?: Partial<DeviceSettings>;
}

interface App {
  /** Opens the app: past onboarding, as a guest in Kuwait and in English, unless told otherwise. */
  open(visit?: Visit): Promise<void>;
  /** A link arrives while the app runs. */
  openLink(url: string): Promise<void>;
  /** Saves `screenshots/<name>.png` once the pictures have loaded. */
  screenshot(name: string): Promise<void>;
}

/** An inactive tab keeps its size behind the active one, so Playwright takes it for visible. */
const OUTSIDE_INACTIVE_TABS = ':not([aria-hidden="true"] *)';

/** Covered screens stay mounted, so most look-ups want only what the shopper can see. */
export function onScreen(page: Page) {
  const shown = (found: Locator) =>
    found.filter({ visible: true }).and(page.locator(OUTSIDE_INACTIVE_TABS));
  return {
    text: (text: string | RegExp) => shown(page.getByText(text, { exact: true })),
    id: (testID: string | RegExp) => shown(page.getByTestId(testID)),
    button: (name: string | RegExp) => page.getByRole('button', { name, exact: true }),
    tab: (name: string | RegExp) => page.getByRole('tab', { name }),
    field: (label: string | RegExp) => shown(page.getByLabel(label, { exact: true })),
    /** A page text loads anew when its fonts have come, and loses a press that is under way. */
    webPage: () => shown(page.locator('iframe[srcdoc*="@font-face"]')).last(),
  };
}

function collectFaults(page: Page) {
  const faults = new Set<string>();
  page.on('pageerror', (error) => faults.add(`Page error: ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    // The browser logs every refused request; whether one matters is for the test to say.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) {
      faults.add(`Console error: ${message.text()}`);
    }
  });
  return faults;
}

export const test = base.extend<
  { world: World; app: App; see: ReturnType<typeof onScreen> },
  { appOrigin: string }
>({
  appOrigin: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from the pattern
    async ({}, provide) => {
      const { origin, close } = await serveApp();
      await provide(origin);
      close();
    },
    { scope: 'worker' },
  ],

  // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from the pattern
  world: async ({}, provide) => {
    const { world, close } = await listen({ port: 0 });
    await provide(world);
    await close();
    expect([...new Set(world.unknownRoutes)], 'unknown sandbox routes').toEqual([]);
    expect(world.crashes, 'sandbox crashes').toEqual([]);
  },

  see: ({ page }, provide) => provide(onScreen(page)),

  app: async ({ page, world, appOrigin }, provide) => {
    const faults = collectFaults(page);
    await page.exposeFunction('reportRawKey', (key: string) => faults.add(`Raw text: ${key}`));
    await page.addInitScript(watchForRawKeys, textGroups);
    await page.addInitScript(paceRepeatedPresses);

    await provide({
      async open({ os = 'android', link, device, ...shopper } = {}) {
        const { storage, secureStore } = storedRecords(world, shopper);
        for (const [key, value] of Object.entries(secureStore)) storage[`secure:${key}`] = value;
        const settings = sandboxSettings(world.origin);
        await page.addInitScript(install, { origin: appOrigin, settings, storage, device });
        await page.goto(
          `${appOrigin}/?${new URLSearchParams({ os, ...(link && { link }) }).toString()}`,
        );
      },

      openLink: (url) => page.evaluate((link) => device.openLink(link), url),

      async screenshot(name) {
        await page.waitForFunction(() =>
          [...document.images].every((image) => image.complete || image.loading === 'lazy'),
        );
        await page.screenshot({ path: `screenshots/${name}.png`, animations: 'disabled' });
      },
    });

    expect([...faults]).toEqual([]);
  },
});
