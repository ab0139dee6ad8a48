/*
 * Checks what the app shows while the script holding its later views is stalled, and after it has
 * failed to load. Both tests intercept that script by a pattern that allows for a changing part in
 * its file name.
 */
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

const LATE_SCRIPT = '**/lateViews-*.js';
const { member, newMember } = demoSignIns;

for (const [who, customer] of Object.entries({ guest: undefined, member, newMember })) {
  test(`home is drawn without the late script, and then asks for it: ${who}`, async ({
    app,
    see,
    page,
  }) => {
    // A handler that neither answers nor aborts leaves the request pending for the whole test.
    await page.route(LATE_SCRIPT, () => {});
    // Listening starts before the app opens, or the request could be missed.
    const asked = page.waitForRequest(LATE_SCRIPT);
    await app.open({ customer: customer?.email });
    await expect(see.text('The Amara Edit')).toBeVisible();
    await asked;
    await see.text('The collections').scrollIntoViewIfNeeded();
    await expect(see.text('The collections')).toBeVisible();
    await expect(see.id('loadingViewLoader')).toBeHidden();
  });
}

test('a screen whose views fail to load says so, and loads them on a retry', async ({
  app,
  see,
  page,
}) => {
  // React logs the error that the boundary catches.
  await page.addInitScript(() => (console.error = () => {}));
  await page.route(LATE_SCRIPT, (route) => route.abort());
  await app.open();
  await see.tab(/Bag/).click();
  // The script is still blocked, so this first retry ends at Oops! again.
  await see.button('Try Again').click();
  await expect(see.text('Oops!')).toBeVisible();
  await app.screenshot('late-views-failed');

  await page.unroute(LATE_SCRIPT);
  await see.button('Try Again').click();
  await expect(see.text(/bag is empty/i)).toBeVisible();
});
