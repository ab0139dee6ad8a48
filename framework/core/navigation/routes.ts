import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { NavigatorRouteName, RouteName } from './routeNames';

/**
 * The parameters of each route. The feature that owns a screen adds its route here, with
 * `| undefined` when the screen also opens without parameters:
 *
 *     declare module '@framework/core/navigation/routes' {
 *       interface Routes { orderDetails: { orderId: string } }
 *     }
 */
export interface Routes {}

export type ParamsOf<Name extends RouteName> = Name extends keyof Routes
  ? Routes[Name]
  : Name extends NavigatorRouteName
    ? NestedTarget | undefined
    : object | undefined;

/** A route inside a navigator. With `initial: false` the navigator's first screen stays below it. */
export type NestedTarget = {
  [Name in RouteName]: { screen: Name; params?: ParamsOf<Name>; initial?: boolean };
}[RouteName];

export type ParamList = { [Name in RouteName]: ParamsOf<Name> };

export type NavigateArgs<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

export type AppNavigation<Name extends RouteName = RouteName> = NativeStackNavigationProp<
  ParamList,
  Name
>;
