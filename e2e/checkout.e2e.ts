/*
 * Takes guests and members from the bag to a placed order, by card, by cash and from a store, and
 * tries the detours in between. The helpers from `support/checkout.ts` fill the forms, and the
 * tests then look at three places: the screen, the orders and charges in the sandbox, and the log
 * of requests. The order of steps matters, since a payment method can be chosen after delivery is
 * settled, and faults are planted just before the step that should meet them.
 */
import { demoSignIns, ONE_TIME_CODE } from '../sandbox/data/demo.ts';
import { chargesOf, ordersOf } from '../sandbox/data/orders/orders.ts';
import {
  BAG_LINK,
  continueAsGuest,
  fillBillingAddress,
  fillCard,
  fillContact,
  reachPaymentAsGuest,
} from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';
import { enlargeTexts } from './support/pageScripts.ts';

const THANKS = 'Thank You for Your Order!';
const DECLINED = 'Transaction has been declined. Please try again later.';
/**
 * Picks the purchase events out of everything else that is reported, so that unrelated events do
 * not disturb the comparison.
 */
const FUNNEL = new Set(['begin_checkout', 'add_shipping_info', 'add_payment_info', 'purchase']);

test('a guest pays by card, after her bank has declined once', async ({
  app,
  page,
  see,
  world,
}) => {
  // A frame locator is looked up at the moment of use, so it can be declared before the bank's
  // page exists, and serves for both attempts.
  const bank = page.frameLocator('iframe[src*="/pay/"]');
  await app.open({ link: BAG_LINK });
  await reachPaymentAsGuest(see);
  await expect(see.button('Save')).toBeDisabled();
  await fillCard(see, 'challenged');

  await expect(see.text('****4444')).toBeVisible();
  await expect(see.id('billingRow_title')).toContainText('Mona Ali');
  await app.screenshot('checkout');
  await see.button('Pay now').click();
  await bank.getByText('Decline').click();
  await expect(see.text(DECLINED)).toBeVisible();
  // The sandbox may hold orders of other people, so the check is narrowed to the guest's first
  // name: a declined payment must leave no order behind.
  expect(
    ordersOf(world).filter(({ cart }) => cart.delivery.billing_address?.first_name === 'Mona'),
  ).toEqual([]);

  await see.button('Pay now').click();
  await bank.getByText('Approve').click();
  await expect(see.text(THANKS)).toBeVisible();
  await expect(see.text(/receipt will be sent to mona@example.com/)).toBeVisible();
  await app.screenshot('order-confirmation');
  // Two attempts, one charge: the declined one must not count, and the approved one must not be
  // taken twice.
  expect(chargesOf(world)).toHaveLength(1);
  expect(world.requests('GET /cart/aggregated')).toHaveLength(1);

  const events = () => page.evaluate(() => device.sent.firebase.events.map(({ name }) => name));
  // The filter keeps repeated names, so the list also settles how often each step is reported: the
  // payment step twice, the purchase once. It is polled because events may trail behind the
  // screen.
  await expect
    .poll(async () => (await events()).filter((name) => FUNNEL.has(name)))
    .toEqual([
      'begin_checkout',
      'add_shipping_info',
      'add_payment_info',
      'add_payment_info',
      'purchase',
    ]);

  await see.text('Placed').click();
  await expect(see.text('My Order')).toBeVisible();
  await page.goBack();
  await expect(see.text(THANKS)).toBeVisible();
  // Back from the confirmation must pass over the finished checkout and end at the bag, which the
  // order has emptied.
  await page.goBack();
  await expect(see.text('Your bag is empty')).toBeVisible();
});

test('a guest proves her number and pays cash on delivery', async ({ app, page, see, world }) => {
  await app.open({ link: BAG_LINK });
  await reachPaymentAsGuest(see);
  await see.text('Cash on Delivery').click();
  await see.button('Save').click();

  await expect(see.text('Please enter the verification code sent to +96555501234')).toBeVisible();
  // A code has just gone out, so a new one cannot be asked for at once.
  await expect(page.getByRole('link', { name: 'Re-send' })).toBeDisabled();
  await see.field('Verification code').fill('000000');
  await see.button('Verify').click();
  await expect(see.text('Please enter the correct OTP code')).toBeVisible();
  // Pasted as the message groups it.
  await see.field('Verification code').fill(ONE_TIME_CODE.replace(/.../g, '$& '));
  // Held, as a button drops a press that follows another at once.
  await see.button('Verify').click({ delay: 600 });

  await expect(see.text('COD service charge')).toBeVisible();
  // Cash needs no billing address, so the row that a card payment shows is absent.
  await expect(see.text('Billing Address')).toBeHidden();
  // Both presses fall before the confirmation appears, and the count of order requests below must
  // still be 1.
  await see.button('Pay now').dblclick();
  await expect(see.text(THANKS)).toBeVisible();
  await expect(see.text('Paid with Cash on Delivery')).toBeVisible();
  expect(world.requests('POST /customer/order/place')).toHaveLength(1);
});

test('the alternative flow leads from a store through each missing step', async ({
  app,
  page,
  see,
  world,
}) => {
  // The setting is the string 'true' rather than a boolean, and is put in place before the app
  // opens.
  world.globalConfiguration.isAlternativeCheckoutFlowEnabled = 'true';
  await app.open({ link: BAG_LINK });
  await continueAsGuest(see);
  // Set after the guest has passed the first step, so the single failure falls on the search for
  // stores that Click & Collect starts. `once` lets Try Again succeed without any mending.
  world.fail('GET /store/location', { once: true });
  await see.text('Click & Collect').click();
  await see.button('Try Again').click();
  await see.text('Map view').click();
  await see.id('storeMarker_1').click();
  await see.button('Select store').click();

  await expect(see.text(/a text when the order is ready to collect/)).toBeVisible();
  await fillContact(see);
  await expect(see.text('You won’t be charged until you place your order')).toBeVisible();
  // Stepping back from the payment step must keep the contact she has just given, and the row
  // shows it.
  await page.goBack();
  await expect(see.id('contactRow_listItemDetails')).toContainText('Mona Ali');
  await see.text('Select your payment method').click();
  await fillCard(see, 'approved');

  await fillBillingAddress(see);
  await expect(see.id('billingRow_title')).toContainText('Spice Lane');

  await see.button('Pay now').click();
  await expect(see.text(/^Collect order - pick up order from Halvenor/)).toBeVisible();
});

test('large texts on a small phone have room among the ways of delivery', async ({
  app,
  page,
  see,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.addInitScript(enlargeTexts);
  await app.open({ link: BAG_LINK });
  await continueAsGuest(see);

  const text = see.text('Your order will be conveniently delivered to your address');
  await expect(text).toBeVisible();
  // Gives the lower edge of an element: a top at 300 and a height of 80 make 380. A missing box
  // counts as 0, which would let the text pass the comparison, so its visibility is checked first.
  const bottomOf = async (found: typeof text) => {
    const { y = 0, height = 0 } = (await found.boundingBox()) ?? {};
    return y + height;
  };
  const row = see.id('deliveryOptions_tervalodeliveryTouchableOpacity');
  // A text that ends above the lower edge of its row has not spilled over into the next way of
  // delivery.
  expect(await bottomOf(text)).toBeLessThan(await bottomOf(row));
});

test('a known e-mail leads to sign-in, and on to the checkout', async ({ app, see, world }) => {
  // Setting the length empties the array in place, so whoever holds the same array also finds no
  // earlier orders.
  ordersOf(world).length = 0;
  await app.open({ link: BAG_LINK });
  await continueAsGuest(see, demoSignIns.member.email);
  await see.field('Password').fill(demoSignIns.member.password);
  await see.field('Password').press('Enter');

  // One-tap checkout has filled in her address and her contact, and asks only for what is missing.
  await see.text('Standard Delivery').click();
  await see.button('Save').click();
  await expect(see.id('contactRow_listItemDetails')).toContainText(demoSignIns.member.email);
});

test('a member corrects the address of her order, chooses another, and looks it over', async ({
  app,
  page,
  see,
}) => {
  await app.open({ customer: demoSignIns.member.email, link: BAG_LINK });
  await see.button('Checkout').click();
  await see.id('shippingMethods_armx_s01TouchableOpacity').click();
  await see.button('Save').click();

  // A locator reads the page anew at each use, so this one constant serves before the edit, after
  // it, and after the change of address.
  const addressRow = see.id('deliveryAddressRow').first();
  await addressRow.click();
  await see.text('Manage address book').click();
  await see.id('addressRow0').first().click();
  await see.text('Edit Address').click();
  await see.field('Building Name/Number').fill('99');
  await see.button('Save').click();
  await expect(see.text('Your address has been updated!')).toBeVisible();
  await page.goBack();
  // Waits for the first Back to take effect. Two in a row without a check could overtake each
  // other and leave the wrong screen open.
  await expect(see.text('Saved Addresses')).toBeHidden();
  await page.goBack();
  // The edit was made in the address book, yet the order in progress must show the new building
  // number too.
  await expect(addressRow).toContainText('Gulf Road, 99');

  await addressRow.click();
  await see.text(/^Pearl Street/).click();
  await see.button('Save').click();

  // One-tap checkout goes on to the step that is still missing.
  await see.text('KNET').click();
  await see.button('Save').click();
  await expect(addressRow).toContainText('Pearl Street');
  await see.id('productsRow').first().click();
  await expect(see.text('Satin Long Pyjama Set')).toBeVisible();
});

test('a step that she has left neither fetches her back nor fails unheard', async ({
  app,
  page,
  see,
  world,
}) => {
  const SHIPPING = 'PUT /cart/shipping';
  await app.open({ customer: demoSignIns.member.email, link: BAG_LINK });
  await see.button('Checkout').click();
  await see.id('shippingMethods_armx_s01TouchableOpacity').click();
  await see.button('Save').click();
  await see.id('deliveryAddressRow').first().click();
  await see.text(/^Pearl Street/).click();

  // The delivery step above may already have saved to this address, so the wait below counts from
  // here: with one request before, it waits for the second.
  const saves = world.requests(SHIPPING).length;
  let release = world.hold(SHIPPING);
  await see.button('Save').click();
  await expect.poll(() => world.requests(SHIPPING)).toHaveLength(saves + 1);
  // She leaves while her save is unanswered, which is the moment that the test is about.
  await app.openLink('/en/faqs');
  await expect(see.text('FAQs')).toBeVisible();
  release();
  // The answer has to be in before the FAQs are looked at again, or the check would pass simply
  // because nothing had happened yet.
  await expect.poll(() => world.requests(SHIPPING).at(-1)?.status).toBe(200);
  await expect(see.text('FAQs')).toBeVisible();
  await page.goBack();

  await see.text('KNET').click();
  // Hold and failure work together: the request waits until it is released and then comes back as
  // an error, by which time she has left the step.
  release = world.hold('PUT /cart/payment/method');
  world.fail('PUT /cart/payment/method');
  await see.button('Save').click();
  await page.goBack();
  await expect(see.text('Select your payment method')).toBeVisible();
  release();
  // The error has to appear on the overview, as the form that sent the request is no longer there
  // to show it.
  await expect(see.text('Something went wrong')).toBeVisible();
});
