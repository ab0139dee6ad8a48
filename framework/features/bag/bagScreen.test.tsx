/*
 * Drives the whole app against a simulated back end, the sandbox world, to pin down how the bag
 * behaves when answers are late, refused or out of date. openBag fills the server's bag and opens
 * the screen; the tests then press what a shopper would press and compare three things: the text
 * on screen, the app's store and the server's own lines. Holding a request and releasing it later
 * fixes the order of events that would otherwise be a race. The store and the server may rightly
 * differ while a removal can still be undone.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { saveOutOfStockProducts } from '@framework/features/checkout/model/actions';
import { addGiftCardToShoppingCartRequest } from '@framework/features/egift/model/actions';
import { selectUsersFavoriteProductsCodes } from '@framework/features/favourites/model/selectors';
import { injectLinkingService, injectNetworkService } from '@framework/services/inject';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { GIFT_CARD_DESIGNS } from '@sandbox/data/cart/giftCardDesigns.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { sharedBagData } from '@sandbox/data/cart/merge.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { MAX_PER_ORDER, setStock } from '@sandbox/data/catalogue/stock.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp, type TestApp } from '@test/app';
import { sentTo } from '@test/kits';
import { touch } from '@test/touch';

import {
  addItemToShoppingCartRequest,
  getShoppingCartStockInformationRequest,
} from './model/actions';
import { selectShoppingCartId, selectShoppingCartItemSkus } from './model/selectors';

const SMALL = `${EXAMPLE.sized}-S`;
const MEDIUM = `${EXAMPLE.sized}-M`;
/**
 * The correction test counts on this size having three pieces in stock: a line of five is lowered
 * to 3 there.
 */
const THREE_LEFT = `${EXAMPLE.partlySoldOut}-L`;
const GIFT_CARD = { productCode: GIFT_CARD_DESIGNS.signature.code, productType: 'virtual' };
/**
 * These names select requests in the world by method and path, to count, hold, fail or answer
 * them.
 */
const FETCH = 'GET /cart/details';
const CORRECTION = 'PUT /cart/items/bulk';
const CHANGE = 'PUT /cart/items';
const MERGE = 'PUT /cart/shared/merge';
const CORRECTED = /We’ve updated some quantities/;
const FAILED = 'Something went wrong';
const SOLD_OUT = 'Some items in your bag are out of stock.';
/**
 * Far longer than the testing library's default of one second, because a step may take several
 * requests in a row.
 */
const WAIT = { timeout: 15_000 };

/**
 * This waits for exactly one match: if the text stays on screen twice, the search fails just as if
 * it were missing.
 */
const see = (text: string | RegExp) => screen.findByText(text, {}, WAIT);
const press = async (text: string | RegExp) => fireEvent.press(await see(text));
const bagIsShown = () => screen.findByTestId('filledShoppingCart', {}, WAIT);
const go = (route: 'shoppingCart' | 'sizeGuide' | 'productCategories') =>
  act(() => navigationService.navigate(route));
const sent = (name: string) => sentTo('firebase', name);
/**
 * Reads the server's bag, not the store. A removed line stays here until its removal is final, so
 * a test can tell a pending removal from a finished one.
 */
const serverSkus = ({ world }: TestApp) => currentBag(world).lines.map(({ sku }) => sku);

async function pressOnLine(line: number, testID: RegExp, pageY = 300 + 200 * line) {
  const button = screen.getAllByTestId(testID)[line];
  if (!button) throw new Error(`The bag has no line ${line}`);
  await touch(button, pageY);
}
const pressRemove = (line: number, pageY?: number) => pressOnLine(line, /RemoveButton$/, pageY);

/**
 * Shared by all tests and never set back, so each pause ends later than the one before.
 */
let minutes = 0;

/** As if a minute had passed since the last press. */
async function afterAPause(press: () => Promise<void>) {
  minutes += 1;
  // spyOn still calls through to the real clock while the argument is worked out, so the first
  // pause shows the real time plus one minute, the second plus two. Adding one minute each time
  // would put two pauses in a row at almost the same moment, as the real clock returns in between.
  // During the callback the time stands still, so all presses in it are simultaneous.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  await press();
  clock.mockRestore();
}

/**
 * The order matters: the cart must exist before lines can be put in, and arrange runs after the
 * lines are there but before the screen opens, so it can change them or prepare answers for the
 * first fetch. The lines go straight to the server, and the app learns of them by reading the bag.
 */
async function openBag(
  quantities: Record<string, number>,
  arrange?: (app: TestApp) => void,
  shopper: Parameters<typeof renderApp>[0] = {},
) {
  // The shopper is spread last, so a test can override the market.
  const app = await renderApp({ market: 'qat', ...shopper });
  await app.until(selectShoppingCartId);
  for (const [sku, quantity] of Object.entries(quantities))
    putInCart(app.world, currentBag(app.world), sku, quantity);
  arrange?.(app);
  await go('shoppingCart');
  // An empty bag never shows the filled one, and waiting for it would end in a timeout.
  if (Object.keys(quantities).length > 0) await bagIsShown();
  return app;
}

it('reloads on every return but that from the size guide, and counts one view a visit', async () => {
  const { world } = await openBag({ [SMALL]: 1 });
  // The count is taken after opening, so the checks below measure only what each return adds: none
  // from the size guide, one from the categories. The two views are the opening and that second
  // visit.
  const fetches = world.requests(FETCH).length;

  await go('sizeGuide');
  await go('shoppingCart');
  await bagIsShown();
  expect(world.requests(FETCH)).toHaveLength(fetches);

  await go('productCategories');
  await go('shoppingCart');
  await bagIsShown();
  expect(world.requests(FETCH)).toHaveLength(fetches + 1);
  await waitFor(() => expect(sent('view_cart')).toHaveLength(2));
});

it('stays as she left it while it is read anew, and when that fails', async () => {
  const { world } = await openBag({ [SMALL]: 1 });
  // Later checks compare with this very element. If the screen had been taken down for a loading
  // or error state and built again, the test ID would match but the element would not.
  const bag = screen.getByTestId('filledShoppingCart');
  const release = world.hold(FETCH);
  await go('productCategories');
  // The new line makes the arrival of the held answer visible: one bin before the release, two
  // after it.
  putInCart(world, currentBag(world), THREE_LEFT);
  await go('shoppingCart');
  expect(screen.getByTestId('filledShoppingCart')).toBe(bag);
  release();
  await waitFor(() => expect(screen.getAllByTestId(/RemoveButton$/)).toHaveLength(2));

  // Only one fetch fails, so the retry below succeeds and must take the message away.
  world.fail(FETCH, { once: true });
  await go('productCategories');
  await go('shoppingCart');
  await see(FAILED);
  expect(screen.getByTestId('filledShoppingCart')).toBe(bag);
  const fetches = world.requests(FETCH).length;
  await press('Try Again');
  await waitFor(() => expect(world.requests(FETCH)).toHaveLength(fetches + 1));
  expect(screen.queryByText(FAILED)).toBeNull();
});

it('shows what she has put in elsewhere, though the answer comes only when it is open', async () => {
  const app = await openBag({ [SMALL]: 1 }, undefined, { market: 'kwt' });
  const bag = screen.getByTestId('filledShoppingCart');
  const line = { productCode: EXAMPLE.simple, productVariantCode: EXAMPLE.simple };
  // The request goes out while the bag is already open, so the new line has to appear without a
  // visit to bring it in.
  await app.request(addItemToShoppingCartRequest({ ...line, type: 'simple' }));
  await waitFor(() => expect(screen.getAllByTestId(/RemoveButton$/)).toHaveLength(2));
  expect(screen.getByTestId('filledShoppingCart')).toBe(bag);

  const requestData = { ...GIFT_CARD, amount: 10 };
  await app.request(addGiftCardToShoppingCartRequest({ requestData }));
  await waitFor(() => expect(screen.getAllByTestId(/RemoveButton$/)).toHaveLength(3));
});

it('does not look empty when what she has put in elsewhere cannot be read at once', async () => {
  const app = await openBag({}, undefined, { market: 'kwt' });
  await see('Your bag is empty');
  // The failure lasts until it is restored, so no repeated read can succeed early and hide the
  // state under test. An unread bag must offer a retry and not claim to be empty.
  const restore = app.world.fail(FETCH);
  const line = { productCode: EXAMPLE.simple, productVariantCode: EXAMPLE.simple };
  await app.request(addItemToShoppingCartRequest({ ...line, type: 'simple' }));
  await see('Try Again');
  expect(screen.queryByText('Your bag is empty')).toBeNull();
  restore();
  await press('Try Again');
  await bagIsShown();
});

it("says that a line's quantity could not be changed, over the open sheet of another", async () => {
  const { world } = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  const openQuantities = async (line: number) => {
    await pressOnLine(line, /DropdownQuantity$/);
    return screen.findByTestId('quantitySelectorSheet_item2');
  };
  const change = await openQuantities(0);
  // The first line's change is both held and doomed: its failure arrives only after the release,
  // when the second line's sheet is open. That sheet must still work, so the quantities end at 1
  // for the failed line and 2 for the other.
  world.fail(CHANGE, { once: true });
  const release = world.hold(CHANGE);
  await fireEvent.press(change);
  await fireEvent.press(screen.getByLabelText('Close'));
  await openQuantities(1);
  release();
  await see(FAILED);
  await fireEvent.press(screen.getByTestId('quantitySelectorSheet_item2'));
  await waitFor(() =>
    expect(currentBag(world).lines).toMatchObject([{ quantity: 1 }, { quantity: 2 }]),
  );
});

it('keeps the amount chosen for an eGift card when the answer for another is late', async () => {
  const app = await openBag({}, undefined, {
    market: 'kwt',
    prepare: (world) =>
      world.setToggles({ isFeatureShoppingCartGiftCardVariantSelectorEnabled: true }),
  });
  // These calls bypass the store, so the open bag knows nothing of the two cards until it is left
  // and entered again.
  for (const amount of [10, 20])
    await injectNetworkService().addGiftCardToShoppingCart({ ...GIFT_CARD, amount });
  await go('productCategories');
  await go('shoppingCart');
  await waitFor(() => expect(screen.getAllByTestId(/RemoveButton$/)).toHaveLength(2));

  // Opens a card's sheet with its request for amounts held, and returns the function that lets the
  // answer through. The caller thus decides which of two answers comes first.
  const openHeld = async (line: number) => {
    const asked = app.world.requests('GET /egiftcard').length;
    const release = app.world.hold('GET /egiftcard', { once: true });
    await pressOnLine(line, /DropdownColorSize$/);
    // Otherwise the next request could arrive first, and be held instead of this one.
    await waitFor(() => expect(app.world.requests('GET /egiftcard')).toHaveLength(asked + 1));
    return release;
  };
  const answerFirst = await openHeld(0);
  await fireEvent.press(screen.getByLabelText('Close'));
  const answerSecond = await openHeld(1);
  // The second card is answered first and its new amount chosen; only then comes the late answer
  // for the first card. If that answer reset the choice, the last check would not find 10 and 50.
  answerSecond();
  await fireEvent.press(await screen.findByTestId('giftCardAmounts_item3', {}, WAIT));
  answerFirst();
  // Once every request has its status, the late answer has been given. The further round trip
  // below leaves the app time to take it in before the update is pressed.
  await waitFor(() =>
    expect(app.world.requests('GET /egiftcard').every(({ status }) => status === 200)).toBe(true),
  );
  await injectNetworkService().getCartInfo();
  await press('Update in bag');
  await waitFor(() =>
    expect(currentBag(app.world).lines.map((line) => line.giftCard?.amount)).toEqual([10, 50]),
  );
});

it("says that a line's quantity could not be changed, though she has changed another's since", async () => {
  const { world } = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  // The failure hits only the first change, while the hold delays both answers. The second line is
  // therefore changed before the first has failed, and that later change must not swallow the
  // message.
  world.fail(CHANGE, { once: true });
  const release = world.hold(CHANGE);
  for (const button of screen.getAllByTestId(/DropdownQuantity$/)) {
    await fireEvent.press(button);
    await fireEvent.press(await screen.findByTestId('quantitySelectorSheet_item2'));
    await fireEvent.press(screen.getByLabelText('Close'));
  }
  release();
  await see(FAILED);
  await waitFor(() =>
    expect(currentBag(world).lines).toMatchObject([{ quantity: 1 }, { quantity: 2 }]),
  );
});

it('offers the sizes of a line though their guide stays silent', async () => {
  const app = await openBag({ [SMALL]: 1 }, undefined, { market: 'are' });
  // This hold is never released, so the sizes can appear only because the app stops waiting. The
  // shorter patience keeps that wait to 20 ms; the object is shared, hence the value set after the
  // check.
  app.world.hold('POST /customer/dy/choose');
  patience.ms = 20;
  await fireEvent.press(screen.getByTestId(/DropdownColorSize$/));
  await see('Size guide');
  patience.ms = 3000;
});

it('keeps the size that she has chosen while she looks at the guide', async () => {
  await openBag({ [SMALL]: 1 });
  await fireEvent.press(screen.getByTestId(/DropdownColorSize$/));
  await fireEvent.press(await screen.findByRole('button', { name: 'L' }));
  await press('Size guide');
  await fireEvent.press(await screen.findByTestId('headerButton'));
  // The button is enabled only if the chosen L has survived the trip to the guide and back.
  expect(screen.getByRole('button', { name: 'Update in bag' })).toBeEnabled();
});

it('removes the pressed size: undone for free, final with the next removal or on leaving', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1, [THREE_LEFT]: 1 });

  await pressRemove(1);
  await waitFor(() =>
    expect(sent('remove_from_cart')).toMatchObject([{ items: [{ item_variant: MEDIUM }] }]),
  );
  await press('Undo');
  expect(app.select(selectShoppingCartItemSkus)).toHaveLength(3);
  expect(screen.queryByText(FAILED)).toBeNull();

  await afterAPause(async () => {
    // Both presses fall at the same moment and the same height, so the second must be ignored.
    // Only the small size goes; without that guard the medium one would go too.
    await pressRemove(0);
    // The second press is an accident: the next line has moved up under the shopper's finger.
    await pressRemove(0);
  });
  expect(app.select(selectShoppingCartItemSkus)).toEqual([MEDIUM, THREE_LEFT]);
  // Removing the medium size makes the earlier removal final, so the server loses the small one
  // but still has the medium. Leaving the bag then settles the second removal as well, and one
  // line is left.
  await afterAPause(() => pressRemove(0));
  await waitFor(() => expect(serverSkus(app)).toEqual([MEDIUM, THREE_LEFT]));
  await go('productCategories');
  await waitFor(() => expect(serverSkus(app)).toEqual([THREE_LEFT]));
  expect(sent('e_error_carterror')).toEqual([]);
});

it.each([
  ['removal', /RemoveButton$/],
  ['move to the favourites', /FavoritesIcon$/],
])('can still undo a removal when the %s before it is refused', async (_name, button) => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1, [THREE_LEFT]: 1 });
  // The first deletion fails, but its answer is held until the second line has been removed. The
  // failed line comes back by itself and the other through "Undo", so all three must stand in
  // their old order.
  app.world.fail('DELETE /cart/items/:id', { once: true });
  const release = app.world.hold('DELETE /cart/items/:id');
  await afterAPause(async () => {
    // The heights differ because the clock stands still here: at equal heights the second press
    // would count as an accident.
    await pressOnLine(0, button, 100);
    await pressRemove(0, 300);
  });
  release();
  await see(FAILED);
  await press('Undo');
  expect(app.select(selectShoppingCartItemSkus)).toEqual([SMALL, MEDIUM, THREE_LEFT]);
});

it.each([
  ['removal', /RemoveButton$/],
  ['move to the favourites', /FavoritesIcon$/],
])('tells of a failed %s though she has left the bag', async (_name, button) => {
  const { world } = await openBag({ [SMALL]: 1 });
  world.fail('DELETE /cart/items/:id', { once: true });
  // The answer is released only on another screen, so the message must not depend on the bag being
  // open.
  const release = world.hold('DELETE /cart/items/:id');
  await afterAPause(() => pressOnLine(0, button));
  await go('productCategories');
  release();
  await see(FAILED);
});

it('gets rid of the lines that she has removed on another phone', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1, [THREE_LEFT]: 1 });
  // The server's bag is emptied without the app's knowledge. As the next read is held, the store
  // still lists the two other lines, and Checkout runs into the difference. Once the read is
  // answered, the screen turns empty.
  currentBag(app.world).lines = [];
  const answer = app.world.hold('GET /cart/details', { once: true });
  await pressOnLine(0, /FavoritesIcon$/, 100);
  await app.until((state) => selectUsersFavoriteProductsCodes(state).length > 0);
  expect(app.select(selectShoppingCartItemSkus)).toEqual([MEDIUM, THREE_LEFT]);

  await press('Checkout');
  await see(FAILED);
  answer();
  await see('Your bag is empty');
});

it('can still undo a removal when the sold-out lines have been saved meanwhile', async () => {
  const app = await openBag({ [EXAMPLE.soldOutSimple]: 1, [SMALL]: 1, [MEDIUM]: 1 });
  // The bulk deletion is still under way when a line is removed. Its answer must neither end the
  // "Undo" nor bring back the sold-out line.
  const release = app.world.hold('DELETE /cart/items/bulk');
  await press('Move all to favourites');
  await afterAPause(() => pressRemove(0));
  release();
  await see('Saved to Favourites');
  await press('Undo');
  expect(app.select(selectShoppingCartItemSkus)).toEqual([SMALL, MEDIUM]);
});

it('can still undo a removal when the bag could not be read anew meanwhile', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  app.world.fail(FETCH, { once: true });
  // The removal happens while the failing read is pending, so the retry message and "Undo" must
  // both remain usable.
  const release = app.world.hold(FETCH);
  await go('productCategories');
  await go('shoppingCart');
  await pressRemove(0);
  release();
  await see('Try Again');
  await press('Undo');
  expect(app.select(selectShoppingCartItemSkus)).toEqual([SMALL, MEDIUM]);
});

it('takes quick presses on the bins and hearts of several lines', async () => {
  const LARGE = `${EXAMPLE.sized}-L`;
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1, [LARGE]: 1, [THREE_LEFT]: 1 });
  await afterAPause(async () => {
    await pressRemove(0, 100);
    await pressRemove(0, 300);
    await pressOnLine(0, /FavoritesIcon$/, 500);
    await pressOnLine(0, /FavoritesIcon$/, 700);
  });
  await see('Your bag is empty');
  await go('productCategories');
  await waitFor(() => expect(serverSkus(app)).toEqual([]));
  expect(app.select(selectUsersFavoriteProductsCodes)).toHaveLength(2);
});

it('asks once per fetch to lower a quantity, and announces it only when it was lowered', async () => {
  // One line exceeds the stock, the other only the limit per order, as 99 pieces are available.
  // The first correction is answered with every item refused, so nothing has been lowered and
  // nothing may be announced.
  const app = await openBag({ [THREE_LEFT]: 5, [SMALL]: MAX_PER_ORDER + 1 }, ({ world }) => {
    setStock(world, SMALL, 99);
    const { lines } = currentBag(world);
    const items = lines.map(({ id }) => ({ item_id: id, was_operation_successful: false }));
    const totals = { base_grand_total: 1, subtotal_incl_tax: 1, discount_amount: 0 };
    world.answer(CORRECTION, { cart: { items }, totals }, { once: true });
  });
  // The total of 1.00 comes from the correction's answer, so once it shows, the answer has been
  // handled and the missing announcement means something.
  await screen.findAllByText(/ 1\.00$/);
  expect(screen.queryByText(CORRECTED)).toBeNull();
  expect(app.world.requests(CORRECTION)).toHaveLength(1);

  // The prepared answer is used up, so the second fetch brings a real correction: five become 3,
  // and the other line drops to the limit.
  await go('productCategories');
  await go('shoppingCart');
  await see(CORRECTED);
  expect(currentBag(app.world).lines).toMatchObject([{ quantity: 3 }, { quantity: MAX_PER_ORDER }]);
  expect(app.world.requests(CORRECTION)).toHaveLength(2);
});

it('merges a shared bag once, on "Try Again" too, and shows her own if she leaves instead', async () => {
  const app = await openBag({ [SMALL]: 1 });
  const openLink = () => {
    const url = `/en/spc/resume-cart-from-agent?data=${sharedBagData({ [MEDIUM]: 1 })}`;
    return act(() => injectLinkingService().handleUrl({ url }));
  };
  const comeBack = async () => {
    await go('productCategories');
    await go('shoppingCart');
    await bagIsShown();
  };
  // Merging fails until it is repaired. That gives three requests in all: two opened links that
  // fail and one retry that succeeds. Coming back to the bag must add none.
  const repair = app.world.fail(MERGE, { status: 500 });
  await openLink();
  await see('Try Again');
  await comeBack();
  expect(serverSkus(app)).toEqual([SMALL]);

  await openLink();
  await see('Try Again');
  repair();
  await press('Try Again');
  await bagIsShown();
  await comeBack();
  expect(serverSkus(app)).toEqual([SMALL, MEDIUM]);
  expect(app.world.requests(MERGE)).toHaveLength(3);
});

it('shows her own bag on "Try Again" after a link that the back end refuses', async () => {
  await openBag({ [SMALL]: 1 });
  // The back end refuses this data, so a retry cannot mend the merge; it has to lead to her own
  // bag.
  const url = '/en/spc/resume-cart-from-agent?data=outdated';
  await act(() => injectLinkingService().handleUrl({ url }));
  await press('Try Again');
  await bagIsShown();
});

it("reports a linked bag's page view with the codes that the merge brings", async () => {
  const { world } = await renderApp();
  const lastPage = () => world.requests('POST /customer/dy/collect/pageview').at(-1)?.body;
  // Waiting for the home page's report first makes sure that the last report checked below is a
  // newer one.
  await waitFor(() =>
    expect(lastPage()).toMatchObject({ context: { page: { type: 'HOMEPAGE' } } }),
  );
  const url = `/en/spc/resume-cart-from-agent?data=${sharedBagData({ [MEDIUM]: 1 })}`;
  await act(() => injectLinkingService().handleUrl({ url }));
  await bagIsShown();

  // Her bag starts without lines, so the code can be in the report only if it was sent after the
  // merge.
  const page = { type: 'CART', data: [MEDIUM] };
  await waitFor(() => expect(lastPage()).toMatchObject({ context: { page } }));
});

it('adds a recommendation from its preview, which does not stay over the bag', async () => {
  const app = await renderApp();
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), SMALL);
  await go('shoppingCart');
  await press('Silk Sleep Mask');
  await press('More Details');
  // Going back from the details must land on the bag itself, with the preview closed.
  await act(() => navigationService.dispatch(StackActions.pop()));
  await bagIsShown();
  expect(screen.queryByTestId('productPreviewSheet')).toBeNull();

  await press('Silk Sleep Mask');
  const preview = within(await screen.findByTestId('productPreviewSheet', {}, WAIT));
  // The open sheet hides the bag from accessibility queries, so hidden elements must be included
  // to find it.
  const bag = screen.getByTestId('filledShoppingCart', { includeHiddenElements: true });
  await fireEvent.press(await preview.findByRole('button', { name: 'Add' }));

  await see('Item added to the shopping bag.');
  await waitFor(() => expect(screen.getAllByTestId(/RemoveButton$/)).toHaveLength(2));
  expect(screen.getByTestId('filledShoppingCart')).toBe(bag);
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('shoppingCart');
});

it('says so when a promo code cannot be removed, and when it has been, beside an undo', async () => {
  const { world } = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  await press('Apply Promo Code');
  await fireEvent.changeText(await screen.findByLabelText('Promo code'), 'WELCOME10');
  await press('Apply');
  await see('You have applied the promo code');
  const remove = () => fireEvent.press(screen.getByRole('link', { name: 'Remove' }));

  world.fail('DELETE /cart/coupon', { status: 500, once: true });
  await remove();
  await see(FAILED);
  expect(sent('e_error_carterror')).toMatchObject([{ error_category: 'carterror_deletecoupon' }]);

  // The line is removed while the second attempt at the promo code is pending, so both notices
  // have to be shown, neither replacing the other.
  const release = world.hold('DELETE /cart/coupon');
  await remove();
  await afterAPause(() => pressRemove(0));
  release();
  await see('You have removed the promo code');
  await see('Removed from Bag');
});

it('shows what her benefits take off, though they are applied only once she is back', async () => {
  const customer = demoSignIns.member.email;
  const { world } = await openBag({ [SMALL]: 1 }, undefined, { market: 'kwt', customer });
  await press('Have a discount code or member voucher?');
  await fireEvent.changeText(await screen.findByLabelText('Discount Code', {}, WAIT), 'WELCOME10');
  // The voucher's answer is held until she is back in the bag, which must then show the code
  // without another visit.
  const release = world.hold('PUT /cart/coupon/:code');
  await press('Apply');
  await act(() => navigationService.dispatch(StackActions.pop()));
  release();
  await see('WELCOME10');
});

it('reports sold-out lines, and says so when they cannot be moved to the favourites', async () => {
  const app = await openBag({ [`${EXAMPLE.soldOut}-34B`]: 1, [EXAMPLE.soldOutSimple]: 1 });
  await see('All items in your bag are out of stock.');
  await waitFor(() => expect(sent('e_error_outofstock_cart')).toHaveLength(2));

  // Only the first move fails. The second press empties the bag and puts both products in the
  // favourites.
  app.world.fail('DELETE /cart/items/bulk', { status: 500, once: true });
  await press('Move all to favourites');
  await see(FAILED);

  await press('Move all to favourites');
  await see('Your bag is empty');
  expect(app.select(selectUsersFavoriteProductsCodes)).toHaveLength(2);
});

it('moves nothing into full favourites', async () => {
  // Two hundred stored favourites leave no room, so the line must stay in the bag.
  const items = Array.from({ length: 200 }, (_, n) => ({ productCode: `P${n}`, styleCode: 'S' }));
  const app = await openBag({ [SMALL]: 1 }, undefined, { stored: { favorites: { items } } });

  await fireEvent.press(screen.getByLabelText('Move to favourites'));
  await screen.findByTestId('favoritesSnackbar_snackbarContent');
  expect(app.select(selectShoppingCartItemSkus)).toEqual([SMALL]);
});

it('ends "Undo" with a press on Checkout, instead of waiting for it', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  await pressRemove(0);
  await press('Checkout');
  // The limit is part of the test: with the usual fifteen seconds, an "Undo" that merely ran out
  // might pass as well.
  await waitFor(() => expect(screen.queryByText('Undo')).toBeNull(), { timeout: 3000 });
  await waitFor(() => expect(serverSkus(app)).toEqual([MEDIUM]), { timeout: 3000 });
  await see('Guest Checkout');
});

// The medium size is removed but can still be restored when the small line is turned into it. The
// pending removal must be settled first, or it could clash with the new line; in the end the
// server has a single medium line.
it('ends "Undo" when she turns another line into the size that she has removed', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  await pressRemove(1);
  await see('Undo');
  await fireEvent.press(screen.getByTestId(/DropdownColorSize$/));
  await fireEvent.press(await screen.findByRole('button', { name: 'M' }));
  await press('Update in bag');
  await waitFor(() => expect(screen.queryByText('Undo')).toBeNull(), { timeout: 3000 });
  await app.until((state) => selectShoppingCartItemSkus(state).includes(MEDIUM));
  expect(serverSkus(app)).toEqual([MEDIUM]);
});

it('says that a line could not be removed, and stays, when she has pressed Checkout since', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  app.world.fail('DELETE /cart/items/:id', { once: true });
  await pressRemove(0);
  await press('Checkout');
  await see('The item could not be removed');
  // Only when the stock check is over is it meaningful that the route has not changed; earlier,
  // Checkout might still have led on.
  await app.until(
    (state) => !selectIsRequestLoading(getShoppingCartStockInformationRequest)(state),
  );
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('shoppingCart');

  await afterAPause(() => press('Checkout'));
  await see('Guest Checkout');
});

it('stays on a locked bag', async () => {
  await openBag({ [SMALL]: 1 }, ({ world }) => (currentBag(world).isLocked = true));
  await press('Checkout');
  await see('Cart has been temporarily locked due to initiated payment.');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('shoppingCart');
});

it('asks before checkout about a line that sold out since the bag was opened', async () => {
  const app = await openBag({ [SMALL]: 1 });
  setStock(app.world, SMALL, 0);
  // The line sold out after the bag was read, so Checkout itself must discover it. Continuing
  // deletes the only line, and an empty bag must not lead to checkout.
  await press('Checkout');
  await press('Back to bag');
  await see('Selection out of stock');

  await afterAPause(() => press('Checkout'));
  await press('Continue to checkout');
  await see('Your bag is empty');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('shoppingCart');
});

it('lowers a line at Checkout to what is left, tells her, and then leads on', async () => {
  const app = await openBag({ [SMALL]: 3 });
  // The figures are taken before the stock drops and then served for each fetch, so the bag keeps
  // showing three pieces. The lowering to 1 must therefore come from the check at Checkout.
  const figures = await injectNetworkService().getShoppingCart();
  setStock(app.world, SMALL, 1);
  // The bag's own figures are not up to date yet.
  app.world.answer(FETCH, figures);
  await press('Checkout');
  await see(CORRECTED);
  expect(currentBag(app.world).lines).toMatchObject([{ quantity: 1 }]);

  await afterAPause(() => press('Checkout'));
  await see('Guest Checkout');
});

it.each([200, 500])(
  'offers to go on without a line that cannot be lowered (%i)',
  async (status) => {
    const app = await openBag({ [SMALL]: 3, [MEDIUM]: 1 });
    setStock(app.world, SMALL, 1);
    const [line] = currentBag(app.world).lines;
    // A correction can be refused in two ways, by a success status with an unsuccessful item or by
    // status 500. Both must end in the same offer, and continuing drops the line instead of
    // lowering it.
    const items = [{ item_id: line?.id, was_operation_successful: false }];
    app.world.answer(CORRECTION, { cart: { items }, totals: {} }, { status });
    await press('Checkout');
    await press('Continue to checkout');
    await see('Guest Checkout');
    expect(serverSkus(app)).toEqual([MEDIUM]);
  },
);

it('offers to go on without a product that checkout has refused, though the stock check counts it', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  const comeBackRefused = async () => {
    await go('productCategories');
    // Only the store is told of the refusal; the sandbox's stock stays as it was. Checkout must
    // ask again after "Back to bag", while leaving and returning clears the mark.
    await app.dispatch(saveOutOfStockProducts([SMALL]));
    await go('shoppingCart');
    await see(SOLD_OUT);
  };
  await comeBackRefused();
  await press('Checkout');
  await press('Back to bag');
  await afterAPause(() => press('Checkout'));
  await press('Back to bag');

  await go('productCategories');
  await go('shoppingCart');
  await waitFor(() => expect(screen.queryByText(SOLD_OUT)).toBeNull());

  await comeBackRefused();
  await afterAPause(() => press('Checkout'));
  await press('Continue to checkout');
  await see('Guest Checkout');
  expect(serverSkus(app)).toEqual([MEDIUM]);
});

it('stays in the bag when she goes back to it while the sold-out lines are deleted', async () => {
  const app = await openBag({ [SMALL]: 1, [MEDIUM]: 1 });
  setStock(app.world, SMALL, 0);
  await press('Checkout');
  // The deletion is held so that she can go back before it ends. Its answer still removes the line
  // but must no longer open the checkout.
  const answer = app.world.hold('DELETE /cart/items/bulk');
  await press('Continue to checkout');
  await press('Back to bag');
  answer();
  await app.until((state) => selectShoppingCartItemSkus(state).length === 1);
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('shoppingCart');
});
