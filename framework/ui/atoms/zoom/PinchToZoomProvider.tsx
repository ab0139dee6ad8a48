/*
 * Hands a page's scroll offset down through a context, inside the root view that gestures need.
 * The offset travels as a shared value, so scrolling causes no render. Outside a provider, readers
 * get an empty object and no offset.
 */
import { createContext, useMemo, type PropsWithChildren, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

interface PageScroll {
  scrollYOffsetAnimatedValue?: SharedValue<number>;
}

export interface PinchToZoomProviderProps extends PropsWithChildren, PageScroll {
  style?: StyleProp<ViewStyle>;
}

export const PinchToZoomContext = createContext<PageScroll>({});

/** Tells the zoomable views of a page how far it is scrolled. */
export function PinchToZoomProvider({
  scrollYOffsetAnimatedValue,
  style,
  children,
}: PinchToZoomProviderProps): ReactNode {
  // Keeps the same object between renders, so that the context's readers do not render again for
  // nothing.
  const scroll = useMemo(() => ({ scrollYOffsetAnimatedValue }), [scrollYOffsetAnimatedValue]);

  return (
    <PinchToZoomContext value={scroll}>
      <GestureHandlerRootView style={style}>{children}</GestureHandlerRootView>
    </PinchToZoomContext>
  );
}
