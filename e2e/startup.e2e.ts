/*
 * Drives the app through startups that meet trouble: no network, maintenance, a wide window or a
 * home page that never arrives. Each test sets its condition before `app.open`, so the app meets
 * it while it starts.
 */
import { BAG_LINK } from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';

test('an offline start recovers with Try Again, and then opens its link', async ({
  app,
  see,
  world,
}) => {
  const reconnect = world.drop('* *');
  await app.open({ link: BAG_LINK });
  await expect(see.text('Problem Connecting')).toBeVisible();
  await app.screenshot('startup-offline');

  // Ends the outage only after the failure has been seen. The link was given at launch, so the
  // pyjama set appears only if the app kept it through the failed start.
  reconnect();
  await see.button('Try Again').click();
  await expect(see.text('Satin Long Pyjama Set')).toBeVisible();
});

for (const [language, title] of [
  ['en', 'We’ll Be Back Soon'],
  ['ar', /\p{Script=Arabic}/u],
] as const) {
  test(`maintenance wins over a forced update (${language})`, async ({ app, see, world }) => {
    Object.assign(world.globalConfiguration, {
      maintenance: 'true',
      androidForceUpdateVersion: '9',
    });
    await app.open({ language });
    await expect(see.text(title).first()).toBeVisible();
    await expect(see.button(/./)).toHaveCount(0);
    await app.screenshot(`startup-maintenance-${language}`);
  });
}

test('a wide window shows the app in a phone', async ({ app, page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await app.open();
  // The app runs in an iframe here, where `see` would not find it, as page look-ups stay in the
  // top document.
  await expect(
    page.frameLocator('iframe').getByRole('tab', { name: 'New', exact: true }),
  ).toBeVisible();
  await app.screenshot('startup-phone-frame');
});

test('a department that she opens before home has come shows its page', async ({
  app,
  see,
  world,
}) => {
  // Never released in this test, so the department has to show without it.
  world.hold('GET /content/page/advanced/multiple?url=home-lingerie');
  await app.open({ market: 'sau' });
  await see.tab('Sleepwear').click();
  await expect(see.text('This season’s favourites.')).toBeVisible();
});
