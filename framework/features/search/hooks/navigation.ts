/*
 * Hides the header of the search screen and opens a query's results by rewriting the navigation
 * state. The rewrite takes the root state, swaps the content of `bottomTab` for one with a fresh
 * search tab in front, and resets the navigator to the result.
 */
import type { NavigationState, PartialRoute, PartialState, Route } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import type { AnyState } from '@framework/core/navigation/getRouteData';
import type { Routes } from '@framework/core/navigation/routes';

export function useProductSearchNavigationHeader(): void {
  const navigation = useAppNavigation();
  useLayoutEffect(
    () => navigation.setOptions({ animation: 'none', headerShown: false }),
    [navigation],
  );
}

/**
 * Calls itself for nested states, down to routes without one. Keeping `key` lets the navigator
 * recognise the screens of the other tabs instead of mounting new ones.
 */
const toPartialRoute = ({
  key,
  name,
  params,
  state,
}: AnyState['routes'][number]): PartialRoute<Route<string>> => ({
  key,
  name,
  params,
  state: state && { index: state.index, routes: state.routes.map(toPartialRoute) },
});

/**
 * The old search tab is dropped with its history, and the list lies on top of the categories, so
 * going back leads there. Tabs home, search, cart become search, home, cart, with index 0 focusing
 * search.
 */
function withSearchResults(
  tabs: AnyState | undefined,
  searchQuery: string,
): PartialState<NavigationState> {
  const params: Routes['productList'] = {
    categoryId: SEARCH_CATEGORY_ID,
    categoryTitle: SEARCH_CATEGORY_ID,
    searchQuery,
    analyticsMetadata: {},
  };
  const searchTab = {
    name: 'search',
    state: { routes: [{ name: 'productCategories' }, { name: 'productList', params }] },
  };
  const otherTabs = (tabs?.routes ?? [])
    .filter(({ name }) => name !== searchTab.name)
    .map(toPartialRoute);
  // The tab navigator puts its routes back in order and keeps the focused one.
  return { index: 0, routes: [searchTab, ...otherTabs] };
}

function navigateToSearch(searchQuery: string) {
  const root = navigationService.getCurrentStateData();
  // Without a current state there is nothing to rewrite, and the query is dropped.
  if (!root) return;
  const routes = root.routes.map((route) =>
    route.name === 'bottomTab'
      ? { ...route, state: withSearchResults(route.state, searchQuery) }
      : route,
  );
  navigationService.reset({ ...root, routes });
}

/** Shows a query's results in the search tab, from anywhere. */
export function useNavigateToSearch() {
  return navigateToSearch;
}
