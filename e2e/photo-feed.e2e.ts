/*
 * Follows a shopper from the home page through a category of customers' photos to one photo and
 * its report form, and compares the screen and the stored report with the sandbox's own data.
 */
import { photoReportsOf, PHOTOS } from '../sandbox/data/photoFeed.ts';
import { expect, test } from './support/fixtures.ts';

test('a shopper browses the styles, opens one and reports it', async ({ app, see, world }) => {
  await app.open();
  await see.text('View all styles').first().click();
  await see.id('instagram_feed_category_Lingerie').first().click();
  await see.id('instagramFeedCategoriesMedia_1').first().click();

  // Item 1 of the category is entry 2 of `PHOTOS`: the category numbers its own photos.
  const photo = PHOTOS[2];
  await expect(see.id('uploaderName')).toContainText(photo?.uploader ?? '');
  await expect(see.text(photo?.products[0]?.name.en ?? '').first()).toBeVisible();

  await see.button('Report photo').click();
  await expect(see.button('Report')).toBeDisabled();
  await see.id('emailField_input').fill('huda@example.com');
  await see.id('reportField_input').fill('This is my photo');
  await see.button('Report').click();
  await expect(see.text('Thank you!')).toBeVisible();
  // Compares the whole list, so one press must have stored exactly one report.
  expect(photoReportsOf(world)).toEqual([
    { mediaId: photo?.id, email: 'huda@example.com', reason: 'This is my photo' },
  ]);

  await see.id('continueShoppingButton').click();
  await expect(see.text('View all styles').first()).toBeVisible();
});
