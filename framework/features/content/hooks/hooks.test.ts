/*
 * Tests the content hooks through an app whose server is simulated by `app.world`, which can
 * answer, fail, hold or drop chosen requests and lists those it received. The tests check what a
 * hook returns together with the requests it caused, since much of the behaviour concerns when a
 * page is loaded again and when it is not. A second `renderHook` on the same app stands for a
 * later visit or another tab, because both share one store. The last tests render the whole app
 * and work on its screen.
 */
import { selectIsContentPreviewVisible } from '@framework/core/app/selectors';
import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp, startApp } from '@test/app';
import { device } from '@test/kits';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import {
  fetchConfigurablePageStructureRequest,
  fetchMagazineItemsRequest,
  fetchMultipleConfigurablePagesStructureRequest,
  fetchSimplePageRequest,
  setConfigurablePageDataBlock,
} from '../model/actions';
import type { BlockSlot } from '../model/blocks';
import {
  selectConfigurablePageError,
  selectIsAllConfigurablePagesLoaded,
  selectIsConfigurablePageLoaded,
} from '../model/selectors';
import { useReadinessGate } from '../shared/useReadinessGate';

// The columns are the block count, whether blocks are loading, whether the page is loaded, the
// reported indexes and the expected gate. The minimum is 4, but a finished page of 2 blocks needs
// just those two. The second row has five reports and still stays shut, because blocks 1 to 3 are
// missing: it matters which blocks report, not how many.
it.each([
  ['four leading reports', 10, false, true, [0, 1, 2, 3], true],
  ['reports from further down', 10, false, true, [0, 4, 5, 6, 7], false],
  ['all of a short page', 2, false, true, [0, 1], true],
  ['a short page that is still loading', 2, true, false, [0, 1], false],
  ['a page that ended empty', 0, false, true, [], true],
  ['a page that is still awaited', 0, false, false, [], false],
])('the gate, given %s', async (_, count, isPageBlocksLoading, isPageLoaded, reports, isOpen) => {
  const onMinPageContentReady = jest.fn();
  const options = {
    isPageBlocksLoading,
    isPageLoaded,
    minConfigurablePageBlocksCount: 4,
    onMinPageContentReady,
  };
  const { result } = await renderHook(() => useReadinessGate(count, options));
  await act(() => reports.forEach((index) => result.current.onBlockLoad(index)));

  expect(result.current.isOpen).toBe(isOpen);
  // `Number` turns the expected state into 1 or 0 calls, so a callback that fires twice fails the
  // test as well.
  expect(onMinPageContentReady).toHaveBeenCalledTimes(Number(isOpen));
});

it('an advanced page loads once, and does not show another page’s failure', async () => {
  const app = await startApp();
  const first = await app.renderHook('useAdvancedPageData', { url: 'care' });
  await waitFor(() => expect(first.result.current.isPageLoaded).toBe(true));
  await first.unmount();

  const { result } = await app.renderHook('useAdvancedPageData', { url: 'care' });
  // The failure is set up after the second visit has begun and strikes a request of the same type
  // for another url. The `care` page must stay without an error, so failures have to be kept apart
  // by url.
  app.world.fail('GET /content/page/advanced');
  const other = { url: 'other', dyRecommendationsFetchType: '', isAdvancedPage: true };
  await expect(app.request(fetchConfigurablePageStructureRequest(other))).rejects.toBeDefined();

  expect(result.current.errorTexts).toBeNull();
  // This counts requests for `care` alone. One request for two visits shows that the second was
  // served from the store.
  expect(app.world.requests('GET /content/page/advanced?url=care')).toHaveLength(1);
});

it('an advanced page whose blocks could not be read loads again at the next visit', async () => {
  const app = await startApp();
  // Layout choices and block choices go to the same address and differ in their bodies. Failing
  // just the bodies without `LAYOUT` lets the page structure load while its blocks do not, which
  // leaves a loaded page with an empty block list.
  const asksForBlocks = ({ body }: { body: unknown }) => !JSON.stringify(body).includes('LAYOUT');
  const lift = app.world.fail('POST /customer/dy/choose', { when: asksForBlocks });
  const first = await app.renderHook('useAdvancedPageData', { url: 'gifts' });
  await waitFor(() =>
    expect(first.result.current).toMatchObject({ isPageLoaded: true, pageBlocks: [] }),
  );
  await first.unmount();
  // Lifted before the second visit, so that the request made on mount can succeed without a press
  // on the retry button.
  lift();

  const { result } = await app.renderHook('useAdvancedPageData', { url: 'gifts' });
  await waitFor(() => expect(result.current.pageBlocks).not.toEqual([]));
});

it('an advanced page that has no blocks loads once a visit', async () => {
  const app = await startApp();
  app.world.answer('GET /content/page/advanced', { name: 'Gifts', blocks: [] });
  const { result } = await app.renderHook('useAdvancedPageData', { url: 'gone' });
  await waitFor(() => expect(result.current.isPageLoaded).toBe(true));
  // Waits beyond the first answer, so that a second request set off by the empty block list would
  // have a chance to show up in the count.
  await app.until(selectIsAllConfigurablePagesLoaded);
  expect(app.world.requests('GET /content/page/advanced')).toHaveLength(1);
});

it('pages open each pressed link once, and report the presses in banners where they should', async () => {
  const app = await startApp({ customer: demoSignIns.member.email });
  app.world.hold('GET /customer/egift');
  const home = await app.renderHook('useConfigurablePageData', configurableHomeScreenSettings);
  const advanced = await app.renderHook('useAdvancedPageData', { url: 'care' });
  const eGift = await app.renderHook('useEGiftCategoryLogic', { pageUrl: 'egift' });

  const handlers = { home, advanced, eGift };
  // Each page gets the same four kinds of link, with its own key in the path, so the lists below
  // tell which page handled a press.
  for (const [page, { result }] of Object.entries(handlers)) {
    await act(() => {
      result.current.handleDeeplink(`/${page}/plain`);
      result.current.handleDeeplink(`/${page}/campaign`, { isDyApiBanner: true });
      result.current.handleDeeplink(`/${page}/web-view`, { isWebViewBasedBanner: true });
      result.current.handleDeeplink(`/${page}/link-card`, { isDyApiBanner: true });
    });
  }

  // Web view presses are absent for all three pages, and the eGift page also leaves out its link
  // card. The list is compared in order and in full, so a link opened twice would fail here.
  expect(device.sent.adjust.links).toEqual([
    ...['/home/plain', '/home/campaign', '/home/link-card'],
    ...['/advanced/plain', '/advanced/campaign', '/advanced/link-card'],
    ...['/eGift/plain', '/eGift/campaign'],
  ]);
  await waitFor(() => {
    // The pattern picks the value after each `"deeplink":"` in the serialised events, for example
    // `/home/campaign`. Sorting makes the order of sending irrelevant. No link of the advanced
    // page is expected, because that page does not report banner presses.
    const sent = JSON.stringify(app.world.requests('POST /customer/dy/collect/event'));
    expect(sent.match(/(?<="deeplink":")[^"]+/g)?.sort()).toEqual([
      ...['/eGift/campaign', '/eGift/link-card', '/eGift/web-view'],
      ...['/home/campaign', '/home/link-card', '/home/web-view'],
    ]);
  });
});

it('a simple page that is shown stays, whatever else loads, and follows its links', async () => {
  const app = await startApp();
  // Just the first answer lacks its html, so the retry below receives the regular page.
  app.world.answer('GET /content/page/simple', { name: 'FAQs', html: null }, { once: true });
  const { result } = await app.renderHook('useSimplePageData', { pageUrl: 'faqs' });
  await waitFor(() => expect(result.current.error).not.toBeNull());
  await act(() => result.current.onTryAgainPress());
  await waitFor(() => expect(result.current.pageName).toBe('FAQs'));

  const lift = app.world.fail('GET /content/page/simple');
  // The same page may be open in another tab.
  for (const url of ['gone', 'faqs'])
    await expect(app.request(fetchSimplePageRequest({ url }))).rejects.toBeDefined();
  // Even a failed reload of `faqs` itself must not replace the text already on screen with an
  // error.
  expect(result.current).toMatchObject({ error: null, pageName: 'FAQs' });
  lift();

  const outside = ['mailto:care@halvenor.example', 'https://elsewhere.example/a'];
  // The first three messages are broken JSON, an object without a url and a script link. They must
  // be ignored without throwing, and only the mail and web addresses may reach the device.
  const messages = [
    '{',
    '{"height":4}',
    ...['javascript:go()', ...outside].map((url) => JSON.stringify({ url })),
  ];
  for (const data of messages) result.current.onWebviewNavigationHandle({ nativeEvent: { data } });
  await waitFor(() => expect(device.sent.openedUrls).toEqual(outside));
});

it('the magazine asks for each page of teasers once, up to the total', async () => {
  const app = await startApp();
  const open = () => app.renderHook('useMagazineListData', 'home-0');
  const reachEnd = ({ items, listProps }: Awaited<ReturnType<typeof open>>['result']['current']) =>
    act(() => {
      // The reported height grows with the list, 1500 for 3 items and 3000 for 6. The end is then
      // reported twice in a row, and the two reports together may cause one request.
      listProps.onContentSizeChange?.(390, 500 * items.length);
      listProps.onEndReached?.();
      listProps.onEndReached?.();
    });
  const firstVisit = await open();
  await waitFor(() => expect(firstVisit.result.current.items).toHaveLength(3));
  await firstVisit.unmount();

  // The first articles are slow to load again, which must not hold up the next ones.
  const release = app.world.hold('GET /content/page/magazine-teasers?offset=0');
  const { result } = await open();
  // The total is 7 at 3 teasers a request, so the list grows from 3 to 6 to 7. Reaching the end at
  // 7 must ask for nothing more.
  for (const count of [3, 6, 7]) {
    await waitFor(() => expect(result.current.items).toHaveLength(count));
    await reachEnd(result.current);
  }
  release();
  const requests = app.world.requests('GET /content/page/magazine-teasers');
  // `filter(Boolean)` drops offset 0, which leaves out the first page that both visits ask for.
  const furtherPages = requests.map(({ query }) => Number(query.offset)).filter(Boolean);
  expect(furtherPages).toEqual([3, 6]);

  // The shopper opens the magazine in another tab too, and it has got one more article at its end.
  const items = result.current.items
    .slice(0, 3)
    .map((item) => ({ ...item, deeplink: `magazine?url=${item.deeplink}` }));
  // The answer repeats the first three articles with their deeplinks written in another form, and
  // raises the total to 8. The list must still hold 7 items afterwards, so the articles have to be
  // recognised despite the different form.
  app.world.answer('GET /content/page/magazine-teasers', { items, total_view_count: 8 });
  const otherTab = await open();
  await app.until((state) => !selectIsRequestLoading(fetchMagazineItemsRequest)(state));
  expect(result.current.items).toHaveLength(7);
  await reachEnd(otherTab.result.current);
  // Index 5 is the sixth request. Before it came offset 0 for each of the first two visits, then 3
  // and 6, then 0 for the other tab. Its offset is 7 because seven articles are held and the total
  // is now 8.
  expect(app.world.requests('GET /content/page/magazine-teasers')[5]?.query.offset).toBe('7');
});

it.each([
  [demoSignIns.editor.email, true],
  [demoSignIns.member.email, false],
  [undefined, false],
])('the fifth press on the version gives %s the preview: %s', async (customer, isOn) => {
  const app = await startApp({ customer });
  const show = jest.fn();
  const { result } = await app.renderHook('useContentTeamPreviewToggleLogic', { show });
  // The sixth press checks that the preview stays on after the fifth, and the count below that the
  // message is not shown again.
  for (let press = 1; press <= 6; press++) {
    await act(() => result.current.onAppVersionPress());
    expect(app.select(selectIsContentPreviewVisible)).toBe(isOn && press >= 5);
  }
  expect(show).toHaveBeenCalledTimes(Number(isOn));
});

it('each article keeps its own answer and failure, whichever comes last', async () => {
  const app = await startApp();
  const list = await app.renderHook('useMagazineListData', 'home-0');
  await waitFor(() => expect(list.result.current.items).toHaveLength(3));
  const [slow, quick] = list.result.current.items;
  const read = (url = '') => app.renderHook('useMagazineDetailsData', url, 'home-0');

  // Holds back the article that is asked for first, so that its answer arrives after the answer
  // and the failure of the two asked for later.
  const release = app.world.hold('GET /content/page/magazine-detail', {
    when: ({ query }) => query.url === slow?.deeplink,
  });
  const first = await read(slow?.deeplink);
  const second = await read(quick?.deeplink);
  const gone = await read('gone');
  await waitFor(() => expect(second.result.current.magazineDetails).not.toBeNull());
  await waitFor(() => expect(gone.result.current.magazineDetailsErrorTexts).not.toBeNull());
  release();

  await waitFor(() => expect(first.result.current.magazineDetails?.name).toBe(slow?.title));
  // Checked again after the late answer, which must not have overwritten this article or given it
  // an error.
  expect(second.result.current).toMatchObject({
    magazineDetails: { name: quick?.title },
    magazineDetailsErrorTexts: null,
  });

  // An article that the shopper has read can be read again without a connection.
  app.world.drop('* *');
  const again = await read(quick?.deeplink);
  expect(again.result.current.isMagazineDetailsLoading).toBe(false);
  // The four requests are one for each of the three articles and one for the repeated visit. A
  // stored article is thus still asked for again, although it shows no loader.
  await waitFor(() =>
    expect(app.world.requests('GET /content/page/magazine-detail')).toHaveLength(4),
  );
  // The dropped request has to finish before the check below. While it is pending there is no
  // error yet, and the test would pass without proving anything.
  await app.until((state) => !Object.values(state.loading).some((slots) => slots?.default));
  expect(again.result.current.magazineDetailsErrorTexts).toBeNull();
});

it('an answer without the article, or without any list of them, can be asked for again', async () => {
  const app = await startApp();
  // Neither answer is a failed request: one is null and the other an object without `items`. Both
  // must still surface as errors, or the shopper would have nothing to retry.
  app.world.answer('GET /content/page/magazine-detail', null);
  app.world.answer('GET /content/page/magazine-teasers', {});
  const article = await app.renderHook('useMagazineDetailsData', 'five-signs', 'home-0');
  await waitFor(() => expect(article.result.current.magazineDetailsErrorTexts).not.toBeNull());
  const list = await app.renderHook('useMagazineListData', 'home-0');
  await waitFor(() => expect(list.result.current.errorTexts).not.toBeNull());
});

it('a magazine without any articles yet has not failed', async () => {
  const app = await startApp();
  // Here `items` is present but null and the total is 0, which counts as an empty magazine, unlike
  // the answer without `items` in the test above.
  app.world.answer('GET /content/page/magazine-teasers', { items: null, total_view_count: 0 });
  const { result } = await app.renderHook('useMagazineListData', 'home-0');
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.errorTexts).toBeNull();
});

it('a page that was loaded with the departments is titled by its name, not its path', async () => {
  const app = await startApp();
  // This loads the page through the request for several pages, which is given nothing but urls.
  // The title must therefore come from the loaded page, and not fall back to `egift`.
  await app.dispatch(fetchMultipleConfigurablePagesStructureRequest({ urls: ['egift'] }));
  await app.until((state) => selectIsConfigurablePageLoaded(state, 'egift'));
  const { result } = await app.renderHook('useAdvancedPageData', { url: 'egift' });
  expect(result.current.pageName).toBe('eGift cards');
});

it('keeps the department tabs of the home page when the page of one cannot load', async () => {
  let layouts = 0;
  const app = await renderApp({
    prepare(world) {
      // The first layout is that of the selected department, and the second that of all others.
      const isForOthers = ({ body }: { body: unknown }) =>
        JSON.stringify(body).includes('HOME_CATEGORIES_PAGE_LAYOUT') && ++layouts === 2;
      world.fail('POST /customer/dy/choose', { when: isForOthers });
    },
  });
  // The failure must be in the store before the tab is pressed, otherwise the press could find the
  // page still loading.
  await app.until((state) => selectConfigurablePageError(state, 'home-beauty'));
  await fireEvent.press(await screen.findByRole('tab', { name: 'Beauty' }));
  expect(await screen.findByText('Try Again')).toBeTruthy();
  // This department came with the first layout, so the error of its neighbour must vanish with the
  // change of tab.
  await fireEvent.press(screen.getByRole('tab', { name: 'Lingerie' }));
  expect(screen.queryByText('Try Again')).toBeNull();

  await fireEvent.press(screen.getByRole('tab', { name: 'Beauty' }));
  await fireEvent.press(screen.getByText('Try Again'));
  expect(await screen.findAllByTestId(/DynamicBlockSuperCategory/)).not.toEqual([]);
});

it('leaves the blocks of home in place when one above them comes late', async () => {
  const app = await renderApp();
  await screen.findByText('The collections');
  const setFirst = (block: BlockSlot) =>
    app.dispatch(setConfigurablePageDataBlock({ page: 'home-lingerie', blockIndex: 0, block }));
  // Empties the first slot, as if its block were still on the way, while the blocks below are
  // already shown.
  await setFirst(null);
  const collections = screen.getByText('The collections');
  await setFirst({ type: 'static', data: { type: 'block', value: 'Just in' } });
  expect(screen.getByText('Just in')).toBeTruthy();
  // `toBe` compares the element itself and not its text, so this fails if filling the first slot
  // mounts the later blocks anew.
  expect(screen.getByText('The collections')).toBe(collections);
});
