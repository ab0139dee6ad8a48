/*
 * Draws a row of radio buttons on a line, with a title and an optional description under each. The
 * chosen index lives in this component's own state; a press stores it and then reports it together
 * with `lineID`, so one handler can tell several lines apart. Buttons and titles come from two
 * passes over the same `steps`, matched by index, and both read the same selection.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { HIT_SLOP_20 } from '@framework/core/constants/layout';
import { useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';

export interface ChoiceStep {
  title?: string;
  description?: string;
}

export interface SingleChoiceLineProps<LineID> {
  title?: string;
  steps: readonly ChoiceStep[];
  lineID: LineID;
  onSelectPropValue?: (lineID: LineID, index: number) => void;
  isShowOnlyActiveItemDescription?: boolean;
  /**
   * Only seeds the state on the first render, so a later change of this prop does not move the
   * selection. Null or undefined leaves every button unchecked.
   */
  initialSelected?: number | null;
  style?: StyleProp<ViewStyle>;
  stepTitleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function SingleChoiceLine<LineID>({
  title,
  steps,
  lineID,
  onSelectPropValue,
  isShowOnlyActiveItemDescription,
  initialSelected,
  style,
  stepTitleStyle,
  testID,
}: SingleChoiceLineProps<LineID>): ReactNode {
  const styles = useMoleculeStyles('singleChoiceLineStylesCreator');
  const [selected, setSelected] = useState(initialSelected);

  function renderBreakpoint(step: ChoiceStep, index: number) {
    // Pressing the button that is already chosen leaves the state as it is but still calls the
    // handler.
    const choose = () => {
      setSelected(index);
      onSelectPropValue?.(lineID, index);
    };
    // A step with a missing or empty title is announced by its position counted from 1, since `||`
    // passes over an empty string too.
    return (
      <Pressable
        key={index}
        testID={composeTestID(testID, 'stepBreakpoint')}
        role="radio"
        aria-checked={index === selected}
        aria-label={step.title || String(index + 1)}
        hitSlop={HIT_SLOP_20}
        style={styles.breakpoint}
        onPress={choose}
      >
        {index === selected && (
          <View testID={composeTestID(testID, 'valueIndicator')} style={styles.valueIndicator} />
        )}
      </Pressable>
    );
  }

  function renderTitle(step: ChoiceStep, index: number) {
    // With four steps, indexes 1 and 2 are middle ones. With one or two steps none is, and both
    // ends get the narrow slot.
    const isMiddle = index > 0 && index < steps.length - 1;
    // The first step gets `false` here, which a style array ignores, so its text keeps the default
    // alignment.
    const alignment = isMiddle ? styles.middleText : index > 0 && styles.lastText;
    // When only the active description is wanted, none shows until a step is chosen.
    const isDescribed = !isShowOnlyActiveItemDescription || index === selected;
    return (
      <View
        key={index}
        testID={composeTestID(testID, 'titlesTitle')}
        style={isMiddle ? styles.middleSlot : styles.endSlot}
      >
        <Text
          testID={composeTestID(testID, 'stepTitle')}
          style={[styles.stepTitle, alignment, stepTitleStyle]}
        >
          {step.title}
        </Text>
        {isDescribed && !!step.description && (
          <Text
            testID={composeTestID(testID, 'stepTitleDescription')}
            style={[styles.stepDescription, alignment]}
          >
            {step.description}
          </Text>
        )}
      </View>
    );
  }

  return (
    <View testID={testID} style={style}>
      {!!title && (
        <Text testID={composeTestID(testID, 'title')} style={styles.title}>
          {title}
        </Text>
      )}
      <View
        testID={composeTestID(testID, 'singleChoiceLine')}
        role="radiogroup"
        style={styles.band}
      >
        <View style={styles.line} />
        {steps.map(renderBreakpoint)}
      </View>
      <View testID={composeTestID(testID, 'titlesRow')} style={styles.titlesRow}>
        {steps.map(renderTitle)}
      </View>
    </View>
  );
}
