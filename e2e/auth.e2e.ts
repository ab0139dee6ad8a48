/*
 * Covers registering, signing in, and resetting or changing a password, with much attention to
 * answers that arrive after the customer has moved on. The pattern for those is the same
 * throughout: `world.hold` keeps a request waiting, the test goes back or follows a link, and the
 * returned function lets the answer through. The hold has to be in place before the press that
 * sends the request, or the answer could win the race. `checkEmail` brings a test from the sign-in
 * screen to the form that suits the address.
 */
import { demoSignIns, ONE_TIME_CODE } from '../sandbox/data/demo.ts';
import { expect, test, type onScreen } from './support/fixtures.ts';
import { enlargeTexts } from './support/pageScripts.ts';

const { email, password } = demoSignIns.member;

/**
 * Needs the sign-in screen to be showing. An address with an account leads on to the password
 * form, a new one to the registration form, so callers choose the outcome through the address they
 * pass.
 */
async function checkEmail(see: ReturnType<typeof onScreen>, address: string) {
  await see.id('signIn_emailButton').click();
  await see.field('Email').fill(address);
  await see.id('emailVerificationButton').click();
}

test('a new shopper registers and is signed in', async ({ app, see }) => {
  await app.open({ link: '/en/register' });
  await checkEmail(see, 'huda@example.com');

  await see.field('First Name').fill('Huda');
  await see.field('Last Name').fill('Karam');
  // The names are filled in by now, so it is this short password that keeps Register disabled.
  await see.field('Password').fill('huda');
  await expect(see.button('Register')).toBeDisabled();
  await see.field('Password').fill(password);

  await see.text('Tell Us More, Earn More').click();
  // Digits are read as day, month and year: 31022000 would be 31 February 2000, which does not
  // exist and brings up the format message, while 28022000 below is a real day.
  await see.field('Date of Birth').fill('31022000');
  await see.field('Mobile Number').fill('55501234');
  await expect(see.text('Please provide the correct format')).toBeVisible();
  await see.field('Date of Birth').fill('28022000');
  await expect(see.text('2/3')).toBeVisible();
  await see.button('Send verification code').click();
  await see.field('Verification code').fill(ONE_TIME_CODE);
  await see.button('Verify').click();
  await expect(see.text(/^Your mobile \+96555501234 has been verified/)).toBeVisible();
  await see.button('Register').click();

  await expect(see.text('Hi Huda')).toBeVisible();
});

test('a forgotten password is reset through the link in the e-mail', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: '/en/login' });
  await checkEmail(see, email);
  const release = world.hold('PUT /customer/password/drupal');
  await see.text('Forgot password?').click();
  await see.id('Button_Submit').click();
  // Back must come after the request has left and before its answer, so the test waits for the
  // request to be recorded before it leaves the form.
  await expect.poll(() => world.requests('PUT /customer/password/drupal')).toHaveLength(1);
  await page.goBack();
  release();
  await expect(see.text(/^If your account is valid/)).toBeVisible();

  // The link comes from the last message sent to this address, and is kept because the test opens
  // it again once it has been used.
  const { link = '' } = world.lastSentTo(email) ?? {};
  async function submit(newPassword: string) {
    await see.field('New Password').fill(newPassword);
    await see.field('Confirm New Password').fill(newPassword);
    await see.field('Confirm New Password').blur();
    await see.id('submit').click();
  }
  await app.openLink(link);
  // The account still has this password, so the form refuses it, and the same form then takes
  // another without a new link.
  await submit(password);
  await expect(see.text('You cannot enter your earlier password')).toBeVisible();
  // An Arabic keyboard's digits.
  await submit('Another#2027٣');
  await expect(see.text('Your password has been changed')).toBeVisible();

  // Signing in with the old password shows that the reset reached the account and was not merely
  // announced.
  await checkEmail(see, email);
  await see.field('Password').fill(password);
  await see.id('signInWithEmailButton').click();
  await expect(see.text(/^Wrong password/)).toBeVisible();

  // The link worked once above, so a second visit must be turned down, even with a password that
  // has not been used before.
  await app.openLink(link);
  await submit('Another#2028');
  await expect(see.text('This link has expired')).toBeVisible();
  await see.button('Get a New Link').click();
  await expect(see.text(/we'll send you a link to reset your password/)).toBeVisible();
});

test('a guest signs in at the second attempt, and changes her password', async ({ app, see }) => {
  await app.open();
  await see.tab(/Account/).click();
  await see.button('Sign in').click();
  await checkEmail(see, email);
  await see.field('Password').fill('Mistaken#1');
  await see.id('signInWithEmailButton').click();
  await expect(see.text(/^Wrong password/)).toBeVisible();
  await see.field('Password').fill(password);
  await see.id('signInWithEmailButton').click();
  await expect(see.text('Hi Layla')).toBeVisible();

  await see.text('Change Password').click();
  await see.field('Current Password').fill('Mistaken#1');
  await see.field('New Password').fill('Another#2027');
  await see.field('Confirm New Password').fill('Another#2027');
  await see.field('Confirm New Password').blur();
  await see.id('submit').click();
  await expect(see.text('This password doesn’t match this account')).toBeVisible();
  // Filling in the current password alone is enough, because the refusal has left both
  // new-password fields as they were.
  await see.field('Current Password').fill(password);
  await see.field('Current Password').blur();
  await see.id('submit').click();
  await expect(see.id(/^myAccount_snackbar/).first()).toBeVisible();
  await expect(see.text('Hi Layla')).toBeVisible();
});

test('a changed password is told once, though a link has covered the form', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ customer: email });
  await see.tab(/Account/).click();
  await see.text('Change Password').click();
  await see.field('Current Password').fill(password);
  await see.field('New Password').fill('Another#2027');
  await see.field('Confirm New Password').fill('Another#2027');
  await see.field('Confirm New Password').blur();
  const release = world.hold('POST /customer/password/change');
  await see.id('submit').click();
  // The link covers the form while its request is still waiting, so the answer finds another page
  // in front.
  await app.openLink('/en/faqs');
  await expect(see.text('FAQs')).toBeVisible();
  release();
  await expect(see.id(/^appSnackbar/).first()).toBeVisible();
  // Waiting for the message to go makes the last check meaningful: a snackbar seen on the account
  // page after this would be a second telling of the same change.
  await expect(see.id(/^appSnackbar/)).toHaveCount(0);

  await page.goBack();
  await expect(see.text('Hi Layla')).toBeVisible();
  await expect(see.id(/^myAccount_snackbar/)).toHaveCount(0);
});

test('Back does not lose the answer to a form', async ({ app, page, see, world }) => {
  await app.open({ link: '/en/login' });
  // Reassigned further down, where the same test holds the sign-in request in its turn.
  let release = world.hold('HEAD /customer');
  await checkEmail(see, email);
  await expect.poll(() => world.requests('HEAD /customer')).toHaveLength(1);
  await page.goBack();
  // The form is opened afresh before the first answer is let through, so that late answer meets a
  // form it was not asked from. Typing the address again must still lead to the password step.
  await see.id('signIn_emailButton').click();
  release();
  await see.field('Email').fill(email);
  await see.id('emailVerificationButton').click();
  await expect(see.text(email)).toBeVisible();

  await see.field('Password').fill(password);
  release = world.hold('POST /auth/token');
  await see.id('signInWithEmailButton').click();
  await expect.poll(() => world.requests('POST /auth/token')).toHaveLength(1);
  // Leaving the password form does not cancel the sign-in: once the token arrives, she must be
  // greeted as usual.
  await page.goBack();
  release();
  await expect(see.text('Hi Layla')).toBeVisible();
});

test('she hears of a wrong password after Back, and stays on the page of a link when signed in', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: '/en/login' });
  await checkEmail(see, email);
  // Hands the release function back, so the caller decides what happens between the press and the
  // answer. Until it is called, the sign-in stays pending.
  async function signInWith(typed: string) {
    await see.field('Password').fill(typed);
    const release = world.hold('POST /auth/token');
    await see.id('signInWithEmailButton').click();
    return release;
  }
  let release = await signInWith('Mistaken#1');
  await page.goBack();
  release();
  await expect(see.text(/^Wrong password/)).toBeVisible();

  // Back led to the e-mail form, which still holds her address, so one press is enough to reach
  // the password again.
  await see.id('emailVerificationButton').click();
  release = await signInWith(password);
  await app.openLink('/en/faqs');
  await expect(see.text('FAQs')).toBeVisible();
  release();
  // The wishlist request is the sign that the sign-in has gone through. Without this wait, the
  // next check could pass before the app had any reason to leave the FAQs.
  await expect.poll(() => world.requests('GET /customer/wishlist')).not.toEqual([]);
  await expect(see.text('FAQs')).toBeVisible();
  await page.goBack();
  await expect(see.text('Hi Layla')).toBeVisible();
});

test('after signing out, a customer comes back by biometrics', async ({ app, page, see }) => {
  await app.open({ customer: email });
  await see.tab(/Account/).click();
  await see.text('Settings').click();
  await page.getByRole('switch', { name: 'Enable Biometrics' }).click();
  await expect(page.getByRole('switch', { name: 'Enable Biometrics' })).toBeChecked();
  await see.button('Back').click();
  await see.text('Sign out').click();

  await see.button('Sign in').click();
  // No address or password is typed after this press; with biometrics enabled, it signs her in
  // directly.
  await see.id('signIn_emailButton').click();
  await expect(see.text('Hi Layla')).toBeVisible();
});

test('large texts on a small phone leave a button its whole name', async ({ app, page, see }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  // Init scripts run when a page loads, so this one has to be registered before the app opens.
  await page.addInitScript(enlargeTexts);
  await app.open({ link: '/en/login' });
  // Counts the name as cut when its text is wider than its box, say 210 pixels in 200, or when the
  // box has grown taller than 40 pixels. It is polled, as the layout may still be settling.
  const isCut = () =>
    see
      .text('Continue with email')
      .evaluate((name) => name.scrollWidth > name.clientWidth || name.clientHeight > 40);
  await expect.poll(isCut).toBe(false);
});
