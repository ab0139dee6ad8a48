/*
 * Follows people into the Ilvo loyalty programme and through its use: joining as a guest, linking
 * an existing card, viewing it, and paying partly with points. Joining, linking and signing in all
 * pass through the same one-time code step, so enterCode is shared and has to run after the form
 * that asks for the code. Failures are injected just before the step they should hit. Where the
 * screen alone is not proof enough, the tests read the members or requests held in world.
 */
import { demoSignIns, ONE_TIME_CODE } from '../sandbox/data/demo.ts';
import { ilvoMembersOf } from '../sandbox/data/ilvo.ts';
import {
  BAG_LINK,
  chooseHomeDelivery,
  continueAsGuest,
  fillCard,
  fillContact,
} from './support/checkout.ts';
import { expect, test, type onScreen } from './support/fixtures.ts';

/**
 * Derived from onScreen, so the helpers follow whatever it returns; the import is needed for its
 * type alone.
 */
type See = ReturnType<typeof onScreen>;

/**
 * Matches the start of the id, so it works for each flow that asks for a code. The code step must
 * already be opening when this is called.
 */
async function enterCode(see: See) {
  await see
    .id(/^phoneOtpCheck/)
    .locator('input')
    .fill(ONE_TIME_CODE);
  await see.button('Verify').click();
}

async function signInToIlvo(see: See, mobile: string) {
  await see.field('Mobile number').fill(mobile);
  await see.button('Sign in').click();
}

test('a guest joins under another calling code, after trying a taken number', async ({
  app,
  see,
  world,
}) => {
  await app.open();
  await see.tab(/account/i).click();
  await see.text('Join Ilvo / Sign in').click();
  await see.field('First Name').fill('Mona');
  await see.field('Last Name').fill('Ali');
  await see.field('Email').fill('mona@example.com');
  await see.id('joinIlvo_countryCode').click();
  await see.text(/^United Arab Emirates/).click();
  await see.id('joinIlvo_mobile').locator('input').fill('501234567');
  await app.screenshot('ilvo-join');
  await see.button('Join Ilvo').click();
  await enterCode(see);
  await expect(see.text('This mobile 501234567 is already taken')).toBeVisible();

  // Set after the taken number has been tried, so it is the second enrolment whose answer is lost.
  // She must still reach the welcome.
  world.loseAnswer('POST /customer/loyalty/ilvo-quick-enrollment', { once: true });
  await see.id('joinIlvo_mobile').locator('input').fill('501234568');
  await see.button('Join Ilvo').click();
  await enterCode(see);
  await expect(see.text('Welcome to Ilvo')).toBeVisible();
  await app.screenshot('ilvo-welcome');
  await see.button('Continue').click();
  await expect(see.text(/^Greetings from Ilvo!/)).toBeVisible();
  // The stored number joins the chosen calling code to what she typed: +971 and 501234568.
  expect(ilvoMembersOf(world).at(-1)?.mobile).toBe('+971501234568');
});

test('a guest who joins while she reads a link’s page stays there, and finds the steps closed', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open();
  await see.tab(/account/i).click();
  await see.text('Join Ilvo / Sign in').click();
  await see.field('First Name').fill('Mona');
  await see.field('Last Name').fill('Ali');
  await see.field('Email').fill('mona@example.com');
  await see.id('joinIlvo_mobile').locator('input').fill('50123456');
  await see.button('Join Ilvo').click();
  // The hold must be in place before the code is entered, or the enrolment could finish before she
  // opens the other page.
  const release = world.hold('POST /customer/loyalty/ilvo-quick-enrollment');
  await enterCode(see);
  await app.openLink('/en/faqs');
  await expect(see.text('FAQs')).toBeVisible();
  release();
  await expect(see.text('Welcome to Ilvo')).toBeVisible();
  // The welcome appears, yet the page she moved to is still there: the late answer does not pull
  // her away.
  await expect(see.text('FAQs')).toBeVisible();
  await page.goBack();
  // Back lands on the account screen and not on the join form, whose steps were closed in the
  // meantime.
  await expect(see.tab(/account/i)).toBeVisible();
});

test('a customer links the card on her e-mail from the bag, at the second attempt', async ({
  app,
  see,
  world,
}) => {
  await app.open({ customer: demoSignIns.newcomer.email });
  await see.tab(/account/i).click();
  await expect(see.text('Link Ilvo Account')).toBeVisible();
  await app.screenshot('ilvo-account-link');
  // Dropping the first character of BAG_LINK lets the rest follow the scheme's two slashes
  // directly.
  await app.openLink(`halvenor://${BAG_LINK.slice(1)}`);
  await expect(see.text(/^Looks like you have an Ilvo account on/)).toBeVisible();
  await expect(see.text('Earn 295 Ilvo Points on this purchase')).toBeVisible();
  // Fails one update only, so the same steps succeed when she goes through them again.
  world.fail('POST /customer/loyalty/ilvo-status-update', { status: 500, once: true });
  await see.text('Link Ilvo Account').click();
  await enterCode(see);
  await expect(see.text('Something went wrong')).toBeVisible();

  // Leaves the failed attempt, after which linking starts over and asks for a code again.
  await see.id('headerButton').click();
  await see.text('Link Ilvo Account').click();
  await enterCode(see);
  await expect(see.text(/^You are just 4,360 points away from the Ilvo Star tier/)).toBeVisible();
});

test('a member sees her card', async ({ app, page, see }) => {
  await app.open({ customer: demoSignIns.member.email });
  await see.tab(/account/i).click();
  await see.text('12,500 Points').click();
  await expect(see.text('12,500 Points')).toBeVisible();
  await expect(see.text(/^4111 2222 3333 001\d$/)).toBeVisible();
  await expect(see.text('7,500 Points to Ilvo VIP')).toBeVisible();
  // The date is matched by its form alone, so the test does not depend on the day it runs.
  await expect(see.text(/^320 pts will be credited to you by \d\d \w{3} \d{4}$/)).toBeVisible();
  await expect(
    page.frameLocator('iframe[srcdoc*="many brands"]').getByText('One card, many brands'),
  ).toBeVisible();
  await app.screenshot('ilvo-card');
});

test('a member is not asked to join while her membership cannot be read', async ({
  app,
  see,
  world,
}) => {
  const recover = world.fail('GET /customer/loyalty/ilvo-widget-info');
  await app.open({ customer: demoSignIns.member.email, link: BAG_LINK });
  // Waiting for the points line first matters: the check that follows would pass at once on a bag
  // not yet drawn.
  await expect(see.text(/^Earn \d+ Ilvo Points/)).toBeVisible();
  await expect(see.text('Join Ilvo / Sign in')).toBeHidden();
  await see.tab(/account/i).click();
  await see.text('My Ilvo').click();
  await expect(see.text('Oops!')).toBeVisible();
  // The failure lasts until this call, so Try Again is the first read that can succeed.
  recover();
  await see.button('Try Again').click();
  await expect(see.text('12,500 Points')).toBeVisible();
});

test('a guest signs in to Ilvo in her bag and pays a share with points', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: BAG_LINK });
  await see.text('Join Ilvo / Sign in').click();
  await see.text('Sign In to Ilvo').click();
  // An unknown number is refused before a code is asked for, so enterCode follows the second
  // attempt only.
  await signInToIlvo(see, '55509999');
  await expect(see.text('Entered mobile number is not associated with Ilvo')).toBeVisible();
  await app.screenshot('ilvo-sign-in');
  await signInToIlvo(see, '50012345');
  await enterCode(see);
  await expect(see.text(/^You’re earning \d+ Ilvo Points on this purchase/)).toBeVisible();

  // She mistypes an account's password first, and has another look at her bag before she orders as a guest.
  await continueAsGuest(see, demoSignIns.member.email);
  await see.field('Password').fill('Mistaken#1');
  await see.field('Password').press('Enter');
  await expect(see.text(/^Wrong password/)).toBeVisible();
  await page.goBack();
  await expect(see.text('Guest Checkout')).toBeVisible();
  await page.goBack();
  await continueAsGuest(see);
  await chooseHomeDelivery(see);
  // Home delivery is already chosen, and after the next Back she goes straight to her contact
  // details without choosing it again.
  await expect(see.text('Tell us some details to contact you')).toBeVisible();
  await page.goBack();
  await continueAsGuest(see);
  await see.text('Tell us some details to contact you').click();
  await fillContact(see);
  await see.text('Select your payment method').click();
  // Looks at the latest request, and polls because the card is attached in the background of the
  // checkout steps.
  await expect
    .poll(() => world.requests('POST /customer/loyalty/set-loyalty-card').at(-1)?.body)
    .toMatchObject({ program_code: 'ilvo' });
  await fillCard(see, 'approved');
  await expect(see.text('12,500 Ilvo Points available')).toBeVisible();
  // Runs twice, with a cancellation between. 1,500 points are worth KWD 7.500, which is 200 points
  // to the dinar.
  async function redeem() {
    await see.text('Redeem Ilvo points').click();
    await see.field('Points you want to redeem').fill('1500');
    await expect(see.field('Value')).toHaveValue('KWD 7.500');
    await app.screenshot('ilvo-redemption');
    await see.button('Confirm').click();
    await expect(see.text('KWD 7.500 = 1,500 Ilvo points')).toBeVisible();
  }
  await redeem();
  await see.text('Remove').click();
  await expect(see.text('Ilvo points redemption has been cancelled')).toBeVisible();
  await redeem();
  await see.text('Remove').scrollIntoViewIfNeeded();
  await app.screenshot('ilvo-checkout');

  await see.button('Pay now').click();
  // The pattern wants a first digit from 1 to 9, so an order that earned 0 points fails.
  await expect(see.text(/^Earned [1-9]\d* Ilvo points$/)).toBeVisible();
  await see.text(/on hold for 14 days/).scrollIntoViewIfNeeded();
  await app.screenshot('ilvo-confirmation');
  // 12,500 less 1,500 leaves 11,000: the cancelled redemption cost nothing and the second was
  // taken once.
  expect(ilvoMembersOf(world)[0]?.points).toBe(11_000);

  await see.text('View Ilvo Points').click();
  await expect(see.text('11,000 Points')).toBeVisible();
  // This is 295 above the 320 pending on the member's card in the earlier test, and 295 is what
  // the bag offers in the linking test.
  await expect(see.text(/^615 pts will be credited to you/)).toBeVisible();

  await app.openLink(`halvenor://${BAG_LINK.slice(1)}`);
  // The Ilvo sign-in ends with the guest order, so a later bag asks again.
  await expect(see.text('Join Ilvo / Sign in')).toBeVisible();
});
