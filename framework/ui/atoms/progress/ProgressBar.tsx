/*
 * Draws a horizontal progress bar with optional markers on a thin track. Progress is first brought
 * into the range 0 to 100, and that one number then sets the width of the filled part, the value
 * for screen readers and which markers remain.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface ProgressBarProps {
  /** In percent. */
  progress: number;
  progressColor?: string;
  backgroundColor?: string;
  /** Percentages that show a marker while they are still ahead. */
  intermediatePoints?: readonly number[];
  progressHeight?: number;
  trackHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ProgressBar = memo(function ProgressBar({
  progress,
  progressColor,
  backgroundColor,
  intermediatePoints = [],
  progressHeight = 8,
  trackHeight = 1,
  containerStyle,
  testID,
}: ProgressBarProps): ReactNode {
  const styles = useAtomStyles('progressBarStylesCreator');
  // NaN and -5 both become 0, and 130 becomes 100.
  const filled = Math.min(Math.max(progress || 0, 0), 100);
  // Whole percentages are compared: at 50.2 a point at 50.9 is already hidden, while one at 51
  // still shows. A point at 100 never shows.
  const pointsAhead = intermediatePoints.filter(
    (point) => point < 100 && Math.floor(point) > Math.floor(filled),
  );

  // The height comes after containerStyle, so progressHeight wins over a height given there. The
  // filled part is rendered last and covers the track.
  return (
    <View
      testID={testID}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      style={[styles.container, containerStyle, { height: progressHeight, backgroundColor }]}
    >
      <View testID={composeTestID(testID, 'pointContainer')} style={styles.points}>
        <View style={[styles.intermediatePointsTrack, { height: trackHeight }]} />
        {pointsAhead.map((point, index) => (
          <View
            key={index}
            testID={composeTestID(testID, `point${index + 1}`)}
            style={[
              styles.intermediatePoint,
              { start: `${point}%`, borderColor: backgroundColor ?? 'transparent' },
            ]}
          />
        ))}
      </View>
      <View
        style={[
          styles.progress,
          {
            width: `${filled}%`,
            height: progressHeight,
            borderRadius: progressHeight,
            backgroundColor: progressColor,
          },
        ]}
      />
    </View>
  );
});
