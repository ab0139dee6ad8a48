/*
 * Pays with eGift cards at the checkout, once as a guest for a bag and once as a signed-in
 * customer for a top-up. The card steps run through enterCard and verifyCard, and the tests then
 * confirm, change or remove the card on the payment page before they pay. What was really charged
 * is read from the backend's state in `world`, after the thank-you text has shown that the payment
 * went through.
 */
import { currentBag } from '../sandbox/data/cart/carts.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS, giftCardsOf } from '../sandbox/data/giftCards.ts';
import { BAG_LINK, fillBillingAddress, reachPaymentAsGuest } from './support/checkout.ts';
import { enterCard, verifyCard } from './support/egift.ts';
import { expect, test } from './support/fixtures.ts';

const THANKS = 'Thank You for Your Order!';

test('a guest tries an empty card, then pays by eGift card alone', async ({ app, see, world }) => {
  await app.open({ link: BAG_LINK });
  await reachPaymentAsGuest(see);
  await see.text('Add eGift Card').click();
  // The empty card is verified like the others, and only its balance of 0 rules it out. "Use
  // another card" then leads back to the entry of a number.
  await verifyCard(see, GIFT_CARD_NUMBERS.empty);
  await expect(see.text(/^Card balance is KWD\s0/)).toBeVisible();
  await app.screenshot('egift-empty');
  await see.button('Use another card').click();

  await verifyCard(see, GIFT_CARD_NUMBERS.large);
  await expect(see.id('eGiftCard')).toContainText(/Expires on.*500\.000/);
  await see.button('Confirm').click();
  await see.text('KNET').click();
  await expect(see.text('Will be paid with KNET')).toBeVisible();
  await see.text(/Available$/).click();
  await see.button('Confirm').click();
  await expect(see.text('Remains to pay')).toBeVisible();
  await see.button('Save').click();
  await see.button('Pay now').click();
  await expect(see.text(THANKS)).toBeVisible();
  // The card started with 500.000, as shown when it was verified, so anything lower proves that
  // the order was charged to it.
  expect(giftCardsOf(world).large.balance).toBeLessThan(500);
});

test('a customer pays a top-up with another card, which she saves', async ({
  app,
  page,
  see,
  world,
}) => {
  // Both records are taken before anything is paid and read again at the end, so their balances
  // must be changed in place for the last check to hold.
  const { small, large } = giftCardsOf(world);
  await app.open({ customer: demoSignIns.member.email, link: '/en/egift-card/topup' });
  await verifyCard(see, small.number);
  await see.button('Top Up').click();
  await see.button('Checkout').click();
  await expect(see.text('Add eGift Card')).toBeVisible();
  // Its cart would go with the page.
  await app.openLink('/en/cart');
  await see.button('Stay').click();
  await see.text('Add eGift Card').click();
  // A card cannot pay for its own top-up. Its number is refused on entry, so enterCard is used
  // here, without the step for the code.
  await enterCard(see, small.number);
  await expect(see.text('You cannot use the eGift Card to reload itself')).toBeVisible();

  await verifyCard(see, large.number);
  await expect(see.text('eGift Card Verified and Added')).toBeVisible();
  const amount = see.field(/^Amount you want to spend/);
  // 600 is more than the 500 on the card. Leaving the field ends the entry, and only then is the
  // message looked for.
  await amount.fill('600');
  await amount.blur();
  await expect(see.text('Cannot be higher than available')).toBeVisible();
  await amount.fill('4');
  await see.id('ListItemSwitchSaveCard_switch').click();
  await app.screenshot('egift-amount');
  await see.button('Confirm').click();

  const tick = page.getByRole('checkbox', { name: 'eGift Card' });
  await expect(tick).toBeChecked();
  await app.screenshot('egift-payment');
  await tick.click();
  await expect(see.text('Can be paid with eGift Card')).toBeVisible();
  // Lasts until repair() is called, so both the tick and the "Confirm" after it meet the failure.
  // It is set while the box is clear, because the earlier presses had to succeed.
  const repair = world.fail('PUT /egiftcard/amount', { status: 500 });
  await tick.click();
  await expect(see.text(/couldn’t update the eGift Card amount/)).toBeVisible();
  await see.text(/Available$/).click();
  await see.button('Confirm').click();
  await see.button('Try Again').click();
  repair();
  await see.button('Confirm').click();
  // The box must be ticked again once an update has gone through, which shows that the earlier
  // failures did not leave the payment page stuck.
  await expect(tick).toBeChecked();

  await see.text('Remove').click();
  await see.button('Unlink and remove card').click();
  await expect(see.text('and unlinked from your Account')).toBeVisible();

  await see.text('Add eGift Card').click();
  // The card was unlinked and removed, so it has to be verified anew before it can pay.
  await verifyCard(see, large.number);
  await see.button('Confirm').click();
  await see.button('Save').click();
  await see.id('billingRow').click();
  await fillBillingAddress(see);
  await see.button('Pay now').click();
  await expect(see.text(THANKS)).toBeVisible();
  // The large card went from 500 to 490, so the whole top-up of 10 came from it, and the small one
  // stands at 15 with that sum added.
  expect([small.balance, large.balance]).toEqual([15, 490]);
  // The top-up is paid from a cart of its own, so her bag must be as empty as before.
  expect(currentBag(world).lines).toEqual([]);
});
