/*
 * Walks through the home page, the magazine and the other content pages, and checks what they show
 * while they wait, after a request fails and on the way Back. `world` plays the backend: a test
 * tells it to hold, fail or answer a named request, or sets toggles, before the step that depends
 * on it. Where a test needs the trouble to end, it calls the function that hold or fail gave back,
 * once the waiting or failed state has been seen. Each test opens the app itself and builds on no
 * other test.
 */
import type { Page } from '@playwright/test';

import { sharedBagData } from '../sandbox/data/cart/merge.ts';
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

const CHOOSE = 'POST /customer/dy/choose';

async function pullToRefresh(page: Page) {
  // The drag runs 200 pixels straight down, from 300 to 500, in small steps, so that the page sees
  // a pull and not a jump.
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195, 500, { steps: 8 });
  await page.mouse.up();
}

test('home waits for its first blocks, and its tabs need no request', async ({
  app,
  see,
  world,
}) => {
  // Builds a test for a request that looks for a name anywhere in its serialised body. It serves
  // both as the condition of the hold and as the filter for counting, since different questions go
  // to the same CHOOSE endpoint.
  const asksFor = (name: string) => (request: { body: unknown }) =>
    JSON.stringify(request.body).includes(name);
  // The hold is in place before the app opens and catches only the requests that name this block.
  // The tabs can therefore appear while the loader is still up, which is the state checked next.
  const release = world.hold(CHOOSE, { when: asksFor('LINGERIE_HERO') });
  await app.open();
  await expect(see.tab('Sleep')).toBeVisible();
  await expect(see.id('loadingViewLoader')).toBeVisible();

  release();
  await expect(see.id('loadingViewLoader')).toBeHidden();
  await expect(see.text('The Amara Edit')).toBeInViewport();
  await app.screenshot('home-en');

  await see.text('The collections').scrollIntoViewIfNeeded();
  // A function, so that each call counts anew. The count is compared with the one taken just
  // before the tab is pressed, because opening home may have asked for layouts already; only a
  // further request would make the two differ.
  const layoutRequests = () => world.requests(CHOOSE).filter(asksFor('PAGE_LAYOUT')).length;
  const before = layoutRequests();
  await see.tab('Sleep').click();
  await expect(see.text('Stay in, in satin')).toBeInViewport();
  expect(layoutRequests()).toBe(before);
});

test('shops from a carousel on home', async ({ app, see }) => {
  await app.open();
  await see.tab('Beauty').click();
  // The label is matched from its start and the locator is looked up again at each use, so the
  // attribute below is read from the first such heart as it is then.
  const heart = see.button(/^Favourites, /).first();
  await heart.click();
  await expect(heart).toHaveAttribute('aria-selected', 'true');

  await see.button('ADD TO BAG').first().click();
  await expect(see.text(/view bag/i)).toBeVisible();

  await see.text('Velvet Oud Eau de Parfum').first().click();
  await expect(see.id('searchBarButton')).toBeHidden();
});

test('"view all" of a tabbed carousel lists its products', async ({ app, see }) => {
  await app.open();
  await see.text('View all').click();
  // Home's own heading has to be gone first. "View all" and the product could otherwise be found
  // on the page she came from.
  await expect(see.text('Most loved')).toBeHidden();
  await expect(see.text('View all')).toBeVisible();
  await expect(see.text('Amara Lace Plunge Bra').first()).toBeVisible();
});

test('a failed home page can be tried again', async ({ app, see, world }) => {
  world.setToggles({ isFeatureSuperCategoriesEnabled: false });
  // The failure lasts until mend() is called. It has to end before "Try Again" is pressed, or the
  // second attempt would fail as well.
  const mend = world.fail(CHOOSE);
  await app.open();
  await expect(see.text('Oops!')).toBeVisible();

  mend();
  await see.button('Try Again').click();
  await expect(see.text('The Amara Edit')).toBeInViewport();
});

test('without the personalisation API, home comes from the CMS and the SDK', async ({
  app,
  see,
  world,
}) => {
  world.setToggles({ isFeatureDyApiEnabled: false, isFeatureSuperCategoriesEnabled: false });
  await app.open();
  await expect(see.text('The Amara Edit')).toBeVisible();
  await expect(see.id('loadingViewLoader')).toBeHidden();
  await expect(see.text('Best sellers')).toBeVisible();
  await app.screenshot('home-cms-en');
});

test('reads the magazine to its end, and opens an article', async ({ app, page, see, world }) => {
  await app.open();
  await see.text('Read all stories').click();
  await expect(see.id('bannerCard3')).toBeVisible();
  await app.screenshot('magazine-en');
  await see.id('bannerCard1').hover();
  // One turn of the wheel may stop short if further cards are added on the way. Each attempt
  // scrolls another 2000 pixels and gives the card 300 milliseconds to show, and toPass repeats
  // the pair until it does.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(see.id('bannerCard7')).toBeVisible({ timeout: 300 });
  }).toPass();

  // Only the first request for the article fails, so "Try Again" gets the real one without any
  // call to end the failure.
  world.fail('GET /content/page/magazine-detail', { once: true });
  await see.id('bannerCard7').click();
  await see.button('Try Again').click();
  await expect(see.text(/Roll satin rather than folding it/)).toBeVisible();
  await app.screenshot('article-en');
});

test('Back leads from a product to the page, and from a promotion to the bag', async ({
  app,
  page,
  see,
}) => {
  await app.open({ link: '/en/discover-home-lingerie' });
  // The locator holds no element, only the way to find it, so it still works after each return to
  // this page.
  const block = see.id(/^advancedPageDynamicBlock/).first();
  await see
    .id(/productName/i)
    .first()
    .click();
  await expect(see.id('productDetailsCard')).toBeVisible();
  await page.goBack();
  await expect(block).toBeVisible();

  await app.openLink('/en/discover-fit-guide');
  await expect(page.getByRole('heading', { name: 'The fit guide' }).last()).toBeVisible();
  await page.goBack();
  await expect(block).toBeVisible();

  // Puts one bra of size 34B into a bag that travels in the link, which spares the test from
  // shopping for it first. The promotion pressed below shows on that bag.
  const bag = sharedBagData({ [`${EXAMPLE.bra}-34B`]: 1 });
  await app.openLink(`/en/spc/resume-cart-from-agent?data=${bag}`);
  await see.text('20% off your second bra').click();
  await expect(see.text(/^\d+ Items$/)).toBeVisible();
  await page.goBack();
  await expect(see.button('Checkout')).toBeVisible();
});

test('an advanced page takes its name as the title', async ({ app, page, see }) => {
  await app.open({ link: '/en/discover-fit-guide' });
  await expect(page.getByRole('heading', { name: 'The fit guide' }).last()).toBeVisible();
  await expect(see.id(/^advancedPageDynamicBlock/).first()).toBeVisible();
  await app.screenshot('advanced-page-en');
});

test('a simple page runs its script and opens its links in the app', async ({ app, see }) => {
  await app.open({ language: 'ar', link: '/ar/info/returns-refunds' });
  // The frame is looked up at each use. The same locator therefore reads the returns page first
  // and the questions page after the link has been followed.
  const frame = see.webPage().contentFrame();
  await expect(frame.locator('body')).toHaveCSS('direction', 'rtl');
  await frame.locator('a[href$="info/faqs"]').click();

  await expect(see.text('الأسئلة الشائعة')).toBeVisible();
  await expect(frame.locator('details').first()).toHaveAttribute('open');
  await expect(frame.locator('summary').last()).toBeInViewport();
  await app.screenshot('simple-page-ar');
});

test('a small phone shows the size guide to its end', async ({ app, page, see }) => {
  // The size is set before the app opens, so the page is laid out for the small screen from the
  // start.
  await page.setViewportSize({ width: 320, height: 568 });
  await app.open({ link: '/en/modal-link-views/size-guide' });
  const frame = see.webPage();
  const lastRow = frame.contentFrame().locator('tr').last();
  await expect(lastRow).toBeVisible();
  // Wheel events go to whatever lies under the pointer, so it must be over the frame before the
  // wheel turns. The row counted as visible before that although it could lie below the fold; only
  // toBeInViewport shows that the scroll got there.
  await frame.hover();
  await page.mouse.wheel(0, 2000);
  await expect(lastRow).toBeInViewport();
});

test('an information page shows that it waits, and opens links before its pictures come', async ({
  app,
  page,
  see,
  world,
}) => {
  // The variable starts as an empty function and is replaced by the promise's resolve. A promise
  // runs its executor at once, so the real function is in place before any request can wait for
  // it.
  let sendScript = () => {};
  const isScriptDue = new Promise<void>((resolve) => (sendScript = resolve));
  await page.route(/jquery/, (route) => isScriptDue.then(() => route.continue()));
  // This hold is not released during the test. The picture in the answer below points to the same
  // address, so it is still loading when the link is pressed, and the page must not wait for it.
  world.hold('GET /assets/film.mp4');
  world.answer('GET /content/page/simple', {
    name: 'Care',
    html: `<a href="/en/contact">Write to us</a><img src="${world.origin}/assets/film.mp4">`,
  });
  await app.open({ link: '/en/faqs' });
  // The frame is there already but its script is still held back, so the loader has to stay in
  // view until sendScript() is called.
  await expect(page.locator('iframe')).toBeAttached();
  await expect(see.id('loadingViewLoader')).toBeVisible();

  sendScript();
  const frame = see.webPage().contentFrame();
  await frame.getByText('Write to us').click();
  await expect(see.text('Contact Us')).toBeVisible();
});

test('a magazine article has no page in a market without magazines', async ({
  app,
  see,
  world,
}) => {
  world.setToggles({ isFeatureMagazinesEnabled: false });
  // The link is resolved to an article on purpose. The empty page must therefore come from the
  // toggle and not from a link that leads nowhere.
  world.answer('GET /deeplink', { type: 'CONTENT', url: '/magazine-detail?url=silk' });
  await app.open({ link: '/en/stories/silk' });
  await expect(see.text('Nothing here yet')).toBeVisible();
});

test('the content team previews what is not public yet', async ({ app, page, see }) => {
  await app.open({ customer: demoSignIns.editor.email });
  await expect(see.text('The Amara Edit')).toBeInViewport();
  // A restart that was asked for comes back inside the settings.
  await page.evaluate(() => localStorage.setItem('restart_persistence', 'true'));
  // Local storage outlives the reload, so the flag set above is read when the app starts again.
  await page.reload();
  await see.id('headerButton').click();
  await see.id('appVersion').click({ clickCount: 5 });
  await expect(see.text('Content team preview mode is enabled')).toBeVisible();

  await see.tab(/^New$/).click();
  // The pull must wait for the tab's first load to end, so that the preview comes from a new
  // request made after the mode was switched on.
  await expect(see.id('loadingViewLoader')).toBeHidden();
  await pullToRefresh(page);
  await expect(see.text('Preview: the spring collection')).toBeVisible();
});
