/*
 * Shows a code as a row of boxes while a single invisible field does the typing. Each change is
 * cleaned, reported and stored as one string, and every box shows the character at its own index.
 * A press on any box focuses the same field, so the highlight follows the length of the code and
 * not the box that was pressed.
 */
import { useRef, useState, type ReactNode } from 'react';
import {
  Keyboard,
  Pressable,
  TextInput as HiddenInput,
  View,
  type TextInputInstance,
} from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { keepFieldFocus } from '@framework/platform/keepFieldFocus';
import { isAndroid } from '@framework/platform/os';

import { Text } from '../../atoms/Text';
import { normalizeTyped } from '../../forms/normalizeTyped';
import { composeTestID } from '../../utils/composeTestID';

export interface VerificationCodeProps {
  /**
   * Sets both the number of boxes and the most digits that are kept.
   */
  inputCount?: number;
  isError?: boolean;
  /**
   * Gets the cleaned digits after each change, incomplete codes included, so the caller has to
   * check the length.
   */
  handleTextChange?: (text: string) => void;
  testID?: string;
}

export function VerificationCode({
  inputCount = 1,
  isError,
  handleTextChange,
  testID,
}: VerificationCodeProps): ReactNode {
  const styles = useMoleculeStyles('verificationCodeStylesCreator');
  const input = useRef<TextInputInstance>(null);
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // With six boxes and two digits typed, index 2 is active. With all six typed, the limit of 5
  // keeps the highlight on the last box.
  const activeBox = isFocused ? Math.min(code.length, inputCount - 1) : undefined;

  function focus() {
    // Back hides the keyboard but leaves the field its focus, and focusing it again would do nothing.
    if (isAndroid && !Keyboard.isVisible()) input.current?.blur();
    // Lights the box at once, without waiting for the field's own focus event.
    setIsFocused(true);
    input.current?.focus();
  }

  // The order matters: for six boxes, cutting "123-456" to length before removing the dash would
  // leave only five digits. `\D` accepts just 0 to 9, so `normalizeTyped` has to run before it to
  // have any effect on other digits.
  function changeCode(text: string) {
    // Messages write a code in groups, such as "123-456".
    const next = normalizeTyped(text).replace(/\D/g, '').slice(0, inputCount);
    handleTextChange?.(next);
    setCode(next);
  }

  // The error border comes last in the list and wins over the active one. The field carries no
  // `maxLength`, which could shorten a grouped code before it is cleaned.
  return (
    <View>
      <View testID={testID} style={styles.container}>
        {Array.from({ length: inputCount }, (_, index) => (
          <Pressable
            {...keepFieldFocus}
            key={index}
            testID={composeTestID(testID, 'fieldItemContainer')}
            tabIndex={-1}
            style={[
              styles.box,
              index === activeBox && styles.activeBox,
              isError && styles.errorBox,
            ]}
            onPress={focus}
          >
            <Text testID={composeTestID(testID, 'fieldItemText')} style={styles.digit}>
              {code[index]}
            </Text>
          </Pressable>
        ))}
      </View>
      <HiddenInput
        ref={input}
        testID={composeTestID(testID, 'input')}
        value={code}
        keyboardType="number-pad"
        returnKeyType="done"
        autoComplete="one-time-code"
        caretHidden
        style={styles.hiddenInput}
        onChangeText={changeCode}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </View>
  );
}
