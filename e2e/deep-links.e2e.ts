/*
 * Opens links into the app, both at its start and while it runs, and checks where they land, what
 * Back returns to and what happens to a half-filled form. app.open takes the link the app starts
 * with; app.openLink sends one to the app that is already open, so the screens from before lie
 * underneath. Links that the app has to ask the backend about go through GET /deeplink, which the
 * tests hold, fail or answer through `world`. The order of the links within a test matters,
 * because each Back depends on what was opened before.
 */
import { CATEGORIES } from '../sandbox/data/catalogue/categories.ts';
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { BAG_LINK } from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';

/**
 * Not in the table below: the app has to ask GET /deeplink about this one, which is why the tests
 * of a failing link use it.
 */
const link = 'https://kw.halvenor.example/en/new-in';

const REVIEW_QUERY = `bvaction=rr_submit_review&bvproductId=${EXAMPLE.sized}`;

/** A link for each entry of the route table, and a text that shows where it has landed. */
const LANDINGS: [link: string, text: string][] = [
  ['/en/user/reset/7/1700/secret/new/login', 'Change Password'],
  ['/en/user/password', 'Forgot Password?'],
  [
    `/products/departments?url_path=${CATEGORIES.find(({ isHidden }) => !isHidden)?.urlPath}`,
    'Bodysuits',
  ],
  ['halvenor://shop', 'Categories'],
  ['/en/user/6/order/HVKW00000722', 'Order No: HVKW00000722'],
  ['/en/user/6/orders', 'All Orders'],
  ['/en/user/login', 'Hi Maha'],
  ['/en/myorder', 'All Orders'],
  ['/en/register', 'Hi Maha'],
  ['/en/search', 'Trending Searches'],
  ['/en/cart', 'Your bag is empty'],
  ['/en/wishlist', 'My Favourites'],
  ['/deeplinkErrorScreen', 'Page not found'],
  ['/en/returns-refunds', 'Returns and Refunds'],
  ['/en/about-vorn', 'Follow Us'],
  ['/en/faqs', 'FAQs'],
  ['/en/privacy-policy', 'Privacy Policy'],
  ['/en/website-terms-and-conditions', 'App Terms & Conditions'],
  ['/en/terms-and-conditions-sale', 'Terms & Conditions of Sale'],
  ['/en/delivery-information', 'Delivery Information'],
  ['/en/modal-link-views/size-guide', 'Size Guide'],
  ['/en/contact', 'Contact Us'],
  ['/en/support', 'Customer Service'],
  ['/en/egift-card/purchase', 'Card Personalisation'],
  ['/magazineList', 'Five signs of a perfect fit'],
  ['/en/egift-card/balance', 'Add eGift Card'],
  ['/en/store-finder', 'Halvenor Marina Walk'],
  ['https://kw.halvenor.example/en/', '10% off your first order'],
  [BAG_LINK, 'Satin Long Pyjama Set'],
  ['halvenor://myFit', 'My Style'],
  [`/en/pie-write-review-container?${REVIEW_QUERY}`, 'How would you rate this product overall?'],
];

test('each listed link lands on its screen, wherever she is', async ({ app, see, world }) => {
  // Triples the time limit, since one test walks the whole table. The app is not opened again in
  // between, so each link starts from the screen where the one before it landed.
  test.slow();
  // Without departments on the home page, no categories are loaded when the first links come.
  world.setToggles({ isFeatureSuperCategoriesEnabled: false });
  await app.open({ customer: demoSignIns.frequent.email });
  await expect(see.tab('Account')).toBeVisible();

  for (const [link, text] of LANDINGS) {
    await app.openLink(link);
    // The link is given as the message, so that a failure names the row of the table that caused
    // it.
    await expect(see.text(text).first(), link).toBeVisible();
  }
  // Checked after the loop, so it covers the whole table: the app must find these screens by
  // itself, without asking the backend about a single link.
  expect(world.requests('GET /deeplink')).toEqual([]);
});

test("Back from a product's link leads to the form she was at", async ({ app, page, see }) => {
  const linkTo = (code: string) => `/en/buy-${findProduct(code)?.slug}.html`;
  const browser = await page.context().newCDPSession(page);
  // Sent before the app opens, so that the first layout already leaves 34 pixels free at the
  // bottom. The override goes through the browser's debugging protocol, for which Playwright needs
  // Chromium.
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 34 } });
  // A tab has a product's page open already.
  await app.open({ link: linkTo(EXAMPLE.bra) });
  await expect(see.id('homeDelivery')).toBeVisible();
  await app.openLink('/en/contact');
  await see.field('First Name').fill('Mona');
  await app.openLink(linkTo(EXAMPLE.sized));
  await expect(see.text('Satin Long Pyjama Set').first()).toBeVisible();
  const { y = 0, height = 0 } = (await see.button('Add to bag').boundingBox()) ?? {};
  // The lower edge of the button is y + height, and it may lie at 810 at most, which is 844 less
  // the inset of 34. A button at 760 with a height of 50 would just pass.
  expect(y + height, 'clear of the home indicator').toBeLessThanOrEqual(844 - 34);

  // Three screens lie on each other by now: the bra, the form and the pyjama set. The first Back
  // must uncover the form with its text kept, the second the bra.
  await page.goBack();
  await expect(see.field('First Name')).toHaveValue('Mona');
  await page.goBack();
  await expect(see.text('Amara Lace Plunge Bra').first()).toBeVisible();

  // The same product is now opened straight from another product's page, and Back must still lead
  // to that page.
  await app.openLink(linkTo(EXAMPLE.sized));
  await expect(see.text('Satin Long Pyjama Set').first()).toBeVisible();
  await page.goBack();
  await expect(see.text('Amara Lace Plunge Bra').first()).toBeVisible();

  // Here the link comes while another tab is in front. Back must lead to the bra that was open
  // before, not to the account.
  await see.tab('Account').click();
  await app.openLink(linkTo(EXAMPLE.sized));
  await expect(see.text('Satin Long Pyjama Set').first()).toBeVisible();
  await page.goBack();
  await expect(see.text('Amara Lace Plunge Bra').first()).toBeVisible();
});

test('a link to a tab asks before it closes what she is filling in', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ customer: demoSignIns.frequent.email, link: '/en/contact' });
  // Opening the dropdown fills in nothing, so the link that follows may close the page without
  // asking.
  await see.id('feedback_dropdown').click();
  await app.openLink('/en/wishlist');
  await expect(see.text('My Favourites')).toBeVisible();

  await app.openLink('/en/contact');
  const name = see.field('First Name');
  await name.fill('Mona');
  await app.openLink('/en/wishlist');
  await expect(see.text('Leave this page?')).toBeVisible();
  // Neither Escape, pressed several times, nor Back may answer the question for her. "Stay" can be
  // pressed afterwards only if it is still open.
  for (const key of ['Escape', 'Escape', 'Escape']) await page.keyboard.press(key);
  await page.goBack();
  await see.button('Stay').click();

  // A link that fails has no reason to close anything.
  world.fail('GET /deeplink', { once: true });
  await app.openLink('/en/new-in');
  await expect(see.text('Page not found')).toBeVisible();
  // Back takes away the error page alone. The form underneath must still hold the name, which
  // shows that the failed link closed nothing.
  await page.goBack();
  await expect(name).toHaveValue('Mona');

  await app.openLink('/en/wishlist');
  await expect(see.button('Leave')).toBeVisible();
  // It opens under the question, which stays about the other link.
  await app.openLink('/en/delivery-information');
  await expect(see.text('Delivery Information')).toBeVisible();
  // Two links have come since the form was filled in. "Leave" must follow the one that raised the
  // question, so she lands on the favourites and not on the delivery page.
  await see.button('Leave').click();
  await expect(see.text('My Favourites')).toBeVisible();
});

test('"View bag" closes the menu that it lies in, and asks before it closes a form', async ({
  app,
  page,
  see,
}) => {
  await app.open({ link: '/en/contact' });
  await see.field('First Name').fill('Mona');
  // The product is opened over the filled form, so the bag, which "View bag" leads to, cannot be
  // reached without closing both.
  await app.openLink(`/en/buy-${findProduct(EXAMPLE.simple)?.slug}.html`);
  await see.button('Add to bag').last().click();
  await see.id(/^recommendationsSheet.*AddToBagButton$/).click();
  await see.text('View bag').last().click();
  await see.button('Stay').click();
  // "Stay" keeps the form, yet the menu is gone all the same. A single Back from the product then
  // uncovers the form.
  await expect(see.text('Want to complete your look?')).toBeHidden();
  await page.goBack();
  await expect(see.field('First Name')).toHaveValue('Mona');
});

test('a banner that is pressed again while its link is slow opens one page', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open();
  // Held before the first press, so that the second one surely comes while the first is still
  // waiting for its answer.
  const release = world.hold('GET /deeplink');
  const banner = see.id(/trendingCategoriesCarouselCategoryItem$/).first();
  await banner.click();
  await banner.click();
  release();
  await expect(see.text('Filter & Sort')).toBeVisible();
  // One Back must be enough to see the banner again. If both presses had opened a page, the second
  // page would still cover it.
  await page.goBack();
  await expect(banner).toBeVisible();
});

test('a link that fails can be tried again', async ({ app, see, world }) => {
  world.fail('GET /deeplink', { once: true });
  await app.open({ link });
  await expect(see.text('Page not found')).toBeVisible();
  await app.screenshot('link-error-en');

  // The failure was good for one request only. This answer sends the next attempt to the home
  // page, so the error has to give way.
  world.answer('GET /deeplink', { type: 'CONTENT', url: '/en' });
  await see.button('Try Again').click();
  await expect(see.text('Page not found')).toBeHidden();
});

test('the browser’s Back button goes back a screen', async ({ app, page, see, world }) => {
  // Without `once` the failure stays for the whole test, so the error page cannot recover before
  // Back is pressed.
  world.fail('GET /deeplink', { status: 404 });
  await app.open({ link, language: 'ar' });
  await expect(see.id('searchButton')).toBeVisible();
  await app.screenshot('link-error-ar');

  await page.goBack();
  await expect(see.id('searchButton')).toBeHidden();
  await expect(see.id('Touchable_Home_Tab')).toBeVisible();
});
