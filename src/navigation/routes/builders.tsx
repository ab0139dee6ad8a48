import { PortalHost } from '@gorhom/portal';

import { screens } from '@framework/assembly/tables';
import type { NavigatorRouteName, ScreenRouteName } from '@framework/core/navigation/routeNames';

import { brandScreens } from '../../screens';
import { StackNavigator } from '../StackNavigator';
import { bare } from './options';
import type { Route, RouteOptions } from './types';

const EmptyScreen = () => null;

export const emptyRoute: Route = { name: 'empty', component: EmptyScreen };

export const screen = (
  name: ScreenRouteName,
  screenName: string,
  options?: RouteOptions,
): Route => ({ name, component: screens[screenName], options });

export const brandScreen = (
  name: ScreenRouteName,
  screenName: string,
  options?: RouteOptions,
): Route => ({ name, component: brandScreens[screenName] ?? screens[screenName], options });

export const offered = (routes: Route[]) => routes.filter((route) => route.component);

/** A route that holds a stack. It is left out when none of its screens is offered. */
export function stack(
  name: NavigatorRouteName,
  [first, ...others]: [Route, ...Route[]],
  portalHost?: string,
): Route {
  if (offered([first, ...others]).every((route) => route === emptyRoute)) return { name };

  // The later routes need parameters, so none of them can stand in for the first.
  const routes = offered([{ ...first, component: first.component ?? EmptyScreen }, ...others]);
  const Stack = () => (
    <>
      <StackNavigator routes={routes} />
      {portalHost && <PortalHost name={portalHost} />}
    </>
  );
  return { name, component: Stack, routes, options: bare };
}
