/*
 * Draws a column or row of dots joined by lines to show how far a process has come. Every step
 * after the first renders its leading line and then its dot, so both share one pending state.
 * Nothing is kept between renders: progress comes wholly from the props.
 */
import { Fragment, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface TimelineProps {
  stepsQuantity: number;
  /** The last step reached, counted from 0. */
  currentStepIndex: number;
  variant?: 'vertical' | 'horizontal';
  lineStyle?: StyleProp<ViewStyle>;
  /** By step, the distance from its dot to the next, for texts of uneven height beside them. */
  stepHeights?: Partial<Record<number, number>>;
  testID?: string;
}

export function Timeline({
  stepsQuantity,
  currentStepIndex,
  variant = 'vertical',
  lineStyle,
  stepHeights,
  testID,
}: TimelineProps): ReactNode {
  const styles = useAtomStyles('timelineStylesCreator');
  const isHorizontal = variant === 'horizontal';

  return (
    <View testID={testID} style={[styles.container, isHorizontal && styles.row]}>
      {Array.from({ length: stepsQuantity }, (_, index) => {
        const pending = index > 0 && index > currentStepIndex && styles.inactiveElementColor;
        // The line before dot 2 spans the gap after step 1, hence the index less one. A distance
        // of 53 less the dot's 12 gives a line of 41; a missing or zero distance keeps the
        // stylesheet's size.
        const distance = stepHeights?.[index - 1];
        return (
          <Fragment key={index}>
            {index > 0 && (
              <View
                testID={composeTestID(testID, `line${index}`)}
                style={[
                  isHorizontal ? styles.horizontalSeparator : styles.separator,
                  pending,
                  lineStyle,
                  !!distance && { height: distance - styles.circle.height },
                ]}
              />
            )}
            <View
              testID={composeTestID(testID, `circle${index}`)}
              style={[styles.circle, pending]}
            />
          </Fragment>
        );
      })}
    </View>
  );
}
