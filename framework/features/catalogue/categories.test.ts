/*
 * Checks how the shop's categories and their pages load, fail, refresh and are shown, from the
 * stored tree through the hooks to the rendered tabs. Some tests start the app without a screen
 * and read state or hook results, others render it and press what a shopper would. The world plays
 * the backend: a test fails, holds or answers a route, and calls the function that fail or hold
 * returned to end the trouble. Order matters throughout, since many checks look at the moment
 * while a request is still held.
 */
import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import type { RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import {
  selectConfigurablePageDataBlocks,
  selectConfigurablePageDataLoading,
  selectConfigurablePageError,
  selectIsAllConfigurablePagesLoaded,
  selectIsConfigurablePageExist,
} from '@framework/features/content/model/selectors';
import { validateMyFitSizeRequest } from '@framework/features/my-fit/model/actions';
import { injectNetworkService } from '@framework/services/inject';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { World } from '@sandbox/world/World.ts';
import { renderApp, startApp } from '@test/app';
import { device } from '@test/kits';
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as actions from './model/actions';
import * as selectors from './model/selectors';

// Also undoes jest.replaceProperty on patience.ms, a shared object whose shortened wait would
// otherwise leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * An id is the path of titles joined by " > ", so this one is at level 3 and its children are at
 * level 4. The backend knows the same category as 111.
 */
const PUSH_UP = 'Lingerie > Bras > Push-Up';

/**
 * Layouts and the content of pages both travel over this route, so tests that hold only some of
 * the requests look into the body.
 */
const CHOOSE = 'POST /customer/dy/choose';

/** The layout of one department's page comes first, and those of the others follow. */
function holdOtherPages(world: World) {
  // Starts anew with each call of the helper and counts only layout requests, because && skips the
  // increment for others. layouts++ gives the old value: the first layout compares 0 > 0 and
  // passes, the second compares 1 > 0 and is held.
  let layouts = 0;
  return world.hold(CHOOSE, {
    when: ({ body }) => JSON.stringify(body).includes('"CATEGORIES_PAGE_LAYOUT"') && layouts++ > 0,
  });
}

/**
 * Waits until the tree has loaded, so tests can read it at once. find looks into the current state
 * on each call and therefore also sees later changes.
 */
async function withTree(options?: Parameters<typeof startApp>[0]) {
  const app = await startApp(options);
  await app.request(actions.fetchShopCategoriesRequest());
  const find = (id: string) => app.select((state) => selectors.selectShopCategoryById(state, id));
  return { app, find };
}

it('moves the children of hidden categories up a level', async () => {
  const { find } = await withTree();

  expect(find('Lingerie > Edits')).toBeUndefined();
  // With Edits gone, Bridal hangs directly on Lingerie at level 2, while its analytics name keeps
  // the full path through Edits.
  expect(find('Lingerie > Bridal')).toMatchObject({
    level: 2,
    parentCategoryId: 'Lingerie',
    analyticsMetadata: { categoryName: 'Lingerie > Edits > Bridal' },
  });
  // Its parent was at the top, so New In becomes a department itself: level 1 and no parent,
  // although its id still begins with Collections.
  expect(find('Collections > New In')).toMatchObject({ level: 1, parentCategoryId: undefined });
  expect(find('Accessories > Bags')?.hasSubCategories).toBe(false);
});

it.each(['en', 'ar'] as const)(
  'names categories as the product search knows them (%s)',
  async (language) => {
    const { app } = await withTree({ language });
    const empty = [];
    for (const { id, numericId } of app.select(selectors.selectShopCategories)) {
      // Searches with the id exactly as the tree holds it, in Arabic too. An id that the search
      // did not know would find nothing and add its number to the list, which is compared as a
      // whole.
      const list = await injectNetworkService().getProductsList(id, {}, 0, 'plp');
      if (list.totalResults === 0) empty.push(numericId);
    }
    // Diffusers has no products, and the others lead to pages in place of lists.
    expect(empty).toEqual(['432', '53', '54', '80', '90']);
  },
);

it('fetches deeper children once, and again after a failure, and keeps them', async () => {
  const { app, find } = await withTree();
  const request = actions.fetchShopSubCategoriesRequest({ categoryId: PUSH_UP });

  // With once, only the first request fails. The retry succeeds and the third ask must be met from
  // what is stored, which makes two requests in all.
  app.world.fail('GET /categories/111', { once: true });
  await expect(app.request(request)).rejects.toMatchObject({ status: 500 });
  await app.request(request);
  await app.dispatch(request);

  // A product list that offers these categories may be open while the shop tab loads the tree.
  await app.request(actions.fetchShopCategoriesRequest());
  // A fresh tree must be merged with the deeper children and not replace them, so both the
  // parent's list and the child's own entry are checked.
  expect(find(PUSH_UP)?.childCategoryIds).toContain(`${PUSH_UP} > Lace`);
  expect(find(`${PUSH_UP} > Lace`)).toMatchObject({ level: 4, parentCategoryId: PUSH_UP });
  expect(app.world.requests('GET /categories/111')).toHaveLength(2);
});

it('fills each list with its deeper categories, also when another opens meanwhile', async () => {
  const { app, find } = await withTree();
  // Keeps the answer for Push-Up back until Balconette's has arrived. If a newer request cancelled
  // the older one, Lace would never appear and the last wait would run out.
  const release = app.world.hold('GET /categories/111');
  await app.dispatch(actions.fetchShopSubCategoriesRequest({ categoryId: PUSH_UP }));
  await app.request(
    actions.fetchShopSubCategoriesRequest({ categoryId: 'Lingerie > Bras > Balconette' }),
  );
  release();
  await app.until(() => find(`${PUSH_UP} > Lace`));
});

it('leaves the home page as it is when the shop tab cannot load the departments again', async () => {
  const { app } = await withTree();
  const { result } = await app.renderHook('useConfigurationPageSuperCategoriesData');
  app.world.fail('GET /categories', { once: true });
  // The caller learns of the failure through the rejection, while home, which already has its
  // departments, must show no error.
  await expect(app.request(actions.fetchShopCategoriesRequest())).rejects.toBeDefined();
  expect(result.current.errorTexts).toBeNull();

  // The same for a reload that hangs: dispatch does not wait for the answer, so the flag is read
  // while the request is still open.
  app.world.hold('GET /categories');
  await app.dispatch(actions.fetchShopCategoriesRequest());
  expect(result.current.loading).toBe(false);
});

it("names home's tabs in plain text", async () => {
  // The title arrives with an HTML entity. React Native text would show it letter for letter, so
  // it has to be decoded before it becomes a label.
  const app = await startApp({
    prepare: (world) => world.answer('GET /categories', [{ id: '1', title: 'Home &amp; Living' }]),
  });
  await app.until(selectors.selectIsShopCategoriesLoaded);
  const { result } = await app.renderHook('useConfigurationPageSuperCategoriesData');
  expect(result.current.tabLabels).toEqual(['Home & Living']);
});

// The two words are also names of the world's methods, and as const keeps them as literal types so
// that they can index it below.
it.each(['fail', 'hold'] as const)(
  "shows home's departments in the shop tab when they do not load again (%s)",
  async (trouble) => {
    const app = await renderApp();
    await app.until(selectors.selectIsShopCategoriesLoaded);
    const mend = app.world[trouble]('GET /categories');
    // A held request never answers, so the wait is cut to 20 ms for the tab to turn to the
    // departments that home has loaded.
    jest.replaceProperty(patience, 'ms', 20);
    await act(() => navigationService.navigate('productCategories'));

    expect(await screen.findByRole('tab', { name: 'Lingerie' })).toBeTruthy();

    mend();
    // Brings back the normal wait before the second visit. The tab is then looked up with
    // getByRole, which does not wait, so the departments must be there at once and not after the
    // patience has run out.
    jest.restoreAllMocks();
    const release = app.world.hold('GET /categories');
    await act(() => navigationService.navigate('home'));
    await act(() => navigationService.navigate('productCategories'));
    expect(screen.getByRole('tab', { name: 'Lingerie' })).toBeTruthy();
    release();
    // The reload that was held must still go on to fetch the pages of the sections.
    await app.until((state) => selectIsConfigurablePageExist(state, 'lingerie/bras'));
  },
);

it.each(['GET /categories', CHOOSE] as const)(
  'offers to load a department without categories again after “%s” has failed',
  async (route) => {
    const app = await renderApp();
    await app.until(selectors.selectIsShopCategoriesLoaded);
    // Set only after home has its departments, so the failure hits the shop tab's own loading and
    // not the start of the app.
    const mend = app.world.fail(route);
    await act(() => navigationService.navigate('productCategories'));
    await fireEvent.press(await screen.findByRole('tab', { name: 'eGift' }));
    expect(await screen.findByText('Try Again')).toBeTruthy();
    await fireEvent.press(screen.getByRole('tab', { name: 'Lingerie' }));
    // Lingerie has categories to show, so the failure that eGift reports must not cover them.
    expect(screen.queryByText('Try Again')).toBeNull();

    mend();
    // Ending the failure does not clear the error by itself: the button is still there on return,
    // and pressing it is what loads the page.
    await fireEvent.press(screen.getByRole('tab', { name: 'eGift' }));
    await fireEvent.press(screen.getByText('Try Again'));
    expect(await screen.findByText('Buy eGift card')).toBeTruthy();
  },
);

it('shows the categories of a department whose banners stay silent', async () => {
  const app = await renderApp();
  await app.until(selectors.selectIsShopCategoriesLoaded);
  // Requests that mention PAGE_LAYOUT pass and the others are held, so the page's structure is
  // known but its content stays away.
  app.world.hold(CHOOSE, {
    when: ({ body }) => !JSON.stringify(body).includes('PAGE_LAYOUT'),
  });
  jest.replaceProperty(patience, 'ms', 20);
  await act(() => navigationService.navigate('productCategories'));
  // Makes sure that the page's data is really being waited for; otherwise the check below could
  // pass without a silent banner.
  await app.until(selectConfigurablePageDataLoading('lingerie/bras'));

  expect(await screen.findByText('Balconette', {}, { timeout: 10_000 })).toBeTruthy();
  // A refresh that hangs must not take away what is on screen, hence getByText, which looks at
  // once.
  app.world.hold('GET /categories');
  await app.dispatch(actions.refreshShopCategoriesRequest());
  expect(screen.getByText('Balconette')).toBeTruthy();
});

it('leaves the categories in their places when their page comes late, until she is back', async () => {
  const app = await renderApp();
  await app.until(selectors.selectIsShopCategoriesLoaded);
  // Holds just the requests whose body mentions COVER_, to be let go after the categories have
  // appeared.
  const release = app.world.hold(CHOOSE, {
    when: ({ body }) => JSON.stringify(body).includes('COVER_'),
  });
  jest.replaceProperty(patience, 'ms', 20);
  await act(() => navigationService.navigate('productCategories'));
  // From here on the categories are in view, so content that arrives later must not push them
  // down.
  await screen.findByText('Balconette');

  release();
  const selectBlocks = (state: RootState) =>
    selectConfigurablePageDataBlocks(state, 'lingerie/bras');
  await app.until((state) => selectBlocks(state).length > 0);
  // The navigator can keep other screens mounted behind the current one, and their banners would
  // be counted without this option.
  const inFront = { includeHiddenElements: false };
  expect(await screen.findByText('Best sellers', inFront)).toBeTruthy();
  const countBanners = () => screen.queryAllByTestId(/_imageBanner$/, inFront).length;
  // The blocks are in the state by now, yet no banner is shown. Only leaving for home and
  // returning raises the count from 0 to 1.
  expect(countBanners()).toBe(0);
  await act(() => navigationService.navigate('home'));
  await act(() => navigationService.navigate('productCategories'));
  expect(countBanners()).toBe(1);
});

it('waits for the page of a department that has nothing else to show, also after a failure', async () => {
  const app = await startApp();
  const mend = app.world.fail(CHOOSE);
  const { result } = await app
    .onRoute('productCategories', {})
    .renderHook('useProductCategoriesData');
  // Found by its path, because the position of a department depends on the data.
  const eGift = result.current.rootShopCategories.findIndex(({ url_path }) => url_path === 'egift');
  await act(() => result.current.handleRootCategoryTabIndexChange(eGift));
  await waitFor(() => expect(result.current.departmentError).not.toBeNull());

  mend();
  // Lets one layout through and holds the rest, so the departments finish loading while eGift's
  // page is still to come.
  const release = holdOtherPages(app.world);
  await act(() => result.current.updateCategoriesList());
  // With the departments' request over, the loading flag can only stand for the page itself. The
  // earlier error must be gone too, or it would show in place of the loader.
  await app.until((state) => !selectIsRequestLoading(actions.fetchShopCategoriesRequest)(state));
  expect(result.current).toMatchObject({ isCurrentPageLoading: true, departmentError: null });

  release();
  await waitFor(() => expect(result.current.isCurrentPageLoading).toBe(false));
  expect(result.current.pagesBlocks).not.toEqual([]);
});

it('covers the categories of a department from the start, but briefly, while its page is to come', async () => {
  const app = await startApp();
  // Set before the hook is rendered, so the first department gets its page and the one chosen
  // later does not.
  holdOtherPages(app.world);
  const { result } = await app
    .onRoute('productCategories', {})
    .renderHook('useProductCategoriesData');
  await app.until((state) => !selectIsRequestLoading(actions.fetchShopCategoriesRequest)(state));
  await waitFor(() => expect(result.current.isCurrentPageLoading).toBe(false));

  // Long enough to catch the cover right after the change of tab, and short enough for waitFor to
  // see it lifted, although the held page never arrives.
  jest.replaceProperty(patience, 'ms', 200);
  await act(() => result.current.handleRootCategoryTabIndexChange(3));
  expect(result.current.isCurrentPageLoading).toBe(true);
  await waitFor(() => expect(result.current.isCurrentPageLoading).toBe(false));
});

it('leaves the categories that she sees in view while their page is read again after a failure', async () => {
  const app = await startApp();
  const mend = app.world.fail(CHOOSE);
  const { result } = await app
    .onRoute('productCategories', {})
    .renderHook('useProductCategoriesData');
  const hasFailed = (state: RootState) => selectConfigurablePageError(state, 'lingerie/bras');
  await app.until(hasFailed);
  // Waits until the other pages have settled as well, so that no request from the first round is
  // still under way when the refresh starts.
  await app.until(selectIsAllConfigurablePagesLoaded);

  mend();
  // Held after the failure has ended, so the new read neither fails nor finishes.
  app.world.hold(CHOOSE);
  await act(() => result.current.refreshCategoriesList());
  // The error being cleared shows that the second read has begun. The categories were already
  // visible at that point, so the page must not count as loading.
  await app.until((state) => !hasFailed(state));
  expect(result.current.isCurrentPageLoading).toBe(false);
});

it("loads a department's own page for a section that has none", async () => {
  // Bras has no url_path while its department has one, so the page that must load is the
  // department's, lingerie.
  const children = [{ id: '11', title: 'Bras' }];
  const app = await startApp({
    prepare: (world) =>
      world.answer('GET /categories', [
        { id: '1', title: 'Lingerie', url_path: 'lingerie', children },
      ]),
  });
  await app.request(actions.fetchShopCategoriesRequest());
  await app.until((state) => selectIsConfigurablePageExist(state, 'lingerie'));
});

it('shows the categories of a section whose own page cannot load', async () => {
  const app = await renderApp({
    prepare: (world) => world.setToggles({ isCategoryPageFeatureEnabled: true }),
  });
  await app.until(selectors.selectIsShopCategoriesLoaded);
  const bras = (state: RootState) => selectors.selectShopCategoryById(state, 'Lingerie > Bras');
  const parentCategory = app.select(bras);
  // Cuts off every route only after the tree is in the state, so the section's page fails while
  // its categories can still be shown.
  app.world.drop('* *');
  await act(() => navigationService.navigate('productSubcategories', { parentCategory }));
  await app.until((state) => selectConfigurablePageError(state, parentCategory?.url_path ?? ''));

  expect(await screen.findByText('Balconette')).toBeTruthy();
});

it('waits for no page above the categories of one that has no path', async () => {
  const { app } = await withTree();
  const bras = app.select((state) => selectors.selectShopCategoryById(state, 'Lingerie > Bras'));
  // Narrows the type for the spread below and stops with a clear message if the demo data no
  // longer has this category.
  if (!bras) throw new Error('The shop has no bras');
  const { result } = await app
    .onRoute('productSubcategories')
    .renderHook('useProductSubCategoriesDynamicBlocksData', { ...bras, url_path: '' });
  // Without a path there is no page to ask for, so loading must be off once this has run, or the
  // categories would stay covered.
  await act(() => result.current.loadBlocks());
  expect(result.current.isLoading).toBe(false);
});

// Both requests make the departments load, one directly and the other on behalf of another
// feature. Home has to fetch its pages either way, although its own attempt failed.
it.each([
  ['Shop', actions.fetchShopCategoriesRequest()],
  ['My Fit', validateMyFitSizeRequest()],
])('brings home its pages with the departments that %s had to load', async (_, request) => {
  const app = await startApp({
    prepare: (world) => void world.fail('GET /categories', { once: true }),
  });
  // The failure is for home's own request, which a slow machine sends late.
  await app.until(() => app.world.requests('GET /categories').length > 0);
  await app.request(request);
  await app.until((state) => selectIsConfigurablePageExist(state, 'home-lingerie'));
});

it('brings the shop tab its pages although home was first to load the departments again', async () => {
  // Begins as an empty function because the real one is assigned inside the prepare callback,
  // where the compiler cannot follow the assignment.
  let mend = () => {};
  const app = await renderApp({
    prepare: (world) => void (mend = world.fail('GET /categories')),
  });
  const inFront = { includeHiddenElements: false };
  await screen.findByText('Try Again', inFront);
  await act(() => navigationService.navigate('productCategories'));
  // Lets the shop tab's own attempt end before going home, so the later success comes from home's
  // retry alone.
  await app.until((state) => !selectIsRequestLoading(actions.fetchShopCategoriesRequest)(state));
  await act(() => navigationService.navigate('home'));

  mend();
  await fireEvent.press(await screen.findByText('Try Again', inFront));
  await app.until(selectors.selectIsShopCategoriesLoaded);
  await act(() => navigationService.navigate('productCategories'));
  // The tab had already been opened when the departments came, so its pages must be requested on
  // the return to it.
  await app.until((state) => selectIsConfigurablePageExist(state, 'lingerie/bras'));
});

it('starts at the first section of a department that the home page chose', async () => {
  const { app } = await withTree();
  // Leaves a section index behind from the earlier department. If changing the department kept
  // that 4, the menu could be looked up at a place that the new one does not have.
  await app.dispatch(actions.changeSelectedL2CategoryIndex(4));
  await app.dispatch(actions.changeSelectedRootCategoryIndex(3));
  expect(app.select(selectors.selectDepartmentMenu)).not.toEqual([]);
});

it('returns to the first department when the one that she is in has closed', async () => {
  const { app } = await withTree();
  // The last department is chosen so that its index lies beyond the end once only Sleepwear is
  // left.
  const last = app.select(selectors.selectRootShopCategories).length - 1;
  await app.dispatch(actions.changeSelectedRootCategoryIndex(last));
  await app.dispatch(actions.changeSelectedL2CategoryIndex(1));
  // The prefix keeps Sleepwear together with its sections, since their ids begin with the
  // department's.
  const stillOpen = app
    .select(selectors.selectShopCategories)
    .filter(({ id }) => id.startsWith('Sleepwear'));

  await app.dispatch(actions.setShopCategories(stillOpen));
  expect(app.select(selectors.selectSelectedRootCategory)?.id).toBe('Sleepwear');
  expect(app.select(selectors.selectSelectedL2Category)?.id).toBe('Sleepwear > Pyjamas');
});

it('keeps the tree and the load error untouched when a refresh fails', async () => {
  const { app, find } = await withTree();
  app.world.fail('GET /categories');

  await expect(app.request(actions.refreshShopCategoriesRequest())).rejects.toBeDefined();

  expect(find('Lingerie')).toBeDefined();
  // The caller gets the rejection, but the error slot of the ordinary load must stay empty,
  // because the tree it would speak for is still there.
  expect(app.select((state) => state.error.FETCH_SHOP_CATEGORIES?.default?.error)).toBeFalsy();
});

it.each([
  ['neither categories nor a page', 'Lingerie', 'Bridal'],
  ['a page without blocks of its own', 'Accessories', 'Gift Guide'],
])('offers a section that has %s', async (_, department, section) => {
  const { app } = await withTree({
    prepare: (world) => world.setToggles({ isFeatureL2CategoriesCarouselEnabled: true }),
  });
  const { result } = await app
    .onRoute('productCategories', {})
    .renderHook('useProductCategoriesData');
  const indexOf = (name: string, categories: { title: string }[]) =>
    categories.findIndex(({ title }) => title === name);
  const { rootShopCategories } = result.current;
  await app.dispatch(
    actions.changeSelectedRootCategoryIndex(indexOf(department, rootShopCategories)),
  );
  // Read only after the department has changed, as the sections in result.current belong to the
  // department chosen at that moment.
  const { l2Categories } = result.current;
  await app.dispatch(actions.changeSelectedL2CategoryIndex(indexOf(section, l2Categories)));
  await waitFor(() => expect(result.current.isCurrentPageLoading).toBe(false));
  // The section has nothing below it to list, so it stands as its own single entry. Matching
  // against an array also fixes its length at one.
  expect(result.current.categoriesListForSelectedDepartment).toMatchObject([{ title: section }]);
});

it("follows a link's department once, starting at its first section", async () => {
  const { app } = await withTree();
  // A section index left from before, so that the 0 expected below proves a reset.
  await app.dispatch(actions.changeSelectedL2CategoryIndex(4));

  // The link writes the id in capitals and still has to find the department, so case must not
  // count.
  const { result } = await app
    .onRoute('productCategories', { rootCategoryId: 'BEAUTY' })
    .renderHook('useProductCategoriesData');
  expect(result.current).toMatchObject({
    selectedRootCategoryIndex: 3,
    selectedL2CategoryIndex: 0,
  });

  // The route keeps the link's id after she has moved on. Applying it a second time must leave her
  // on tab 1 and not pull her back to 3.
  await act(() => result.current.handleRootCategoryTabIndexChange(1));
  await act(() => result.current.setRootCategoryIdToPreselected());
  expect(result.current.selectedRootCategoryIndex).toBe(1);
});

it('knows categories by their ids and titles as text, which may come as numbers', async () => {
  const { find } = await withTree({
    // Both values are numbers here. The id is built from the title and looked up as text, so 2027
    // has to become '2027' before find can match it.
    prepare: (world) => world.answer('GET /categories', [{ id: 10, title: 2027 }]),
  });
  expect(find('2027')).toMatchObject({ numericId: '10', title: '2027' });
});

it("finds a link's department whose name has signs", async () => {
  const departments = [
    { id: '1', title: 'Lingerie' },
    { id: '2', title: 'Home &amp; Living' },
  ];
  const { app } = await withTree({
    prepare: (world) => world.answer('GET /categories', departments),
  });
  // The name in the link is plain and in lower case, while the response has an entity and
  // capitals. They meet only after decoding and without regard to case, which selects index 1.
  const { result } = await app
    .onRoute('productCategories', { rootCategoryId: 'home & living' })
    .renderHook('useProductCategoriesData');
  expect(result.current.selectedRootCategoryIndex).toBe(1);
});

it('takes an address with "link" for the linking action in the eGift department only', async () => {
  const { app } = await withTree({ customer: demoSignIns.member.email });
  const { result } = await app
    .onRoute('productCategories', {})
    .renderHook('useProductCategoriesData');
  // Compared with a count taken beforehand, so lookups made while the app started for this member
  // do not disturb the check.
  const lookups = () => app.world.requests('GET /customer/egift').length;
  const before = lookups();

  // An address that a web view has already opened needs no lookup, so only the next one may show
  // up among the requests.
  await act(() => result.current.handleDeeplink('/opened-already', { isWebViewBasedBanner: true }));
  // The letters of "link" occur inside "slinky", but outside the eGift department the address must
  // take the ordinary way.
  await act(() => result.current.handleDeeplink('/slinky-slips'));
  await waitFor(() =>
    expect(app.world.requests('GET /deeplink')).toMatchObject([
      { query: { url: expect.stringContaining('slinky-slips') } },
    ]),
  );
  expect(lookups()).toBe(before);

  const eGift = result.current.rootShopCategories.findIndex(({ url_path }) => url_path === 'egift');
  await act(() => result.current.handleRootCategoryTabIndexChange(eGift));
  await waitFor(() => expect(result.current.pagesBlocks).not.toEqual([]));
  // Held so that the loading flag stays on long enough to be read.
  app.world.hold('GET /customer/egift');
  await act(() => result.current.handleDeeplink('/egift-card/link'));
  expect(result.current.eGiftLinkingProps.isLinkedEGiftCardLoading).toBe(true);
});

it('asks a guest to sign in when she links a card from the eGift department', async () => {
  await renderApp();
  await act(() => navigationService.navigate('productCategories'));
  await fireEvent.press(await screen.findByRole('tab', { name: 'eGift' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Link to account' }));
  // No customer was given at the start, so she is a guest and the card cannot be linked yet; the
  // press has to end at the sign-in screen.
  await waitFor(() =>
    expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('signIn'),
  );
});

it('adds to the bag from the carousels of a department, a category and a list', async () => {
  const app = await renderApp();
  await app.until(selectors.selectIsShopCategoriesLoaded);
  // Serves three screens in turn. Those opened earlier can stay mounted behind, so hidden elements
  // are left out, or the first match might be a button of the screen before.
  const addFirst = async () => {
    const [button] = await screen.findAllByTestId(/recommendationsCarousel.*addToBagButton$/i, {
      includeHiddenElements: false,
    });
    // findAllByTestId rejects when nothing matches, so this check is there for the type and does
    // not hide a missing button.
    if (button) await fireEvent.press(button);
    await screen.findByText('View bag', { includeHiddenElements: false });
  };

  await act(() => navigationService.navigate('productCategories', { rootCategoryId: 'Beauty' }));
  await addFirst();
  const parentCategory = app.select((state) =>
    selectors.selectShopCategoryById(state, 'Beauty > Fragrance'),
  );
  await act(() => navigationService.navigate('productSubcategories', { parentCategory }));
  await addFirst();
  const list = { categoryId: 'Beauty > Home > Candles', categoryTitle: 'Candles' };
  await act(() => navigationService.navigate('productList', list));
  await addFirst();
  // One request for each of the three screens, which also shows that no press was lost or sent
  // twice.
  expect(app.world.requests('POST /cart/items')).toHaveLength(3);
});

it('leads back from a list to the categories that it was chosen from, above another list', async () => {
  const app = await renderApp();
  await app.until(selectors.selectIsShopCategoriesLoaded);
  const parentCategory = app.select((state) =>
    selectors.selectShopCategoryById(state, 'Accessories'),
  );
  const inFront = () => navigationService.getCurrentRouteData().currentRouteKey;
  // Puts a list at the bottom of the stack, so that the press on Bags has to open a second one
  // above the categories. Going back to the first list instead would lose the categories that she
  // came from.
  await act(() => navigationService.navigate('productList', { categoryId: 'Beauty' }));
  await act(() => navigationService.navigate('productSubcategories', { parentCategory }));
  await fireEvent.press(await screen.findByText('Bags', { includeHiddenElements: false }));
  await waitFor(() => expect(inFront()).toBe('productList'));

  await act(() => navigationService.dispatch(CommonActions.goBack()));
  expect(inFront()).toBe('productSubcategories');
});

it("opens the shop's own site for a category that leads there", async () => {
  const { app, find } = await withTree();
  const { result } = await app.renderHook('useProductCategoriesPress');
  const guide = find('Accessories > Gift Guide');
  // If the category were missing, nothing would be pressed and the comparison below would fail on
  // an empty list.
  await act(() => guide && result.current.onProductCategoryPress(guide));
  expect(device.sent.openedUrls).toEqual(['https://www.halvenor.example/en/gift-guide']);
});

it('can still be pulled to refresh after some page was not found', async () => {
  const { app } = await withTree();
  const { result } = await app
    .onRoute('productCategories', {})
    .renderHook('useProductCategoriesData');
  await app.until((state) => !selectIsRequestLoading(actions.fetchShopCategoriesRequest)(state));
  // Asks for a page that the shop does not have. The wait after it ends only if a page that was
  // not found counts as finished too.
  await app.request(
    fetchConfigurablePageStructureRequest({
      url: 'gone',
      dyRecommendationsFetchType: '',
      isAdvancedPage: true,
    }),
  );
  await app.until(selectIsAllConfigurablePagesLoaded);

  // Keeps the refresh open so that its indicator can be seen. The flag must come on although one
  // page was not found before.
  app.world.hold('GET /categories');
  await act(() => result.current.refreshCategoriesList());
  expect(result.current.isRefreshing).toBe(true);
});
