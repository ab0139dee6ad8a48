/*
 * Exercises a signed-in member's favourites list: moving an item to the bag, undoing a removal,
 * working offline, and how Back treats the list and its size sheet. The tests start from the same
 * list of 17 items, opened before each one, so a count of 16 means one card has gone and 17 means
 * it is back. Cards are found by an id built from the product code.
 */
import { demoSignIns } from '../sandbox/data/demo.ts';
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { expect, test } from './support/fixtures.ts';

const cardOf = (productCode: string) => `productCardFavourites_${productCode}`;

test.beforeEach(async ({ app, see }) => {
  await app.open({ customer: demoSignIns.member.email, link: '/en/wishlist' });
  await expect(see.text('17 Items')).toBeVisible();
});

test('a favourite goes to the bag in the size she chooses, and Back returns to the others', async ({
  page,
  see,
  world,
}) => {
  const card = see.id(cardOf(EXAMPLE.sized));
  await card.getByRole('button', { name: 'Move to bag' }).click();

  const sheet = see.id('Select size');
  // The card and the sheet both have a Move to bag button, so the search is confined to the sheet.
  const confirm = sheet.getByRole('button', { name: 'Move to bag' });
  await expect(confirm).toBeDisabled();
  // Without exact, the name M would also match Move to bag, since Playwright matches names by
  // substring and ignores case.
  await sheet.getByRole('button', { name: 'M', exact: true }).click();
  await expect(sheet.getByText('In Stock')).toBeVisible();
  await confirm.click();

  await expect(see.text('Item added to the shopping bag.')).toBeVisible();
  await expect(see.text('Want to complete your look?')).toBeVisible();
  await expect(card).toBeHidden();
  await expect(see.text('16 Items')).toBeVisible();
  expect(world.requests('POST /cart/items')).toHaveLength(1);

  await see.text('View bag').click();
  await expect(see.button('Checkout')).toBeVisible();
  await page.goBack();
  await expect(see.text('16 Items')).toBeVisible();
  // Back restores the list as it now stands, without the suggestions that followed the move.
  await expect(see.text('Want to complete your look?')).toBeHidden();
});

test('a removal can be undone', async ({ see, world }) => {
  const card = see.id(cardOf(EXAMPLE.bra));
  await card.getByRole('button', { name: 'Remove' }).last().click();
  await expect(card).toBeHidden();
  await expect(see.text('16 Items')).toBeVisible();

  await see.text('Undo').click();
  await expect(card).toBeVisible();
  await expect(see.text('17 Items')).toBeVisible();
  // No DELETE was sent at all: a removal sent at once and then reversed would show up here.
  expect(world.requests().filter(({ method }) => method === 'DELETE')).toEqual([]);
});

test('she keeps the list and her place in it offline, and behind a product', async ({
  page,
  see,
  world,
}) => {
  // The pattern covers any method and path, so the removal and its undo both have to work without
  // an answer from the server.
  const reconnect = world.drop('* *');
  await see.button('Remove').last().click();
  await expect(see.text('16 Items')).toBeVisible();
  await see.text('Undo').click();
  await expect(see.text('17 Items')).toBeVisible();
  reconnect();

  // The anchored pattern skips ids with a lowercase or underscored suffix. Counting starts at
  // zero, so nth(7) is the eighth card.
  const eighth = see.id(/^productCardFavourites_[A-Z0-9-]+$/).nth(7);
  await eighth.scrollIntoViewIfNeeded();
  // Clicks 50 pixels in from the card's top left corner, not at its centre, which is Playwright's
  // default.
  await eighth.click({ position: { x: 50, y: 50 } });
  await expect(see.id('productDetailsCard')).toBeVisible();
  await page.goBack();
  await expect(eighth).toBeInViewport();
});

test('an open sheet goes out of view with its screen, and Back closes it first', async ({
  app,
  page,
  see,
}) => {
  const card = see.id(cardOf(EXAMPLE.sized));
  const sheet = see.id('Select size');
  await card.getByRole('button', { name: 'Move to bag' }).click();
  await expect(sheet).toBeVisible();

  await app.openLink('halvenor://shop');
  await expect(see.text('Bodysuits')).toBeVisible();
  await expect(sheet).toBeHidden();
  await see.tab(/Account/).click();
  await expect(sheet).toBeVisible();
  // This Back closes the sheet alone; the card staying visible shows that the list was not left.
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(card).toBeVisible();
});

test("the size sheet shows the category's size guide in either unit", async ({ page, see }) => {
  await see.id(cardOf(EXAMPLE.sized)).getByRole('button', { name: 'Move to bag' }).click();
  await see.button('L').click();
  await see.text('Size guide').click();
  await expect(see.text('71–76')).toBeVisible();

  await see.text('Inches').click();
  // The same range in the other unit: 28 × 2.54 is about 71 and 30 × 2.54 about 76.
  await expect(see.text('28–30')).toBeVisible();

  await page.goBack();
  await expect(see.text('Select Size')).toBeVisible();
  await expect(see.button('L')).toHaveAttribute('aria-selected', 'true');
});
