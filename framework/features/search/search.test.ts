/*
 * Tests the search state, its sagas and its hooks against an app started with a simulated network,
 * without drawing a screen. Most tests dispatch or request an action and read the result through
 * selectors. A request that is held or made to fail stands for a slow or broken network.
 */
import { act, waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { setLanguage } from '@framework/core/user/actions';
import { fetchShopCategoriesRequest } from '@framework/features/catalogue/model/actions';
import { restartApp, startApp } from '@test/app';

import * as actions from './model/actions';
import { createSearchQueryItem } from './model/queries';
import * as selectors from './model/selectors';

const SUGGESTED = 'GET /products/search/suggested';
/**
 * Suggestions are kept by reducer id, so the tests request and read them with this same one.
 */
const screen = { reducerId: 'search' };

// The stored searches are plain strings, which must come back as items. Adding 'bra' again moves
// it to the front, the blank query is ignored, and 'bra' with a category counts as another search.
// Of the three that survive the restart, the one with a category goes when the language changes.
it('keeps recent searches newest first and without repeats, and their categories in one language', async () => {
  const app = await startApp({ stored: { search: { recentSearches: ['lace', 'bra'] } } });

  await app.dispatch(actions.addRecentSearch(createSearchQueryItem('bra')));
  await app.dispatch(actions.addRecentSearch(createSearchQueryItem('  ')));
  await app.dispatch(actions.addRecentSearch(createSearchQueryItem('bra', 'Lingerie > Bras')));

  const restarted = await restartApp(app);
  // A function, so that it reads the state anew after the language change.
  const ids = () => restarted.select(selectors.selectRecentSearches).map(({ id }) => id);
  expect(ids()).toEqual(['bra_Lingerie > Bras', 'bra', 'lace']);

  await restarted.dispatch(setLanguage('ar'));
  expect(ids()).toEqual(['bra', 'lace']);
});

it("offers a suggestion's categories, from either level and without the excluded ones", async () => {
  const app = await startApp();
  await app.request(fetchShopCategoriesRequest());
  const categoriesFor = async (text: string) => {
    await app.request(actions.fetchSuggestedResultsRequest(text, screen));
    return app
      .select((state) =>
        selectors.selectExcludedCategoriesSuggestedResults(state, screen.reducerId),
      )
      .map((row) => row.l1Categories);
  };

  const [first, second] = await categoriesFor('bra');
  expect(first?.[0]).toEqual({
    category: 'Bras',
    originalCategory: 'Lingerie > Bras',
    superCategoryImageURL: expect.stringContaining('/categories/en/10'),
  });
  expect(second?.[0]?.category).toBe('Bras');
  // One suggestion comes back, and its categories are an empty list rather than a missing one.
  expect(await categoriesFor('tote')).toEqual([[]]);
});

it('suggests queries in plain text', async () => {
  const app = await startApp();
  // Covers an HTML entity and a query that arrives as a number; both must end as plain strings.
  const items = [{ query: 'cami &amp; shorts', fieldCategoryNameLvl0: 'Sleep' }, { query: 501 }];
  // One answer serves both requests below, as trending searches come from the same endpoint as
  // suggestions.
  app.world.answer(SUGGESTED, { items });
  await app.request(actions.fetchSuggestedResultsRequest('cami', screen));
  await app.request(actions.fetchTrendingSearchesRequest());
  expect(app.select(selectors.selectTrendingSearches)).toEqual(['cami & shorts', '501']);
  expect(
    app.select((state) => selectors.selectSuggestedResults(state, screen.reducerId)),
  ).toMatchObject([{ query: 'cami & shorts', facets: ['Sleep'] }, { query: '501' }]);
});

it('drops the late answer to an earlier text or another screen’s, and asks nothing for blanks', async () => {
  const app = await startApp();
  // Holds just the first request, so the answer for 'b' can be released after the one for 'oud'.
  const release = app.world.hold(SUGGESTED, { once: true });

  await app.dispatch(actions.fetchSuggestedResultsRequest('b', screen));
  await waitFor(() => expect(app.world.requests(SUGGESTED)).toHaveLength(1));
  await app.request(actions.fetchSuggestedResultsRequest('oud', screen));
  release();
  // Without this wait the check below could pass simply because the late answer had not arrived
  // yet.
  await waitFor(() => expect(app.world.requests(SUGGESTED)[0]?.status).toBe(200));
  const suggested = () =>
    app.select((state) => selectors.selectSuggestedResults(state, screen.reducerId));
  expect(suggested()).toMatchObject([{ query: 'oud' }]);

  await app.request(actions.fetchSuggestedResultsRequest('bra', { reducerId: 'other tab' }));
  expect(suggested()).toMatchObject([{ query: 'oud' }]);

  await app.request(actions.fetchSuggestedResultsRequest('  ', screen));
  expect(suggested()).toEqual([]);
  // The three are 'b', 'oud' and 'bra'; the blank text has added none.
  expect(app.world.requests(SUGGESTED)).toHaveLength(3);
});

it('covers a page for a moment only while the trending searches stay silent', async () => {
  const app = await startApp();
  // Never released, so loading can end here only by running out of patience.
  app.world.hold(SUGGESTED);
  patience.ms = 20;
  const { result } = await app.renderHook('useTrendingSearches');
  expect(result.current.areTrendingSearchesLoading).toBe(true);
  await waitFor(() => expect(result.current.areTrendingSearchesLoading).toBe(false));
  // The object is shared with the code under test, so the short wait must not stay in force for
  // later tests.
  patience.ms = 3000;
});

it("shows its own search's error, and not another screen's", async () => {
  const app = await startApp();
  const { result } = await app.onRoute('productSearch').renderHook('useProductSearchScreenLogic');
  app.world.fail(SUGGESTED);

  // This search does not come from the hook, so its failure must leave the hook's error empty. The
  // catch swallows the expected rejection, which would otherwise fail the test.
  await app.request(actions.fetchSearchResultsRequest({ searchQuery: 'lace' })).catch(() => {});
  expect(result.current.errorTexts).toBeNull();

  // The same failure, but now of a search submitted through the hook, which has to show it.
  await act(() => result.current.onSearchSubmit(createSearchQueryItem('bra')));
  await waitFor(() => expect(result.current.errorTexts).not.toBeNull());
});
