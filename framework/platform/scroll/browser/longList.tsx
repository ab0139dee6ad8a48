import type { ReactNode } from 'react';
import {
  ScrollView,
  View,
  type LayoutChangeEvent,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';

// A covered screen has no size in the browser. A list that believed this would drop its rows
// and lose the shopper's place, so it hears only what is measured while it shows.
const whileShown = (onLayout: ViewProps['onLayout']) => (event: LayoutChangeEvent) => {
  if (event.nativeEvent.layout.width > 0) onLayout?.(event);
};

const renderScrollComponent = ({
  onLayout,
  onScroll,
  onContentSizeChange,
  ...props
}: ScrollViewProps) => (
  <ScrollView
    {...props}
    onLayout={whileShown(onLayout)}
    onScroll={(event) => event.nativeEvent.layoutMeasurement.width > 0 && onScroll?.(event)}
    onContentSizeChange={(width, height) => width > 0 && onContentSizeChange?.(width, height)}
  />
);

function Cell({
  style,
  onLayout,
  children,
}: Pick<ViewProps, 'style' | 'onLayout' | 'children'>): ReactNode {
  return (
    <View style={style} onLayout={whileShown(onLayout)}>
      {children}
    </View>
  );
}

/** Rows of a feed are tall and costly, so only a few screens of them stay mounted. */
export const LONG_LIST_PROPS = {
  windowSize: 7,
  initialNumToRender: 3,
  maxToRenderPerBatch: 3,
  renderScrollComponent,
  CellRendererComponent: Cell,
};
