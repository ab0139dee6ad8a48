import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import type { RouteName } from './routeNames';
import type { AppNavigation, ParamList, ParamsOf } from './routes';

/**
 * The screen's navigation handle. `navigate` finds a route by its bare name wherever it is nested
 * and returns to it when it is already open; `push` opens it once more.
 */
export const useAppNavigation = <Name extends RouteName = RouteName>() =>
  useNavigation<AppNavigation<Name>>();

/** The name only selects the type, so a screen that serves several routes names any one of them. */
export function useRouteParams<Name extends RouteName>(_name: Name): ParamsOf<Name> {
  return useRoute<RouteProp<ParamList>>().params as ParamsOf<Name>;
}

/**
 * Gives a name for what belongs to this opening of a screen alone, such as its copy of a slice. `shown` tells
 * apart what one opening shows in turn, such as several products. A side screen that works on the same copy
 * gets this name as its `owner` parameter.
 */
export function useOwner(shown = ''): string {
  const { key, params } = useRoute<RouteProp<Record<string, { owner?: string } | undefined>>>();
  return params?.owner ?? `${shown}@${key}`;
}

/** The `shown` from which `useOwner` made the name. */
export const getShownBy = (owner: string) => owner.split('@')[0];
