import type { PropsWithChildren, ReactNode } from 'react';

/** A browser scrolls by itself, and leaves a pinch to the view that asks for it with `touchAction`. */
export function NativeScrollGestureDetector({ children }: PropsWithChildren): ReactNode {
  return children;
}
