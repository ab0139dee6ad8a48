/*
 * Pays for a bag in the ways the shop offers: as a guest, with a new or saved card, through a
 * provider's page in a frame, and with a reference number. `reachPayment` writes a finished
 * delivery into the sandbox's bag, so that a customer's test starts at the payment step, while a
 * guest goes through `reachPaymentAsGuest`. The tests then compare what the screen says with what
 * `chargesOf` finds in the same `world`, since a payment can succeed without the app learning of
 * it. The last test looks at the instalment offers on a product instead.
 */
import { currentBag } from '../sandbox/data/cart/carts.ts';
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { chargesOf } from '../sandbox/data/orders/orders.ts';
import type { World } from '../sandbox/world/World.ts';
import { BAG_LINK, reachPaymentAsGuest } from './support/checkout.ts';
import { expect, test, type onScreen } from './support/fixtures.ts';

const DECLINED = 'Transaction has been declined. Please try again later.';
/**
 * Anchored at the start only, so the message may go on after these words.
 */
const UNCONFIRMED = /^We couldn’t confirm your payment/;
const { member, newcomer } = demoSignIns;

/** From a customer's bag to the payment step, the first that is not filled in. */
async function reachPayment(
  see: ReturnType<typeof onScreen>,
  world: World,
  email = newcomer.email,
) {
  // The bag has to be on screen first; its data is read and changed in the sandbox right after.
  await expect(see.id('shoppingCartBottomBar')).toBeVisible();
  const { delivery, market } = currentBag(world);
  // The telephone is put together from the market: a calling code of 965 gives +96555501234. The
  // test of the reference number relies on the part after the code.
  const address = {
    first_name: 'Mona',
    last_name: 'Ali',
    email,
    telephone: `+${market.callingCode}55501234`,
    country_id: market.alpha2,
    street: ['Gulf Road'],
    city: 'Harbour',
    custom_attributes: [{ attribute_code: 'area', value: 'dasman' }],
  };
  const method = {
    carrier_code: 'tervalodelivery',
    method_code: 'armx_s01',
    carrier_title: 'Standard',
    method_title: 'Standard',
    amount: 0,
    base_amount: 0,
    price_incl_tax: 0,
    price_excl_tax: 0,
    available: true,
    error_message: '',
  };
  // Writes into the bag's own delivery object and not into a copy, so the sandbox answers from
  // then on as if she had filled in the steps. It must happen before the press below, which moves
  // on to payment. One address serves for both shipping and billing.
  Object.assign(delivery, { shipping_addresses: [{ address, method }], billing_address: address });

  await see.id(/shoppingCartBottomBar.*bottomBarButton$/i).click();
  await expect(see.id('paymentOptions')).toBeVisible();
}

test('a guest’s card is checked as she types, and only the card gateway ever sees it', async ({
  app,
  page,
  see,
  world,
}) => {
  await app.open({ link: BAG_LINK });
  await reachPaymentAsGuest(see);
  // Sends the keys one at a time, so the field has to group the digits in fours while she types,
  // as the next check shows.
  await see.field('Card number').pressSequentially('4111111111111111');
  await expect(see.field('Card number')).toHaveValue('4111 1111 1111 1111');
  await see.field('Expiry date').pressSequentially('1330');
  await see.field('CVV').fill('737');
  // Read as month and year, 1330 has a thirteenth month. The number and CVV are filled in
  // properly, so the date is what keeps Save disabled.
  await expect(see.text('Invalid expiry date')).toBeVisible();
  await expect(see.button('Save')).toBeDisabled();
  await app.screenshot('payment-guest-card');

  await see.field('Expiry date').fill('12/35');
  await see.button('Save').click();
  await expect(see.text('****1111')).toBeVisible();

  // Collects the places where the card could be left behind: the browser's storage, what was
  // handed to the device, and the address of the page.
  const kept = await page.evaluate(() =>
    JSON.stringify([localStorage, device.sent, location.href]),
  );
  // The gateway's own requests are left out, as it has to receive the card. The pattern finds the
  // digits with or without spaces. The CVV is looked for with its quotes, so that a 737 inside
  // some longer number does not count.
  const sent = world.requests().filter(({ path }) => !path.includes('card-gateway'));
  expect(kept + JSON.stringify(sent)).not.toMatch(/4111 ?1111 ?1111|"737"/);
});

test('a customer adds her first card, pays with it and finds it saved', async ({
  app,
  page,
  see,
  world,
}) => {
  // Gives the test three times the usual time limit.
  test.slow();
  await app.open({ customer: newcomer.email, link: BAG_LINK });
  await reachPayment(see, world);
  await see.text('Add Credit or Debit Card').click();
  await see.field('Card number').fill('4111111111111111');
  await see.field('Expiry date').fill('12/35');
  await see.field('CVV').fill('737');
  await expect(page.getByRole('switch')).toBeChecked();
  await app.screenshot('payment-add-card');
  await see.button('Save').click();

  await expect(see.text('**** 1111')).toBeVisible();
  await app.screenshot('payment-customer-card');
  expect(await page.evaluate(() => JSON.stringify([localStorage, device.sent]))).not.toContain(
    '4111 1111',
  );
  // The first Save stored the card; this one settles on it as the way to pay.
  await see.button('Save').click();
  await see.button('Pay now').click();
  await expect(see.text('Thank You for Your Order!')).toBeVisible();

  await page.goBack();
  await see.tab(/Account/).click();
  await see.text('Payment Methods').click();
  // Used twice, for the refused attempt and for the one that works. The second run needs the card
  // to be still in the list after the first.
  const deleteCard = async () => {
    await see.button('More actions').click();
    await see.text('Delete Card').click();
    await see.id('contentCard_primaryButton').click();
  };
  // Refuses one deletion. The next goes through and leaves the empty list, as this was her only
  // card.
  world.fail('DELETE /customer/payment/method/*', { status: 500, once: true });
  await deleteCard();
  await expect(see.id(/payment_methods_snackbar.*title/i)).toBeVisible();
  await app.screenshot('payment-delete');
  await deleteCard();
  await expect(see.text('Your card **** 1111 has been deleted!')).toBeVisible();
  await expect(see.text('You haven’t saved any payment methods yet')).toBeVisible();
  await app.screenshot('payment-no-cards');
});

test('a customer picks another saved card', async ({ app, page, see, world }) => {
  await app.open({ customer: member.email, link: BAG_LINK });
  // The address must carry the email of the customer who is signed in; the default belongs to the
  // newcomer.
  await reachPayment(see, world, member.email);
  await see
    .id(/addCreditCard(creditCardListItem|WOCardBottom)$/i)
    .first()
    .click();
  await expect(see.text('Expired Cards')).toBeVisible();
  await see.text('Manage payment methods').click();
  // Three cards have the menu while she manages them. After Back there are none, which shows that
  // Back left this mode but kept the list of cards open.
  await expect(see.button('More actions')).toHaveCount(3);
  await page.goBack();
  await expect(see.button('More actions')).toHaveCount(0);
  await see.text('**** 0456').click();
  await app.screenshot('payment-cards');
  // Two Saves again: this one picks the card, whose expiry date then shows, and the next confirms
  // it for the payment.
  await see.button('Save').click();
  await expect(see.text('Exp (05/34)')).toBeVisible();
  await see.button('Save').click();
  await expect(see.text('****0456')).toBeVisible();
});

// Makes one test for each row. The flag says whether leaving the provider's page must show the
// declined message: false for the first row, true for the second.
for (const [market, method, isDeclined] of [
  ['kwt', 'KNET', false],
  ['are', 'Instalments with Postpay', true],
] as const) {
  test(`going back from ${method} ${isDeclined ? 'counts as declined' : 'is silent'}`, async ({
    app,
    page,
    see,
    world,
  }) => {
    await app.open({ market, customer: newcomer.email, link: BAG_LINK });
    await reachPayment(see, world);
    await see.text(method).click();
    await see.button('Save').click();
    await see.button('Pay now').click();
    await expect(page.frameLocator('iframe[src*="/pay/"]').getByText('Approve')).toBeVisible();
    await app.screenshot('payment-provider');

    // A link that leads elsewhere during a payment asks her first. Stay keeps the provider's page,
    // so the Back that follows is what leaves it.
    await app.openLink('/en/cart');
    await see.button('Stay').click();
    await page.goBack();
    await expect(see.button('Pay now')).toBeVisible();
    // With `visible: false` this asserts that the message is hidden. "Pay now" is awaited before
    // it, so the payment step is known to be back.
    await expect(see.text(DECLINED)).toBeVisible({ visible: isDeclined });
    expect(chargesOf(world)).toEqual([]);

    await see.button('Pay now').click();
    // Holds the approval on its way, so that she can leave while the outcome is open.
    const release = world.hold('POST /pay/:id');
    await page.frameLocator('iframe[src*="/pay/"]').getByText('Approve').click();
    // The first told that she had left.
    await expect.poll(() => world.requests('POST /pay/:id')).toHaveLength(2);
    // She goes back only after the approval has been sent. The app cannot know the result, so it
    // must say that the payment may have gone through, and the sandbox does hold one charge.
    await page.goBack();
    release();
    await expect(see.text(/It may have gone through/)).toBeVisible();
    expect(chargesOf(world)).toHaveLength(1);
  });
}

test('a result from a foreign host is ignored, and one without an order is not trusted', async ({
  app,
  page,
  see,
  world,
}) => {
  // A locator looks for its element when it is used, so it can be made before the frame exists and
  // serves for both attempts.
  const provider = page.frameLocator('iframe[src*="/pay/"]');
  await app.open({ customer: newcomer.email, link: BAG_LINK });
  await reachPayment(see, world);
  await see.text('KNET').click();
  await see.button('Save').click();
  await see.button('Pay now').click();

  await provider.getByText('Foreign host').click();
  await expect(provider.getByText('Returning to the shop…')).toBeVisible();
  // The provider's page stays where it is and nothing is charged, so the same payment can be
  // answered again.
  expect(chargesOf(world)).toEqual([]);

  // Run inside the provider's frame, to bring back its buttons without leaving the payment.
  await provider.locator('body').evaluate(() => history.back());
  await provider.getByText('No id').click();
  await expect(see.text(UNCONFIRMED)).toBeVisible();
  // The charge was made although the result named no order. The app must therefore call it
  // unconfirmed, neither paid nor declined.
  expect(chargesOf(world)).toHaveLength(1);
});

test('Fawry asks where to send its reference number, and then for a code', async ({
  app,
  see,
  world,
}) => {
  await app.open({ market: 'egy', customer: newcomer.email, link: BAG_LINK });
  await reachPayment(see, world);
  await see.text('Fawry').click();
  // Filled in from the delivery address that `reachPayment` wrote, without the calling code, which
  // has a field of its own that she cannot edit.
  await expect(see.field('Mobile number')).toHaveValue('55501234');
  await expect(see.id(/^countryCallingCode/).locator('input')).not.toBeEditable();
  await app.screenshot('payment-fawry');
  await see.button('Save').click();
  await expect(see.field('Verification code')).toBeVisible();
});

test('the instalment offers take turns on a product, and open their providers’ pages', async ({
  app,
  see,
}) => {
  await app.open({ market: 'are', link: `/en/buy-${findProduct(EXAMPLE.sized)?.slug}.html` });
  const offerOf = (provider: string) => see.button(`About paying with ${provider}`);
  // The pattern matches an offer whether it is selected or not, so all three are counted though
  // one is in view at a time.
  await expect(see.id(/widgetCarousel.*selected=/i)).toHaveCount(3);

  for (const provider of ['Tabby', 'Postpay', 'Tamara']) {
    // The page is drawn anew as it loads, and an offer that was missed takes a round to come back.
    await expect(async () => {
      await see.id(/widgetCarousel$/i).scrollIntoViewIfNeeded();
      // An offer has its turn when nine tenths of it are in view. A try gives up after two
      // seconds, then the block scrolls to the carousel again and looks anew, for up to 45
      // seconds.
      await expect(offerOf(provider)).toBeInViewport({ ratio: 0.9, timeout: 2000 });
    }).toPass({ intervals: [100], timeout: 45_000 });
    await app.screenshot(`payment-offer-${provider}`);
  }
  // This is the last offer of the loop, so it is the one in view now.
  await offerOf('Tamara').click();
  await expect(see.text('Payment Info')).toBeVisible();
  const info = see.id(/modal.*webView/i).frameLocator('iframe');
  await expect(info.getByRole('heading')).toHaveText('Shop now, pay in 3');
  await app.screenshot('payment-info');
});
