import { CommonActions, StackActions } from '@react-navigation/native';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { NavigatorRouteName, RouteName } from '@framework/core/navigation/routeNames';
import type { NavigateArgs, ParamsOf } from '@framework/core/navigation/routes';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';

export const to = <Name extends RouteName>(name: Name, ...[params]: NavigateArgs<Name>) =>
  CommonActions.navigate(name, params);

/** The navigator's first screen stays below, so that Back leads somewhere. */
export const within = <Name extends RouteName>(
  navigator: NavigatorRouteName,
  screen: Name,
  ...[params]: NavigateArgs<Name>
) => CommonActions.navigate(navigator, { screen, params, initial: false });

/**
 * A page to look at. Above another of its kind, or what covers the tabs, such as a half-filled form,
 * it opens anew, so that Back returns there.
 */
export function toPage<Name extends RouteName>(
  name: Name,
  params: ParamsOf<Name>,
  tab?: NavigatorRouteName,
) {
  const { currentRouteKey, params: shown } = navigationService.getCurrentRouteData();
  const isOneInFront = currentRouteKey === name;
  // She presses again while a link is slow to open.
  if (isOneInFront && isDeepEqual({ ...shown, ...params }, { ...shown }))
    return CommonActions.navigate(name, params, { merge: true });

  if (isOneInFront || navigationService.getAreTabsCovered()) return StackActions.push(name, params);
  return tab
    ? CommonActions.navigate(tab, { screen: name, params, initial: false })
    : CommonActions.navigate(name, params);
}

export function isSignedIn(): boolean {
  const state = dangerouslyGetStoreInstance()?.getState();
  return !!state && selectIsUserAuthorized(state);
}
