import { CommonActions } from '@react-navigation/native';

import type { NavigatorRouteName, RouteName } from '@framework/core/navigation/routeNames';
import type { NavigateArgs } from '@framework/core/navigation/routes';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

export const to = <Name extends RouteName>(name: Name, ...[params]: NavigateArgs<Name>) =>
  CommonActions.navigate(name, params);

/** The navigator's first screen stays below, so that Back leads somewhere. */
export const within = <Name extends RouteName>(
  navigator: NavigatorRouteName,
  screen: Name,
  ...[params]: NavigateArgs<Name>
) => CommonActions.navigate(navigator, { screen, params, initial: false });

export function isSignedIn(): boolean {
  const state = dangerouslyGetStoreInstance()?.getState();
  return !!state && selectIsUserAuthorized(state);
}
