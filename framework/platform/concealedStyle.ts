import type { ViewStyle } from 'react-native';

/** Takes a view out of sight and reach, but not out of its layout. */
export const concealedStyle: ViewStyle = { opacity: 0, pointerEvents: 'none' };
