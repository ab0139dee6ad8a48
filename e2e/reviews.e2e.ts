/*
 * Follows product reviews from reading and voting to writing one, for a single product or for
 * several from an order. Helpers stand for the steps of the form and must run in its order: rate,
 * the optional steps, write, the photo, then submitAs; review chains them for the order tests.
 * They act on visible elements only, because finished steps stay in the page. Held or failing
 * requests let the tests check what is sent, how often, and what survives leaving or going back.
 */
import type { Page } from '@playwright/test';

import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { findProduct } from '../sandbox/data/catalogue/products.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { pastOrder } from '../sandbox/data/orders/history.ts';
import { PAST_ORDERS } from '../sandbox/data/orders/pastOrderPlans.ts';
import { expect, onScreen, test } from './support/fixtures.ts';

const REVIEWS = '/products/bazaar-voice/reviews';
const writeLink = (code: string) =>
  `/en/pie-write-review-container?bvaction=rr_submit_review&bvproductId=${code}`;

/** Earlier steps stay mounted, hidden beneath the one in front. */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const SCALES = 'What would you say about the product?';
const ABOUT_HER = 'Tell us a little about yourself';

const next = (page: Page) => shown(page, 'bottomBarButton_primary');
const skip = (page: Page) => shown(page, 'bottomBarButton_secondary');

/**
 * Expects a form without a rating, where the primary button is still disabled. Positions count
 * from zero, so nth(3) is the fourth mark and gives the rating '4' that the posted review is
 * checked for.
 */
async function rate(page: Page) {
  await expect(next(page)).toBeDisabled();
  await shown(page, 'ratingIndicator').locator('> *').nth(3).click();
  await next(page).click();
}

async function write(page: Page) {
  // The spaces around the title are deliberate input: the posted title is expected as "Lovely
  // lace" without them.
  await shown(page, 'summaryInput_input').fill(' Lovely lace ');
  await shown(page, 'bodyInput_input').fill('Soft and well made.');
  await next(page).click();
}

async function submitAs(page: Page, nickname: string) {
  await shown(page, 'nicknameInput_input').fill(nickname);
  await next(page).click();
}

test('a shopper reads, votes on, reports and sorts reviews', async ({ app, see, page, world }) => {
  await app.open({ link: `/en/buy-${findProduct(EXAMPLE.bra)?.slug}.html` });
  await expect(see.id('productCardPDPRatingChips')).toHaveText('4.7');
  await see.text('Reviews').click();
  await expect(see.text('Reviews (25)')).toBeVisible();

  // Looked up again at each use, so after sorting it stands for the new first review, the one
  // expected to show 3.0.
  const card = page.getByTestId('reviewCard').first();
  await card.getByText('Read more').click();
  await expect(card.getByText('Show less')).toBeVisible();

  // Holds back the first vote so that the second press lands while it is under way. Yes goes from
  // 4 to 5, and pressing it once more adds nothing: three presses, one request.
  const release = world.hold(`PUT ${REVIEWS}/:id`);
  await card.getByText('Yes (4)').click();
  await card.getByText('No (0)').click();
  release();
  await card.getByText('Yes (5)').click();
  expect(world.requests(`PUT ${REVIEWS}/:id`)).toHaveLength(1);

  await card.getByText('Report').click();
  await see.id('reportReviewContentCard').getByRole('button').click();
  await expect(see.text('Thank you for submitting feedback')).toBeVisible();
  await expect(card.getByText('Reported')).toBeVisible();

  await see.text('Sort by').first().click();
  await see.text('Lowest rating').click();
  await expect(card.getByText('3.0')).toBeVisible();
  // Puts the pointer over the reviews, so that the wheel below scrolls them.
  await card.hover();
  const offsets = () =>
    world.requests(`GET ${REVIEWS}/:code?sort=Rating:Asc`).map(({ query }) => query.offset);
  // The 25 reviews come in steps of ten, so the offsets end at 20. Comparing the whole list also
  // rules out a page asked for twice or out of order.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(offsets()).toEqual(['0', '10', '20']);
  }).toPass({ intervals: [300] });
});

test('a review passes six steps, a taken nickname and a retry', async ({
  app,
  see,
  page,
  world,
}) => {
  await app.open({ customer: demoSignIns.newcomer.email, link: writeLink(EXAMPLE.bra) });
  await expect(see.text('How would you rate this product overall?')).toBeVisible();
  await rate(page);
  // The second choice on the scale, posted as '2' below.
  await see.id('secondaryRatingsAverages-rating_TrueToSize').getByRole('radio').nth(1).click();
  await next(page).click();
  await see.text('Under 25').click();
  await see.text('25 to 34').click();
  await next(page).click();
  await expect(see.text('0/140')).toBeVisible();
  await write(page);

  await see.text('Add a photo').click();
  // The wait begins before the press that opens the chooser and is awaited afterwards; started
  // later, it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await see.text('Photo library').click();
  // A screenshot serves as the photo, which gives a real PNG without keeping a picture file.
  const buffer = await page.screenshot();
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  await expect(see.text('Add more photos')).toBeVisible();
  await next(page).click();

  // Three characters, one below the minimum of four. The next name is long enough but taken, and
  // the button stays disabled until it is changed.
  await shown(page, 'nicknameInput_input').fill('Mia');
  await expect(see.text('Minimum 4 characters')).toBeVisible();
  await submitAs(page, 'Mariam');
  await expect(see.text('The nickname is already in use.')).toBeVisible();
  await expect(next(page)).toBeDisabled();
  // Set after the taken nickname has been answered, because that attempt posts to the same path
  // and would have used up the single failure.
  world.fail(`POST ${REVIEWS}`, { status: 500, once: true });
  await submitAs(page, 'Noor N');
  await expect(see.text('Your review could not be posted')).toBeVisible();
  await see.button('Retry').click();
  await expect(see.text('Thank you for your review!')).toBeVisible();

  // Three posts are expected: the taken nickname, the failed one and the retry. The first is
  // skipped, and the retry must repeat the failed body in full.
  const [, failed, retried] = world.requests(`POST ${REVIEWS}`).map(({ body }) => body);
  expect(retried).toEqual(failed);
  expect(retried).toMatchObject({
    rating: '4',
    title: 'Lovely lace',
    dynamicOptions: JSON.stringify({
      rating_TrueToSize: '2',
      contextdatavalue_Age: '25to34',
      photourl_1: `${world.origin}/pictures/reviews/0`,
    }),
  });
  const events = await page.evaluate(() => device.sent.firebase.events);
  // Three attempts were posted, but the submission may be reported to analytics once.
  expect(events.filter(({ name }) => name === 'e_writereview_submitted')).toHaveLength(1);

  await see.text('Reviews').click();
  await expect(see.text('Reviews (25)')).toBeVisible();
  await expect(see.button('Write a Review')).toBeHidden();
});

test('a review that she leaves while it is sent is told of, and not sent twice', async ({
  app,
  see,
  page,
  world,
}) => {
  await app.open({ customer: demoSignIns.newcomer.email, link: writeLink(EXAMPLE.bra) });
  await rate(page);
  await skip(page).click();
  await skip(page).click();
  await write(page);
  await skip(page).click();

  // Keeps the review under way while she goes back to the photo step. Once the answer is released,
  // the thanks must replace that step, leaving no form to send again.
  const release = world.hold(`POST ${REVIEWS}`);
  await submitAs(page, 'Noor N');
  await page.goBack();
  await expect(see.text('Add a photo')).toBeVisible();
  release();
  await expect(see.text('Thank you for your review!')).toBeVisible();
  await expect(see.text('Add a photo')).toBeHidden();
});

test('Back keeps what she has given at each step', async ({ app, see, page }) => {
  const size = see.id('secondaryRatingsAverages-rating_TrueToSize').getByRole('radio').nth(1);
  await app.open({ customer: demoSignIns.newcomer.email, link: writeLink(EXAMPLE.bra) });
  await rate(page);
  await size.click();
  await next(page).click();
  await see.text('Under 25').click();
  await see.text('25 to 34').click();
  await next(page).click();
  await write(page);
  await see.text('Add a photo').click();
  const chooser = page.waitForEvent('filechooser');
  await see.text('Photo library').click();
  const buffer = await page.screenshot();
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  await expect(see.text('Add more photos')).toBeVisible();
  // The choice of a photo source has to be closed before the first Back, so that Back leaves the
  // photo step itself.
  await expect(see.text('Photo library')).toBeHidden();

  // The titles stand in the order Back meets them: the written opinion, the questions about her,
  // the scales. One more Back reaches the rating.
  for (const title of ['Share your opinion about the product.', ABOUT_HER, SCALES]) {
    await page.goBack();
    await expect(see.text(title)).toBeVisible();
  }
  await page.goBack();
  // No mark is chosen again, so the button can be pressed only if the rating was kept.
  await next(page).click();
  await expect(size).toBeChecked();
  await next(page).click();
  await expect(see.text('25 to 34')).toBeVisible();
  await next(page).click();
  await expect(shown(page, 'bodyInput_input')).toHaveValue('Soft and well made.');
  await next(page).click();
  await expect(see.text('Add more photos')).toBeVisible();
});

test("a link to another product's review begins it afresh", async ({ app, see, page }) => {
  await app.open({ customer: demoSignIns.newcomer.email, link: writeLink(EXAMPLE.bra) });
  await rate(page);
  await skip(page).click();
  await skip(page).click();
  await shown(page, 'summaryInput_input').fill('Lovely lace');

  await app.openLink(writeLink(EXAMPLE.sized));
  // A review has been begun, so the app asks before it gives way to the other product's.
  await see.button('Leave').click();
  await expect(see.text('How would you rate this product overall?')).toBeVisible();
  await rate(page);
  // One skip leads to the written step here, against two for the first product: the optional steps
  // depend on the product.
  await skip(page).click();
  await expect(shown(page, 'summaryInput_input')).toHaveValue('');
});

const withOrders = {
  customer: demoSignIns.frequent.email,
  link: '/en/user/6/order/HVKW00000999',
};

/**
 * Ticks products by their position in the order's list, counted from zero, in the sequence given.
 * It has to start on the list of orders and ends past Continue, at the first form.
 */
async function chooseFromOrder(page: Page, ...products: number[]) {
  const see = onScreen(page);
  await see.id('myOrdersTemplate_list').hover();
  const order = see.id(/rder708$/);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(order).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100] });
  await order.getByText('Write a Review').click();
  await expect(see.button('Continue')).toBeDisabled();
  for (const index of products) await shown(page, 'list').getByRole('checkbox').nth(index).click();
  await see.button('Continue').click();
}

/**
 * Completes one product's review. The titles passed in must be exactly the optional steps this
 * product shows, in order: each is awaited and skipped, and a missing or extra one stalls the
 * test.
 */
async function review(page: Page, optionalSteps: string[]) {
  const see = onScreen(page);
  await rate(page);
  for (const title of optionalSteps) {
    await expect(see.text(title)).toBeVisible();
    await skip(page).click();
  }
  await write(page);
  await expect(see.text('Add a photo')).toBeVisible();
  await skip(page).click();
  await submitAs(page, 'Amal A');
}

test('an order is reviewed product by product', async ({ app, see, page, world }) => {
  // A second line of the last product must not be offered for a second review.
  const { lines } = pastOrder(world, PAST_ORDERS.goodsCollected).cart;
  // Copies the last line under a new id into the same array, so the order holds one product twice.
  // This has to happen before the app opens and reads the order.
  lines.push(...lines.slice(-1).map((line) => ({ ...line, id: line.id + 1000 })));
  await app.open(withOrders);
  await chooseFromOrder(page, 2, 0, 3, 1);

  await review(page, [SCALES, ABOUT_HER]);
  await expect(see.text('Review successfully sent!')).toBeVisible();
  await skip(page).click();
  await see.button('Proceed').click();
  // This form shows the scales but not the questions about her, which were already passed in the
  // first review.
  await review(page, [SCALES]);
  await expect(see.text('Thank you for your reviews!')).toBeVisible();
});

test('Back from a sent review leads past its steps', async ({ app, see, page }) => {
  await app.open(withOrders);
  await chooseFromOrder(page, 2, 0);
  await review(page, [SCALES, ABOUT_HER]);
  await expect(see.text('Review successfully sent!')).toBeVisible();
  // Back from the confirmation must reach the choice of products, not the steps of the review just
  // sent.
  await page.goBack();
  await expect(see.button('Continue')).toBeVisible();
});
