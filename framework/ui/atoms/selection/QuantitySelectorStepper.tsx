/*
 * Shows a number between a minus and a plus button, with an optional label and error message. The
 * value belongs to the parent: each render works out the number either button would lead to, and a
 * press hands it to onChange. The bounds are applied to that next number, not to the value passed
 * in.
 */
import { memo, type ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import { useIconLabel } from '../../hooks/useIconLabel';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface QuantitySelectorStepperProps {
  value: number;
  /** `null` removes the lower bound. */
  min?: number | null;
  /**
   * Left out or `null`, it sets no upper bound.
   */
  max?: number | null;
  /** At a bound it receives the unchanged value. */
  onChange?: (value: number) => void;
  label?: string;
  /**
   * A non-empty message also colours the borders.
   */
  errorMessage?: string;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  testID?: string;
}

export const QuantitySelectorStepper = memo(function QuantitySelectorStepper({
  value,
  min = 0,
  max,
  onChange,
  label,
  errorMessage,
  isDisabled,
  isReadOnly,
  testID,
}: QuantitySelectorStepperProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('quantitySelectorStepperStylesCreator');
  const { icons } = useTheme().colors;
  // Hooks must run in the same order on every render, so both labels are fetched here and not
  // inside renderButton.
  const labels = { Minus: useIconLabel('Minus'), Plus: useIconLabel('Plus') };
  // In the middle cell the read-only and disabled border colours come later and win over this one;
  // the outer container keeps the error colour.
  const errorBorder = Boolean(errorMessage) && styles.errorBorder;

  // `next` is fixed at render time. With a minimum of 0 and a value of 0, minus would give -1, so
  // it gets 0 again; with a maximum of 3, plus turns 2 into 3 and leaves 3 as it is. The button
  // stays pressable at a bound.
  const renderButton = (icon: 'Minus' | 'Plus', id: string, next: number) => (
    <TouchableOpacity
      testID={composeTestID(testID, `${id}Touchable`)}
      accessibilityRole="button"
      aria-label={labels[icon]}
      disabled={isDisabled || isReadOnly}
      onPress={() => onChange?.(next)}
      style={[
        styles.button,
        isReadOnly && styles.readOnlyButton,
        isDisabled && styles.disabledButton,
      ]}
    >
      <Icon
        testID={composeTestID(testID, `${id}Icon`)}
        name={icon}
        size={15}
        color={isDisabled ? icons.disabled : icons.defaultOpt2}
      />
    </TouchableOpacity>
  );

  return (
    <View>
      {label ? (
        <Text testID={composeTestID(testID, 'label')} style={styles.label}>
          {label}
        </Text>
      ) : null}
      <View testID={testID} style={[styles.container, errorBorder]}>
        {renderButton('Minus', 'minuse', value - 1 < (min ?? -Infinity) ? value : value - 1)}
        <View
          style={[
            styles.value,
            errorBorder,
            isReadOnly && styles.readOnlyValue,
            isDisabled && styles.disabledValue,
          ]}
        >
          <Text
            testID={composeTestID(testID, 'textValue')}
            style={[
              styles.valueText,
              !value && styles.valueTextPlaceholder,
              isReadOnly && styles.readOnlyValueText,
              isDisabled && styles.disabledValueText,
            ]}
          >
            {value}
          </Text>
        </View>
        {renderButton('Plus', 'plus', value + 1 > (max ?? Infinity) ? value : value + 1)}
      </View>
      {errorMessage ? (
        <Text testID={composeTestID(testID, 'errorMessage')} style={styles.errorMessageText}>
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
});
