/*
 * Tab bar buttons that wrap the registered TabBar molecule and add what is special to one tab: a
 * badge, a press handler or a width. Each takes its value from the store or a hook and sets it
 * after the spread props, so it wins over a prop of the same name.
 */
import { memo, type ComponentProps } from 'react';
import { useSelector } from 'react-redux';

import { useHook, useMolecule, type Molecules, type RootState } from '@framework/core/registry';
import { selectMyAccountUnseenUpdates } from '@framework/core/user/selectors';
import { selectShoppingCartItemsCount } from '@framework/features/bag/model/selectors';
import { selectFavoritesTabBarBadge } from '@framework/features/favourites/model/selectors';
import { useLocale } from '@framework/services/hooks';

export type TabButtonProps = ComponentProps<Molecules['TabBar']>;

/**
 * One shared array, so that useSelector sees the same reference each time and does not render
 * again for an equal but new empty list.
 */
const NO_UPDATES: readonly string[] = [];

/**
 * Unseen updates count only while the favourites badge is above zero. With a badge of 0 and two
 * unseen updates the result is still empty, and so the tab's badge is 0.
 */
const selectMyAccountTabIndicator = (state: RootState) =>
  selectFavoritesTabBarBadge(state) > 0 ? selectMyAccountUnseenUpdates(state) : NO_UPDATES;

export const TabBarButtonWithShoppingCartBadge = memo(function TabBarButtonWithShoppingCartBadge(
  props: TabButtonProps,
) {
  const TabBar = useMolecule('TabBar');
  const count = useSelector(selectShoppingCartItemsCount);
  return <TabBar {...props} badge={count} badgeWithCounter />;
});

export const FavoritesTabBarButton = memo(function FavoritesTabBarButton(props: TabButtonProps) {
  const TabBar = useMolecule('TabBar');
  const count = useSelector(selectFavoritesTabBarBadge);
  return <TabBar {...props} badge={count} badgeWithCounter={false} />;
});

export const MyAccountTabBarButton = memo(function MyAccountTabBarButton(props: TabButtonProps) {
  const TabBar = useMolecule('TabBar');
  const updates = useSelector(selectMyAccountTabIndicator);
  // The hook gets all the props, the original onPress among them, and its own handler takes that
  // one's place.
  const { onPress } = useHook('useMyAccountTabBarSelection')(props);
  return <TabBar {...props} badge={updates.length} badgeWithCounter={false} onPress={onPress} />;
});

export const MyFitTabBarButton = memo(function MyFitTabBarButton(props: TabButtonProps) {
  const TabBar = useMolecule('TabBar');
  const { isRTL } = useLocale();
  // In a left-to-right language undefined also replaces a tabMinWidth given by the caller.
  return <TabBar {...props} tabMinWidth={isRTL ? 20 : undefined} />;
});
