import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RouteName } from '@framework/core/navigation/routeNames';
import type { Translate } from '@framework/services/locale/LocaleService';
import type { ThemeValues } from '@framework/ui/theme/useTheme';

export interface OptionsContext {
  navigation: NativeStackNavigationProp<ParamListBase>;
  t: Translate;
  colors: ThemeValues['colors'];
  /** What the stack gives every route's content. */
  contentStyle: object;
}

/** Options of one route, laid over its stack's. */
export type RouteOptions = (context: OptionsContext) => NativeStackNavigationOptions;

export interface RouteProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

export interface Route {
  name: RouteName;
  component: ComponentType;
  options?: RouteOptions;
  initialParams?: object;
  /** `navigate` returns only to an open route with the same id. */
  getId?: (route: { params?: { owner?: string; productCode?: string } }) => string | undefined;
  /** The routes of the navigator that this route holds. */
  routes?: Route[];
}
