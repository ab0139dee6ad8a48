/*
 * Renders a ring with a dot when active, and an optional label that can be pressed as well. It
 * knows nothing of other radio buttons, so the parent decides which one of a group is active and
 * passes that down.
 */
import { memo, type ReactNode } from 'react';
import {
  Pressable,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtomStyles } from '@framework/core/registry';

import { Text } from '../Text';

export interface RadioButtonProps {
  active?: boolean;
  /**
   * Gets the press event, not a new value, and is called even if the button is already active.
   */
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  label?: string;
  /** Puts the label before the circle. */
  leftSided?: boolean;
  /**
   * Applied before the component's own size and centring, so it can add to those but not replace
   * them.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Defaults to the visible label.
   */
  accessibilityLabel?: string;
  testID?: string;
}

export const RadioButton = memo(function RadioButton({
  active = false,
  onPress,
  disabled,
  label,
  leftSided,
  containerStyle,
  accessibilityLabel = label,
  testID = '',
}: RadioButtonProps): ReactNode {
  const styles = useAtomStyles('radioButtonStylesCreator');

  return (
    <View
      testID={`radio_button_${testID}`}
      style={[styles.container, leftSided && styles.leftSidedContainer]}
    >
      <Pressable
        testID={`radio_button_${testID}_touchable`}
        role="radio"
        aria-checked={active}
        aria-label={accessibilityLabel}
        hitSlop={HIT_SLOP_12}
        disabled={disabled}
        onPress={onPress}
        style={[containerStyle, styles.radioContainer]}
      >
        <View style={[styles.ring, disabled && styles.ringDisabled]}>
          {active && <View style={[styles.dot, disabled && styles.dotDisabled]} />}
        </View>
      </Pressable>
      {label ? (
        <Text
          suppressHighlighting
          onPress={disabled ? undefined : onPress}
          style={[styles.label, leftSided && styles.leftSidedLabel]}
        >
          {label}
        </Text>
      ) : null}
    </View>
  );
});
