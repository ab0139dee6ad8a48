/*
 * Checks that changes of language and market take effect, and that a failed change of market can
 * be repeated. Both tests reach the settings through openLanguageSettings, which needs an app that
 * is already open. Saving is disabled until a different choice is made.
 */
import type { Page } from '@playwright/test';

import { expect, onScreen, test } from './support/fixtures.ts';

/** A restart comes back on the language settings. */
async function openLanguageSettings(page: Page) {
  // Waits until the app has started; the flag must then be stored before the reload that reads it.
  await expect(onScreen(page).tab('Account')).toBeVisible();
  await page.evaluate(() => localStorage.setItem('restart_persistence', 'true'));
  await page.reload();
}

test('a change of language restarts onto the same screen', async ({ app, page, see }) => {
  await app.open();
  await openLanguageSettings(page);
  await expect(see.button('Save Changes')).toBeDisabled();
  await see.text('العربية').click();
  // The choice is previewed at once: the title is Arabic before anything is saved.
  await expect(see.text('اختاري اللغة المفضلة')).toBeVisible();
  await app.screenshot('settings-language-preview');

  // Waiting for the load starts together with the press; begun afterwards, it could miss a quick
  // restart.
  await Promise.all([page.waitForEvent('load'), see.button('Save Changes').click()]);
  await expect(see.button('حفظ التغييرات')).toBeDisabled();
  await expect(see.text('اختاري اللغة المفضلة')).toHaveCSS('direction', 'rtl');
  await app.screenshot('settings-language-ar');

  await see.id('headerButton').click();
  await expect(see.text('الكويت')).toBeVisible();
  await app.screenshot('settings-ar');
});

test('a change of market is confirmed first, and can be tried again when it fails', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open();
  await openLanguageSettings(page);
  await see.id('headerButton').click();
  await expect(see.text(/^Version: 1\.0\.0\(\d+\)$/)).toBeVisible();
  await app.screenshot('settings');

  await see.text('Country').click();
  await expect(see.button('Save Changes')).toBeDisabled();
  await see.text('Qatar').click();
  await app.screenshot('settings-country');
  await see.button('Save Changes').click();
  await expect(page.getByRole('alertdialog')).toContainText('Change Market');

  // Set after opening, so that it meets the request made by Ok. It fails once, which lets Try
  // Again succeed.
  world.fail('GET /configuration/frontend', { once: true });
  await see.button('Ok').click();
  const confirmation = see.text('Your changes have been saved');
  await expect(see.button('Try Again')).toBeVisible();
  await expect(confirmation).toBeHidden();

  await see.button('Try Again').click();
  await expect(confirmation).toBeVisible();
  // The last request is the retry, which must still ask for Qatar.
  expect(world.requests('GET /configuration/frontend').at(-1)?.query.market).toBe('qat');
});
