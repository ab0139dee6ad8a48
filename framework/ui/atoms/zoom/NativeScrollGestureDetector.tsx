import type { PropsWithChildren, ReactNode } from 'react';
import { GestureDetector, useNativeGesture } from 'react-native-gesture-handler';

/** Makes the page's scroll view known to the gesture system, so that a pinch can take over. */
export function NativeScrollGestureDetector({ children }: PropsWithChildren): ReactNode {
  const scroll = useNativeGesture({});
  return (
    <GestureDetector gesture={scroll} touchAction="pan-y">
      {children}
    </GestureDetector>
  );
}
