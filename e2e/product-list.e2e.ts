/*
 * Exercises product lists end to end: scrolling and paging, filters and sorting, searches, the
 * tutorial, and what Back restores. Tests arrange the simulated backend through world (hold, fail,
 * toggles), act through app and page, and then compare the screen with the requests that world has
 * recorded. A hold, failure or toggle has to be set before the action that triggers its request.
 * Counts of requests are read once without retrying, so a visible result is awaited first.
 */
import { expect, test } from './support/fixtures.ts';

const BRAS = '/en/lingerie/bras';
/**
 * Anchored at both ends so that it matches a card itself and not its parts: productCard-0 fits,
 * productCard-0_productName does not.
 */
const CARD = /^productCard-\d+$/;
const ITEMS = /^\d+ Items$/;
const newcomer = { search: { isPLPTutorialCompleted: false } };

test('pages through a category and keeps its place behind a product', async ({
  app,
  page,
  see,
  world,
}) => {
  // A function rather than a value, because the log grows: each call counts the search requests
  // made so far.
  const pages = () => world.requests('GET /products/search').length;
  await app.open({ link: BRAS });
  await expect(see.text(ITEMS)).toBeVisible();
  await expect(see.text('Shop by style')).toBeVisible();
  await app.screenshot('product-list-en');

  // The wheel scrolls whatever lies under the pointer, so the pointer has to rest on the list
  // first; 195 is half of a width of 390.
  await page.mouse.move(195, 600);
  // Each attempt scrolls 1500 pixels further and gives card 41 only 300 ms to appear. The interval
  // of 0 repeats at once, so scrolling goes on while pages are still loading.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(see.id('productCard-41')).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [0] });
  expect(pages()).toBe(3);
  // Card 41 is the 42nd, yet fewer than 40 cards may exist in the page: cards far from the screen
  // must be dropped while scrolling.
  expect(await see.id(CARD).count()).toBeLessThan(40);

  await see
    .id('productCard-41')
    .getByTestId(/productName/)
    .click();
  await expect(see.id('product-list')).toBeHidden();
  await page.goBack();
  await expect(see.id('productCard-41')).toBeInViewport();
  // Still three after coming back: the list has to return from what it already holds, at the same
  // place, without asking the server again.
  expect(pages()).toBe(3);

  await see.button('Back to top').click();
  await see.button('Balconette').click();
  await expect(see.text('Filtered By: Balconette')).toBeVisible();
});

test('Enter opens a product, and the page names its language', async ({ app, page, see }) => {
  // With a string pattern, replace changes the first match alone, which is the language segment:
  // /en/lingerie/bras becomes /ar/lingerie/bras.
  await app.open({ language: 'ar', link: BRAS.replace('en', 'ar') });
  await expect(page.locator('html')).toHaveAttribute('lang', 'ar');
  await see.id('productCard-0_productName').press('Enter');
  await expect(see.id('homeDelivery')).toBeVisible();
});

test('filters and sorts a list', async ({ app, page, see, world }) => {
  await app.open({ link: BRAS });
  // Kept as plain text, since the unfiltered count is compared twice later: on the save button and
  // on the filtered list.
  const all = await see.text(ITEMS).innerText();
  await see.button('Filter & Sort').click();
  await see.text('Colour').click();
  await see.text('Black').click();
  // The button words the same count differently: if the list said "120 Items", this waits until
  // the button no longer reads "120 Results", which shows that choosing Black has changed the
  // count.
  await expect(see.id('save')).not.toHaveText(all.replace('Items', 'Results'));
  await app.screenshot('filter-options-en');
  await see.id('backButton').click();
  await see.text('Price').click();
  await see.text('KWD 10.000 - KWD 20.000').click();
  await see.id('backButton').click();
  await app.screenshot('filters-en');
  await see.id('show-results').click();

  await expect(see.text(ITEMS)).not.toHaveText(all);
  await app.screenshot('product-list-filtered-en');
  // Pressing an applied filter on the list removes that one alone; Black has to survive it.
  await see.text('KWD 10.000 - KWD 20.000').click();
  await expect(see.text('KWD 10.000 - KWD 20.000')).toBeHidden();
  await expect(see.text('Black')).toBeVisible();

  await see.button('Filter & Sort').click();
  // Clearing inside the filters is a draft until it is confirmed. Leaving by the cross discards
  // it, so Black must still be applied on the list.
  await see.id('clearButton').click();
  await see.id('crossButton').click();
  await expect(see.text('Black')).toBeVisible();

  // Scrolls the styles out of view first. Without this, the final check that they are in the
  // viewport would pass even if sorting left the list where it was.
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 500);
  await expect(see.button('Balconette')).not.toBeInViewport();
  await see.button('Filter & Sort').click();
  await see.text('Sort By').click();
  await see.text('Price: high to low').click();
  await see.button('Save').click();
  await expect(see.text(ITEMS)).toBeVisible();
  expect(world.requests('GET /products/search?sortBy=price_desc')).toHaveLength(1);
  // The list starts at its top again, where its styles are on offer.
  await expect(see.button('Balconette')).toBeInViewport();
});

test('a list little longer than the screen stands still at its end', async ({ app, page, see }) => {
  await app.open({ link: BRAS });
  await see.button('Strapless').click();
  await expect(see.text('5 Items')).toBeVisible();
  const list = see.id('product-list');
  // The height of the list that does not fit on the screen.
  const hidden = await list.evaluate((node) => node.scrollHeight - node.clientHeight);
  // Enlarges the window until about 100 pixels stay hidden, given a starting height of 844. If 400
  // were hidden, the new height is 1144: the list gains 300 and 100 remain.
  await page.setViewportSize({ width: 390, height: 844 + hidden - 100 });

  // Runs inside the page. It notes the visible height, scrolls the remaining 100 pixels to the
  // end, lets ten frames pass so that any reaction to the scroll can be drawn, and returns the
  // change in height. Anything but 0 means the list resized itself at its end.
  const growth = await list.evaluate(async (node) => {
    const height = node.clientHeight;
    node.scrollTop = 100;
    for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame);
    return node.clientHeight - height;
  });
  expect(growth).toBe(0);
});

test('a card turns to a colour pressed before its details came', async ({ app, see, world }) => {
  // Set before the app opens, because the list asks for these details while loading. The swatch is
  // then pressed while the answer is still held back, and the choice must outlive its arrival.
  const release = world.hold('POST /products/list?context=products-promotions');
  await app.open({ link: BRAS });
  const swatch = see.id('productCard-0').getByTestId(/Button1$/);
  await swatch.click();
  release();
  await expect(swatch).toHaveAttribute('aria-selected', 'true');
});

test('adds a simple product to the bag from its card', async ({ app, see }) => {
  await app.open({ link: '/en/beauty/fragrance' });
  await see.button('ADD TO BAG').first().click();
  await expect(see.text(/^view bag$/i)).toBeVisible();
  await app.screenshot('product-list-simple-en');
});

test('a search fails, finds nothing, and is narrowed to two departments', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open();
  await see.id('Touchable_Search_Tab').click();
  await page.getByRole('link', { name: 'Start typing to search' }).click();
  // Fails the first search alone, so the same query succeeds when Try Again is pressed and shows
  // the page for no results.
  world.fail('GET /products/search', { status: 500, once: true });
  await page.getByRole('textbox').fill('zzz');
  await page.keyboard.press('Enter');
  await see.button('Try Again').click();
  await expect(see.text('Best sellers')).toBeVisible();
  await app.screenshot('product-list-no-results-en');

  await page.goBack();
  await page.getByRole('textbox').fill('black');
  await page.keyboard.press('Enter');
  // The end anchor ties the name to the end of the test id, so chip('Sport') does not match an id
  // that ends in "Sports Bras".
  const chip = (name: string) => see.id(new RegExp(`chips${name}$`));
  await chip('Lingerie').click();
  await expect(see.text(ITEMS)).toBeVisible();
  await chip('Sport').click();
  await expect(see.text(ITEMS)).toBeVisible();
  await expect(chip('Lingerie')).toHaveAttribute('aria-selected', 'true');
  await expect(chip('Sport')).toHaveAttribute('aria-selected', 'true');
  // The second department is added to the first instead of replacing it, and both travel in a
  // single request.
  expect(world.requests('GET /products/search?categoryIds=Lingerie,Sport')).toHaveLength(1);
  await app.screenshot('product-list-search-en');

  // Takes the first element with any text inside a card's promotions. It opens another list, which
  // has no Sport chip, and Back must then restore the search with its departments.
  await see
    .id(/productPromotions/)
    .getByText(/./)
    .first()
    .click();
  await expect(chip('Sport')).toBeHidden();
  await expect(see.text(ITEMS)).toBeVisible();
  await page.goBack();
  await expect(chip('Sport')).toHaveAttribute('aria-selected', 'true');
});

test('a search keeps its query, its department and its place, whatever another list does', async ({
  app,
  page,
  see,
  world,
}) => {
  const chip = (name: string) => see.id(new RegExp(`chips.*${name}$`));
  // Starts from the search bar of whichever tab is in front, so the same steps can run a search on
  // the Search tab and another on home.
  const search = async (suggestion: string) => {
    await see.id('searchBarButton').click();
    await page.getByRole('textbox').fill('bra');
    await see.text(suggestion).first().click();
  };
  world.setToggles({ isFeatureSearchSuggestionL1CategoryEnabled: true });
  await app.open();
  await see.id('Touchable_Search_Tab').click();
  await search('Sports Bras');
  const narrowed = await see.text(ITEMS).innerText();

  // On home, a search within a category that offers its styles.
  await see.tab(/^New$/).click();
  await search('Bras');
  await see.button('Balconette').click();
  await expect(see.text('Filtered By: Balconette')).toBeVisible();
  await expect(see.text(ITEMS)).toBeVisible();
  // Choosing a style must not lose the typed words: the latest request still carries "bra",
  // whatever other parameters it has.
  expect(world.requests('GET /products/search').at(-1)?.query).toMatchObject({ query: 'bra' });

  await see.id('Touchable_Search_Tab').click();
  // The search on home had its own department and style; the count on this tab must be the one
  // read before it.
  await expect(see.text(ITEMS)).toHaveText(narrowed);
  // Pressing the selected department lifts it, which changes the count and removes the chip.
  await chip('Sports Bras').click();
  await expect(see.text(ITEMS)).not.toHaveText(narrowed);
  await expect(chip('Sports Bras')).toBeHidden();
});

test('shows the tutorial once', async ({ app, page, see }) => {
  const hint = see.text('Swipe images to see all photos here');
  await app.open({ link: '/en/lingerie/briefs', stored: newcomer });
  await expect(hint).toBeVisible();
  await expect(see.id('product-list').getByTestId('filterButton')).toBeVisible();
  await app.screenshot('product-list-tutorial-en');
  await see.id('tutorialCard').click();
  await expect(hint).toBeHidden();

  await app.openLink(BRAS);
  await expect(see.text('Shop by style')).toBeVisible();
  // The list has to be on screen before dialogs are counted, as a count of 0 would also pass on a
  // page that has not loaded yet.
  await expect(see.id('productCard-0')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('shows a list, its tutorial and its filters in Arabic', async ({ app, page, see }) => {
  await app.open({ language: 'ar', link: '/ar/lingerie/bras', stored: newcomer });
  // The tutorial draws a copy of the first card, which must lie exactly over the real one in a
  // right-to-left layout too. Both corners are measured again until they agree, since positions
  // may still be settling.
  await expect
    .poll(async () => {
      const copy = await see.id('tutorialCard').boundingBox();
      const card = await see.id('productCard-0').boundingBox();
      return [copy?.x === card?.x, copy?.y === card?.y];
    })
    .toEqual([true, true]);
  await app.screenshot('product-list-tutorial-ar');
  await page.mouse.click(195, 20);
  await expect(see.id('tutorialCard')).toBeHidden();
  await app.screenshot('product-list-ar');
  await see.id('filterButton').click();
  await app.screenshot('filters-ar');
  await see.text('السعر').click();
  await see.id('filterOptionsRadioListItem').first().click();
  await app.screenshot('filter-options-ar');
});

test('Back leads from a product through its promotion to the first product', async ({
  app,
  page,
  see,
}) => {
  // A locator is resolved anew at each use, so it reads the name of whichever product is open at
  // that moment, while first below is a fixed string.
  const name = see.id('productDetailsCard_attributesName');
  await app.open({ link: BRAS });
  await see
    .id('productCard-0')
    .getByTestId(/productName/)
    .click();
  const first = await name.innerText();
  await see.id('productDetailsCard').getByText('20% off your second bra').click();
  await see
    .id('productCard-3')
    .getByTestId(/productName/)
    .click();
  // Proves that the second product is a different one; otherwise finding the first name at the end
  // would say nothing about Back.
  await expect(name).not.toHaveText(first);

  await page.goBack();
  await expect(see.text(ITEMS)).toBeVisible();
  await page.goBack();
  await expect(name).toHaveText(first);
});

test('a list gets its own banners back after another list', async ({ app, page, see }) => {
  // The page of Briefs places the filter bar among its banners.
  const barAmongBanners = see.id('product-list').getByTestId('filterButton');
  await app.open({ link: '/en/lingerie' });
  await see.id(/chips.*Briefs$/).click();
  await expect(barAmongBanners).toBeVisible();

  // Briefs was opened from this list and has banners of its own. After Back the items are awaited
  // first, so that the missing filter bar is judged on a loaded list.
  await page.goBack();
  await expect(see.id(/chips.*Bras$/)).toBeVisible();
  await expect(see.text(ITEMS)).toBeVisible();
  await expect(barAmongBanners).toBeHidden();
});
