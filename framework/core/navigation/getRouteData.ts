import type { NavigationState, PartialState } from '@react-navigation/native';

import { withoutSecrets } from './secrets';

export type AnyState = NavigationState | PartialState<NavigationState>;

export interface RouteData {
  params?: Record<string, unknown>;
  /** The tab in front. */
  navigatorKey?: string;
  currentRouteKey: string;
  /** The root routes below the current one, nearest first. */
  routeHistory: string[];
}

// A route's key is its name, "-" and an id.
const nameOf = (key = '') => key.split('-')[0] ?? '';

function lastVisitedTab(state?: AnyState) {
  const entry = state?.routes[0]?.state?.history?.at(-1);
  return entry && typeof entry === 'object' && 'key' in entry
    ? nameOf(String(entry.key))
    : undefined;
}

export function getRouteData(
  state?: AnyState,
  route?: { key?: string; params?: object },
): RouteData {
  const routesBelow = state?.routes.slice(0, state.index ?? 0) ?? [];
  return {
    params: route?.params && withoutSecrets({ ...route.params }),
    navigatorKey: lastVisitedTab(state),
    currentRouteKey: nameOf(route?.key),
    routeHistory: routesBelow.map(({ key }) => nameOf(key)).reverse(),
  };
}
