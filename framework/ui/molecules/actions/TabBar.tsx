/*
 * Draws one tab from an optional icon, badge and title. `isActive` sets the icon's colour, the
 * title's colour and the selected state told to assistive technology.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type GestureResponderEvent } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';

export interface TabBarProps {
  iconName?: IconName;
  title?: string;
  isActive?: boolean;
  /**
   * Zero counts as no badge.
   */
  badge?: number;
  /**
   * When false, the badge is pinned by its start with the `dot` style instead of by its end.
   */
  badgeWithCounter?: boolean;
  /**
   * A lower limit only: the container's `flex: 1` can still make the tab wider.
   */
  tabMinWidth?: number;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Prefixed on the pressable, so `home` is found as `Touchable_home`.
   */
  testID?: string;
}

/**
 * `memo` compares props shallowly, so an `onPress` created inline makes the tab render with its
 * parent.
 */
export const TabBar = memo(function TabBar({
  iconName,
  title,
  isActive = false,
  badge,
  badgeWithCounter = true,
  tabMinWidth = 0,
  onPress,
  testID,
}: TabBarProps): ReactNode {
  const Icon = useAtom('Icon');
  const BadgeIndicator = useAtom('BadgeIndicator');
  const styles = useMoleculeStyles('tabBarStylesCreator');
  const { iconActive, iconDefault } = useTheme().colors.elements.tabBar;

  return (
    <Pressable
      testID={`Touchable_${testID}`}
      role="tab"
      aria-selected={isActive}
      style={[styles.container, { minWidth: tabMinWidth }]}
      onPress={onPress}
    >
      {iconName && <Icon name={iconName} color={isActive ? iconActive : iconDefault} />}
      {!!badge && (
        <View style={styles.badge}>
          <BadgeIndicator
            count={badge}
            withCounter={badgeWithCounter}
            containerStyle={!badgeWithCounter && styles.dot}
          />
        </View>
      )}
      {!!title && (
        <Text numberOfLines={1} style={[styles.title, isActive && styles.activeTitle]}>
          {title}
        </Text>
      )}
    </Pressable>
  );
});
