/*
 * Checks the shop's pages in the running app: shared pages inside each tab, filters and reviews of
 * one list or product opened above those of another, and a magazine that fails or has nothing to
 * show. The tests begin with `start`, move by dispatching navigation actions or pressing what is
 * on screen, and judge by visible texts and the service's route data. Where a request has to hang
 * or fail, `app.world` is told so before the page that sends it opens.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { RouteName } from '@framework/core/navigation/routeNames';
import { injectLinkingService } from '@framework/services/inject';
import { CATEGORY } from '@sandbox/data/catalogue/categories.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { findProduct } from '@sandbox/data/catalogue/products.ts';
import { renderApp } from '@test/app';

import { bottomTab } from './tabs';

const pyjamas = findProduct(EXAMPLE.sized);
const bras = { categoryId: CATEGORY.bras };
const article = { url: 'five-signs', page: 'home-0' };

/** The routes that several tabs hold, and a text of the sandbox's that each one shows. */
const SHARED: [route: RouteName, params: object | undefined, text: string | RegExp][] = [
  ['productDetail', { sku: EXAMPLE.sized, styleCode: pyjamas?.style.code }, 'Midnight'],
  ['productList', bras, '45 Items'],
  ['noStackAnimationProductList', bras, '45 Items'],
  ['productSearch', undefined, 'satin pyjamas'],
  ['magazineList', undefined, 'Read the story'],
  ['magazineDetails', article, /support comes from its band/],
  ['instagramFeed', undefined, 'Sleepwear'],
];

const open = (name: string, params?: object) =>
  act(() => navigationService.dispatch(CommonActions.navigate(name, params)));

/**
 * Waits for a navigation state, since an action dispatched before the navigator has mounted would
 * have nothing to act on.
 */
async function start(market?: 'qat') {
  const app = await renderApp({ market });
  await app.until(navigationService.getCurrentStateData);
  return app;
}

// The cases come from `bottomTab` itself, so a new tab is tested without a change here.
it.each(bottomTab.routes ?? [])(
  'opens the shared routes inside the tab $name',
  async ({ name: tab, routes = [] }) => {
    await start();
    for (const [route, params, text] of SHARED) {
      // A tab need not hold every shared page. The bag's stack, for one, has only `productDetail`
      // and `instagramFeed`.
      if (!routes.some(({ name }) => name === route)) continue;
      // `initial: false` puts the tab's first page underneath, which gives the `goBack` at the end
      // of the round somewhere to land.
      await open(tab, { screen: route, params, initial: false });
      await screen.findAllByText(text);
      // The text alone would not prove the place, because `shopPages` on the root holds the same
      // pages.
      expect(navigationService.getCurrentRouteData()).toMatchObject({
        navigatorKey: tab,
        currentRouteKey: expect.stringContaining(route),
      });
      await act(() => navigationService.dispatch(CommonActions.goBack()));
    }
  },
  120_000,
);

// `search` lists no filter routes, unlike `home`, so the navigate passes up to the root stack.
it('filters a list on the root stack when its tab has no filters of its own', async () => {
  await start();
  await open('search', { screen: 'productList', params: bras, initial: false });
  await screen.findByText('45 Items');
  await fireEvent.press(screen.getByText('Filter & Sort'));
  await fireEvent.press(await screen.findByText('Colour'));

  expect(await screen.findByText('Beige')).toBeTruthy();
  // The history starts with the route just below the current one. The open colour options are
  // therefore not in it.
  expect(navigationService.getCurrentRouteData().routeHistory).toEqual([
    'productsFilters',
    'bottomTab',
  ]);
});

it('opens the filters of a linked list above those of another', async () => {
  await start();
  await open('search', { screen: 'productList', params: bras, initial: false });
  await fireEvent.press(await screen.findByText('Filter & Sort'));
  await screen.findByText('Colour');
  const link = StackActions.push('productList', { categoryId: CATEGORY.briefs });
  await act(() => navigationService.dispatch(link));
  await fireEvent.press(await screen.findByText('Filter & Sort'));

  // With the first filters open on the root, the linked list lands in `shopPages` above them. Its
  // own filters then open on top as a second `productsFilters`, instead of returning to the first.
  expect(navigationService.getCurrentRouteData()).toMatchObject({
    currentRouteKey: 'productsFilters',
    routeHistory: ['shopPages', 'productsFilters', 'bottomTab'],
  });
});

it('keeps the filters that she is choosing when a link would close a form below them', async () => {
  await start();
  await open('contactUs');
  await fireEvent.changeText(await screen.findByLabelText(/First Name/), 'Mona');
  // Beige arrives with the link and Black is pressed later, so the last check proves that both the
  // given and the chosen colour survive.
  const link = StackActions.push('productList', {
    ...bras,
    preselectedAppliedFilterOptions: { 'attr_color.value': ['Beige'] },
  });
  await act(() => navigationService.dispatch(link));
  await fireEvent.press(await screen.findByText('Filter & Sort'));
  await fireEvent.press(await screen.findByText('Colour'));
  await userEvent.press(await screen.findByText('Black'));

  // The form below still holds an unsent name, and this link must remove neither the form nor the
  // filters above it.
  await act(() => injectLinkingService().handleUrl({ url: 'halvenor://wishlist' }));
  expect(navigationService.getCurrentRouteData().routeHistory).toContain('contactUs');
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  expect(await screen.findByText('Beige, Black')).toBeTruthy();
});

it('returns from the reviews of a linked product to those of the first', async () => {
  await start();
  await open('detailedProductReview', { productCode: EXAMPLE.sized });
  // The title carries the number of reviews and so tells the two products apart, which works only
  // while their counts differ.
  const title = (await screen.findByText(/^Reviews \(\d+\)$/)).props.children;
  await open('detailedProductReview', { productCode: EXAMPLE.bra });
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  expect(await screen.findByText(title)).toBeTruthy();
});

it('loads the reviews that those of a linked product have interrupted', async () => {
  const app = await start();
  const reviews = 'GET /products/bazaar-voice/reviews';
  // `once` holds just the first request, so the one sent after the return can be answered.
  app.world.hold(`${reviews}/${EXAMPLE.sized}`, { once: true });
  await open('detailedProductReview', { productCode: EXAMPLE.sized });
  app.world.fail(`${reviews}/${EXAMPLE.bra}`);
  await open('detailedProductReview', { productCode: EXAMPLE.bra });
  // Waiting for the failure makes sure that the second product's page has finished before Back
  // uncovers the first.
  await screen.findByText('Try Again');
  await act(() => navigationService.dispatch(CommonActions.goBack()));

  expect(await screen.findByText(/^Reviews \(\d+\)$/)).toBeTruthy();
});

it('offers to try again when the magazine cannot load', async () => {
  const app = await start();
  // Only the first request fails, so pressing Try Again has to bring the stories.
  app.world.fail('GET /content/page/magazine-teasers', { once: true });
  await open('magazineList');
  await fireEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findAllByText('Read the story')).not.toEqual([]);
});

// An empty magazine has to show its own message, not the offer to try again.
it('says that the magazine is empty in a market without one', async () => {
  await start('qat');
  await open('magazineList');

  expect(await screen.findByText('Nothing here yet')).toBeTruthy();
});
