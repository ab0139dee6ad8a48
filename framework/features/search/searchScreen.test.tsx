/*
 * Tests search through the rendered app: typing, pressing, moving between tabs and going back,
 * with a simulated network behind it. Most tests first wait for the tab bar and then open the
 * search page. Where timing matters, a request is held, something else happens meanwhile, and then
 * the answer is released. The checks look at the visible text, the current route or what the
 * simulated device recorded.
 */
import { CommonActions } from '@react-navigation/native';
import {
  act,
  fireEvent,
  renderHook,
  screen,
  userEvent,
  waitFor,
} from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { injectLogicProvider, injectUIProvider, useHook } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { renderApp } from '@test/app';
import { device } from '@test/kits';

import { fetchSearchResultsRequest } from './model/actions';
import { createSearchQueryItem } from './model/queries';
import { selectRecentSearches } from './model/selectors';

it('offers the coupon from the camera bar of the search-by-image experiment', async () => {
  await renderApp();
  // The bar and its logic are separate registry entries, so both need the variant: with the
  // control bar there would be no button to press.
  const experiment = { SearchBottomBar: 'variantA', useProductSearchBottomBarLogic: 'variantA' };
  injectUIProvider().reInitWithAB(experiment);
  injectLogicProvider().reInitWithAB(experiment);
  await screen.findByTestId('Touchable_Search_Tab');
  await act(() => navigationService.navigate('search', { screen: 'productSearch' }));
  await screen.findByText('satin pyjamas');
  // The keyboard is still closed at this point, and the bar must not show yet.
  expect(screen.queryByText('Search with a photo')).toBeNull();

  // No real keyboard opens in a test, so its event is sent by hand, with the height that the bar
  // needs for its position.
  await act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  await userEvent.press(screen.getByText('Search with a photo'));
  await userEvent.press(await screen.findByText('Copy code'));

  expect(device.sent.clipboard).toBe('WELCOME10');
});

it('opens the search tab for a query from anywhere, and keeps the other tabs', async () => {
  await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  // Reads the nested state of the first root route, which holds the tabs. It is a function because
  // navigation replaces the state object, and an earlier one would be out of date.
  const tabs = () => navigationService.getCurrentStateData()?.routes[0]?.state;
  const tabNames = tabs()?.routes.map(({ name }) => name);

  const { result } = await renderHook(() => useHook('useNavigateToSearch')());
  await act(() => result.current('silk'));
  // The index points to the focused tab.
  await waitFor(() => expect(tabs()?.routes[tabs()?.index ?? 0]?.name).toBe('search'));

  // Opening search must move the focus without dropping or reordering the other tabs.
  expect(tabs()?.routes.map(({ name }) => name)).toEqual(tabNames);
});

// The two queries take different ways out of a search: 'bra' opens results, while 'gift card'
// stands for a page reached by a link. Neither may pull the shopper back once she is on another
// tab.
it.each([
  ['the results', 'bra'],
  ['the page that the query stands for', 'gift card'],
])('does not fetch her from another tab to %s', async (_, query) => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  await act(() => navigationService.navigate('search', { screen: 'productSearch' }));
  await screen.findByText('satin pyjamas');
  // Held only after the page has shown its content, so that the answer in question is the one to
  // the submitted query.
  const answer = app.world.hold('GET /products/search/suggested');
  await userEvent.type(screen.getByPlaceholderText('Start typing to search'), query, {
    submitEditing: true,
  });

  await act(() => navigationService.navigate('home', { screen: 'mainHome' }));
  answer();
  // The request must have ended before the checks, or they would pass merely because nothing had
  // happened yet.
  await app.until((state) => !selectIsRequestLoading(fetchSearchResultsRequest)(state));
  expect(navigationService.getCurrentRouteData()).toMatchObject({ currentRouteKey: 'mainHome' });
  expect(device.sent.adjust.links).toEqual([]);
});

it('opens the results of what was submitted, whatever is typed meanwhile', async () => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  await act(() => navigationService.navigate('search', { screen: 'productSearch' }));
  await screen.findByText('satin pyjamas');
  const field = screen.getByPlaceholderText('Start typing to search');

  // The answer is held between submitting 'bra' and typing 'bralette', so the field already has
  // the newer text when the results open.
  const answer = app.world.hold('GET /products/search/suggested');
  await userEvent.type(field, 'bra', { submitEditing: true });
  await fireEvent.changeText(field, 'bralette');
  answer();

  // The route must carry 'bra', which shows that the submitted query is used and not the current
  // text of the field.
  await waitFor(() =>
    expect(navigationService.getCurrentRouteData()).toMatchObject({
      params: { searchQuery: 'bra' },
    }),
  );
});

it('comes back from results to a page that is not blank, and counts a space as no other search', async () => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  await act(() => navigationService.navigate('search', { screen: 'productSearch' }));
  const field = await screen.findByPlaceholderText('Start typing to search');
  // The search page can stay mounted behind the results, so a plain text query might find it
  // there. With this option a match has to be visible.
  const inFront = { includeHiddenElements: false };
  async function comeBack() {
    const isIn = (route: string) =>
      waitFor(() => expect(navigationService.getCurrentRouteData().currentRouteKey).toBe(route));
    // Going back before the results have opened would leave the search page itself, so the arrival
    // is awaited first.
    await isIn('productList');
    await act(() => navigationService.dispatch(CommonActions.goBack()));
    await isIn('productSearch');
  }

  await fireEvent.press(await screen.findByText('lace bra', inFront));
  await comeBack();
  // The field keeps the picked query, and the trending searches are visible again beside it.
  expect(field.props.value).toBe('lace bra');
  expect(screen.getByText('Trending Searches', inFront)).toBeTruthy();

  // Sends the text with the trailing space that a phone's word completion adds.
  await fireEvent(field, 'submitEditing', { nativeEvent: { text: 'lace bra ' } });
  await comeBack();
  // Two searches were made, but 'lace bra' and 'lace bra ' count as one.
  expect(app.select(selectRecentSearches)).toHaveLength(1);
});

it('names the category of a recent search in plain text', async () => {
  // Stored with its entity still encoded, so the decoding has to happen on the way to the screen.
  const recentSearches = [createSearchQueryItem('candles', 'Home &amp; Living')];
  await renderApp({ stored: { search: { recentSearches } } });
  await screen.findByTestId('Touchable_Search_Tab');
  await act(() => navigationService.navigate('search', { screen: 'productSearch' }));
  expect(await screen.findByText('Home & Living')).toBeTruthy();
});

it('follows no link of a search that she has replaced by another', async () => {
  const { world } = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  await act(() => navigationService.navigate('search', { screen: 'productSearch' }));
  await screen.findByText('satin pyjamas');

  const SEARCH = 'GET /products/search/suggested';
  // Matches a request by the values of its query, whatever the name of the parameter that holds
  // the text.
  const asksFor = (text: string) => ({
    when: ({ query }: { query: object }) => Object.values(query).includes(text),
  });
  // Only 'sale' is given a link, so ending up at the results for 'lace' shows that the link was
  // not followed.
  world.answer(SEARCH, { redirectUrl: '/en/faqs' }, asksFor('sale'));
  // Each text gets its own hold, so the two answers can be released separately and in a chosen
  // order.
  const [answerSale, answerLace] = ['sale', 'lace'].map((text) =>
    world.hold(SEARCH, asksFor(text)),
  );
  // Both are submitted while their answers are held, so 'lace' replaces a search that is still
  // waiting.
  for (const text of ['sale', 'lace'])
    await fireEvent(screen.getByPlaceholderText('Start typing to search'), 'submitEditing', {
      nativeEvent: { text },
    });
  // The replaced search is answered first, which gives its link every chance to open before 'lace'
  // gets its answer.
  answerSale?.();
  // Any status will do: what matters is that the request for 'sale' is over before the test goes
  // on.
  await waitFor(() =>
    expect(world.requests(SEARCH).find(asksFor('sale').when)?.status).toBeDefined(),
  );
  answerLace?.();
  await waitFor(() =>
    expect(navigationService.getCurrentRouteData()).toMatchObject({
      params: { searchQuery: 'lace' },
    }),
  );
});

it('heads no recommendations that an empty search has not got', async () => {
  const app = await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  // Picks out the request for the empty search's recommendations by a name somewhere in its body,
  // and leaves other requests to the same endpoint alone.
  const asked = ({ body }: { body: unknown }) => /NO_RESULTS/.test(JSON.stringify(body));
  // A well-formed answer that has recommendations data but no products in it.
  const data = { originType: 'recommendations', slots: [] };
  const choice = {
    name: 'NO_RESULTS',
    decisionId: '1',
    variations: [{ id: 1, payload: { data } }],
  };
  app.world.answer('POST /customer/dy/choose', { choices: [choice] }, { when: asked });
  await act(() =>
    navigationService.navigate('productList', { categoryId: 'search', searchQuery: 'zzz' }),
  );
  // The missing heading proves something only after the empty recommendations have reached the
  // store, so the test waits for them first.
  await app.until(({ products }) => Object.values(products).some((list) => list?.recommendations));
  expect(await screen.findByText('We’re sorry!')).toBeTruthy();
  // Uses queryByText, which returns null for a missing text where getByText would throw.
  expect(screen.queryByText('Recently Viewed')).toBeNull();
});

it('keeps the filters at hand when they leave nothing of a search', async () => {
  await renderApp();
  await screen.findByTestId('Touchable_Search_Tab');
  // The search for 'bra' starts with a size filter that no product matches, so the filter, not the
  // query, is what empties the list.
  await act(() =>
    navigationService.navigate('productList', {
      categoryId: 'search',
      categoryTitle: 'search',
      searchQuery: 'bra',
      preselectedAppliedFilterOptions: { attr_size: ['60K'] },
    }),
  );
  // The filter button has to stay beside the count of 0, or the shopper could not undo the filter
  // that emptied the list.
  expect(await screen.findByText('0 Items')).toBeTruthy();
  expect(screen.getByText('Filter & Sort')).toBeTruthy();
});
