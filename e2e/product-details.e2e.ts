/*
 * Covers the product page from the moment it opens to the item in the bag: choosing a size or
 * quantity, recommendations, sharing, zooming, gifts and products in preview. The tests open a
 * product by its own link or from a list, and several hold or fail the request named in `PAGE` to
 * see the page before its details arrive. The sight of `homeDelivery` is used as the sign that
 * they have. Others cover the page with a further screen and go back, to check that sheets and the
 * zoom view stay with the page they belong to.
 */
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { setStock } from '../sandbox/data/catalogue/stock.ts';
import { expect, test } from './support/fixtures.ts';

/**
 * The code must be one that `findProduct` knows, or the link would read buy-undefined.html.
 */
const linkTo = (code: string) => `/en/buy-${findProduct(code)?.slug}.html`;
const nameOf = (code: string) => findProduct(code)?.name.en ?? code;
/**
 * The query is part of the pattern, which sets the request for a product page apart from other
 * product lists.
 */
const PAGE = 'POST /products/list?context=pdp';

test('she picks a band and a cup, and the bra goes into her bag, from which Back returns', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: linkTo(EXAMPLE.bra) });
  await expect(see.id('homeDelivery')).toBeVisible();
  await see.id('bottomBar').getByRole('button', { name: 'Add to bag' }).click();

  const sheet = see.id('sizeSheet');
  await sheet.getByRole('button', { name: '34', exact: true }).click();
  // Names match by part and without regard to case unless `exact` is set: a plain "B" would also
  // find "Add to bag".
  await sheet.getByRole('button', { name: 'B', exact: true }).click();
  await expect(sheet.getByText('In Stock')).toBeVisible();
  await sheet.getByRole('button', { name: 'Add to bag' }).click();

  await expect(see.text('Item added to the shopping bag.')).toBeVisible();
  await expect(see.text('Want to complete your look?')).toBeVisible();
  // One press must add the bra once.
  expect(world.requests('POST /cart/items')).toHaveLength(1);

  await see.text('View bag').click();
  await expect(see.button('Checkout')).toBeVisible();
  await page.goBack();
  await expect(see.id('homeDelivery')).toBeVisible();
  // The recommendations were open when she left for the bag. Back returns to the product without
  // them.
  await expect(see.text('Want to complete your look?')).toBeHidden();
});

test('the name and price follow her down to a recommendation, and Back returns', async ({
  app,
  see,
}) => {
  await app.open({ link: linkTo(EXAMPLE.bra) });
  const name = see.id('productDetailsCard_attributesName');
  await see.id('similarCarousel').scrollIntoViewIfNeeded();
  await expect(see.id('stickyRow')).toHaveCSS('height', '36px');

  // `force` presses without waiting for the picture to be still and uncovered.
  await see.id('similarCarousel').locator('img').first().click({ force: true });
  await expect(name).not.toHaveText(nameOf(EXAMPLE.bra));
  await see.id(/detailsHeader.back$/).click();
  await expect(name).toHaveText(nameOf(EXAMPLE.bra));
});

test('the name and price stay in their places while a product loads', async ({
  app,
  see,
  world,
}) => {
  await app.open({ link: '/en/lingerie/bras' });
  // Set after the list has opened, so it holds the page of the product that is pressed next.
  const release = world.hold(PAGE);
  await see
    .id('productCard-0')
    .getByTestId(/productName/)
    .click();
  // Measures both elements in one go. An entry is null for one that is not shown, hence the wait
  // for the price before the first use.
  const places = () =>
    Promise.all(
      ['Name', 'FinalPrice'].map((part) =>
        see.id(`productDetailsCard_attributes${part}`).boundingBox(),
      ),
    );
  await expect(see.id('productDetailsCard_attributesFinalPrice')).toBeVisible();
  // Taken while the request is held, when the page can show just what it knew beforehand.
  const before = await places();
  release();
  await expect(see.id('homeDelivery')).toBeVisible();
  // The boxes are compared by place and by size, so a price that grew wider would fail as well as
  // one that moved.
  await expect.poll(places).toEqual(before);
});

test('a product opened over a covered page shows no stray sheet', async ({ app, see }) => {
  await app.open({ link: linkTo(EXAMPLE.bra) });
  await see.text('20% off your second bra').first().click();
  await expect(see.text('Filter & Sort')).toBeVisible();
  // The list opened from the offer covers the first product, and this link puts another product on
  // top of it.
  await app.openLink(linkTo(EXAMPLE.sized));

  await see.id('productDetailsCard_coloursItem2').click();
  await expect(see.id('productDetailsCard_coloursItem2')).toHaveAttribute('aria-selected', 'true');
  // Checked after the colour has been taken, so the new page has already answered a press.
  await expect(see.text('Want to complete your look?')).toBeHidden();
});

test('a fragrance is bought by quantity, up to its stock', async ({ app, page, see, world }) => {
  // Five pieces in stock must give exactly the quantities 1 to 5 in the sheet.
  setStock(world, EXAMPLE.simple, 5);
  world.setToggles({ isFeatureRecommendationsBottomSheetEnabled: false });
  // Has to come before the app opens, so that its timers run on the clock that `runFor` moves on
  // below.
  await page.clock.install();
  await app.open({ link: linkTo(EXAMPLE.simple) });
  await see.text('Qty').click();
  const sheet = see.id('quantitySheet');
  await expect(sheet.getByText(/^\d+$/)).toHaveText(['1', '2', '3', '4', '5']);
  await sheet.getByText('3', { exact: true }).click();
  // "Add to bag" is in plain sight by now, though the sheet's backdrop still fades.
  await page.clock.runFor(600);
  // A press at a point of the window goes straight there, where a press on the button would first
  // wait for the backdrop to be gone. The numbers fit the window size in use, so a change of size
  // or layout moves the target.
  await page.mouse.click(286, 743);

  await expect(see.text('Item added to the shopping bag.')).toBeVisible();
  // Accepts either name for the field; what counts is that 3 was sent.
  expect(JSON.stringify(world.requests('POST /cart/items')[0]?.body)).toMatch(/"(qty|quantity)":3/);
});

test('a product can be shared once its address is known', async ({ app, page, see, world }) => {
  const release = world.hold(PAGE);
  await app.open({ link: linkTo(EXAMPLE.bra) });
  const share = see.id('productDetailsCard_attributesShare');
  await expect(share).toBeDisabled();
  release();
  // The press waits until the button is enabled, which happens after the held reply has come.
  await share.click();
  const shared = await page.evaluate(() => device.sent.shared);
  expect(shared).toMatchObject([{ title: nameOf(EXAMPLE.bra), url: /^http/ }]);
});

test('a failed page can be tried again, and leads to its details', async ({
  app,
  page,
  see,
  world,
}) => {
  world.fail(PAGE, { status: 500, once: true });
  // With pinching off, this test presses a picture and gets a zoom view with a close button.
  world.setToggles({ isFeaturePDPImagesPinchToZoomEnabled: false });
  await app.open({ link: linkTo(EXAMPLE.notReturnable) });
  await see.button(/try again/i).click();
  await expect(see.text('Ineligible for Return')).toBeVisible();

  await see.id(/productImages.slide1$/).click();
  const close = see.id('zoomImages_close');
  await expect(close).toBeVisible();
  // Opens another page over the zoom view, which must hide with its product and be there again
  // after Back. It is closed before the details are pressed, as it would cover them.
  await app.openLink('/en/faqs');
  await expect(close).toBeHidden();
  await page.goBack();
  await close.click();

  await see.text('Product Details').click();
  await expect(see.text('Please note this product is not refundable')).toBeVisible();
  await expect(see.text('Article Number')).toBeVisible();
});

test('a product in preview can only be kept for later', async ({ app, see }) => {
  await app.open({ link: linkTo(EXAMPLE.preview) });
  // The bottom bar offers favourites where other products have "Add to bag".
  await see.id('bottomBar').getByRole('button', { name: 'Add to favourites' }).click();
  await expect(see.id(/detailsHeader.favourite$/)).toHaveAttribute('aria-selected', 'true');
  await expect(see.text('Delivery Information')).toBeHidden();
});

test('a free gift shows its terms', async ({ app, page, see }) => {
  await app.open({ link: linkTo(EXAMPLE.fragrance) });
  await see.id('freeGift').click();
  const terms = page.getByTestId('freeGiftBottomSheet').frameLocator('iframe');
  // Asks just that the text is in the frame's document, whether or not it can be seen.
  await expect(terms.getByText(/while stocks last/)).toBeAttached();
});

test.describe('with fingers', () => {
  // Touch is an option of the browser context, so it is set for the group before its page is made.
  test.use({ hasTouch: true });

  test('a pinch enlarges the picture until she lets go', async ({ app, see, page }) => {
    await app.open({ link: linkTo(EXAMPLE.bra) });
    await expect(see.id('homeDelivery')).toBeVisible();
    await expect(see.button('Enlarge the picture')).toHaveCount(0);
    // Playwright's own touchscreen taps with a single finger. Two at once go through the DevTools
    // protocol, which ties this test to Chromium.
    const devTools = await page.context().newCDPSession(page);
    // Puts two fingers at equal distances from x 195: a spread of 20 gives 175 and 215. The index
    // serves as the id, so a finger keeps its identity from one event to the next.
    const touch = (type: 'touchStart' | 'touchMove', spread: number) =>
      devTools.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [-spread, spread].map((offset, id) => ({ id, x: 195 + offset, y: 300 })),
      });

    await touch('touchStart', 20);
    // Moves the fingers from 40 to 200 pixels apart in four steps, sent one after the other.
    for (const spread of [40, 60, 80, 100]) await touch('touchMove', spread);
    await expect(see.id('zoomedCopy')).toBeVisible();

    // An empty list of points means that both fingers are lifted, and the enlarged copy must go
    // with them.
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(see.id('zoomedCopy')).toBeHidden();
  });
});
