/*
 * Exercises favourites in a whole app that talks to a simulated shop backend, the `world`. Most
 * tests start the app as a guest with stored favourites or as a signed-in customer, then hold,
 * fail or replace backend answers and dispatch the actions a shopper would cause. They compare
 * three views of the same data: the codes on the device, the wishlist in the world and the
 * products on the loaded pages. Order matters throughout: a fault has to be set up before the
 * action that meets it, and a held answer is released once the competing action is under way.
 */
import { act } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { logoutRequest, signInWithEmailRequest } from '@framework/core/user/actions';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { injectNetworkService } from '@framework/services/inject';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { wishlistsOf } from '@sandbox/data/wishlists.ts';
import { restartApp, startApp, type TestApp } from '@test/app';
import type { Shopper } from '@test/shopper';

import * as actions from '../model/actions';
import * as selectors from '../model/selectors';
import type { FavoriteProductModel } from '../model/types';

// Also undoes the replaced `patience.ms` and the mocked clock, which would otherwise change the
// timing of later tests.
afterEach(() => jest.restoreAllMocks());

/**
 * Labels are requested from the same path under another context, so holding this route leaves them
 * alone.
 */
const PRODUCTS = 'POST /products/list?context=wishlist-products';
const member = demoSignIns.member.email;
const { email: newcomer, password } = demoSignIns.newcomer;

/**
 * Has the shape of the persisted favourites. The entries carry no `itemId`, as for products that
 * no wishlist has taken yet.
 */
const withFavourites = (...codes: string[]) => ({
  favorites: { items: codes.map((productCode) => ({ productCode })) },
});
const onDevice = (app: TestApp) => app.select(selectors.selectUsersFavoriteProductsCodes);
/**
 * Gives undefined, not an empty list, for an email that has no wishlist.
 */
const onWishlist = (app: TestApp, email: string) =>
  wishlistsOf(app.world)
    .get(email)
    ?.map(({ product_code }) => product_code);

/**
 * Loads the list from its start, so a second call acts as a reload. For a signed-in customer it
 * also reads the wishlist, which several tests use to bring device and wishlist together.
 */
async function firstPage(app: TestApp) {
  await app.request(actions.fetchFavoriteProductsRequest());
  return app.select(selectors.selectFavoriteProductsList);
}

/**
 * Marks the product on the device first and then asks for it to be posted. It does not wait for
 * the post to be answered; a test that needs the answer waits for `selectWishlistItemId`.
 */
async function heart(app: TestApp, productCode: string) {
  await app.dispatch(actions.addProductToFavorites({ productCode }));
  await app.dispatch(actions.addProductsToWishlistRequest([{ productCode }]));
}

describe('the pages', () => {
  it('hold eight of the wishlist each, with the chosen sizes and locks', async () => {
    const app = await startApp({ customer: member });
    const [bra] = await firstPage(app);
    expect(bra?.currentProductVariantCode).toBe(`${EXAMPLE.bra}-34B`);

    // The member's wishlist holds 17 products, so the pages bring 8, then 8 more for 16, then the
    // last one.
    for (const loaded of [16, 17]) {
      await app.request(actions.fetchMoreFavoriteProductsRequest());
      expect(app.select(selectors.selectFavoriteProductsList)).toHaveLength(loaded);
    }
    // Checked after all pages are in, so the locked product may stand on any of them.
    const locked = app
      .select(selectors.selectFavoriteProductsList)
      .filter((product) => product.isLockedForPurchase);
    expect(locked.map((product) => product.currentProductCode)).toContain(EXAMPLE.preview);
  });

  it('offer the chosen size from a season that still has it', async () => {
    // Cuts the wishlist to its first item and swaps the product code. The other fields stay, the
    // chosen size among them, which is why 34B is still expected below.
    const prepare = (world: TestApp['world']) => {
      const items = wishlistsOf(world).get(member)?.slice(0, 1) ?? [];
      wishlistsOf(world).set(
        member,
        items.map((item) => ({ ...item, product_code: EXAMPLE.twoSeasons })),
      );
    };
    const [bra] = await firstPage(await startApp({ customer: member, prepare }));
    expect(bra?.currentProductVariantCode).toBe(`${EXAMPLE.twoSeasons}-34B`);
    // Finding the size is not enough: it also has to be enabled for the shopper to buy it.
    expect(bra?.sizeItems).toContainEqual(
      expect.objectContaining({ attribute_name: '34B', disabled: false }),
    );
  });

  it('hold a product once that the wishlist holds in two sizes, and lose it in both', async () => {
    const prepare = (world: TestApp['world']) => {
      // Three items and a copy of the first under another `item_id` make four rows for three
      // products.
      const items = wishlistsOf(world).get(member)?.slice(0, 3) ?? [];
      const sizes = items.slice(0, 1).map((item) => ({ ...item, item_id: 9001 }));
      wishlistsOf(world).set(member, [...items, ...sizes]);
    };
    const app = await startApp({ customer: member, prepare });
    expect(await firstPage(app)).toHaveLength(3);
    expect(app.select(selectors.selectFavoriteProductsQuantity)).toBe(3);
    expect(app.select(selectors.selectIsInvalidFavoritesItemsWasDeleted)).toBe(false);

    // The removal names a product, not a row. Both rows have to go for the wishlist to equal the
    // two codes left on the device.
    const [productCode = ''] = onDevice(app);
    await app.request(actions.removeProductFromWishlistRequest({ productCode }));
    expect(onWishlist(app, member)).toEqual(onDevice(app));
  });

  it('take their labels though these come late', async () => {
    const app = await startApp({ stored: withFavourites(EXAMPLE.preview) });
    // With 20 ms of patience the page soon stops waiting for the held labels and shows the
    // products without them.
    jest.replaceProperty(patience, 'ms', 20);
    const release = app.world.hold('POST /products/list?context=amasty-labels');
    const [unlabelled] = await firstPage(app);
    expect(unlabelled?.chipsTags).toEqual([]);

    // The labels have to reach products that are already listed, since no further page is
    // requested.
    release();
    await app.until((state) => selectors.selectFavoriteProductsList(state)[0]?.chipsTags.length);
  });

  it.each<Shopper>([
    { customer: demoSignIns.editor.email },
    { stored: withFavourites(EXAMPLE.discontinued, EXAMPLE.simple) },
  ])(
    'hide a discontinued product, and drop it when a later answer lacks it too (%j)',
    async (shopper) => {
      const { email } = demoSignIns.editor;
      // Adds a second row for the discontinued product, so the editor's wishlist has three rows
      // for two products. The guest run prepares it too, but works from the device.
      const prepare = (world: TestApp['world']) => {
        const items = wishlistsOf(world).get(email) ?? [];
        const sizes = items
          .filter((item) => item.product_code === EXAMPLE.discontinued)
          .map((item) => ({ ...item, item_id: 9001 }));
        wishlistsOf(world).set(email, [...items, ...sizes]);
      };
      const app = await startApp({ ...shopper, prepare });
      // After the first answer the product is merely hidden: the list and the quantity say 1,
      // while the device still holds 2 and no deletion has been sent.
      expect(await firstPage(app)).toHaveLength(1);
      expect(app.select(selectors.selectFavoriteProductsQuantity)).toBe(1);
      expect(onDevice(app)).toHaveLength(2);
      expect(app.world.requests('DELETE *')).toEqual([]);

      // Sets the clock a minute ahead and stops it there, so that the next answer counts as a
      // later one.
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
      app.world.fail('DELETE /customer/wishlist/items', { once: true });
      // In the customer's run the first pass meets the failed deletion and the second one
      // succeeds. The device has to be rid of the product after either pass.
      for (const _ of ['refused', 'deleted']) {
        await firstPage(app);
        expect(onDevice(app)).toEqual([EXAMPLE.simple]);
      }
      expect(app.select(selectors.selectIsInvalidFavoritesItemsWasDeleted)).toBe(true);
      // The customer loses both rows of the discontinued product, 3 - 2 = 1. The guest's removal
      // stays on the device, so the editor's wishlist keeps its three rows.
      expect(onWishlist(app, email)).toHaveLength(shopper.customer ? 1 : 3);
    },
  );

  it('hold every favourite and no other, though she takes a heart back as its page loads', async () => {
    const app = await startApp({ customer: member });
    await firstPage(app);
    const asked = app.world.requests(PRODUCTS).length;
    const release = app.world.hold(PRODUCTS, { once: true });
    const secondPage = app.request(actions.fetchMoreFavoriteProductsRequest());
    // Waits until the second page has been asked for, so that the removal falls between request
    // and answer.
    await app.until(() => app.world.requests(PRODUCTS).length > asked);
    // Index 9 lies on the second page, which covers 8 to 15.
    const productCode = onDevice(app)[9] ?? '';
    await app.request(actions.removeProductFromWishlistRequest({ productCode }));

    release();
    await secondPage;
    // The held answer still contains the removed product, so 16 - 1 = 15 are listed. The next page
    // then brings the total to 16, all that is left of 17; a position counted without regard to
    // the removal could skip a favourite.
    expect(app.select(selectors.selectFavoriteProductsList)).toHaveLength(15);
    await app.request(actions.fetchMoreFavoriteProductsRequest());
    expect(app.select(selectors.selectFavoriteProductsList)).toHaveLength(16);
  });

  it('come although her last changes are not answered, and hold those', async () => {
    const app = await startApp({ customer: member });
    await firstPage(app);
    const [productCode = ''] = onDevice(app);
    // Short patience lets the reload go on without the two held answers, which this test does not
    // release.
    jest.replaceProperty(patience, 'ms', 20);
    app.world.hold('POST /customer/wishlist/item*');
    app.world.hold('DELETE /customer/wishlist/item/*');
    await heart(app, EXAMPLE.fragrance);
    await app.dispatch(actions.removeProductFromWishlistRequest({ productCode }));

    // The wishlist in the world knows nothing of either change, yet the reload must neither drop
    // the new heart nor bring the removed one back.
    expect(await firstPage(app)).toHaveLength(8);
    expect(onDevice(app)).toContain(EXAMPLE.fragrance);
    expect(onDevice(app)).not.toContain(productCode);
    // The reload finds a favourite that the wishlist lacks, but its post is still running and must
    // not be sent a second time.
    expect(app.world.requests('POST /customer/wishlist/item*')).toHaveLength(1);
  });

  it("load while the member's tier is on its way, and wait for it before they show", async () => {
    const app = await startApp({ customer: member });
    const release = app.world.hold('GET /customer/loyalty/profile/progress');
    // Patience of a minute rules out that the products appear because the wait ran out; the
    // release has to be what shows them.
    jest.replaceProperty(patience, 'ms', 60_000);
    await app.dispatch(actions.fetchFavoriteProductsRequest());
    // The product request goes out while the tier is still held, which shows that the two run side
    // by side.
    await app.until(() => app.world.requests(PRODUCTS).length > 0);
    expect(app.select(selectors.selectFavoriteProductsList)).toEqual([]);
    release();
    await app.until((state) => selectors.selectFavoriteProductsList(state).length === 8);
  });

  it('recover from a failed next page on try again', async () => {
    const app = await startApp({ customer: member });
    const { result } = await app.renderHook('useFavouritesScreenLogic');
    await app.until(() => !result.current.favoriteProductLoading);

    // Fails one request, so the retry below meets a working backend.
    app.world.fail('POST /products/list', { once: true });
    await act(() => result.current.loadMoreItems());
    await app.until(() => result.current.fetchFavoriteProductsErrorText);

    await act(() => result.current.onTryAgainPress());
    await app.until(() => !result.current.favoriteProductLoading);
    expect(result.current.fetchFavoriteProductsErrorText).toBeNull();
  });

  it('end with what she has added since, and leave her place in them alone', async () => {
    const app = await startApp({ customer: member });
    const { result } = await app.renderHook('useFavouritesScreenLogic');
    // Calls `loadMoreItems` once more at 17, when the whole list is in, so the heart below is
    // pressed at the end of the list.
    for (const loaded of [8, 16, 17]) {
      await app.until(() => result.current.productsList.length === loaded);
      await act(() => result.current.loadMoreItems());
    }
    await heart(app, EXAMPLE.noSize);
    await app.until(() => result.current.productsList.length === 18);
    expect(result.current.productsList.at(-1)?.currentProductCode).toBe(EXAMPLE.noSize);
    // One read of the wishlist in the whole test shows that the new heart was appended without a
    // reload, which would have thrown her back to the first page.
    expect(app.world.requests('GET /customer/wishlist')).toHaveLength(1);
  });

  it('take no next page of the list before a reload', async () => {
    const app = await startApp({ customer: member });
    await firstPage(app);
    const asked = () => app.world.requests('POST /products/list').length;
    const before = asked();
    // Holds the second page of the old list, so that its answer arrives after the reload.
    const release = app.world.hold('POST /products/list', { once: true });
    await app.dispatch(actions.fetchMoreFavoriteProductsRequest());
    await app.until(() => asked() > before);

    // The reload starts over with 8 products; the old page is released after that and must not be
    // appended.
    expect(await firstPage(app)).toHaveLength(8);
    release();
    await app.request(actions.fetchMoreFavoriteProductsRequest());
    const codes = app.select(selectors.selectFavoriteProductsList).map((p) => p.currentProductCode);
    // Length and distinct codes together show that the second page was added once: a late old page
    // would give more entries or repeated ones.
    expect(codes).toHaveLength(16);
    expect(new Set(codes).size).toBe(16);
  });

  // The last case answers with entries that carry no usable product code, which has to be treated
  // like an empty answer.
  it.each<[Shopper, object[]]>([
    [{ customer: member }, []],
    [{ stored: withFavourites(EXAMPLE.bra, EXAMPLE.simple) }, []],
    [{ stored: withFavourites(EXAMPLE.bra, EXAMPLE.simple) }, [{ product_code: null }, {}]],
  ])(
    'show nothing, and lose nothing, when the catalogue gives no product at all (%j: %j)',
    async (shopper, answer) => {
      const app = await startApp(shopper);
      const recover = app.world.answer(PRODUCTS, answer);
      const { result } = await app.renderHook('useFavouritesScreenLogic');
      await app.until(() => !result.current.favoriteProductLoading);
      expect(app.select(selectors.selectFavoriteProductsQuantity)).toBe(0);

      // Once the catalogue answers normally again, the full quantity is back: 2 for a guest, 17
      // for the member. Empty answers must not be taken as proof that products are gone.
      recover();
      expect(await firstPage(app)).not.toEqual([]);
      expect(app.select(selectors.selectFavoriteProductsQuantity)).toBe(shopper.stored ? 2 : 17);
    },
  );

  it.each([actions.fetchFavoriteProductsRequest(), actions.fetchMoreFavoriteProductsRequest()])(
    'lose nothing by a single answer that lacks most of them ($type)',
    async (request) => {
      const app = await startApp({ customer: member });
      await firstPage(app);
      // Asks the simulated shop for a single product, to get a well-formed answer that lacks the
      // others.
      const { getFavoritesProductsDetailsList } = injectNetworkService();
      const few = await getFavoritesProductsDetailsList([{ product_code: EXAMPLE.bra }]);
      app.world.answer(PRODUCTS, few, { once: true });
      await app.request(request);
      // One answer without a product is no ground for deleting it, whether it came for a reload or
      // for a next page.
      expect(onWishlist(app, member)).toHaveLength(17);
    },
  );

  it('go on to the second when the whole first is unknown', async () => {
    // Eight unknown codes fill a whole page, so the known product is ninth. Without going on by
    // itself the screen would stay empty, with nothing to scroll that could ask for more.
    const gone = Array.from({ length: 8 }, (_, index) => `GONE-${index}`);
    const app = await startApp({ stored: withFavourites(...gone, EXAMPLE.simple) });
    const { result } = await app.renderHook('useFavouritesScreenLogic');

    await app.until(() => !result.current.favoriteProductLoading);
    expect(result.current.productsList).toHaveLength(1);
  });
});

describe('the wishlist', () => {
  it("is created at sign-in and takes the guest's favourites", async () => {
    const app = await startApp({
      customer: newcomer,
      stored: withFavourites(EXAMPLE.bra, EXAMPLE.discontinued),
    });
    // The merge flag is what sends the guest's favourites to the wishlist.
    await app.request(actions.fetchWishlistRequest({ shouldMergeGuestItemsWithAPIs: true }));

    // The wishlist does not take the discontinued product, and the device gives it up as well.
    expect(onWishlist(app, newcomer)).toEqual([EXAMPLE.bra]);
    expect(onDevice(app)).toEqual([EXAMPLE.bra]);
  });

  it('gets a favourite whose post failed at a later read, and drops one removed elsewhere', async () => {
    // The `itemId` marks this favourite as one the wishlist once held. As the wishlist does not
    // list it now, it counts as removed elsewhere.
    const stored = { favorites: { items: [{ productCode: EXAMPLE.sized, itemId: 99 }] } };
    const app = await startApp({ customer: newcomer, stored });
    const recover = app.world.drop('POST /customer/wishlist/item');
    await heart(app, EXAMPLE.bra);
    await firstPage(app);
    // The new heart is missing from the wishlist too, but has no item ID because its post failed,
    // so it has to stay.
    expect(onDevice(app)).toEqual([EXAMPLE.bra]);

    // The next read notices the favourite without an ID and posts it again.
    recover();
    await firstPage(app);
    expect(onWishlist(app, newcomer)).toEqual([EXAMPLE.bra]);
  });

  it.each(['is slow', 'is down'])(
    'leaves to the guest what it had not taken when she signs out again, as it %s',
    async (fault) => {
      const app = await startApp({ stored: withFavourites(EXAMPLE.bra) });
      // A slow backend leaves the wishlist read open, while one that is down refuses all wishlist
      // requests. The guest's favourite has reached the wishlist in neither case.
      if (fault === 'is slow') app.world.hold('GET /customer/wishlist');
      else app.world.drop('* /customer/wishlist*');
      await app.request(signInWithEmailRequest({ login: newcomer, password }));
      await heart(app, EXAMPLE.simple);

      await app.dispatch(logoutRequest());
      await app.until(selectIsGuestAuthorized);
      // The heart pressed while signed in does not pass to the guest; the favourite from before
      // the sign-in does.
      expect(onDevice(app)).toEqual([EXAMPLE.bra]);
    },
  );

  it.each(['while its add is running', 'after a restart'])(
    'loses a product un-hearted %s',
    async (moment) => {
      let app = await startApp({ customer: newcomer });
      await heart(app, EXAMPLE.bra);
      // Waiting for the item ID makes sure the add was answered before the restart. The other run
      // skips this, so its removal meets an add that may still be running.
      if (moment === 'after a restart') {
        await app.until(selectors.selectWishlistItemId(EXAMPLE.bra));
        app = await restartApp(app);
      }

      await app.request(actions.removeProductFromWishlistRequest({ productCode: EXAMPLE.bra }));
      expect(onWishlist(app, newcomer)).toEqual([]);
    },
  );
});

it('un-hearts a product whose add is slow, or was saved without an answer', async () => {
  const app = await startApp({ customer: newcomer });
  const POST = 'POST /customer/wishlist/item';
  // Picks out the post for one product by searching the request body for its code.
  const isFor = (code: string) => (request: { body: unknown }) =>
    JSON.stringify(request.body).includes(code);
  // Three adds with three fates: the first is held, the second is saved but its answer is lost,
  // and the third succeeds. Seeing the third's item ID shows that a stuck add does not block the
  // others.
  const release = app.world.hold(POST, { when: isFor(EXAMPLE.bra) });
  app.world.loseAnswer(POST, { when: isFor(EXAMPLE.sized) });
  for (const code of [EXAMPLE.bra, EXAMPLE.sized, EXAMPLE.simple]) await heart(app, code);
  await app.until(selectors.selectWishlistItemId(EXAMPLE.simple));

  const removals = [EXAMPLE.bra, EXAMPLE.sized].map((productCode) =>
    actions.removeProductFromWishlistRequest({ productCode }),
  );
  // Neither product has an item ID on the device at this point, so the removals cannot rely on
  // one.
  for (const removal of removals) await app.dispatch(removal);
  release();
  await app.until(() => onWishlist(app, newcomer)?.length === 1);
  expect(onWishlist(app, newcomer)).toEqual([EXAMPLE.simple]);
});

// With 0 the product starts unlisted and the presses run heart, remove, heart, remove, so it ends
// unlisted. With 1 they run remove, heart, remove, heart, so it ends listed.
it.each([0, 1])(
  'ends as her last press says when she presses often (%s listed)',
  async (listed) => {
    const app = await startApp({ customer: newcomer });
    const removal = actions.removeProductFromWishlistRequest({ productCode: EXAMPLE.bra });
    if (listed) {
      await heart(app, EXAMPLE.bra);
      await app.until(selectors.selectWishlistItemId(EXAMPLE.bra));
    }
    // Holds adds and removals alike, so the presses pile up before the first of them is answered.
    const release = app.world.hold('* /customer/wishlist/item*');
    for (const _ of ['once', 'again']) {
      if (listed) await app.dispatch(removal);
      await heart(app, EXAMPLE.bra);
      if (!listed) await app.dispatch(removal);
    }
    release();
    // Both directions have to be finished; looking at one of them could catch the wishlist between
    // two steps.
    await app.until(
      (state) =>
        !selectIsRequestLoading(removal)(state) &&
        !selectors.selectIsBeingAddedToWishlist(EXAMPLE.bra)(state),
    );
    await firstPage(app);
    expect(onWishlist(app, newcomer)).toHaveLength(listed);
    expect(onDevice(app)).toHaveLength(listed);
  },
);

it('lets a favourite go whose removal was carried out without an answer', async () => {
  const app = await startApp({ customer: newcomer });
  await heart(app, EXAMPLE.bra);
  await app.until(selectors.selectWishlistItemId(EXAMPLE.bra));
  // The backend deletes the item but the app does not hear of it, and the dropped read below keeps
  // it from finding out.
  app.world.loseAnswer('DELETE /customer/wishlist/*', { once: true });
  const reconnect = app.world.drop('GET /customer/wishlist');

  // Removal on the favourites page takes two steps, the request and its confirmation.
  const remove = async () => {
    await app.dispatch(actions.removeProductFromFavoritesRequest({ productCode: EXAMPLE.bra }));
    await app.dispatch(actions.comfirmRemovingProductFromFavorites());
    await app.until(
      (state) => !selectIsRequestLoading(actions.removeProductFromFavoritesRequest)(state),
    );
  };
  // The outcome is unknown after the first attempt, so the favourite stays. On the second the
  // wishlist can be read again and shows the product gone, so the device lets it go.
  await remove();
  expect(onDevice(app)).toEqual([EXAMPLE.bra]);
  reconnect();
  await remove();
  expect(onDevice(app)).toEqual([]);
});

it('lets a favourite go that has left the wishlist elsewhere', async () => {
  const app = await startApp({ customer: newcomer });
  await heart(app, EXAMPLE.bra);
  await app.until(selectors.selectWishlistItemId(EXAMPLE.bra));
  // Empties the wishlist behind the app's back, while the device still holds an item ID that no
  // longer exists there.
  wishlistsOf(app.world).set(newcomer, []);

  await app.dispatch(actions.removeProductFromFavoritesRequest({ productCode: EXAMPLE.bra }));
  await app.dispatch(actions.comfirmRemovingProductFromFavorites());
  await app.until(() => onDevice(app).length === 0);
});

it('un-hearts a product while another removal runs', async () => {
  const app = await startApp({ customer: newcomer });
  await heart(app, EXAMPLE.bra);
  await app.until(selectors.selectWishlistItemId(EXAMPLE.bra));
  const release = app.world.hold('DELETE /customer/wishlist/*', { once: true });

  await app.dispatch(actions.removeProductFromWishlistRequest({ productCode: EXAMPLE.bra }));
  await heart(app, EXAMPLE.sized);
  // The same action is dispatched while its first run is held. It must neither cancel that run nor
  // be ignored because of it.
  await app.dispatch(actions.removeProductFromWishlistRequest({ productCode: EXAMPLE.sized }));
  release();
  await app.until(
    (state) => !selectIsRequestLoading(actions.removeProductFromWishlistRequest)(state),
  );
  expect(onWishlist(app, newcomer)).toEqual([]);
});

it('keeps the hearts that were pressed while the wishlist was read', async () => {
  const app = await startApp({ customer: newcomer });
  await heart(app, EXAMPLE.bra);
  await app.until(selectors.selectWishlistItemId(EXAMPLE.bra));
  // Captured before the changes below, so the held read later returns a wishlist with the first
  // product and without the second.
  const before = await injectNetworkService().getWishlist();
  const release = app.world.hold('GET /customer/wishlist', { once: true });
  app.world.answer('GET /customer/wishlist', before, { once: true });

  const reading = firstPage(app);
  // A request without a status has not been answered, so the read is known to be under way when
  // the hearts are pressed.
  await app.until(() =>
    app.world.requests('GET /customer/wishlist').some(({ status }) => status === undefined),
  );
  await app.request(actions.removeProductFromWishlistRequest({ productCode: EXAMPLE.bra }));
  await heart(app, EXAMPLE.sized);
  release();
  await reading;
  // The outdated answer contradicts both presses, and the presses have to win.
  expect(onDevice(app)).toEqual([EXAMPLE.sized]);
});

it("posts a guest's favourites once, though a heart is pressed meanwhile", async () => {
  const app = await startApp({ customer: newcomer });
  // Marks the product on the device without asking for a post, as a guest's heart would stand
  // before sign-in.
  await app.dispatch(actions.addProductToFavorites({ productCode: EXAMPLE.bra }));
  const posts = () => app.world.requests('POST /customer/wishlist/item');
  const release = app.world.hold('POST /customer/wishlist/item', { once: true });

  const merging = app.request(
    actions.fetchWishlistRequest({ shouldMergeGuestItemsWithAPIs: true }),
  );
  await app.until(() => posts().length > 0);
  // This heart is posted on its own while the merge is held. The merge must not post it again when
  // it goes on.
  await heart(app, EXAMPLE.sized);
  await app.until(selectors.selectWishlistItemId(EXAMPLE.sized));
  release();
  await merging;
  // One post per product. The codes are sorted because their order on the device is not what is
  // tested.
  expect(posts()).toHaveLength(2);
  expect(onDevice(app).toSorted()).toEqual([EXAMPLE.bra, EXAMPLE.sized].toSorted());
});

it.each(['the heart', 'the favourites page'])(
  "loses a guest's favourite that she removes with %s while sign-in posts it",
  async (place) => {
    const app = await startApp({ customer: newcomer });
    const entry = { productCode: EXAMPLE.bra };
    await app.dispatch(actions.addProductToFavorites(entry));
    const POST = 'POST /customer/wishlist/item';
    const release = app.world.hold(POST, { once: true });
    const merging = app.request(
      actions.fetchWishlistRequest({ shouldMergeGuestItemsWithAPIs: true }),
    );
    await app.until(() => app.world.requests(POST).length > 0);

    const remove =
      place === 'the heart'
        ? actions.removeProductFromWishlistRequest
        : actions.removeProductFromFavoritesRequest;
    await app.dispatch(remove(entry));
    // The favourites page needs this confirmation; the heart's removal works without it, as other
    // tests show, so sending it in both runs is harmless.
    await app.dispatch(actions.comfirmRemovingProductFromFavorites());
    release();
    await merging;
    await app.until((state) => !selectIsRequestLoading(remove)(state));
    // The held post still succeeds after the removal, so the product has to be taken off the
    // wishlist again once it is there.
    expect(onWishlist(app, newcomer)).toEqual([]);
    expect(onDevice(app)).toEqual([]);
  },
);

describe('the hearts', () => {
  // Builds the entry and product that a card passes on removal, and throws when the page lacks the
  // product, so that a short page fails with a clear message.
  const argumentsFor = (product?: FavoriteProductModel) => {
    if (!product) throw new Error('The page lacks a product');
    return [{ productCode: product.currentProductCode }, product] as const;
  };

  it('make a removal final with the next one, which can be undone', async () => {
    const app = await startApp({ customer: member });
    const [first, second] = await firstPage(app);
    const { result } = await app.renderHook('useFavoritesToggleLogic');

    // The first removal can still be undone until the second one starts. Both products leave the
    // quantity at once: 17 - 2 = 15.
    await act(() => result.current.removeProductWithAbilityUndo(...argumentsFor(first)));
    await act(() => result.current.removeProductWithAbilityUndo(...argumentsFor(second)));
    expect(app.select(selectors.selectFavoriteProductsQuantity)).toBe(15);

    await act(() => result.current.snackBarProps.onActionPress?.('Undo'));
    // Waits until no deletion is pending: the first removal has gone through and the second has
    // been taken back.
    await app.until((state) => selectors.selectFavoritesDeletingItems(state).length === 0);
    expect(onWishlist(app, member)).toEqual(onDevice(app));
    expect(onDevice(app)).not.toContain(first?.currentProductCode);
    expect(onDevice(app)).toContain(second?.currentProductCode);
  });

  it('refuse the 201st favourite', async () => {
    // Together with the stored favourite, 199 more make exactly 200, the largest number allowed.
    const others = Array.from({ length: 199 }, (_, index) => `OTHER-${index}`);
    const app = await startApp({ stored: withFavourites(EXAMPLE.simple) });
    const [, product] = argumentsFor((await firstPage(app))[0]);
    await app.dispatch(
      actions.addProductListToFavorites(others.map((productCode) => ({ productCode }))),
    );
    const { result } = await app.renderHook('useFavoritesToggleLogic');

    // The product argument belongs to another favourite and just fills the second parameter; the
    // entry's code is the new one that has to be refused.
    await act(() => result.current.toggleProductInFavorites({ productCode: EXAMPLE.bra }, product));
    expect(onDevice(app)).toHaveLength(200);
    expect(result.current.snackBarProps.title).toMatch(/^Sorry, we can't add this item/);
  });
});
