/*
 * Walks a browser through the store finder and the address book: a search that moves the list to
 * another place, a map marker that leads to directions, a sheet that must fit a short screen, and
 * a form that outlives a visit to the map. Every test opens the app for itself, and its steps then
 * build on the screen that the step before has left. `see` finds things on the screen, `page`
 * drives the browser, and `world` sets toggles and keeps the requests that arrived.
 */
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

test('a shopper finds a shop near a place that she searches for', async ({ app, page, see }) => {
  await app.open({ link: '/en/store-finder' });
  await expect(see.text('Store Locator')).toBeVisible();
  await expect(see.text('0.51 km')).toBeVisible();
  await expect(see.text('Parcel Corner')).toBeHidden();

  // The search shows as a link until it is pressed, and the text box comes up after that, so a
  // second search has to go through both steps again.
  const search = async (text: string) => {
    await page.getByRole('link', { name: 'Start typing to search' }).click();
    await page.getByRole('textbox').fill(text);
  };
  await search('Sharq');
  await see.text('Sharq - Al Asimah - Kuwait').click();
  await expect(see.text('0.37 km')).toBeVisible();

  await search('nowhere');
  await expect(see.text('We’re sorry!')).toBeVisible();
  await see.text('Pin point location on map').click();
  await expect(see.text('List view')).toBeVisible();

  await see.id('storeMarker_1').click();
  await see.button('Get directions').click();
  // Comparing the whole list proves that one press opened one map, while `stringContaining` leaves
  // the rest of the URL free.
  expect(await page.evaluate(() => device.sent.openedUrls)).toEqual([
    expect.stringContaining('query=29.383,47.989'),
  ]);

  await see.text('Halvenor Corniche Mall').last().click();
  await expect(see.text('Mon - Thu 10:00AM - 10:00PM')).toBeVisible();
});

test('a short phone still shows the button of the shop chosen on the map', async ({
  app,
  page,
  see,
}) => {
  await page.setViewportSize({ width: 320, height: 480 });
  await app.open({ link: '/en/store-finder' });
  await see.text('Map view').click();
  await expect(see.text('List view')).toBeVisible();
  // A dispatched event reaches the marker without Playwright's checks that it is in view and
  // uncovered, which a normal click would wait for.
  await see.id('storeMarker_1').dispatchEvent('click');

  // The footer fades out as the sheet leaves its lowest point.
  const footer = see.id('mapClickAndCollectBottomSheet_footer');
  await expect(footer).toBeInViewport({ ratio: 0.95 });
  await expect(footer).toHaveCSS('opacity', '1');
});

test('a customer adds an address, and gives her mobile number on the way', async ({
  app,
  page,
  see,
  world,
}) => {
  world.setToggles({ isFeaturePlendorEnabled: false });
  await app.open({ customer: demoSignIns.newcomer.email });
  await see.tab(/Account/).click();
  await see.text('Address Book').click();
  await see.button('Add new address').click();

  await page.getByRole('link', { name: 'Start typing to search' }).click();
  await page.getByRole('textbox').fill('Salwa');
  await see.text('Salwa - Hawalli - Kuwait').click();
  await see.button('Confirm location pin').click();
  await see.id('governate').click();
  await see.text('Jahra').click();
  // The governate alone is not enough, as the area and the street are still empty here.
  await expect(see.button('Save')).toBeDisabled();
  await see.id('area').click();
  await see.text('Salmi').click();
  await see.field('Street Address').fill('Spice Lane');

  // A look at the map from a form that she has scrolled, and back to what she has typed.
  const pinPoint = see.text('Pin point location on map');
  await pinPoint.evaluate((row) => row.scrollIntoView());
  await pinPoint.click();
  await expect(see.text('Edit manually')).toBeInViewport();
  await see.text('Edit manually').click();
  await expect(see.field('Street Address')).toHaveValue('Spice Lane');
  await see.button('Save').click();

  await see.field('Mobile number').fill('50098765');
  await see.button('Save changes').click();
  await expect(see.text('Your address has been added!')).toBeVisible();
  // The question for her number interrupts the save, yet the address must be posted once and not
  // again after the answer.
  expect(world.requests('POST /customer/address')).toHaveLength(1);
});
