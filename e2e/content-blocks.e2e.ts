/*
 * Presses, drags and scrolls through the content blocks on the home page: a slider with a
 * countdown, its calls to action, a card that opens a sheet, and a film. Each test opens the app
 * afresh through `app` and looks for elements through `see` or `page`. Whatever changes the
 * conditions, such as toggles or a blocked film request, is set before the app opens, so that the
 * first load already meets it.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './support/fixtures.ts';

async function swipe(page: Page, from: number, to: number) {
  // The pointer must be at the start before the button goes down, or the drag would begin
  // elsewhere. Eight steps give the slider a run of move events to follow instead of one jump.
  await page.mouse.move(from, 350);
  await page.mouse.down();
  await page.mouse.move(to, 350, { steps: 8 });
  await page.mouse.up();
}

// The Arabic row swaps the two ends, because a right-to-left slider brings its next slide in from
// the left: 60 to 340 there, 340 to 60 in English.
for (const { language, first, second, from, to } of [
  { language: 'en', first: 'The Amara Edit', second: 'Cloud Cotton', from: 340, to: 60 },
  { language: 'ar', first: 'مختارات أمارا', second: 'قطن بنعومة الغيم', from: 60, to: 340 },
] as const) {
  test(`texts and countdown follow the slider (${language})`, async ({ app, page, see }) => {
    await app.open({ language });
    await expect(see.id(/InfoWrapperTitle$/)).toHaveText(first);
    await see
      .id(/AppSliderBannerSlide$/i)
      .first()
      .hover();

    await swipe(page, from, to);
    await expect(see.id(/InfoWrapperTitle$/)).toHaveText(second);
    const seconds = see.id(/SecValue$/);
    // The text is read once, and the assertion then retries until the element shows something
    // else, so it passes at the next tick of the countdown.
    await expect(seconds).not.toHaveText(await seconds.innerText());
    await app.screenshot(`slider-countdown-${language}`);
  });
}

test('a slide lists its calls to action, and one of them opens', async ({ app, page, see }) => {
  await app.open();
  await expect(see.id(/InfoWrapperTitle$/)).toBeVisible();
  await expect(see.id('loadingViewLoader')).toBeHidden();
  // Hovering waits until the slide holds still and can be reached. The forced click below skips
  // those checks, so the waiting has to happen here.
  await page.getByRole('link', { name: 'The Amara Edit' }).hover();
  // The panel's button lets the press through to the slide underneath.
  await page.getByText('Shop the edit', { exact: true }).first().click({ force: true });
  await expect(see.id('subTitle')).toHaveText('Shop the collection');
  await expect(page.getByRole('heading', { name: 'The Amara Edit' }).last()).toBeVisible();
  await app.screenshot('slide-calls-to-action-en');

  await see.id('ctaList0').click();
  await expect(see.id('subTitle')).toBeHidden();
});

test('a slide of the SDK’s slider lists its calls to action', async ({ app, page, see, world }) => {
  world.setToggles({ isFeatureDyApiEnabled: false, isFeatureSuperCategoriesEnabled: false });
  await app.open();
  await page.getByRole('link', { name: 'The Amara Edit' }).click();
  await expect(see.id('subTitle')).toHaveText('Shop this collection');
  await expect(see.id('ctaList0')).toHaveText('Push-Up');
});

test('a card offers its calls to action in a sheet', async ({ app, see }) => {
  await app.open();
  await see.text('Midnight satin').click();
  await expect(see.text('Sleep masks')).toBeInViewport();
  await app.screenshot('card-calls-to-action-en');
});

test('the film plays once it is pressed, also after it could not load', async ({
  app,
  page,
  see,
}) => {
  // Only the first request for the film is aborted. The second press therefore reaches the network
  // and can play.
  await page.route(/film\.mp4/, (route) => route.abort(), { times: 1 });
  await app.open();
  await see.tab('Sleep').click();
  await page.getByLabel('Play video').click();
  await expect(page.getByLabel('Pause video')).toBeHidden();
  await page.getByLabel('Play video').click();
  // This asks the video element itself, so a changed button label alone would not pass.
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  await expect(see.id(/ThumbnailImage$/)).toBeHidden();
});
