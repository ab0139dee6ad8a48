import type { PropsWithChildren, ReactNode } from 'react';
import { GestureDetector, useNativeGesture } from 'react-native-gesture-handler';

/** Makes a scroll view known to the gesture system, so that a pinch can take over from it. */
export function NativeScrollGestureDetector({ children }: PropsWithChildren): ReactNode {
  const scroll = useNativeGesture({});
  return <GestureDetector gesture={scroll}>{children}</GestureDetector>;
}
