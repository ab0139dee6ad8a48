/*
 * The tests run the product list inside a started app: they dispatch its actions, let `app.world`
 * answer in place of the server, and read the outcome through selectors or rendered hooks. The
 * world can hold back, fail or replace the answer to a route, which lets a test decide the order
 * in which answers arrive. The bound actions, the selectors and the route parameters share one
 * list id, so they meet in the same piece of state. A list's store is initialised first, then its
 * first page is requested, and the details of the cards follow in a request of their own.
 */
import { fetchProductSearchSettingsRequest } from '@framework/features/catalogue/model/actions';
import { act, waitFor } from '@testing-library/react-native';
import { patience } from '@framework/core/constants/patience';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { addReducerIdToMeta } from '@framework/core/store/byId';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { isRemovable } from '@framework/ui/molecules/choices/FiltersList';
import { startApp, type TestApp } from '@test/app';

import * as unboundActions from '../model/actions';
import { selectCategoryProductsAppliedFiltersAndCategoryOptions } from '../model/filterSelectors';
import { selectCategoryProductsHasMore, selectProductCategoryData } from '../model/selectors';

const categoryId = 'Lingerie > Bras';
const bras = { categoryId };
/**
 * The id appears again in the route parameters of the hook tests; with another value there, a hook
 * would look at a different list from the one the actions fill.
 */
const owner = 'bras';
/**
 * The sagas find their list through an action's meta, so the id is bound here once instead of
 * being passed with each call.
 */
const actions = addReducerIdToMeta(unboundActions, {
  stateBranchName: 'products',
  reducerId: owner,
});
const SEARCH = 'GET /products/search';
const black = { filterId: 'attr_color.value', optionId: 'Black' };

const listOf = (app: TestApp) => app.select((state) => selectProductCategoryData(state, owner));
/**
 * Looks at the last card only, as details are loaded for a page at a time. An empty list has no
 * last card and does not meet the condition, so use this only where products are expected.
 */
const untilDetailed = (app: TestApp) => app.until(() => listOf(app).products.at(-1)?.detailsLoaded);

/**
 * The options reach `startApp` before any request of the list, so a test can prepare answers for
 * the very first page. On return the cards have their details, and a later wait concerns only what
 * the test itself does.
 */
async function openBras(options?: Parameters<typeof startApp>[0]) {
  const app = await startApp(options);
  await app.dispatch(actions.initProductCategoryStore());
  await app.request(actions.fetchProductsRequest(bras));
  await untilDetailed(app);
  return app;
}

/**
 * This changes the applied filters and requests nothing; a test has to ask for the first page
 * itself to see the narrowed list.
 */
const applyBlack = (app: TestApp) =>
  app.dispatch(
    actions.preselectAppliedProductsFilterOption({
      filters: { [black.filterId]: [black.optionId] },
    }),
  );

test('a new first page discards the loads before it', async () => {
  const app = await openBras();
  const all = listOf(app).pagingOptions.itemsCount;
  // Pages count from zero, so `page=1` is the second page. Holding it and the search for lace
  // keeps both loads unanswered while the filtered first page overtakes them.
  const releases = [app.world.hold(`${SEARCH}?page=1`), app.world.hold(`${SEARCH}?query=lace`)];
  await app.dispatch(actions.fetchProductsRequest({ categoryId, searchQuery: 'lace' }));
  await app.dispatch(actions.fetchMoreProductsRequest(bras));

  await applyBlack(app);
  await app.request(actions.fetchProductsRequest(bras));
  const { pagingOptions } = listOf(app);
  // The second page is still held at this point, so its loading state has to end without an
  // answer; otherwise the list would seem to load more for ever.
  expect(app.select(selectIsRequestLoading(actions.fetchMoreProductsRequest))).toBe(false);

  releases.forEach((release) => release());
  // An unrelated request, made after the release, gives the two late answers time to arrive before
  // the state is compared.
  await app.request(fetchProductSearchSettingsRequest());
  expect(pagingOptions.itemsCount).toBeLessThan(all);
  // `toBe` compares identity: a late answer may not even replace the paging data with an equal
  // copy.
  expect(listOf(app).pagingOptions).toBe(pagingOptions);
  expect(listOf(app).products).toHaveLength(pagingOptions.itemsCount);
});

test('a list opened from a link does without the categories', async () => {
  const app = await startApp({ prepare: (world) => void world.fail('GET /categories') });
  await app.dispatch(actions.initProductCategoryStore());
  await app.request(actions.fetchProductsRequest({ categoryId, shouldLoadCategories: true }));
  expect(listOf(app).products).not.toHaveLength(0);
});

test('the list of a department offers its categories, and no chip to take off', async () => {
  const app = await startApp();
  const sleepwear = { categoryId: 'Sleepwear' };
  await app.dispatch(actions.initProductCategoryStore());
  await app.request(actions.fetchProductsRequest({ ...sleepwear, shouldLoadCategories: true }));
  // The initial category equals the current one, so the shopper has chosen nothing yet.
  // Subcategories such as Pyjamas are offered, but none of the chips may count as a removable
  // choice.
  const bar = { ...sleepwear, listId: owner, initialCategoryId: sleepwear.categoryId };
  const chips = app.select(selectCategoryProductsAppliedFiltersAndCategoryOptions, bar, false);
  expect(chips.map(({ title }) => title)).toContain('Pyjamas');
  expect(chips.filter(isRemovable)).toEqual([]);
});

test('a search picked within a department does without the other departments', async () => {
  const app = await startApp();
  // Fails only searches that name no category, which are those across the departments. The search
  // within the picked category carries `categoryIds` and still gets its answer.
  app.world.fail(SEARCH, { when: ({ query }) => !query.categoryIds });
  await app.dispatch(actions.initProductCategoryStore());
  await app.request(
    actions.fetchProductsRequest({
      categoryId,
      searchQuery: 'lace',
      isSearchWithPreselectedCategoryId: true,
    }),
  );
  const { products, appliedL1Categories } = listOf(app);
  expect(products).not.toHaveLength(0);
  expect(appliedL1Categories).toEqual([categoryId]);
});

test("the details reach a page's last card though one before it has no style code", async () => {
  const app = await openBras();
  // The card without a style code comes first and the complete one last, so the wait below ends
  // only if the gap does not stop the details. The 22 expected products are the 20 of the first
  // page and these two.
  const items = [{ productCode: 'LOOSE' }, { productCode: 'HS301-NVY', styleCode: 'HS301' }];
  app.world.answer(SEARCH, { items, page: 1, totalPages: 2, totalResults: 22, facets: [] });
  await app.request(actions.fetchMoreProductsRequest(bras));
  await untilDetailed(app);
  expect(listOf(app).products).toHaveLength(22);
});

test('a broken product leaves the others in the list', async () => {
  // `chipTags` is a number here, which makes the first product unusable. `toMatchObject` also
  // compares the length of an array, so the check below proves that this product is left out and
  // not merely changed.
  const items = [
    { productCode: 'BROKEN', chipTags: 1 },
    { productCode: 'OUD', attrForm: '50 ml' },
  ];
  const app = await openBras({
    prepare: (world) => void world.answer(SEARCH, { items, totalResults: 2, facets: [] }),
  });
  expect(listOf(app).products).toMatchObject([{ id: 'OUD', productCollection: '50 ml' }]);
});

test('nothing found may come without a list, sizes as numbers, and pages as texts', async () => {
  const app = await startApp();
  await app.dispatch(actions.initProductCategoryStore());
  // With `once`, an answer serves a single request, so no step of the test inherits the body of
  // the step before.
  const answer = (body: object) => app.world.answer(SEARCH, body, { once: true });

  // A null list must count as a finished load without products, not as a failure or as a list that
  // is still to be loaded.
  answer({ items: null, totalResults: 0 });
  await app.request(actions.fetchProductsRequest(bras));
  expect(listOf(app)).toMatchObject({ isLoaded: true, products: [] });

  const facets = [{ id: 'attr_size.en', options: [{ value: 34, quantity: 1 }] }];
  // One item out of three results leaves more to load, so the list can still ask for further pages
  // below.
  const [items, totalResults] = [[{ productCode: 'A' }], 3];
  answer({ items, totalResults, facets });
  await app.request(actions.fetchProductsRequest(bras));
  expect(listOf(app).facets).toMatchObject([{ options: [{ value: '34' }] }]);

  // The page comes as the text '1'. Joined as text, the next page would be '11'; read as a number
  // it is 2, which the last request must carry.
  answer({ items, totalResults, page: '1' });
  await app.request(actions.fetchMoreProductsRequest(bras));
  await app.request(actions.fetchMoreProductsRequest(bras));
  expect(app.world.requests(SEARCH).at(-1)?.query.page).toBe('2');
});

test('the last page ends the list, though its count names more products than came', async () => {
  const app = await openBras();
  expect(app.select(selectCategoryProductsHasMore, owner)).toBe(true);
  // Page 2 is the last of three, as they count from zero. The 45 results are more than the 20
  // products loaded, so a comparison of counts alone would still promise more.
  app.world.answer(SEARCH, { items: [], page: 2, totalPages: 3, totalResults: 45 });
  await app.request(actions.fetchMoreProductsRequest(bras));
  expect(app.select(selectCategoryProductsHasMore, owner)).toBe(false);
});

test('late details of a list do not reach the one that has replaced it', async () => {
  const app = await startApp();
  const DETAILS = 'POST /products/list?context=products-promotions';
  const asked = () => app.world.requests(DETAILS).length;
  const before = asked();
  await app.dispatch(actions.initProductCategoryStore());
  // The hold catches one request, which has to be that of the first list. The wait for `asked()`
  // to grow makes sure of it: only then is the list requested again, and the details of the second
  // list pass freely.
  const release = app.world.hold(DETAILS, { once: true });
  await app.request(actions.fetchProductsRequest(bras));
  await app.until(() => asked() > before);
  await app.request(actions.fetchProductsRequest(bras));
  await untilDetailed(app);

  const { products } = listOf(app);
  release();
  // A request without a status is still unanswered, so this waits for the released one too.
  await app.until(() => app.world.requests(DETAILS).every(({ status }) => status));
  // Loading a further page gives the late details time to do their harm. Only the cards that were
  // there before are compared, as the new page adds others behind them.
  await app.request(actions.fetchMoreProductsRequest(bras));
  expect(listOf(app).products.slice(0, products.length)).toEqual(products);
});

test('a personalised list is paged within its own products', async () => {
  const app = await startApp();
  const scope = { categoryId: 'search' };
  await app.dispatch(actions.initProductCategoryStore());
  await app.request(
    actions.fetchProductsRequest({
      ...scope,
      searchDyProductsData: {
        dySelectorName: 'LINGERIE_TABS',
        categoryFieldValue: 'lingerie/bras',
      },
    }),
  );
  expect(listOf(app).products).not.toHaveLength(0);
  await app.request(actions.fetchMoreProductsRequest(scope));

  const { productCodes } = listOf(app);
  // The second page must be asked for with the product codes that the list has stored. The
  // expected array has one element, so a second request of this kind would fail the check, as
  // would any ordinary search below.
  expect(app.world.requests('POST /products/search/sku?page=1')).toMatchObject([
    { body: productCodes },
  ]);
  expect(app.world.requests(SEARCH)).toHaveLength(0);
});

test('a failed count unticks its option, and a count without a number is not shown', async () => {
  const app = await openBras();
  const { filters } = listOf(app);
  // Compares by content, since the filters may be rebuilt as new objects when the option is
  // unticked.
  const areWhole = () => isDeepEqual(listOf(app).filters, filters);
  await app.dispatch(actions.selectProductsFilterOption(black));
  app.world.fail('HEAD /products/search', { once: true });
  // The route is both held and failed: the hold leaves time to see the ticked option in the
  // filters, and the release then lets the failure through. Without it the change might be over
  // before it is noticed.
  const release = app.world.hold('HEAD /products/search', { once: true });
  await app.dispatch(
    actions.fetchProductsFiltersMetaRequest({ categoryId, selectedFilter: black }),
  );
  await app.until(() => !areWhole());
  release();
  await app.until(areWhole);
  // The filter keeps its key with an empty list, so code that reads the selection has to treat
  // `[]` as nothing chosen.
  expect(listOf(app).selectedFilterOptions).toEqual({ [black.filterId]: [] });

  // The answer succeeds but brings no count, so the button has to fall back on its title without a
  // number.
  app.world.answer('HEAD /products/search', {});
  const { result } = await app
    .onRoute('productsFilters', { ...bras, owner })
    .renderHook('useProductFiltersData', bras);
  await waitFor(() => expect(result.current.buttonTitle).toBe('Show Results'));
});

test('trying again on the filter screen waits for the names of the filters', async () => {
  const app = await openBras({
    // The settings fail from the start, so the list opens without them and the filter screen has
    // to report the error.
    prepare: (world) => world.fail('GET /products/search/settings'),
  });
  const { result } = await app
    .onRoute('productsFilters', { ...bras, owner })
    .renderHook('useProductFiltersData', bras);
  await waitFor(() => expect(result.current.error).not.toBeNull());

  app.world.restore();
  await act(() => result.current.onTryAgainPress());
  // The filters are checked as soon as the loading ends, with no further wait. A loading state
  // that ended before the settings arrived would therefore fail the test.
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.error).toBeNull();
  expect(result.current.filters.length).toBeGreaterThan(2);
});

test('filters that she leaves without applying them do not narrow the next choice', async () => {
  const app = await openBras();
  const { filters } = listOf(app);
  // This hook is rendered for its unmounting: leaving the screen is what has to bring the
  // unnarrowed filters back.
  const screen = await app
    .onRoute('productsFilters', { ...bras, owner })
    .renderHook('useProductFiltersNavigationHeader', bras);
  await app.dispatch(actions.selectProductsFilterOption(black));
  await app.request(actions.fetchProductsFiltersRequest(bras));
  expect(listOf(app).filters).not.toEqual(filters);

  await screen.unmount();
  await app.until(() => isDeepEqual(listOf(app).filters, filters));
});

test('a choice that finds nothing is kept, with the filters to take it back', async () => {
  const app = await openBras();
  const { filters } = listOf(app);
  // The two conditions together match no product, while the choice itself must survive the empty
  // answer.
  const choice = { [black.filterId]: ['Purple'], final_price: ['[lte]10'] };
  await app.dispatch(actions.preselectAppliedProductsFilterOption({ filters: choice }));
  await app.dispatch(actions.initSelectedFilters());
  await app.request(actions.fetchProductsFiltersRequest(bras));
  await app.dispatch(actions.applySelectedFilters());
  await app.request(actions.fetchProductsRequest(bras));
  await app.dispatch(actions.applySelectedFilters());
  // `filters` was read before the choice was made, so the full set has to be there again for the
  // shopper to untick something.
  expect(listOf(app)).toMatchObject({ products: [], filters, appliedFilterOptions: choice });
});

// Runs once with the swatches taken from the search hits and once with those of the separate
// request, as the cards must behave alike.
test.each([true, false])(
  'a colour turns its own card only (swatches from the search: %s)',
  async (isFeatureAlgoliaSwatchesEnabled) => {
    const app = await openBras({
      prepare(world) {
        world.setToggles({ isFeatureAlgoliaSwatchesEnabled });
        // The analytics records stay unavailable throughout, so a colour has to turn without them.
        world.fail('POST /products/list?context=analytics');
      },
    });
    const { result } = await app
      .onRoute('productList', { ...bras, owner })
      .renderHook('usePlpColorSwatchesLogic');
    const [, second, third] = listOf(app).products[0]?.swatches ?? [];
    await act(() => second && result.current.onSwatchPress(0, second));
    await app.until(() => listOf(app).products[0]?.productCode === second?.productCode);

    // Holding the labels keeps the third colour's load unfinished while the list is sorted anew
    // and replaced.
    const release = app.world.hold('POST /products/list?context=amasty-labels');
    await act(() => third && result.current.onSwatchPress(0, third));
    await app.dispatch(
      actions.preselectAppliedProductsFilterOption({
        filters: { sortBy: ['price_asc'] },
      }),
    );
    await app.request(actions.fetchProductsRequest(bras));
    await untilDetailed(app);
    const { products } = listOf(app);
    release();
    await app.until(
      (state) => !selectIsRequestLoading(actions.fetchPlpProductVariationDetailsRequest)(state),
    );
    // Asks for the very same array: the late colour was meant for position 0 of the old list,
    // where the new one may have another card.
    expect(listOf(app).products).toBe(products);
  },
);

test('a colour does not wait for its promotions or labels, and asks again only for those that it lacks', async () => {
  const PROMOTIONS = 'POST /products/list?context=products-promotions';
  // Some answers are held for long below, so the wait for them is made short. The object is shared
  // with the code under test, hence the assignment at the end.
  patience.ms = 200;
  const app = await startApp({
    prepare: (world) => void world.hold('POST /products/list?context=amasty-labels'),
  });
  const release = app.world.hold(PROMOTIONS);
  await app.dispatch(actions.initProductCategoryStore());
  await app.request(actions.fetchProductsRequest(bras));
  await untilDetailed(app);
  const { result } = await app
    .onRoute('productList', { ...bras, owner })
    .renderHook('usePlpColorSwatchesLogic');
  // A card that already has chips is needed: its labels are never released, so the check below
  // shows that missing labels do not wipe out the chips.
  const place = listOf(app).products.findIndex(({ chipsTags }) => chipsTags.length > 0);
  const card = () => listOf(app).products[place];
  const second = card()?.swatches?.[1];
  await act(() => second && result.current.onSwatchPress(place, second));
  await app.until(() => card()?.currentProductCode === second?.productCode);
  expect(card()?.chipsTags).not.toEqual([]);

  const press = async (swatch = second) => {
    await act(() => swatch && result.current.onSwatchPress(place, swatch));
    await app.until(() => card()?.currentProductCode === swatch?.productCode);
  };
  release();
  // From here promotions are answered. The first and the second colour each ask once, the second
  // because its earlier request was not answered in time; pressing both again asks nothing, which
  // gives `asked + 2`.
  const asked = app.world.requests(PROMOTIONS).length;
  const [first] = card()?.swatches ?? [];
  await press(first);
  await press(second);
  expect(card()?.promotions).not.toEqual([]);
  await press(first);
  await press(second);
  expect(app.world.requests(PROMOTIONS)).toHaveLength(asked + 2);
  patience.ms = 3000;
});

test('a card shows the colour pressed last, whichever answer comes last', async () => {
  const app = await openBras();
  const { result } = await app
    .onRoute('productList', { ...bras, owner })
    .renderHook('usePlpColorSwatchesLogic');
  const [, second, third] = listOf(app).products[0]?.swatches ?? [];
  // The hold catches only the labels of the colour pressed first, so the answer for the third
  // colour overtakes it.
  const release = app.world.hold('POST /products/list?context=amasty-labels', { once: true });
  await act(() => second && result.current.onSwatchPress(0, second));
  await act(() => third && result.current.onSwatchPress(0, third));
  const isShown = () => listOf(app).products[0]?.currentProductCode === third?.productCode;
  await app.until(isShown);
  release();
  await app.until(
    (state) => !selectIsRequestLoading(actions.fetchPlpProductVariationDetailsRequest)(state),
  );
  expect(isShown()).toBe(true);
});

test('trying again repeats a failed first page, though the old list has more', async () => {
  const app = await startApp();
  // No request is dispatched for the first page, because rendering the hook starts the load
  // itself.
  const { result } = await app
    .onRoute('productList', { ...bras, owner })
    .renderHook('useProductListData', { filterAndCategoryOptions: [] });
  await untilDetailed(app);
  await applyBlack(app);
  // The narrowed first page fails while the old list, which has more pages, is still in the state.
  // Trying again could thus be mistaken for loading more.
  app.world.fail(SEARCH, { status: 500, once: true });
  await app.dispatch(actions.fetchProductsRequest(bras));
  await waitFor(() => expect(result.current.error).not.toBeNull());

  await act(() => result.current.onTryAgainPress());
  await waitFor(() => expect(result.current.isInitialLoading).toBe(false));
  expect(result.current.products).toHaveLength(result.current.productsCount);
  // No second page may have been requested; what is repeated is the failed first one.
  expect(app.world.requests(`${SEARCH}?page=1`)).toHaveLength(0);
});
