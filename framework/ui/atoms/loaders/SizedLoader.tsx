import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';

import { useAtom } from '@framework/core/registry';

import type { RectangleLoaderProps } from './RectangleLoader';

export interface SizedLoaderProps
  extends PropsWithChildren, Omit<RectangleLoaderProps, 'height' | 'style'> {
  isLoading?: boolean;
  initialHeight: number;
  /** Keeps `initialHeight` even after the children have been measured. */
  preventHeightChange?: boolean;
}

/** A later load takes the height that the children last had, so the page does not jump. */
export function SizedLoader({
  isLoading,
  initialHeight,
  preventHeightChange,
  children,
  ...props
}: SizedLoaderProps): ReactNode {
  const RectangleLoader = useAtom('RectangleLoader');
  const [measuredHeight, setMeasuredHeight] = useState(0);
  if (isLoading) return <RectangleLoader {...props} height={measuredHeight || initialHeight} />;

  const measure = (event: LayoutChangeEvent) => setMeasuredHeight(event.nativeEvent.layout.height);
  return <View onLayout={preventHeightChange ? undefined : measure}>{children}</View>;
}
