/*
 * Checks the block renderer from the outside: each test draws one block, presses or scrolls what
 * is on screen, and reads the calls that reached the mocks. The draw helper wraps the block in an
 * analytics provider and returns the page's handlers and the analytics handlers together. The
 * cases cover blocks that draw nothing, limits on entries, links, video and the countdown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { bindUI } from '@test/bindUI';

import type { BannerOriginType, ConfigurablePageBlock, DyBlockData } from '../model/blocks';
import { DynamicBlockRenderer } from './DynamicBlockRenderer';

/**
 * Every campaign carries this metadata, and the click reports are expected to repeat it.
 */
const analyticsMetadata = { decisionId: 'd1', variationId: 7 };
const status = 'active';

/**
 * The type parameter ties the data to the origin type, so a payload of another banner kind does
 * not compile.
 */
const campaign = <Kind extends BannerOriginType>(
  originType: Kind,
  data: BannerPayloads[Kind],
): DyBlockData<Kind> => ({ selectorName: 'CAMPAIGN', originType, data, analyticsMetadata });

/**
 * Accepts a whole page block or just a campaign. A campaign has no type at its top level, so it is
 * recognised by that and wrapped as a dyBlock.
 */
async function draw(block: ConfigurablePageBlock | DyBlockData) {
  await bindUI();
  const page = {
    onBlockLoad: jest.fn(),
    handleDeeplink: jest.fn(),
    onAppSliderCtaPress: jest.fn(),
    onWebviewNavigationHandle: jest.fn(),
  };
  // These two reach the block through context and not as props.
  const analytics = { onBannerButtonClick: jest.fn(), onBannerSwipe: jest.fn() };
  await render(
    <AnalyticsProvider {...analytics}>
      <DynamicBlockRenderer
        {...page}
        testID="page"
        index={2}
        block={'type' in block ? block : { type: 'dyBlock', data: block }}
      />
    </AnalyticsProvider>,
  );
  return { ...page, ...analytics };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

// Puts back the silenced console and the real clock, so that neither leaks into the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// Each case lacks something it needs to be drawn. The page must still hear that the block is
// ready, or it would wait for a block that never appears.
test.each<[string, ConfigurablePageBlock | DyBlockData]>([
  ['a block of the screen’s own', { type: 'external', data: { originType: 'filterBar' } }],
  ['an unknown paragraph', { type: 'static', data: { type: 'poll' } }],
  ['a banner without HTML', { type: 'banner', data: { selectedVar: '' } }],
  ['a video without an address', { type: 'videoBanner', data: {} }],
  [
    'a switched-off magazine',
    { type: 'magazine', data: { title: 'Read', view_more_link_text: '', items: [] } },
  ],
  ['recommendations without products', { type: 'carousel', data: { title: 'For you', items: [] } }],
  ['a switched-off photo feed', { type: 'instagram', data: [] }],
  ['a slider that cannot be drawn', JSON.parse('{"type":"slider","data":{"slides":1}}')],
  ['no tables', campaign('table', { numberOfBlocks: 0, items: [{ title: 'Bras' }] })],
  [
    'a slider without active slides',
    campaign('sliderBanner', { slides: [{ text: 'Soon', imageUrl: 'a.png' }] }),
  ],
  [
    'a collection grid without a title',
    campaign('collectionGrid', {
      categories: [{ status, title: 'A', imageURL: 'a.png', link: '/a' }],
    }),
  ],
])('%s draws nothing and still reports ready', async (_, block) => {
  // The slider whose slides are a number can throw while it is drawn, and React logs errors that a
  // boundary catches.
  jest.spyOn(console, 'error').mockImplementation();
  const { onBlockLoad } = await draw(block);
  expect(screen.root).toBeEmptyElement();
  // A block that leaves an element may report on layout, which the test renderer does not trigger
  // by itself. With no element at all, the report must have come already.
  if (screen.root) await fireEvent(screen.root, 'layout');
  // Exactly one report is expected, with the index 2 that draw passes in.
  expect(onBlockLoad.mock.calls).toEqual([[2]]);
});

describe('a limit of two, with an inactive entry first', () => {
  // The same title, image and link are repeated under several field names, so one array serves all
  // the banner kinds below. Position 0 is falsy, which makes "Off" the inactive entry.
  const entries = ['Off', 'One', 'Two', 'Three'].map((title, position) => ({
    status: position ? status : 'inactive',
    ...{ title, name: title, categoryName: title, textBox: { header: title } },
    ...{ imageURL: 'a.png', imageUrl: 'a.png', imgUrl: 'a.png' },
    ...{ link: `/${title}`, deepLinkUrl: `/${title}` },
  }));
  const settings = { title: 'Picks', numberOfCategories: 2 };

  // The expected titles show two ways of counting. Where the list is cut first, a limit of two
  // takes "Off" and "One" and leaves only "One". Where inactive entries go first, the same limit
  // leaves "One" and "Two". The shopByCategory case gets no inactive entry, and its limit is 1 row
  // times 2 columns.
  test.each<[DyBlockData, string[], object]>([
    [
      campaign('linksBanner', { rows: entries, numberOfRows: 2 }),
      ['One'],
      { header: 'One', elementName: 'One' },
    ],
    [
      campaign('trendingCategoriesRoundels', {
        title: 'Picks',
        categories: entries,
        numOfActiveCategories: 2,
      }),
      ['One'],
      { header: 'Picks', elementName: 'One' },
    ],
    [
      campaign('bannerCardCarousel', { slides: entries, numberOfSlides: '2' }),
      ['One'],
      { header: '', slideHeader: 'One' },
    ],
    [
      campaign('topOffers', { settings, categories: entries }),
      ['One', 'Two'],
      { header: 'Picks', elementName: 'One' },
    ],
    [campaign('collectionGrid', { settings, categories: entries }), ['One', 'Two'], {}],
    [
      campaign('shopByCategory', {
        categories: entries.slice(1).map((entry) => ({ ...entry, deepLinkUrl: entry.link })),
        numberOfRows: 1,
        numberOfColumns: 2,
      }),
      ['One', 'Two'],
      { elementName: 'One' },
    ],
  ])(
    '$originType shows its share, and reports and follows a press',
    async (block, shown, click) => {
      const { onBannerButtonClick, handleDeeplink } = await draw(block);
      // Filtering the titles by what is on screen keeps their order and also catches an entry that
      // should have been left out.
      expect(
        entries.map(({ title }) => title).filter((title) => screen.queryByText(title)),
      ).toEqual(shown);

      await press('One');
      // The object must match as a whole, so the empty click of collectionGrid means that its
      // report has no header or element name.
      expect(onBannerButtonClick).toHaveBeenCalledWith({
        ...analyticsMetadata,
        originType: block.originType,
        index: 2,
        ...click,
      });
      expect(handleDeeplink).toHaveBeenCalledWith(
        '/One',
        expect.objectContaining({ isDyApiBanner: true }),
      );
    },
  );
});

test('a swipe names the slide that was left, and calls to action win over a link', async () => {
  const slide = { status, imageUrl: 'a.png', text: 'Text', deepLinkUrl: '/link' };
  const cta = { title: 'Bras', imageUrl: 'b.png', deepLinkUrl: '/bras' };
  // The first slide's call to action has no image and the second one's is complete. So the first
  // is expected to follow its own link, and the second to open its calls to action.
  const slides = [
    { ...slide, header: 'First', ctaList: [{ ...cta, imageUrl: '' }] },
    { ...slide, header: 'Second', ctaList: [cta] },
  ];
  const page = await draw(campaign('sliderBanner', { slides }));
  await fireEvent.press(screen.getByLabelText('First'));
  expect(page.handleDeeplink).toHaveBeenCalledTimes(1);

  // With a list 400 wide, an offset of 400 is 400 / 400 = 1, the second slide.
  await fireEvent.scroll(screen.getByTestId('page_appSliderBannerSliderList'), {
    nativeEvent: {
      contentOffset: { x: 400 },
      contentSize: { width: 800 },
      layoutMeasurement: { width: 400 },
    },
  });
  await fireEvent.press(screen.getByLabelText('Second'));

  expect(page.onBannerSwipe.mock.calls).toEqual([['sliderBanner', 'First']]);
  expect(page.onAppSliderCtaPress).toHaveBeenCalledWith(slides[1]);
  expect(page.onBannerButtonClick).toHaveBeenLastCalledWith(
    expect.objectContaining({ header: 'Second', elementType: 'internalRedirectCta' }),
  );
  // Still the one call from the first slide: the second press did not follow the link as well.
  expect(page.handleDeeplink).toHaveBeenCalledTimes(1);
});

// With room for one category, the first press only expands the banner, and the press on "Scent"
// then navigates. With room for none there is nothing to expand, so the banner itself leads to its
// own address.
test.each([
  [1, '/scent', ['expandButton', undefined]],
  [0, '/all', [undefined]],
])(
  'an expandable banner with room for %d categories leads to %s',
  async (numberOfCategories, link, clicks) => {
    const page = await draw(
      campaign('expandableBanner', {
        settings: { backgroundImageURL: 'a.png', bannerURL: '/all', numberOfCategories },
        textBlock: { header: 'Beauty' },
        categories: [
          { status, name: 'Scent', linkURL: '/scent' },
          { status, name: 'Body', linkURL: '/body' },
        ],
      }),
    );
    await press('Beauty');
    if (numberOfCategories) await press('Scent');

    // "Body" is beyond the limit in both cases.
    expect(screen.queryByText('Body')).toBeNull();
    expect(page.handleDeeplink.mock.calls).toEqual([[link, expect.anything()]]);
    // One report is expected per press. A press that expands is told by its element type, the
    // others by the banner's header.
    expect(page.onBannerButtonClick.mock.calls).toEqual(
      clicks.map((elementType) => [
        expect.objectContaining(elementType ? { elementType } : { header: 'Beauty' }),
      ]),
    );
  },
);

test('a text area shows its HTML and passes on the links pressed in it', async () => {
  const field_body = [{ value: '<a href="/care">Washing</a>' }];
  const page = await draw({
    type: 'static',
    data: { type: 'title_textarea', parent_type: '1_row_1_col', field_body },
  });
  const [webView] = screen.container.queryAll(({ type }) => type === 'WebView');
  // Gives a clear failure when no web view was drawn, and narrows the type for the lines below.
  if (!webView) throw new Error('Nothing is drawn');
  // The source only has to contain the text, which leaves room for markup and styles around it.
  expect(webView.props.source).toEqual({ html: expect.stringContaining('Washing') });

  const message = { nativeEvent: { data: '{"url":"/care"}' } };
  await fireEvent(webView, 'message', message);
  expect(page.onWebviewNavigationHandle).toHaveBeenCalledWith(message);
});

test('a button that an editor left without a link does nothing', async () => {
  // Only the second link has an address. It must arrive unchanged, with its "internal:" prefix.
  const field_links = [{ title: 'Soon' }, { title: 'Shop', uri: 'internal:/shop' }];
  const page = await draw({
    type: 'static',
    data: { type: 'slider', items: [{ type: '', field_links }] },
  });
  await press('Soon');
  await press('Shop');
  expect(page.handleDeeplink.mock.calls).toEqual([['internal:/shop']]);
});

test('an image banner’s description has a link of its own', async () => {
  const page = await draw(
    campaign('imageBanner', {
      mediaUrl: 'a.png',
      buttonLink: '/shop',
      buttonLabel: 'Shop',
      description: 'See the <Link>terms</Link>',
      descriptionLink: '/terms',
    }),
  );
  // The text between the Link tags can be pressed by itself and becomes the element name of the
  // report.
  await press('terms');
  expect(page.onBannerButtonClick).toHaveBeenCalledWith(
    expect.objectContaining({ elementType: 'hyperlink', elementName: 'terms' }),
  );
  await press('Shop');
  // Each press follows its own address, in the order of the presses.
  expect(page.handleDeeplink.mock.calls).toEqual([
    ['/terms', expect.anything()],
    ['/shop', expect.anything()],
  ]);
});

test('a video waits behind its thumbnail until it is pressed', async () => {
  await draw(
    campaign('videoBanner', {
      type: 'default',
      mediaUrl: 'a.mp4',
      thumbnailUrl: 'a.png',
      autoplay: true,
    }),
  );
  // Autoplay is on, and still no player is mounted while the thumbnail shows.
  expect(screen.queryByTestId(/ContainerVideo$/)).toBeNull();

  await fireEvent.press(screen.getByLabelText('Play video'));
  await fireEvent.press(screen.getByLabelText('Pause video'));
  // The second press came before the first frame, and so did not pause.
  await fireEvent(screen.getByTestId(/ContainerVideo$/), 'firstFrameRender');
  // Finding this label again proves that the early press was ignored, since a pause would have
  // changed it to "Play video".
  await fireEvent.press(screen.getByLabelText('Pause video'));
  expect(screen.getByLabelText('Play video')).toBeOnTheScreen();
});

test('a countdown catches up with time spent in the background, and stays at zero', async () => {
  // The fake clock also advances with real time, so awaited work that relies on timers can finish.
  jest.useFakeTimers({ now: new Date(2030, 0, 1), advanceTimers: true });
  // The month counts from 1 here but from 0 in Date, so both mean January.
  const countdownData = {
    showCountdown: 'show',
    year: 2030,
    month: 1,
    day: 1,
    hour: 5,
    minute: 30,
  };
  await draw(campaign('slugBanner', { title: 'Sale', countdownData }));

  // Setting the system time moves the clock without running timers, as if the app had been asleep.
  // The second that follows lets the countdown tick once and read the new time.
  async function returnAt(hour: number) {
    jest.setSystemTime(new Date(2030, 0, 1, hour));
    await act(() => jest.advanceTimersByTime(1000));
  }
  await returnAt(3);
  // From 3:00 to 5:30 is two and a half hours, so the hours read 02. The half hour keeps the extra
  // second from changing them.
  expect(screen.getByTestId(/HoursValue$/)).toHaveTextContent('02');
  // At 9:00 the end is three and a half hours past, and the display must not go negative.
  await returnAt(9);
  expect(screen.getByTestId(/CountdownTimer$/)).toHaveTextContent('0Days:00Hours:00Min:00Sec');
});
