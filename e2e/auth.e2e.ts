import { demoSignIns, ONE_TIME_CODE } from '../sandbox/data/demo.ts';
import { expect, test, type onScreen } from './support/fixtures.ts';

const { email, password } = demoSignIns.member;

async function checkEmail(see: ReturnType<typeof onScreen>, address: string) {
  await see.id('signIn_emailButton').click();
  await see.field('Email').fill(address);
  await see.id('emailVerificationButton').click();
}

test('a new shopper registers and is signed in', async ({ app, see, world }) => {
  await app.open({ link: '/en/register' });
  await checkEmail(see, 'huda@example.com');

  await see.field('First Name').fill('Huda');
  await see.field('Last Name').fill('Karam');
  await see.field('Password').fill('huda');
  await expect(see.button('Register')).toBeDisabled();
  await see.field('Password').fill(password);

  await see.text('Tell Us More, Earn More').click();
  await see.field('Date of Birth').fill('31022000');
  await see.field('Mobile Number').fill('55501234');
  await expect(see.text('Please provide correct format')).toBeVisible();
  await see.field('Date of Birth').fill('28022000');
  await expect(see.text('2/3')).toBeVisible();
  await see.button('Send verification code').click();
  await see.field('Verification code').fill(ONE_TIME_CODE);
  await see.button('Verify').click();
  await expect(see.text(/^Your mobile \+96555501234 has been verified/)).toBeVisible();
  await see.button('Register').click();

  await expect
    .poll(() => world.requests('POST /auth/token').at(-1)?.body)
    .toMatchObject({ credentials: { userName: 'huda@example.com' } });
});

test('a forgotten password is reset through the link in the e-mail', async ({
  app,
  see,
  world,
}) => {
  await app.open({ link: '/en/login' });
  await checkEmail(see, email);
  await see.text('Forgot password?').click();
  await see.id('Button_Submit').click();
  await expect(see.text(/^If your account is valid/)).toBeVisible();

  await app.openLink(world.lastSentTo(email)?.link ?? '');
  await see.field('New Password').fill('Another#2027');
  await see.field('Confirm New Password').fill('Another#2027');
  await see.field('Confirm New Password').blur();
  await see.id('submit').click();
  await expect(see.text('Your password has been changed')).toBeVisible();

  await checkEmail(see, email);
  await see.field('Password').fill(password);
  await see.id('signInWithEmailButton').click();
  await expect(see.text(/^Wrong password/)).toBeVisible();
});
