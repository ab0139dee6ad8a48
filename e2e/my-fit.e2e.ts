/*
 * Covers the fitting guide: finding a size by measuring, judging a bra already owned, choosing a
 * style, and entering a known size. The tests start at the same screen, follow one route through
 * its questions, and check the result or the product list it leads to. The last two also steer
 * world, by holding search answers or emptying stock, to fix the order in which things happen.
 */
import { PRODUCTS } from '../sandbox/data/catalogue/products.ts';
import { setStock } from '../sandbox/data/catalogue/stock.ts';
import { expect, test } from './support/fixtures.ts';

test('a guest measures herself and shops her size', async ({ app, see }) => {
  await app.open({ link: '/myFit' });
  await see.button('FIND MY SIZE').click();
  await see.id('submitButton').click();
  await see.id('fittingConditionsList_button').click();

  // The unit is chosen before typing, so 33 and 36 are read as inches and come out as 34B.
  await see.text('Inches').click();
  await see.field('Band Size').fill('33');
  await see.field('Bust Size').fill('36');
  await see.id('sizeCalculator_button').click();

  await expect(see.text('34B')).toBeVisible();
  await expect(see.text('Fits you the best')).toBeVisible();
  await see.button('Shop my size').click();
  await expect(see.text('Amara Lace Plunge Bra').first()).toBeVisible();
  await see.text('34B').click();
  await expect(see.text('45 Items')).toBeVisible();
});

test('an evaluated size is kept, and can be deleted', async ({ app, see, page }) => {
  await app.open({ link: '/myFit' });
  await see.button('FIND MY SIZE').click();
  await see.text('Evaluate My Bra').click();
  await see.id('submitButton').click();
  await see.id('evaluateConditionsList_button').click();
  await see.text('34').click();
  await see.text('C').click();
  // Listed in the order the screens appear, each accepted as it stands. The 34C entered above ends
  // as 36B, one band up and one cup down.
  for (const step of [
    'selectBraSizeStep',
    'evaluateBandStep',
    'evaluateMyBraHooks',
    'evaluateMyBraCupsFit',
  ]) {
    await see.id(`${step}_button`).click();
  }
  await expect(see.text('Your Saved Bra Size:')).toBeVisible();
  await see.id('headerButtonCross').click();
  await expect(see.id('myFitCard_myFitSizeStyleValue')).toHaveText('36B');

  await see.id('myFitCard_deleteIcon').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(see.text('Your Size is deleted')).toBeVisible();
});

test('a style is found, saved and shopped', async ({ app, see, page, world }) => {
  await app.open({ link: '/myFit' });
  await see.button('FIND MY STYLE').click();
  // A double press answers one question only.
  await see.button('Choose').first().dblclick();
  await expect(see.text('What lining do you prefer?')).toBeVisible();
  // One Back reaches the first question again, which shows that the double press moved on by a
  // single step.
  await page.goBack();
  await expect(see.text('Searching for a particular bra type?')).toBeVisible();
  await see.button('Choose').first().click();
  await expect(see.text('What lining do you prefer?')).toBeVisible();
  await see.button('Choose').first().click();
  await see.id('colorspreferred_colorsItem1').click();
  // The two holds are released separately: she goes back while saving is unfinished, and the style
  // list must show its heading while the products are still awaited.
  const release = world.hold('GET /products/search');
  const finishSaving = world.hold('GET /products/search/facets');
  await see.button('Get my style').click();
  await page.goBack();
  finishSaving();
  await see.button('Shop my style').click();
  await expect(see.text('Wired, Push-Up')).toBeVisible();
  release();
  await page.goBack();
  await expect(see.text('Will Look Good on You')).toBeVisible();

  await see.id('headerButtonCross').click();
  await see.button('SHOP BY STYLE').click();
  await expect(see.text('Wired, Push-Up')).toBeVisible();
  await expect(see.text('Amara Lace Plunge Bra').first()).toBeVisible();
});

test('when her size has just sold out everywhere, she is offered other lingerie', async ({
  app,
  see,
  world,
}) => {
  await app.open({ link: '/myFit' });
  await see.text('I Know My Size').click();
  await see.text('34').click();
  await see.text('B').click();
  await see.button('Save').click();
  // The save and the screen each check the stock.
  await expect
    .poll(() => world.requests('HEAD /products/search').filter(({ status }) => status).length)
    .toBe(2);

  // Emptying the stock must wait for both checks, or one of them could already find the size sold
  // out. Any variant whose code contains 34B is set to zero, across the whole catalogue.
  for (const { code } of PRODUCTS.flatMap(({ variants }) => variants))
    if (code.includes('34B')) setStock(world, code, 0);
  await see.button('SHOP BY SIZE').click();
  await expect(see.text('Size is Out of Stock')).toBeVisible();
  await expect(see.text('Recommended for you')).toBeVisible();
  await see.button('Shop Lingerie').click();
  await expect(see.text('Filter & Sort')).toBeVisible();
  // Checked once the list is up, as a missing label would pass at any earlier moment. Her size is
  // not applied as a filter.
  await expect(see.text('34B')).toBeHidden();
});
