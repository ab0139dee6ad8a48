/*
 * Renders a pressable box that shows a chosen value, with an optional label above it and a message
 * below. It holds no state of its own: the value and `isOpen` come from the caller, and a press is
 * reported through `onPress`. The frame is borrowed from the text input's styles, while texts and
 * swatches use the dropdown's own. Props that the component does not take out for itself go on to
 * DropdownLeftElement, which draws what stands before the value.
 */
import { useEffect, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';
import { announce } from '@framework/platform/announce';
import { pressedAsOne } from '@framework/platform/readerFocus';

import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';
import { DropdownLeftElement, type DropdownLeftElementProps } from './DropdownLeftElement';
import { FieldLabel } from './FieldLabel';

export interface DropdownProps extends DropdownLeftElementProps {
  type?: 'S' | 'M';
  value?: string;
  placeholder?: string;
  subValue?: string;
  label?: string;
  labelWithStar?: boolean;
  messageText?: string;
  error?: boolean;
  disabled?: boolean;
  isCrossedOutTitle?: boolean;
  /** The choice is unfolded below the field. */
  isOpen?: boolean;
  iconSize?: number;
  valueStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A field whose value is chosen elsewhere: the caller opens the choice. */
export function Dropdown({
  type = 'M',
  value,
  placeholder,
  subValue,
  label,
  labelWithStar,
  messageText,
  error,
  disabled,
  isCrossedOutTitle,
  isOpen,
  iconSize,
  valueStyle,
  boxStyle,
  onPress,
  testID = 'dropdown',
  ...leftElement
}: DropdownProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('dropdownStylesCreator');
  // Supplies the frame, the right slot and the text color of a disabled value, so a change to the
  // text input's styles changes this field too.
  const box = useAtomStyles('textInputStylesCreator');
  const { colors } = useTheme();
  // The font shrinks for every 'S' field, but the box shrinks from 48 to 32 only without a
  // `subValue`, because two lines of text need the taller box.
  const isSmall = type === 'S';

  // Runs on mount and whenever either value changes, so a new error text is announced even if
  // `error` was already set. A message without `error` is not announced here.
  useEffect(() => {
    if (error && messageText) announce(messageText);
  }, [error, messageText]);

  // An empty `value` counts as none: the placeholder takes its place in its own color, which a
  // disabled field keeps. `boxStyle` and `valueStyle` come last in their arrays and so override
  // the built-in styles.
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
      style={pressedAsOne}
    >
      <FieldLabel
        testID={composeTestID(testID, 'label')}
        label={label}
        withStar={labelWithStar}
        style={styles.label}
        starStyle={styles.star}
      />
      <View
        style={[
          box.inputWrapper,
          disabled && box.disabledInputWrapper,
          error && box.invalidInputWrapper,
          isSmall && !subValue && box.inputWrapperSmall,
          boxStyle,
        ]}
      >
        <View style={[styles.sizeContainer, styles.content]}>
          <DropdownLeftElement {...leftElement} testID={composeTestID(testID, 'leftElement')} />
          <View style={styles.textContainer}>
            <Text
              testID={composeTestID(testID, 'value')}
              numberOfLines={1}
              style={[
                styles.value,
                !value && { color: colors.text.placeholder },
                Boolean(subValue) && styles.marginTop,
                disabled && !!value && box.readonlyInput,
                isSmall && styles.smallValue,
                isCrossedOutTitle && styles.crossedOutTitle,
                valueStyle,
              ]}
            >
              {value || placeholder}
            </Text>
            {subValue ? (
              <Text
                testID={composeTestID(testID, 'subValue')}
                numberOfLines={1}
                style={styles.subValue}
              >
                {subValue}
              </Text>
            ) : null}
          </View>
        </View>
        <Icon
          testID={composeTestID(testID, 'iconChevronDown')}
          name={isOpen ? 'Chevron Up' : 'Chevron Down'}
          size={iconSize}
          color={disabled ? colors.icons.disabled : colors.icons.default}
          style={box.rightSlotWrapper}
        />
      </View>
      {messageText ? (
        <Text
          testID={composeTestID(testID, 'errorMessageText')}
          aria-live="polite"
          style={[styles.messageText, error && styles.errorMessageText]}
        >
          {messageText}
        </Text>
      ) : null}
    </Pressable>
  );
}
