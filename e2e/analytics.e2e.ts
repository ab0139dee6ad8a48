/*
 * Checks what the app reports to its trackers, and that those reports do not get in a customer's
 * way. Events are read from two sides: `sentTo` looks into the `device` object in the page, and
 * `world` counts the requests that reached the sandbox.
 */
import type { Page } from '@playwright/test';

import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { BAG_LINK } from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';

/**
 * Runs inside the page, so the tracker and the event name go in as a serialised argument rather
 * than through the closure. It returns the parameters of the matching events in the order sent, or
 * an empty array when there are none.
 */
const sentTo = (page: Page, tracker: 'firebase' | 'exponea', name: string) =>
  page.evaluate(
    ([to, event]) =>
      device.sent[to].events.filter((sent) => sent.name === event).map(({ params }) => params),
    [tracker, name] as const,
  );

test('each screen is reported once to every tracker, in English', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ language: 'ar' });
  await see.id('Touchable_Search_Tab').click();

  // Matching against an array also compares its length, so a third screen view, or the same one
  // twice, fails the test.
  const names = ['Homepage|AR|KWT', 'Search|AR|KWT'];
  await expect
    .poll(() => sentTo(page, 'firebase', 'screen_view'))
    .toMatchObject(names.map((screen_name) => ({ screen_name })));
  expect(await sentTo(page, 'exponea', 'page_visit')).toMatchObject(
    names.map((location) => ({ location })),
  );
  expect(await sentTo(page, 'firebase', 'e_screen_view_search')).toHaveLength(1);
  await expect.poll(() => world.requests('POST /customer/dy/collect/pageview')).toHaveLength(2);
});

test('a tracker that stays silent leaves her a connection to check out with', async ({
  app,
  see,
  world,
}) => {
  const REPORTS = 'POST /customer/dy/collect*';
  // The release function is dropped on purpose of the scenario: these reports stay unanswered to
  // the end, while the product pages, the bag and the checkout must still load.
  world.hold(REPORTS);
  await app.open({ customer: demoSignIns.frequent.email });
  for (const code of [EXAMPLE.bra, EXAMPLE.simple, EXAMPLE.sized, EXAMPLE.notReturnable]) {
    const product = findProduct(code);
    await app.openLink(`/en/buy-${product?.slug}.html`);
    await expect(see.text(product?.name.en ?? code).first()).toBeVisible();
  }
  await app.openLink(BAG_LINK);
  await see.button('Checkout').click();
  await expect(see.id('paymentOptions')).toBeVisible();
  // Proves that enough reports were really pending; with few of them the checkout would have
  // opened anyway and shown nothing.
  expect(world.requests(REPORTS).length).toBeGreaterThan(5);
});
