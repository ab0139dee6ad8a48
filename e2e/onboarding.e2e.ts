/*
 * Runs the app's start in a browser: the first run with its language, country, permission and
 * stepper screens, the update prompt, and the texts kept from one start to the next. The tests set
 * up `world`, which decides how requests are answered, then start the app with `app.open` and act
 * through `see`. A reply that matters to a step has to be arranged before the press or start that
 * asks for it. `page.reload()` stands for the next start and shows what the app has remembered.
 */
import { expect, test } from './support/fixtures.ts';

test('a first run in English leads through the steppers to the shop', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ firstRun: true });
  await expect(see.text('Select your preferred language')).toBeVisible();
  await app.screenshot('onboarding-language');

  // Lasts for one request, so the first Next shows the error and the second press of the same
  // button gets through.
  world.drop('GET /configuration/*/en/country', { once: true });
  await see.button('Next').click();
  await expect(see.text('Something went wrong')).toBeVisible();
  await see.button('Next').click();
  await expect(see.text('Select your country')).toBeVisible();

  await expect(see.button('Save')).toBeDisabled();
  await see.text('Kuwait').click();
  await app.screenshot('onboarding-country');
  world.fail('GET /configuration/frontend', { once: true });
  // Both rules meet the same request: the hold keeps it open long enough for the busy button to be
  // seen, and after `release()` the failure brings up Try Again. The failure is spent by then, so
  // the retry succeeds.
  const release = world.hold('GET /configuration/frontend');
  await see.button('Save').click();
  await expect(see.button('Save')).toHaveAttribute('aria-busy', 'true');
  release();
  await see.button('Try Again').click();

  await expect(see.text('Welcome to Halvenor')).toBeVisible();
  await app.screenshot('onboarding-stepper');
  await see.text('Skip').click();
  await expect(see.text('New: Click & Collect')).toBeVisible();
  await see.button('Got it').click();
  await expect(see.tab('Account')).toBeVisible();
  // `toEqual` also proves that nothing else was asked for. The iPhone run below gets a tracking
  // prompt first.
  expect(await page.evaluate(() => device.sent.permissionPrompts)).toEqual(['notifications']);

  await page.reload();
  await expect(see.tab('Account')).toBeVisible();
});

test('choosing Arabic on an iPhone restarts onto the country step, right to left', async ({
  app,
  page,
  see,
}) => {
  await app.open({
    firstRun: true,
    os: 'ios',
    device: { permissionAnswers: { tracking: 'blocked' } },
  });
  await see.text('العربية').click();
  await expect(see.text('اختاري اللغة المفضلة')).toBeVisible();
  await app.screenshot('onboarding-language-ar');

  // The restart loads the page anew. The wait is set up before the press, since a load that came
  // first would be missed.
  await Promise.all([page.waitForEvent('load'), see.button('التالي').click()]);
  await expect(see.text('اختاري الدولة')).toHaveCSS('direction', 'rtl');
  await see.text('الكويت').click();
  await app.screenshot('onboarding-country-ar');
  await see.button('حفظ').click();

  await expect(see.text('تمكين التتبع')).toBeVisible();
  await app.screenshot('onboarding-permissions-ar');
  // Her swipe comes before the other pages are drawn.
  await page.evaluate(() => Object.assign(window, { requestIdleCallback: () => 0 }));
  // The stub above takes the callback and does not run it, so work left for idle time stays undone
  // when this press opens the stepper.
  await see.id('Permissions_Request_Continue').click();

  await expect(see.text('مرحباً بك في هالفينور')).toBeVisible();
  expect(await page.evaluate(() => device.sent.permissionPrompts)).toEqual([
    'tracking',
    'notifications',
  ]);
  // The wheel goes to whatever lies under the mouse, hence the move first. A negative distance
  // scrolls left, which is onward in a right-to-left layout.
  await page.mouse.move(195, 300);
  await page.mouse.wheel(-780, 0);
  await expect(see.button('تم')).toBeVisible();
  await app.screenshot('onboarding-stepper-ar');
});

test('an iPhone’s first run goes on after an update is put off, and waits for its pages', async ({
  app,
  see,
  world,
}) => {
  world.globalConfiguration.iosNeedUpdateVersion = '1.0.0';
  await app.open({ firstRun: true, os: 'ios' });
  await see.button('Next').click();
  await see.text('Kuwait').click();
  // The stepper's pages cannot come while the token is held, so Continue has to stay disabled
  // instead of passing the stepper by.
  const release = world.hold('POST /auth/token');
  await see.button('Save').click();
  await see.button('Update later').click();
  const next = see.id('Permissions_Request_Continue');
  await next.click();
  await expect(next).toBeDisabled();

  release();
  await expect(see.text('Welcome to Halvenor')).toBeVisible();
});

test('a stepper left due does not show without its pages, nor once the feature is off', async ({
  app,
  page,
  see,
  world,
}) => {
  world.answer('POST /customer/dy/choose', { choices: [] });
  await app.open({ stored: { appStepper: { showOnboardingStepper: true } } });
  await expect(see.tab('Account')).toBeVisible();

  // Takes back the empty answer, so that the second start has the toggle to keep the stepper away
  // and not a lack of pages.
  world.restore();
  world.setToggles({ isFeatureAppStepperEnabled: false });
  await page.reload();
  await expect(see.tab('Account')).toBeVisible();
});

test('an update can be put off until the next start, unless it is forced', async ({
  app,
  page,
  see,
  world,
}) => {
  world.globalConfiguration.androidNeedUpdateVersion = '1.0.0';
  await app.open();
  await expect(see.text('New Update for You')).toBeVisible();
  await app.screenshot('update');
  await see.button('Update later').click();
  await expect(see.tab('Account')).toBeVisible();

  world.globalConfiguration.androidForceUpdateVersion = '1.0.0';
  await page.reload();
  await see.button('Update now').click();
  // Checked once "Update now" has been pressed, because `toBeHidden` would also pass before the
  // prompt was drawn.
  await expect(see.button('Update later')).toBeHidden();
  await expect.poll(() => page.evaluate(() => device.sent.openedUrls)).toHaveLength(1);
});

test('a text changed on the server shows from the next start', async ({
  app,
  page,
  see,
  world,
}) => {
  const list = 'GET /translation/:brand/list';
  // The first request for the list gets the new text and later ones are dropped, so "Me" after the
  // reload can come from storage alone.
  world.answer(list, { en: { translation: { tabs: { myAccount: 'Me' } } } }, { once: true });
  world.drop(list);
  await app.open();
  await expect(see.tab('Account')).toBeVisible();
  // A reload before the texts are stored would lose them.
  await page.waitForFunction(() => localStorage.getItem('translations'));

  await page.reload();
  await expect(see.tab('Me')).toBeVisible();
});
