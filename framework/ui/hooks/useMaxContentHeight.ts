import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** 0 on a screen outside the tabs. */
export function useSafeBottomTabBarHeight() {
  return use(BottomTabBarHeightContext) ?? 0;
}

export function useMaxContentHeight() {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  // The tab bar's height holds the bottom inset already.
  const bottom = useSafeBottomTabBarHeight() || insets.bottom;

  return Math.round(height - insets.top - headerHeight - bottom);
}
