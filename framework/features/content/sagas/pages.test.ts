/*
 * Runs the app against a simulated back end and checks which blocks its pages end up showing. A
 * test starts the app with the personalisation API on or off, holds, fails or replaces chosen
 * answers, and then waits on the store through selectors before it compares the kinds of blocks in
 * order. Answers that matter to the first load have to be set up in `prepare`. `patience` and
 * `device` are shared objects that tests change directly. The last test drives the reducer alone.
 */
import { configurableHomeScreenSettings as home } from '@framework/core/constants/content';
import { patience } from '@framework/core/constants/patience';
import type { RootState } from '@framework/core/registry';
import { sessionEnded } from '@framework/core/sagas/session';
import type { RecordedRequest } from '@sandbox/world/Traffic.ts';
import { startApp, type TestApp } from '@test/app';
import { device } from '@test/kits';

import * as actions from '../model/actions';
import { configurablePage } from '../model/reducer';
import * as selectors from '../model/selectors';

const CHOOSE = 'POST /customer/dy/choose';
/**
 * The quotes are part of the match, so `NEW_IN` finds a body that holds "NEW_IN" but not one that
 * only holds a longer name such as "NEW_IN_SALE".
 */
const asksFor = (name: string) => (request: RecordedRequest) =>
  JSON.stringify(request.body).includes(`"${name}"`);

const start = (isFeatureDyApiEnabled: boolean, prepare?: (world: TestApp['world']) => void) =>
  startApp({
    prepare(world) {
      // The common toggles are set first, which lets a test's own `prepare` override them.
      world.setToggles({ isFeatureDyApiEnabled, isFeatureSuperCategoriesEnabled: false });
      prepare?.(world);
    },
  });

afterEach(() => {
  // Some tests cut the wait to 20 ms on this shared object, and later tests would inherit that
  // without the reset.
  patience.ms = 3000;
});

/**
 * Boils a page down to one word per block and keeps the order, so tests can compare positions. A
 * block still loading becomes 'placeholder', whether its type says so, as `instagramLoading` does,
 * or an `isLoading` flag sits anywhere inside its data.
 */
const kinds = (state: RootState, url = home.url) =>
  selectors.selectConfigurablePageDataBlocks(state, url).map((block) => {
    // This returns before the loading check, so a `dyBlock` goes by its origin type whatever flags
    // its data holds.
    if (block.type === 'dyBlock') return block.data.originType;
    const isLoading =
      block.type.endsWith('Loading') || /"isLoading":true/.test(JSON.stringify(block));
    return isLoading ? 'placeholder' : block.type;
  });

/**
 * Both conditions are needed: a page can count as loaded while some of its places still show
 * placeholders, as the first test below relies on.
 */
const settled =
  (url = home.url) =>
  (state: RootState) =>
    selectors.selectIsConfigurablePageLoaded(state, url) &&
    !kinds(state, url).includes('placeholder');

describe('through the personalisation API', () => {
  it('asks for all banners at once, and fills slow blocks in their places', async () => {
    let release = () => {};
    const app = await start(true, (world) => {
      // `hold` returns the function that lets the held answers go. Only requests that name NEW_IN
      // wait, so the other blocks arrive meanwhile.
      release = world.hold(CHOOSE, { when: asksFor('NEW_IN') });
    });
    await app.until((state) => selectors.selectIsConfigurablePageLoaded(state, home.url));
    // The index is taken while the answer is held and checked again after the release, which shows
    // that the block fills its own place and is not added at the end. With no placeholder the
    // index would be -1 and the next check would fail.
    const position = app.select(kinds).indexOf('placeholder');
    expect(app.select(kinds)[position - 1]).toBe('trendingCategoriesRoundels');

    release();
    await app.until(settled());
    expect(app.select(kinds)[position]).toBe('recommendations');
    expect(app.select(kinds)).toEqual(
      expect.arrayContaining(['tabbedRecommendations', 'magazine', 'instagram']),
    );
    const requests = app.world.requests(CHOOSE).filter(asksFor('LINGERIE_HERO'));
    // The single `true` proves two things: just one request named LINGERIE_HERO, and that same
    // request also named COLLECTIONS.
    expect(requests.map(asksFor('COLLECTIONS'))).toEqual([true]);
  });

  it('shows without a block that stays silent, and takes it in when it comes', async () => {
    // With 20 ms of patience the page settles while the magazine answer is still held. `settled`
    // rules out placeholders, so the silent block leaves no trace until it arrives.
    patience.ms = 20;
    let release = () => {};
    const app = await start(true, (world) => {
      release = world.hold('GET /content/page/magazine-block');
    });
    await app.until(settled());
    expect(app.select(kinds)).not.toContain('magazine');

    release();
    await app.until((state) => kinds(state).includes('magazine'));
  });

  it('leaves out the blocks that fail and shows the rest', async () => {
    const app = await start(true, (world) => {
      // Without `once` the failure also meets any repeated request, so these blocks cannot recover
      // during the test.
      world.fail(CHOOSE, { when: asksFor('NEW_IN') });
      world.fail('GET /content/page/magazine-block');
    });
    await app.until(settled());
    expect(app.select(kinds)).toContain('sliderBanner');
    expect(app.select(kinds)).not.toContain('recommendations');
    expect(app.select(kinds)).not.toContain('magazine');
  });

  it('shows all banners although their first answer failed', async () => {
    const app = await start(true, (world) => {
      // `once` fails the first matching request only, so the banners can still come from a later
      // one.
      world.fail(CHOOSE, { once: true, when: asksFor('LINGERIE_HERO') });
    });
    await app.until(settled());
    expect(app.select(kinds)).toContain('sliderBanner');
  });

  it('ends a request that finds its page loading, and lets a refresh overtake that load', async () => {
    let release = () => {};
    const app = await start(true, (world) => {
      // Only the first banner request is held. The refresh further down sends its own, which is
      // answered at once and can overtake it.
      release = world.hold(CHOOSE, { once: true, when: asksFor('LINGERIE_HERO') });
    });
    // From here on the layout has been read and the blocks are loading, which is the state that
    // the next request has to run into.
    await app.until(() => app.world.requests(CHOOSE).some(asksFor('LINGERIE_HERO')));

    await app.request(actions.fetchConfigurablePageStructureRequest(home));
    // One layout request means that the second fetch was turned away before it read anything.
    expect(app.world.requests(CHOOSE).filter(asksFor('HOME_PAGE_LAYOUT'))).toHaveLength(1);
    expect(app.store.getState().configurablePage[home.url]?.isStructureLoading).toBe(false);

    await app.request(actions.refreshConfigurablePageStructureRequest(home));
    release();
    // A request has no status until it is answered, so this also waits for the overtaken load. The
    // count below then shows that its late banners were not added a second time.
    await app.until(() => app.world.requests(CHOOSE).every(({ status }) => status));
    await app.until(settled());
    expect(app.select(kinds).filter((kind) => kind === 'sliderBanner')).toHaveLength(1);
  });

  it('reads a page anew whose load ended with a session', async () => {
    let release = () => {};
    const app = await start(true, (world) => {
      release = world.hold(CHOOSE, { once: true, when: asksFor('LINGERIE_HERO') });
    });
    await app.until(() => app.world.requests(CHOOSE).some(asksFor('LINGERIE_HERO')));
    await app.dispatch(sessionEnded());
    release();
    // The fetch saga skips a page whose data is still loading, so the request below is of use only
    // if the ended session left no page in that state.
    expect(app.select(selectors.selectIsAllConfigurablePagesLoaded)).toBe(true);

    await app.dispatch(actions.fetchConfigurablePageStructureRequest(home));
    await app.until(settled());
    expect(app.select(kinds)).toContain('sliderBanner');
  });

  it('keeps what a refresh cannot read again, and tells when that is the banners', async () => {
    const app = await start(true);
    await app.until(settled());
    const before = app.select(kinds);
    const refresh = () => app.request(actions.refreshConfigurablePageStructureRequest(home));

    // These failures are never lifted, so they also hold for the second refresh, to which the
    // banner failure is added.
    app.world.fail(CHOOSE, { when: asksFor('NEW_IN') });
    app.world.fail('GET /content/page/magazine-block');
    await refresh();
    // Blocks may still be loading in the background after the refresh request has ended, so the
    // comparison waits until all choices are answered.
    await app.until(() => app.world.requests(CHOOSE).every(({ status }) => status));
    expect(app.select(kinds)).toEqual(before);

    app.world.fail(CHOOSE, { when: asksFor('LINGERIE_HERO') });
    // A failed banner request rejects the refresh itself, unlike the failures above, yet the
    // blocks on show stay the same.
    await expect(refresh()).rejects.toMatchObject({ error: { status: 500 } });
    expect(app.select(kinds)).toEqual(before);
  });

  it('shows the other pages when the blocks of one were left blank', async () => {
    const app = await start(true);
    const urls = ['lingerie', 'gifts'];
    // The blank variation comes first, so an error thrown while reading it would also cost the
    // filled page behind it.
    const [blank, filled] = [
      { pageUrl: 'gifts', pageName: '', blocks: '' },
      { pageUrl: 'lingerie', blocks: [{ name: 'EDITS', originType: 'bannerCardCarousel' }] },
    ].map((data) => ({ payload: { data } }));
    const choices = [{ name: 'CATEGORIES_PAGE_LAYOUT', variations: [blank, filled] }];
    app.world.answer(CHOOSE, { choices }, { when: asksFor('CATEGORIES_PAGE_LAYOUT') });
    await app.request(actions.fetchMultipleConfigurablePagesStructureRequest({ urls }));
    await app.until(settled('lingerie'));
    expect(kinds(app.store.getState(), 'lingerie')).toEqual(['bannerCardCarousel']);
  });

  it('takes a page from the content back end when its layout says so, and again on a refresh', async () => {
    const app = await start(true);
    const urls = ['lingerie', 'sustainability'];
    const url = 'sustainability';
    const dyPageLayoutChoiceSelectorName = 'CATEGORIES_PAGE_LAYOUT';
    await app.request(actions.fetchMultipleConfigurablePagesStructureRequest({ urls }));
    await app.until(settled(url));
    // Only the page whose layout points to the content back end is asked for there; `lingerie` has
    // a layout of its own.
    expect(app.world.requests('GET /content/page/advanced/multiple')).toMatchObject([
      { query: { url } },
    ]);
    expect(kinds(app.store.getState(), url)).toEqual(['static', 'static']);

    // The selector name has to be passed, because a single-page request without one asks for
    // HOME_PAGE_LAYOUT, while this page's layout belongs to CATEGORIES_PAGE_LAYOUT.
    await app.request(
      actions.refreshConfigurablePageStructureRequest({
        ...home,
        url,
        dyPageLayoutChoiceSelectorName,
      }),
    );
    expect(kinds(app.store.getState(), url)).toEqual(['static', 'static']);
  });

  it('shows the pages with a layout of their own whatever becomes of the others', async () => {
    const app = await start(true);
    const urls = ['lingerie', 'sustainability'];
    const load = () =>
      app.dispatch(actions.fetchMultipleConfigurablePagesStructureRequest({ urls }));
    const errorOf = (state: RootState) => selectors.selectConfigurablePageError(state, urls);

    const PAGES = 'GET /content/page/advanced/multiple';
    // A failed request and a null answer must have the same outcome: an error for the page that
    // needed the back end, and blocks for the other. `lift` removes one disturbance before the
    // next is set.
    for (const disturb of [() => app.world.fail(PAGES), () => app.world.answer(PAGES, null)]) {
      const lift = disturb();
      await load();
      await app.until(errorOf);
      await app.until(settled('lingerie'));
      expect(kinds(app.store.getState(), 'lingerie')).toContain('imageBanner');
      lift();
    }

    // One page with null content is no failure of the whole list, so it settles without an error,
    // unlike the null answer above.
    const unpublished = [{ url: 'sustainability', page_content: null }];
    app.world.answer(PAGES, unpublished);
    await load();
    await app.until(settled('sustainability'));
    expect(app.select(errorOf)).toBeUndefined();
  });
});

describe('through the content back end', () => {
  it('fills a page chunk by chunk from the SDK, in the layout’s order', async () => {
    const app = await start(false, () => {
      device.dynamicYield.banners = {
        HP_MAIN_SLIDER: { params: { js: { title1: { value: 'Lace' } } } },
        HP_FILM: { params: { html: { 'Video URL': { value: 'film.mp4' } } } },
      };
      device.dynamicYield.recommendations.HP_RECOMMENDATIONS_TWO = [
        {
          sku: 'A',
          item: { group_id: 'HB101BLK9', name: 'Bra', sale_price: '19.5', categories: [] },
        },
      ];
    });
    await app.until(settled());

    // The order here is that of the layout, although the blocks come from different sources and
    // chunks.
    expect(app.select(kinds)).toEqual([
      'slider',
      'static',
      'videoBanner',
      'ilvoWidget',
      'carousel',
      'static',
      'instagram',
      'magazine',
    ]);
    // Index 4 is the carousel. Its card shows the conversions: group id `HB101BLK9` becomes style
    // code `HB101BLK`, the price string '19.5' becomes a number, and with no higher price given
    // `percentOff` is 0.
    expect(
      selectors.selectConfigurablePageDataBlocks(app.store.getState(), home.url)[4]?.data,
    ).toMatchObject({
      title: 'Best sellers',
      items: [{ styleCode: 'HB101BLK', finalPrice: 19.5, percentOff: 0 }],
    });
  });

  it('ends unknown pages as empty ones, and loads a department’s own photos', async () => {
    const app = await start(false);
    const urls = ['home-lingerie', 'nowhere'];
    await app.request(actions.fetchMultipleConfigurablePagesStructureRequest({ urls }));
    await app.request(actions.fetchConfigurablePageStructureRequest({ ...home, url: 'gone' }));
    // Known and unknown pages alike have to settle; an unknown one that stayed loading would time
    // out here.
    for (const url of [...urls, 'gone']) await app.until(settled(url));

    expect(kinds(app.store.getState(), 'nowhere')).toEqual([]);
    const blocks = () =>
      selectors.selectConfigurablePageDataBlocks(app.store.getState(), 'home-lingerie');
    const ownPhotos = expect.objectContaining({ type: 'instagram', departmentId: 'home-lingerie' });
    expect(blocks()).toContainEqual(ownPhotos);

    // The refresh has to carry over the category name that the store holds for the page, or the
    // department's own photos would not be found again.
    await app.request(
      actions.refreshConfigurablePageStructureRequest({ ...home, url: 'home-lingerie' }),
    );
    await app.until(settled('home-lingerie'));
    expect(blocks()).toContainEqual(ownPhotos);
  });

  it('shows the rest of a page around the carousels that the SDK still owes', async () => {
    patience.ms = 20;
    const app = await start(false, (world) => {
      device.dynamicYield.answers = false;
      // The 200 ms delay is longer than the patience of 20 ms, so the magazine has to get in after
      // the page stopped waiting for it.
      world.delay('GET /content/page/magazine-block', 200);
    });
    const has = (kind: string) => (state: RootState) =>
      kinds(state).some((shown) => shown === kind);
    // `settled` would never come true here, since the two carousels remain placeholders for as
    // long as the SDK is silent.
    await app.until(has('instagram'));
    await app.until(has('magazine'));
    expect(app.select(kinds)).toEqual([
      'placeholder',
      'static',
      'ilvoWidget',
      'placeholder',
      'static',
      'instagram',
      'magazine',
    ]);
  });

  it('ends a page as an empty one when the SDK cannot be told its name', async () => {
    const app = await start(false, () => {
      // A null variable stands for an SDK that does not take the page name. The page must then end
      // without blocks and not hang.
      device.dynamicYield.variables.pagename = null;
    });
    await app.until(settled());
    expect(app.select(kinds)).toEqual([]);
  });
});

it('keeps the places of a chunk that failed', () => {
  const page = 'care';
  const state = [
    actions.initConfigurablePageData({ page }),
    actions.fetchConfigurablePageDataChunkFailure({ page, chunkIndex: 0, blockCount: 2, error: 1 }),
    actions.fetchConfigurablePageDataChunkSuccess({
      page,
      chunkIndex: 1,
      blocks: [{ type: 'ilvoWidget' }],
    }),
  ].reduce(configurablePage, {});
  // The failed chunk reports `blockCount: 2` and leaves two nulls, so the first block of chunk 1
  // lands at index 2 and carries `place: 2`.
  expect(state[page]?.dataBlocks).toEqual([null, null, { type: 'ilvoWidget', place: 2 }]);
});
