import { expect, test } from './support/fixtures.ts';

const link = 'https://kw.halvenor.example/en/new-in';

test('a link that fails can be tried again', async ({ app, see, world }) => {
  world.fail('GET /deeplink', { once: true });
  await app.open({ link });
  await expect(see.text('Page not found')).toBeVisible();
  await app.screenshot('link-error-en');

  world.answer('GET /deeplink', { type: 'CONTENT', url: '/en' });
  await see.button('Try Again').click();
  await expect(see.text('Page not found')).toBeHidden();
});

test('the browser’s Back button goes back a screen', async ({ app, page, see, world }) => {
  world.fail('GET /deeplink', { status: 404 });
  await app.open({ link, language: 'ar' });
  await expect(see.id('searchButton')).toBeVisible();
  await app.screenshot('link-error-ar');

  await page.goBack();
  await expect(see.id('searchButton')).toBeHidden();
  await expect(see.id('Touchable_Home_Tab')).toBeVisible();
});
