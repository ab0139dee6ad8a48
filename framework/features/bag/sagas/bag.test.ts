/*
 * Runs the bag's sagas and selectors inside a started app against a sandbox world that plays the
 * server. A test fills the world's cart, dispatches actions, and compares what the store shows
 * with what the cart really holds. The world can also fail, hold, replace or lose answers, which
 * lets a test fix the order of overlapping requests. Holds and lost answers are set up before the
 * action they affect, and a held request has to be released before its result is awaited.
 */
import { act, waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import type { RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { saveOutOfStockProducts } from '@framework/features/checkout/model/actions';
import { addProductToFavorites } from '@framework/features/favourites/model/actions';
import { selectUsersFavoriteProductsCodes } from '@framework/features/favourites/model/selectors';
import { injectNetworkService } from '@framework/services/inject';
import { idleSnackbar } from '@framework/ui/hooks/idle';
import { OFFERS, VOUCHERS } from '@sandbox/data/cart/benefits.ts';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { COUPONS } from '@sandbox/data/cart/coupons.ts';
import { GIFT_CARD_DESIGNS } from '@sandbox/data/cart/giftCardDesigns.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { sharedBagData } from '@sandbox/data/cart/merge.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { setStock } from '@sandbox/data/catalogue/stock.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { World } from '@sandbox/world/World.ts';
import { startApp } from '@test/app';

import * as actions from '../model/actions';
import { selectHomeDeliveryAvailableShippingMethods } from '../model/deliverySelectors';
import * as selectors from '../model/selectors';

// Also puts back the patience value that one test replaces, so that a long wait does not leak into
// the tests after it.
afterEach(() => jest.restoreAllMocks());

const SMALL = `${EXAMPLE.sized}-S`;
const PYJAMAS = `${EXAMPLE.sized}-M`;
const BRA = `${EXAMPLE.bra}-34B`;
const THREE_LEFT = `${EXAMPLE.partlySoldOut}-L`;
const MEMBER = demoSignIns.member.email;
const DYNAMIC_PROMOTIONS = 'POST /cart/dynamic/promotions/list';

/**
 * Lines go straight into the world's cart, past the add saga and its stock check, so a test can
 * begin with more pieces than are in stock. The cart id must be in the store first, since the
 * lines belong in the cart that the app itself uses. The reload then brings them into the store.
 */
async function openBag(quantities: Record<string, number> = {}, customer?: string) {
  const app = await startApp({ customer });
  await app.until(selectors.selectShoppingCartId);
  const cart = currentBag(app.world);
  for (const [sku, quantity] of Object.entries(quantities))
    putInCart(app.world, cart, sku, quantity);

  const reload = () =>
    app.request(actions.fetchShoppingCartRequest({ needToUpdateAppliedCoupon: true }));
  // The promotion data is awaited too, so that a test which counts promotion requests from here on
  // does not count the one of this first load.
  await reload();
  await app.until(selectors.selectShoppingCartPromotionsData);

  const items = () => app.select(selectors.selectShoppingCartTransformedData)?.items ?? [];
  // Throws rather than returning undefined, so a missing line fails with its SKU in the message.
  // It follows that a line hidden by a pending removal cannot be looked up.
  function item(sku: string) {
    const found = items().find((each) => each.currentProductVariantCode === sku);
    if (!found) throw new Error(`The bag does not show ${sku}`);
    return found;
  }
  const line = (sku: string) => ({
    itemId: item(sku).itemId,
    productCode: item(sku).currentProductCode,
    productVariantCode: sku,
  });
  return {
    ...app,
    cart,
    reload,
    items,
    item,
    line,
    // These are functions because the store changes during a test: each call selects from the
    // current state.
    skus: () => app.select(selectors.selectShoppingCartItemSkus),
    count: () => app.select(selectors.selectShoppingCartItemsCount),
    price: () => app.select(selectors.selectShoppingCartTransformedData)?.total.price,
    // Sends the line as it is shown before the change along with the new quantity. The increase
    // flag is fixed at true, so this helper suits raising a quantity, not lowering it.
    setQuantity: (sku: string, quantity: number) =>
      app.request(
        actions.updateShoppingCartItemQuantityRequest({
          ...line(sku),
          quantity,
          productType: 'product',
          updatedCartItem: item(sku),
          isItemQuantityIncreased: true,
        }),
      ),
  };
}

/**
 * True whenever no fetch is running, also before one has begun, so it is useful only after the
 * fetch in question has been dispatched.
 */
const isRead = (state: RootState) =>
  !selectIsRequestLoading(actions.fetchShoppingCartRequest)(state);

/**
 * For a simple product the add sends just the product code, so repeating it as the variant code
 * has no effect on that request.
 */
const addSimple = (code: string, shouldUpdateCartData = true) =>
  actions.addItemToShoppingCartRequest({
    productCode: code,
    productVariantCode: code,
    type: 'simple',
    shouldUpdateCartData,
  });

describe('filling the bag', () => {
  test('a perfume brings its free gift, and the pieces are counted without a re-read too', async () => {
    const bag = await openBag();
    await bag.request(addSimple(EXAMPLE.fragrance));
    expect(bag.items()).toMatchObject([
      { productType: 'simple' },
      { freeGift: true, price: { finalAmount: 0 } },
    ]);

    // Without the re-read the store has only the short answer: no items to show, yet a count of 3,
    // made up of two perfumes and one gift.
    await bag.request(addSimple(EXAMPLE.fragrance, false));
    expect([bag.items(), bag.count()]).toEqual([[], 3]);
    await expect(bag.request(addSimple(EXAMPLE.soldOutSimple))).rejects.toMatchObject({
      error_code: 'ERROR_CART_ITEM_OUT_OF_STOCK',
    });
  });

  test('a change that was made succeeds although its follow-up loads fail', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1 });
    // Neither failure is limited to one time, so the follow-up loads of all three changes below
    // fail.
    bag.world.fail(DYNAMIC_PROMOTIONS);
    bag.world.fail('GET /cart/details');

    await bag.setQuantity(PYJAMAS, 2);
    await bag.request(actions.moveShoppingCartItemToFavoritesRequest(bag.item(BRA)));
    expect(bag.select(selectUsersFavoriteProductsCodes)).toEqual([EXAMPLE.bra]);
    await bag.request(addSimple(EXAMPLE.simple));
    expect(bag.cart.lines[0]).toMatchObject({ sku: PYJAMAS, quantity: 2 });
    // Two lines remain, the pyjamas with two pieces and the simple product with one, so the count
    // is 2 + 1 = 3, one more than the number of lines.
    expect(bag.count()).toBe(bag.cart.lines.length + 1);
  });

  test('an add reads the bag and its promotion labels at once', async () => {
    const bag = await openBag();
    const asked = bag.world.requests(DYNAMIC_PROMOTIONS).length;
    // While the details are held, the promotion request can appear only if it does not wait for
    // them. Loading the two one after the other would leave the wait below without an end.
    const release = bag.world.hold('GET /cart/details');
    // A wait of 60,000 ms keeps the add from giving up on the held details before the promotion
    // request is seen.
    jest.replaceProperty(patience, 'ms', 60_000);
    // Dispatched instead of requested: awaiting the outcome here would block on the details that
    // are released only further down.
    await bag.dispatch(addSimple(EXAMPLE.simple));
    await bag.until(() => bag.world.requests(DYNAMIC_PROMOTIONS).length > asked);
    release();
    await bag.until(() => bag.skus().includes(EXAMPLE.simple));
  });

  test('a size that is neither in the catalogue nor in stock is deleted with a notice', async () => {
    const bag = await openBag({ [`${EXAMPLE.sized}-XXS`]: 1, [BRA]: 1 });
    // The world's cart is checked beside the store, because hiding the line in the app alone would
    // give the same SKUs.
    expect([bag.skus(), bag.cart.lines.length, bag.count()]).toEqual([[BRA], 1, 1]);
    expect(bag.select(selectors.selectShoppingIsInvalidMarkersWasDeleted)).toBe(true);
  });

  test.each([
    ['knows', () => {}],
    ['fails, too', (world: World) => world.fail('POST /cart/stock-information')],
  ])('lines that the catalogue lacks stay if the stock check %s', async (_outcome, arrange) => {
    const bag = await openBag({ [THREE_LEFT]: 5, [EXAMPLE.simple]: 1 });
    // Taken before the details are replaced, as the reference for what the bag must go on showing.
    const known = bag.items();
    arrange(bag.world);
    // The cart info lists the lines without their products, so the reload has to fill in names and
    // prices from elsewhere.
    bag.world.answer('GET /cart/details', await injectNetworkService().getCartInfo());
    await bag.reload();

    expect(bag.cart.lines).toHaveLength(2);
    expect(bag.items()).toMatchObject(
      known.map(({ name, quantity, price, currentProductCode }) => ({
        name,
        quantity,
        currentProductCode,
        price: { finalAmount: price.finalAmount },
        stock: { status: 'in-stock' },
        productType: 'simple',
      })),
    );
  });

  test('a shared bag is merged', async () => {
    const bag = await openBag({ [BRA]: 1 });
    await bag.request(
      actions.fetchShoppingCartRequest({ sharedCardData: sharedBagData({ [PYJAMAS]: 2 }) }),
    );
    // One piece of her own and two shared ones make 3, with the shared line after hers.
    expect([bag.skus(), bag.count()]).toEqual([[BRA, PYJAMAS], 3]);
  });

  test('a bag of eGift cards alone promises no home delivery', async () => {
    const bag = await openBag();
    const card = { productCode: GIFT_CARD_DESIGNS.signature.code, productType: 'virtual' };
    await injectNetworkService().addGiftCardToShoppingCart({ ...card, amount: 10 });
    await bag.reload();
    // Waiting for the methods first gives the null below its meaning: they have loaded and none is
    // for home delivery, rather than not having arrived yet.
    await bag.until(selectors.selectAvailableShippingMethods);
    expect(bag.select(selectHomeDeliveryAvailableShippingMethods)).toBeNull();

    await bag.request(addSimple(EXAMPLE.simple));
    await bag.reload();
    // The wait is itself the check: it ends only when one physical product beside the card brings
    // the home delivery methods back.
    await bag.until(selectHomeDeliveryAvailableShippingMethods);
  });

  test('delivery is estimated once the cart has an address', async () => {
    const bag = await openBag({ [BRA]: 3 });
    // Written directly into the world's cart, so the app learns of the address only through the
    // reload.
    bag.cart.delivery.shipping_addresses = [
      { address: { country_id: 'KW', custom_attributes: [] } },
    ];
    await bag.reload();
    await bag.until(selectHomeDeliveryAvailableShippingMethods);

    expect(
      bag.select(selectHomeDeliveryAvailableShippingMethods)?.map(({ amount }) => amount),
    ).toEqual([0, 3, 4]);
    // Progress stands at 100 once the threshold of 20 is reached, which fits the first method
    // costing 0 above.
    expect(bag.select(selectors.selectFreeDeliveryData)).toMatchObject({
      eligibilityThreshold: 20,
      progress: 100,
    });
  });
});

describe('changing a line', () => {
  test('a new quantity earns the promotion; a refused one names its product', async () => {
    const bag = await openBag({ [BRA]: 1, [THREE_LEFT]: 1 });
    expect(bag.item(BRA)).toMatchObject({
      sizeItem: { value: expect.stringContaining('34B') },
      dynamicPromotion: { label: 'Add 1 more for 20% off' },
    });

    await bag.setQuantity(BRA, 2);
    expect(bag.item(BRA).dynamicPromotion?.label).toBe('20% off your second bra');
    // Only the second piece is reduced, so the discount is a fifth of one piece's price: at a
    // price of 10 it would be 2, not 4.
    expect(bag.price()?.discount).toBeCloseTo(Number(bag.item(BRA).price.finalAmount) * 0.2);
    // Four are wanted and three are left. The error must carry the product's code, not that of the
    // size.
    await expect(bag.setQuantity(THREE_LEFT, 4)).rejects.toMatchObject({
      error_code: 'ERROR_CART_ITEM_OUT_OF_STOCK',
      analyticsProductCode: EXAMPLE.partlySoldOut,
    });
  });

  test('a line that a new quantity brings along does not look sold out, and is read in full', async () => {
    const bag = await openBag({ [BRA]: 1 });
    // Added behind the app's back after the load, so the store has never seen this line when the
    // answer to the quantity change brings it.
    putInCart(bag.world, bag.cart, THREE_LEFT);
    bag.world.answer('PUT /cart/items', await injectNetworkService().getCartInfo());
    // Holding the details keeps the in-between state visible, in which the line is known only from
    // an answer without its product. The size appears after the release, once the full read is
    // done.
    const release = bag.world.hold('GET /cart/details');
    await bag.setQuantity(BRA, 2);
    expect(bag.item(THREE_LEFT).stock.status).toBe('in-stock');
    release();
    await bag.until(() => bag.item(THREE_LEFT).sizeItem);
  });

  test('a bulk update lowers a line to its stock', async () => {
    const bag = await openBag({ [THREE_LEFT]: 5 });
    await bag.request(
      actions.bulkUpdateShoppingCartItemsQuantityRequest({
        items: [{ ...bag.line(THREE_LEFT), quantity: 3 }],
      }),
    );
    // Both sides are compared: the 3 in the store could otherwise hide a cart that still holds 5.
    expect([bag.count(), bag.cart.lines[0]?.quantity]).toEqual([3, 3]);
  });

  test('an empty answer to a change of several lines takes none away', async () => {
    const bag = await openBag({ [THREE_LEFT]: 5 });
    // The star covers any HTTP method, so one stub serves both the update and the request that
    // takes the sold-out lines away.
    bag.world.answer('* /cart/items/bulk', '');
    for (const change of [
      actions.bulkUpdateShoppingCartItemsQuantityRequest({
        items: [{ ...bag.line(THREE_LEFT), quantity: 3 }],
      }),
      actions.moveOutOfStockItemsToFavoritesRequest({ shoppingItems: bag.items() }),
    ]) {
      // The check runs after each change, since reading such an answer as a bag without lines
      // would clear the screen.
      await expect(bag.request(change)).rejects.toThrow('unexpected shape');
      expect(bag.items()).toHaveLength(1);
    }
  });

  test('another size keeps the line’s place and quantity', async () => {
    const bag = await openBag({ [PYJAMAS]: 2, [BRA]: 1 });
    const large = `${EXAMPLE.sized}-L`;
    // The replace request names only the new size. Which line it applies to comes from the item
    // details opened here, so this step has to precede it.
    await bag.request(actions.fetchShoppingCartItemDetailsRequest(bag.item(PYJAMAS)));
    const choices = bag.select(selectors.selectShoppingCartItemDetailsTransformedData);
    expect(choices?.styleRelatedProductsItems[0]?.sizeItems).toHaveLength(5);

    await bag.request(
      actions.replaceShoppingCartItemRequest({
        productCode: EXAMPLE.sized,
        productVariantCode: large,
      }),
    );
    // The two pieces move to the new size and one bra remains, hence 3. The new size comes first
    // because it takes over the old line's place.
    expect([bag.skus(), bag.count()]).toEqual([[large, BRA], 3]);
  });

  test('the chosen one of several eGift cards changes, with its message and in its place', async () => {
    const bag = await openBag();
    const { signature, birthday } = GIFT_CARD_DESIGNS;
    // Three cards of one design share a SKU, so the change below can find the middle one only by
    // its item id.
    for (const amount of [10, 20, 30]) {
      await injectNetworkService().addGiftCardToShoppingCart({
        productCode: signature.code,
        productType: 'virtual',
        amount,
        senderMessage: 'Enjoy',
      });
    }
    await bag.reload();

    const itemId = bag.items()[1]?.itemId ?? 0;
    await bag.request(
      actions.replaceShoppingCartCardItemRequest({ itemId, price: '25.50', style: birthday.code }),
    );
    // The price goes in as the text "25.50" and comes back as the number 25.5, between the two
    // untouched cards.
    expect(bag.items().map(({ price }) => price.amount)).toEqual([10, 25.5, 30]);
    expect(bag.item(birthday.code).cardData?.personalisationOption).toBe('gift');
  });

  test('an eGift card’s sheet opens on its amount, however the shop writes the amounts', async () => {
    const app = await startApp({
      prepare: (world) =>
        world.setToggles({ isFeatureShoppingCartGiftCardVariantSelectorEnabled: true }),
    });
    const { code } = GIFT_CARD_DESIGNS.signature;
    const card = { productCode: code, productType: 'virtual', amount: 20 };
    await injectNetworkService().addGiftCardToShoppingCart(card);
    await app.request(actions.fetchShoppingCartRequest());
    // The first answer serves a single request and makes the sheet show its error. The second
    // stays in force and is what loading again receives.
    app.world.answer('GET /egiftcard', '', { once: true });
    app.world.answer('GET /egiftcard', { items: [{ product_code: code, values: [10, '20.000'] }] });

    const { result } = await app.renderHook('useShoppingCartGiftCardData', idleSnackbar);
    const [line] = app.select(selectors.selectShoppingCartTransformedData)?.items ?? [];
    await act(() => line && result.current.onOpenCardMenu(line));
    await waitFor(() => expect(result.current.cardDataError).toBeTruthy());
    await act(() => result.current.loadCardData());
    // The card's amount of 20 has to match the text "20.000", which is at index 1. A comparison
    // without converting to numbers would find nothing.
    await waitFor(() => expect(result.current.form?.values.amountIndex).toBe(1));
  });
});

describe('taking a line out', () => {
  test('it hides at once, comes back on undo, and is deleted only on confirmation', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1 });
    // Built while the line still shows, because looking it up after the removal has hidden it
    // would throw. The same action then serves both rounds.
    const removal = actions.removeItemFromShoppingCartRequest(bag.line(BRA));

    await bag.dispatch(removal);
    expect(bag.skus()).toEqual([PYJAMAS]);
    await bag.dispatch(actions.removeShoppingCartItemUndo());
    // The world's cart still has both lines, which shows that nothing was deleted before the
    // confirmation.
    expect([bag.count(), bag.cart.lines.length]).toEqual([2, 2]);

    bag.world.fail(DYNAMIC_PROMOTIONS);
    await bag.dispatch(removal);
    await bag.dispatch(actions.removeShoppingCartItemConfirm());
    // The deletion goes on after the dispatch returns, so the cart can be compared only once it
    // has ended.
    await bag.until(selectors.selectShoppingCartIsNotDeletingNow);
    expect([bag.skus(), bag.cart.lines.length]).toEqual([[PYJAMAS], 1]);
  });

  test.each(['details', 'coupon', 'stock-information'])(
    'a line that moved while the bag waited for its %s does not come back',
    async (part) => {
      const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1 });
      // Its lines lack their products, so their stock is looked up.
      const before = await injectNetworkService().getCartInfo();
      const release = bag.world.hold(`* /cart/${part}`, { once: true });
      bag.world.answer('GET /cart/details', before, { once: true });

      await bag.dispatch(actions.fetchShoppingCartRequest({ needToUpdateAppliedCoupon: true }));
      await bag.request(actions.moveShoppingCartItemToFavoritesRequest(bag.item(BRA)));
      release();
      await bag.until(isRead);
      expect(bag.skus()).toEqual([PYJAMAS]);
    },
  );

  test('a removal that ends late keeps what was added meanwhile', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1 });
    const asked = bag.world.requests(DYNAMIC_PROMOTIONS).length;
    // Only one request is held, the one the removal makes. The add makes its own, and as it ends
    // together with that load, holding both would block it.
    const release = bag.world.hold(DYNAMIC_PROMOTIONS, { once: true });
    await bag.dispatch(actions.removeItemFromShoppingCartRequest(bag.line(BRA)));
    await bag.dispatch(actions.removeShoppingCartItemConfirm());
    // The hold must have caught the removal's request before the add begins, or it would catch the
    // add's instead.
    await bag.until(() => bag.world.requests(DYNAMIC_PROMOTIONS).length > asked);

    await bag.request(addSimple(EXAMPLE.simple));
    release();
    await bag.until(selectors.selectShoppingCartIsNotDeletingNow);
    // A read may still be under way when the deletion ends, so the list is compared only after
    // that has settled too.
    await bag.until(isRead);
    expect(bag.skus()).toEqual([PYJAMAS, EXAMPLE.simple]);
  });

  test('a size that she has removed and now chooses for another line stays, in that line', async () => {
    const bag = await openBag({ [SMALL]: 1, [PYJAMAS]: 1, [BRA]: 1 });
    await bag.request(actions.fetchShoppingCartItemDetailsRequest(bag.item(SMALL)));
    await bag.dispatch(actions.removeItemFromShoppingCartRequest(bag.line(PYJAMAS)));
    // With the deletion held, the replacement is still unfinished when the details of another line
    // are opened.
    const release = bag.world.hold('DELETE /cart/items/:id');
    const choice = { productCode: EXAMPLE.sized, productVariantCode: PYJAMAS };
    await bag.dispatch(actions.replaceShoppingCartItemRequest(choice));
    // Opening the bra's details changes which line is current. The running replacement must keep
    // to the small size it began with, or the bra would be the one replaced.
    await bag.request(actions.fetchShoppingCartItemDetailsRequest(bag.item(BRA)));
    release();
    await bag.until(() => bag.skus().includes(PYJAMAS));
    expect(bag.skus()).toEqual([PYJAMAS, BRA]);
    expect(bag.cart.lines).toHaveLength(2);
  });

  test('a piece that she adds again does not leave with the line that she has removed', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [EXAMPLE.simple]: 1 });
    await bag.dispatch(actions.removeItemFromShoppingCartRequest(bag.line(EXAMPLE.simple)));
    // The add settles the pending removal before it sends its line, so the confirmation that
    // follows has nothing left to delete and must not touch the new piece.
    await bag.request(addSimple(EXAMPLE.simple));
    await bag.dispatch(actions.removeShoppingCartItemConfirm());
    await bag.until(selectors.selectShoppingCartIsNotDeletingNow);
    expect(bag.skus()).toEqual([PYJAMAS, EXAMPLE.simple]);
    expect(bag.cart.lines).toHaveLength(2);
  });

  test('what she has put in on another phone shows up, as it is in the total', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1 });
    // The store does not know of this line. It can appear only if the move takes the bag from the
    // server's answer instead of just dropping the moved line locally.
    putInCart(bag.world, bag.cart, THREE_LEFT);
    await bag.request(actions.moveShoppingCartItemToFavoritesRequest(bag.item(BRA)));
    await bag.until(() => bag.skus().includes(THREE_LEFT));
  });

  test('a failed move takes back only the favourite that it added, also from the wishlist', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1 }, demoSignIns.newcomer.email);
    // The bra is a favourite before its move fails and must remain one. The pyjamas become a
    // favourite only through the move, so the failure has to take them back.
    await bag.dispatch(addProductToFavorites({ productCode: EXAMPLE.bra }));
    bag.cart.isLocked = true;

    for (const sku of [BRA, PYJAMAS]) {
      await expect(
        bag.request(actions.moveShoppingCartItemToFavoritesRequest(bag.item(sku))),
      ).rejects.toMatchObject({ error_code: 'ERROR_CART_IS_LOCKED' });
    }
    // The wishlist is corrected by a separate request that may follow the rejection, hence the
    // wait.
    await bag.until(() =>
      bag.world.requests('DELETE *').some(({ path }) => path.includes('wishlist')),
    );
    expect(bag.select(selectUsersFavoriteProductsCodes)).toEqual([EXAMPLE.bra]);
    expect(bag.skus()).toEqual([PYJAMAS, BRA]);
  });
});

test('an add without an answer is not done twice, and a line that left without one stays a favourite', async () => {
  const bag = await openBag({ [BRA]: 1 });
  // The world carries out the add but its answer is lost. A blind second attempt would leave a
  // quantity of 2.
  bag.world.loseAnswer('POST /cart/items', { once: true });
  await bag.request(addSimple(EXAMPLE.simple));
  expect(bag.cart.lines.at(-1)).toMatchObject({ sku: EXAMPLE.simple, quantity: 1 });

  // Here the outcome stays unknown to the app. The move is rejected with status -1, but the line
  // may be gone, so taking the favourite back could lose the product from both places.
  bag.world.loseAnswer('DELETE /cart/items/:id');
  const move = actions.moveShoppingCartItemToFavoritesRequest(bag.item(BRA));
  await expect(bag.request(move)).rejects.toMatchObject({ status: -1 });
  expect(bag.select(selectUsersFavoriteProductsCodes)).toEqual([EXAMPLE.bra]);
});

describe('going to checkout', () => {
  test('the lines of the stock check and those that checkout reported are all deleted', async () => {
    const bag = await openBag({ [PYJAMAS]: 1, [BRA]: 1, [EXAMPLE.fragrance]: 1 });
    setStock(bag.world, EXAMPLE.fragrance, 0);
    await bag.dispatch(saveOutOfStockProducts([BRA]));

    // The stock check names only the perfume, which has no stock. The bra is known solely from the
    // checkout report saved above, and the deletion has to combine both sources.
    await expect(bag.request(actions.getShoppingCartStockInformationRequest())).resolves.toEqual({
      outOfStockItems: [{ item_id: bag.item(EXAMPLE.fragrance).itemId }],
      leftItems: [],
      isEmptyCart: false,
    });
    await bag.request(actions.deleteOutOfStockItemsFromCartRequest());
    expect(bag.skus()).toEqual([PYJAMAS]);

    bag.cart.isLocked = true;
    await expect(
      bag.request(actions.getShoppingCartStockInformationRequest()),
    ).rejects.toMatchObject({ error_code: 'ERROR_CART_IS_LOCKED' });
  });

  test('a line that the bag lowers during the stock check does not count as sold out', async () => {
    const bag = await openBag({ [THREE_LEFT]: 5 });
    const release = bag.world.hold('POST /cart/stock-information');
    // Not awaited yet, because its answer is held. Waiting for the request to go out makes sure
    // that the check began while the line still had 5 pieces.
    const check = bag.request(actions.getShoppingCartStockInformationRequest());
    await bag.until(() => bag.world.requests('POST /cart/stock-information').length > 0);
    const items = [{ ...bag.line(THREE_LEFT), quantity: 3 }];
    await bag.request(actions.bulkUpdateShoppingCartItemsQuantityRequest({ items }));
    release();
    // The line now has 3 pieces where the check began with 5. It must be reported as one with
    // pieces left, not as sold out.
    await expect(check).resolves.toMatchObject({ leftItems: items });
  });

  test('a product that checkout reported counts as sold out, unless fewer are left than she wants', async () => {
    const bag = await openBag({ [PYJAMAS]: 3, [BRA]: 1 });
    await bag.dispatch(saveOutOfStockProducts([PYJAMAS, BRA]));
    await bag.reload();
    expect(bag.items().map(({ stock }) => stock.status)).toEqual(['out-of-stock', 'out-of-stock']);

    // One piece is left and three are wanted, which explains the checkout report as a shortage, so
    // the pyjamas count as in stock. The bra has no such shortage and stays sold out.
    setStock(bag.world, PYJAMAS, 1);
    await bag.reload();
    expect(bag.item(PYJAMAS).stock.status).toBe('in-stock');
    const items = [{ ...bag.line(PYJAMAS), quantity: 1 }];
    await bag.request(actions.bulkUpdateShoppingCartItemsQuantityRequest({ items }));
    // With one wanted and one left the shortage is over, yet the old report must not make the line
    // sold out again.
    expect(bag.item(PYJAMAS)).toMatchObject({ quantity: 1, stock: { status: 'in-stock' } });
    expect(bag.item(BRA).stock.status).toBe('out-of-stock');
  });

  test('sold-out lines move to the favourites', async () => {
    const soldOut = `${EXAMPLE.partlySoldOut}-XS`;
    const bag = await openBag({ [soldOut]: 1 });
    expect(bag.item(soldOut).stock.status).toBe('partially-out-of-stock');

    await bag.request(
      actions.moveOutOfStockItemsToFavoritesRequest({ shoppingItems: bag.items() }),
    );
    // Favourites hold the product's code, not that of the sold-out size.
    expect(bag.select(selectUsersFavoriteProductsCodes)).toEqual([EXAMPLE.partlySoldOut]);
    await expect(
      bag.request(actions.getShoppingCartStockInformationRequest()),
    ).resolves.toMatchObject({ isEmptyCart: true });
  });
});

describe('discounts', () => {
  test('a coupon is refused with its reason, applied with its amount, and removed', async () => {
    const reduced = `${EXAMPLE.reduced}-M`;
    const bag = await openBag({ [reduced]: 1 });
    const { amount } = bag.item(reduced).price;
    // The first code contains characters with a meaning in URLs. As the code is part of the
    // request path, it has to be encoded to reach the server whole and be refused as invalid.
    for (const [code, error_code] of [
      ['50%/OFF?', 'ERROR_COUPON_CODE_IS_INVALID'],
      [COUPONS.expired.code, 'ERROR_COUPON_CODE_EXPIRED'],
      [COUPONS.forCustomers.code, 'ERROR_COUPON_CODE_REQUIRES_USER_TO_LOGIN'],
    ] as const) {
      await expect(bag.request(actions.applyShoppingCartCouponRequest(code))).rejects.toMatchObject(
        { error_code },
      );
    }

    bag.world.loseAnswer('PUT /cart/coupon/*', { once: true });
    await bag.request(actions.applyShoppingCartCouponRequest(COUPONS.exclusive.code));
    // Reading the coupon fails during this reload, so the code shown afterwards has to come from
    // another part of the bag's data.
    bag.world.fail('GET /cart/coupon', { once: true });
    await bag.reload();
    const applied = () => bag.select(selectors.selectShoppingCartPromoCode);
    expect(applied()?.code).toBe(COUPONS.exclusive.code);

    await bag.reload();
    // With this coupon the line returns to its full price, and the coupon takes a quarter of that:
    // a full price of 20 would give an amount of 5.
    expect(bag.item(reduced).price).toMatchObject({ finalAmount: amount, percentOff: 0 });
    expect(applied()?.amount).toBeCloseTo(Number(amount) / 4);

    const { code, ruleId } = COUPONS.exclusive;
    // The rule id arrives as text and still has to match the rule in the bag, or the coupon's
    // amount would come out as 0.
    const asText = { code, details: { rule_id: String(ruleId) } };
    bag.world.answer('GET /cart/coupon', asText, { once: true });
    await bag.request(actions.getShoppingCartAppliedCouponRequest());
    expect(applied()?.amount).not.toBe(0);

    bag.world.loseAnswer('DELETE /cart/coupon', { once: true });
    await bag.request(actions.deleteShoppingCartCouponRequest());
    await bag.request(actions.fetchShoppingCartInfoRequest());
    expect(bag.price()?.discount).toBe(0);
    // The bag knows without reading the coupon anew, which may fail.
    expect(applied()).toBeNull();
  });

  test('a code of digits can come as a number, and quantities and amounts as text', async () => {
    const bag = await openBag({ [PYJAMAS]: 2, [BRA]: 1 });
    const { cart, totals } = await injectNetworkService().getShoppingCart();
    // Quantities as text would be joined instead of added, so the count of 3 below shows that they
    // are converted first.
    const items = cart.items?.map((line) => ({ ...line, quantity: String(line.quantity) }));
    // The expected price leaves out the shipping and the surcharge: 24 - 3 - 1 = 20.
    const charged = {
      base_grand_total: '24.000',
      shipping_incl_tax: '3.000',
      total_segments: [{ code: 'surcharge', value: '1.000' }],
    };
    bag.world.answer('GET /cart/details', {
      cart: { ...cart, items },
      totals: { ...totals, ...charged, coupon_code: 2026 },
    });
    const applied = () => bag.select(selectors.selectShoppingCartPromoCode)?.code;

    // The code is checked from both sources: first from the totals, as the coupon cannot be read,
    // then from the coupon answer. Both give the number 2026, which must become text.
    bag.world.fail('GET /cart/coupon', { once: true });
    await bag.reload();
    expect([applied(), bag.count(), bag.price()?.finalAmount]).toEqual(['2026', 3, 20]);
    bag.world.answer('GET /cart/coupon', { code: 2026, details: { rule_id: 1 } });
    await bag.reload();
    expect(applied()).toBe('2026');
  });

  test('benefits are applied, and a failed removal of one fails the whole request', async () => {
    const bag = await openBag({ [PYJAMAS]: 1 }, MEMBER);
    const vouchers = [VOUCHERS.welcome.code, VOUCHERS.reward.code];
    const offer = { offerCode: OFFERS.member.code, offerType: 'discount' };
    // The returned function ends the loss of answers. Until it is called, the benefits are applied
    // in the world although the app hears nothing back.
    const reconnect = bag.world.loseAnswer('POST /cart/loyalty/*/apply');
    await bag.request(actions.applyBenefitsRequest({ coupon: '', vouchers, offer }));
    await bag.reload();
    // The expected sum is a fixed 5 plus a tenth of the one piece's price, so a price of 20 would
    // give 7.
    expect(bag.price()?.voucherDiscount).toBeCloseTo(
      5 + Number(bag.item(PYJAMAS).price.finalAmount) / 10,
    );

    reconnect();
    bag.world.drop('POST /cart/loyalty/coupons/apply', { once: true });
    // Deselecting means sending the shorter list. The failed removal must reject the request, or
    // she would believe the voucher was free again.
    const deselectVoucher = actions.applyBenefitsRequest({ vouchers: vouchers.slice(1) });
    await expect(bag.request(deselectVoucher)).rejects.toMatchObject({ status: -1 });

    // The offer is removed by asking for an offer update without naming one.
    const deselectOffer = actions.applyBenefitsRequest({ vouchers, bulkUpdateOffer: true });
    bag.world.fail('POST /cart/loyalty/benefits/delete', { once: true });
    await expect(bag.request(deselectOffer)).rejects.toMatchObject({ status: 500 });

    // The deletion happens and just its answer is lost, so the request has to succeed this time.
    // Both vouchers remain, as the earlier attempt to drop one had failed.
    bag.world.loseAnswer('POST /cart/loyalty/benefits/delete', { once: true });
    await bag.request(deselectOffer);
    await bag.reload();
    expect(bag.select(selectors.selectShoppingCartAppliedBenefits)).toEqual({ vouchers });
  });
});
