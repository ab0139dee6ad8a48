import { expect, test } from './support/fixtures.ts';

test('a shopper finds a shop near a place that she searches for', async ({ app, page, see }) => {
  await app.open({ link: '/en/store-finder' });
  await expect(see.text('Store Locator')).toBeVisible();
  await expect(see.text('0.51 km')).toBeVisible();
  await expect(see.text('Parcel Corner')).toBeHidden();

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
  expect(await page.evaluate(() => device.sent.openedUrls)).toEqual([
    expect.stringContaining('query=29.383,47.989'),
  ]);

  await see.text('Halvenor Corniche Mall').last().click();
  await expect(see.text('Mon - Thu 10:00AM - 10:00PM')).toBeVisible();
});
