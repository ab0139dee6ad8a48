import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
} from '@react-navigation/native';

import { getRouteData, type AnyState, type RouteData } from './getRouteData';
import type { NavigatorRouteName, RouteName } from './routeNames';
import type { NavigateArgs, ParamList } from './routes';

export const navigationRef = createNavigationContainerRef<ParamList>();

// A navigation state's names are plain strings, so these are checked here.
const TABS: RouteName = 'bottomTab';
const HOME_TAB: RouteName = 'home';
const HOME: RouteName = 'mainHome';

const mainPageState = () => ({
  routes: [
    {
      name: TABS,
      state: { routes: [{ name: HOME_TAB, state: { routes: [{ name: HOME }] } }] },
    },
  ],
});

/** Navigation for code outside screens. Until the container is ready, requests are dropped. */
export class NavigationService {
  readonly navigationRef = navigationRef;

  private get container() {
    return navigationRef.isReady() ? navigationRef : undefined;
  }

  dispatch = (action: NavigationAction): void => this.container?.dispatch(action);

  navigate = <Name extends RouteName>(name: Name, ...[params]: NavigateArgs<Name>): void =>
    this.dispatch(CommonActions.navigate(name, params));

  reset = (state: AnyState): void => this.container?.resetRoot(state);

  resetToMainPage = (): void => this.reset(mainPageState());

  private getTabs = () =>
    this.getCurrentStateData()?.routes.find(({ name }) => name === TABS)?.state;

  /** The stack inside a tab. A tab that the shopper has not opened yet has none. */
  getStackKey = (tab: NavigatorRouteName): string | undefined =>
    this.getTabs()?.routes.find(({ name }) => name === tab)?.state?.key;

  /** Only the tab in front keeps what is open in it; the others begin anew. */
  closeTabsBehind = (): void => {
    const tabs = this.getTabs();
    if (!tabs?.key || tabs.index === undefined) return;
    const routes = tabs.routes.map((route, index) =>
      index === tabs.index ? route : { name: route.name },
    );
    this.dispatch({ type: 'RESET', payload: { index: tabs.index, routes }, target: tabs.key });
  };

  /** Whether a screen lies over the tabs, such as the checkout. */
  getAreTabsCovered = (): boolean => {
    const names = this.getCurrentStateData()?.routes.map(({ name }) => name) ?? [];
    return names.includes(TABS) && names.at(-1) !== TABS;
  };

  /** Looks at the root stack only. */
  getIsScreenPresentInNavigation = (name: RouteName): boolean =>
    this.getCurrentStateData()?.routes.some((route) => route.name === name) ?? false;

  /** The parameters come without their secrets, as this record goes to analytics. */
  getCurrentRouteData = (): RouteData =>
    this.container
      ? getRouteData(this.container.getRootState(), this.container.getCurrentRoute())
      : { params: undefined, navigatorKey: undefined, currentRouteKey: 'home', routeHistory: [] };

  /** Tells whether the shopper is still on the same screen, also among several of one name. */
  getScreenKey = (): string | undefined => this.container?.getCurrentRoute()?.key;

  getCurrentStateData = () => this.container?.getRootState();

  getCurrentOptionsData = (): { title?: string } => this.container?.getCurrentOptions() ?? {};
}

export const navigationService = new NavigationService();
