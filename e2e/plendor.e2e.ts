/*
 * Uses a member's benefits in the three places where they turn up: the account tab, the popups
 * that greet a new member, and the voucher sheet in the bag. The bag is filled by opening the
 * `BAG` link, either at the start or halfway through. The order matters in the first test, which
 * tries an offer with an empty bag, then with an item, then a second offer on top of the first.
 */
import { sharedBagData } from '../sandbox/data/cart/merge.ts';
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

const { member, newMember } = demoSignIns;
/**
 * Carries one piece of the sized example in size M, under a key made of the product's code and
 * "-M".
 */
const BAG = `/en/spc/resume-cart-from-agent?data=${sharedBagData({ [`${EXAMPLE.sized}-M`]: 1 })}`;

test('a member shows a benefit in store, and adds one offer to her bag', async ({
  app,
  see,
  page,
}) => {
  await app.open({ customer: member.email });
  await see.tab(/Account/).click();
  await see.text('View All').click();
  const cards = see.id('benefitsList').getByRole('button');
  await cards.first().click();

  await see.button('Redeem in store').click();
  await expect(page.getByRole('img', { name: /Your (Member ID|benefit)/ })).toHaveCount(2);
  await see.button('Done').click();
  await see.button('Add to Bag').click();
  await expect(see.text('Please add something to the shopping bag first')).toBeVisible();

  await app.openLink(BAG);
  // Waits until the item has arrived, since an empty bag would refuse the offer again.
  await expect(see.tab(/Bag/)).toContainText('1');
  await see.tab(/Account/).click();
  await cards.first().click();
  await see.button('Add to Bag').click();
  await expect(see.text('The bonus has been added to your bag!')).toBeVisible();
  await expect(see.button('Added to Bag')).toBeDisabled();

  await see.id('headerButton').click();
  await cards.filter({ hasText: '15% off' }).click();
  await see.button('Add to Bag').click();
  // The bag already holds the first offer, so this one is turned down with a reason.
  await expect(see.text('Only one offer can be added to the bag')).toBeVisible();
});

test('a new member gets her birthday gift, then the welcome, and each only once', async ({
  app,
  see,
  page,
}) => {
  await app.open({ customer: newMember.email });
  // Presses near the corner of the backdrop, clear of the popup in front of it. The gift is put
  // off only after the next press.
  await see.id('benefitPopup_backdrop').click({ position: { x: 5, y: 5 } });
  await see.button('I’ll use it later').click();

  await see.tab(/Account/).click();
  await see.text('Privacy policy').click();
  // The policy covers the tabs while it is open. Back must return to the welcome, where Continue
  // is still to be pressed.
  await expect(see.tab(/Account/)).toBeHidden();
  await page.goBack();
  await see.button('Continue').click();
  await expect(see.text('Halvenor Membership')).toBeHidden();

  // After a new start neither popup may come back: one lying over the tabs would block the presses
  // that follow.
  await page.reload();
  await see.tab(/Account/).click();
  await see.button('View member ID').click();
  await expect(see.text('Show in store to earn points')).toBeVisible();
});

test('a member applies two vouchers and an offer in the bag', async ({ app, see }) => {
  await app.open({ customer: member.email, link: BAG });
  await see.text('Have a discount code or member voucher?').click();
  await see.text('KWD 2.000 welcome gift').click();
  await see.text('KWD 3.000 points reward').click();
  await see.tab('Member Offers').click();
  await see.text('15% off, online only').click();
  await see.text('10% off your next order').click();
  // Vouchers add up but offers do not: two of each were pressed, and one offer is counted. So far
  // they are merely selected, and Apply puts them on the bag.
  await expect(see.text('Benefits 2 vouchers & 1 offer selected')).toBeVisible();

  await see.button('Apply').click();
  await expect(see.text('2 vouchers & 1 offer applied')).toBeVisible();
  await expect(see.id(/^promoCodeSnackbar/).first()).toBeVisible();
});
