import { chromium, type Locator, type Page, type Route } from '@playwright/test';

import { onScreen } from '../e2e/support/fixtures.ts';
import { install } from '../e2e/support/pageScripts.ts';
import { serveApp } from '../e2e/support/serveApp.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { listen } from '../sandbox/listen.ts';
import { sandboxSettings } from '../sandbox/settings.ts';
import { findChromium } from '../scripts/chromium.ts';
import { storedRecords } from '../test/shopper.ts';

/** What a screen shows once it has its content. */
export const CONTENT = {
  blank: '[data-testid="blank"]',
  home: '[data-testid$="InfoWrapperTitle"]',
  list: '[data-testid="productCard-0"]',
  product: '[data-testid="productDetailsCard_attributesName"]',
  bag: '[data-testid$="RightContentName"]',
  // A returning customer is taken straight to the step that is missing.
  checkout: '[data-testid="paymentOptions"]',
};

/** A finger rests on the glass before it lifts. The times count from the lifting. */
export const FINGER = { delay: 80 };

/** Runs in the page: the time of the first frame that shows an element. */
const whenShown = (selector: string) =>
  new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error(`${selector} never showed`)), 30_000);
    const look = () => {
      const isShown = [...document.querySelectorAll(selector)].some(
        (each) => each.checkVisibility() && !each.closest('[aria-hidden="true"]'),
      );
      if (isShown)
        void scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
      else requestAnimationFrame(look);
    };
    look();
  });

/** Runs in the page: the time of the first frame in which an element has changed or moved. */
const whenChanged = (element: Element) =>
  new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error('The press changed nothing')), 30_000);
    const looks = () => `${element.getBoundingClientRect().top} ${element.outerHTML}`;
    const before = looks();
    const look = () =>
      looks() === before
        ? requestAnimationFrame(look)
        : void scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
    look();
  });

interface Fiber {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

declare global {
  var pressedAt: number;
  var layoutShift: number;
  var redrawn: number;
}

/** Runs in the page before React: counts the components that stood already and are drawn again. */
export function countRedrawn() {
  // Functions, classes, and those in `forwardRef` and `memo`, as React numbers them.
  const COMPONENTS = [0, 1, 11, 15];
  const HAS_RUN = 1;

  function count(part: Fiber) {
    // What has no earlier version is new.
    if (!part.alternate) return;
    if (COMPONENTS.includes(part.tag) && part.flags & HAS_RUN) globalThis.redrawn += 1;
    // React takes the children over as they are where nothing below has changed.
    if (part.child === part.alternate.child) return;
    for (let child = part.child; child; child = child.sibling) count(child);
  }
  globalThis.redrawn = 0;
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => count(root.current),
    },
  });
}

function observe() {
  for (const type of ['pointerup', 'keydown']) {
    addEventListener(type, (event) => (globalThis.pressedAt = event.timeStamp), { capture: true });
  }
  globalThis.layoutShift = 0;
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries())
      if ('value' in entry) globalThis.layoutShift += Number(entry.value);
  }).observe({ type: 'layout-shift', buffered: true });
}

async function answer(route: Route) {
  await route.continue();
  const response = await route.request().response();
  await response?.finished();
}

async function instrument(page: Page, origin: string, gateway: string) {
  const devTools = await page.context().newCDPSession(page);
  async function timePress(answer: Promise<number>, press: Promise<void>) {
    const [answeredAt] = await Promise.all([answer, press]);
    return answeredAt - (await page.evaluate(() => pressedAt));
  }
  /** Lets what is still loading, drawing or sliding finish, so that it is not charged to the next step. */
  const rest = () =>
    page
      .waitForTimeout(1000)
      .then(() =>
        page.evaluate(() => new Promise((done) => requestIdleCallback(done, { timeout: 3000 }))),
      );

  /** Three times, as a step may be put off for a moment. */
  async function settle() {
    for (let look = 0; look < 3; look += 1) {
      await page.waitForTimeout(100);
      // Unlike `evaluate`, it starts again when the page is opened meanwhile.
      await page.waitForFunction(() => new Promise((done) => requestIdleCallback(() => done(1))));
    }
  }

  return {
    page,
    see: onScreen(page),
    rest,
    slowDown: (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', { rate }),

    /** Milliseconds from the navigation's start. */
    async open(content: string, link?: string) {
      await page.goto(`${origin}/${link ? `?link=${encodeURIComponent(link)}` : ''}`, {
        waitUntil: 'commit',
      });
      return page.evaluate(whenShown, content);
    },

    async timeToContent(target: Locator, content: string) {
      await rest();
      return timePress(page.evaluate(whenShown, content), target.click(FINGER));
    },

    async timeToResponse(press: () => Promise<void>, watched: Locator) {
      await rest();
      const element = await watched.elementHandle();
      return timePress(page.evaluate(whenChanged, element), press());
    },

    /**
     * The longest chain of requests that `showing` waits for, on a machine of any speed: what is
     * open is answered together, whenever the page can do nothing more without it. The requests are
     * held in the browser, which keeps only six connections to the sandbox. Also counts the requests
     * that are sent meanwhile.
     */
    async countRequests(showing: () => Promise<unknown>) {
      const open: Route[] = [];
      let isShown = false;
      let requests = 0;
      await page.route(`${gateway}/**`, (route) => {
        if (!/xhr|fetch/.test(route.request().resourceType())) return route.continue();
        if (!isShown) requests += 1;
        open.push(route);
      });
      const shown = showing().finally(() => (isShown = true));
      let chain = 0;
      for (await settle(); !isShown; await settle()) {
        if (open.length > 0) chain += 1;
        await Promise.all(open.splice(0).map(answer));
      }
      await shown;
      return { chain, requests };
    },

    async heapSize() {
      await rest();
      await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize;
    },
  };
}

export type Visit = Awaited<ReturnType<typeof instrument>>;

/** A returning customer opens a build in a new browser, against a sandbox of her own. */
export async function visit<Result>(build: string, measure: (visit: Visit) => Promise<Result>) {
  const sandbox = await listen({ port: 0 });
  const { origin, close } = await serveApp(build);
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    page.setDefaultTimeout(30_000);
    const { storage, secureStore } = storedRecords(sandbox.world, {
      customer: demoSignIns.frequent.email,
    });
    for (const [key, value] of Object.entries(secureStore)) storage[`secure:${key}`] = value;
    await page.addInitScript(install, {
      origin,
      settings: sandboxSettings(sandbox.world.origin),
      storage,
    });
    await page.addInitScript(observe);
    return await measure(await instrument(page, origin, sandbox.world.origin)).catch(
      async (error: unknown) => {
        await page.screenshot({ path: 'screenshots/bench-failure.png' });
        throw error;
      },
    );
  } finally {
    await browser.close();
    close();
    await sandbox.close();
  }
}
