/*
 * Draws one short line per step and marks the current one. It has no state: each look follows from
 * comparing the step's index, counted from 0, with `activeStepperIndex`.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface StepperLinesProps {
  totalSteps: number;
  activeStepperIndex: number;
  showViewedLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function StepperLines({
  totalSteps,
  activeStepperIndex,
  showViewedLine,
  containerStyle,
  testID,
}: StepperLinesProps): ReactNode {
  const Line = useAtom('Line');
  const styles = useMoleculeStyles('stepperLinesStylesCreator');

  // With four steps and an active index of 2, the looks are filled, filled, active, basic; without
  // `showViewedLine` the first two are basic.
  function getLook(step: number) {
    if (step === activeStepperIndex) return 'active';
    return showViewedLine && step < activeStepperIndex ? 'filled' : 'basic';
  }

  // Stands below the hooks, which have to run on every render. Without steps not even the
  // container is drawn.
  if (totalSteps <= 0) return null;
  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      {Array.from({ length: totalSteps }, (_, step) => (
        <View key={step} aria-selected={step === activeStepperIndex} style={styles.line}>
          <Line type={getLook(step)} testID={composeTestID(testID, 'line')} />
        </View>
      ))}
    </View>
  );
}
