import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

type HeaderSides = Pick<NativeStackNavigationOptions, 'headerLeft' | 'headerRight'>;

/** Leaves out a side that is not given, so that the navigator's own stays in force. */
export const getNavigationHeaderButtonsOptions = (
  headerLeft?: HeaderSides['headerLeft'],
  headerRight?: HeaderSides['headerRight'],
): HeaderSides => ({
  ...(headerLeft && { headerLeft }),
  ...(headerRight && { headerRight }),
});
