/*
 * Browses departments and sections and uses the search, in English and Arabic, with the toggles
 * that change their layout. Toggles, stored searches and failures that concern the first load are
 * set before `app.open`, and later ones just before the press they are meant for. Some tests look
 * at content, others at what stays: the scroll position, the focus, and the very elements of a
 * tab.
 */
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

const SEARCH_TAB = 'Touchable_Search_Tab';
/**
 * Spread into `setToggles` where a test needs the plain list of departments, so that a single
 * further toggle can be varied next to it.
 */
const plainTabs = {
  isFeatureSuperCategoriesEnabled: false,
  isFeatureL2CategoriesCarouselEnabled: false,
};

test('browses from a department down to its sections', async ({ app, see, world }) => {
  world.setToggles({ ...plainTabs, isCategoryPageFeatureEnabled: false });
  await app.open();
  await see.id(SEARCH_TAB).click();
  await expect(see.text('Bodysuits')).toBeVisible();
  await app.screenshot('categories-en');

  await see.text('Bras').click();
  // With the category page off, the first row leads to the whole section. Home, further down,
  // begins with Candles instead, so the row is not a fixture of every section.
  await expect(see.id('categoryRow_1').first()).toHaveText('View all');
  await expect(see.text('Balconette')).toBeVisible();
  await app.screenshot('subcategories-en');

  await see.id('headerButton').click();
  await see.tab('Beauty').click();
  await see.text('Home').first().click();
  await expect(see.id('categoryRow_1').first()).toHaveText('Candles');

  await see.id('headerButton').click();
  await see.tab('Sport').click();
  await see.text('Bottoms').click();
  await expect(see.text('Cycling & Running Shorts')).toBeVisible();
});

test('a section opens at its top, also when she has read on in another', async ({
  app,
  page,
  see,
}) => {
  await app.open();
  await see.id(SEARCH_TAB).click();
  // The wheel scrolls whatever lies under the mouse, so the pointer is put on the list first.
  await see.text('Push-Up').hover();
  await page.mouse.wheel(0, 600);
  await expect(see.text('Push-Up')).not.toBeInViewport();

  await see.tab('Briefs').click();
  // Briefs was not scrolled, so its first entries must show although the section before was 600
  // pixels down.
  await expect(see.text('Bikini')).toBeInViewport();
});

test('the search can be opened while the first page of a department loads', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open();
  await expect(see.id('configurablePage')).toBeVisible();
  // The condition limits the hold to requests whose body mentions `COVER_`; others to the same
  // address go through. It is not released, so the department goes on loading until the test ends.
  world.hold('POST /customer/dy/choose', {
    when: ({ body }) => JSON.stringify(body).includes('COVER_'),
  });
  await see.id(SEARCH_TAB).click();
  await expect(see.id('rootCategories')).toBeVisible();
  // The box is measured because the press goes to a bare point, 20 pixels in from the button's top
  // left corner.
  const { x = 0, y = 0 } = (await see.id('searchBarButton').boundingBox()) ?? {};
  // A press that does not wait for the loader to go, as hers does not.
  await page.mouse.click(x + 20, y + 20);
  await expect(page.getByRole('textbox')).toBeFocused();
});

test('a failed load of the departments can be tried again', async ({ app, see, world }) => {
  world.setToggles(plainTabs);
  // Has to be set before the app opens, so that no earlier load can succeed. The function it
  // returns ends the failure, and Try Again must then do the rest without a restart.
  const mend = world.fail('GET /categories');
  await app.open();
  await see.id(SEARCH_TAB).click();
  await expect(see.text('Oops!')).toBeVisible();

  mend();
  await see.button('Try Again').click();
  await expect(see.text('Bodysuits')).toBeVisible();
});

test('suggests while typing and remembers what was searched', async ({ app, page, see, world }) => {
  world.setToggles({ isFeatureSearchSuggestionL1CategoryEnabled: true });
  // Recent searches are put into the app's storage beforehand, as if she had searched on an
  // earlier visit.
  await app.open({ stored: { search: { recentSearches: ['lace', 'silk robe'] } } });
  await see.id(SEARCH_TAB).click();
  await see.id('searchBarButton').click();

  const field = page.getByRole('textbox');
  await expect(field).toBeFocused();
  await expect(see.button('satin pyjamas')).toBeVisible();
  await app.screenshot('search-en');

  await field.fill('bra');
  await expect(see.text('Trending Searches')).toBeHidden();
  await expect(see.text('Sports Bras')).toBeVisible();
  await app.screenshot('search-suggestions-en');

  // The pattern covers any method and any path, so the whole connection is gone when Enter starts
  // the search. Suggestions were fetched before this and do not blur the result.
  const reconnect = world.drop('* *');
  await field.press('Enter');
  await expect(see.text('Problem Connecting')).toBeVisible();
  reconnect();
  await see.button('Try Again').click();
  await expect(see.text('Problem Connecting')).toBeHidden();
});

test('a small phone has room for the recent searches above its keyboard', async ({
  app,
  page,
  see,
}) => {
  // At 368 pixels, the height is 200 less than on the small phone of other tests, the space that a
  // keyboard would take.
  await page.setViewportSize({ width: 320, height: 368 });
  const recentSearches = ['lace', 'silk robe', 'slip', 'satin', 'rose', 'cotton'];
  await app.open({ stored: { search: { recentSearches } } });
  await see.id(SEARCH_TAB).click();
  await see.id('searchBarButton').click();
  await see.text('lace').hover();
  await page.mouse.wheel(0, 300);
  // Once the list has scrolled, the heading below must have left the screen, which shows that the
  // recent searches can move within the little room there is.
  await expect(see.text('Trending Searches')).not.toBeInViewport();
});

test('shows the departments and the search in Arabic', async ({ app, page, see }) => {
  await app.open({ language: 'ar', stored: { search: { recentSearches: ['دانتيل'] } } });
  await see.id(SEARCH_TAB).click();
  await expect(see.text('حمالات الصدر').first()).toBeVisible();
  await app.screenshot('categories-ar');

  await see.id('searchBarButton').click();
  await expect(see.button('عود')).toBeVisible();
  await app.screenshot('search-ar');

  await page.getByRole('textbox').fill('حمالة');
  await expect(see.text('حمالة رافعة')).toBeVisible();
  await app.screenshot('search-suggestions-ar');
});

test('a section with a page of its own shows its blocks in place of "View all"', async ({
  app,
  page,
  see,
  world,
}) => {
  // Differs from the first test in one toggle: with the category page on, the same press on Bras
  // starts with Push-Up, where "View all" stood before.
  world.setToggles({ ...plainTabs, isCategoryPageFeatureEnabled: true });
  await app.open();
  await see.id(SEARCH_TAB).click();
  await see.text('Bras').click();

  await expect(see.id('categoryRow_1').first()).toHaveText('Push-Up');
  await expect(page.getByTestId(/^productSubcategoriesPageDynamicBlock/).first()).toBeVisible();
  await app.screenshot('subcategories-page-en');
});

test('the tabs stay as she left them while the others load', async ({ app, see }) => {
  // Pairs a tab with an element that proves its page is showing. `as const` keeps the literal ids,
  // so the comparison with 'IlvoCard' below is checked by the compiler.
  const places = [
    [/^New$/, 'configurablePage'],
    [/Shop/, 'rootCategories'],
    [/My Fit/, 'myFitCardList'],
    [/Account/, 'IlvoCard'],
  ] as const;
  await app.open({ customer: demoSignIns.member.email });

  const shown = [];
  for (const [tab, id] of places) {
    await see.tab(tab).click();
    // This element is one press deeper than the tab itself, and the later rounds expect her to
    // find it still open.
    if (id === 'IlvoCard') await see.text('Ilvo Star').click();
    await expect(see.id(id)).toBeVisible();
    // A handle stays bound to this one DOM node, whereas a locator would search again and accept a
    // page that had been rebuilt.
    shown.push({ tab, element: await see.id(id).elementHandle() });
  }
  // The second round finds what a load of the first has taken.
  for (const { tab, element } of [...shown, ...shown]) {
    // With four tabs listed twice, this makes eight visits. A node that was replaced in the
    // meantime is no longer visible, and the poll fails.
    await see.tab(tab).click();
    await expect.poll(() => element?.isVisible()).toBe(true);
  }
});
