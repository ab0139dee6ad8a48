/*
 * Renders a square box with an optional label, both of which toggle the same value. The component
 * is controlled: a press reports the opposite of the current value through onChange, and the mark
 * changes when the parent passes the new one back. One computed state name picks the box's colours
 * from the stylesheet.
 */
import { memo, type ReactNode } from 'react';
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useAtomStyles } from '@framework/core/registry';

import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';

export interface CheckboxProps {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  label?: string;
  labelPosition?: 'left' | 'right';
  withTopOffset?: boolean;
  /** The style of the box itself. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Falls back to the visible label, so a box without a label needs this to be announced by name.
   */
  accessibilityLabel?: string;
  testID?: string;
}

export const Checkbox = memo(function Checkbox({
  checked = false,
  onChange,
  disabled,
  label,
  labelPosition,
  withTopOffset,
  containerStyle,
  accessibilityLabel = label,
  testID = '',
}: CheckboxProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('checkboxStylesCreator');
  const { icons } = useTheme().colors;
  const isLabelFirst = labelPosition === 'left';
  // Names a style key: checked and disabled give "activeDisabled", neither gives "inactive". The
  // const assertion keeps the literal type, without which the styles could not be indexed by it.
  const state = `${checked ? 'active' : 'inactive'}${disabled ? 'Disabled' : ''}` as const;
  // Shared by the box and the label. The label is not inside the touchable, so it has to drop this
  // handler itself when disabled.
  const toggle = () => onChange?.(!checked);

  return (
    <View
      testID={`checkbox_${testID}`}
      style={[
        styles.container,
        isLabelFirst && styles.leftLabelContainer,
        withTopOffset && styles.containerWithTopOffset,
      ]}
    >
      <TouchableOpacity
        testID={`checkbox_${testID}_touchable`}
        accessibilityRole="checkbox"
        aria-checked={checked}
        aria-label={accessibilityLabel}
        activeOpacity={0.8}
        hitSlop={HIT_SLOP_12}
        disabled={disabled}
        onPress={toggle}
        style={[styles.checkboxContainer, styles[state], containerStyle]}
      >
        {checked && (
          <Icon name="Checkmark" size={16} color={disabled ? icons.disabled : icons.defaultOpt1} />
        )}
      </TouchableOpacity>
      {label ? (
        <Text
          suppressHighlighting
          onPress={disabled ? undefined : toggle}
          style={[
            styles.labelText,
            isLabelFirst && styles.leftLabelText,
            disabled && styles.disabledLabelText,
          ]}
        >
          {label}
        </Text>
      ) : null}
    </View>
  );
});
