/*
 * Checks where a link takes the shopper: to a screen, to another app, to the error screen or
 * nowhere. Most tests mount a navigator that lacks the app's routes, send links through the
 * linking service and compare the recorded navigation requests. The simulated back end can answer,
 * fail or hold a request, which makes slow and broken lookups repeatable. The last tests replay
 * app starts and restarts, where a link must neither get lost nor open twice.
 */
import {
  CommonActions,
  NavigationContainer,
  type NavigationAction,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, navigationService } from '@framework/core/navigation/navigationService';
import { links } from '@framework/platform/links';
import { restartApp } from '@framework/platform/restart';
import { injectLinkingService } from '@framework/services/inject';
import { CATEGORIES } from '@sandbox/data/catalogue/categories';
import { PRODUCTS } from '@sandbox/data/catalogue/products';
import { audienceOf } from '@sandbox/data/content/audience';
import { CAMPAIGNS } from '@sandbox/data/content/campaigns';
import { demoSignIns } from '@sandbox/data/demo';
import { MARKETS } from '@sandbox/data/markets';
import { renderApp, startApp } from '@test/app';
import { device, phone } from '@test/kits';

import { initLinking } from './service/initLinking';

const Stack = createNativeStackNavigator();
/**
 * The shop's address in the market under test; a host such as `sa.` belongs to another market.
 */
const SHOP = 'https://kw.halvenor.example';

/**
 * Mirrors the nested form of a navigation payload, in which `params` may name a screen inside the
 * route and carry that screen's own params.
 */
interface Target {
  name?: string;
  screen?: string;
  params?: Target;
}

/** The navigator has none of the app's routes, so every screen a link asks for is recorded. */
async function start(shopper?: Parameters<typeof startApp>[0]) {
  const { world } = await startApp(shopper);
  const opened: [route: string, params?: object][] = [];
  // Flattens one level of nesting: route 'search' with `{ screen: 'productSearch', params }`
  // becomes 'search > productSearch' with the inner params. A route without a screen keeps its
  // name and params as they are.
  const record = ({ payload }: NavigationAction) => {
    const { name = '', params }: Target = payload ?? {};
    opened.push(params?.screen ? [`${name} > ${params.screen}`, params.params] : [name, params]);
  };
  // These two routes do exist, so moving between them is handled by the navigator and not
  // recorded. Tests use that to leave a page without disturbing the list.
  await render(
    <NavigationContainer ref={navigationRef} onUnhandledAction={record}>
      <Stack.Navigator>
        <Stack.Screen name="start">{() => null}</Stack.Screen>
        <Stack.Screen name="elsewhere">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

  // `splice(0)` returns the recorded screens and empties the same array, so one call does not see
  // the screens of the call before, and a test may go on watching `opened`.
  async function open(url?: string) {
    await injectLinkingService().handleUrl({ url });
    return opened.splice(0);
  }
  return { world, open, opened };
}

it('opens the listed paths without asking the back end', async () => {
  const { open, world } = await start();
  const cases: [link: string, route: string, params?: object][] = [
    [`${SHOP}/en/faqs/`, 'faqs', {}],
    ['HALVENOR://faqs?topic=sizes', 'faqs', { topic: 'sizes' }],
    ['halvenor://myFit', 'myFit'],
    ['halvenor://', 'mainHome', {}],
    [`${SHOP}/ar`, 'mainHome', {}],
    ['/en/cart?from=halvenor://', 'shoppingCartNavigator > shoppingCart'],
    ['halvenor://wishlist', 'myAccount > favourites'],
    ['halvenor://store-finder', 'storeLocator', { isStoreLocator: true }],
    ['/en/user/login', 'startSignIn > signIn'],
    ['/user/password', 'startSignIn > forgotPassword', {}],
    [
      '/en/search?query=lace+bra',
      'search > productSearch',
      { clearInput: true, query: 'lace bra' },
    ],
    ['/en/user/7/orders', 'myAccount > myAccountHome'],
    [
      '/en/spc/resume-cart-from-agent?data=abc',
      'shoppingCartNavigator > shoppingCart',
      { sharedCartData: 'abc' },
    ],
    [
      '/en/user/reset/7/1700/secret/new/login',
      'resetPassword',
      { lng: 'en', user_id: '7', timestamp: '1700', reset_token: 'secret' },
    ],
  ];

  // The link stands on both sides so that a failed comparison names it.
  for (const [link, route, params] of cases)
    expect([link, await open(link)]).toEqual([link, [[route, params]]]);
  expect(world.requests('GET /deeplink')).toEqual([]);
  // The reset link holds a one-time token in its path, which must not turn up in anything the
  // device has sent out.
  expect(JSON.stringify(device.sent)).not.toContain('/secret/');
});

it('takes a signed-in customer to her orders, and past the sign-in', async () => {
  const { open } = await start({ customer: demoSignIns.member.email });

  expect(await open('halvenor://orders')).toEqual([['myAccount > myOrders', undefined]]);
  // The order number from the path arrives as `productCode`.
  expect(await open('/en/user/7/order/A100')).toMatchObject([
    ['myAccount > orderDetails', { productCode: 'A100' }],
  ]);
  // A registration link would be of no use to a signed-in customer, so it ends on her account
  // page.
  expect(await open('/en/register')).toEqual([['myAccount > myAccountHome', undefined]]);
});

it('leaves excluded pages, other markets’ pages and phone numbers to other apps', async () => {
  const { open } = await start();
  // Kept in the order of opening, since the same list is compared with what the phone was asked to
  // open.
  const outside = [
    `${SHOP}/en/careers`,
    'https://www.halvenor.example/en/press',
    'https://sa.halvenor.example/en/store-finder',
    'tel:+9651800000',
  ];

  for (const link of outside) expect(await open(link)).toEqual([]);
  // The same path without a host, or on the market's own host, stays inside the app. The
  // comparison below also proves that neither of the two was handed to the phone.
  for (const link of [`${SHOP}/en/store-finder`, '/en/store-finder'])
    expect(await open(link)).toHaveLength(1);
  expect(device.sent.openedUrls).toEqual(outside);
});

it('leaves another site to the phone, but no unknown page of the shop, which would come back', async () => {
  const { open, world } = await start();
  const page = 'elsewhere.example/summer?by=post';
  // All of these must stay in the app. Upper case and the default port 443 do not change a host.
  // URL parsers read the backslash in an https address as a slash, so the host there is the
  // shop's, and what follows is merely path. The last two name the other site without http or
  // https.
  const unknown = [
    'https://www.halvenor.example/en/nothing-here',
    'HTTPS://Halvenor.example:443/en/nothing-here',
    'https://halvenor.example\\@elsewhere.example/nothing-here',
    'halvenor://nothing-here',
    `//${page}`,
    `intent://${page}`,
  ];

  for (const link of [...unknown, `https://${page}`]) expect(await open(link)).toEqual([]);
  // An empty object and an empty array both count as no result. The space and the line break
  // around the link must be gone when it reaches the phone.
  for (const nothing of [{}, []]) {
    world.answer('GET /deeplink', nothing, { once: true });
    await open(` https://${page}\n`);
  }
  // One opening comes from the plain link in the first loop and two from the empty answers.
  expect(device.sent.openedUrls).toEqual(Array(3).fill(`https://${page}`));

  // The answer is held back until she has moved to another page. The count then stays at three, so
  // a late result does not pull her out of the app.
  const release = world.hold('GET /deeplink');
  const pressed = open(`https://${page}`);
  await act(() => navigationRef.dispatch(CommonActions.navigate('elsewhere')));
  release();
  await pressed;
  expect(device.sent.openedUrls).toHaveLength(3);
});

it('opens what the back end resolves a path to', async () => {
  const { open, world } = await start();
  const product = { type: 'PDP', productCode: 'P1', styleCode: 'S1', name: 'Robe' };
  // The expected params are compared with `toMatchObject`: further fields may be present, but the
  // number of opened screens must agree. The HTML entity in the name is decoded, `max-price`
  // becomes the final amount, and the last part of the category tree becomes the title. A CONTENT
  // answer is a link again and is resolved like one.
  const cases: [answer: unknown, opened: unknown[]][] = [
    [product, [['search > productDetail', { sku: 'P1', styleCode: 'S1', name: 'Robe' }]]],
    [
      { ...product, name: 'Lace &amp; Silk', 'max-price': 12 },
      [
        [
          'search > productDetail',
          { name: 'Lace & Silk', product: { name: 'Lace & Silk', price: { finalAmount: 12 } } },
        ],
      ],
    ],
    [
      { type: 'PLP', categoryTree: 'Bras > Wireless' },
      [['productList', { categoryId: 'Bras > Wireless', categoryTitle: 'Wireless' }]],
    ],
    [{ type: 'CONTENT', url: `${SHOP}/en/faqs` }, [['faqs', {}]]],
    [{ type: 'CONTENT', url: '/page/simple?url=care' }, [['simplePage', { url: 'care' }]]],
    [{ type: 'CONTENT', url: '/page/advanced?url=egift' }, [['eGiftCategory', { url: 'egift' }]]],
    [
      { type: 'CONTENT', url: '/magazine-detail?url=silk' },
      [['magazineDetails', { url: 'silk', page: 'home-0' }]],
    ],
    ['', []],
  ];

  for (const [answer, opened] of cases) {
    // `once` limits the answer to the next request, so each case gets its own.
    world.answer('GET /deeplink', answer, { once: true });
    expect(await open(`${SHOP}/en/page/unknown`)).toMatchObject(opened);
  }
  // The language prefix is dropped before the back end is asked: '/en/page/unknown' is sent as
  // '/page/unknown'.
  expect(world.requests('GET /deeplink')[0]?.query).toEqual({
    url: '/page/unknown',
    location: 'PLP',
  });
});

it('finds categories and products in the catalogue', async () => {
  const { open, world } = await start();
  const [product] = PRODUCTS;
  // Takes the first department that is not hidden.
  const [department] = CATEGORIES.filter(({ isHidden }) => !isHidden);

  expect(await open(`${SHOP}/en/buy-${product?.slug}.html`)).toMatchObject([
    ['search > productDetail', { sku: product?.code }],
  ]);
  expect(
    await open(
      `/en/pie-write-review-container?bvaction=rr_submit_review&bvproductId=${product?.code}`,
    ),
  ).toMatchObject([
    ['productDetail', { sku: product?.code, pageAction: { name: 'openWriteReview' } }],
  ]);
  // The root category is identified by its English title, not by its number.
  expect(await open(`/en/shop-${department?.urlPath}`)).toEqual([
    ['search > productCategories', { rootCategoryId: department?.title.en }],
  ]);
  expect(await open('/en/discover-silk')).toEqual([['advancedPage', { url: 'silk' }]]);
  // The page opens just the same when the categories cannot be loaded, or when the one category
  // that comes back has no path to compare.
  world.fail('GET /categories', { once: true });
  expect(await open('/en/discover-silk')).toEqual([['advancedPage', { url: 'silk' }]]);
  world.answer('GET /categories', [{ id: '1', title: 'Gifts' }], { once: true });
  expect(await open('/en/discover-silk')).toEqual([['advancedPage', { url: 'silk' }]]);
  expect(await open(`/products/departments?url_path=${department?.urlPath}`)).toMatchObject([
    ['productSubcategories', { parentCategory: { numericId: department?.id } }],
  ]);
  // Without a `url_path` or an id there is nothing to look for, so no screen opens, not even the
  // error screen.
  expect(await open('/products/departments')).toEqual([]);
  expect(await open('/en/nothing-here')).toEqual([]);
});

it('has a page for every link of the demo’s banners', async () => {
  const { open, world } = await start();
  const audience = audienceOf({ world, market: MARKETS.kwt, language: 'en' });
  // Turning the payloads into one JSON text finds links at any depth, without knowing the shape of
  // each banner. A campaign without a payload becomes null and adds none.
  const content = JSON.stringify([...CAMPAIGNS.values()].map(({ payload }) => payload?.(audience)));
  const links = new Set(content.match(/https:\/\/www\.halvenor\.example[^"]+/g));

  // Guards the loop below, which would pass without checking anything if the pattern found no
  // link.
  expect(links.size).toBeGreaterThan(0);
  // `expect.anything()` accepts any screen, but the array around it demands exactly one per link.
  for (const link of links) expect([link, await open(link)]).toEqual([link, [expect.anything()]]);
});

it('ends every failure on the error screen', async () => {
  const { open, world } = await start({
    // With super categories, home would have loaded the categories already.
    prepare: (world) => world.setToggles({ isFeatureSuperCategoriesEnabled: false }),
  });
  // Set without `once`, both failures last for all the links below.
  world.fail('GET /deeplink');
  world.fail('GET /categories');

  for (const deeplinkURL of [
    '/en/unknown',
    '/products/departments?id=1',
    '/en/pie-write-review-container?bvaction=rr_submit_review',
    undefined,
  ]) {
    // The failed link travels along to the error screen, which can then try it again. A missing
    // link ends there as well, with `deeplinkURL` undefined.
    expect(await open(deeplinkURL)).toMatchObject([['deeplinkErrorScreen', { deeplinkURL }]]);
  }
});

it('leads back to the page with the link once a second try has opened it', async () => {
  const app = await renderApp();
  // Returns a function, because `until` has to ask again as the navigation proceeds.
  const isInFront = (route: string) => () =>
    navigationService.getCurrentRouteData().currentRouteKey === route;
  await act(() => navigationService.navigate('productCategories'));
  // Only the first request fails, so the second try can succeed.
  app.world.fail('GET /deeplink', { once: true });
  await act(() => injectLinkingService().handleUrl({ url: '/en/discover-care' }));

  await fireEvent.press(await screen.findByText('Try Again'));
  await app.until(isInFront('advancedPage'));
  // One step back must reach the page with the link. If the error screen had stayed in the
  // history, she would land there instead.
  await act(() => navigationRef.goBack());
  await app.until(isInFront('productCategories'));
});

it('opens a slow link only while she is on the page with it, unless it came from outside', async () => {
  const { open, opened, world } = await start();
  world.answer('GET /deeplink', { type: 'CONTENT', url: '/en/faqs' });
  const release = world.hold('GET /deeplink');
  // Not awaited yet: the page has to change while the request is still held.
  const pressed = open('/en/slow');
  await act(() => navigationRef.dispatch(CommonActions.navigate('elsewhere')));
  release();
  expect(await pressed).toEqual([]);

  const { startListen, stopListen } = injectLinkingService();
  startListen();
  const releaseAgain = world.hold('GET /deeplink');
  device.openLink('halvenor://slow');
  // Listening ends while the link is still being resolved, which must not cancel it. She also
  // changes the page before the answer comes, yet a link from outside opens all the same.
  stopListen();
  await act(() => navigationRef.dispatch(CommonActions.goBack()));
  releaseAgain();
  await waitFor(() => expect(opened).toEqual([['faqs', {}]]));
});

it('handles an incoming link once however often it is started', async () => {
  const { opened } = await start();
  const { startListen, stopListen } = injectLinkingService();

  startListen();
  // The second start must not add a second listener, which would open 'faqs' twice. The contact
  // link comes after the stop and is not expected.
  startListen();
  device.openLink('halvenor://faqs');
  stopListen();
  device.openLink('halvenor://contact');

  await waitFor(() => expect(opened).toEqual([['faqs', {}]]));
});

it('opens a link that came before the shop could, though the app has restarted itself since', async () => {
  const { opened } = await start();
  // Stands for the start of the app's own code, which sets up linking anew each time.
  const launch = () => {
    initLinking({ domains: [], appScheme: 'halvenor' });
    return injectLinkingService();
  };
  // Two links are waiting here: the one that launched the app and a later one that arrived while
  // links were held. After the restart only the later one opens.
  phone.launchLink = 'halvenor://contact';
  launch().holdLinks();
  device.openLink('halvenor://faqs');

  await restartApp();
  launch().startListen();
  await waitFor(() => expect(opened).toEqual([['faqs', {}]]));

  await restartApp();
  launch().startListen();
  // Sent as a marker after another restart. The list then reads 'faqs', 'myFit', which shows that
  // the held link was not opened again.
  await injectLinkingService().handleUrl({ url: 'halvenor://myFit' });
  expect(opened.map(([route]) => route)).toEqual(['faqs', 'myFit']);
});

it('opens a launch link once, though a phone gives it again after the restart', async () => {
  const { opened } = await start();
  phone.launchLink = 'halvenor://faqs';
  async function launch() {
    initLinking({ domains: [], appScheme: 'halvenor' });
    const { startListen } = injectLinkingService();
    startListen();
    startListen();
    // Waits until the launch link can be read, so that the service has had its chance to pick it
    // up before the test goes on.
    await links.getInitialUrl();
  }

  await launch();
  await waitFor(() => expect(opened).toEqual([['faqs', {}]]));

  await restartApp();
  await launch();
  // Opens a different link after the restart: had the launch link been taken again, 'faqs' would
  // stand in the list twice.
  await injectLinkingService().handleUrl({ url: 'halvenor://contact' });
  expect(opened.splice(0)).toEqual([
    ['faqs', {}],
    ['contactUs', {}],
  ]);

  // No restart comes before this launch, so it counts as a new start and the same link opens
  // again. The `splice` above has emptied the list for it.
  await launch();
  await waitFor(() => expect(opened).toEqual([['faqs', {}]]));
});
