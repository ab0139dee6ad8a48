/*
 * Drives the app in a browser against a simulated backend, world, while answers, links, page
 * content or a reload go wrong, and while secrets pass through its forms. A test sets up the
 * trouble through world, acts through app and see, then reads back world's request log, orders or
 * charges. Calls such as world.answer, world.hold and world.fail hand back a function that ends
 * the effect, and the moment it is called is part of the scenario.
 */
import type { Page } from '@playwright/test';

import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { chargesOf, ordersOf } from '../sandbox/data/orders/orders.ts';
import type { Route } from '../sandbox/world/Traffic.ts';
import type { World } from '../sandbox/world/World.ts';
import { BAG_LINK, continueAsGuest, fillCard, reachPaymentAsGuest } from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';

const PLACE = 'POST /customer/order/place';
const WRONG_SHAPE = { hello: 1 };
/**
 * One round is six UTF-16 units, since the emoji takes two, so 2,000 rounds make 12,000. Each
 * round ends in a space.
 */
const LONG = 'aبя😀 '.repeat(2000);

const openedUrls = (page: Page) => page.evaluate(() => device.sent.openedUrls);
/**
 * Searches the whole logged request as JSON, so a secret is found in whichever logged field holds
 * it. The Set drops repeats but keeps first-seen order, which the expected lists further down rely
 * on.
 */
const routesThatGot = (world: World, secret: string) => [
  ...new Set(
    world
      .requests()
      .filter((request) => JSON.stringify(request).includes(secret))
      .map(({ path }) => path),
  ),
];

test('answers of the wrong shape that only a screen reads leave it standing', async ({
  app,
  see,
  world,
}) => {
  const [POINTS, GEOCODE] = ['GET /member/point/info', 'GET /maps/geocode/json'] as const;
  // Waits for the reply and not merely the request. With no request yet the optional chaining
  // yields undefined and the poll goes on. Without this wait a screen could pass its check before
  // the misshapen answer arrived.
  const answered = (route: Route) => expect.poll(() => world.requests(route)[0]?.status).toBe(200);
  world.answer(POINTS, WRONG_SHAPE);
  world.answer('GET /delivery/address/KW/form-inputs', WRONG_SHAPE);
  const mendMap = world.answer(GEOCODE, WRONG_SHAPE);

  await app.open({ link: `/en/buy-${findProduct(EXAMPLE.sized)?.slug}.html` });
  await answered(POINTS);
  await expect(see.id('homeDelivery')).toBeVisible();

  await app.openLink(BAG_LINK);
  await continueAsGuest(see);
  await see.text('Home Delivery').click();
  await answered(GEOCODE);
  await see.button('Back').click();

  // From here the geocoder answers properly, so the street address can appear. The form-inputs
  // answer keeps its wrong shape, which is why the address form ends at Try Again with Save
  // disabled.
  mendMap();
  await see.text('Your order will be conveniently delivered to your address').click();
  await expect(see.text(/25 Harbour Road/)).toBeVisible();
  await see.text('Pin point location on map').click();
  await see.button('Confirm location pin').click();
  await expect(see.button('Try Again')).toBeVisible();
  await expect(see.button('Save')).toBeDisabled();
});

test('a reload during payment opens a fresh app, and she is charged once', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: BAG_LINK });
  await reachPaymentAsGuest(see);
  await fillCard(see, 'approved');
  // Counted before paying, so that orders already in the world do not spoil the final comparison.
  const earlier = ordersOf(world).length;
  const release = world.hold(PLACE);
  await see.button('Pay now').click();
  // The reload must come after the order has left the app, or there would be no request in flight
  // to interrupt.
  await expect.poll(() => world.requests(PLACE).length).toBe(1);

  // The order goes through only once the new page has read the bag, which invites a second try.
  await page.reload();
  await see.tab(/My Bag/).click();
  await expect(see.button('Checkout')).toBeVisible();
  release();
  // Once the charge exists, the next press of Checkout meets a bag that has already been paid for.
  await expect.poll(() => chargesOf(world).length).toBe(1);
  await see.button('Checkout').click();
  await expect(see.text('Something went wrong')).toBeVisible();
  await see.tab(/Account/).click();
  await see.tab(/My Bag/).click();

  await expect(see.text('Your bag is empty')).toBeVisible();
  // One new order and one place request: the second try stopped before sending another.
  expect([ordersOf(world).length - earlier, world.requests(PLACE).length]).toEqual([1, 1]);
});

test('each secret reaches its own service and nothing else', async ({ app, page, see, world }) => {
  const { email } = demoSignIns.member;
  const [password, cardNumber, cvv] = ['Marker#73519', '4111111111111111', '737'];
  const traces: string[] = [];
  // The listeners are attached before the app opens, so its first requests and navigations are
  // caught too.
  page.on('console', (message) => traces.push(message.text()));
  page.on('request', (request) => traces.push(request.url()));
  page.on('framenavigated', (frame) => traces.push(frame.url()));
  // Takes a snapshot of the moment it is called, so the test calls it while a secret is in use or
  // has just been used. Storage entries whose key starts with secure: are left out.
  const collect = async () =>
    traces.push(
      await page.evaluate(() => {
        const plain = Object.entries(localStorage).filter(([key]) => !key.startsWith('secure:'));
        return JSON.stringify([plain, sessionStorage, document.cookie, history.state, device.sent]);
      }),
    );
  async function giveEmail() {
    await see.id('signIn_emailButton').click();
    await see.field('Email').fill(email);
    await see.id('emailVerificationButton').click();
  }

  await app.open({ link: BAG_LINK });
  await reachPaymentAsGuest(see);
  await see.field('Card number').fill(cardNumber);
  await see.field('Expiry date').fill('12/35');
  await see.field('CVV').fill(cvv);
  await see.button('Save').click();
  await expect(see.text('****1111')).toBeVisible();
  await collect();
  await see.button('Pay now').click();
  await see.button('Continue shopping').click();

  await app.openLink('/en/login');
  await giveEmail();
  await see.text('Forgot password?').click();
  await see.id('Button_Submit').click();
  await expect(see.text(/^If your account is valid/)).toBeVisible();
  const link = world.lastSentTo(email)?.link ?? '';
  // The token is third from the end: a/TOKEN/b/c split on slashes has TOKEN at -3.
  const resetToken = link.split('/').at(-3) ?? '';
  await app.openLink(link);
  await see.field('New Password').fill(password);
  await see.field('Confirm New Password').fill(password);
  await see.field('Confirm New Password').blur();
  await collect();
  await see.id('submit').click();

  await giveEmail();
  await see.field('Password').fill(password);
  // A failure is what writes a crash report.
  world.fail('POST /auth/token', { once: true });
  await see.id('signInWithEmailButton').click();
  await expect(see.text('Something went wrong')).toBeVisible();
  // The single failure is used up, so this press succeeds. The password has now gone to
  // /auth/token twice, which routesThatGot lists once.
  await see.id('signInWithEmailButton').click();
  await expect(see.text('Hi Layla')).toBeVisible();
  await collect();
  await see.text('Sign out').click();
  await expect(see.button('Sign in')).toBeVisible();
  // A count of zero covers hidden elements as well, so a screen kept behind this one may not hold
  // her name either.
  await expect(page.getByText(/layla/i)).toHaveCount(0);

  const anyToken = /eyJ[\w-]+\.eyJ/;
  const kept = traces.join('\n');
  expect(kept.match(anyToken)).toBeNull();
  // The optional backslashes are there because collect stringifies stored JSON a second time,
  // turning "737" into \"737\". The masked ****1111 does not match.
  expect(kept.match(/4111 ?1111|\\?"737\\?"/)).toBeNull();
  // The encoded form is sought too, because a URL would carry the # as %23.
  expect(
    [password, encodeURIComponent(password), resetToken].filter((secret) => kept.includes(secret)),
  ).toEqual([]);
  // The CVV is sought with its quotes, so 737 inside a longer number does not count.
  expect(
    [password, resetToken, cardNumber, `"${cvv}"`].map((secret) => routesThatGot(world, secret)),
  ).toEqual([
    ['/customer/password/drupal', '/auth/token'],
    ['/customer/password/drupal'],
    ['/card-gateway/tokens'],
    ['/card-gateway/tokens'],
  ]);
  const toOutsiders = world.requests().filter(({ apiVersion }) => apiVersion === undefined);
  expect(JSON.stringify(toOutsiders).match(anyToken)).toBeNull();
});

test('hostile links, pages and entries are refused or harmless', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: BAG_LINK });
  await see.text('Apply Promo Code').click();
  // The 600 units are exactly 100 rounds of LONG, so no emoji is cut in half. The index picks out
  // this code's own request, because the message from the code before may still be on screen.
  for (const [index, code] of ['../../customer', 'WELCOME10?x=#', LONG.slice(0, 600)].entries()) {
    await see.field('Promo code').fill(code);
    await see.button('Apply').click();
    await expect
      .poll(() => world.requests('PUT /cart/coupon/:code')[index]?.status)
      .toBeGreaterThanOrEqual(400);
    await expect(see.text('The promo code you entered is not valid.')).toBeVisible();
  }

  const knowLinksAgain = world.fail('GET /deeplink', { status: 404 });
  for (const link of [
    'javascript:alert(1)',
    'intent://scan/pay#Intent;scheme=x;end',
    'file:///etc/passwd',
    'https://evil.example/en/%E0%A4%A',
    'halvenor://../../customer?%',
    'halvenor://deeplinkErrorScreen?error=x',
    `halvenor://${'a'.repeat(10_000)}`,
  ]) {
    // Going back to the bag first means a Page not found left by the previous link cannot satisfy
    // the next check.
    await app.openLink('/en/cart');
    await expect(see.button('Checkout')).toBeVisible();
    await app.openLink(link);
    await expect(see.text('Page not found'), link.slice(0, 40)).toBeVisible();
  }
  knowLinksAgain();

  await app.openLink('/en/login');
  await see.id('signIn_emailButton').click();
  await see.field('Email').fill(LONG);
  await see.field('Email').blur();
  await expect(see.id('emailVerificationButton')).toBeDisabled();

  const forge = (message: string) => `parent.postMessage(${message}, '*');`;
  // The script posts a forged success navigation, then four payloads: null, a numeric url, a
  // height in letters and unfinished JSON. URL parsing ignores the leading space and the capitals
  // in the first link, so it still counts as a javascript address. Shut out appears when reading
  // the parent's storage throws.
  world.answer('GET /content/page/simple', {
    name: 'Hostile',
    html: '<p id="loot"></p><a href=" JavaScript:alert(1)">Press</a><a href="/en/cart">Leave</a>',
    js: [
      forge(`{ webView: 'navigation', url: '${world.origin}/pay/result?status=success' }`),
      ...['null', '{"url":7}', '{"height":"x"}', '{'].map((data) =>
        forge(`{ webView: 'message', data: '${data}' }`),
      ),
      `addEventListener('load', () => {
        try { loot.textContent = JSON.stringify(parent.localStorage); } catch { loot.textContent = 'Shut out'; }
      });`,
    ].join('\n'),
  });
  await app.openLink('/en/info/returns-refunds');
  const frame = see.webPage().contentFrame();
  await expect(frame.getByText('Shut out')).toBeVisible();
  await frame.getByText('Press').click();
  await frame.getByText('Leave').click();

  await expect(see.button('Checkout')).toBeVisible();
  // Checked after Leave has reached the bag, when the forged messages and Press have had their
  // chance to open something.
  expect(await openedUrls(page)).toEqual([]);
});
