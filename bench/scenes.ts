/*
 * Measures the app in a browser, one exported function for each scene, and returns the figures to
 * be judged with the raw values beside them in `details`. A scene opens a build through `visit`,
 * which starts a new browser, and works with the helpers of that visit. Times are judged as ratios
 * to another time from the same machine, so that its own speed largely cancels out. The helpers
 * build on each other's screens: `fillBag` starts at home and ends in the bag, where
 * `pressCheckout` carries on.
 */
import { BAG_LINK } from '../e2e/support/checkout.ts';
import { APP, BLANK } from './builds.ts';
import { median, percentile } from './statistics.ts';
import { CONTENT, countRedrawn, FINGER, visit, type Visit } from './visit.ts';

const BRAS = '/en/lingerie/bras';
const CARDS = '[data-testid^="productCard-"]';
/**
 * The factor by which the browser slows the processor down. A rate of 1 is full speed again.
 */
const SLOW_PHONE = 4;

/**
 * Cards are counted from 1 here and from 0 in the test ids, so card 1 is `productCard-0`.
 */
const card = ({ see }: Visit, number: number) => see.id(`productCard-${number - 1}`);
const nameOn = (at: Visit, number: number) => card(at, number).getByTestId(/productName/);
const heartOn = (at: Visit, number: number) =>
  card(at, number).getByRole('button', { name: /favourites/i });
const pressHeart = (at: Visit, number: number) =>
  at.timeToResponse(() => heartOn(at, number).click(FINGER), heartOn(at, number));

/**
 * With 200 ms for the blank app and 360 ms for home, the figure is 1.8.
 */
export async function coldStart() {
  const blank = await visit(BLANK, ({ open }) => open(CONTENT.blank));
  const home = await visit(APP, ({ open }) => open(CONTENT.home));
  return { coldStart: home / blank, details: { blank, home } };
}

/** The yardstick of the presses: how long this machine takes to draw a thousand plain views. */
const timeBlankPress = () =>
  visit(BLANK, async ({ see, open, slowDown, timeToContent }) => {
    // The page opens at full speed and is slowed down afterwards, so that only the presses feel
    // it.
    await open(CONTENT.blank);
    await slowDown(SLOW_PHONE);
    const times = [];
    for (let press = 1; press <= 5; press += 1)
      times.push(await timeToContent(see.id('blank'), `[data-testid="press${press}"]`));
    return median(times);
  });

/** From home through a search to a product, and with it to the bag. */
async function fillBag(at: Visit) {
  const { page, see, timeToContent, timeToResponse } = at;
  await see.id('searchBarButton').click();
  const field = page.getByRole('textbox');
  // One key is timed by itself. `fill` then replaces the whole text, so the search is for `bra`
  // and not `bbra`.
  const key = await timeToResponse(() => field.press('b'), field);
  await field.fill('bra');
  const list = await timeToContent(see.text('Bras').first(), CONTENT.list);
  const heart = await pressHeart(at, 1);
  const product = await timeToContent(nameOn(at, 1), CONTENT.product);

  await see.id('bottomBar').getByRole('button', { name: 'Add to bag' }).click();
  const sheet = see.id('sizeSheet');
  // Without `exact`, a name matches any button that contains it in either case, and `B` would also
  // find `Add to bag`.
  const chip = (name: string) => sheet.getByRole('button', { name, exact: true });
  await chip('34').click();
  const size = await timeToResponse(() => chip('B').click(FINGER), chip('B'));
  await chip('Add to bag').click();
  await see.text('Want to complete your look?').waitFor();
  // The next press goes to a point on the page and not to an element, so whatever is sliding must
  // have stopped.
  await at.rest();
  await page.mouse.click(195, 60);

  const bag = await timeToContent(see.tab(/Bag/), CONTENT.bag);
  await see.id(/DropdownQuantity$/).click();
  const two = see.id('quantitySelectorSheet_item2');
  // The sheet is watched and not the item, so any change in the sheet or its first movement counts
  // as the response.
  const quantity = await timeToResponse(() => two.click(FINGER), see.id('quantitySelectorSheet'));
  return { content: { list, product, bag }, responses: { heart, size, quantity, key } };
}

const pressCheckout = ({ see, timeToContent }: Visit) =>
  timeToContent(see.button('Checkout'), CONTENT.checkout);

export async function presses() {
  const blankPress = await timeBlankPress();
  const { content, responses } = await visit(APP, async (at) => {
    await at.open(CONTENT.home);
    await at.slowDown(SLOW_PHONE);
    const times = await fillBag(at);
    return { ...times, content: { ...times.content, checkout: await pressCheckout(at) } };
  });
  // Of the four content times the 75th percentile is the third smallest: 300, 400, 500 and 900 ms
  // give 500, and against a blank press of 200 ms that makes 2.5.
  return {
    content: percentile(Object.values(content), 0.75) / blankPress,
    response: percentile(Object.values(responses), 0.75) / blankPress,
    details: { blankPress, ...content, ...responses },
  };
}

export const coveredScreens = () =>
  visit(APP, async (at) => {
    // An init script takes effect at the next navigation, so it is added before the app opens.
    // React looks for the hook while it loads.
    await at.page.addInitScript(countRedrawn);
    await at.open(CONTENT.home);
    await fillBag(at);
    await at.rest();
    // Filling the bag has drawn many components again. The count starts from zero here, so that
    // only the press on Checkout is in it.
    await at.page.evaluate(() => (globalThis.redrawn = 0));
    await pressCheckout(at);
    return { checkoutRedraws: await at.page.evaluate(() => redrawn), details: {} };
  });

export async function chains() {
  const home = await visit(APP, ({ open, countRequests }) =>
    countRequests(() => open(CONTENT.home)),
  );
  const checkout = await visit(APP, async (at) => {
    await at.open(CONTENT.bag, BAG_LINK);
    // The requests of the bag itself have to be over before the counting starts, or they would
    // lengthen the checkout's chain.
    await at.rest();
    return at.countRequests(() => pressCheckout(at));
  });
  return {
    homeChain: home.chain,
    homeRequests: home.requests,
    checkoutChain: checkout.chain,
    details: {},
  };
}

/** The sandbox's range is smaller, so its first page is served fifty times under new codes. */
function serveThousandProducts({ page }: Visit) {
  // Has to be called before the list opens. The request for page 2 fetches page 0, and a code such
  // as `HB12-RED` becomes `HB12-REDP2`, so no two pages share a code. Page 0 keeps its codes.
  return page.route(/\/products\/search\?/, async (route) => {
    if (route.request().method() !== 'GET') return route.continue();
    const url = new URL(route.request().url());
    const number = Number(url.searchParams.get('page'));
    url.searchParams.set('page', '0');
    const response = await route.fetch({ url: url.href });
    const first = await response.text();
    const renamed =
      number === 0 ? first : first.replaceAll(/"(H[A-Z]\d+(?:-[A-Z]+)?)"/g, `"$1P${number}"`);
    return route.fulfill({
      response,
      json: { ...JSON.parse(renamed), page: number, totalPages: 50, totalResults: 1000 },
    });
  });
}

/** React hands an element new props whenever its component is drawn again. */
async function countRedrawnCards(at: Visit) {
  // The handle keeps a function alive in the page, together with the props it saw before the
  // press. Elements and props could not be carried out of the browser and compared there.
  const watch = await at.page.evaluateHandle((selector) => {
    // React ends the name of this property with a random suffix, so it is found by its beginning.
    const propsOf = (each: Element) =>
      Object.entries(each).find(([name]) => name.startsWith('__reactProps'))?.[1];
    const cards = [...document.querySelectorAll(selector)].filter((each) =>
      /^productCard-\d+$/.test(each.getAttribute('data-testid') ?? ''),
    );
    // The first card is the one pressed, and it may be drawn again. Of the others, each counts
    // once, however many of its parts have new props.
    const before = cards
      .slice(1)
      .map((each) =>
        [...each.querySelectorAll('*')].map((part) => ({ part, props: propsOf(part) })),
      );
    return () =>
      before.filter((parts) => parts.some(({ part, props }) => propsOf(part) !== props)).length;
  }, CARDS);
  await pressHeart(at, 1);
  await at.rest();
  return watch.evaluate((count) => count());
}

export const longList = () =>
  visit(APP, async (at) => {
    const { page, see } = at;
    async function timeHeart() {
      await at.slowDown(SLOW_PHONE);
      const times = [];
      for (let press = 0; press < 5; press += 1) times.push(await pressHeart(at, 1));
      // Back to full speed, or the long scroll that follows would be slowed down too.
      await at.slowDown(1);
      return median(times);
    }
    await serveThousandProducts(at);
    await at.open(CONTENT.list, BRAS);
    await at.rest();
    const redrawn = await countRedrawnCards(at);
    const withTwenty = await timeHeart();

    // The wheel scrolls what lies under the pointer, so the pointer is put over the list first.
    await page.mouse.move(195, 600);
    while (!(await card(at, 1000).isVisible())) await page.mouse.wheel(0, 2000);
    await at.rest();
    const mounted = await page.getByTestId(/^productCard-\d+$/).count();
    // Only at the top is the first card there to be pressed again, and both times must come from
    // the same card.
    await see.button('Back to top').click();
    const withThousand = await timeHeart();
    return {
      redrawn,
      mounted,
      heartRatio: withThousand / withTwenty,
      details: { withTwenty, withThousand },
    };
  });

export const memory = () =>
  visit(APP, async (at) => {
    // Goes through the first ten cards in turn, so later rounds open products seen before. The two
    // calls make 5 and then 45 visits, 50 in all.
    async function browse(products: number) {
      for (let product = 0; product < products; product += 1) {
        await nameOn(at, 1 + (product % 10)).click();
        await at.see.id('homeDelivery').waitFor();
        await at.see.id(/detailsHeader.back$/).click();
      }
      return at.heapSize();
    }
    await at.open(CONTENT.list, BRAS);
    const afterFive = await browse(5);
    const afterFifty = await browse(45);
    return { heapRatio: afterFifty / afterFive, details: { heapMBAfterFive: afterFive / 1e6 } };
  });

export const layout = () =>
  visit(APP, async (at) => {
    async function shiftOf(load: () => Promise<unknown>) {
      await load();
      await at.rest();
      await at.rest();
      return at.page.evaluate(() => {
        // Reading the sum also clears it. The product opens in the page of the list, without a new
        // load, and would otherwise be charged with the list's shift as well.
        const sum = layoutShift;
        globalThis.layoutShift = 0;
        return sum;
      });
    }
    // The order counts: the last step presses a card of the list that the step before has opened.
    const shifts = {
      homeShift: await shiftOf(() => at.open(CONTENT.home)),
      listShift: await shiftOf(() => at.open(CONTENT.list, BRAS)),
      productShift: await shiftOf(() => at.timeToContent(nameOn(at, 1), CONTENT.product)),
    };
    return { shift: Math.max(...Object.values(shifts)), details: shifts };
  });
