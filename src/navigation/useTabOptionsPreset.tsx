/*
 * Supplies the options of each bottom tab: the bar's size, whether it shows, and the button that
 * stands in it. The returned function looks at the page focused inside the tab to decide on the
 * bar, then passes the tab's name to `TabButton`. That component takes its icon and look from
 * `TABS`, and reports a press before handing it on to the navigator.
 */
import type {
  BottomTabBarButtonProps,
  BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RouteName } from '@framework/core/navigation/routeNames';
import { useHook, useMolecule } from '@framework/core/registry';
import {
  FavoritesTabBarButton,
  MyAccountTabBarButton,
  MyFitTabBarButton,
  TabBarButtonWithShoppingCartBadge,
  type TabButtonProps,
} from '@framework/features/startup/shared/tabButtons';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { RouteProps } from './routes/types';

/**
 * Excludes the safe area: with a bottom inset of 34 the bar is 94 high.
 */
const TAB_BAR_HEIGHT = 60;

/**
 * Keyed by the tab's route name. An entry without a `Button` falls back to the `TabBar` molecule.
 */
const TABS: Partial<Record<string, { icon?: IconName; Button?: ComponentType<TabButtonProps> }>> = {
  home: { icon: 'Home' },
  search: { icon: 'Grid View' },
  myFit: { icon: 'My Fit', Button: MyFitTabBarButton },
  shoppingCartNavigator: { icon: 'Bag', Button: TabBarButtonWithShoppingCartBadge },
  myAccount: { icon: 'Profile', Button: MyAccountTabBarButton },
  favouritesNavigator: { Button: FavoritesTabBarButton },
};

/**
 * The type admits `undefined` because a tab whose stack has no state yet reports no focused route.
 * That is not in the set, so the bar shows.
 */
const ROUTES_WITHOUT_TAB_BAR = new Set<string | undefined>([
  'braFit',
  'findMySize',
  'findMyStyle',
  'editWithSizeSelector',
  'editWithSizeCalculator',
  'evaluateMyBra',
  'editBraSizeWithEvaluator',
  'myFitSizeResults',
] satisfies RouteName[]);

function TabButton({ name, onPress, ...props }: BottomTabBarButtonProps & { name: string }) {
  const TabBar = useMolecule('TabBar');
  const { t } = useLocale();
  const useTabOptionsAnalytics = useHook('useTabOptionsAnalytics');
  const { sendBottomTabPressEvent } = useTabOptionsAnalytics();
  const Button = TABS[name]?.Button ?? TabBar;
  const isActive = !!props['aria-selected'];
  const press = useStaticCallback((event: GestureResponderEvent) => {
    // A press on the tab that is already open sends no event, but still reaches the navigator
    // below.
    if (!isActive) sendBottomTabPressEvent(name);
    onPress?.(event);
  });

  // The test id capitalises the route name: `myFit` becomes `MyFit_Tab`.
  return (
    <Button
      testID={`${name.charAt(0).toUpperCase()}${name.slice(1)}_Tab`}
      iconName={TABS[name]?.icon}
      title={t(`tabs.${name}`)}
      isActive={isActive}
      onPress={press}
    />
  );
}

export function useTabOptionsPreset() {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const tabBarStyle = { paddingTop: 7, height: TAB_BAR_HEIGHT + bottom };

  return ({ route }: Pick<RouteProps, 'route'>): BottomTabNavigationOptions => ({
    headerShown: false,
    sceneStyle: { backgroundColor: colors.background.option2 },
    tabBarStyle: ROUTES_WITHOUT_TAB_BAR.has(getFocusedRouteNameFromRoute(route))
      ? { display: 'none' }
      : tabBarStyle,
    // The button's props do not say which tab it belongs to, so the route's name is added here.
    tabBarButton: (props) => <TabButton {...props} name={route.name} />,
  });
}
