/*
 * Buys, changes, checks, tops up, links and unlinks eGift cards, from the form to the bag or the
 * account. The tests act on the screen through `see` and then compare with what the backend holds,
 * using currentBag or the requests that `world` has recorded. Those reads are wrapped in a poll
 * where the backend may lag behind the screen. personalise is shared by the tests that fill the
 * form, while enterCard and verifyCard serve those that need a card number.
 */
import { currentBag } from '../sandbox/data/cart/carts.ts';
import { demoSignIns, ONE_TIME_CODE } from '../sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS } from '../sandbox/data/giftCards.ts';
import { enterCard, verifyCard } from './support/egift.ts';
import { expect, test, type onScreen } from './support/fixtures.ts';

/**
 * Taken from what onScreen returns, so the helper below keeps accepting the `see` of the fixtures
 * when that changes.
 */
type See = ReturnType<typeof onScreen>;

/**
 * Works on the personalisation step once it is open and ends by saving it. What follows differs:
 * on the way to the checkout the gift then goes into the bag, while a caller who came from the
 * form has to press "Add" afterwards.
 */
async function personalise(see: See) {
  await see.text('This is a gift').click();
  await see.field('Recipient Name').fill('Sara');
  await see.field('Recipient Email').fill('sara@example.com');
  await see.button('Save').click();
}

test('a gift is personalised on the way to the checkout', async ({ app, see, world }) => {
  await app.open({ link: '/en/egift-card/purchase' });
  await see.id('giftCardAmounts_item5').click();
  await see.field('Enter your value').fill('900');
  // Leaving the field is what settles the amount: 900 is brought down to 500, which the title and
  // later the bag line both show.
  await see.field('Enter your value').blur();
  await expect(see.id('giftCardAmounts_title')).toHaveText('Amount KWD 500.000');
  await app.screenshot('egift-buy');
  await see.button('Checkout').click();
  await personalise(see);
  await expect(see.text('Halvenor eGift Card')).toBeHidden();
  // The bag is the backend's state and not an element on the screen, so it is asked again and
  // again until the line has arrived.
  await expect.poll(() => currentBag(world).lines).toMatchObject([{ giftCard: { amount: 500 } }]);
});

test('the buttons over the card stay clear of the status bar', async ({ app, page, see }) => {
  const browser = await page.context().newCDPSession(page);
  // Leaves 59 pixels at the top for the status bar, set before the app opens so that the first
  // layout takes account of it.
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59 } });
  await app.open({ link: '/en/egift-card/purchase' });

  // The card takes the place of its loader, which has such a button too.
  const topOfBack = async () => (await see.button('Back').boundingBox())?.y ?? 0;
  // A button that has no box yet counts as 0, which is not above 59, so the poll goes on until a
  // real one is measured below the status bar.
  await expect.poll(topOfBack).toBeGreaterThan(59);
});

test('the second of two cards is changed in the bag', async ({ app, see, world }) => {
  world.setToggles({ isFeatureShoppingCartGiftCardVariantSelectorEnabled: true });
  await app.open({ link: '/en/egift-card/purchase' });
  for (const style of [1, 2]) {
    await see.id(`giftCardStyles_item${style}`).click();
    await see.text('Select a personalisation option').click();
    await personalise(see);
    await see.button('Add').click();
    // The prompt comes back once the card has been added. Waiting for it keeps the next round from
    // filling a form that still belongs to the first card.
    await expect(see.text('Select a personalisation option')).toBeVisible();
  }
  await see.text('View bag').click();
  // Both cards have such a dropdown, and the last one belongs to the second card. The test would
  // prove little with the first, since a mix-up of the lines could go unseen.
  await see
    .id(/DropdownColorSize$/)
    .last()
    .click();
  // Nothing differs from the bag yet, so there is nothing to update. Choosing another amount has
  // to free the button.
  await expect(see.button('Update in bag')).toBeDisabled();
  await see.id('giftCardAmounts_item3').click();
  await app.screenshot('egift-bag');

  // The refusal lies above the sheet, or it could not take a press, and leaves the button free.
  world.fail('* /cart/items*', { status: 500, once: true });
  await see.button('Update in bag').click();
  await see.id('shoppingCartSnackbar_snackbarContent').click();
  // The first press met the one failure, so this one can succeed. The short limit makes the test
  // fail if the message or a locked button keeps her waiting.
  await see.button('Update in bag').click({ timeout: 2000 });
  await expect(see.id('shoppingCartSnackbar_snackbarContent')).toBeHidden({ timeout: 2000 });
  // Only the second line may change. The first keeps its 10, the second becomes 60, and their
  // order stays the same.
  await expect
    .poll(() => currentBag(world).lines.map((line) => line.giftCard?.amount))
    .toEqual([10, 60]);
});

test('the eGift department waits only so long for texts that stay silent', async ({
  app,
  page,
  see,
}) => {
  // Runs before the page's own scripts, so this listener is the first on the window and stops each
  // message before later listeners hear it. Texts that arrive as messages therefore stay silent,
  // and the page has to give up waiting by itself.
  await page.addInitScript(() =>
    window.addEventListener('message', (event) => event.stopImmediatePropagation()),
  );
  await app.open();
  await see.tab(/Shop/).click();
  await see.tab('eGift').click();
  await expect(see.id('loadingViewLoader')).toBeInViewport();
  await see.button('Check balance').click();
  await expect(see.field('eGift Card Number')).toBeVisible();
});

test('a guest checks a balance and starts a top-up', async ({ app, page, see, world }) => {
  // Installed before the app opens, so that its timers run on the test's clock and can be moved
  // forward below.
  await page.clock.install();
  await app.open({ link: '/en/egift' });
  await expect(see.button('Buy eGift card')).toBeVisible();
  await app.screenshot('egift-landing');
  await see.button('Check balance').click();
  // Seven digits are too few and are refused at once. The real number then goes into the same
  // field, without starting over.
  await enterCard(see, '1234567');
  await expect(see.text('Invalid card number. Try again')).toBeVisible();
  await enterCard(see, GIFT_CARD_NUMBERS.small);

  await see.field('Verification code').fill('111111');
  await see.button('Verify').click();
  await expect(see.text('Invalid verification code. Try again')).toBeVisible();
  // Set after the first code was asked for, so the failure hits the request that "Re-send" makes.
  world.fail('POST /egiftcard/balance', { status: 500, once: true });
  // Lets 61 seconds of timers fire without waiting for them, a little over a minute, so that
  // "Re-send" can be pressed.
  await page.clock.runFor(61_000);
  await see.text('Re-send').click();
  await expect(see.text('Something went wrong')).toBeVisible();
  // The failed re-send must not spoil the entry: the right code is still accepted after a wrong
  // one and an error.
  await see.field('Verification code').fill(ONE_TIME_CODE);
  await see.button('Verify').click();
  await expect(see.text('6362 0000 0000 0005')).toBeVisible();

  await see.button('Top Up').click();
  // A list of texts checks number and order together: exactly five amounts, with "Other" at the
  // end.
  await expect(see.id(/^giftCardAmounts_item\d$/)).toHaveText(['10', '25', '50', '100', 'Other']);
  await app.screenshot('egift-top-up');
  await see.button('Checkout').click();
  await expect(see.text('6362 0000 0000 0005')).toBeHidden();
  // No amount was pressed, so the first of the list, 10, must be the one that is sent. The bag
  // stays empty, because a top-up does not go through it.
  expect(world.requests('POST /egiftcard/topup')).toMatchObject([{ body: { amount: 10 } }]);
  expect(currentBag(world).lines).toEqual([]);
});

test('a card that is linked after she went back is told of', async ({ app, page, see, world }) => {
  await app.open({ customer: demoSignIns.member.email, link: '/en/egift' });
  await see.button('Link to account').click();
  // Both steps of linking go to the same address. The condition lets the request for the code pass
  // and holds back only the one that verifies it.
  const release = world.hold('POST /egiftcard/link', {
    when: ({ body }) => JSON.stringify(body).includes('verify_otp_link'),
  });
  await verifyCard(see, GIFT_CARD_NUMBERS.large);
  // The first asked for the code.
  await expect.poll(() => world.requests('POST /egiftcard/link')).toHaveLength(2);
  // She leaves while the answer is still held, and only then is it released. The message must
  // therefore show on a screen other than the one that sent the request.
  await page.goBack();
  release();
  await expect(see.text('eGift card Verified and Linked')).toBeVisible();
});

test('a guest signs in to link a card, and unlinks it again', async ({ app, see }) => {
  await app.open({ link: '/en/egift' });
  await see.button('Link to account').click();
  // Linking needs an account, so a guest is led through the sign-in first. The test then goes
  // straight on to the card number, which shows that she is brought back to where she was going.
  await see.button(/e-?mail/i).click();
  await see.field('Email').fill(demoSignIns.member.email);
  await see.field('Email').press('Enter');
  await see.field('Password').fill(demoSignIns.member.password);
  await see.button(/^sign in$/i).click();

  await verifyCard(see, GIFT_CARD_NUMBERS.large);
  await expect(see.text('eGift card Verified and Linked')).toBeVisible();
  await expect(see.id('my-eGift-qr-code')).toBeVisible();
  await app.screenshot('egift-linked');

  await see.button('Actions').click();
  await see.text('Unlink eGift Card').click();
  await see.button('Unlink').click();
  await expect(see.text('eGift Card was Unlinked')).toBeVisible();
  // With its only card gone, the account shows its empty state, and the page must still offer the
  // button for information.
  await expect(see.text('You haven’t linked any eGift cards')).toBeVisible();
  await expect(see.button('Info')).toBeVisible();
  await app.screenshot('egift-unlinked');

  // Leaves the page and comes in again through the menu, so the empty state is also checked on a
  // fresh visit and not just right after unlinking.
  await see.button('Back').click();
  await see.text('eGift Cards').click();
  await expect(see.button('Link eGift card')).toBeVisible();
});
