import type { ViewStyle } from 'react-native';

/** Cuts a view's content off for good. Only a browser needs telling. */
export const unscrollableStyle: ViewStyle | undefined = undefined;
