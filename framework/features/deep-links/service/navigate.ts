import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { NavigatorRouteName, RouteName } from '@framework/core/navigation/routeNames';
import type { NavigateArgs, ParamsOf } from '@framework/core/navigation/routes';
import { dispatchUnlessInputIsLost } from '@framework/core/navigation/unsentInput';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { showAlert } from '@framework/platform/alerts';
import { injectLocaleService } from '@framework/services/inject';

export const to = <Name extends RouteName>(name: Name, ...[params]: NavigateArgs<Name>) =>
  CommonActions.navigate(name, params);

/** The navigator's first screen stays below, so that Back leads somewhere. */
export const within = <Name extends RouteName>(
  navigator: NavigatorRouteName,
  screen: Name,
  ...[params]: NavigateArgs<Name>
) => CommonActions.navigate(navigator, { screen, params, initial: false });

/** Whether this very page is in front, as when the shopper presses a slow link again. */
function isShown(name: RouteName, params: object | undefined) {
  const { currentRouteKey, params: shown } = navigationService.getCurrentRouteData();
  return currentRouteKey === name && isDeepEqual({ ...shown, ...params }, { ...shown });
}

/** As `within`, but above a screen of the same name that is open there, so that Back returns to it. */
export const withinAnew = <Name extends RouteName>(
  navigator: NavigatorRouteName,
  screen: Name,
  params: ParamsOf<Name>,
) => {
  const pop = isShown(screen, params);
  return CommonActions.navigate(navigator, { screen, params, initial: false, pop });
};

/** Opens a page above whatever is open in its place, such as another of its kind. Back returns there. */
export function toPage<Name extends RouteName>(
  name: Name,
  params: ParamsOf<Name>,
  tab?: NavigatorRouteName,
) {
  if (isShown(name, params)) return CommonActions.navigate(name, params, { merge: true });

  const isOneInFront = navigationService.getCurrentRouteData().currentRouteKey === name;
  if (isOneInFront || navigationService.getAreTabsCovered()) return StackActions.push(name, params);

  const target = tab && navigationService.getStackKey(tab);
  return tab && !target
    ? CommonActions.navigate(tab, { screen: name, params, initial: false, pop: false })
    : { ...CommonActions.navigate(name, params, { pop: false }), target };
}

/** Once its link is tried again, Back must not lead to the page that said it could not be opened. */
export function leaveErrorPage(): void {
  if (navigationService.getCurrentRouteData().currentRouteKey === 'deeplinkErrorScreen')
    navigationService.dispatch(CommonActions.goBack());
}

const getConfirmationKey = () =>
  navigationService.getCurrentStateData()?.routes.find(({ name }) => name === 'orderConfirmation')
    ?.key;

/** A page of the tabs closes what covers them. If that is a half-filled form, the shopper is asked first. */
export function followUnlessInputIsLost(action: NavigationAction): void {
  if (dispatchUnlessInputIsLost(action)) return;
  const { t } = injectLocaleService();
  const confirmation = getConfirmationKey();
  const leave = () => {
    // The shopper's payment may have gone through since, and she must not miss its confirmation.
    if (getConfirmationKey() === confirmation) navigationService.dispatch(action);
  };
  showAlert(t('unsentInput.title'), t('unsentInput.message'), [
    { text: t('unsentInput.stay'), style: 'cancel' },
    { text: t('unsentInput.leave'), onPress: leave },
  ]);
}

export function isSignedIn(): boolean {
  const state = dangerouslyGetStoreInstance()?.getState();
  return !!state && selectIsUserAuthorized(state);
}
