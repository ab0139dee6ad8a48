/*
 * Frames its children in a circle and strokes a progress arc around them. The arc from
 * progressCirclePath starts at three o'clock, and the 90 degree rotation on the Svg moves that
 * start to six o'clock. A progress of zero or less draws no arc, but the frame keeps its size, so
 * the layout does not shift when progress begins.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { progressCirclePath } from './progressCirclePath';

export interface CircularProgressProps {
  circularSize: number;
  lineWidth: number;
  padding: number;
  progress: number;
  progressColor?: string;
  children?: ReactNode;
}

export const CircularProgress = memo(function CircularProgress({
  circularSize,
  lineWidth,
  padding,
  progress,
  progressColor,
  children,
}: CircularProgressProps): ReactNode {
  // The normal avatar gives 40 + 2 * 1.5 = 43 for the side and 43 - 2 * 1.5 = 40 for the diameter,
  // so its circle just fits inside the stroke.
  const side = circularSize + 2 * padding;
  const diameter = side - 2 * lineWidth;

  return (
    <View style={{ width: side, height: side }}>
      {progress > 0 && (
        <Svg width={side} height={side} style={styles.arc}>
          <Path
            d={progressCirclePath(side, lineWidth, progress)}
            stroke={progressColor}
            strokeWidth={lineWidth}
            fill="none"
          />
        </Svg>
      )}
      {!!children && (
        <View
          style={[
            styles.content,
            {
              top: lineWidth,
              start: lineWidth,
              width: diameter,
              height: diameter,
              borderRadius: diameter / 2,
            },
          ]}
        >
          {children}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  arc: { transform: [{ rotate: '90deg' }] },
  content: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
