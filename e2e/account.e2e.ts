/*
 * Walks through the account area in a browser, as a guest and as customers from the demo data. The
 * fixtures give each test the app, finders for what is on screen, and the `world`, the server side
 * that the app talks to. A test tells the world what to hold back, fail or answer, then presses
 * its way through the screens and checks what is shown, and in places what the world received or
 * still holds. Such an instruction has to come before the press or the opening that sends the
 * request.
 */
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

const { member, newcomer } = demoSignIns;
const BANNER = 'GET /content/page/simple';

test('a guest writes to customer service', async ({ app, page, see, world }) => {
  await app.open();
  await see.tab(/Account/).click();
  await expect(see.text('My Account')).toBeVisible();
  // `toBeHidden` also passes on a screen that is not drawn yet, so the title is awaited first.
  await expect(see.text('Sign out')).toBeHidden();
  await see.text('Help & Support').click();
  await see.text('Contact Us').click();

  // The options of a dropdown exist only once it is open, so each choice takes two presses.
  const choose = async (field: string, name: string) => {
    await see.id(`${field}_dropdown`).click();
    await page.getByRole('radio', { name }).click();
  };
  await see.field('First Name').fill('Huda');
  await see.field('Last Name').fill('Karam');
  await see.field('Email address').fill('huda@example.com');
  // The second question appears only after the first is answered, which fixes the order of the
  // three choices.
  await expect(see.id('type_dropdown')).toBeHidden();
  await choose('feedback', 'Online shopping');
  await choose('type', 'Complaint');
  await choose('reason', 'Missing items');
  await see.field('Your Message').fill('a'.repeat(230));
  // The reason chosen asks for an order number and the missing items. Until both are filled in,
  // the form can't be sent.
  await expect(see.button('Submit')).toBeDisabled();
  await see.field('Order Number').fill('1000123');
  await see.field('Missing Items').fill('A robe');
  await see.button('Submit').click();

  await expect(see.text('Thank you for reaching out')).toBeVisible();
  // Of the 230 characters typed, 220 are sent. The reason goes out as a code and not as the words
  // on screen, and `toMatchObject` leaves the other fields of the body unchecked.
  expect(world.requests('POST /contact-us/drupal')[0]?.body).toMatchObject({
    reason1: 'missing_items',
    reason2: null,
    message: 'a'.repeat(220),
  });
  await see.button('Back to home').click();
  await expect(see.id('Touchable_Home_Tab')).toHaveAttribute('aria-selected', 'true');
});

test('a banner that does not come leaves a guest her menu', async ({ app, see, world }) => {
  // Held from before the opening, so the banner can't arrive early. The press on Settings then
  // succeeds only if the menu is there without it.
  world.hold(BANNER);
  await app.open();
  await see.tab(/Account/).click();
  await see.text('Settings').click();
  await expect(see.text('Language')).toBeVisible();
});

test('a banner whose picture does not come is left out, or it would push her menu down later', async ({
  app,
  see,
  world,
}) => {
  // The picture's address only has to be one that the world can hold back. The banner's text does
  // arrive, so the picture alone is outstanding.
  world.hold('GET /assets/film.mp4');
  const html = `<h2>Welcome</h2><img src="${world.origin}/assets/film.mp4">`;
  world.answer(BANNER, { name: 'Welcome', html });
  await app.open();
  await see.tab(/Account/).click();
  // A trial press waits until Settings could be pressed but does not press it, so the test stays
  // on this screen. `count` then looks once, without waiting, and so tells what is there at the
  // moment the menu is ready.
  await see.text('Settings').click({ trial: true });
  expect(await see.id('myAccountGuestUserBlock_webview').count()).toBe(0);
});

test('a guest who comes back to her account does not wait for its banner again', async ({
  app,
  see,
  world,
}) => {
  await app.open();
  await see.tab(/Account/).click();
  // The first visit is complete here, so the banner has been loaded once before the second visit
  // is tried.
  await see.text('Settings').click({ trial: true });
  await see.tab('New').click();
  const reads = () => world.requests(BANNER).length;
  const earlier = reads();
  world.hold(BANNER);
  await see.tab(/Account/).click();
  // Proves that the second visit has asked for the banner again. That request is held, so the
  // missing loader below can't be explained by a quick answer.
  await expect.poll(reads).toBeGreaterThan(earlier);
  expect(await see.id('loadingViewLoader').count()).toBe(0);
});

test('a customer saves her details at the second attempt', async ({ app, see, world }) => {
  await app.open({ customer: member.email });
  await see.tab(/Account/).click();
  await expect(see.id(/^benefitsCarousel_benefitCard\d+$/)).toHaveCount(10);
  await see.text('My Details').click();
  await expect(see.button('Save changes')).toBeDisabled();

  // With `once`, only the first save is refused, and a later one goes through.
  world.fail('PUT /customer', { once: true });
  await see.field('First Name').fill('Leila');
  await see.button('Save changes').click();
  await see.button('Try Again').click();
  // Set this late so that the benefits above could still load. Without `once`, every later read of
  // the loyalty data fails, and the test needs such a failure beside a save that succeeds.
  world.fail('GET /customer/loyalty/*', { status: 500 });
  await see.button('Save changes').click();

  // What fails in the background waits its turn.
  await expect(see.text('Your changes have been saved')).toBeVisible();
  await expect(see.text(/^Something went wrong/)).toBeVisible();
  await expect(see.text('Hi Leila')).toBeVisible();
});

test('a consent switch moves only once the shop has accepted', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ customer: member.email });
  await see.tab(/Account/).click();
  await see.text('Settings').click();
  const whatsApp = page.getByRole('switch', { name: 'WhatsApp Message' });

  world.fail('PUT /customer', { once: true });
  await whatsApp.click();
  await expect(see.text(/^Sorry, the communication preferences/)).toBeVisible();
  // The switch was off at the start, so after a refused save it must still be off. The second
  // press is accepted and turns it on.
  await expect(whatsApp).not.toBeChecked();
  await whatsApp.click();
  await expect(whatsApp).toBeChecked();
});

test('a customer copies a promo code and reads her messages', async ({ app, page, see }) => {
  await app.open({ customer: member.email });
  await see.tab(/Account/).click();
  await see.button('Notifications').click();
  await expect(see.id('notificationInbox_cardBadge')).toHaveCount(2);

  await see.text('Copy Promo Code').first().click();
  await expect(see.text('Promo code copied')).toBeVisible();
  expect(await page.evaluate(() => device.sent.clipboard)).toBe('WELCOME10');
  // Copying the code counts as reading the message, so one of the two badges goes.
  await expect(see.id('notificationInbox_cardBadge')).toHaveCount(1);

  await see.text('At your door, sooner').click();
  await expect(see.text('Delivery Information')).toBeVisible();
});

test('on an iPhone a customer deletes her account, once the shop lets her', async ({
  app,
  see,
  world,
}) => {
  await app.open({ customer: newcomer.email, os: 'ios' });
  await see.tab(/Account/).click();
  await see.text('Settings').click();
  // This switch is awaited first, because the check that the SMS one is hidden would also pass
  // before the settings are drawn.
  await expect(see.text('Email Newsletter')).toBeVisible();
  await expect(see.text('SMS Message')).toBeHidden();

  world.fail('DELETE /customer', { once: true });
  await see.text('Delete Account').click();
  await see.button('Delete').click();
  // The pattern can match several parts of the message bar, and Playwright refuses an expectation
  // on more than one element.
  await expect(see.id(/^appSettings_snackbar/).first()).toBeVisible();

  await see.text('Delete Account').click();
  await see.button('Delete').click();
  await expect(see.text('Your account has been successfully deleted.')).toBeVisible();
  await expect(see.button('Register')).toBeVisible();
  // The screen alone would not prove it: the customer must be gone from the world's own records
  // too.
  expect(world.findCustomer(newcomer.email)).toBeUndefined();
});
