/*
 * Overlays a single diagonal line whose place and extent come from the caller's style.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { useTheme } from '../../theme/useTheme';

/** Strikes a product's picture through, from corner to corner. */
export function SoldOutOverlay({ style }: { style: StyleProp<ViewStyle> }): ReactNode {
  const color = useTheme().colors.controls.productAttribute.notInStockCrossedOutLine;
  // The percentages scale with the drawing area, so the line rises from bottom left to top right
  // at any size.
  return (
    <View style={style}>
      <Svg width="100%" height="100%">
        <Line x1="0" y1="100%" x2="100%" y2="0" stroke={color} strokeWidth={2} />
      </Svg>
    </View>
  );
}
