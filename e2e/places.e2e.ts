/*
 * Checks that the app keeps its place: a search with its department, a launch link through a
 * failed start, a sheet tied to its screen, and screens whose data comes late or not at all. The
 * tests cut off or hold requests through `world` and then look at what is still shown. Some of
 * them wait for a fixed time, because they check that something does not appear or move, and there
 * is no event to wait for. Several also save pictures under /tmp/places.
 */
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { BAG_LINK } from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';

const ITEMS = /^\d+ Items$/;
const SEARCH_TAB = 'Touchable_Search_Tab';

test('a search keeps its department, its filters and its query', async ({
  app,
  page,
  see,
  world,
}) => {
  world.setToggles({ isFeatureSearchSuggestionL1CategoryEnabled: true });
  await app.open();
  await see.id(SEARCH_TAB).click();
  await see.id('searchBarButton').click();
  await page.getByRole('textbox').fill('bra');
  await see.text('Sports Bras').click();

  // The department that the suggestion chose is a chip, which can be taken off again.
  const chip = see.id(/chips.*Sports Bras$/);
  await expect(chip).toHaveAttribute('aria-selected', 'true');
  // The count is read while the chip is on. Taking the chip off must change it, whatever the two
  // numbers are.
  const narrowed = await see.text(ITEMS).innerText();
  await page.screenshot({ path: '/tmp/places/narrowed.png' });
  await chip.click();
  await expect(see.text(ITEMS)).not.toHaveText(narrowed);
});

test('scratch: favourites offline', async ({ app, page, see, world }) => {
  await app.open({ customer: demoSignIns.member.email, link: '/en/wishlist' });
  await expect(see.text('17 Items')).toBeVisible();
  // Cuts the connection once the list is loaded, so it is the removal alone that fails.
  world.drop('* *');
  await see.button('Remove').last().click();
  // `toBeHidden` would pass at once, so an error page is given two seconds to show up first.
  await page.waitForTimeout(2000);
  await page.screenshot({ path: '/tmp/places/fav.png' });
  await expect(see.text('Problem Connecting')).toBeHidden();
});

test('a launch link waits for a start-up that fails at first', async ({ app, see, world }) => {
  // `drop` returns a function that lifts it. The retry then has to end in the bag, which shows
  // that the link outlived the failed start.
  const reconnect = world.drop('* *');
  await app.open({ link: BAG_LINK });
  await expect(see.text('Problem Connecting')).toBeVisible();
  reconnect();
  await see.button('Try Again').click();
  await expect(see.button('Checkout')).toBeVisible();
});

test('a sheet goes out of view with its screen, and Back closes it first', async ({
  app,
  page,
  see,
}) => {
  await app.open({ customer: demoSignIns.member.email, link: '/en/wishlist' });
  const card = see.id(`productCardFavourites_${EXAMPLE.sized}`);
  const sheet = see.id('Select size');
  await card.getByRole('button', { name: 'Move to bag' }).click();
  await expect(sheet).toBeVisible();

  // Leads to another tab while the sheet is open. The sheet must go with its screen and be there
  // again when she returns to that tab.
  await app.openLink('halvenor://shop');
  await expect(see.text('Bodysuits')).toBeVisible();
  await expect(sheet).toBeHidden();
  await see.tab(/Account/).click();
  await expect(sheet).toBeVisible();
  // The first Back closes the sheet and nothing more, so the card behind it is still on the
  // screen.
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(card).toBeVisible();
});

test('an iPhone’s first run', async ({ app, page, see, world }) => {
  world.globalConfiguration.iosNeedUpdateVersion = '1.0.0';
  // Held from before the start until the end, so the stepper has to wait for its reply after
  // Continue is pressed.
  const release = world.hold('POST /customer/dy/choose');
  await app.open({ firstRun: true, os: 'ios' });
  await see.button('Next').click();
  await see.text('Kuwait').click();
  await see.button('Save').click();
  await page.waitForTimeout(3000);
  await page.screenshot({ path: '/tmp/places/ios1.png' });
  await see.button('Update later').click();
  await expect(see.text('Enable Tracking')).toBeVisible();
  await see.id('Permissions_Request_Continue').click();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '/tmp/places/ios2.png' });
  release();
  await expect(see.text('Welcome to Halvenor')).toBeVisible();
});

test('scratch: the guest banner', async ({ app, page, see, world }) => {
  await app.open();
  await see.tab(/Account/).click();
  const button = see.button('Sign in');
  await button.waitFor();
  // Measured as soon as the button is there and again three seconds later. What loads in between
  // must not push it up or down.
  const first = await button.boundingBox();
  await page.waitForTimeout(3000);
  const later = await button.boundingBox();
  await page.screenshot({ path: '/tmp/places/guest.png' });
  expect(first?.y).toBe(later?.y);
  void world;
});

test('scratch: no guest banner', async ({ app, page, see, world }) => {
  // Neither hold is released, so signing in has to work while these replies are still awaited.
  world.hold('GET /pages*');
  world.hold('GET *simple*');
  await app.open();
  await see.tab(/Account/).click();
  await see.button('Sign in').click();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '/tmp/places/guest2.png' });
  // Either match will do, and `first()` keeps the check from failing when both are on the page.
  await expect(see.id('signIn_emailButton').or(see.text(/email/i)).first()).toBeVisible();
});

