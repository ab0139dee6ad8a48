/*
 * Runs the photo feature in a test app against a simulated service. The tests send actions, let
 * the sagas and reducers work, and check what the selectors return or how a request ends. The
 * service's replies can be replaced, made to fail or held back, which brings about errors inside
 * successful answers and answers that arrive out of order. Lists are also checked for staying
 * apart when they belong to different pages or categories.
 */
import {
  fetchInstagramFeedProductMediaRequest,
  setProductDetailsPageProductCode,
} from '@framework/features/product-details/model/actions';
import { CATEGORY } from '@sandbox/data/catalogue/categories.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { PHOTOS } from '@sandbox/data/photoFeed.ts';
import { startApp } from '@test/app';

import * as actions from './model/actions';
import * as selectors from './model/selectors';

const PRODUCT_PHOTOS = 'GET /photo-feed/streams/media/recent';
const CATEGORY_PHOTOS = 'GET /photo-feed/categories/:id/media/recent';

it('pages the recent photos, and opens a style with the tapped photo first', async () => {
  const app = await startApp();
  await app.request(actions.fetchInstagramFeedCustomerMediaRequest());
  await app.request(actions.fetchMoreInstagramFeedCustomerMediaRequest());
  await app.request(actions.fetchMoreInstagramFeedCustomerMediaRequest());
  // The first page and two further ones make up all 25 photos, so no next link is left.
  expect(app.select(selectors.selectInstagramFeedCustomerMediaHasMore)).toBe(false);

  const ids = PHOTOS.slice(0, 25).map(({ id }) => id);
  const opened = app.select((state) =>
    selectors.selectInstagramFeedExploringStyleData(state, {
      dataRoot: 'home',
      mediaId: ids[2] ?? '',
    }),
  );
  // The tapped photo is at index 2, so the third to the last photo come first and the two before
  // it move to the end.
  expect(opened.map(({ id }) => id)).toEqual([...ids.slice(2), ...ids.slice(0, 2)]);

  // The service's own error takes nothing away.
  app.world.answer('GET /photo-feed/customers/:id/media/recent', { metadata: { code: 500 } });
  await expect(app.request(actions.fetchInstagramFeedCustomerMediaRequest())).rejects.toMatchObject(
    { status: 500 },
  );
  // The error is thrown before new paging or photos are stored, so the three pages loaded earlier
  // are still there.
  expect(app.select(selectors.selectInstagramFeedPreparedCustomerMedia)).toHaveLength(25);
});

it("keeps a department's photos under its own page", async () => {
  const app = await startApp();
  const request = actions.fetchInstagramFeedCategoryMediaRequest({
    page: 'sub-7',
    categoryPageName: 'Lingerie',
  });
  // The department's entry is set up before its photos are requested, and both actions name the
  // same page.
  await app.dispatch(actions.initInstagramFeedDepartmentPageStore({ page: 'sub-7' }));
  await app.request(request);

  expect(
    app.select((state) => selectors.selectPreparedOlapicDepartmentMedia(state, 'sub-7')),
  ).toHaveLength(10);
});

it("tells an empty category from the service's own error, which keeps the photos", async () => {
  const app = await startApp();
  async function load(categoryId: string) {
    await app.dispatch(actions.initInstagramFeedCategoryStore({ categoryId }));
    await app.request(actions.fetchInstagramFeedMediaOfCategoryRequest({ categoryId }));
  }
  const photosOf = (id: string) =>
    app.select((state) => selectors.selectInstagramFeedCategoryMedia(state, id));

  await load(CATEGORY.accessories);
  expect(photosOf(CATEGORY.accessories)).toEqual([]);

  await load(CATEGORY.lingerie);
  // This answer has a `data` object, yet it must still be refused: for categories the saga goes by
  // the code alone.
  app.world.answer(CATEGORY_PHOTOS, { metadata: { code: 500 }, data: {} });
  await expect(
    app.request(
      actions.fetchInstagramFeedMediaOfCategoryRequest({ categoryId: CATEGORY.lingerie }),
    ),
  ).rejects.toMatchObject({ status: 500 });
  expect(photosOf(CATEGORY.lingerie)).toHaveLength(10);
});

it("keeps a category's photos when another tab cannot load its own", async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('instagramFeedCategoriesMedia', { categoryId: CATEGORY.lingerie, screenName: '' })
    .renderHook('useInstagramFeedCategoriesMediaScreenData');
  // Photos have to be on screen before the service starts failing, or the test couldn't show that
  // they survive.
  await app.until(
    (state) => selectors.selectInstagramFeedCategoryMedia(state, CATEGORY.lingerie)[0],
  );

  const load = (categoryId: string) =>
    actions.fetchInstagramFeedMediaOfCategoryRequest({ categoryId });
  const restore = app.world.fail(CATEGORY_PHOTOS);
  // The first failure belongs to another category, the second to the one on screen. Neither may
  // show an error in place of photos that are already loaded.
  for (const category of [CATEGORY.accessories, CATEGORY.lingerie]) {
    await expect(app.request(load(category))).rejects.toBeDefined();
    expect(result.current.error).toBeNull();
  }

  restore();
  // The answer is held back, so the request is only dispatched: waiting for its outcome here would
  // never end. The open category must not look as if it were loading while the other one is.
  app.world.hold(CATEGORY_PHOTOS);
  await app.dispatch(load(CATEGORY.accessories));
  expect(result.current.isInitialLoading).toBe(false);
});

// Only a code of 400 or more without content makes a report fail. A code of 201, a `null` answer
// and an empty object all count as sent.
it.each([
  [{ metadata: { code: 400 } }, { status: 400 }],
  [{ metadata: { code: 201 } }, undefined],
  [null, undefined],
  [{}, undefined],
])('a report that is answered with %j', async (answer, error) => {
  const app = await startApp();
  app.world.answer('POST /photo-feed/media/:id/reports', answer);
  const report = { mediaId: 'p1', email: 'dana@example.com', reason: 'Mine' };
  const outcome = app.request(actions.reportInstagramFeedMediaRequest(report));
  // Without an expected error the outcome is simply awaited, so a rejection fails the test.
  await (error ? expect(outcome).rejects.toMatchObject(error) : outcome);
});

it('starts while the photo service hangs', async () => {
  // A placeholder until `prepare` puts the real function in its place during the start.
  let release = () => {};
  // The hold is set in `prepare` so that it already applies to requests sent while the app starts.
  const app = await startApp({ prepare: (world) => (release = world.hold('GET /photo-feed')) });
  // Still having no id here shows that the start didn't wait for the photo service.
  expect(app.select(selectors.selectInstagramFeedCustomerId)).toBeFalsy();
  release();
  await app.until(selectors.selectInstagramFeedCustomerId);
});

it("shows the photos of the colour picked last, not the former one's that come after them", async () => {
  const app = await startApp();
  // `reducerId` names the page's entry and stays the same while the product code changes below.
  const page = { stateBranchName: 'productDetails', reducerId: EXAMPLE.bra };
  const photos = () =>
    app.select((state) => selectors.selectInstagramFeedProductMediaImages(state, EXAMPLE.bra));

  // Only the first request is held, so the answer for the former colour arrives after the one for
  // the later colour.
  const release = app.world.hold(PRODUCT_PHOTOS, { once: true });
  await app.dispatch(fetchInstagramFeedProductMediaRequest(EXAMPLE.bra, page));
  await app.dispatch(setProductDetailsPageProductCode(EXAMPLE.fragrance, page));
  await app.request(fetchInstagramFeedProductMediaRequest(EXAMPLE.fragrance, page));
  release();
  // Once each request has a status, the late answer has had its chance to overwrite the photos.
  await app.until(() => app.world.requests(PRODUCT_PHOTOS).every(({ status }) => status));
  expect(photos()).toHaveLength(1);

  // The next colour's photos may never arrive, and these are another colour's.
  await app.dispatch(setProductDetailsPageProductCode(EXAMPLE.sized, page));
  expect(photos()).toEqual([]);
});
