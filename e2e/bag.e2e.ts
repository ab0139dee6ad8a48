/*
 * Exercises the shopping bag: changing and removing lines, promo codes, sold-out lines and large
 * texts. Most tests fill the bag through a link built by `bagLink`, while the sold-out one writes
 * straight into the sandbox's cart. What the screen says is compared with the total on the Bag
 * tab, and in places with `currentBag`, which is the sandbox's own view of the same bag. Several
 * tests press quickly or hold an answer back, to see that a late event does not hit the wrong line
 * or sheet.
 */
import { currentBag } from '../sandbox/data/cart/carts.ts';
import { putInCart } from '../sandbox/data/cart/lines.ts';
import { sharedBagData } from '../sandbox/data/cart/merge.ts';
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { setStock } from '../sandbox/data/catalogue/stock.ts';
import { expect, test } from './support/fixtures.ts';
import { enlargeTexts } from './support/pageScripts.ts';

/**
 * A line is bought by its variant, so the product code gets its size as a suffix.
 */
const PYJAMAS = `${EXAMPLE.sized}-M`;
const BRA = `${EXAMPLE.bra}-34B`;
const THREE_LEFT = `${EXAMPLE.partlySoldOut}-L`;
/**
 * Matches by the end of the test id, so it finds the names of all lines whatever comes before that
 * ending.
 */
const NAMES = /RightContentName$/;

/**
 * Takes quantities by variant; `{ [PYJAMAS]: 1, [THREE_LEFT]: 1 }` opens a bag with two lines and
 * two items.
 */
const bagLink = (quantities: Record<string, number>) =>
  `/en/spc/resume-cart-from-agent?data=${sharedBagData(quantities)}`;

test('a shopper changes quantity and size, and removes a line after second thoughts', async ({
  app,
  page,
  see,
  world,
}) => {
  // The clock must be installed before the app loads, so that the app's timers run on it and
  // `runFor` can move them on later.
  await page.clock.install();
  await app.open({ link: bagLink({ [PYJAMAS]: 1, [THREE_LEFT]: 1 }) });
  await expect(see.text('Going fast! Only 3 in stock online')).toBeVisible();
  // Kept in their order on the screen, to compare after the size change and the undo.
  const names = await see.id(NAMES).allTextContents();
  await app.screenshot('bag');

  await see
    .id(/DropdownQuantity$/)
    .first()
    .click();
  await see.id('quantitySelectorSheet_item3').click();
  // Three of the first line and one of the second make 4.
  await expect(see.tab(/Bag/)).toContainText('4');
  // "Checkout" is in plain sight by now, though the sheet's backdrop still fades.
  await page.clock.runFor(600);
  // Presses a bare point on the screen, as a locator would wait until nothing covers the button
  // and so hide the very case being tested.
  await page.mouse.click(195, 748);
  await expect(see.text('Secure Checkout')).toBeVisible();
  await page.goBack();
  // The sheet belongs to the visit before the checkout and must not be there again when she
  // returns.
  await expect(see.text('Select Quantity')).toBeHidden();

  await see
    .id(/DropdownColorSize$/)
    .first()
    .click();
  await expect(see.button('Update in bag')).toBeDisabled();
  await see.id('Select size').getByRole('button', { name: 'S', exact: true }).click();
  await app.screenshot('bag-size');
  await see.button('Update in bag').click();
  await expect(see.id(/DropdownColorSize$/).first()).toHaveText(/S$/);
  // An array of texts is compared by count and order, so a line that changed size must also keep
  // its place.
  await expect(see.id(NAMES)).toHaveText(names);

  // The next line moves up under the second press.
  await see
    .id(/RemoveButton$/)
    .first()
    .dblclick();
  await expect(see.text('Removed from Bag')).toBeVisible();
  await see.text('Undo').click();
  // Both names in the old order mean that the double press took one line at most and that Undo put
  // it back where it was.
  await expect(see.id(NAMES)).toHaveText(names);

  await see.button('Move to favourites').first().click();
  await expect(see.text('Saved to Favourites')).toBeVisible();
  // There is no `first()` here: Playwright refuses a click that matches several elements, so this
  // also shows that the favourite has left the bag.
  await see.id(/RemoveButton$/).click();
  await expect(see.text('Your bag is empty')).toBeVisible();
  await app.screenshot('bag-empty');
  await see.button('View my favourites').click();
  await expect(see.button('Move to bag')).toBeVisible();
  // Looks at the sandbox's bag, since an empty screen alone would not prove that the removals were
  // saved.
  await expect.poll(() => currentBag(world).lines).toEqual([]);
});

test('the second press of a double press meets nothing that the first has brought up', async ({
  app,
  page,
  see,
}) => {
  await app.open({ link: bagLink({ [PYJAMAS]: 1, [THREE_LEFT]: 1 }) });
  // Presses a control, waits until its outcome is wholly in view, and presses again at the same
  // point, because the mouse has not moved. The second press thus lands on whatever has come up
  // there, and must do nothing. Fixing the time stops the date but lets timers run, so the sheet
  // can still open in between.
  const pressTwice = async (control: RegExp, outcome: string) => {
    // However slow this machine is, no time passes between the two.
    await page.clock.setFixedTime(Date.now());
    await see.id(control).last().click();
    await expect(see.text(outcome)).toBeInViewport({ ratio: 1 });
    await page.mouse.down({ clickCount: 2 });
    await page.mouse.up({ clickCount: 2 });
  };

  await pressTwice(/DropdownQuantity$/, 'Select Quantity');
  // Two of this line and one of the other make 3; the choice works because the second press left
  // the sheet open.
  await see.id('quantitySelectorSheet_item2').click();
  await expect(see.tab(/Bag/)).toContainText('3');

  await pressTwice(/DropdownColorSize$/, 'Update in bag');
  await see.id('Select size').getByRole('button', { name: 'L', exact: true }).click();
  await page.goBack();

  // The promo code's row moves up.
  await pressTwice(/RemoveButton$/, 'Removed from Bag');
  await see.text('Undo').click();
  // Both lines are back, so the second press has removed nothing further.
  await expect(see.id(NAMES)).toHaveCount(2);
});

test("the answer about one line leaves another line's sheet open", async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: bagLink({ [PYJAMAS]: 1, [THREE_LEFT]: 1 }) });
  const quantities = see.id(/DropdownQuantity$/);
  await quantities.first().click();
  // Holds the first line's change, so that its answer can arrive while the sheet of the second is
  // open.
  const release = world.hold('PUT /cart/items');
  await see.id('quantitySelectorSheet_item3').click();
  await page.goBack();
  await expect(see.text('Select Quantity')).toBeHidden();

  await quantities.nth(1).click();
  release();
  // The total of 3 + 1 shows that the answer has been handled. If it had closed the sheet, the
  // choice of 2 below would find nothing to press; with it the total becomes 3 + 2 = 5.
  await expect(see.tab(/Bag/)).toContainText('4');
  await see.id('quantitySelectorSheet_item2').click();
  await expect(see.tab(/Bag/)).toContainText('5');
  await expect(see.text('Select Quantity')).toBeHidden();
});

test('a guest applies a promo code and takes it back', async ({ app, see }) => {
  await app.open({ link: bagLink({ [BRA]: 1 }) });
  await expect(see.text(/^You’re just KWD [\d.]+ away from Free Standard Delivery$/)).toBeVisible();
  await see.text('Apply Promo Code').click();

  await expect(see.button('Apply')).toBeDisabled();
  await see.field('Promo code').fill('NOSUCHCODE');
  await see.button('Apply').click();
  await expect(see.text('The promo code you entered is not valid.')).toBeVisible();
  await app.screenshot('bag-coupon');

  await see.field('Promo code').fill('WELCOME10');
  await see.button('Apply').click();
  await expect(see.text('You have applied the promo code')).toBeVisible();
  await expect(see.text('WELCOME10')).toBeVisible();
  await expect(see.text('Sub Total')).toBeVisible();
  await app.screenshot('bag-coupon-applied');

  await see.text('Undo').click();
  await expect(see.text('Apply Promo Code')).toBeVisible();
  // Undo brings back the row for a code, and that alone tells her; a message about the removal
  // would be one too many.
  await expect(see.text('You have removed the promo code')).toBeHidden();
});

test('sold-out lines stand apart and go before checkout, in Arabic', async ({
  app,
  see,
  world,
}) => {
  await app.open({ language: 'ar' });
  // The app's first request for its cart has to be over before lines are added behind its back, or
  // that load could pick up a half-filled bag.
  await expect.poll(() => world.requests('GET /cart/details')).not.toEqual([]);
  await expect(see.tab(/حقيب/)).toBeVisible();
  for (const sku of [BRA, EXAMPLE.fragrance, PYJAMAS]) putInCart(world, currentBag(world), sku);
  // Stock drops to 0 after the line has gone in, so the bag holds something that has since sold
  // out.
  setStock(world, PYJAMAS, 0);

  await see.tab(/حقيب/).click();
  await expect(see.id('filledShoppingCart_outOfStockNotification')).toBeVisible();
  await app.screenshot('bag-ar');

  await see.id('shoppingCartBottomBar_bottomBarButton').click();
  await expect(see.id('contentCard_primaryButton')).toBeVisible();
  await app.screenshot('bag-ar-dialog');
  await see.id('contentCard_primaryButton').click();
  await expect.poll(() => currentBag(world).lines.map(({ sku }) => sku)).not.toContain(PYJAMAS);
  await expect(see.text('الدفع الآمن')).toBeVisible();
});

test('large texts on a small phone leave the lines half of the screen', async ({
  app,
  page,
  see,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.addInitScript(enlargeTexts);
  await app.open({ market: 'are', language: 'ar', link: bagLink({ [BRA]: 2 }) });
  await expect(see.id(/shoppingCartBottomBar.*bottomBarButton$/i)).toBeVisible();
  const lines = await see.id('filledShoppingCart').boundingBox();
  // More than 284 of the 568 pixels must remain for the lines. A list that is not laid out has no
  // box, and then the comparison fails as well.
  expect(lines?.height).toBeGreaterThan(568 / 2);
});
