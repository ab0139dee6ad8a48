/*
 * Marks a value on a scale with a dot and a label for each step. The value is turned into a
 * percentage once, and that figure drives both the indicator's position and the number given to
 * assistive technology.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { percentOf } from './percentOf';

interface ScaleLinearProps {
  title?: string;
  /**
   * Null is drawn as 0, at the start of the scale.
   */
  value: number | null;
  /**
   * Null counts as 100, so the value is then read as a percentage.
   */
  maxValue: number | null;
  /**
   * Sets the number of dots and labels only; the indicator's place depends on `value` and
   * `maxValue` alone.
   */
  steps: readonly string[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ScaleLinear = memo(function ScaleLinear({
  title,
  value,
  maxValue,
  steps,
  style,
  testID,
}: ScaleLinearProps): ReactNode {
  const styles = useMoleculeStyles('scaleLinearStylesCreator');
  const max = maxValue ?? 100;
  // Held within 0 to 100: a value of 4 with a maximum of 5 gives 80, and 7 gives 100.
  // `aria-valuenow` is worked back from this, so the 7 is announced as 5, never above
  // `aria-valuemax`.
  const percent = percentOf(value ?? 0, max);
  const id = (part: string) => composeTestID(testID, part);

  // The outer labels align to the ends of the row and those between are centred. Index 0 is tested
  // first, so a lone step counts as the first label, not the last.
  function labelStyle(index: number) {
    if (index === 0) return styles.firstLabel;
    return index === steps.length - 1 ? styles.lastLabel : styles.middleLabel;
  }

  return (
    <View testID={testID} style={style}>
      {!!title && (
        <Text testID={id('title')} style={styles.title}>
          {title}
        </Text>
      )}
      <View testID={id('scale')} style={styles.track}>
        <View style={styles.line} />
        {steps.map((_, index) => (
          <View key={index} testID={id('stepBreakpoint')} style={styles.dot} />
        ))}
        <View
          testID={id('valueIndicator')}
          role="meter"
          aria-label={title}
          aria-valuemax={max}
          aria-valuenow={(percent * max) / 100}
          style={[styles.indicator, { start: `${percent}%` }]}
        />
      </View>
      <View testID={id('titlesRow')} style={styles.labels}>
        {steps.map((step, index) => (
          <Text key={index} testID={id('stepTitle')} style={[styles.label, labelStyle(index)]}>
            {step}
          </Text>
        ))}
      </View>
    </View>
  );
});
