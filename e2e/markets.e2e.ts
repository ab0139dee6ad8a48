/*
 * Buys the same product in two markets that differ in currency and features, moving a member from
 * one to the other in both directions. The market record carries the expectations: shop and
 * payCashAsGuest read its price pattern, mobile number and hasExtras to decide what must be shown
 * or filled in. The helpers rely on order, since shop starts at the home page and leaves a filled
 * bag for the checkout, and moveTo needs the account screen open.
 */
import type { Page } from '@playwright/test';

import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { demoSignIns, ONE_TIME_CODE } from '../sandbox/data/demo.ts';
import { chooseHomeDelivery, continueAsGuest, fillContact } from './support/checkout.ts';
import { expect, onScreen, test } from './support/fixtures.ts';

// The Emirates have every toggle on and Qatar nearly none.
const EMIRATES = {
  code: 'are',
  name: 'United Arab Emirates',
  price: /AED/,
  position: { latitude: 25.2048, longitude: 55.2708 },
  mobile: '501234567',
  hasExtras: true,
} as const;
const QATAR = {
  code: 'qat',
  name: 'Qatar',
  price: /QAR/,
  position: { latitude: 25.2854, longitude: 51.531 },
  mobile: '55501234',
  hasExtras: false,
} as const;
/**
 * Built from the two constants, so name, code and mobile keep their literal types.
 */
type Market = typeof EMIRATES | typeof QATAR;

const PYJAMAS = findProduct(EXAMPLE.sized)?.name.en ?? '';

/** From the home page, by a search, to the filled bag. */
async function shop(page: Page, { price, hasExtras: visible }: Market) {
  const see = onScreen(page);
  await expect(see.text('10% off your first order')).toBeVisible();
  // Renamed to visible so it can be passed on as the option: with false, the assertion demands
  // that the tab is hidden. That would pass on an empty page, hence the wait for the home text
  // above.
  await expect(see.tab('Sleepwear')).toBeVisible({ visible });

  await see.tab(/^Shop$/).click();
  await see.id('searchBarButton').click();
  // Hidden screens may hold a field with the same placeholder, so the visible one is picked.
  const field = page.getByPlaceholder('Start typing to search').filter({ visible: true });
  await field.fill(PYJAMAS);
  await field.press('Enter');
  await expect(see.id('productCard-0')).toContainText(price);
  await see.id('product-list').getByText(PYJAMAS, { exact: true }).first().click();

  await expect(see.id('homeDelivery')).toBeVisible();
  await see.id('bottomBar').getByRole('button', { name: 'Add to bag' }).click();
  await see.id('sizeSheet').getByRole('button', { name: 'M', exact: true }).click();
  await see.id('sizeSheet').getByRole('button', { name: 'Add to bag' }).click();
  // Also checks the second round: a bag carried over from the first market would show 2.
  await expect(see.tab(/Bag/)).toContainText('1');

  await page.evaluate(() => device.openLink('/en/cart'));
  await expect(see.id('filledShoppingCart')).toContainText(price);
  await expect(see.text('Others also bought')).toBeVisible({ visible });
}

async function payCashAsGuest(page: Page, { mobile, hasExtras }: Market) {
  const see = onScreen(page);
  await continueAsGuest(see);
  await chooseHomeDelivery(see, / (Road|Street|Avenue|Lane)/);
  await see.text('Tell us some details to contact you').click();
  await fillContact(see, mobile);
  await see.text('Select your payment method').click();
  await see.text('Cash on Delivery').click();
  await see.button('Save').click();
  // Cash needs a verification code only where the extras are on; elsewhere the step must be
  // skipped or the test would wait for a missing field.
  if (hasExtras) {
    await see.field('Verification code').fill(ONE_TIME_CODE);
    await see.button('Verify').click();
  }
  await see.button('Pay now').click();
  await expect(see.text('Thank You for Your Order!')).toBeVisible();
}

async function moveTo(page: Page, { name }: Market) {
  const see = onScreen(page);
  await see.text('Settings').click();
  await see.text('Country').click();
  await see.text(name).click();
  await see.button('Save Changes').click();
  await see.button('Ok').click();
  await expect(see.text('Your changes have been saved')).toBeVisible();
}

for (const [from, to] of [
  [EMIRATES, QATAR],
  [QATAR, EMIRATES],
] as const) {
  test(`a member shops in ${from.name}, moves to ${to.name} and buys there`, async ({
    app,
    page,
    see,
  }) => {
    // Triples the timeout, as the test shops twice and checks out.
    test.slow();
    // The device is already placed in the destination, because the delivery address is picked
    // there, after the move.
    await app.open({
      market: from.code,
      customer: demoSignIns.member.email,
      device: { position: to.position },
    });
    await shop(page, from);
    await see.button('Checkout').click();
    await expect(see.text('Home Delivery')).toBeVisible();

    // For someone signed in, this link leads to the account screen, where moveTo finds Settings.
    await app.openLink('/en/login');
    await expect(see.text('My Orders')).toBeVisible();
    await expect(see.text('View member ID')).toBeVisible({ visible: from.hasExtras });

    await moveTo(page, to);
    await shop(page, to);
    // She was signed in before the move, but the purchase in the new market goes through guest
    // checkout.
    await payCashAsGuest(page, to);
  });
}
