import { screens } from '@framework/assembly/tables';
import type { NavigatorRouteName, ScreenRouteName } from '@framework/core/navigation/routeNames';
import { WithPortalHost } from '@framework/ui/molecules/sheets/Portal';

import { brandScreens } from '../../screens';
import { StackNavigator } from '../StackNavigator';
import { bare } from './options';
import type { Route, RouteOptions } from './types';

const EmptyScreen = () => null;

export const emptyRoute = (name: ScreenRouteName): Route => ({ name, component: EmptyScreen });

export function screen(name: ScreenRouteName, screenName: string, options?: RouteOptions): Route {
  const component = screens[screenName];
  if (!component) throw new Error(`No module registers ${screenName}, which ${name} shows`);
  return { name, component, options };
}

/** A side screen of one list, product or map. The same screen for another one opens above it. */
export const sideScreen = (...route: Parameters<typeof screen>): Route => ({
  ...screen(...route),
  getId: ({ params }) => params?.owner ?? params?.productCode,
});

export const brandScreen = (
  name: ScreenRouteName,
  screenName: keyof typeof brandScreens,
  options?: RouteOptions,
): Route => ({ name, component: brandScreens[screenName], options });

/** A route that holds a stack, which opens on the first of its routes. */
export function stack(name: NavigatorRouteName, routes: Route[], portalHost?: string): Route {
  const Stack = () => {
    const content = <StackNavigator routes={routes} />;
    return portalHost ? <WithPortalHost name={portalHost}>{content}</WithPortalHost> : content;
  };
  return { name, component: Stack, routes, options: bare };
}
