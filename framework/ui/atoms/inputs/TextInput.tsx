/*
 * Renders a complete text field: label, framed input with a slot on either side, message and an
 * extra block below. A typed change goes through the masked field if there is a mask, is then
 * normalized unless it is a password, and reaches the caller only if the patterns accept it. Focus
 * is kept in local state, which colors the frame and decides whether a layout change is reported
 * to the keyboard handling. That handling comes from a hook, which also moves the focus to another
 * field after a submit.
 */
import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import {
  TextInput as NativeTextInput,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { MAX_TEXT_SCALE } from '@framework/core/constants/layout';
import { useAtomStyles } from '@framework/core/registry';
import { announce } from '@framework/platform/announce';
import { isAndroid } from '@framework/platform/os';
import { useLocale } from '@framework/services/hooks';

import { normalizeTyped } from '../../forms/normalizeTyped';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import type { InputRef } from '../keyboard/HandleKeyboardContext';
import { useHandleKeyboardInput } from '../keyboard/useHandleKeyboardInput';
import { Text } from '../Text';
import { FieldLabel } from './FieldLabel';
import { MaskedTextField, type TextFieldProps } from './MaskedTextField';
import { TextInputSlot } from './TextInputSlot';

export interface TextInputProps extends TextFieldProps {
  label?: string;
  labelWithStar?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  messageText?: string;
  error?: boolean;
  disabled?: boolean;
  /**
   * Blocks editing as `disabled` does, but the slot icons keep their default color.
   */
  readonly?: boolean;
  iconLeft?: IconName;
  iconRight?: IconName;
  onLeftIconPress?: () => void;
  onRightIconPress?: () => void;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Also keeps the field from blurring on submit, unless the caller passes its own `blurOnSubmit`.
   */
  focusNextFieldOnSubmit?: boolean;
  focusFieldByRefOnSubmit?: InputRef;
  /** Despite its name: a change passes only if it matches. */
  invalidChars?: RegExp;
  /** Despite its name: a change passes only if it does not match. */
  allowedChars?: RegExp;
  /** Shown below the message line. */
  renderCapture?: ReactNode;
  handleKeyboard?: boolean;
  /**
   * Takes precedence over both built-in fields, even with a `mask`, which is then passed on to it.
   */
  inputComponent?: ComponentType<TextFieldProps>;
}

// `search`, unlike `test`, keeps no state in a global pattern.
const matches = (text: string, pattern: RegExp) => text.search(pattern) >= 0;

export function TextInput({
  ref,
  label,
  labelWithStar,
  labelStyle,
  messageText,
  error,
  disabled,
  readonly,
  iconLeft,
  iconRight,
  onLeftIconPress,
  onRightIconPress,
  leftComponent,
  rightComponent,
  wrapperStyle,
  style,
  focusNextFieldOnSubmit,
  focusFieldByRefOnSubmit,
  invalidChars,
  allowedChars,
  renderCapture,
  handleKeyboard = true,
  inputComponent,
  onFocus,
  onBlur,
  onChangeText,
  onSubmitEditing,
  testID,
  ...props
}: TextInputProps): ReactNode {
  const styles = useAtomStyles('textInputStylesCreator');
  const { colors } = useTheme();
  const { isRTL } = useLocale();
  const [isFocused, setIsFocused] = useState(false);
  // An explicit `editable`, true or false, outweighs `disabled` and `readonly`, which then affect
  // only the looks.
  const isEditable = props.editable ?? !(disabled || readonly);
  // The container ref goes on the outermost view, so the block includes the label and the message
  // and not only the input.
  const { containerToHandleRef, inputRef, handleContainerNode, focusNextInput, focusInputByRef } =
    useHandleKeyboardInput(ref, isEditable);
  // An empty mask counts as none. A switch from one component to another while mounted makes React
  // build the field anew, which loses its focus and any text it holds itself.
  const Field: ComponentType<TextFieldProps> =
    inputComponent ?? (props.mask ? MaskedTextField : NativeTextInput);

  // A message is announced only as an error, on mount and again when its text changes.
  useEffect(() => {
    if (error && messageText) announce(messageText);
  }, [error, messageText]);

  // A password keeps its digits as typed. `secureTextEntry` would miss it while it is shown in the clear.
  const isPassword = props.autoComplete?.endsWith('password');
  // The pattern judges the whole text. A saved text that already has an emoji could not be edited at all.
  const isExempt =
    !props.mask && !!props.value && !!invalidChars && !matches(props.value, invalidChars);
  // Empty text passes, so a field can always be cleared. With `invalidChars` set to /^[a-z]+$/, a
  // change from "ab" to "ab1" is refused, but if the saved value is already "ab1", the field is
  // exempt and "ab12" passes. The exemption does not lift `allowedChars`.
  const isAccepted = (text: string) =>
    !text ||
    ((!invalidChars || isExempt || matches(text, invalidChars)) &&
      !(allowedChars && matches(text, allowedChars)));

  // The layout handler covers a focused field that moves or grows, for example when its message
  // appears. On the input, defaults placed before `{...props}`, such as `selectionColor`, yield to
  // the caller's; `editable` and `style` come after it, so the computed values stand. In the
  // frame's array the error border follows the focus border and hides it.
  return (
    <View
      testID={testID}
      ref={containerToHandleRef}
      onLayout={() => isFocused && handleContainerNode()}
    >
      <FieldLabel
        testID={composeTestID(testID, 'label')}
        label={label}
        withStar={labelWithStar}
        style={[styles.label, labelStyle]}
        starStyle={styles.star}
      />
      <View
        style={[
          styles.inputWrapper,
          props.multiline && styles.multilineInputWrapper,
          isFocused && styles.activeInputWrapper,
          error && styles.invalidInputWrapper,
          disabled && styles.disabledInputWrapper,
          readonly && styles.readonlyInputWrapper,
          wrapperStyle,
        ]}
      >
        <TextInputSlot
          testID={testID}
          side="left"
          component={leftComponent}
          icon={iconLeft}
          onIconPress={onLeftIconPress}
          disabled={disabled}
        />
        <Field
          testID={composeTestID(testID, 'input')}
          ref={inputRef}
          aria-label={label || props.placeholder}
          selectionColor={colors.input.focusedStr}
          placeholderTextColor={colors.text.placeholder}
          blurOnSubmit={!focusNextFieldOnSubmit}
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          {...props}
          editable={isEditable}
          style={[
            styles.input,
            props.multiline && styles.multilineInput,
            readonly && styles.readonlyInput,
            disabled && styles.disabledInput,
            isRTL && styles.rtlInput,
            isRTL && isAndroid && !props.multiline && styles.inputArabicAndroid,
            props.secureTextEntry && styles.secureTextEntryFont,
            style,
          ]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
            if (handleKeyboard) handleContainerNode();
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          onSubmitEditing={(event) => {
            // The caller's handler runs before the focus moves, so it still sees this field as the
            // current one.
            onSubmitEditing?.(event);
            if (focusNextFieldOnSubmit) focusNextInput();
            // If both options are set, both calls are made, and this one comes last.
            if (focusFieldByRefOnSubmit) focusInputByRef(focusFieldByRefOnSubmit);
          }}
          onChangeText={(typed, extracted) => {
            // The patterns and the caller both get this text, so what is checked is what is passed
            // on. `extracted` is not normalized.
            const text = isPassword ? typed : normalizeTyped(typed);
            // A masked field is judged by its text without decoration, so a pattern need not allow
            // for the mask's separators. A plain field reports no `extracted`, and its whole text
            // is judged.
            if (isAccepted(extracted || text)) onChangeText?.(text, extracted);
          }}
        />
        <TextInputSlot
          testID={testID}
          side="right"
          component={rightComponent}
          icon={iconRight}
          onIconPress={onRightIconPress}
          disabled={disabled}
        />
      </View>
      {messageText ? (
        <Text
          testID={composeTestID(testID, error ? 'errorMessage' : 'message')}
          aria-live="polite"
          style={[styles.messageText, error && styles.errorMessageText]}
        >
          {messageText}
        </Text>
      ) : null}
      {renderCapture}
    </View>
  );
}
