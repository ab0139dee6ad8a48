/*
 * Runs the two routers and the navigation service inside a real navigation container and checks
 * which routes stay open. One small route tree serves twice: `Navigator` draws it, and
 * `resolveNestedAction` searches it for an action that no navigator took. Every test starts with
 * `walk`, which renders the tree, dispatches a list of actions in turn and returns the open routes
 * as one string. Tests that go on from there read the root state again through the shared service.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, StackActions, type NavigationAction } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import type { AnyState } from './getRouteData';
import { navigationRef, navigationService } from './navigationService';
import { resolveNestedAction, stackRouter, tabRouter, type RouteNode } from './routers';

/**
 * Without children `routes` stays undefined, as an empty array would be truthy and make
 * `Navigator` draw a navigator with no screens.
 */
const node = (name: string, ...routes: (RouteNode | string)[]): RouteNode => ({
  name,
  routes:
    routes.length > 0
      ? routes.map((route) => (typeof route === 'string' ? { name: route } : route))
      : undefined,
});

/**
 * `productDetail` lies in two tabs, and `magazineDetails` in a tab and in a root stack, so the
 * tests can tell which copy was chosen. The first child of each navigator is the one open at the
 * start.
 */
const tree = [
  node(
    'bottomTab',
    node('home', 'mainHome', 'productList', 'productDetail', 'magazineDetails'),
    node('search', 'productCategories', 'productDetail', 'productSearch'),
    node('myAccount', 'myAccountHome', 'settings'),
  ),
  node('secureCheckout'),
  node('shopPages', 'magazineList', 'magazineDetails'),
  node('faqs'),
];

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

function Navigator({ name, routes }: RouteNode) {
  const Screen = name === 'bottomTab' ? Tab.Screen : Stack.Screen;
  const screens = routes?.map((route) => (
    <Screen key={route.name} name={route.name}>
      {() => route.routes && <Navigator {...route} />}
    </Screen>
  ));
  return name === 'bottomTab' ? (
    <Tab.Navigator backBehavior="history" UNSTABLE_router={tabRouter}>
      {screens}
    </Tab.Navigator>
  ) : (
    <Stack.Navigator UNSTABLE_router={stackRouter}>{screens}</Stack.Navigator>
  );
}

/** The open routes of the navigators in front, such as "bottomTab / home / mainHome productList". */
function describeOpen(state?: AnyState): string {
  const front = state?.routes[state.index ?? 0];
  // A stack lists its routes from the bottom up. Tabs name only the one in front, since their
  // state holds the others whether visited or not.
  const names =
    state?.type === 'tab' ? front?.name : state?.routes.map(({ name }) => name).join(' ');
  return [names, front?.state && describeOpen(front.state)].filter(Boolean).join(' / ');
}

const go = (name: string, params?: object, pop?: boolean): NavigationAction => ({
  type: 'NAVIGATE',
  payload: { name, params, pop },
});

/**
 * The answer can be empty, as for `nowhere`, or two actions whose order counts: a push of
 * `productDetail` from above the tabs first navigates to the tab, then pushes onto the stack in
 * it.
 */
function openNested(action: NavigationAction) {
  const state = navigationService.getCurrentStateData();
  if (state) resolveNestedAction(action, tree, state).forEach(navigationService.dispatch);
}

async function walk(actions: NavigationAction[]) {
  await render(
    <NavigationContainer ref={navigationRef} onUnhandledAction={openNested}>
      <Navigator name="root" routes={tree} />
    </NavigationContainer>,
  );
  // Each action gets its own `act`, so that the next one meets the state which the last one left.
  for (const action of actions) await act(() => navigationService.dispatch(action));
  return describeOpen(navigationService.getCurrentStateData());
}

// The tabs end each turn by a timer of their own.
beforeEach(() => jest.useFakeTimers());

it('drops what is asked before the container is ready', async () => {
  // Nothing is rendered yet, so 'home' below is the service's fixed answer, and the empty walk
  // shows that the request was not kept for later.
  navigationService.navigate('faqs');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('home');
  expect(await walk([])).toBe('bottomTab / home / mainHome');
});

// Where tabs share a route, closeness decides. With `search` in front below `secureCheckout` and
// `faqs`, the path through `search` scores 1 + 3 = 4 and the one through `home` 1 + 1 = 2, so
// `productDetail` opens in `search`.
it.each<[string, NavigationAction[], string]>([
  ['finds a route in a tab never visited', [go('settings')], 'myAccount / myAccountHome settings'],
  [
    'keeps a tab’s first screen below a nested one',
    [go('search', { screen: 'productDetail' })],
    'search / productCategories productDetail',
  ],
  [
    'returns to an open route',
    [go('productList'), go('productDetail'), go('productList')],
    'home / mainHome productList',
  ],
  [
    'leaves covering routes for the tab below them',
    [go('search'), go('secureCheckout'), go('faqs'), go('productDetail')],
    'search / productCategories productDetail',
  ],
  [
    'pushes into the tab below a covering route',
    [go('productDetail'), go('faqs'), StackActions.push('productDetail')],
    'home / mainHome productDetail productDetail',
  ],
  [
    'opens a route anew above an open one, also from another tab',
    [go('productList'), go('search'), go('productList', undefined, false)],
    'home / mainHome productList productList',
  ],
  ['ignores an unknown route', [go('nowhere')], 'home / mainHome'],
])('%s', async (_, actions, open) => {
  expect(await walk(actions)).toBe(`bottomTab / ${open}`);
});

const details = 'magazineDetails';
// In the last case the copy in `home` scores 1 + 3 + 3 = 7. The one in `shopPages`, at root index
// 2, scores 19 + 3 = 22, so `navigate` returns to it and drops `secureCheckout` above it.
it.each<[string, NavigationAction[], string]>([
  ['above a page that covers them', [go('faqs'), go(details)], 'bottomTab faqs shopPages'],
  ['above a tab without it', [go('search'), StackActions.push(details)], 'bottomTab shopPages'],
  ['where it is open', [go(details), go('faqs'), go(details)], 'bottomTab / home / mainHome'],
  [
    'where it was opened last',
    [go(details), go('faqs'), StackActions.push(details), go('secureCheckout'), go(details)],
    'bottomTab faqs shopPages',
  ],
])('opens a page that the tabs share %s', async (_, actions, below) => {
  expect(await walk(actions)).toMatch(new RegExp(`^${below}.* ${details}$`));
});

it('finds a tab as she left it, whatever was once opened in it', async () => {
  const pressTab = (name: string) =>
    act(() => {
      const tabs = navigationService.getCurrentStateData()?.routes[0]?.state;
      // The very object stored in the route is sent again, as a press on the tab does. It already
      // has `initial`, so `tabRouter` does not copy it, and the `productDetail` once opened in
      // `search` stays closed.
      const params = tabs?.routes.find((route) => route.name === name)?.params;
      navigationService.dispatch({ ...go(name, params), target: tabs?.key });
    });

  await walk([
    go('search', { screen: 'productDetail' }),
    StackActions.pop(),
    go('home', { screen: 'productList' }),
    go('productDetail'),
  ]);
  await pressTab('search');
  expect(describeOpen(navigationService.getCurrentStateData())).toBe(
    'bottomTab / search / productCategories',
  );
  await pressTab('home');
  expect(describeOpen(navigationService.getCurrentStateData())).toBe(
    'bottomTab / home / mainHome productList productDetail',
  );
});

// Each step is one Back. It first closes what is open inside the tab in front, and only then
// changes tabs. After the last step `home` must have nowhere left to go.
it.each<[string, NavigationAction[], string[]]>([
  [
    'to the page that another tab was opened from',
    [go('search', { screen: 'productDetail' }), go('myAccount')],
    ['search / productCategories productDetail', 'search / productCategories', 'home / mainHome'],
  ],
  [
    'through each tab once, however often she has changed',
    ['myAccount', 'search', 'home', 'search', 'myAccount', 'search'].map((tab) => go(tab)),
    ['myAccount / myAccountHome', 'home / mainHome'],
  ],
  ['out of the app from home', [go('search'), go('myAccount'), go('home')], []],
])('leads back %s', async (_, actions, steps) => {
  await walk(actions);
  for (const step of steps) {
    await act(() => navigationRef.goBack());
    expect(describeOpen(navigationService.getCurrentStateData())).toBe(`bottomTab / ${step}`);
  }
  expect(navigationRef.canGoBack()).toBe(false);
});

it('opens a page once when its link is pressed twice, and again from the page itself', async () => {
  await walk([go('productList')]);
  const pressTwice = async () => {
    // Read once for both presses, so the second still names the page that held the link. That page
    // is no longer in front, and the push is dropped. In the next round the source is the detail
    // page itself, so its first press opens another.
    const source = navigationRef.getCurrentRoute()?.key;
    const push = { ...StackActions.push('productDetail', { id: 1 }), source };
    await act(() => navigationService.dispatch(push));
    await act(() => navigationService.dispatch(push));
  };
  await pressTwice();
  await pressTwice();
  expect(describeOpen(navigationService.getCurrentStateData())).toBe(
    'bottomTab / home / mainHome productList productDetail productDetail',
  );
});

it.each([
  ['productDetail', 'bottomTab / home / mainHome productDetail'],
  ['magazineDetails', 'bottomTab faqs shopPages / magazineDetails'],
])('opens %s once when its link on a page above the tabs is pressed twice', async (name, open) => {
  await walk([go('faqs')]);
  // `resolveNestedAction` hands `source` on with the push it builds. Without it the stack could
  // not recognise the second press.
  const press = { ...StackActions.push(name), source: navigationRef.getCurrentRoute()?.key };
  // As the container does: no navigator above the page with the link has this route.
  await act(() => openNested(press));
  await act(() => openNested(press));
  expect(describeOpen(navigationService.getCurrentStateData())).toBe(open);
});

it('resets to the first screen of the home tab', async () => {
  await walk([go('productList'), go('settings'), go('secureCheckout')]);
  await act(navigationService.resetToMainPage);
  expect(describeOpen(navigationService.getCurrentStateData())).toBe('bottomTab / home / mainHome');
});

it('leaves nothing open in the tabs behind, and the one in front as it is', async () => {
  await walk([go('productList'), go('search', { screen: 'productDetail' }), go('settings')]);
  await act(navigationService.closeTabsBehind);
  const open = () => describeOpen(navigationService.getCurrentStateData());
  expect(open()).toBe('bottomTab / myAccount / myAccountHome settings');
  // Closes `settings` first, or Back would only do that. The next Back leads to `home` and not to
  // `search`, as the reset tabs no longer tell how she came.
  await act(() => navigationRef.dispatch(StackActions.popToTop()));
  await act(() => navigationRef.goBack());
  expect(open()).toBe('bottomTab / home / mainHome');
  await act(() => navigationService.navigate('search'));
  expect(open()).toBe('bottomTab / search / productCategories');
});
