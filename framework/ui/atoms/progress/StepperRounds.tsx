/*
 * Lays out a row or column of step circles with optional labels and connecting lines. Horizontal
 * lines are placed absolutely, so the frame's width is measured on layout and kept in state, and
 * the render that follows computes the lines from it.
 */
import { Fragment, memo, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';
import { StepCircle, type RoundStep } from './StepCircle';

export interface StepperRoundsProps {
  steps: readonly RoundStep[];
  variant?: 'vertical' | 'horizontal' | 'horizontalWithoutSeparator';
  /** Longer horizontal lines with smaller gaps. */
  longSeperator?: boolean;
  disabled?: boolean;
}

const layouts = {
  vertical: { frame: 'container', item: 'verticalItem' },
  horizontal: { frame: 'horizontalContainer', item: 'horizontalItem' },
  horizontalWithoutSeparator: {
    frame: 'horizontalContainerWithoutSeparator',
    item: 'horizontalItemWithoutSeparator',
  },
} as const;

export const StepperRounds = memo(function StepperRounds({
  steps,
  variant = 'vertical',
  longSeperator,
  disabled,
}: StepperRoundsProps): ReactNode {
  const styles = useAtomStyles('stepperRoundsStylesCreator');
  const { x1, x2 } = useTheme().spacing;
  const [width, setWidth] = useState(0);

  // Without steps this division gives no usable number, but then no line is drawn either.
  const stepWidth = width / steps.length;
  const circle = styles.circle.width;
  // A line starts after its own circle and a gap. With a width of 300, 3 steps and x2 at 8, start
  // is 60 + 8 = 68 and width is 100 - 38 = 62, so the line ends at 130, 10 before the next circle.
  // Until the first layout Math.max keeps the width at 0.
  const line = {
    top: styles.circle.height / 2,
    start: (stepWidth + circle) / 2 + (longSeperator ? x1 : x2),
    width: Math.max(stepWidth - (longSeperator ? 1.15 * circle + x1 - 1 : 1.5 * circle + x2), 0),
  };

  // One label is enough to give every step a label element, even an empty one.
  const hasLabels = steps.some((step) => step.label);
  const renderLabel = ({ label = '', type }: RoundStep) =>
    hasLabels && (
      <Text style={[styles.stepLabel, type === 'default' && styles.stepLabelDefault]}>{label}</Text>
    );

  // A measured width of 0 is ignored and the last one is kept.
  return (
    <View
      style={styles[layouts[variant].frame]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      {steps.map((step, index) => {
        // The last step has no line after it.
        const hasNext = index < steps.length - 1;
        return (
          <Fragment key={index}>
            <View style={styles[layouts[variant].item]}>
              <StepCircle step={step} index={index} disabled={disabled} />
              {renderLabel(step)}
              {hasNext && variant === 'horizontal' && (
                <View
                  style={[styles.horizontalSeparator, line, disabled && styles.separatorDisabled]}
                />
              )}
            </View>
            {hasNext && variant === 'vertical' && <View style={styles.separator} />}
          </Fragment>
        );
      })}
    </View>
  );
});
